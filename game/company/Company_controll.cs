namespace Lumora;

/// <summary>Level and experience of the company, and where the main screen shows them.</summary>
public partial class Company_controll : Component
{
    public static int Company_Lv
    {
        get => Company.Level;
        set => Company.Level = value;
    }

    /// <summary>Experience toward the next level.</summary>
    public static float Company_Exp
    {
        get => Company.Exp;
        set => Company.Exp = value;
    }

    Node? Exp_bar,
        Level_t;

    /// <summary>It stands apart from the others, on the main screen.</summary>
    Node? GroupName_t;

    protected override void Created() => GroupName_t = Scene.Root.Find("GroupName_t");

    protected override void FirstFrame() => Start();

    /// <summary>Features call it after they have earned experience.</summary>
    public void Start() => SetText();

    public void SetText()
    {
        SetFirstGroupName();
        if (Company_Lv == 0)
            Company_Lv = 1;

        Level_t?.Text = Company_Lv.ToString();
        Exp_bar?.Fill = Company_Exp / Company.ExpPerLevel;
    }

    /// <summary>The current group's name, once there is a group.</summary>
    public void SetFirstGroupName()
    {
        if (GroupName_t == null)
            return;

        var name = Group.Current.Name;
        GroupName_t.Active = name != "";
        if (name != "")
            GroupName_t.Text = name;
    }
}
