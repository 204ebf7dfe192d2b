using System.Numerics;

namespace Lumora;

/// <summary>The parts, their tabs, and the list of the chosen one.</summary>
public partial class Inventory
{
    const int Columns = 4;

    static readonly Vector2 s_firstCell = new(-563, -200);
    static readonly Vector2 s_cellStep = new(373, -422);
    static readonly Vector2 s_cellSize = new(360, 410);

    /// <summary>How each kind is listed: its cell, and how the names of its places begin.</summary>
    sealed record Listing(string Template, string Prefix);

    static readonly Dictionary<Catalogue, Listing> s_listings = new()
    {
        [Catalogue.Hair] = new("Prefab/INVENTORY/MyHair", "MyHair"),
        [Catalogue.Clo] = new("Prefab/INVENTORY/MyClo", "MyClo"),
        [Catalogue.SpHair] = new("Prefab/INVENTORY/SpMyHair", "SpHair"),
        [Catalogue.SpClo] = new("Prefab/INVENTORY/SpMyClo", "SpClo"),
    };

    /// <summary>The kind of things in the list. Only one wardrobe is open at a time.</summary>
    static Catalogue s_kind = Catalogue.Hair;
    static Stat s_concept = Stat.Cool;

    /// <summary>How many things the list holds.</summary>
    public int InstantNum;

    Node panel_img;

    /// <summary>Hair, clothes, special.</summary>
    Node[] TitleBtn = [];

    /// <summary>The row of the concepts' tabs, and that of the two special ones.</summary>
    Node[] TabRowObj = [];
    Node[] TypeBtn = [];
    Node[] SpBtns = [];
    Node[] NumofType = [];
    Node Hair_Text;
    Node Clo_Text;

    CellList Parent;
    Node Info;
    Node Info_cash;

    public static bool HairPart => s_kind == Catalogue.Hair;
    public static bool SpecialPart => s_kind.IsSpecial;
    public static bool SHairPart => s_kind == Catalogue.SpHair;

    /// <summary>The chosen concept, as the ids of things spell it.</summary>
    public static string FirstType
    {
        get => Item.Code(s_concept);
        set => s_concept = Stat.Concepts.FirstOrDefault(concept => Item.Code(concept) == value, Stat.Cool);
    }

    /// <summary>How much hair, and how many clothes, there are for the sex that is shown.</summary>
    public int NumOfNowGenderHair => Fitting(Catalogue.Hair).Count;
    public int NumOfNowGenderClo => Fitting(Catalogue.Clo).Count;

    // ---------------------------------------------------------------- parts

    public void HairBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        OpenPart(Catalogue.Hair);
        GetHair();
        SetNewNotices_Hair();
    }

    public void CloBtn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            RealCloBtn();
    }

    public void RealCloBtn()
    {
        OpenPart(Catalogue.Clo);
        GetClo();
        MarkOfTab.Clear();
        SetCloBtnNewNotice();
        SetNewNotices_Clo();
    }

    public void SpecialBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        SetNewNoticesSp_Hair_Clo();
        Special_HairBtn();
    }

    public void Special_HairBtn() => OpenSpecial(Catalogue.SpHair, GetSpHair, Sp_NewHair);

    public void Special_Clo_Btn() => OpenSpecial(Catalogue.SpClo, GetSpClo, Sp_NewClo);

    void OpenSpecial(Catalogue kind, Action list, Node dot)
    {
        audio_controll.btn_1();
        OpenPart(kind);
        list();
        new NewMark(kind).Clear();
        SetSpBtnNewNotice();
        dot.Active = false;
    }

    void OpenPart(Catalogue kind)
    {
        s_kind = kind;
        ChooseConcept(Stat.Cool);

        panel_img.Sprite = (IsProduction ? "_89" : "_95") + (SpecialPart ? "_1" : "");
        TitleBtn[0].On = HairPart;
        TitleBtn[1].On = kind == Catalogue.Clo;
        TitleBtn[2].On = SpecialPart;
        TabRowObj[0].Active = !SpecialPart;
        TabRowObj[1].Active = SpecialPart;
        SpBtns[0].On = SHairPart;
        SpBtns[1].On = kind == Catalogue.SpClo;

        ShowCounts();
    }

    // ---------------------------------------------------------------- concepts

    public void CoolBtn() => OpenTab(Stat.Cool);

    public void CuteBtn() => OpenTab(Stat.Cute);

    public void PrettyBtn() => OpenTab(Stat.Pretty);

    public void SexyBtn() => OpenTab(Stat.Sexy);

    void OpenTab(Stat concept)
    {
        audio_controll.btn_1();
        ChooseConcept(concept);
        ListConcept();
        MarkTabAsSeen();
    }

    void ChooseConcept(Stat chosen)
    {
        s_concept = chosen;
        foreach (var (concept, tab) in Stat.Concepts.Zip(TypeBtn))
            tab.On = concept == chosen;
    }

    void ListConcept()
    {
        if (HairPart)
            GetHair();
        else
            GetClo();
    }

    // ---------------------------------------------------------------- the list

    /// <summary>What is owned of a kind for the sex that is shown, in the order in which it came.</summary>
    List<Item> Fitting(Catalogue kind) =>
        [.. kind.Owned.Where(item => item.Exists && (kind.IsSpecial || item.Gender == GroupGender))];

    void ShowCounts()
    {
        Hair_Text.Text = $"{NumOfNowGenderHair}";
        Clo_Text.Text = $"{NumOfNowGenderClo}";

        var things = ByConcept();
        foreach (var (concept, label) in Stat.Concepts.Zip(NumofType))
            label.Text = $"{things[concept].Count()}";
    }

    ILookup<Stat?, Item> ByConcept() =>
        Fitting(HairPart ? Catalogue.Hair : Catalogue.Clo).ToLookup(item => item.Concept);

    public void GetHair() => ShowList(Catalogue.Hair);

    public void GetClo() => ShowList(Catalogue.Clo);

    public void GetSpHair() => ShowList(Catalogue.SpHair);

    public void GetSpClo() => ShowList(Catalogue.SpClo);

    void ShowList(Catalogue kind)
    {
        var things = Fitting(kind).FindAll(item => kind.IsSpecial || item.Concept == s_concept);
        InstantNum = things.Count;
        Info.Active = InstantNum == 0 && !kind.IsSpecial;
        Info_cash.Active = InstantNum == 0 && kind.IsSpecial;
        ListIn(Parent, kind, things, s_firstCell);
    }

    /// <summary>Fills a list with the cells of things of one kind, four in a row.</summary>
    public static void ListIn(CellList list, Catalogue kind, IEnumerable<Item> things, Vector2 firstCell)
    {
        var listing = s_listings[kind];
        list.Show(listing.Template, s_cellSize, things.Select(PlaceOf));

        CellList.Place PlaceOf(Item item, int index)
        {
            var (row, column) = Math.DivRem(index, Columns);
            return new($"{listing.Prefix}/{index}/{item.Number}", firstCell + s_cellStep * new Vector2(column, row));
        }
    }

    /// <summary>The cells look again whether their thing is worn.</summary>
    public void ItemPrefabCheck()
    {
        foreach (var cell in Parent.Node.Below<ItemCell>())
            cell.SetCheck();
    }
}
