namespace Lumora;

/// <summary>
/// An owned thing in a list of the wardrobe. Its place in the list is named "MyHair/0/122": kind, place and number.
/// </summary>
public abstract partial class ItemCell(Catalogue kind) : ItemCard
{
    /// <summary>Of each kind, the thing whose cell was made or tapped last.</summary>
    static readonly Dictionary<Catalogue, Item> s_last = [];

    /// <summary>The mark of a thing that one of the listed members wears.</summary>
    Node Check;

    /// <summary>Null in the dress room of the survival show.</summary>
    Inventory? Owner => Node.Above<Inventory>();

    protected override void FirstFrame() => FindImg();

    public void FindImg()
    {
        var place = Node.Name.Contains('/') ? Node : Node.Parent!;
        var item = kind[place.NamedNumber];
        s_last[kind] = item;
        ShowItem(item);
        SetData();
        SetCheck();
    }

    /// <summary>Hair and clothes name the concept of their tab first, special things their strongest.</summary>
    public void SetData()
    {
        if (Item is not { } item)
            return;

        var values = item.Values;
        var tab = kind.IsSpecial ? null : item.Concept;
        var leading = tab is { } concept ? Leading.Under(concept, values) : Leading.Of(values);
        ShowValues(values, leading);
        if (!kind.IsSpecial && leading.Second is { } second)
            Inventory.SecondType = second.ToString();
    }

    public void SetCheck() => Check.Active = Item != null && Owner?.Listed.Any(Item.IsWornBy) == true;

    protected void Select()
    {
        audio_controll.btn_1();
        if (Owner == null)
            SelectPdu();
        else if (kind.IsSpecial || Tutorial_controll.Allows(GuideStep.Wardrobe))
            RealSelect();
    }

    protected void RealSelect()
    {
        if (Item == null)
            return;

        s_last[kind] = Item;
        Owner?.OpenPicker(Item);
    }

    /// <summary>In the survival show it is put on at once.</summary>
    public void SelectPdu()
    {
        if (Item != null)
            Node.Above<pdu_dressroom>()?.Wear(Item);
    }
}
