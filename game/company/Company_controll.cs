namespace Lumora;

/// <summary>Level and experience of the company, and where the main screen shows them.</summary>
public partial class Company_controll : Component
{
    static readonly int[] s_levelsWithAchievement = [2, 5, 10, 25, 45, 70];

    Node Exp_bar,
        Level_t,
        Exp_t;

    /// <summary>These stand apart from the others, on the main screen.</summary>
    Node? GroupName_t,
        btn_interior;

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

    public string NowGroupName => Group.Current.Name;

    /// <summary>Grants experience and shows it; enough of it makes a level.</summary>
    public static void Earn(float experience)
    {
        Company_Exp += experience;
        canvas_controll._info_check();
    }

    protected override void Created()
    {
        GroupName_t = Scene.Root.Find("GroupName_t");
        btn_interior = Scene.Root.Find("btn_interior");
    }

    protected override void FirstFrame() => Start();

    public void Start() => SetText();

    /// <summary>Shows everything anew. The level rises by one at most, so that each has its own notice.</summary>
    public void SetText()
    {
        SetFirstGroupName();
        if (Company_Lv == 0)
            Company_Lv = 1;

        if (Company_Exp >= Company.ExpPerLevel)
            RaiseLevel();

        Level_t.Text = Company_Lv.ToString();
        Exp_t.Text = $"EXP {Company_Exp:N1}/{Company.ExpPerLevel}";
        Exp_bar.Fill = Company_Exp / Company.ExpPerLevel;
        Main_controll.SetButton(btn_interior, Company.MayDecorate);
        ReportLevel();
    }

    static void RaiseLevel()
    {
        Company_Lv++;
        Company_Exp -= Company.ExpPerLevel;
        LvUpNotification();
        office_controll.OnView?.CheckOfficeLevel();
    }

    public static void LvUpNotification() => notification_controll.Show(Notice.CompanyLevelUp);

    static void ReportLevel()
    {
        QUEST.Reach(Quest.Level, Company_Lv);
        GPGS_controll.GPGS_Achieve_5 = Company_Lv;
        if (s_levelsWithAchievement.Contains(Company_Lv))
            GPGS_controll.Achieve_CompanyLv();
    }

    /// <summary>The current group's name, once there is a group.</summary>
    public void SetFirstGroupName()
    {
        if (GroupName_t == null)
            return;

        GroupName_t.Active = NowGroupName != "";
        if (GroupName_t.Active)
            GroupName_t.Text = NowGroupName;
    }
}
