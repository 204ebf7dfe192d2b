using System.Numerics;

namespace Lumora;

/// <summary>Amounts of money as the labels tell them. Each form has its name here.</summary>
public static class MoneyWords
{
    const long TenThousand = 10_000;
    const long Billion = 1_000_000_000;
    const long Trillion = 1_000 * Billion;
    const long Quadrillion = 1_000 * Trillion;

    /// <summary>The fourth unit of those who count by ten thousands; others begin to tell "Q" here, too.</summary>
    const long TenQuadrillion = 10 * Quadrillion;

    /// <summary>Counts of units: up to "B", and up to "T".</summary>
    const int ThreeUnits = 3;
    const int FourUnits = 4;

    /// <summary>The pages of the company tell no greater profit, and no greater loss.</summary>
    const long MostProfit = 999_999_999_999_999_999;
    const long GreatestLoss = -8_000_000_000_000_000_000;

    /// <summary>Korean, Japanese and Chinese count by ten thousands, the others by thousands.</summary>
    public static bool ByTenThousands => Language.Chosen.CountsByTenThousands;

    /// <summary>So many of one unit make the next.</summary>
    static long UnitStep => ByTenThousands ? 10_000 : 1_000;

    static string Sign => text_controll.G_text;

    // ---------------------------------------------------------------- for all

    /// <summary>"1,234,567G".</summary>
    public static string InFull<T>(T amount)
        where T : INumber<T> => $"{amount:n0}{Sign}";

    /// <summary>"1T 234B 567M 890K 123G".</summary>
    public static string InAllUnits(long amount) => InUnits(amount) + Sign;

    /// <summary>The same on the bar, which has its own words at both ends.</summary>
    public static string Purse(long balance) =>
        balance switch
        {
            Money_controll.Most => "MAX",
            Money_controll.Least => InAllUnits(balance / UnitStep * UnitStep),
            _ => InAllUnits(balance),
        };

    /// <summary>"1,234B 567M 890K 123G": prices, and sums of a month, an album or a sale.</summary>
    public static string Price(long amount) => InUnits(amount, ThreeUnits) + Sign;

    // ---------------------------------------------------------------- a concert

    /// <summary>What a hall costs, in the list of halls.</summary>
    public static string Rent(long amount) => amount % Trillion == 0 ? InAllUnits(amount) : Budget(amount);

    /// <summary>What a concert costs.</summary>
    public static string Budget(long amount) =>
        !ByTenThousands && amount < Quadrillion ? Price(amount) : InAllUnits(amount);

    /// <summary>What its tickets have brought.</summary>
    public static string Tickets(long amount)
    {
        var hasSign = amount < (ByTenThousands ? TenQuadrillion : Billion);
        return hasSign ? InAllUnits(amount) : InUnits(amount);
    }

    /// <summary>What is left of it in the end.</summary>
    public static string ConcertProfit(long amount)
    {
        if (Math.Abs(amount) >= TenQuadrillion)
            return InUnits(amount);
        if (ByTenThousands)
            return InAllUnits(amount);
        if (amount >= Billion)
            return InUnits(amount, FourUnits);

        // A loss of trillions is told to the thousand.
        return Price(amount <= -Trillion ? amount / 1_000 * 1_000 : amount);
    }

    // ---------------------------------------------------------------- the company

    /// <summary>The profit of a group or the company. The longest forms have no sign, nor has a number without a unit.</summary>
    public static string CompanyProfit(long amount)
    {
        if (amount >= MostProfit)
            return $"{MostProfit}{Sign}";

        var shown = Math.Max(amount, GreatestLoss);
        var size = Math.Abs(shown);
        if (ByTenThousands)
            return size is < TenThousand or >= TenQuadrillion ? InUnits(shown) : InAllUnits(shown);

        if (size < Trillion)
            return InAllUnits(shown);

        return size < TenQuadrillion ? InUnits(shown, FourUnits) : InUnits(shown);
    }

    // ---------------------------------------------------------------- units

    /// <summary>"1M 234K 567": without the sign, also for what is no money. The last of fewer units takes the rest.</summary>
    public static string InUnits(long amount, int units = int.MaxValue)
    {
        string[] words = ["", .. Language.Chosen.MoneyUnits.Take(units)];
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
}
