using System.Globalization;

namespace Lumora;

/// <summary>One of the 35 of a season of the survival show. The one without a name is the player's trainee.</summary>
/// <param name="Grade">A code of <see cref="ShowGrade"/>.</param>
/// <param name="Points">Null until a battle has scored them.</param>
public sealed record Contestant(int Grade, int Seat, string Name, int? Points = null)
{
    public bool IsEntrant => Name == "";

    /// <summary>The name that the show prints and speaks, also for the player's trainee.</summary>
    public string ShownName => IsEntrant ? Season.EntrantName : Name;

    /// <summary>"Alora(S)".</summary>
    public string Label => $"{ShownName}({Letter})";

    public string Letter => ShowGrade.Letter(Grade);

    /// <summary>The same one with these points, as many of them as an entry can hold.</summary>
    public Contestant Scored(long points) => this with { Points = (int)Math.Clamp(points, int.MinValue, int.MaxValue) };

    /// <summary>The same one with so many points more.</summary>
    public Contestant Plus(long more) => Scored((Points ?? 0) + more);

    /// <summary>Reads what <see cref="ToString"/> writes; null without three fields. What is no number is 0.</summary>
    public static Contestant? Parse(string entry)
    {
        if (entry.Split('/') is not [var grade, var seat, var name, .. var more])
            return null;

        return new(Number(grade), Number(seat), name, more is [var points, ..] ? Number(points) : null);
    }

    /// <summary>
    /// "6/20/Alora", and "6/20/Alora/268000" with points: as the store and the names of objects have it.
    /// </summary>
    public override string ToString() =>
        Points == null
            ? string.Create(CultureInfo.InvariantCulture, $"{Grade}/{Seat}/{Name}")
            : string.Create(CultureInfo.InvariantCulture, $"{Grade}/{Seat}/{Name}/{Points}");

    static int Number(string text) => (int)Math.Clamp(Stored.Parse(text), int.MinValue, int.MaxValue);
}

/// <summary>The grades of the survival show. The smaller code is the better grade.</summary>
public static class ShowGrade
{
    public const int P = 1,
        SS = 2,
        S = 3,
        A = 4,
        B = 5,
        C = 6,
        D = 7,
        F = 8;

    /// <summary>The letters that the show knows, the best first: P and SS count as S.</summary>
    public static readonly string[] Letters = ["S", "A", "B", "C", "D", "F"];

    public static bool IsKnown(int grade) => grade is >= P and <= F;

    /// <summary>The letter's place in <see cref="Letters"/>; a code that is none counts as the nearest one.</summary>
    public static int Row(int grade) => Math.Clamp(grade, S, F) - S;

    public static string Letter(int grade) => Letters[Row(grade)];

    /// <summary>The grade that so many fans earn; null below 0.</summary>
    public static int? OfFans(long fans) => fans < 0 ? null : F - Grade.Letter(fans, Grade.P);
}
