namespace Lumora;

/// <summary>The window in which the selected member gets up to two of 72 traits. Each button is named by its trait's number.</summary>
public partial class Character_controll : Component
{
    const int Most = 2;

    public Node Title_t;
    public Node[] Character_t,
        CheckImg;

    /// <summary>The traits that the member has, at the top.</summary>
    Node[] Chosen;

    /// <summary>In the order in which they were chosen.</summary>
    public readonly List<int> Selections = [];

    manage_Group Page => Node.Above<manage_Group>()!;

    string Key(int slot) => $"MyCharacerN{slot}_{Page.Selected}";

    public void SetData()
    {
        Panels.Enter(Node, ExitBtn, true);
        Load();
        Show();
    }

    void Load()
    {
        Selections.Clear();
        for (var i = 0; i < Most; i++)
            if (Store.Int(Key(i)) is > 0 and var trait)
                Selections.Add(trait);
    }

    void Show()
    {
        for (var i = 0; i < CheckImg.Length; i++)
            CheckImg[i].Parent!.On = Selections.Contains(i + 1);
        for (var i = 0; i < Most; i++)
        {
            var trait = Selections.ElementAtOrDefault(i);
            Chosen[i].On = trait > 0;
            Chosen[i].Text = trait > 0 ? text_controll.data_downtown[124 + trait] : "-";
        }
    }

    void Keep()
    {
        for (var i = 0; i < Most; i++)
            Store.Set(Key(i), Selections.ElementAtOrDefault(i));
        Show();
    }

    public void Btn_selection()
    {
        audio_controll.btn_1();
        if (Touch.Last is not { } button || !int.TryParse(button.Name, out var trait))
            return;
        Load();
        if (!Selections.Remove(trait))
        {
            if (Selections.Count == Most)
            {
                Movement.Refuse(button);
                return;
            }
            Selections.Add(trait);
        }
        Keep();
    }

    public void UnselectAll_Btn()
    {
        audio_controll.btn_1();
        Selections.Clear();
        Keep();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Page.SetCharacterInfo();
        Node.Active = false;
    }
}
