namespace Lumora;

/// <summary>How the two pages tell a profit, however great.</summary>
public partial class manage_company
{
    const long TenThousand = 10_000;
    const long Trillion = 1_000_000_000_000;

    /// <summary>The greatest unit begins here, in every language.</summary>
    const long GreatestUnit = 10_000_000_000_000_000;

    const long LeastShown = -8_000_000_000_000_000_000;

    /// <summary>K, M, B and T.</summary>
    const int UnitsUpToTrillions = 4;

    /// <summary>From so much on a profit is cheered, where people count by ten thousands.</summary>
    const long GroupProfitCheered = TenThousand;
    const long CompanyProfitCheered = Trillion;

    /// <summary>The longest forms leave the money's sign off, and so does a number without any unit word.</summary>
    static string Money(long amount)
    {
        if (amount >= MostShown)
            return $"{MostShown}{text_controll.G_text}";

        var shown = Math.Max(amount, LeastShown);
        var size = Math.Abs(shown);
        if (Language.Current.CountsByTenThousands)
            return size is < TenThousand or >= GreatestUnit ? Money_controll.InUnits(shown) : WithSign(shown);

        if (size < Trillion)
            return WithSign(shown);

        return size < GreatestUnit ? Money_controll.InUnits(shown, UnitsUpToTrillions) : Money_controll.InUnits(shown);
    }

    static string WithSign(long amount) => Money_controll.money_text(amount);

    static void CheerFor(long profit, long from)
    {
        if (Language.Current.CountsByTenThousands && profit >= from && profit < GreatestUnit)
            audio_controll.yeah();
    }
}
