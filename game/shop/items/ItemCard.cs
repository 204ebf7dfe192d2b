namespace Lumora;

/// <summary>A card on which one thing to wear turns, above its two leading concepts. The kit has its parts.</summary>
public abstract partial class ItemCard : Turntable
{
    Node figure;

    /// <summary>The layers that show the thing, and those that show who wears it.</summary>
    Node[] worn = [];
    Node[] model = [];

    /// <summary>The plain body under special clothes.</summary>
    Node? Body;

    Node[] signs = [];
    Node Type_1;
    Node Type_1_t;
    Node Type_2;
    Node Type_2_t;

    Character? _wearer;
    StyleValues? _shown;

    public Item? Item { get; private set; }

    /// <summary>A card with a window for each kind of things says which one is used.</summary>
    protected void ShowIn(Node window)
    {
        figure = window.Family().First(node => node.View is Person);
        worn = [.. worn.Where(layer => layer.IsIn(window))];
    }

    protected void ShowItem(Item item, Character? wearer = null)
    {
        if (item != Item)
            _shown = null;

        Item = item;
        _wearer = wearer ?? Models.For(item);
        figure.Person.Who = _wearer.ToString();
        MakeAnim_0();
    }

    public override void SetDirectionSprite(Facing facing)
    {
        if (Item == null || _wearer == null)
            return;

        if (facing == Facing.Right && !HasRightSide(Item))
            facing = Facing.Left;

        if (model.Length > 0)
            DressModel(_wearer, facing);

        foreach (var layer in worn)
            Wardrobe.Lay(layer, Item, facing);

        var isFromAside = facing is Facing.Left or Facing.Right;
        Body?.Sprite = isFromAside ? "schedule/camera_man_clo_3" : "schedule/camera_man_clo_1";
        figure.Person.Facing = facing;
    }

    /// <summary>Hair that moves by itself shows its left side twice.</summary>
    protected virtual bool HasRightSide(Item item) => item.Kind != Catalogue.SpHair || !Wardrobe.MovesByItself(item);

    void DressModel(Character wearer, Facing facing)
    {
        if (Item!.Kind.IsSpecial)
            Wardrobe.Undress(figure, wearer, facing);
        else
            Wardrobe.DressPlainly(figure, wearer, facing);
    }

    /// <summary>Values that were shown before count on to the new ones.</summary>
    protected void ShowValues(StyleValues values, Leading leading)
    {
        ShowConcept(leading.First, values, signs[0], Type_1, Type_1_t);

        signs[1].Active = leading.Second != null;
        if (leading.Second is { } second)
            ShowConcept(second, values, signs[1], Type_2, Type_2_t);
        else
            Type_2.Text = Type_2_t.Text = "";

        _shown = values;
    }

    void ShowConcept(Stat concept, StyleValues values, Node sign, Node word, Node number)
    {
        sign.Sprite = "ui/concept_" + concept.Key;
        word.Text = concept.ToString();
        if (_shown == null)
            number.Text = $"{values[concept]:n0}";
        else
            number.Count(_shown[concept], values[concept], value => $"{value:n0}");
    }
}
