namespace Lumora;

/// <summary>The agency as a whole: its name, its level, its age and what it has achieved.</summary>
public static class Company
{
    /// <summary>So much experience makes one level.</summary>
    public const float ExpPerLevel = 50;

    /// <summary>The whole history of an agency whose founding is not known.</summary>
    public const string NoHistory = ".";

    const string ProfitKey = "TotalProfit";
    const string AlbumSalesKey = "CompanyTotalRS";

    /// <summary>From this level on the player may furnish the dorm.</summary>
    public const int DecoratingLevel = 10;

    public static string Name
    {
        get => Store.Text("CompanyName");
        set => Store.Set("CompanyName", value);
    }

    /// <summary>From 1; it is 0 until the main screen has been seen.</summary>
    public static int Level
    {
        get => Store.Int("Company_Lv");
        set => Store.Set("Company_Lv", value);
    }

    /// <summary>Experience toward the next level.</summary>
    public static float Exp
    {
        get => Store.Float("Company_Exp");
        set => Store.Set("Company_Exp", value);
    }

    public static bool MayDecorate => Level >= DecoratingLevel;

    /// <summary>Years since its founding, from 0.</summary>
    public static int Year
    {
        get => Store.Int("Operate_year");
        set => Store.Set("Operate_year", value);
    }

    /// <summary>1 to 12; 13 only until the calendar has turned.</summary>
    public static int Month
    {
        get => Store.Int("Operate_month", 1);
        set => Store.Set("Operate_month", value);
    }

    /// <summary>A line for each event, as <see cref="HistoryLine"/> writes them.</summary>
    public static string History
    {
        get => Store.Text("CompanyHistory_st", NoHistory);
        set => Store.Set("CompanyHistory_st", value);
    }

    // ---------------------------------------------------------------- its books

    /// <summary>All that its groups have earned.</summary>
    public static long Profit => Stored.Number(ProfitKey);

    /// <summary>All that its groups have earned, with the precision of a float.</summary>
    public static long RoundedProfit => Stored.ParseRounded(Store.Text(ProfitKey));

    /// <summary>All albums that its groups have sold, with the precision of a float.</summary>
    public static long RoundedAlbumSales => Stored.ParseRounded(Store.Text(AlbumSalesKey));

    /// <summary>The most that one album has earned, whichever group made it.</summary>
    public static long BestAlbumProfit
    {
        get => Stored.Number("new_all_profit");
        set => Stored.SetNumber("new_all_profit", value);
    }

    /// <summary>Books a profit, or a loss, for a group and for the agency.</summary>
    public static void BookProfit(Group group, long profit, long most = long.MaxValue)
    {
        Stored.Add(GroupKeys.TotalProfit.Of(group.Slot), profit, most);
        Stored.Add(ProfitKey, profit, most);
    }

    /// <summary>Books the copies of an album for its group and for the agency.</summary>
    public static void BookCopies(Group group, long copies)
    {
        Stored.Add(GroupKeys.TotalAlbumSales.Of(group.Slot), copies, long.MaxValue);
        Stored.Add(AlbumSalesKey, copies, long.MaxValue);
    }

    /// <summary>The autograph sessions of all its groups, counted until they have brought their topic.</summary>
    public static int AutographSessions
    {
        get => Store.Int("HowManyPlayAutograph");
        set => Store.Set("HowManyPlayAutograph", value);
    }
}
