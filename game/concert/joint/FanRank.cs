namespace Lumora;

/// <summary>What the fans of an act mean for the joint concert.</summary>
/// <param name="Back">The background of its card; an animation where it shines.</param>
/// <param name="NewFans">What each of its idols wins.</param>
public sealed record FanRank(string Back, string Mark, DiceRange NewFans, bool Shines = false)
{
    /// <summary>F to P, as <see cref="Grade.Letter"/> counts them.</summary>
    static readonly FanRank[] s_ladder =
    [
        new("delete/_f", "icon_51", new(0, 100)),
        new("delete/_d", "icon_52", new(100, 500)),
        new("delete/_c", "icon_53", new(500, 1_000)),
        new("delete/_b", "icon_40_b", new(1_000, 2_000)),
        new("delete/_a", "icon_40", new(2_000, 3_000)),
        new("delete/_s", "icon_41", new(3_000, 4_000), Shines: true),
        new("delete/_ss", "icon_42", new(4_000, 5_000), Shines: true),
        new("delete/_p", "icon_42_1", new(5_000, 7_000), Shines: true),
    ];

    /// <summary>Null below 0.</summary>
    public static FanRank? Of(long fans) => s_ladder.ElementAtOrDefault(Grade.Letter(fans, Grade.P));

    public void Show(Node back, Node mark)
    {
        back.Animation = Shines ? Back : null;
        back.Sprite = Back;
        mark.Sprite = Mark;
    }
}
