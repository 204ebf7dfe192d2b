namespace Lumora;

/// <summary>What something costs.</summary>
/// <param name="Amount">In its currency; of a price in gems and love gems, the gems.</param>
/// <param name="LoveGems">The other part of a price in gems and love gems.</param>
public sealed record Price(Currency Currency, long Amount, int LoveGems = 0)
{
    const int GemsRow = 542;
    const string LoveGemsRow = "768";
    const string EmeraldsRow = "2259";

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

    /// <summary>"239 emeralds to go": what the player has too little of, by its amount.</summary>
    public IEnumerable<string> Missing =>
        from part in Parts
        let missing = part.Amount - part.Owned
        where missing > 0
        select string.Format(Texts.Get("core.to_go"), InWords(part.Currency, missing));

    IEnumerable<(Currency Currency, long Amount, long Owned)> Parts =>
        Currency switch
        {
            Currency.Money => [(Currency, Amount, Money_controll.living)],
            Currency.Gems => [(Currency, Amount, Money_controll.alone)],
            Currency.LoveGems => [(Currency, Amount, Money_controll.idol)],
            Currency.GemsAndLoveGems =>
            [
                (Currency.Gems, Amount, Money_controll.alone),
                (Currency.LoveGems, LoveGems, Money_controll.idol),
            ],
            _ => [(Currency, Amount, event_x_mas.x_mas_point)],
        };

    static string InWords(Currency currency, long amount) =>
        currency switch
        {
            Currency.Money => MoneyWords.Price(amount),
            Currency.Gems => Joins.Count(amount, GemsRow),
            Currency.LoveGems => Named(amount, LoveGemsRow),
            _ => Named(amount, EmeraldsRow),
        };

    static string Named(long amount, string row) =>
        $"{amount:n0} {Joins.ForNumber(amount, Texts.Get(row).ToLowerInvariant())}";

    /// <summary>A button that asks for more than the player has is grey; a tap still tells what is missing.</summary>
    public void ShowOn(Node button) => button.Sprite = IsAffordable ? "ui/btn_mint" : "ui/btn_grey";

    /// <summary>Tells what is missing.</summary>
    public void TellShort(string parent = "Main_panel") => notification_controll.Show(Shortage, Missing, parent);

    /// <summary>Pays, or tells the player what is missing.</summary>
    public bool TryPay()
    {
        if (!IsAffordable)
        {
            TellShort();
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
