namespace Lumora;

/// <summary>The company and group pages of the manage panel: the agency as a whole, and its current group.</summary>
public partial class manage_company : Component, ISpeaks
{
    const int FansRow = 156;

    /// <summary>No total is shown with more digits.</summary>
    const long MostShown = 999_999_999_999_999_999;

    /// <summary>From so much on a profit is cheered, and up to so much, where people count by ten thousands.</summary>
    const long GroupProfitCheered = 10_000;
    const long CompanyProfitCheered = 1_000_000_000_000;
    const long MostCheered = 9_999_999_999_999_999;

    const int LevelsPerStar = 10;
    const int BestStar = 9;
    const int LastOfficePicture = 4;

    /// <summary>The agency's profit and album sales as last shown.</summary>
    public static long TotalProfit,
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

    public static string CompanyName
    {
        get => Company.Name;
        set => Company.Name = value;
    }

    /// <summary>How many groups the agency may have.</summary>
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

    /// <summary>The agency's own calendar, which goes on whichever group is current.</summary>
    public static int Operate_year
    {
        get => Company.Year;
        set => Company.Year = value;
    }

    public static int Operate_month
    {
        get => Company.Month;
        set => Company.Month = value;
    }

    protected override void FirstFrame()
    {
        if (Trainee_select.MadeFirstGroup == Trainee_select.FirstGroupMissing)
        {
            NumOfGroups = 1;
            Group_N_limit = 1;
        }

        ForgetMostPopular();
    }

    // ---------------------------------------------------------------- the agency

    public void CompanyBtn() => SetCompanyText();

    public void change_lang() => SetCompanyText();

    public void SetCompanyText()
    {
        company_name_t.Text = CompanyName;
        company_office.Sprite = "City/office_" + Math.Clamp(office_controll.Office_N, 0, LastOfficePicture);
        group_N_t.Text = $"{NumOfGroups}";
        SetLevel();
        CompanyOperateP_setting();
        CompanyHistory_Setting();

        CompanyMoneySetting();
        TotalAlbum = Math.Min(Company.RoundedAlbumSales, MostShown);
        company_album_t.Text = Copies(TotalAlbum);
    }

    public void CompanyMoneySetting()
    {
        TotalProfit = Math.Min(Company.RoundedProfit, MostShown);
        company_profit_t.Text = MoneyWords.CompanyProfit(TotalProfit);
        CheerFor(TotalProfit, from: CompanyProfitCheered);
    }

    static void CheerFor(long profit, long from)
    {
        if (Language.Current.CountsByTenThousands && profit >= from && profit <= MostCheered)
            audio_controll.yeah();
    }

    void SetLevel()
    {
        company_lv_t.Text = $"{Company.Level:n0}";
        company_exp_bar.Fill = Company.Exp / Company.ExpPerLevel;
        company_exp_t.Text = $"{Company.Exp:0.#}/{Company.ExpPerLevel}";

        var star = Math.Clamp(Company.Level / LevelsPerStar, 0, BestStar);
        company_star.Sprite = star == 0 ? "icon_131" : "icon_131_" + star;
    }

    public void CompanyOperateP_setting()
    {
        Static_CompanyOperateP_setting();
        operating_t.Text = Joins.Say("age", Operate_year, Operate_month);
    }

    static string Copies(long albums) => Joins.Tidy($"{albums:n0}{text_controll.data[Joins.CopiesRow]}");
}
