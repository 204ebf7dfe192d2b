using System.Numerics;

namespace Lumora;

/// <summary>
/// The ranking ceremony: the host calls those who stay to their chairs, the last of them first. It ranks nobody itself,
/// but for the final, which begins with the live vote.
/// </summary>
public partial class pdu_ranking : Episode
{
    /// <summary>The set is drawn behind the curtain before it is seen.</summary>
    const float DarkSeconds = .4f;
    const float FirstLineAfter = 1;

    static readonly DiceRange s_idleMovements = new(1, 4);
    static readonly Vector2 s_hostOnTheSteps = new(-408, 632);

    /// <summary>What the host's places are counted from: further out while the insets are in the picture.</summary>
    static readonly Vector2 s_originOnTheSteps = new(-282, -112);
    static readonly Vector2 s_originOnTheFloor = new(0, 65);

    /// <summary>Everybody of this ceremony by places. The order chart and the manager read it afterwards.</summary>
    public static readonly List<Contestant> Pdu_Rank_Info = [];

    /// <summary>The place that is called next.</summary>
    public int SurviveInt;

    /// <summary>The side of the stage on which the first waits: 0 left, 1 right.</summary>
    public int randomposition;

    /// <summary>Which of the top two speaks first, from 0.</summary>
    public int TalkRandom1;

    CeremonyPlan _plan;
    int _month;

    /// <summary>The figures in the order in which the contestants came in, and their layers.</summary>
    Node[] Trainee_Obj = [],
        Head = [];
    Node[] ChairPosition = [],
        littleStage = [];
    Node MC_Obj,
        UnderImg,
        FadeInPanel,
        episode_title;

    public int NowAllNumber => _plan.Contestants;
    public int FailTrainees => _plan.Survivors;
    public int TalkRandom2 => 1 - TalkRandom1;

    bool IsFinal => _month == Season.FinalMonth;
    Node[] Figures => Trainee_Obj[..NowAllNumber];

    static Contestant? Entrant => Pdu_Rank_Info.Find(contestant => contestant.IsEntrant);

    /// <summary>From 1; 0 when she is not among them.</summary>
    static int PlaceOfEntrant => Pdu_Rank_Info.FindIndex(contestant => contestant.IsEntrant) + 1;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        audio_controll.title_sound();
        After(DarkSeconds, FadeIn);

        _month = Season.Month;
        _plan = CeremonyPlan.Of(_month);
        SurviveInt = _plan.Survivors;
        ReadRanking();
        BuildSet();
        SetImage();

        Relax();
        randomposition = Dice.Int(0, 2);
        TalkRandom1 = Dice.Int(0, 2);
        Stand(Dice.Int(0, _plan.Layouts.Count));

        if (IsFinal)
            OpenFinal();
        else
            Then(next_1, FirstLineAfter);
    }

    void FadeIn() => Fade("FadeIn");

    void Fade(string way)
    {
        FadeInPanel.Animation = "Animation/Black";
        FadeInPanel.PlayState(way);
    }

    /// <summary>Where a battle has left no whole result, the last stored ranking stands in for it.</summary>
    void ReadRanking()
    {
        List<Contestant> result = _month switch
        {
            Season.StyleMonth => pdu_stage2.Pdu_data_Arrange,
            Season.TeamMonth => pdu_stage3.ResultPduData,
            _ => [],
        };

        Pdu_Rank_Info.Clear();
        Pdu_Rank_Info.AddRange(result.Count >= NowAllNumber ? result.Take(NowAllNumber) : Season.Ranking(NowAllNumber));
        pdu_event_end.ResultRank = IsFinal ? 0 : PlaceOfEntrant;

        var best = Pdu_Rank_Info.Take(Finalists);
        MyOriginPoint = best.FirstOrDefault(contestant => contestant.IsEntrant)?.Points ?? 0;
    }

    void BuildSet()
    {
        foreach (var (chair, spot) in ChairPosition.Zip(_plan.ChairSpots()))
            chair.At = spot;

        foreach (var unused in ChairPosition[_plan.Chairs..].Concat(Trainee_Obj[NowAllNumber..]))
            unused.Active = false;

        UnderImg.On = Season.HasBoysLook;
        MC_Obj.At = s_hostOnTheSteps;
        host_spot.At = IsFinal ? s_originOnTheFloor : s_originOnTheSteps;
    }

    public void SetImage()
    {
        foreach (var (figure, contestant) in Figures.Zip(Pdu_Rank_Info))
            ShowFigure.Dress(figure, contestant, ShowFigure.StageUniform);

        foreach (var piece in littleStage.Append(RankingBox))
            piece.On = Season.IsForBoys;
    }

    void Stand(int layout)
    {
        foreach (var (figure, spot) in Figures.Zip(_plan.Spots(layout)))
            figure.At = spot;

        ShowFigure.DrawBackToFront(Figures);
    }

    void Relax()
    {
        foreach (var figure in Figures)
            figure.Animation = ShowDraws.Move(s_idleMovements.Roll());

        MC_Obj.Animation = ShowDraws.Move(s_idleMovements.From);
    }

    /// <summary>By the head that it shows: the live vote changes the places, but not who stands where.</summary>
    /// <param name="place">Counted from 0.</param>
    Node FigureAt(int place)
    {
        var head = ShowFigure.HeadOf(Pdu_Rank_Info[place]);
        if (Head[place].Sprite == head)
            return Trainee_Obj[place];

        return Trainee_Obj[Math.Max(0, Array.FindIndex(Head, layer => layer.Sprite == head))];
    }

    /// <summary>Without the player's trainee among them, the first one's.</summary>
    Node FigureOfEntrant => FigureAt(Math.Max(0, PlaceOfEntrant - 1));

    IEnumerable<Node> FiguresFrom(int place) => Enumerable.Range(place, NowAllNumber - place).Select(FigureAt);
}
