namespace Lumora;

/// <summary>What the methods cost, for one trainee or for six at once.</summary>
public partial class casting_controll
{
    const long TenThousand = 10_000,
        HundredMillion = 100_000_000;

    Node con_on,
        con_off;
    Node[] CastingPrice_t;

    static Price PriceOf(CastingMethod method) => new(Currency.Money, Wanted * method.Price);

    /// <summary>"5,000,000G", "500만원": written out, where a language does not count by ten thousands.</summary>
    public static string PriceInWords(CastingMethod method)
    {
        var amount = PriceOf(method).Amount;
        var language = Language.Current;
        if (!language.CountsByTenThousands)
            return $"{amount:n0}{language.MoneySign}";

        // Japanese prices are written with the short form of the first unit.
        var tenThousands = language == Language.Japanese ? "万" : language.MoneyUnits[0];
        if (amount < HundredMillion)
            return amount / TenThousand + tenThousands + language.MoneySign;

        return amount / HundredMillion + language.MoneyUnits[1] + language.MoneySign;
    }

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
            CastingPrice_t[place].TextColour = Styles.Colour(PriceOf(method).IsAffordable ? "black" : "red");
    }

    public void _10_times() => SwitchSix(!CastsSix);

    void SwitchSix(bool on)
    {
        if (Tutorial_controll.Runs || Running)
            return;

        CastsSix = on;
        ShowPrices();
    }
}
