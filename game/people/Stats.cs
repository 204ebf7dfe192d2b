using System.Globalization;

namespace Lumora;

/// <summary>Abilities, style and fans of a character, as the store keeps them: whole numbers in words.</summary>
public static class Stats
{
    /// <summary>Nothing grows beyond it.</summary>
    public const long Most = 900_000_000_000_000_000;

    public static readonly string[] Abilities = ["sing", "dance", "variety", "act", "write", "comp"],
        Concepts = ["cool", "cute", "pretty", "sexy"];

    static readonly Dictionary<string, Func<long[]>> s_base = new()
    {
        ["sing"] = () => MainPlayerprefs.BCD_sing,
        ["dance"] = () => MainPlayerprefs.BCD_dance,
        ["variety"] = () => MainPlayerprefs.BCD_variety,
        ["act"] = () => MainPlayerprefs.BCD_act,
        ["write"] = () => MainPlayerprefs.BCD_write,
        ["comp"] = () => MainPlayerprefs.BCD_comp,
        ["fan"] = () => MainPlayerprefs.BCD_fan,
        ["cool"] = () => MainPlayerprefs.BCD_cool,
        ["cute"] = () => MainPlayerprefs.BCD_cute,
        ["pretty"] = () => MainPlayerprefs.BCD_pretty,
        ["sexy"] = () => MainPlayerprefs.BCD_sexy,
    };

    /// <summary>What a character begins with.</summary>
    public static long Base(int id, string stat) =>
        s_base[stat]() is var all && id >= 0 && id < all.Length ? all[id] : 0;

    static string Key(string id, string stat) => $"Char_N_{id}_{stat}";

    public static long Read(string id, string stat) => stat == "fan" ? Fans(id) : Whole(Store.Text(Key(id, stat)));

    public static void Write(string id, string stat, long value) =>
        Store.Set(Key(id, stat), value.ToString(CultureInfo.InvariantCulture));

    /// <summary>A whole number of the store; 0 for what is none.</summary>
    public static long Whole(string text) =>
        long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var n) ? n : 0;

    public static long Fans(string id) => FansOf(Store.Text(Key(id, "fan")));

    /// <summary>Fans are counted with the precision of a float; a number that is too great for it becomes the least of all.</summary>
    public static long FansOf(string text) =>
        Master.Number(text) is var fans && MathF.Abs(fans) < 9.223372e18f ? (long)fans : long.MinValue;

    /// <summary>Adds without ever passing the most.</summary>
    public static long Sum(long a, long b) => (long)Int128.Clamp((Int128)a + b, long.MinValue, Most);

    public static void Add(string id, string stat, long more) => Write(id, stat, Sum(Read(id, stat), more));

    /// <summary>Puts right what lies out of range, and gives what is there then.</summary>
    public static long Repair(string id, string stat)
    {
        if (Read(id, stat) is var value && value > Most)
            Write(id, stat, Most);
        else if (value < -1_000)
            Write(id, stat, 0);
        return Read(id, stat);
    }
}
