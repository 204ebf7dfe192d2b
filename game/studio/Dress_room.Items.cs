using System.Numerics;

namespace Lumora;

/// <summary>The item window: everything is listed, and what the player owns can be put on the lit model.</summary>
public partial class Dress_room
{
    const int Boys = 0,
        Girls = 1;

    const int HairList = 0,
        ClothesList = 1,
        SpecialHairList = 2,
        SpecialClothesList = 3;

    const int Columns = 5;

    /// <summary>A picture of clothes leaves room for the legs, which a cell does not show.</summary>
    const float ClothesZoom = 1.15f;
    const float ClothesY = -24;

    static readonly Vector2 s_cellStep = new(330, -330);

    /// <summary>0 the boys' things, 1 the girls'.</summary>
    public int NowGender;

    /// <summary>0 hair, 1 clothes, 2 special hair, 3 special clothes.</summary>
    public int ItemType;

    /// <summary>
    /// The pictures of the cells: a gender's first hundred things, its later ones, and the special ones.
    /// </summary>
    public Node[] Basic_part = [],
        New_part = [],
        Sp_part = [];

    /// <summary>The id of what each picture shows, if the player owns it.</summary>
    readonly Dictionary<Node, string> _wearable = [];

    Node item,
        Sp_item,
        ItemListObj,
        SpItemListObj,
        GenderBtn,
        SpTypeBtn;

    Node[] tabs,
        genders,
        special_kinds;

    public List<int> Boy_Number => StudioItems.Boys;
    public List<int> Girl_Number => StudioItems.Girls;

    public int SavedNumof_SpHair => Catalogue.SpHair.Size;
    public int SavedNumof_SpClo => Catalogue.SpClo.Size;

    void MakeCells()
    {
        Basic_part = AddCells(ItemListObj, StudioItems.FirstOfEach);
        New_part = AddCells(ItemListObj, Math.Max(Boy_Number.Count, Girl_Number.Count));
        Sp_part = AddCells(SpItemListObj, Math.Max(SavedNumof_SpHair, SavedNumof_SpClo));
    }

    Node[] AddCells(Node list, int count)
    {
        var pictures = new Node[Math.Max(0, count)];
        for (var i = 0; i < pictures.Length; i++)
        {
            var (row, column) = Math.DivRem(list.Children.Count, Columns);
            var cell = Templates.Place("Prefab/STUDIO/cell", list);
            cell.At = new Vector2(column - Columns / 2, row) * s_cellStep;
            cell.Tapped = () => TryOn(cell[0]);
            pictures[i] = cell[0];
        }

        return pictures;
    }

    // ---------------------------------------------------------------- the tabs

    public void Btn_Hair() => OpenList(HairList);

    public void Btn_Clo() => OpenList(ClothesList);

    public void Btn_SP() => Btn_SP_Hair();

    public void Btn_SP_Hair() => OpenList(SpecialHairList);

    public void Btn_SP_Clo() => OpenList(SpecialClothesList);

    public void Btn_Boy() => ChooseGender(Boys);

    public void Btn_Gril() => ChooseGender(Girls);

    void ChooseGender(int gender)
    {
        NowGender = gender;
        OpenList(ItemType);
    }

    void OpenList(int list)
    {
        audio_controll.btn_1();
        ItemType = list;
        var kind = Catalogue.All[list];
        item.Active = !kind.IsSpecial;
        GenderBtn.Active = !kind.IsSpecial;
        Sp_item.Active = kind.IsSpecial;
        SpTypeBtn.Active = kind.IsSpecial;
        Mark(tabs, Math.Min(list, SpecialHairList));
        Mark(genders, NowGender);
        Mark(special_kinds, list - SpecialHairList);

        if (kind.IsSpecial)
            ShowSpecial(kind);
        else
            ShowPlain(kind, NowGender);
    }

    // ---------------------------------------------------------------- the lists

    void ShowPlain(Catalogue kind, int gender)
    {
        var first = Enumerable.Range(gender * StudioItems.FirstOfEach, StudioItems.FirstOfEach);
        Show([.. Basic_part, .. New_part], kind, [.. first, .. gender == Girls ? Girl_Number : Boy_Number]);
        item.Get<Scroll>()!.Position = default;
    }

    void ShowSpecial(Catalogue kind)
    {
        Show(Sp_part, kind, [.. kind.Items.Select(thing => thing.Number)]);
        Sp_item.Get<Scroll>()!.Position = default;
    }

    /// <summary>Things that look alike count as owned together.</summary>
    void Show(Node[] pictures, Catalogue kind, int[] numbers)
    {
        var owned = kind.Owned.Select(thing => thing.Picture).ToHashSet();
        _wearable.Clear();
        foreach (var (place, picture) in pictures.Index())
        {
            var id = place < numbers.Length ? kind[numbers[place]].Picture : "";
            picture.Parent!.Active = id != "";
            if (id == "")
                continue;

            var isOwned = owned.Contains(id);
            picture.Tint = Styles.Colour(isOwned ? "white" : "shadow-of-thing");
            ShowThing(picture, kind, id);
            picture.Parent.On = isOwned;
            if (isOwned)
                _wearable[picture] = id;
        }
    }

    static void ShowThing(Node picture, Catalogue kind, string id)
    {
        picture.Clear();
        picture.Sprite = null;
        Wardrobe.Lay(picture, kind, id);
        picture.Scale = new(kind == Catalogue.Clo ? ClothesZoom : 1);

        // Setting only Y would ask for X, and so lay out the whole list anew for every cell.
        picture.At = new(0, kind == Catalogue.Clo ? ClothesY : 0);
        if (picture.Sprite != null)
            return;

        // What moves by itself has no picture of its own: a little model wears it.
        var model = Templates.Place("Prefab/STUDIO/model", picture);
        model.Tint = picture.Tint;
        if (kind == Catalogue.SpHair)
            model.Person.SpecialHair = id;
        else
            model.Person.SpecialClothes = id;
    }

    void TryOn(Node? picture)
    {
        audio_controll.btn_1();
        var isLit = MemberLight[NowSelectedPO_N].Active;
        if (isLit && picture != null && _wearable.TryGetValue(picture, out var id))
            MEMBER_Obj[NowSelectedPO_N].Get<Dressroom_PO>()!.Wear(Catalogue.All[ItemType], id);
    }
}
