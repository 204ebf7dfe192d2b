namespace Lumora;

/// <summary>How the two pages tell a profit, however great.</summary>
public partial class manage_company
{
    const long TenThousand = 10_000;
    const long Trillion = 1_000_000_000_000;

    /// <summary>The greatest unit begins here, in every language.</summary>
    const long GreatestUnit = 10_000_000_000_000_000;

    /// <summary>From so much on a profit is cheered, where people count by ten thousands.</summary>
    const long GroupProfitCheered = TenThousand;
    const long CompanyProfitCheered = Trillion;

    static void CheerFor(long profit, long from)
    {
        if (Language.Current.CountsByTenThousands && profit >= from && profit < GreatestUnit)
            audio_controll.yeah();
    }
}
