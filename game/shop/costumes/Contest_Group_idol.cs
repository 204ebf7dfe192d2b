namespace Lumora;

/// <summary>A card with the costumes of a whole group, named like "G_new1".</summary>
public class Contest_Group_idol : Component
{
    const int Emeralds = 250;

    /// <summary>So much higher is the number of the same animal costume for the other sex.</summary>
    const int ToOtherSex = 10;

    /// <summary>Older games know these clothes by a wrong picture.</summary>
    static readonly Dictionary<int, string> s_rightPictures = new() { [295] = "mc_s_38", [310] = "mc_s_39" };

    /// <summary>The card that the question is about.</summary>
    public static Contest_Group_idol? NowBuyingGroup;

    CostumeFigure[] IdolObj = [];

    /// <summary>COOL to SEXY.</summary>
    Node[] totals = [];

    public int[] hairN => [.. Costumes.Select(costume => costume.HairNumber)];
    public int[] cloN => [.. Costumes.Select(costume => costume.ClothesNumber)];

    string Set => Node.Name.Split('_')[^1];

    Costume[] Costumes => CostumeTables.Sets.GetValueOrDefault(Set, []);

    protected override void FirstFrame() => SetItemNumber();

    public void SetItemNumber()
    {
        foreach (var (number, picture) in s_rightPictures)
            Catalogue.Clo[number].Picture = picture;

        Costume.ShowTotals(Costumes, totals);
        foreach (var (costume, model) in Costumes.Zip(IdolObj))
            model.Show(costume);
    }

    public void Btn_SetBuyOrNot()
    {
        NowBuyingGroup = this;
        BuyOrNot_controll.Ask(Purchase.ContestSet, Currency.Emeralds, Emeralds, parent: "Money_panel");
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
