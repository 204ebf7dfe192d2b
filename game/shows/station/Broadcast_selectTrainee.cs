using System.Numerics;

namespace Lumora;

/// <summary>
/// Picks who goes to the programme on show: a trainee, two masked singers, or an idol for the runway.
/// </summary>
public partial class Broadcast_selectTrainee : Component, IEndsWithGroup
{
    const string PickTraineeRow = "434";
    const string PickIdolRow = "161";

    const int Columns = 5;
    const float ListWidth = 1586;
    const float RoomForARow = 420;
    static readonly Vector2 s_firstCard = new(-624, -223);
    static readonly Vector2 s_cardStep = new(306, -405);

    /// <summary>In the order in which they were tapped.</summary>
    readonly List<EntrantCard> _marked = [];

    Node TraineeParent,
        Ok_btn,
        title_t,
        Notice_t;

    static Programme OnShow => broadcasting.OnShow;

    static int Wanted => OnShow.Entrants;

    public static bool IsOnShow(Character who) => Season.Entrant == who;

    /// <summary>The winner of the last season, as long as the debut with the show's group lasts.</summary>
    public static bool IsDebuting(Character who) => Season.DebutMonthsLeft >= 1 && Season.Debutant == who;

    /// <summary>The show needs this trainee: until it is over, nobody may release or merge them.</summary>
    public static bool IsBound(Character who) => IsOnShow(who) || IsDebuting(who);

    // ---------------------------------------------------------------- the list

    protected override void FirstFrame()
    {
        Panels.Enter(Node, Btn_exit, holds: true);
        Ok_btn.CanTap = false;

        if (OnShow == Programme.Survival)
            InstantTrainee();
        else
            InstantIdol();
    }

    void InstantTrainee()
    {
        var sex = Season.IsForBoys ? "m" : "f";
        title_t.Row = PickTraineeRow;
        List("Prefab/Broad_TraineeBox", [.. Roster.Trainees.Where(trainee => trainee.Sex == sex)]);
    }

    void InstantIdol()
    {
        title_t.Row = PickIdolRow;
        List("Prefab/BroadIdolBox", [.. Group.AllMembers]);
    }

    void List(string template, List<Character> candidates)
    {
        Notice_t.Active = candidates.Count == 0;
        var lastRow = Math.Max(0, candidates.Count - 1) / Columns;
        TraineeParent.Size = new(ListWidth, lastRow * RoomForARow - s_cardStep.Y);

        foreach (var (place, candidate) in candidates.Index())
            RealInstantTrainee(template, candidate, place);
    }

    /// <summary>The cards hang from the upper edge of the list.</summary>
    void RealInstantTrainee(string template, Character candidate, int place)
    {
        var card = Templates.Place(template, TraineeParent[0]);
        card.Name = candidate.ToString();
        card.At = s_firstCard + s_cardStep * new Vector2(place % Columns, place / Columns);
    }

    /// <summary>Where only one can go, the mark moves; a third masked singer has to wait for a free place.</summary>
    public void Toggle(EntrantCard card)
    {
        if (_marked.Contains(card))
            Unmark(card);
        else if (_marked.Count < Wanted)
            Mark(card);
        else if (Wanted == 1)
        {
            Unmark(_marked[0]);
            Mark(card);
        }
        else
            Movement.Refuse(card.Node);

        Ok_btn.CanTap = _marked.Count == Wanted;
    }

    void Mark(EntrantCard card)
    {
        _marked.Add(card);
        card.ShowMark(true);
        if (OnShow == Programme.Fashion)
            Fashion_selectID_N = card.Node.Name;
    }

    void Unmark(EntrantCard card)
    {
        _marked.Remove(card);
        card.ShowMark(false);
    }

    // ---------------------------------------------------------------- going there

    public void Btn_Ok()
    {
        if (_marked.Count == Wanted && OnShow.IsAffordable)
            Next_Btn_Ok();
    }

    void Next_Btn_Ok()
    {
        audio_controll.btn_1();
        if (OnShow == Programme.Survival)
            EnterSurvivalShow();
        else if (OnShow == Programme.Masked)
            EnterMaskedShow();
        else
            EnterRunway();

        var station = Node.Above<broadcasting>();
        station?.SetWriterImg();
        station?.SetGoButton();
        Node.Remove();
    }

    void EnterSurvivalShow()
    {
        Season.Entrant = _marked[0].Candidate;
        Episode.Open(nameof(broa_opening));
    }

    void EnterMaskedShow()
    {
        foreach (var (place, card) in _marked.Index())
            Programme.SendMaskedSinger(place, card.Candidate);

        Episode.Open("Kmask_satge");
    }

    void EnterRunway()
    {
        Programme.Fashion.CountVisit();
        Programme.SendToRunway(_marked[0].Candidate);
    }

    public void Btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}

/// <summary>A list of idols for a programme that has none to offer yet.</summary>
public partial class Broadcast_selectIdol : Component
{
    Node Ok_btn;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, Btn_exit, holds: true);
        Ok_btn.CanTap = false;
    }

    public void Btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
