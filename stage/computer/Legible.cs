using System.Collections.Concurrent;
using System.Globalization;

namespace Lumora.Stage;

/// <summary>
/// How countries write numbers and dates, in signs that the packaged faces have. What can be read stays as it is; a sign
/// that would be an empty box, or would turn the number round, gives way to a plain one.
/// </summary>
public static class Legible
{
    /// <summary>They only say which way a text runs. Here all run to the right.</summary>
    static readonly string[] s_directions = ["\u061C", "\u200E", "\u200F"];

    /// <summary>Times of all months, before and after noon: the words for those may be part of a date.</summary>
    static readonly DateTime[] s_samples =
    [
        .. Enumerable.Range(1, 12).Select(month => new DateTime(2026, month, 15, 2 * month - 1, 0, 0)),
    ];

    static readonly ConcurrentDictionary<string, CultureInfo> s_cultures = [];

    /// <summary>That of a language and country, like "ar-EG".</summary>
    public static CultureInfo Culture(string name) => s_cultures.GetOrAdd(name, Make);

    static CultureInfo Make(string name)
    {
        var culture = (CultureInfo)CultureInfo.GetCultureInfo(name).Clone();
        Correct(culture.NumberFormat);
        Correct(culture.DateTimeFormat, culture);
        return CultureInfo.ReadOnly(culture);
    }

    static void Correct(NumberFormatInfo numbers)
    {
        numbers.NegativeSign = Sign(numbers.NegativeSign, "-");
        numbers.PositiveSign = Sign(numbers.PositiveSign, "+");
        numbers.NumberGroupSeparator = Sign(numbers.NumberGroupSeparator, ",");
        numbers.NumberDecimalSeparator = Sign(numbers.NumberDecimalSeparator, ".");
    }

    static void Correct(DateTimeFormatInfo dates, CultureInfo culture)
    {
        dates.DateSeparator = Sign(dates.DateSeparator, "/");
        dates.ShortDatePattern = Pattern(dates.ShortDatePattern, "yyyy-MM-dd");
        dates.ShortTimePattern = Pattern(dates.ShortTimePattern, "HH:mm");
        dates.LongTimePattern = Pattern(dates.LongTimePattern, "HH:mm:ss");

        string Pattern(string own, string plain)
        {
            var pattern = WithoutDirections(own);
            return s_samples.All(time => IsLegible(time.ToString(pattern, culture))) ? pattern : plain;
        }
    }

    static string Sign(string own, string plain)
    {
        var sign = WithoutDirections(own);
        return IsLegible(sign) ? sign : plain;
    }

    /// <summary>Old games stored some of those marks with their numbers.</summary>
    public static string WithoutDirections(string text) =>
        s_directions.Aggregate(text, (rest, direction) => rest.Replace(direction, ""));

    /// <summary>Most countries write so plainly that the start need not wait for the faces.</summary>
    static bool IsLegible(string text) =>
        text.All(letter => char.IsAscii(letter) || char.IsWhiteSpace(letter)) || Letters.Missing(text) == "";
}
