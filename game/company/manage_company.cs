namespace Lumora;

/// <summary>The company and group pages of the manage panel: the agency as a whole, and its current group.</summary>
public partial class manage_company : Component, ISpeaks
{
    const long Most = 999_999_999_999_999_999;

    public static string CompanyName = "",
        FanClubName = "";

    /// <summary>The day on which the agency was founded, in the real world.</summary>
    public static DateTime CompanyStartTime;

    /// <summary>How many groups the agency may have, and how many it has.</summary>
    public static int Group_N_limit
    {
        get => Group.Limit;
        set => Group.Limit = value;
    }
    public static int NumOfGroups
    {
        get => Group.Count;
        set => Group.Count = value;
    }
    public static int Operate_month = 1,
        Operate_year;

    /// <summary>Fans of the current group, together and for each member.</summary>
    public static long AllFan,
        AllFanAverage;

    /// <summary>Profits and album sales as last shown, of the group and of the agency.</summary>
    public static long Group_TotalProfit,
        Group_TotalAlbum,
        TotalProfit,
        TotalAlbum;

    Node company_name_t,
        company_lv_t,
        company_exp_t,
        company_exp_bar,
        company_star,
        company_office,
        group_N_t,
        operating_t,
        company_profit_t,
        company_album_t;

    manage_Group Members => Node.Get<manage_Group>()!;
    manage_Trainee Trainees => Node.Get<manage_Trainee>()!;

    protected override void FirstFrame()
    {
        if (Store.Int("MadeFirstGroup") == 0)
        {
            NumOfGroups = 1;
            Store.Set("Group_N_limit", Group_N_limit = 1);
        }
        Idol_Numbers_List = Empty(NumOfGroups);
        manage_controll.GroupOn_b = false;
    }

    // ---------------------------------------------------------------- the agency

    public void CompanyBtn() => SetCompanyText();

    public void change_lang() => SetCompanyText();

    public void SetCompanyText()
    {
        company_name_t.Text = CompanyName = Store.Text("CompanyName");
        var level = Store.Int("Company_Lv");
        var exp = Store.Float("Company_Exp");
        company_lv_t.Text = $"{level:n0}";
        company_exp_bar.Fill = exp / 50;
        company_exp_t.Text = $"{exp}/50";
        var tier = Math.Clamp(level / 10, 0, 9);
        company_star.Sprite = tier == 0 ? "icon_131" : "icon_131_" + tier;
        company_office.Sprite = "City/office_" + Math.Clamp(Store.Int("Office_N"), 0, 4);
        group_N_t.Text = $"{NumOfGroups}";
        CompanyOperateP_setting();
        CompanyHistory_Setting();
        company_profit_t.Text = Money(TotalProfit = Whole("TotalProfit"));
        TotalAlbum = Math.Min(Whole("CompanyTotalRS"), Most);
        company_album_t.Text = Joins.Tidy($"{TotalAlbum:n0}{text_controll.data[461]}");
    }

    public void CompanyOperateP_setting()
    {
        Static_CompanyOperateP_setting();
        operating_t.Text = Joins.Say("age", Operate_year, Operate_month);
    }

    /// <summary>Totals of the store are read with the precision of a float.</summary>
    static long Whole(string key) => Stats.FansOf(Store.Text(key, "0"));

    /// <summary>An amount of money, however great.</summary>
    static string Money(long amount) => Money_controll.money_text(Math.Min(amount, Most));
}
