using System.Numerics;

namespace Lumora;

/// <summary>The wandering merchant: comes in June and December with four to eight special things.</summary>
public partial class RandomShop : Component, IHasWeather
{
    const int FewestOffers = 4;
    const int MostOffers = 8;
    const int BoxesInARow = 4;

    /// <summary>Prizes of events, or the golden bird's alone.</summary>
    static readonly Numbers[] s_clothesNotSold = [new(11, 26)];
    static readonly Numbers[] s_hairNotSold =
    [
        new(10, 13),
        new(16, 19),
        new(21, 21),
        new(26, 71),
        new(83, 83),
        new(95, 95),
    ];

    sealed record Numbers(int First, int Last);

    static readonly Vector2 s_firstBox = new(-566, 416);
    static readonly Vector2 s_boxStep = new(370, -686);

    /// <summary>Numbers of the special hair and clothes on offer.</summary>
    public static string[] RanHairN = [];
    public static string[] RanCloN = [];

    /// <summary>How many boxes hold each.</summary>
    public static int NumOfRanHair;
    public static int NumOfRanClo;

    /// <summary>The last special thing was new, not a better one of the same.</summary>
    public static bool GotoResultSHair;
    public static bool GotoResultSClo;

    /// <summary>The greeting, and the offers.</summary>
    Node[] RandomShop_obj = [];
    Node Hair_parent;

    /// <summary>1 while there are new special things in the wardrobe.</summary>
    public static int S_InvenNotice
    {
        get => Store.Int("S_InvenNotice");
        set => Store.Set("S_InvenNotice", value);
    }

    public static bool Sells(Item item)
    {
        var notSold = item.Kind == Catalogue.SpClo ? s_clothesNotSold : s_hairNotSold;
        return !notSold.Any(numbers => item.Number >= numbers.First && item.Number <= numbers.Last);
    }

    protected override void FirstFrame()
    {
        audio_controll.door_bell();
        text_controll.CustomProcess_2();
        date_controll.ShowWeatherIn(Node);
        Panels.Enter(Node, Btn_exit, holds: true);
    }

    public void Btn_OK()
    {
        audio_controll.btn_1();
        RandomShop_obj[0].Active = false;
        RandomShop_obj[1].Active = true;
        SetHairItems();
    }

    /// <summary>The boxes are set up first; then it is drawn what lies in them.</summary>
    void SetHairItems()
    {
        Hair_parent.Clear();
        NumOfRanHair = 0;
        NumOfRanClo = 0;
        var count = Dice.Int(FewestOffers, MostOffers + 1);
        for (var i = 0; i < count; i++)
        {
            if (Dice.Int(0, 2) == 0)
                AddBox(Catalogue.SpHair, "Hair", ref NumOfRanHair);
            else
                AddBox(Catalogue.SpClo, "Clo", ref NumOfRanClo);
        }

        SetRandomHairN();
        SetRandomCloN();
        RandomShop_obj[1].On = Hair_parent.Children.Count <= BoxesInARow;
    }

    static void SetRandomHairN() => RanHairN = DrawOffers(Catalogue.SpHair, NumOfRanHair);

    static void SetRandomCloN() => RanCloN = DrawOffers(Catalogue.SpClo, NumOfRanClo);

    /// <summary>Never more boxes of a kind than he has things for.</summary>
    void AddBox(Catalogue kind, string word, ref int boxesOfKind)
    {
        if (boxesOfKind >= kind.Items.Count(Sells))
            return;

        var place = Hair_parent.Children.Count;
        var (row, column) = Math.DivRem(place, BoxesInARow);
        var box = Templates.Make("Prefab/Sangin/Sangin_Item_Box_" + word);
        box.Name = $"{word}/{place}/{boxesOfKind++}";
        box.At = s_firstBox + s_boxStep * new Vector2(column, row);
        Hair_parent.Add(box);
    }

    static string[] DrawOffers(Catalogue kind, int count)
    {
        var offers = new List<Item>();
        while (offers.Count < count)
        {
            var item = kind[Dice.Int(0, kind.Size)];
            if (Sells(item) && !offers.Contains(item))
                offers.Add(item);
        }

        return [.. offers.Select(item => Stored.Write(item.Number))];
    }

    /// <summary>Only now is the visit over: a game that is closed before finds the merchant again.</summary>
    public void Btn_exit()
    {
        audio_controll.btn_1();
        date_controll.SanginApear = 1;
        Node.Remove();
    }
}
