using System.Numerics;

namespace Lumora;

/// <summary>
/// The wardrobe in the show's dress room: what the agency owns for the season's sex, and its special things. A tap on
/// a cell dresses the selected member; nothing is stored.
/// </summary>
public partial class pdu_Inventory : Component
{
    const float ListWidth = 1588.5f;
    const float FirstRowHeight = 413;
    const float HeightOfACell = 107.5f;

    static readonly Vector2 s_firstCell = new(-563, -203);

    /// <summary>The concept of the listed clothes, as the ids of things spell it.</summary>
    public static string FirstType = "";
    public static bool SHairPart;

    Node scroll_list;
    CellList Parent;
    Node concept_buttons;
    Node special_buttons;
    Node free_places;

    /// <summary>Clothes, special.</summary>
    Node[] TitleBtn = [];
    Node[] TypeBtn = [];

    /// <summary>Special hair, special clothes.</summary>
    Node[] SpBtns = [];

    static string Gender => Season.HasBoysLook ? "m" : "f";

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        OpenPart(special: false);
        Mark(Stat.Cool);
        CloBtn();
    }

    public void CloBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        OpenPart(special: false);
        ListClothes(Stat.Cool);
    }

    public void SpecialBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        OpenPart(special: true);
        Special_HairBtn();
    }

    public void Special_HairBtn() => OpenSpecial(Catalogue.SpHair);

    public void Special_Clo_Btn() => OpenSpecial(Catalogue.SpClo);

    public void CoolBtn() => OpenConcept(Stat.Cool);

    public void CuteBtn() => OpenConcept(Stat.Cute);

    public void PrettyBtn() => OpenConcept(Stat.Pretty);

    public void SexyBtn() => OpenConcept(Stat.Sexy);

    public void OKBtn() => audio_controll.btn_1();

    void OpenPart(bool special)
    {
        SpecialPart = special;
        TitleBtn[0].On = !special;
        TitleBtn[1].On = special;
        concept_buttons.Active = !special;
        special_buttons.Active = special;
    }

    void OpenConcept(Stat concept)
    {
        audio_controll.btn_1();
        ListClothes(concept);
    }

    void OpenSpecial(Catalogue kind)
    {
        audio_controll.btn_1();
        SHairPart = kind == Catalogue.SpHair;
        SpBtns[0].On = SHairPart;
        SpBtns[1].On = !SHairPart;
        List(kind, _ => true);
    }

    void ListClothes(Stat concept)
    {
        FirstType = Item.Code(concept);
        Inventory.FirstType = FirstType;
        Mark(concept);
        List(Catalogue.Clo, item => item.Gender == Gender && item.Concept == concept);
    }

    void Mark(Stat chosen)
    {
        foreach (var (concept, button) in Stat.Concepts.Zip(TypeBtn))
            button.On = concept == chosen;
    }

    void List(Catalogue kind, Func<Item, bool> fits)
    {
        var things = kind.Owned.Where(item => item.Exists && fits(item)).ToList();
        free_places.Active = things.Count > 0;
        if (things.Count > 0)
            scroll_list.Size = new(ListWidth, FirstRowHeight + HeightOfACell * (things.Count - 1));

        Inventory.ListIn(Parent, kind, things, s_firstCell);
    }
}
