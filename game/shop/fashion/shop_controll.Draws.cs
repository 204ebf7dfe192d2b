namespace Lumora;

/// <summary>Paying for draws on the fashion page: up to twelve at once, dearer as the company grows.</summary>
public partial class shop_controll
{
    public const int GATCHA_COUNT_MIN = 1;
    public const int GATCHA_COUNT_MAX = 12;

    const long DrawPriceForALevel = 50_000_000;

    /// <summary>Beyond this level of the company a draw gets no dearer.</summary>
    const int DearestDrawLevel = 100;

    public int Hair_Gatcha_Count = GATCHA_COUNT_MIN;
    public int Clo_Gatcha_Count = GATCHA_COUNT_MIN;

    Node Hair_Count_Text;
    Node Clo_Count_Text;
    Node Hair_Money;
    Node Clo_Money;

    public static long GetOneGatchaPrice() => Math.Min(Company.Level, DearestDrawLevel) * DrawPriceForALevel;

    public void SetPriceText()
    {
        Hair_Gatcha_Count = ShowDraws(Hair_Gatcha_Count, Hair_Count_Text, Hair_Money);
        Clo_Gatcha_Count = ShowDraws(Clo_Gatcha_Count, Clo_Count_Text, Clo_Money);
    }

    /// <summary>Gives the count that is shown, which lies within its limits.</summary>
    static int ShowDraws(int wanted, Node countText, Node priceText)
    {
        var count = Math.Clamp(wanted, GATCHA_COUNT_MIN, GATCHA_COUNT_MAX);
        countText.Text = $"{count}";
        priceText.Text = MoneyWords.Price(count * GetOneGatchaPrice());
        return count;
    }

    public void btn_Hair_Count_Plus() => ChangeDraws(ref Hair_Gatcha_Count, 1);

    public void btn_Hair_Count_Minus() => ChangeDraws(ref Hair_Gatcha_Count, -1);

    public void btn_Clo_Count_Plus() => ChangeDraws(ref Clo_Gatcha_Count, 1);

    public void btn_Clo_Count_Minus() => ChangeDraws(ref Clo_Gatcha_Count, -1);

    void ChangeDraws(ref int count, int more)
    {
        audio_controll.btn_1();
        count += more;
        SetPriceText();
    }

    public void btn_Hair_1() => BuyDraws(Catalogue.Hair);

    public void btn_Clo_1() => BuyDraws(Catalogue.Clo);

    void BuyDraws(Catalogue kind)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        SetPriceText();
        var count = kind == Catalogue.Hair ? Hair_Gatcha_Count : Clo_Gatcha_Count;
        if (!TakeMoney(count * GetOneGatchaPrice()))
            return;

        SetPriceText();
        FancyShop.DrawMany(kind, Group.Current.Gender, count);
        event_binggo2.b_hair += count;
    }
}
