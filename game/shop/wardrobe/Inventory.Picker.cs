using System.Numerics;

namespace Lumora;

/// <summary>The window in which the chosen thing is tried on, and its OK, which makes it true.</summary>
public partial class Inventory
{
    const int ResetRow = 1608;
    const string PickIdolRow = "440";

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

    /// <summary>What changes for each concept.</summary>
    Node[] chosen_values = [],
        chosen_numbers = [];

    /// <summary>The second concept that a cell of hair or clothes named last.</summary>
    public static string SecondType = "";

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

        foreach (var card in InvenIdols)
        {
            card.Start_2();
            card.Tick(item.IsWornBy(card.Member));
        }

        // The one in the light is meant.
        var chosen = inven_idol_controll.Idol_Selected
            ? InvenIdols.FindIndex(card => card.Member.Id == inven_idol_controll.Idol_N)
            : -1;
        if (chosen >= 0 && !InvenIdols[chosen].Picked)
            InvenIdols[chosen].TryOn();

        // With the next one beside it, the card does not stand at the very edge.
        var wearer = chosen >= 0 ? chosen : Math.Max(0, InvenIdols.FindIndex(card => card.Picked));
        foreach (var card in InvenIdols.Skip(wearer).Take(2).Reverse())
            Scroll.Show(card.Node);

        ShowWhatChanges();
        if (!item.Kind.IsSpecial)
            Tutorial_controll.PointAt(s_arrowInPicker);
        if (item.Kind == Catalogue.Hair)
            Tutorial_controll.DimBehind(Inven_SelectIdol_Panel);
    }

    /// <summary>
    /// What the cards show makes of the members' styles, less what they take off for it. As long as that is nothing, what
    /// the chosen thing could add.
    /// </summary>
    public void ShowWhatChanges()
    {
        var changes = StyleValues.Of(concept => InvenIdols.Sum(card => ChangeOf(card, concept)));
        if (Stat.Concepts.All(concept => changes[concept] == 0) && Chosen(s_kind) is { } chosen)
            changes = chosen.Values;

        foreach (var (concept, value, number) in Stat.Concepts.Zip(chosen_values, chosen_numbers))
        {
            var change = changes[concept];
            value.Active = change != 0;
            number.Text = change > 0 ? $"+{change:n0}" : $"{change:n0}";
            number.TextColour = change < 0 ? Styles.Colour("bad") : null;
        }

        ShowWhetherChosen();
    }

    /// <summary>As long as the chosen thing is for nobody and nothing is taken off, there is nothing to say yes to.</summary>
    void ShowWhetherChosen()
    {
        if (Inven_SelectIdol_Panel.Find("OKBtn") is not { } ok)
            return;

        ok.CanTap = InvenIdols.Count == 0 || InvenIdols.Any(card => card.Picked || card.Changes(s_kind));
        ok.Refused = () =>
        {
            Toast.Show(PickIdolRow);
            foreach (var card in InvenIdols)
                Movement.Jump(card.Node);
        };
    }

    long ChangeOf(Inventory_member card, Stat concept) =>
        Counted(card.Shows(s_kind)?[concept] ?? 0) - Counted(card.Member.Worn(s_kind).Counted?[concept] ?? 0);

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

        ShowWhatChanges();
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
