using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>
/// Joins rows of the text tables with names and numbers. Each language has its own order: resources/texts/joins.csv says it, with
/// [399] for a row of the numbered table and {0} for what the game puts in: Joins.Say("disband", "Nova").
/// </summary>
public static partial class Joins
{
    [GeneratedRegex(@"\[(\d+)\]|\{(\d)\}")]
    private static partial Regex Piece();

    [GeneratedRegex(@" {2,}")]
    private static partial Regex Blanks();

    [GeneratedRegex(@"^ | $", RegexOptions.Multiline)]
    private static partial Regex Ends();

    public static string Say(string joint, params object[] values) =>
        Tidy(
            Piece()
                .Replace(
                    Texts.Get("joins", joint),
                    m =>
                        m.Groups[1].Success ? Texts.Get(m.Groups[1].Value) : Write(values[int.Parse(m.Groups[2].Value)])
                )
        );

    static string Write(object value) => value is int or long ? $"{value:n0}" : value.ToString() ?? "";

    /// <summary>Several blanks become one, and those at the ends of a line and before a closing bracket go.</summary>
    public static string Tidy(string text) => Ends().Replace(Blanks().Replace(text, " "), "").Replace(" )", ")");

    /// <summary>"3rd", "3º", "3位": a place in a ranking.</summary>
    public static string Place(int place)
    {
        var sign = text_controll.data[462];
        if (sign == "th")
            sign = (place / 10 % 10 == 1 ? 0 : place % 10) switch
            {
                1 => "st",
                2 => "nd",
                3 => "rd",
                _ => "th",
            };
        return Tidy(place + sign);
    }

    /// <summary>A number with its unit: "1,250 votes", but "1 vote".</summary>
    public static string Count(long number, int unit)
    {
        var word = text_controll.data[unit];
        if (number == 1 && Texts.Language == 2)
            word = word.EndsWith("ies") ? word[..^3] + "y" : word.TrimEnd('s');
        return Tidy($"{number:n0}{word}");
    }

    /// <summary>"Nova 3rd Concert".</summary>
    public static string Concert(string group, int number) => Say("concert", group, number, Place(number));

    /// <summary>A month of the calendar, as in "founded in July 2024".</summary>
    public static string Month(int year, int month) => new DateTime(year, month, 1).ToString("Y", Culture);

    static System.Globalization.CultureInfo Culture =>
        System.Globalization.CultureInfo.GetCultureInfo(
            Texts.Language switch
            {
                1 => "ko-KR",
                3 => "pt-BR",
                4 => "ja-JP",
                5 => "zh-CN",
                6 => "zh-TW",
                7 => "th-TH",
                8 => "es-MX",
                _ => "en-US",
            }
        );
}
