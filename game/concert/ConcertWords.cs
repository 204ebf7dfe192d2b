namespace Lumora;

/// <summary>
/// The great numbers of a concert in words. Each label bends the usual money text to the room it has.
/// </summary>
public static class ConcertWords
{
    const long Billion = 1_000_000_000;
    const long Trillion = 1_000 * Billion;
    const long Quadrillion = 1_000 * Trillion;

    /// <summary>The fourth unit of those who count by ten thousands.</summary>
    const long TenQuadrillion = 10 * Quadrillion;

    /// <summary>Counts of units: up to "B", and up to "T".</summary>
    const int ThreeUnits = 3;
    const int FourUnits = 4;

    const string PeopleRow = "373";

    static bool ByTenThousands => Money_controll.TenThousands;

    /// <summary>"3K 980 people".</summary>
    public static string People(long count) => Money_controll.InUnits(count, ThreeUnits) + Texts.Get(PeopleRow);

    /// <summary>"12,500G".</summary>
    public static string InFull(long amount) => $"{amount:n0}{text_controll.G_text}";

    public static string Rent(long amount) =>
        amount % Trillion == 0 ? Money_controll.money_text(amount) : Budget(amount);

    public static string Budget(long amount)
    {
        var staysInBillions = !ByTenThousands && amount < Quadrillion;
        return staysInBillions ? Money_controll.money_text(amount, ThreeUnits) : Money_controll.money_text(amount);
    }

    public static string Income(long amount)
    {
        var hasSign = amount < (ByTenThousands ? TenQuadrillion : Billion);
        return hasSign ? Money_controll.money_text(amount) : Money_controll.InUnits(amount);
    }

    public static string Profit(long amount)
    {
        if (Math.Abs(amount) >= TenQuadrillion)
            return Money_controll.InUnits(amount);
        if (ByTenThousands)
            return Money_controll.money_text(amount);
        if (amount >= Billion)
            return Money_controll.InUnits(amount, FourUnits);

        // A loss of trillions is told to the thousand.
        var told = amount <= -Trillion ? amount / 1_000 * 1_000 : amount;
        return Money_controll.money_text(told, ThreeUnits);
    }
}
