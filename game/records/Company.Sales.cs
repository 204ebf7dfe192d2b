namespace Lumora;

public static partial class Company
{
    /// <summary>All that its groups have earned.</summary>
    public static long Profit => Stored.Number("TotalProfit");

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
        Stored.Add("TotalProfit", profit, most);
    }

    /// <summary>Books the copies of an album for its group and for the agency.</summary>
    public static void BookCopies(Group group, long copies)
    {
        Stored.Add(GroupKeys.TotalAlbumSales.Of(group.Slot), copies, long.MaxValue);
        Stored.Add("CompanyTotalRS", copies, long.MaxValue);
    }
}
