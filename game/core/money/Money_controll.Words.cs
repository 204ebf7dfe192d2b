namespace Lumora;

// Until all branches know MoneyWords.
public partial class Money_controll
{
    internal static bool TenThousands => MoneyWords.ByTenThousands;

    public static string money_text(long amount, int units = int.MaxValue) =>
        MoneyWords.InUnits(amount, units) + text_controll.G_text;

    public static string PriceText(long price) => MoneyWords.Price(price);

    public static string InUnits(long amount, int units = int.MaxValue) => MoneyWords.InUnits(amount, units);
}
