using static Lumora.CastingGrade;

namespace Lumora;

/// <summary>A way to find trainees.</summary>
/// <param name="Number">What casting_controll.casting_N calls it.</param>
public sealed record CastingMethod(int Number, int TitleRow)
{
    /// <summary>The number for no method at all.</summary>
    public const int None = 0;

    /// <summary>A roll lies between 0 and this.</summary>
    public const float FullRoll = 100;

    /// <summary>A grade is found by a roll below this, unless a better grade has taken it.</summary>
    public sealed record Chance(CastingGrade Grade, float Below);

    /// <summary>The scenes of the search, in the order of their template.</summary>
    public enum Place
    {
        Desk,
        Street,
        Audition,
    }

    public static readonly CastingMethod Internet = new(1, TitleRow: 45)
    {
        Price = 5_000_000,
        Odds = [new(D, 30), new(F, 100)],
    };

    public static readonly CastingMethod Street = new(2, TitleRow: 46)
    {
        Price = 100_000_000,
        Where = Place.Street,
        Odds = [new(S, .5f), new(A, 2), new(B, 15), new(C, 30), new(D, 55), new(F, 100)],
    };

    public static readonly CastingMethod DomesticAudition = new(3, TitleRow: 47)
    {
        Price = 500_000_000,
        Where = Place.Audition,
        Odds = [new(S, .6f), new(A, 2.6f), new(B, 22), new(C, 52), new(D, 100)],
    };

    public static readonly CastingMethod OverseasAudition = new(4, TitleRow: 48)
    {
        Price = 1_000_000_000,
        Where = Place.Audition,
        Hall = "casting/world_audition",
        Odds = [new(SS, .08f), new(S, .88f), new(A, 3.3f), new(B, 26), new(C, 54), new(D, 100)],
    };

    public static readonly CastingMethod Scout = new(5, TitleRow: 49)
    {
        Price = 100_000_000_000,
        Odds = [new(SS, .1f), new(S, 1), new(A, 12), new(B, 52), new(C, 100)],
    };

    public static readonly CastingMethod FanCam = new(6, TitleRow: 50)
    {
        Odds = [new(SS, .3f), new(S, 1.4f), new(A, 5), new(B, 15), new(C, 43), new(D, 73), new(F, 100)],
    };

    /// <summary>Among the best only, for gems.</summary>
    public static readonly CastingMethod Best = new(7, TitleRow: 1613)
    {
        Odds = [new(SS, 10), new(S, 50), new(A, 100)],
    };

    /// <summary>Those that cost money and take time. Only they can cast six at once.</summary>
    public static readonly IReadOnlyList<CastingMethod> Paid =
    [
        Internet,
        Street,
        DomesticAudition,
        OverseasAudition,
        Scout,
    ];

    public static readonly IReadOnlyList<CastingMethod> All = [.. Paid, FanCam, Best];

    /// <summary>The money for one trainee.</summary>
    public long Price { get; init; }

    public Place Where { get; init; }

    /// <summary>The picture behind an audition.</summary>
    public string Hall { get; init; } = "casting/audition";

    /// <summary>The grades that it can find, the best one first.</summary>
    public required IReadOnlyList<Chance> Odds { get; init; }

    public CastingGrade GradeFor(float roll) => Odds.FirstOrDefault(chance => roll < chance.Below, Odds[^1]).Grade;

    /// <summary>The chances as they are drawn: "F : 70%, D : 30%". No line breaks within a chance.</summary>
    public string OddsInWords()
    {
        var words = new List<string>();
        var taken = 0f;
        foreach (var chance in Odds)
        {
            words.Insert(0, $"{chance.Grade.Letter}\u00A0:\u00A0{chance.Below - taken:0.##}%");
            taken = chance.Below;
        }

        return string.Join(", ", words);
    }
}
