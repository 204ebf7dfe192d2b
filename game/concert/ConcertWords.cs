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

    public const string PeopleRow = "373";

    static bool ByTenThousands => Money_controll.TenThousands;

    /// <summary>"16,218,813 people", and only a crowd beyond counting in units: "8B 500M people".</summary>
    public static string People(long count) => Count(count) + Texts.Get(PeopleRow);

    public static string Count(long count) =>
        count < Billion ? $"{count:n0}" : Money_controll.InUnits(Money_controll.ToTwoUnits(count));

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
