using System.Globalization;
using Lumora.Career;

namespace Lumora.Tests;

/// <summary>
/// There is always something to work for: an ambitious player gets from the first tap to the joint concert, and tells
/// the hour of each milestone.
/// </summary>
public class AmbitiousCareerTest(ITestOutputHelper output)
{
    /// <summary>With this word and a number, the tests' program plays so many hours.</summary>
    public const string Job = "ambition";

    /// <summary>Whoever has not got there by then never will.</summary>
    const double MostHours = 30;

    [Fact]
    public void An_ambitious_career_leads_to_the_joint_concert() => Play(hours: null, output.WriteLine);

    /// <summary>Plays as many hours as are asked for.</summary>
    internal static void Play(string hours) =>
        Play(double.Parse(hours, CultureInfo.InvariantCulture), Console.WriteLine);

    static void Play(double? hours, Action<string> tell)
    {
        GameTest.Prepare();
        Stage.Play.Alone(
            log: null,
            () =>
            {
                var player = new AmbitiousPlayer { TakesBreaks = false };
                player.PlayTutorial();
                while (hours == null ? !player.HasUnited : player.Hours < hours)
                {
                    player.PlayMonth();
                    foreach (var milestone in player.Milestones.Look(player.Hours))
                        tell(milestone);

                    if (hours == null && player.Hours > MostHours)
                        throw Hands.Stuck($"{MostHours} hours were not enough for a joint concert");
                }
            }
        );
    }
}
