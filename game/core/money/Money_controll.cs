using System.Globalization;

namespace Lumora;

/// <summary>The three balances and the bar that shows them. Whoever changes one calls G_controll.</summary>
public partial class Money_controll : Component
{
    const long Most = 8_000_000_000_000_000_000;
    const long Least = -999_999_999_999_999_999;

    /// <summary>A greater debt than this is forgiven at the start.</summary>
    const long DeepestKeptDebt = -1_000_000_000;

    const int LoadedPercent = 70;
    const int PriceUnits = 3;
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
        SettleDues();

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
        CountTo(living, living_P, ref s_shownMoney, MoneyOnBar);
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

    static string MoneyOnBar(long amount) =>
        amount switch
        {
            Most => "MAX",
            Least => money_text(amount / UnitStep * UnitStep),
            _ => money_text(amount),
        };

    static void MarkDebt()
    {
        var inDebt = living < 0;
        Scene.Find("no_money")?.Alpha = inDebt ? 1 : 0;
        Scene.Find("MMoney_text")?.TextColour = inDebt ? Styles.Colour("white") : null;
    }

    // ---------------------------------------------------------------- money in words

    /// <summary>Korean, Japanese and Chinese count by ten thousands, the others by thousands.</summary>
    internal static bool TenThousands => Spoken.CountsByTenThousands;

    static Language Spoken => Language.Chosen;

    /// <summary>So many of one unit make the next.</summary>
    static long UnitStep => TenThousands ? 10_000 : 1_000;

    /// <summary>
    /// "1M 234K 567G": an amount in its units with the currency sign. With fewer units the last takes all the rest.
    /// </summary>
    public static string money_text(long amount, int units = int.MaxValue) =>
        InUnits(amount, units) + text_controll.G_text;

    /// <summary>"115M 948KG": a sum that grows before the player's eyes is told in its two largest units.</summary>
    public static string RunningText(long sum) => PriceText(ToTwoUnits(sum));

    /// <summary>Without what comes after its two largest units.</summary>
    public static long ToTwoUnits(long amount)
    {
        var least = 1L;
        while (Math.Abs(amount) / least >= UnitStep * UnitStep)
            least *= UnitStep;

        return amount / least * least;
    }

    /// <summary>The same as a price tag has it.</summary>
    public static string PriceText(long price) => money_text(price, PriceUnits);

    /// <summary>"1M 234K 567": the same without the sign, also for what is no money.</summary>
    public static string InUnits(long amount, int units = int.MaxValue)
    {
        string[] words = ["", .. Spoken.MoneyUnits.Take(units)];
        var counts = SplitIntoUnits(amount, words.Length);

        // Zeros at the small end are left out, unless the whole amount is zero.
        var smallest = Math.Max(0, counts.FindIndex(count => count > 0));
        var parts = counts.Select((count, unit) => $"{count:n0}{words[unit]}").Skip(smallest).Reverse();
        var sign = amount < 0 ? "-" : "";
        return sign + string.Join(' ', parts);
    }

    /// <summary>How many of each unit an amount has, the smallest first, as far as it reaches.</summary>
    static List<long> SplitIntoUnits(long amount, int mostParts)
    {
        var step = UnitStep;
        var rest = amount == long.MinValue ? long.MaxValue : Math.Abs(amount);
        var counts = new List<long>();
        while (rest >= step && counts.Count < mostParts - 1)
        {
            counts.Add(rest % step);
            rest /= step;
        }

        counts.Add(rest);
        return counts;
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
