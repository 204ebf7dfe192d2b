using System.Globalization;

namespace Lumora;

/// <summary>The three balances and the bar that shows them. Whoever changes one calls G_controll.</summary>
public partial class Money_controll : Component
{
    internal const long Most = 8_000_000_000_000_000_000;
    internal const long Least = -999_999_999_999_999_999;

    /// <summary>A greater debt than this is forgiven at the start.</summary>
    const long DeepestKeptDebt = -1_000_000_000;

    const int LoadedPercent = 70;
    const int NoMoneyRow = 100;
    const float BannerSeconds = 2;

    /// <summary>Money.</summary>
    public static long living;

    /// <summary>Gems.</summary>
    public static int alone;

    /// <summary>Love gems.</summary>
    public static int idol;

    // The labels of the three balances.
    public static Node? living_P;
    public static Node? alone_P;
    public static Node? idol_P;

    // What they say now, so that they can count on from there.
    static long s_shownMoney;
    static long s_shownGems;
    static long s_shownLoveGems;

    Node? living_p2,
        alone_P2,
        idol_P2,
        dont_have_money_obj,
        dont_have_money_text;

    /// <summary>The money as it was last saved.</summary>
    public static string living_text
    {
        get => Store.Text("living_text");
        set => Store.Set("living_text", value);
    }

    protected override void FirstFrame()
    {
        if (!long.TryParse(living_text, CultureInfo.InvariantCulture, out living) && living_text != "")
            Log.Write(nameof(Money_controll), "stored money cannot be read: " + living_text);

        living_P = living_p2;
        alone_P = alone_P2;
        idol_P = idol_P2;
        text_controll.G_text_controll();
        G_controll2();
        GiveEmeraldsDue();

        MainPlayerprefs.Gauge(LoadedPercent);
        set_dont_money_false();
    }

    /// <summary>Saves and shows all three balances.</summary>
    public static void G_controll()
    {
        living = Math.Clamp(living, Least, Most);
        living_text = Stored.Write(living);
        Store.Set("alone", alone);
        Store.Set("idol", idol);

        MarkDebt();
        CountTo(living, living_P, ref s_shownMoney, MoneyWords.Purse);
        CountTo(alone, alone_P, ref s_shownGems, gems => $"{gems:n0}");
        CountTo(idol, idol_P, ref s_shownLoveGems, gems => $"{gems:n0}");
    }

    /// <summary>The same at the start, where a great debt is forgiven. Its mark stays until money moves.</summary>
    static void G_controll2()
    {
        alone = Store.Int("alone");
        idol = Store.Int("idol");
        G_controll();
        if (living >= DeepestKeptDebt)
            return;

        living = 0;
        living_text = "0";
        CountTo(0, living_P, ref s_shownMoney, _ => "0");
    }

    static void CountTo(long amount, Node? label, ref long shown, Func<long, string> write)
    {
        label?.Count(shown, amount, write);
        shown = amount;
    }

    static void MarkDebt()
    {
        var inDebt = living < 0;
        Scene.Find("no_money")?.Alpha = inDebt ? 1 : 0;
        Scene.Find("MMoney_text")?.TextColour = inDebt ? Styles.Colour("white") : null;
    }

    // ---------------------------------------------------------------- the banner

    /// <summary>Tells for a moment that there is not enough money.</summary>
    public void set_dont_money_true()
    {
        dont_have_money_obj?.Active = true;
        dont_have_money_text?.Text = text_controll.data[NoMoneyRow];
        After(BannerSeconds, set_dont_money_false);
    }

    public void set_dont_money_false() => dont_have_money_obj?.Active = false;
}
