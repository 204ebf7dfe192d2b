namespace Lumora;

/// <summary>
/// One thing that the wandering merchant sells; its object is named "Hair/0/0" or "Clo/1/0": kind, place, and place in
/// its kind.
/// </summary>
public partial class Sangin_Item_Box : Component
{
    const int LoveGemPrice = 5000;

    /// <summary>A price in gems is so many thousands.</summary>
    const int GemPriceStep = 1000;
    const int FewestSteps = 2;
    const int MostSteps = 4;

    /// <summary>The box that is being bought.</summary>
    public static string RandomItemName = "";

    /// <summary>The special thing that was given last.</summary>
    public static bool TypeHair;
    public static int ResultHair_N;
    public static int ResultClo_N;

    public int Gem_Cost;

    /// <summary>The button for love gems, and that for gems.</summary>
    Node[] BtnImg = [];
    Node[] Btn_t = [];
    Node sold;

    /// <summary>The first box costs love gems.</summary>
    public bool PinkGem => Name[1] == "0";

    /// <summary>Null when the merchant knows nothing of this box.</summary>
    public Item? Offer
    {
        get
        {
            var kind = Name[0] == "Hair" ? Catalogue.SpHair : Catalogue.SpClo;
            var numbers = kind == Catalogue.SpHair ? RandomShop.RanHairN : RandomShop.RanCloN;
            var number = numbers.ElementAtOrDefault((int)Stored.Parse(Name[^1]));
            return number == null ? null : kind[(int)Stored.Parse(number)];
        }
    }

    string[] Name => Node.Name.Contains('/') ? Node.Name.Split('/') : ["", "", ""];

    protected override void FirstFrame()
    {
        Gem_Cost = PinkGem ? LoveGemPrice : GemPriceStep * Dice.Int(FewestSteps, MostSteps + 1);
        BtnImg[0].Active = PinkGem;
        BtnImg[1].Active = !PinkGem;
        SetBtn_t();
    }

    void SetBtn_t()
    {
        foreach (var price in Btn_t)
            price.Text = $"{Gem_Cost:n0}";
    }

    Currency Currency => PinkGem ? Currency.LoveGems : Currency.Gems;

    public void Btn_buy()
    {
        audio_controll.btn_1();
        RandomItemName = Node.Name;
        InstantBuyOrNot();
    }

    void InstantBuyOrNot() => BuyOrNot_controll.Ask(Purchase.MerchantItem, Currency, Gem_Cost);

    /// <summary>It has been paid for. It stays on show, but is not sold twice.</summary>
    public void RealyBuyBtn()
    {
        if (Offer is not { } item)
            return;

        LastGift.Give(item);
        InstantCard();
        sold.Active = true;
        foreach (var button in BtnImg)
            button.CanTap = false;
    }

    static void InstantCard() => Main_controll.Open("Prefab/Sangin/SanginResultCard");

    public static void CheckHair() => LastGift.Give(Catalogue.SpHair[ResultHair_N]);

    public static void CheckClo() => LastGift.Give(Catalogue.SpClo[ResultClo_N]);
}
