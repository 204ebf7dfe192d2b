namespace Lumora;

/// <summary>The three balances and the bar that shows them. Whoever changes one calls G_controll.</summary>
public partial class Money_controll : Component
{
    const long Most = 8_000_000_000_000_000_000,
        Least = -999_999_999_999_999_999;

    /// <summary>Money, gems and love gems.</summary>
    public static long living;
    public static int alone,
        idol;
    public static string living_text = "";

    public static Node? living_P,
        alone_P,
        idol_P;
    Node? living_p2,
        alone_P2,
        idol_P2,
        dont_have_money_obj,
        dont_have_money_text;

    /// <summary>Words for 10^4 to 10^16, or for 10^3 to 10^15, as the language counts.</summary>
    public static string man_s => Units[0];
    public static string eok_s => Units[1];
    public static string jo_s => Units[2];
    public static string geong_s => Units[3];
    public static string Quadrillion_s => "Q";

    /// <summary>Kept for old players; the backup carries them.</summary>
    public static string Goolgle_SecuritySystem = "",
        IOS_SecuritySystem = "",
        WINDOW_SecuritySystem = "";

    /// <summary>Money is kept in one way on every device; some write the minus sign of their own.</summary>
    static readonly System.Globalization.CultureInfo Plain = System.Globalization.CultureInfo.InvariantCulture;

    protected override void FirstFrame()
    {
        Goolgle_SecuritySystem = Store.Text("Goolgle_SecuritySystem.01.2018");
        IOS_SecuritySystem = Store.Text("IOS_SecuritySystem.06.2018");
        WINDOW_SecuritySystem = Store.Text("WINDOW_SecuritySystem.01.0.2015");
        var kept = Store.Text("living_text");
        if (!long.TryParse(kept, Plain, out living) && kept != "")
            Log.Write(nameof(Money_controll), "stored money cannot be read: " + kept);
        living_P = living_p2;
        alone_P = alone_P2;
        idol_P = idol_P2;
        text_controll.G_text_controll();
        G_controll2();
        MainPlayerprefs.LoadingGage = 70;
        MainPlayerprefs.SettingLoadingBAR();
        set_dont_money_false();
    }

    /// <summary>Saves and shows all three balances.</summary>
    public static void G_controll()
    {
        setting_controll.lang_int = Store.Text("lang_int");
        living = Math.Clamp(living, Least, Most);
        living_text = living.ToString(Plain);
        Store.Set("living_text", living_text);
        Store.Set("alone", alone);
        Store.Set("idol", idol);
        MarkDebt();
        Count(living_P, 0, living, Amount);
        Count(alone_P, 1, alone, n => $"{n:n0}");
        Count(idol_P, 2, idol, n => $"{n:n0}");
    }

    /// <summary>The same at the start, where a great debt is forgiven. Its mark stays until money moves again.</summary>
    static void G_controll2()
    {
        alone = Store.Int("alone");
        idol = Store.Int("idol");
        G_controll();
        if (living >= -1_000_000_000)
            return;
        living = 0;
        Store.Set("living_text", living_text = "0");
        Count(living_P, 0, 0, _ => "0");
    }

    /// <summary>A reward: the gems belong to the player at once, and for the eye they fly into the purse.</summary>
    public static void GiveGems(int gems, Node from)
    {
        alone += gems;
        G_controll();
        if (Scene.Find("bbtn_gam") is { } purse)
            Movement.Fly("icon_12", from.Screen, purse);
    }

    /// <summary>What the bar says now, so that it can count on from there.</summary>
    static readonly long[] s_shown = new long[3];

    static void Count(Node? label, int balance, long amount, Func<long, string> write)
    {
        label?.Count(s_shown[balance], amount, write);
        s_shown[balance] = amount;
    }

    static string Amount(long amount) =>
        amount == Most ? "MAX"
        : amount == Least ? money_text(amount / Group * Group)
        : money_text(amount);

    static void MarkDebt()
    {
        if (Scene.Find("no_money") is { } mark)
            mark.Alpha = living < 0 ? 1 : 0;
        if (Scene.Find("MMoney_text") is { } text)
            text.TextColour = living < 0 ? SkiaSharp.SKColors.White : null;
    }

    // ---------------------------------------------------------------- money in words

    /// <summary>Korean, Japanese and Chinese count by ten thousands, the others by thousands.</summary>
    internal static bool TenThousands => setting_controll.lang_int is "1" or "4" or "5" or "6";
    static long Group => TenThousands ? 10_000 : 1_000;

    static string[] Units =>
        setting_controll.lang_int switch
        {
            "1" => ["만", "억", "조", "경"],
            "4" or "5" or "6" => ["萬", "億", "兆", "京"],
            _ => ["K", "M", "B", "T", "Q"],
        };

    /// <summary>"1M 234K 567G": an amount in its units with the currency sign. With fewer units the last one takes all the rest.</summary>
    public static string money_text(long amount, int units = 5)
    {
        string[] words = ["", .. Units];
        var rest = amount == long.MinValue ? long.MaxValue : Math.Abs(amount);
        var parts = new List<string>();
        var started = false;
        for (var unit = 0; unit == 0 || rest > 0; unit++)
        {
            var last = unit == Math.Min(units, words.Length - 1);
            var count = last ? rest : rest % Group;
            rest = last ? 0 : rest / Group;
            started |= count > 0 || rest == 0;
            if (started)
                parts.Insert(0, $"{count:n0}{words[unit]}");
        }
        return (amount < 0 ? "-" : "") + string.Join(' ', parts) + text_controll.G_text;
    }

    // ---------------------------------------------------------------- the banner

    /// <summary>Tells for two seconds that there is not enough money.</summary>
    public void set_dont_money_true()
    {
        if (dont_have_money_obj != null)
            dont_have_money_obj.Active = true;
        if (dont_have_money_text != null)
            dont_have_money_text.Text = text_controll.data[100];
        After(2, set_dont_money_false);
    }

    public void set_dont_money_false()
    {
        if (dont_have_money_obj != null)
            dont_have_money_obj.Active = false;
    }
}
