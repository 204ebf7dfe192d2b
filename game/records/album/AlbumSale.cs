namespace Lumora;

/// <summary>How far the sale of an album has come. The numbers are stored.</summary>
public enum SalePhase
{
    None = 0,
    PreOrder = 1,
    Selling = 2,
    Over = 3,
}

/// <summary>Something that is stored for each of the four weeks of a sale. Weeks count from 0.</summary>
public sealed record WeeklyKey(string Name)
{
    /// <summary>Only the later weeks have their number in the name.</summary>
    public string Of(int week) => week == 0 ? Name : $"{Name}_{week + 1}";
}

/// <summary>The sale of the current album, as it was when it was last stored.</summary>
public static class AlbumSale
{
    public const int Weeks = 4;
    public const int PreOrderTicks = 60;

    public static readonly WeeklyKey Records = new("record_sales_string_long");
    public static readonly WeeklyKey Streams = new("Music_sales_string_long");
    public static readonly WeeklyKey Views = new("yotube_view_string_long");
    static readonly WeeklyKey s_ranks = new("album_ranking_text_long");

    public static SalePhase Phase
    {
        get => (SalePhase)Store.Int("album_set");
        set => Store.Set("album_set", (int)value);
    }

    /// <summary>What the reviews came to; it decides how well the album sells.</summary>
    public static long JournalScore
    {
        get => Stored.Number("journal_string");
        set => Stored.SetNumber("journal_string", value);
    }

    public static bool PreOrderHasBegun
    {
        get => Store.Int("album_set_1_check") == 1;
        set => Store.Set("album_set_1_check", value ? 1 : 0);
    }

    public static int PreOrderTicksLeft
    {
        get => Store.Int("test_time");
        set => Store.Set("test_time", value);
    }

    public static int SaleTicksLeft
    {
        get => Store.Int("test_time_2");
        set => Store.Set("test_time_2", value);
    }

    public static long PreOrders
    {
        get => Stored.Number("pre_record_sales_text_string");
        set => Stored.SetNumber("pre_record_sales_text_string", value);
    }

    public static long Profit
    {
        get => Stored.Number("T_total_profit_string");
        set => Stored.SetNumber("T_total_profit_string", value);
    }

    /// <summary>The place in the chart of each week; 0 while it has none.</summary>
    public static IReadOnlyList<int> Ranks => [.. Enumerable.Range(0, Weeks).Select(Rank)];

    public static int Rank(int week) => Store.Int(s_ranks.Of(week));

    public static void SetRank(int week, int rank) => Store.Set(s_ranks.Of(week), rank);

    /// <summary>The result has been opened once, and its copies and records are counted.</summary>
    public static bool IsCounted
    {
        get => Store.Int("album_result_counted") == 1;
        set => Store.Set("album_result_counted", value ? 1 : 0);
    }

    /// <summary>Nothing of it is left for the next sale.</summary>
    public static void Clear()
    {
        IsCounted = false;
        Phase = SalePhase.None;
        PreOrderHasBegun = false;
        PreOrderTicksLeft = PreOrderTicks;
        SaleTicksLeft = 0;
        JournalScore = 0;
        Profit = 0;
        PreOrders = 0;
        for (var week = 0; week < Weeks; week++)
        {
            Stored.SetNumber(Records.Of(week), 0);
            Stored.SetNumber(Streams.Of(week), 0);
            Stored.SetNumber(Views.Of(week), 0);
            SetRank(week, 0);
        }
    }
}
