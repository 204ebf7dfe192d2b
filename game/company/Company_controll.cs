namespace Lumora;

/// <summary>Level and experience of the company, and where the main screen shows them.</summary>
public partial class Company_controll : Component
{
    const float PerLevel = 50;

    public static int Company_Lv;

    /// <summary>Experience toward the next level.</summary>
    public static float Company_Exp;

    Node? Exp_bar,
        Level_t,
        GroupName_t;

    protected override void Created() => GroupName_t = Scene.Root.Find("GroupName_t"); // it stands apart, on the main screen

    protected override void FirstFrame() => Start();

    /// <summary>Loads and shows both; features call it after they have earned experience.</summary>
    public void Start()
    {
        Company_Lv = Store.Int("Company_Lv");
        Company_Exp = Store.Float("Company_Exp");
        SetText();
    }

    public void SetText()
    {
        SetFirstGroupName();
        if (Company_Lv == 0)
            Store.Set("Company_Lv", Company_Lv = 1);
        if (Level_t != null)
            Level_t.Text = Company_Lv.ToString();
        if (Exp_bar != null)
            Exp_bar.Fill = Company_Exp / PerLevel;
    }

    /// <summary>The current group's name, once there is a group.</summary>
    public void SetFirstGroupName()
    {
        if (GroupName_t == null)
            return;
        var name = Store.Text("GroupName_" + IdolGroup.NowGroup_N);
        GroupName_t.Active = name != "";
        if (name != "")
            GroupName_t.Text = name;
    }
}
