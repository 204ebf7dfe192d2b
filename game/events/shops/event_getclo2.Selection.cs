using System.Numerics;

namespace Lumora;

/// <summary>Picking any hair or any clothes from the whole catalogue.</summary>
public partial class event_getclo2
{
    const string Girls = "f";
    const string Boys = "m";

    /// <summary>The catalogue begins with so many things for men, and as many for women.</summary>
    const int BasicItems = 100;

    const int Columns = 5;
    const int FirstInSight = 50;
    const int DealtInAFrame = 3;

    static readonly Vector2 s_entry = new(303, 318);
    static readonly Vector2 s_pictureAt = new(0, -25);
    static readonly Vector2 s_hairSize = new(190);
    static readonly Vector2 s_clothesSize = new(250);
    static readonly Vector2 s_previewAt = new(0, -460);

    /// <summary>What is being chosen: 0 hair, 1 clothes.</summary>
    public int SelectType;

    /// <summary>The pictures of the entries: the basic things, and those that came later.</summary>
    readonly List<Node> Basic_part = [],
        New_part = [];

    Node shop_front,
        selection_window,
        entries,
        Girl_Btn,
        Boy_Btn,
        ResultWindow,
        event_getclo_P,
        Ok_t;

    /// <summary>The card of the picked thing.</summary>
    Node? Result;

    Queue<Node> _undealt = [];
    Item? _picked;
    IReadOnlyList<Item> _listed = [];

    Catalogue Chosen => SelectType == 0 ? Catalogue.Hair : Catalogue.Clo;

    int ChosenPrice => SelectType == 0 ? HairPrice : ClothesPrice;

    IEnumerable<Node> Pictures => Basic_part.Concat(New_part);

    public void btn_get_head() => OpenSelection(type: 0);

    public void btn_get_body() => OpenSelection(type: 1);

    void OpenSelection(int type)
    {
        SelectType = type;
        selection_window.Active = true;
        Ok_t.Text = $"{ChosenPrice}";
        Btn_selectGirlItem();
    }

    public void Btn_selectGirlItem() => List(Girls, firstBasic: BasicItems, Main_controll.Girl_Number);

    public void Btn_selectBoyItem() => List(Boys, firstBasic: 0, Main_controll.Boy_Number);

    void ChooseTab(string sex)
    {
        FancyShop.ProductGender = sex;
        Girl_Btn.On = sex == Girls;
        Boy_Btn.On = sex == Boys;
    }

    // ---------------------------------------------------------------- the list

    void List(string sex, int firstBasic, IReadOnlyList<int> later)
    {
        audio_controll.btn_1();
        ChooseTab(sex);
        if (Basic_part.Count == 0)
            MakeEntries();

        _listed = [.. Enumerable.Range(firstBasic, BasicItems).Concat(later).Select(number => Chosen[number])];
        foreach (var (place, picture) in Pictures.Index())
        {
            var isListed = place < _listed.Count;
            picture.Active = picture.Parent!.Active = isListed;
            if (!isListed)
                continue;

            picture.Size = SelectType == 0 ? s_hairSize : s_clothesSize;
            Wardrobe.Lay(picture, _listed[place]);
        }

        ColourOwned();
        entries.Above<Scroll>()!.Position = default;

        _undealt = new(Basic_part.Take(FirstInSight));
        foreach (var picture in _undealt)
            picture.Covered = true;
    }

    /// <summary>
    /// The shop rests behind the list, whose first pictures come a few at a time so that no frame is long.
    /// </summary>
    protected override void EveryFrame()
    {
        shop_front.Covered = selection_window.Active && !Movement.IsOpening(entries);
        for (var dealt = 0; dealt < DealtInAFrame && _undealt.TryDequeue(out var picture); dealt++)
            picture.Covered = false;
    }

    /// <summary>They are hundreds, so each is no more than a button with a picture.</summary>
    void MakeEntries()
    {
        var count = BasicItems + Math.Max(Main_controll.Girl_NumberCount, Main_controll.Boy_NumberCount);
        for (var place = 0; place < count; place++)
        {
            var entry = Templates.Place("Prefab/EVENTS/costume_entry", entries);
            entry.At = new Vector2(place % Columns - (Columns - 1) / 2f, -(place / Columns) - .5f) * s_entry;
            entry.Tapped = Btn_SelectItem;
            entry[0].At = s_pictureAt;
            (place < BasicItems ? Basic_part : New_part).Add(entry[0]);
        }
    }

    void ColourOwned()
    {
        var owned = Chosen.Owned.ToHashSet();
        foreach (var (item, picture) in _listed.Zip(Pictures))
            picture.Tint = Styles.Colour(owned.Contains(item) ? "white" : "not-owned");
    }

    // ---------------------------------------------------------------- the question

    public void Btn_SelectItem()
    {
        audio_controll.btn_1();
        if (Touch.Last?.Parent != entries || _listed.ElementAtOrDefault(Touch.Last.Index) is not { Exists: true } item)
            return;

        _picked = item;
        selectedNumber = item.Number;
        ResultWindow.Active = true;
        Panels.Enter(ResultWindow, ResultExit);

        Result?.Remove();
        var card = SelectType == 0 ? "Prefab/SHOP/Result_Product_Hair" : "Prefab/SHOP/Result_Product_Clo";
        Result = Templates.Place(card, event_getclo_P);
        Result.At = s_previewAt;
    }

    public void Btn_BuyItem()
    {
        if (_picked != null)
            Buy(_picked, ChosenPrice);

        ResultExit();
        ColourOwned();
        if (Points < ChosenPrice)
            selection_window.Active = false;
    }

    public void ResultExit()
    {
        audio_controll.btn_1();
        _picked = null;
        ResultWindow.Active = false;
        Result?.Remove();
        Result = null;
    }
}
