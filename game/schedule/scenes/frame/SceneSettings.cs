namespace Lumora;

/// <summary>All that tells one weekly scene from the others without a step of its own.</summary>
public sealed record SceneSettings
{
    public required Seating Seating { get; init; }
    public Waves Waves { get; init; } = Waves.Studio;
    public Audience Audience { get; init; } = Audience.Chat;
    public Odds Odds { get; init; } = Odds.Strict;

    /// <summary>Seconds from the spawn that finds nobody with strength left to the end of the show.</summary>
    public Delay OutOfStrength { get; init; } = Delay.Plain(1);

    /// <summary>
    /// A great success first shows the objects "jogong", and its banner so much later. Null: at once.
    /// </summary>
    public Delay? BannerAfterDecorations { get; init; }

    /// <summary>The rows whose figures bow at the end; null: all.</summary>
    public IReadOnlyList<string>? Bowing { get; init; }

    /// <summary>The folders whose figures cheer or droop with the outcome. The fans always do.</summary>
    public IReadOnlyList<string> Reacting { get; init; } = [];

    /// <summary>The story that the month's end may tell about one of the performers.</summary>
    public SceneStory? Story { get; init; }
}

/// <summary>A time to wait. The scaled part shrinks with the speed factor, the plain one does not.</summary>
public readonly record struct Delay(float Scaled, float Unscaled = 0)
{
    public static Delay Plain(float seconds) => new(0, seconds);

    /// <summary>A bare number is scaled, like nearly every wait of a scene.</summary>
    public static implicit operator Delay(float scaled) => new(scaled);

    public float Seconds => Unscaled + schedule_controll.Hurried(Scaled);
}
