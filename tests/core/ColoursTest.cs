using System.Text.RegularExpressions;

namespace Lumora.Tests;

/// <summary>The game's colours come from the kit by name.</summary>
public class ColoursTest : GameTest
{
    /// <summary>A misspelt name would show only when its rare branch is played.</summary>
    [Fact]
    public void Every_name_that_the_game_asks_for_is_in_the_kit()
    {
        var written = Regex
            .Matches(GameCode(), @"Styles\.Colour\((.*)")
            .SelectMany(call => Regex.Matches(call.Groups[1].Value, @"""([a-z][a-z-]*[a-z])"""))
            .Select(name => name.Groups[1].Value)
            .ToList();

        Assert.NotEmpty(written);
        Assert.All(written, name => Styles.Colour(name));
        Assert.Equal(Styles.Colour("black"), new StudioPaper(StudioPaper.Count).Colour);
    }

    [Fact]
    public void A_tint_may_brighten_and_a_colour_may_be_faint_but_none_is_spelled_in_code()
    {
        Assert.Equal(1.75f, Styles.Colour("release-tab").Red);
        Assert.Equal("#9e3b2560", Styles.Colour("tutorial-veil").ToString());
        Assert.Throws<ArgumentException>(() => Styles.Colour("#FF6FAD"));
    }
}
