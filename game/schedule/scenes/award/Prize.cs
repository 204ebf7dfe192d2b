namespace Lumora;

/// <summary>A prize of the year-end awards, and what a group needs to win it.</summary>
/// <param name="Kind">Its number in the trophy records.</param>
/// <param name="Trophy">The picture's name; {0} is the design of this year's great trophies.</param>
/// <param name="Deserves">Whether the running group wins it, by the chart rank of its last album.</param>
public sealed record Prize(int Kind, string Trophy, Func<int, bool> Deserves)
{
    /// <summary>The year in which a group is among the newcomers.</summary>
    public const int RookieYear = 1;
    const int EvergreenYears = 10;
    const int FirstNameRow = 1255;

    /// <summary>What the ceremony pays for it when it is left.</summary>
    public int Emeralds { get; init; }

    /// <summary>It counts among the great trophies of the evening.</summary>
    public bool IsGreat { get; init; }

    /// <summary>The hall talks about it.</summary>
    public bool StirsFans { get; init; } = true;

    public static readonly Prize Rookie = new(0, "trophy_12", rank => rank is >= 1 and <= 100) { IsGreat = true };

    /// <summary>The first prize of the other years is one of these three.</summary>
    public static readonly Prize Encouragement = new(1, "trophy_11", rank => rank > 200)
    {
        Emeralds = 1,
        StirsFans = false,
    };

    public static readonly Prize Evergreen = new(2, "trophy_10", _ => date_controll.year >= EvergreenYears)
    {
        Emeralds = 1,
    };

    public static readonly Prize Popularity = new(3, "trophy_13", rank => rank is >= 1 and <= 5) { Emeralds = 1 };

    public static readonly Prize Main = new(4, "trophy_{0}_1", rank => !WonAsRookie && rank is >= 11 and <= 20)
    {
        Emeralds = 3,
        IsGreat = true,
    };

    public static readonly Prize Grand = new(5, "trophy_{0}", rank => !WonAsRookie && rank == 1)
    {
        Emeralds = 5,
        IsGreat = true,
    };

    static readonly Prize[] s_all = [Rookie, Encouragement, Evergreen, Popularity, Main, Grand];

    /// <summary>The one that the ceremony is about just now.</summary>
    public static Prize AtStake => s_all.ElementAtOrDefault(talk_box_talk_controll.award_select) ?? Rookie;

    public string Name => text_controll.data[FirstNameRow + Kind];

    public string TrophyName => string.Format(Trophy, talk_box_talk_controll.main_prize_img_int);

    public string Sprite => "Light_Stick/" + TrophyName;

    /// <summary>The newcomer of the year wins nothing else that evening.</summary>
    static bool WonAsRookie => talk_box_talk_controll.rooky_prize_check;
}
