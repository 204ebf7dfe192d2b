namespace Lumora;

/// <summary>The sale of the <see cref="Album"/>: a minute of orders, then four weeks in the stores.</summary>
public static partial class AlbumSale
{
    const int OrderSeconds = 60;

    /// <summary>How the keys of the four weeks end.</summary>
    static readonly string[] s_weekEnds = ["", "_2", "_3", "_4"];

    /// <summary>Records sold, streams and video views.</summary>
    static readonly string[] s_weeklyCounts =
    [
        "record_sales_string_long",
        "Music_sales_string_long",
        "yotube_view_string_long",
    ];

    static readonly string[] s_singleCounts =
    [
        "journal_string",
        "T_total_profit_string",
        "pre_record_sales_text_string",
    ];

    /// <summary>Its places in the charts, week by week; 0 until the week has one.</summary>
    public static IReadOnlyList<int> Ranks => [.. s_weekEnds.Select(week => Store.Int(RankKey(week)))];

    /// <summary>The result has been opened once, and its copies and records are counted.</summary>
    public static bool IsCounted
    {
        get => Store.Int("album_result_counted") == 1;
        set => Store.Set("album_result_counted", value ? 1 : 0);
    }

    static string RankKey(string week) => "album_ranking_text_long" + week;

    /// <summary>Nothing of it is left for the next sale.</summary>
    public static void Clear()
    {
        IsCounted = false;
        Store.Set("album_set_1_check", 0);
        Store.Set("album_set", 0);
        Store.Set("test_time", OrderSeconds);
        Store.Set("test_time_2", 0);
        foreach (var count in s_singleCounts)
            Stored.SetNumber(count, 0);

        foreach (var week in s_weekEnds)
        {
            Store.Set(RankKey(week), 0);
            foreach (var count in s_weeklyCounts)
                Stored.SetNumber(count + week, 0);
        }
    }
}
