namespace Lumora;

/// <summary>What hosts and fans ask the members, and what these answer.</summary>
/// <param name="Answers">Null when another member's name is the whole answer.</param>
/// <param name="NamesColleague">The answer begins with another member's name.</param>
public sealed record Question(int Number, int Row, Lines? Answers, bool NamesColleague = false)
{
    /// <summary>The interviewer is at a loss for a moment.</summary>
    public const int None = 0;

    /// <summary>What a television host draws from.</summary>
    public static readonly IReadOnlyList<int> OnTelevision = [1, 1, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15];

    /// <summary>What the DJ and the fans draw from when the group is one idol.</summary>
    public static readonly IReadOnlyList<int> ForOne = [1, 2, 5, 6, 7, 10, 12, 13, 14, 15];

    /// <summary>The same with the questions that need other members.</summary>
    public static readonly IReadOnlyList<int> ForSeveral = [.. ForOne, None, 4, 8, 9, 11];

    static readonly Question[] s_all =
    [
        new(1, Row: 605, new(608, Count: 3)),
        new(2, Row: 606, new(611, Count: 3)),
        new(3, Row: 607, Answers: null),
        new(4, Row: 651, new(663, Count: 3)),
        new(5, Row: 652, new(666, Count: 8)),
        new(6, Row: 653, new(674, Count: 3)),
        new(7, Row: 654, new(677, Count: 3)),
        new(8, Row: 655, Answers: null),
        new(9, Row: 656, Answers: null),
        new(10, Row: 657, new(680, Count: 3)),
        new(11, Row: 658, Answers: null),
        new(12, Row: 659, new(683, Count: 3)),
        new(13, Row: 660, new(686, Count: 3)),
        new(14, Row: 661, new(690, Count: 4), NamesColleague: true),
        new(15, Row: 662, new(599, Count: 3)),
    ];

    public static Question? Of(int number) => Array.Find(s_all, question => question.Number == number);

    public string DrawAnswer(string colleague)
    {
        if (Answers == null)
            return colleague + "!";

        // The answers to the first question are counted from 1, on from the row of the third question.
        var words = Number == 1 ? Answers[Dice.Int(1, Answers.Count + 1) - 1] : Answers.Any();
        return NamesColleague ? colleague + words : words;
    }
}
