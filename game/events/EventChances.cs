namespace Lumora;

/// <summary>Which stories a birthday or a post may bring, and how likely they are.</summary>
static class EventChances
{
    /// <summary>A post draws one of so many lots.</summary>
    public const int PostLots = 300;

    /// <summary>From so many fans on, a birthday brings this story with this chance in a hundred.</summary>
    public sealed record Birthday(long Fans, int Percent, int Story);

    /// <summary>These lots bring the story: on one kind of account, or on all when none is named.</summary>
    public sealed record Post(int FirstLot, int LastLot, int Story, int? Account = null)
    {
        public bool IsDrawn(int lot, int account) =>
            lot >= FirstLot && lot <= LastLot && (Account == null || Account == account);
    }

    /// <summary>The most famous first.</summary>
    public static readonly IReadOnlyList<Birthday> Birthdays =
    [
        new(Fans: 2_000_000_000, Percent: 76, Story: 66),
        new(Fans: 200_000_000, Percent: 71, Story: 65),
        new(Fans: 20_000_000, Percent: 66, Story: 64),
        new(Fans: 3_000_000, Percent: 61, Story: 63),
        new(Fans: 200_000, Percent: 56, Story: 62),
        new(Fans: 30_000, Percent: 51, Story: 61),
    ];

    public static readonly IReadOnlyList<Post> Posts =
    [
        new(FirstLot: 0, LastLot: 4, Story: 16),
        new(FirstLot: 5, LastLot: 5, Story: 17, Account: 0),
        new(FirstLot: 6, LastLot: 10, Story: 18, Account: 0),
        new(FirstLot: 11, LastLot: 15, Story: 19, Account: 2),
    ];
}
