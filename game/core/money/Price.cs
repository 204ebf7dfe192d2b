namespace Lumora;

/// <summary>What something costs.</summary>
/// <param name="Amount">In its currency; of a price in gems and love gems, the gems.</param>
/// <param name="LoveGems">The other part of a price in gems and love gems.</param>
public sealed record Price(Currency Currency, long Amount, int LoveGems = 0)
{
    public bool IsAffordable =>
        Currency switch
        {
            Currency.Money => Money_controll.living >= Amount,
            Currency.Gems => Money_controll.alone >= Amount,
            Currency.LoveGems => Money_controll.idol >= Amount,
            Currency.GemsAndLoveGems => Money_controll.alone >= Amount && Money_controll.idol >= LoveGems,
            _ => event_x_mas.x_mas_point >= Amount,
        };

    /// <summary>The message that tells what the player has too little of.</summary>
    public Notice Shortage =>
        Currency switch
        {
            Currency.Money => Notice.NotEnoughMoney,
            Currency.Gems or Currency.LoveGems or Currency.GemsAndLoveGems => Notice.NotEnoughGems,
            _ => Notice.NotEnoughForThat,
        };

    /// <summary>Pays, or tells the player what is missing.</summary>
    public bool TryPay()
    {
        if (!IsAffordable)
        {
            notification_controll.Show(Shortage);
            return false;
        }

        Pay();
        return true;
    }

    /// <summary>Takes it from the player, saves and shows what is left.</summary>
    public void Pay()
    {
        switch (Currency)
        {
            case Currency.Money:
                Money_controll.living -= Amount;
                break;
            case Currency.Gems:
                Money_controll.alone -= (int)Amount;
                break;
            case Currency.LoveGems:
                Money_controll.idol -= (int)Amount;
                break;
            case Currency.GemsAndLoveGems:
                Money_controll.alone -= (int)Amount;
                Money_controll.idol -= LoveGems;
                break;
            default:
                PayEmeralds();
                return;
        }

        Money_controll.G_controll();
    }

    void PayEmeralds()
    {
        event_x_mas.x_mas_point -= (int)Amount;
        Scene.Find<cash_sell_itempakage_2>("cash_sell_itempackage_2(Clone)")?.x_mas_point_renew();
    }
}
