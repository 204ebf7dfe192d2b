namespace Lumora;

/// <summary>
/// The window in which the selected member gets up to two of 72 traits. Each button is named by its trait's number.
/// </summary>
public partial class Character_controll : Component
{
    public Node[] CheckImg;

    /// <summary>The traits that the member has, at the top.</summary>
    Node[] Chosen;

    manage_Group Page => Node.Above<manage_Group>()!;
    Character Selected => Page.Selected!;

    /// <summary>The member's traits in the order in which they were chosen.</summary>
    public IReadOnlyList<int> Selections
    {
        get => [.. Enumerable.Range(0, Roles.MostTraits).Select(Selected.Trait).Where(trait => trait > 0)];
        private set
        {
            for (var place = 0; place < Roles.MostTraits; place++)
                Selected.SetTrait(place, value.ElementAtOrDefault(place));
        }
    }

    public void SetData()
    {
        Panels.Enter(Node, ExitBtn, holds: true);
        SetCheckImg();
    }

    void SetCheckImg()
    {
        var traits = Selections;
        foreach (var (index, tick) in CheckImg.Index())
            tick.Parent!.On = traits.Contains(index + 1);

        foreach (var (place, label) in Chosen.Index())
        {
            var isTaken = place < traits.Count;
            label.On = isTaken;
            label.Text = isTaken ? Roles.TraitName(traits[place]) : "-";
        }
    }

    public void Btn_selection()
    {
        audio_controll.btn_1();
        if (Touch.Last is not { } button || !int.TryParse(button.Name, out var trait))
            return;

        if (Selections.Contains(trait))
            Selections = [.. Selections.Where(other => other != trait)];
        else if (Selections.Count < Roles.MostTraits)
            Selections = [.. Selections, trait];
        else
            Movement.Refuse(button);

        SetCheckImg();
    }

    public void UnselectAll_Btn()
    {
        audio_controll.btn_1();
        Selections = [];
        SetCheckImg();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Page.SetCharacterInfo();
        Node.Active = false;
    }
}
