namespace Lumora;

/// <summary>An idol of a room that can be picked.</summary>
public partial class Select_IdolInOffice : Component
{
    public static bool Me_Selected,
        AllHP_b;

    /// <summary>Over the picked idol: its name and strength.</summary>
    public Node? Arrow;
    Node? HpBar_Img,
        Name_t;

    Character? Who => Character.Parse(Node.Name.Split('/')[^1]);

    protected override void FirstFrame() => SettingHPrefs();

    /// <summary>Shows how strong the idol is.</summary>
    public void SettingHPrefs()
    {
        if (HpBar_Img != null)
            HpBar_Img.Fill = Who?.HPShare ?? 0;
    }

    /// <summary>"+FULL" rises over the idol.</summary>
    public void FullPlusPrefab()
    {
        PlusTrainPoint.Kind = Gain.FullHP;
        Templates.Place("Prefab/PlusTrainPoint", Node);
    }

    /// <summary>The idol was tapped: drinks are offered.</summary>
    public void SelectBtn()
    {
        audio_controll.btn_1();
        Main_controll.SetFalse_Train_Btn();
        Me_Selected = true;
        Main_controll.SelectHPIdol_N = Who?.ToString() ?? "";
        if (Main_controll._Main_controll2 is { } hub)
        {
            hub.SetAll_Hp_Living_t();
            AllHP_b = Main_controll.AllHP_Price > 0 && Money_controll.living >= Main_controll.AllHP_Price;
            hub.SetHPBtn();
        }
        SettingHPrefs();
        if (Name_t != null)
            Name_t.Text = Who?.Name ?? "";
        if (Arrow != null)
            Arrow.Active = true;
    }
}
