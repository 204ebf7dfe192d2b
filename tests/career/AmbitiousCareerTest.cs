using System.Globalization;
using Lumora.Career;

namespace Lumora.Tests;

/// <summary>
/// There is always something to work for: an ambitious player gets from the first tap to the joint concert, and tells
/// the hour of each milestone. That takes a while, so it is played in a process of its own, beside the other tests.
/// </summary>
[Collection("ambition")]
public class AmbitiousCareerTest(ITestOutputHelper output)
{
    /// <summary>The process that plays is this program again, with this word and, if it should, the hours to play.</summary>
    public const string Job = "ambition";

    /// <summary>Whoever has not got there by then never will.</summary>
    const double MostHours = 30;

    static readonly TimeSpan s_patience = TimeSpan.FromMinutes(10);

    [Fact]
    public async Task An_ambitious_career_leads_to_the_joint_concert()
    {
        using var game = Program.Start(Job);
        try
        {
            using var patience = new CancellationTokenSource(s_patience);
            var errors = game.StandardError.ReadToEndAsync(patience.Token);
            while (await game.StandardOutput.ReadLineAsync(patience.Token) is { } line)
                output.WriteLine(line);

            await game.WaitForExitAsync(patience.Token);
            Assert.True(game.ExitCode == 0, await errors);
        }
        finally
        {
            if (!game.HasExited)
                game.Kill();
        }
    }

    /// <summary>Plays up to the joint concert, or as many hours as are asked for.</summary>
    internal static void Play(string? hours)
    {
        GameTest.Prepare();
        Stage.Play.Alone(
            log: null,
            () => Play(hours == null ? null : double.Parse(hours, CultureInfo.InvariantCulture))
        );
    }

    static void Play(double? hours)
    {
        var player = new AmbitiousPlayer { TakesBreaks = false };
        player.PlayTutorial();
        while (hours == null ? !player.HasUnited : player.Hours < hours)
        {
            player.PlayMonth();
            foreach (var milestone in player.Milestones.Look(player.Hours))
                Console.WriteLine(milestone);

            if (hours == null && player.Hours > MostHours)
                throw Hands.Stuck($"{MostHours} hours were not enough for a joint concert");
        }
    }
}
