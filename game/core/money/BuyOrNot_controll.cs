namespace Lumora;

/// <summary>Asks before something is bought: BuyOrNot_controll.Ask(Purchase.GroupSlot, Currency.Gems, 300).</summary>
public partial class BuyOrNot_controll : Component, ISpeaks, IEndsWithGroup
{
    const string UsualQuestionRow = "416";

    /// <summary>The <see cref="Purchase"/> that the next question sells.</summary>
    public static int BuyOrNot_N;

    /// <summary>The <see cref="Currency"/> that it asks for.</summary>
    public static int MonOrGem_i;

    /// <summary>The price in money.</summary>
    public static long Amount_living;

    /// <summary>The price in gems, love gems or emeralds.</summary>
    public static int Amount_alone;

    // Both parts of a price in gems and love gems.
    public static int BothAmount_alone;
    public static int BothAmount_idol;

    // Each question keeps its own, for another may be asked over it: the cash shop opens over everything.
    Purchase _purchase;
    Price _price = new(Currency.Money, 0);

    Node caption_t;
    Node free_t;

    /// <summary>What may come of a purchase that is drawn by lot.</summary>
    Node chances;

    /// <summary>What is put on show: mostly somebody who wears it.</summary>
    Node models;
    Node Thing,
        content_text,
        SoloObj,
        Icon,
        Amount_t,
        BothObj,
        BothObj_GemAmount_t,
        BothObj_PinkAmount_t;

    Ware Asked => s_wares.GetValueOrDefault(_purchase, s_unknownWare);

    public static Node Ask(
        Purchase purchase,
        Currency currency,
        long price,
        int loveGems = 0,
        string parent = "Main_panel"
    )
    {
        if (purchase != Purchase.Nothing && !s_wares.ContainsKey(purchase))
            throw new ArgumentException($"{purchase} has no line in BuyOrNot_controll.Purchases.cs", nameof(purchase));

        BuyOrNot_N = (int)purchase;
        MonOrGem_i = (int)currency;
        switch (currency)
        {
            case Currency.Money:
                Amount_living = price;
                break;
            case Currency.GemsAndLoveGems:
                BothAmount_alone = (int)price;
                BothAmount_idol = loveGems;
                break;
            default:
                Amount_alone = (int)price;
                break;
        }

        return Main_controll.Open("Prefab/BUYORNOT", parent);
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn);
        _purchase = (Purchase)BuyOrNot_N;
        _price = PriceIn((Currency)MonOrGem_i);

        content_text.Row = Asked.Question;
        ShowWare();
        SetData();
    }

    void ShowWare()
    {
        caption_t.Row = "wares." + Asked.Caption;
        Asked.PutOnShow?.Invoke(models);

        var isOnShow = models.Children.Count > 0;
        var pictures = (Asked.Chosen?.Invoke() ?? Asked.Picture).Split(' ');
        Thing.Active = !isOnShow && pictures.Length == 1;
        Thing.Sprite = pictures[0];
        chances.Active = !isOnShow && pictures.Length > 1;
        foreach (var (image, sprite) in chances.Children.Zip(pictures))
            image.Sprite = sprite;
    }

    static Price PriceIn(Currency currency) =>
        currency switch
        {
            Currency.Money => new(currency, Amount_living),
            Currency.GemsAndLoveGems => new(currency, BothAmount_alone, BothAmount_idol),
            _ => new(currency, Amount_alone),
        };

    void SetData()
    {
        BothObj.Active = _price.Currency == Currency.GemsAndLoveGems;
        BothObj_GemAmount_t.Text = $"{_price.Amount:n0}";
        BothObj_PinkAmount_t.Text = $"{_price.LoveGems:n0}";

        free_t.Active = _price.Amount == 0;
        SoloObj.Active = !BothObj.Active;
        Icon.Sprite = MoneyOrGem_sp(_price.Currency);
        if (_price.Currency == Currency.Money)
            money_text();
        else
            Amount_t.Text = $"{_price.Amount:n0}";
    }

    static string MoneyOrGem_sp(Currency currency) =>
        currency switch
        {
            Currency.Gems => "icon_12",
            Currency.LoveGems => "icon_170_",
            Currency.Emeralds => "ui/pick_emerald",
            _ => "icon_14",
        };

    public void change_lang()
    {
        if (_price.Currency == Currency.Money)
            Amount_t.Text = MoneyWords.Price(_price.Amount);
    }

    void money_text()
    {
        change_lang();
        if (_price.Amount < 0)
        {
            Amount_t.TextColour = Styles.Colour("red");
            audio_controll.fail();
        }
        else if (MoneyWords.ByTenThousands)
        {
            audio_controll.yeah();
        }
    }

    // ---------------------------------------------------------------- the answer

    public void OK_Btn()
    {
        // A second tap in the same frame pays nothing.
        if (Node.Removed)
            return;

        if (!_price.IsAffordable)
        {
            notification_controll.Show(_price.Shortage, Node.Parent!.Name);
            Exit_Btn();
            return;
        }

        if (Asked.FindGiver() != null)
            Buy();
        else
            Log.Error(nameof(BuyOrNot_controll), $"nobody is there to give purchase {_purchase}");

        Close();
    }

    public void GiveReward() => Asked.FindGiver()?.Invoke();

    void Buy()
    {
        _price.Pay();
        GiveReward();
        if (_price.Currency == Currency.Gems)
            Tutorial_controll.Advance();

        audio_controll.cha_ching();
    }

    /// <summary>No. The tutorial waits for a yes.</summary>
    public void Exit_Btn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Close();
    }

    void Close()
    {
        BuyOrNot_N = (int)Purchase.Nothing;
        Amount_living = 0;
        Amount_alone = 0;
        BothAmount_alone = 0;
        BothAmount_idol = 0;
        Node.Remove();
    }
}
