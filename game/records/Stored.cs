using System.Globalization;

namespace Lumora;

/// <summary>
/// Numbers in the store. What may outgrow 32 bits (abilities, fans, money, sales) is kept as a text; this is the one
/// place that reads and writes such a text, and that adds with a limit.
/// </summary>
public static class Stored
{
    /// <summary>No ability and no count of fans grows beyond it.</summary>
    public const long Most = 900_000_000_000_000_000;

    /// <summary>The greatest float that is still a 64-bit whole number.</summary>
    const float LongRange = 9.223372e18f;

    /// <summary>The whole number that is kept as a text under this key. What is unreadable is 0.</summary>
    public static long Number(string key) => Parse(Store.Text(key));

    public static void SetNumber(string key, long value) => Store.Set(key, Write(value));

    /// <summary>Adds to a number that is kept as a text, never past the limit.</summary>
    public static void Add(string key, long more, long most = Most) => SetNumber(key, Sum(Number(key), more, most));

    /// <summary>
    /// Counts a key that holds a 32-bit number up or down, never past the limit. Gives the new count.
    /// </summary>
    public static int Count(string key, int more = 1, int most = int.MaxValue)
    {
        var count = (int)Math.Clamp((long)Store.Int(key) + more, int.MinValue, most);
        Store.Set(key, count);
        return count;
    }

    /// <summary>Adds without overflow and without passing the limit.</summary>
    public static long Sum(long a, long b, long most = Most) => (long)Int128.Clamp((Int128)a + b, long.MinValue, most);

    /// <summary>The same for many numbers. Unless a limit is named, it is that of 64 bits.</summary>
    public static long Total(IEnumerable<long> numbers, long most = long.MaxValue) =>
        numbers.Aggregate(0L, (sum, number) => Sum(sum, number, most));

    /// <summary>
    /// A whole number from a text. Older games wrote some as floats ("1E+10"). What is unreadable is 0.
    /// </summary>
    public static long Parse(string text)
    {
        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            return number;

        var near = ParseFloat(text);
        return MathF.Abs(near) < LongRange ? (long)near : 0;
    }

    public static string Write(long value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>A float from a text, whichever decimal mark and minus sign the device wrote. Unreadable is 0.</summary>
    public static float ParseFloat(string text)
    {
        var plain = Legible.WithoutDirections(text).Replace(',', '.').Replace('٫', '.').Replace('−', '-');
        return float.TryParse(plain, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    /// <summary>
    /// A whole number with the seven digits of a float, as ranks and totals are counted. One that is too great for
    /// 64 bits becomes the least of all.
    /// </summary>
    public static long ParseRounded(string text)
    {
        var near = ParseFloat(text);
        return MathF.Abs(near) < LongRange ? (long)near : long.MinValue;
    }
}
