namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class cashshop_controll
{
    static void GiveMoney(int pack)
    {
        BuyMoney_i = pack;
        rear_btn_money();
    }

    public static void rear_btn_money_1() => GiveMoney(1);

    public static void rear_btn_money_2() => GiveMoney(2);

    public static void rear_btn_money_3() => GiveMoney(3);

    public static void rear_btn_money_4() => GiveMoney(4);

    public static void rear_btn_money_5() => GiveMoney(5);

    public static void rear_btn_money_6() => GiveMoney(6);

    public static void rear_btn_money_7() => GiveMoney(7);

    public static void rear_btn_money_8() => GiveMoney(8);

    public static void rear_btn_money_9() => GiveMoney(9);

    public static void rear_btn_money_10() => GiveMoney(10);

    public static int time_first_check_Cash_1
    {
        get => (int)GemOffer.Small.State;
        set => GemOffer.Small.State = (OfferState)value;
    }

    public static int time_first_check_Cash_2
    {
        get => (int)GemOffer.Middle.State;
        set => GemOffer.Middle.State = (OfferState)value;
    }

    public static int time_first_check_Cash_3
    {
        get => (int)GemOffer.Large.State;
        set => GemOffer.Large.State = (OfferState)value;
    }
}
