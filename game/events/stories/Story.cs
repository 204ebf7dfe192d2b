namespace Lumora;

/// <summary>Who is in the picture. The numbers are those of Event.EventType.</summary>
public enum StoryLayout
{
    Figure = 0,
    Portrait = 1,
    News = 2,
    Everybody = 3,
}

/// <summary>The buttons under a story. The numbers are those of Event.YesOrNot.</summary>
public enum StoryAnswers
{
    PayOrRefuse = 0,
    TakeGems = 1,
    Nod = 2,
}

public enum Talker
{
    Idol,
    Group,
    Manager,
}

/// <summary>What stands in a speech bubble, as a pattern like the text of a story.</summary>
public sealed record Line(Talker Who, string Words);

/// <summary>What saying yes costs, and the row of the texts on its button.</summary>
/// <param name="Amounts">One for each rank of the group from F to P, or one for all.</param>
public sealed record StoryPrice(Currency Currency, IReadOnlyList<long> Amounts, int YesRow, int? NoRow = null);

/// <summary>An event as the popup tells it.</summary>
/// <param name="Text">
/// A pattern for <see cref="Joins.Fill"/>: [922] is a row of the texts, {0} the idol, and so on.
/// </param>
public sealed record Story(int Number, StoryLayout Layout, string Text)
{
    /// <summary>Where Portuguese needs another order.</summary>
    public string? Portuguese { get; init; }

    public Line? Says { get; init; }

    public required Setting Setting { get; init; }

    /// <summary>Null: it asks for nothing.</summary>
    public StoryPrice? Price { get; init; }

    /// <summary>Illness brings no gems.</summary>
    public bool IsIllness { get; init; }

    /// <summary>What comes of yes, or of OK.</summary>
    public required Outcome Yes { get; init; }

    /// <summary>What comes of it instead when the idol has a talent for acting.</summary>
    public Outcome? YesIfTalented { get; init; }

    public Outcome? No { get; init; }

    /// <summary>
    /// The topic for albums that it leaves behind, whatever the answer was, or only after one of them.
    /// </summary>
    public Topic? Topic { get; init; }
    public Topic? TopicIfRefused { get; init; }
    public Topic? TopicUnlessRefused { get; init; }

    /// <summary>Every second time it is told in this other way.</summary>
    public Func<Story, Story>? Variant { get; init; }

    public StoryAnswers Answers =>
        Price != null ? StoryAnswers.PayOrRefuse
        : IsIllness ? StoryAnswers.Nod
        : StoryAnswers.TakeGems;
}
