using System.Numerics;

namespace Lumora;

/// <summary>
/// A member in the wardrobe's window, named "Idol_obj/0/20". A tap tries the chosen thing on or takes it off; the
/// window's OK stores what the card shows.
/// </summary>
public partial class Inventory_member : MemberCard
{
    static readonly Vector2 s_arrowAtOk = new(542, -273);

    /// <summary>Null stands for the member's own hair or clothes, or for no special thing.</summary>
    readonly Dictionary<Catalogue, Item?> _shown = [];

    Node figure;

    public Character Member => Idol!;

    public Item? Shows(Catalogue kind) => _shown.TryGetValue(kind, out var item) ? item : Member.Worn(kind).Seen;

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

    void Preview(Catalogue kind) => Try(kind, Picked ? Inventory.Chosen(kind) : Unticked(kind));

    /// <summary>What was only tried on makes way for what is worn; what is worn is taken off.</summary>
    Item? Unticked(Catalogue kind)
    {
        var worn = Member.Worn(kind).Seen;
        return Shows(kind)?.Picture == worn?.Picture ? null : worn;
    }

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
