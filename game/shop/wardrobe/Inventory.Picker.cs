using System.Numerics;

namespace Lumora;

/// <summary>The window in which the chosen thing is tried on, and its OK, which makes it true.</summary>
public partial class Inventory
{
    const int ResetRow = 1608;

    const float FirstCardX = -1476;
    const float CardStep = 321;

    /// <summary>So many cards fit side by side; fewer are seen larger, and more begin at the left and scroll.</summary>
    const int CardsInSight = 5;
    const float ScrollingSteps = 3.4f;
    const float LargestCards = 1.3f;
    const float RowWidth = 1560;
    const float RowHeight = 750;

    static readonly Vector2 s_arrowInPicker = new(-603, 166);

    /// <summary>Of each kind, the thing that was chosen in the list last.</summary>
    static readonly Dictionary<Catalogue, Item> s_chosen = [];

    /// <summary>The cards of the members whose sex is shown.</summary>
    public readonly List<Inventory_member> InvenIdols = [];

    Node Inven_SelectIdol_Panel;
    Node card_row;
    Node SelectParent;
    Node NoGenderNotice_t;
    Node ResetBtnT;

    /// <summary>What the chosen thing adds, for each concept.</summary>
    Node[] chosen_values = [];

    /// <summary>The kind of things that the list shows and the window treats.</summary>
    public static Catalogue ShownKind => s_kind;

    public IEnumerable<Character> Listed => InvenIdols.Select(card => card.Member);

    public static Item? Chosen(Catalogue kind) => s_chosen.GetValueOrDefault(kind);

    // ---------------------------------------------------------------- the members' cards

    public void Instantmembers()
    {
        SelectParent.Clear();
        InvenIdols.Clear();
        foreach (var (place, member) in Members.Index())
        {
            if (member.Sex == GroupGender)
                AddCard($"Idol_obj/{place}/{member}");
        }

        NoGenderNotice_t.Active = InvenIdols.Count == 0;
        ItemPrefabCheck();
    }

    void AddCard(string name)
    {
        var card = Templates.Make("Prefab/INVENTORY/Inventory_member");
        card.Name = name;
        card.At = new(FirstCardX + CardStep * InvenIdols.Count, 0);
        SelectParent.Add(card);
        InvenIdols.Add(card.Get<Inventory_member>()!);
        FitCards();
    }

    void FitCards()
    {
        var steps = InvenIdols.Count <= CardsInSight ? InvenIdols.Count - 1 : ScrollingSteps;
        var scale = MathF.Min(LargestCards, RowWidth / (CardStep * (steps + 1)));
        SelectParent.Scale = new(scale);
        SelectParent.X = -(FirstCardX + CardStep * steps / 2) * scale;
        card_row.Size = card_row.Size with { Y = RowHeight * scale };
    }

    // ---------------------------------------------------------------- opening and closing

    /// <summary>Who wears it already is ticked, and in sight.</summary>
    public void OpenPicker(Item item)
    {
        s_chosen[item.Kind] = item;
        Inven_SelectIdol_Panel.Active = true;
        Panels.Enter(Inven_SelectIdol_Panel, SelectIdolPanelFalse, holds: true);
        SetResetBtnText();

        foreach (var (concept, value) in Stat.Concepts.Zip(chosen_values))
        {
            value.Active = item[concept] != 0;
            value.Text = $"+{item[concept]:n0}";
        }

        foreach (var card in InvenIdols)
        {
            card.Start_2();
            card.Tick(item.IsWornBy(card.Member));
        }

        // With the next one beside it, the card does not stand at the very edge.
        var wearer = Math.Max(0, InvenIdols.FindIndex(card => card.Picked));
        foreach (var card in InvenIdols.Skip(wearer).Take(2).Reverse())
            Scroll.Show(card.Node);

        if (!item.Kind.IsSpecial)
            Tutorial_controll.PointAt(s_arrowInPicker);
        if (item.Kind == Catalogue.Hair)
            Tutorial_controll.DimBehind(Inven_SelectIdol_Panel);
    }

    public void SetResetBtnText() => ResetBtnT.Text = s_kind.Word + text_controll.data[ResetRow];

    /// <summary>What was only tried on is forgotten.</summary>
    public void SelectIdolPanelFalse()
    {
        audio_controll.btn_1();
        Tutorial_SelectIdolPanelFalse();
    }

    /// <summary>The same without a click.</summary>
    public void Tutorial_SelectIdolPanelFalse()
    {
        Inven_SelectIdol_Panel.Active = false;
        foreach (var card in InvenIdols)
        {
            card.BasicCheckBox();
            card.Start_2();
        }
    }

    /// <summary>Every card shows its member without a thing of this kind. Only OK stores that.</summary>
    public void ResetBtn()
    {
        audio_controll.btn_1();
        foreach (var card in InvenIdols.Where(card => card.Node.Active))
        {
            card.ShowOwn(s_kind);
            card.BasicCheckBox();
            card.testWear = false;
        }
    }

    // ---------------------------------------------------------------- making it true

    /// <summary>Everybody wears what their card shows.</summary>
    public void OKBtn()
    {
        audio_controll.btn_1();
        foreach (var card in InvenIdols.Where(card => card.Node.Active))
            Dresser.Wear(card.Member, s_kind, card.Shows(s_kind), Counted);

        Node.Get<INVENTORY_Idol>()?.Redraw();
        if (IsProduction)
            ShowNewTotals();

        ItemPrefabCheck();
        Dresser.RedrawPlaces();
        SelectIdolPanelFalse();
    }

    /// <summary>What a stored value counts for.</summary>
    protected virtual long Counted(long value) => Dresser.Positive(value);
}
