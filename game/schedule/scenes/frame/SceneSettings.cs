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

    /// <summary>What the speech bubbles say.</summary>
    public SceneTalk Talk { get; init; } = SceneTalk.Crowd;

    /// <summary>The crew comments, and no audience.</summary>
    public bool IsOnSet { get; init; }

    /// <summary>How the performers move.</summary>
    public StageMovement Movement { get; init; } = StageMovement.Talk;

    /// <summary>The same for those who sit with their backs to the player.</summary>
    public StageMovement MovementFromBehind { get; init; } = StageMovement.AsPlaced;

    /// <summary>What hosts and guests wear; null: their own clothes. The job says what the performers do.</summary>
    public StageCostume? HostCostume { get; init; }

    /// <summary>Idols of other agencies whom the scene dresses, by the names of their figures.</summary>
    public IReadOnlyList<Guest> Guests { get; init; } = [];

    /// <summary>Each performer holds a drink.</summary>
    public bool HasDrinks { get; init; }

    /// <summary>The performer has a number on the chest.</summary>
    public bool HasNumbers { get; init; }

    /// <summary>Fans queue at a table: they keep calm, and the idols put on what they bring.</summary>
    public bool HasQueue { get; init; }

    /// <summary>The story that the month's end may tell about one of the performers.</summary>
    public SceneStory? Story { get; init; }
}

public enum StageMovement
{
    /// <summary>As the figure's template says.</summary>
    AsPlaced,

    /// <summary>One of the light motions.</summary>
    Talk,

    /// <summary>The dance of the album.</summary>
    Dance,
}

/// <summary>A figure that wears a style, like "co", cut for this sex.</summary>
public sealed record Guest(string Figure, string Sex, string Style);

/// <summary>A time to wait. The scaled part shrinks with the speed factor, the plain one does not.</summary>
public readonly record struct Delay(float Scaled, float Unscaled = 0)
{
    public static Delay Plain(float seconds) => new(0, seconds);

    /// <summary>A bare number is scaled, like nearly every wait of a scene.</summary>
    public static implicit operator Delay(float scaled) => new(scaled);

    public float Seconds => Unscaled + schedule_controll.Hurried(Scaled);
}
