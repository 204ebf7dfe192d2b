namespace Lumora;

/// <summary>A card with one costume. Its name, and in the list of limited editions the tab, tell which.</summary>
public partial class HAIR_CLO_PAC_2_Idol : Turntable
{
    static readonly Price s_price = new(Currency.Emeralds, 50);

    /// <summary>The card that the question is about.</summary>
    public static HAIR_CLO_PAC_2_Idol? NowBuyingSolo;

    public int hairN;
    public int cloN;

    CostumeFigure model;

    /// <summary>COOL to SEXY.</summary>
    Node[] totals = [];

    public Costume OnCard => new(hairN, cloN);

    protected override void FirstFrame() => SetItemNumber();

    public void SetItemNumber()
    {
        if (Offer() is not { } costume)
            return;

        hairN = costume.HairNumber;
        cloN = costume.ClothesNumber;
        SetData_worngNumbers();
    }

    /// <summary>Shows that of <see cref="hairN"/> and <see cref="cloN"/>, which may differ.</summary>
    public void SetData_worngNumbers() => Show(new(hairN, cloN));

    void Show(Costume costume)
    {
        model.Wear(costume);
        Costume.ShowTotals([costume], totals);
        MakeAnim_0();
    }

    public override void SetDirectionSprite(Facing facing) => model.SetDirectionSprite(facing);

    Costume? Offer()
    {
        if (!int.TryParse(Node.Name, out var place))
            return CostumeTables.Winners.GetValueOrDefault($"{Node.Parent?.Name}/{Node.Name}");

        return HAIR_CLO_PAC_2.SelectGenderItem switch
        {
            HAIR_CLO_PAC_2.WomenTab => CostumeTables.ForWomen.ElementAtOrDefault(place),
            HAIR_CLO_PAC_2.MenTab => CostumeTables.ForMen.ElementAtOrDefault(place),
            _ => null,
        };
    }

    public void BtnBuy_Emeralds()
    {
        BtnBuy();
        SetBuyOrNot();
    }

    /// <summary>Only chooses it.</summary>
    public void BtnBuy()
    {
        audio_controll.btn_1();
        SetSoloResultN();
    }

    /// <summary>Asks for the costume that has been chosen.</summary>
    public void SetBuyOrNot() => Ask(Purchase.Costume);

    /// <summary>Asks first, and chooses it once it is paid.</summary>
    public void Btn_SetBuyOrNot() => Ask(Purchase.SoloCostume);

    /// <summary>What is given is what the card shows.</summary>
    public void SetSoloResultN()
    {
        HAIR_CLO_PAC_2.ResultHair_N = hairN;
        HAIR_CLO_PAC_2.ResultClo_N = cloN;
    }

    void Ask(Purchase purchase)
    {
        NowBuyingSolo = this;
        BuyOrNot_controll.Ask(purchase, s_price.Currency, s_price.Amount, parent: "Money_panel");
    }
}
