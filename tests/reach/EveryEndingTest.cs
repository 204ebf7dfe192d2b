/*
 * Plays the last month of a contract once for each ending, with just the fans that ending asks
 * for. The number of the ending ties it all together: it picks the fans, the panel and the title
 * that must be shown.
 */
namespace Lumora.Tests;

/// <summary>The last month of a contract leads to the ending that the group's fans deserve, and on from there.</summary>
public class EveryEndingTest : ReachTest
{
    const int GemsForFiveYears = 250;

    /// <summary>The fewest fans of a member for each ending.</summary>
    // csharpier-ignore
    static readonly long[] s_fans =
    [
        0,             100,         500,
        1_000,         5_000,       10_000,
        30_000,        50_000,      100_000,
        200_000,       500_000,     1_000_000,
        3_000_000,     5_000_000,   10_000_000,
        20_000_000,    50_000_000,  100_000_000,
        200_000_000,   500_000_000, 1_000_000_000,
        2_000_000_000,
    ];

    /// <summary>
    /// One row for each ending, used as an index into s_fans, so a new ending needs a new entry
    /// there too.
    /// </summary>
    public static TheoryData<int> Endings => [.. Enumerable.Range(0, EndingScene.All.Count)];

    [Theory]
    [MemberData(nameof(Endings))]
    public void The_ending_is_told_and_the_contract_renewed(int ending)
    {
        Members("20");
        // Begin sets month_0 to March first and plays these lines after it, so the 12 wins.
        Begin("set year_0 4\nset ContractYear0 4\nset month_0 12\nset SanginApear_0 1");
        Leader.Fans = s_fans[ending];

        EndMonth();
        WaitFor("ENDING(Clone)");
        Tap("Open_EventBtn");

        Assert.True(IsShown($"ending_{ending}(Clone)"));
        Assert.Equal(Contract.TitleName($"{ending}"), TextOf("EndingTitle_t"));

        // The expected gems are worked out while this text is built, before the first tap, so they
        // are the gems held before the reward plus 250.
        Follow(
            $"""
            wait 6
            tap "GetGem_btn"
            tap "GetGem_ok"
            tap "Finish_btn"
            expect hidden "ENDING(Clone)"
            expect store alone {Gems + GemsForFiveYears}
            expect store ContractYear0 0
            """
        );
        NoErrors();
    }
}
