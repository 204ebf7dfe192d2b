using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>
/// Joins rows of the text tables with names and numbers: Joins.Say("disband", "Nova"). Each language has its own
/// order. resources/texts/joins.csv says it, with [399] for a row of the numbered table and {0} for what the game
/// puts in.
/// </summary>
public static partial class Joins
{
    /// <summary>Units for <see cref="Count"/>.</summary>
    public const int CopiesRow = 461;
    public const int TimesRow = 463;

    const string MaleRow = "419";
    const string FemaleRow = "420";

    /// <summary>What follows the number of a place in a ranking.</summary>
    const int PlaceSignRow = 462;

    [GeneratedRegex(@"\[(?<row>\d+)\]|\{(?<value>\d)\}")]
    private static partial Regex Piece();

    [GeneratedRegex(@" {2,}")]
    private static partial Regex Blanks();

    [GeneratedRegex(@"^ | $", RegexOptions.Multiline)]
    private static partial Regex Ends();

    public static string Say(string joint, params object[] values) => Tidy(Fill(Texts.Get("joins", joint), values));

    /// <summary>The same for a pattern that all languages share, with its blanks as they are.</summary>
    public static string Fill(string pattern, params object[] values) =>
        Piece().Replace(pattern, piece => ValueOf(piece, values));

    static string ValueOf(Match piece, object[] values)
    {
        var row = piece.Groups["row"];
        if (row.Success)
            return Texts.Get(row.Value);

        var value = values[int.Parse(piece.Groups["value"].Value)];
        return value is int or long ? $"{value:n0}" : $"{value}";
    }

    /// <summary>Several blanks become one, and those at the ends of a line and before a closing bracket go.</summary>
    public static string Tidy(string text) => Ends().Replace(Blanks().Replace(text, " "), "").Replace(" )", ")");

    /// <summary>"3rd", "3º", "3位": a place in a ranking.</summary>
    public static string Place(int place)
    {
        var sign = text_controll.data[PlaceSignRow];
        return sign == "th" ? EnglishPlace(place) : Tidy($"{place}{sign}");
    }

    /// <summary>"3rd", also in the sentences that stay English in other languages.</summary>
    public static string EnglishPlace(int place)
    {
        if (place % 100 is 11 or 12 or 13)
            return $"{place}th";

        return (place % 10) switch
        {
            1 => $"{place}st",
            2 => $"{place}nd",
            3 => $"{place}rd",
            _ => $"{place}th",
        };
    }

    /// <summary>A number with its unit, which is a row of the texts: "1,250 votes", but "1 vote".</summary>
    public static string Count(long number, int unit) =>
        Tidy($"{number:n0}{ForNumber(number, text_controll.data[unit])}");

    /// <summary>The plural as it is, or made the singular for a 1.</summary>
    public static string ForNumber(long number, string plural)
    {
        if (number != 1)
            return plural;
        if (Language.Current == Language.English)
            return EnglishSingular(plural);

        return Language.Current == Language.Portuguese || Language.Current == Language.Spanish
            ? RomanceSingular(plural)
            : plural;
    }

    static string EnglishSingular(string plural) =>
        plural.EndsWith("ies") ? plural[..^"ies".Length] + "y" : plural.TrimEnd('s');

    static string RomanceSingular(string plural) =>
        plural.Trim() is "vezes" or "veces" ? " vez" : EndOfFirstPlural().Replace(plural, "");

    /// <summary>"gemas de amor" loses the s of its first word.</summary>
    [GeneratedRegex(@"(?<=^ ?\w+)s\b")]
    private static partial Regex EndOfFirstPlural();

    /// <summary>The row that names a sex on a profile.</summary>
    public static string SexRow(bool isMale) => isMale ? MaleRow : FemaleRow;

    /// <summary>Where and when somebody was born, with hobby and speciality.</summary>
    public static string Profile(Character who)
    {
        var (month, day) = who.Birthday;
        var isKnown = month != 0;
        return Say(
            "profile",
            who.RealName,
            isKnown ? Stored.Write(month) : "?",
            isKnown ? Stored.Write(day) : "?",
            MainPlayerprefs.Profile(who.Id, ProfileText.HomeTown),
            MainPlayerprefs.Profile(who.Id, ProfileText.Hobby),
            MainPlayerprefs.Profile(who.Id, ProfileText.Speciality)
        );
    }
}
