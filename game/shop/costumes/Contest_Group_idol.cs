namespace Lumora;

/// <summary>A card with the costumes of a whole group, named like "G_new1".</summary>
public partial class Contest_Group_idol : Turntable
{
    static readonly Price s_price = new(Currency.Emeralds, 250);

    const int Figures = 5;

    /// <summary>So much higher is the number of the same animal costume for the other sex.</summary>
    const int ToOtherSex = 10;

    /// <summary>Older games know these clothes by a wrong picture.</summary>
    static readonly Dictionary<int, string> s_rightPictures = new() { [295] = "mc_s_38", [310] = "mc_s_39" };

    /// <summary>The card that the question is about.</summary>
    public static Contest_Group_idol? NowBuyingGroup;

    /// <summary>For each figure, the numbers of what it wears.</summary>
    public int[] hairN = new int[Figures];
    public int[] cloN = new int[Figures];

    CostumeFigure[] IdolObj = [];

    /// <summary>COOL to SEXY.</summary>
    Node[] totals = [];

    string Set => Node.Name.Split('_')[^1];

    public Costume[] Costumes => [.. hairN.Zip(cloN, (hair, clothes) => new Costume(hair, clothes))];

    protected override void FirstFrame() => SetItemNumber();

    public void SetItemNumber()
    {
        if (CostumeTables.Sets.TryGetValue(Set, out var costumes))
        {
            hairN = [.. costumes.Select(costume => costume.HairNumber)];
            cloN = [.. costumes.Select(costume => costume.ClothesNumber)];
        }

        SetData_worngNumbers();
    }

    /// <summary>Shows those of <see cref="hairN"/> and <see cref="cloN"/>, which may differ.</summary>
    public void SetData_worngNumbers()
    {
        foreach (var (number, picture) in s_rightPictures)
            Catalogue.Clo[number].Picture = picture;

        Show(Costumes);
    }

    void Show(Costume[] costumes)
    {
        Costume.ShowTotals(costumes, totals);
        foreach (var (costume, model) in costumes.Zip(IdolObj))
            model.Wear(costume);

        MakeAnim_0();
    }

    public override void SetDirectionSprite(Facing facing)
    {
        foreach (var model in IdolObj)
            model.SetDirectionSprite(facing);
    }

    public void Btn_SetBuyOrNot()
    {
        NowBuyingGroup = this;
        BuyOrNot_controll.Ask(Purchase.ContestSet, s_price.Currency, s_price.Amount, parent: "Money_panel");
    }

    /// <summary>The animals come for boys and for girls.</summary>
    public void SetGroupResultN()
    {
        foreach (var costume in Costumes)
        {
            HAIR_CLO_PAC_2.Give(costume);
            if (Set.StartsWith("Animal"))
                HAIR_CLO_PAC_2.Give(new(costume.HairNumber + ToOtherSex));
        }
    }
}
