namespace Lumora;

/// <summary>A piece of advice for the banner and the fan cams.</summary>
/// <param name="Hall">The picture of the place where somebody dances to it.</param>
sealed record Tip(string Row, string Picture, string Hall)
{
    public static readonly IReadOnlyList<Tip> All =
    [
        new("1502", "ui/mood_sleep", "concert/_1"),
        new("1503", "ui/icon_topic", "concert/_10"),
        new("1504", "ui/icon_support", "concert/_7"),
        new("1505", "ui/icon_coach", "concert/_4"),
        new("1506", "ui/apple", "concert/_5"),
        new("1507", "ui/icon_hair", "concert/_8"),
    ];
}
