using System.Numerics;

namespace Lumora;

/// <summary>
/// A member in the wardrobe's window, named "Idol_obj/0/20". A tap tries the chosen thing on or takes it off; the
/// window's OK stores what the card shows.
/// </summary>
public class Inventory_member : MemberCard
{
    const string EmptyPicture = "Transperant";

    static readonly Vector2 s_arrowAtOk = new(542, -273);

    /// <summary>The player's last tap ticked it.</summary>
    public bool testWear;

    /// <summary>Null stands for the member's own hair or clothes, or for no special thing.</summary>
    readonly Dictionary<Catalogue, Item?> _shown = [];

    Node figure;

    public Character Member => Idol!;

    public string? NowWearHairN => NumberShown(Catalogue.Hair);
    public string? NowWearCloN => NumberShown(Catalogue.Clo);
    public string? NowWearSPHairN => NumberShown(Catalogue.SpHair);
    public string? NowWearSPCloN => NumberShown(Catalogue.SpClo);

    // The id of the thing that is shown; without one, the name of the picture in its place.
    public string NowWearHairID => Shows(Catalogue.Hair)?.Picture ?? BasicHairID + "_b";
    public string NowWearCloID => Shows(Catalogue.Clo)?.Picture ?? BasicCloID + "_a";
    public string NowWearSPHairID => Shows(Catalogue.SpHair)?.Picture ?? EmptyPicture;
    public string NowWearSPCloID => Shows(Catalogue.SpClo)?.Picture ?? EmptyPicture;

    // What is stored for the member.
    public string HairID => Member.Worn(Catalogue.Hair).Picture;
    public string CloID => Member.Worn(Catalogue.Clo).Picture;
    public string SpHairID => Member.Worn(Catalogue.SpHair).Picture;
    public string SpCloID => Member.Worn(Catalogue.SpClo).Picture;
    public string NewHairID => Member.Worn(Catalogue.Hair).BoughtPicture;
    public string NewCloID => Member.Worn(Catalogue.Clo).BoughtPicture;
    public string BasicHairID => Member.BaseHair;
    public string BasicCloID => Member.BaseClothes;

    public Item? Shows(Catalogue kind) => _shown.TryGetValue(kind, out var item) ? item : Member.Worn(kind).Seen;

    string? NumberShown(Catalogue kind) => Shows(kind) is { } item ? Stored.Write(item.Number) : null;

    /// <summary>Shows the member as stored.</summary>
    public void Start_2()
    {
        SetImage();
        _shown.Clear();
    }

    public void BasicCheckBox() => Tick(false);

    public void SelectIdol()
    {
        audio_controll.btn_1();
        Tutorial_controll.PointAt(s_arrowAtOk);
        Tick(!Picked);
        testWear = Picked;

        Preview(Inventory.ShownKind);
        if (Picked)
            Effects.Burst("stars", Node);
    }

    public void SetTestHairImg() => Preview(Catalogue.Hair);

    public void SetTestCloImg() => Preview(Catalogue.Clo);

    public void SetTestSpHairImg() => Preview(Catalogue.SpHair);

    public void SetTestSpCloImg() => Preview(Catalogue.SpClo);

    void Preview(Catalogue kind) => Try(kind, Picked ? Inventory.Chosen(kind) : Unticked(kind));

    /// <summary>What was only tried on makes way for what is worn; what is worn is taken off.</summary>
    Item? Unticked(Catalogue kind)
    {
        var worn = Member.Worn(kind).Seen;
        return Shows(kind)?.Picture == worn?.Picture ? null : worn;
    }

    public void SetBasicHair() => ShowOwn(Catalogue.Hair);

    public void SetBasicClo() => ShowOwn(Catalogue.Clo);

    public void SetBasicSpHair() => ShowOwn(Catalogue.SpHair);

    public void SetBasicSpClo() => ShowOwn(Catalogue.SpClo);

    public void ShowOwn(Catalogue kind)
    {
        var id = Member.ToString();
        if (kind == Catalogue.Hair)
            Inventory.SelectedIdol_Hair_N_cancel = id;
        else if (kind == Catalogue.Clo)
            Inventory.SelectedIdol_Clo_N_cancel = id;
        else if (kind == Catalogue.SpHair)
            Inventory.SelectedIdol_SpHair_N_cancel = id;
        else
            Inventory.SelectedIdol_SpClo_N_cancel = id;

        Try(kind, null);
    }

    void Try(Catalogue kind, Item? item)
    {
        _shown[kind] = item;
        SetImg();
    }

    void SetImg() => Wardrobe.TryOn(figure, Member, Catalogue.All.ToDictionary(kind => kind, Shows));
}
