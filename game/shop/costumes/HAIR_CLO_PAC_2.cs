namespace Lumora;

/// <summary>The costume shop, where emeralds are spent.</summary>
public partial class HAIR_CLO_PAC_2 : Component
{
    /// <summary>The costume that is being given.</summary>
    public static int ResultHair_N,
        ResultClo_N;

    /// <summary>Whose costumes are looked at: 0 women's, 1 men's, 3 those of the contest.</summary>
    public static int SelectGenderItem;

    Node? point_text;

    static string Gender =>
        SelectGenderItem switch
        {
            0 => "f",
            1 => "m",
            _ => "",
        };

    public void CheckHair() => ItemGrant.Give(Catalogue.Hair, ResultHair_N, Gender);

    public void CheckClo() => ItemGrant.Give(Catalogue.Clo, ResultClo_N, Gender);

    public void x_mas_point_renew()
    {
        event_x_mas.x_mas_point = Store.Int("x_mas_point");
        if (point_text != null)
            point_text.Text = $"{event_x_mas.x_mas_point:n0}";
    }
}

/// <summary>A card with one costume.</summary>
public partial class HAIR_CLO_PAC_2_Idol : Component
{
    public static HAIR_CLO_PAC_2_Idol? NowBuyingSolo;
    public int ItemNumber;

    public void SetSoloResultN() => HAIR_CLO_PAC_2.ResultHair_N = HAIR_CLO_PAC_2.ResultClo_N = ItemNumber;
}

/// <summary>A card with the costumes of a whole group.</summary>
public partial class Contest_Group_idol : Component
{
    /// <summary>So much higher is the number of the same animal costume for the other sex.</summary>
    const int ToOtherSex = 10;

    /// <summary>The first hair of each of the two animal sets, which come for boys and girls.</summary>
    static readonly int[] s_animalSets = [343, 348];

    public static Contest_Group_idol? NowBuyingGroup;
    public int[] hairN = new int[5],
        cloN = new int[5];

    public void SetGroupResultN()
    {
        if (Scene.Find<HAIR_CLO_PAC_2>("HAIR_CLO_PAC_2(Clone)") is not { } shop)
            return;

        var isForBothSexes = s_animalSets.Contains(hairN[0]);
        foreach (var (hair, clothes) in hairN.Zip(cloN))
        {
            Give(shop, hair, clothes);
            if (isForBothSexes)
                Give(shop, hair + ToOtherSex, clothes + ToOtherSex);
        }
    }

    static void Give(HAIR_CLO_PAC_2 shop, int hair, int clothes)
    {
        HAIR_CLO_PAC_2.ResultHair_N = hair;
        HAIR_CLO_PAC_2.ResultClo_N = clothes;
        shop.CheckHair();
        shop.CheckClo();
    }
}
