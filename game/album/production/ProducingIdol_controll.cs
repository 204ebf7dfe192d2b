using System.Numerics;

namespace Lumora;

/// <summary>Who makes the album: the members' cards, the ticked ones in the studio, and the staff's cards.</summary>
public partial class ProducingIdol_controll : Component
{
    const int CardsInARow = 5;

    /// <summary>Where the first card of a row of staff stands, and how far the next one is.</summary>
    const float Pst_x = -1342;
    const float StaffDistance = 541;

    /// <summary>From one figure in the studio to the next, in a row of up to five.</summary>
    const float FigureDistance = 300;

    static readonly Vector2 s_firstCard = new(-673, 500);
    static readonly Vector2 s_cardDistance = new(340, -435);

    /// <summary>The teachers' cards and templates are named so, in the order of the crafts.</summary>
    static readonly string[] s_teacherCards = ["VocalT", "DanceT", "LyricT", "CompT"];

    /// <summary>How many members are ticked.</summary>
    public static int NumofProduce;

    /// <summary>The player has ticked somebody: from now on changes get their arrows.</summary>
    public static bool OpenProduce;

    /// <summary>The wardrobe of the last step.</summary>
    public Node _Inventroy;

    Node Idol_Parent,
        AllSelectBtn,
        nobody_yet,
        VocalT_p,
        DanceT_p,
        LyricT_p,
        CompT_p;

    /// <summary>The five of the front row, then those behind them.</summary>
    Node[] in_front,
        behind;

    readonly MemberRow<produce_member> _row = new();

    /// <summary>The ticked members, in the order in which they were ticked.</summary>
    public IReadOnlyList<Character> Picked => _row.Picked;

    /// <summary>Their ids; the places behind them are null.</summary>
    public string?[] ProduceIdolNumbers =>
        [.. Enumerable.Range(0, Album.MemberPlaces).Select(place => Picked.ElementAtOrDefault(place)?.ToString())];

    Producing_controll Panel => Node.Get<Producing_controll>()!;

    /// <summary>At once, before the panel grades anything.</summary>
    protected override void Created() => SetPointZero();

    protected override void FirstFrame()
    {
        OpenProduce = false;
        Instant();
    }

    /// <summary>A new album has no members, no staff and no budget.</summary>
    public static void SetPointZero()
    {
        NumofProduce = 0;
        Producing_controll.budget_total = 0;
        Crew.DismissAll();
    }

    public void Instant()
    {
        _row.Deal(Idol_Parent, "Prefab/PRODUCING/Produce_member", "IdolMember", Group.Current.Members, PlaceOfCard);
        ShowPicked();
    }

    static Vector2 PlaceOfCard(int number) =>
        s_firstCard + s_cardDistance * new Vector2(number % CardsInARow, number / CardsInARow);

    /// <summary>Somebody may have changed clothes.</summary>
    public void Redraw()
    {
        foreach (var card in _row.Cards)
            card.SetIdolImg();

        foreach (var card in Node.Below<produce_Idol_T>())
            card.SetData();

        ShowPicked();
    }

    // ---------------------------------------------------------------- members

    public void Toggle(produce_member card)
    {
        _row.Toggle(card);
        LoadData();
        Panel.PointAtConcepts(rising: card.Picked, concept => card.Idol?[concept] != 0);
    }

    public void SeleceAllBtn()
    {
        audio_controll.btn_1();
        _row.ToggleAll();
        LoadData();
        Panel.PointAtConcepts(rising: _row.AllPicked, _ => true);
    }

    /// <summary>The ticks have changed: the album is graded anew.</summary>
    public void LoadData()
    {
        OpenProduce = true;
        Producing_controll.BudgetArrow = false;
        ShowPicked();
        Panel.abilty_sco_Controll();
        AlbumGuide.MembersChanged();
    }

    void ShowPicked()
    {
        var picked = Picked;
        NumofProduce = picked.Count;
        AllSelectBtn.On = _row.AllPicked;
        nobody_yet.Active = picked.Count == 0;

        var order = LineUp.AroundCenter(picked, Math.Min(picked.Count, in_front.Length) / 2);
        var front = order.Take(in_front.Length).ToList();
        var back = order.Skip(in_front.Length).ToList();

        // Those behind look through the gaps.
        var wouldBeHidden = back.Count > 0 && back.Count % 2 == front.Count % 2;
        var shift = wouldBeHidden ? FigureDistance / 4 : 0;
        StandInARow(in_front, front, shift);
        StandInARow(behind, back, -shift);
    }

    static void StandInARow(Node[] figures, IReadOnlyList<Character> people, float shift)
    {
        LineUp.Show(figures, people);
        foreach (var (place, figure) in figures.Index())
            figure.X = FigureDistance * (place - (people.Count - 1) / 2f) + shift;
    }

    // ---------------------------------------------------------------- staff

    /// <summary>The best idol of a craft, and five teachers.</summary>
    public void DealStaff(Craft craft)
    {
        Instant_Idol_T(craft);
        var kind = s_teacherCards[craft.Number];
        for (var tier = 1; tier <= TeacherCard.Tiers; tier++)
            AddCard(craft, "produce_" + kind, $"{kind}/{tier}", tier);
    }

    void Instant_Idol_T(Craft craft) => AddCard(craft, "produce_Idol_T", "Idol_T/" + craft.Number, place: 0);

    void AddCard(Craft craft, string template, string name, int place)
    {
        Node[] rows = [VocalT_p, DanceT_p, LyricT_p, CompT_p];
        var card = Templates.Make("Prefab/PRODUCING/" + template);
        card.Name = name;
        card.At = new(Pst_x + StaffDistance * place, 0);
        rows[craft.Number].Add(card);
    }
}
