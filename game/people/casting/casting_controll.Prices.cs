using System.Globalization;
using SkiaSharp;

namespace Lumora;

/// <summary>What the methods cost, for one trainee or for six at once.</summary>
public partial class casting_controll
{
    const long TenThousand = 10_000,
        HundredMillion = 100_000_000;

    /// <summary>The codes of the languages that count by ten thousands.</summary>
    const int Korean = 1,
        Japanese = 4,
        SimplifiedChinese = 5,
        TraditionalChinese = 6;

    Node con_on,
        con_off,
        _10_window;
    Node[] CastingPrice_t;

    /// <summary>What each paid method costs now.</summary>
    public static long[] CastingPrice => [.. CastingMethod.Paid.Select(PriceOf)];

    static long PriceOf(CastingMethod method) => Wanted * method.Price;

    static bool IsTooDear(CastingMethod method) => PriceOf(method) > Money_controll.living;

    /// <summary>"5,000,000G", "500만원": written out, where a language does not count by ten thousands.</summary>
    public static string PriceInWords(CastingMethod method)
    {
        var price = PriceOf(method);
        var amount = Texts.Language switch
        {
            Korean => Shortened(price, "만", "억"),
            Japanese => Shortened(price, "万", "億"),
            SimplifiedChinese or TraditionalChinese => Shortened(price, Money_controll.man_s, Money_controll.eok_s),
            _ => price.ToString("n0", CultureInfo.InvariantCulture),
        };
        return amount + text_controll.G_text;
    }

    static string Shortened(long price, string tenThousands, string hundredMillions) =>
        price >= HundredMillion ? price / HundredMillion + hundredMillions : price / TenThousand + tenThousands;

    void ShowPrices()
    {
        con_on.Active = CastsSix;
        con_off.Active = !CastsSix;
        SetCastingPrice_t();
        SetPrice_Color();
    }

    public void change_lang() => SetCastingPrice_t();

    void SetCastingPrice_t()
    {
        foreach (var (place, method) in CastingMethod.Paid.Index())
            CastingPrice_t[place].Text = PriceInWords(method);
    }

    void SetPrice_Color()
    {
        foreach (var (place, method) in CastingMethod.Paid.Index())
            CastingPrice_t[place].TextColour = IsTooDear(method) ? SKColors.Red : SKColors.Black;
    }

    public void _10_times_on() => SwitchSix(true);

    public void _10_times_off() => SwitchSix(false);

    public void _10_times() => SwitchSix(!CastsSix);

    void SwitchSix(bool on)
    {
        if (Tutorial_controll.Runs || Running)
            return;

        CastsSix = on;
        ShowPrices();
    }

    public void _10_esc() => _10_window.Active = false;
}
