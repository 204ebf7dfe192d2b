namespace Lumora;

/// <summary>The red dots that lead to new things, and go when those have been seen.</summary>
public partial class Inventory
{
    static readonly NewMark s_specialHair = new(Catalogue.SpHair);
    static readonly NewMark s_specialClothes = new(Catalogue.SpClo);

    /// <summary>On the boys' and the girls' button; the joint concert has none.</summary>
    Node? notice_M;
    Node? notice_W;

    Node Hair_New;
    Node Clo_New;
    Node Special_New;
    Node Sp_NewHair;
    Node Sp_NewClo;

    /// <summary>On the four tabs of the concepts.</summary>
    Node[] concept_dots = [];

    NewMark MarkOfTab => new(s_kind, s_concept, GroupGender);

    void ShowAllMarks()
    {
        SetHairBtnNewNotice();
        SetNewNotices_Hair();
        SetCloBtnNewNotice();
        SetSpBtnNewNotice();
        SetNewNoticesSp_Hair_Clo();
    }

    /// <summary>COOL needs no tap: it has been seen when its part opens.</summary>
    void MarkTabAsSeen()
    {
        concept_dots[s_concept - Stat.Cool].Active = false;
        if (s_concept == Stat.Cool || SpecialPart)
            return;

        MarkOfTab.Clear();
        if (HairPart)
            SetHairBtnNewNotice();
        else
            SetCloBtnNewNotice();
    }

    public void SetHairBtnNewNotice()
    {
        notice_M?.Active = FancyShop.InvenNotice_m == 1;
        notice_W?.Active = FancyShop.InvenNotice_f == 1;
        new NewMark(Catalogue.Hair, Stat.Cool, GroupGender).Clear();
        ShowPartDot(Hair_New, NewMark.Tabs(Catalogue.Hair, GroupGender));
    }

    public void SetCloBtnNewNotice() => ShowPartDot(Clo_New, NewMark.Tabs(Catalogue.Clo, GroupGender));

    public void SetSpBtnNewNotice() => ShowPartDot(Special_New, [s_specialHair, s_specialClothes]);

    void ShowPartDot(Node dot, IEnumerable<NewMark> marks)
    {
        // Each of them is looked up, also after the first that is set.
        dot.Active = marks.Count(mark => mark.LookUp()) > 0;
        SetInvenNotice();
    }

    public void SetNewNotices_Hair() => ShowTabDots(Catalogue.Hair);

    public void SetNewNotices_Clo() => ShowTabDots(Catalogue.Clo);

    void ShowTabDots(Catalogue kind)
    {
        foreach (var (mark, dot) in NewMark.Tabs(kind, GroupGender).Zip(concept_dots))
            dot.Active = mark.IsKnown;
    }

    public void SetNewNoticesSp_Hair_Clo()
    {
        Sp_NewHair.Active = s_specialHair.LookUp();
        Sp_NewClo.Active = s_specialClothes.LookUp();
    }

    /// <summary>When nothing new is known of any more, the dots that lead here go too.</summary>
    public void SetInvenNotice()
    {
        var plain = NewMark.Tabs(Catalogue.Hair, GroupGender).Concat(NewMark.Tabs(Catalogue.Clo, GroupGender));
        if (!plain.Any(mark => mark.IsKnown))
            ClearGenderDot();

        if (!s_specialHair.IsKnown && !s_specialClothes.IsKnown)
            RandomShop.S_InvenNotice = 0;

        Main_controll._Main_controll2?.SetInvenNotice();
    }

    void ClearGenderDot()
    {
        if (GroupGender == "m")
        {
            notice_M?.Active = false;
            FancyShop.InvenNotice_m = 0;
        }
        else
        {
            notice_W?.Active = false;
            FancyShop.InvenNotice_f = 0;
        }
    }
}
