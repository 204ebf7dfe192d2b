namespace Lumora;

/// <summary>
/// The camera test: five contestants sing or dance for the jury. The player chooses for the entrant, and with that
/// choice everybody gets a new grade.
/// </summary>
public partial class pdu_cameratest : Episode
{
    const int OtherPerformers = 4;
    const float FirstLineSeconds = 2;

    const int WelcomeRow = 1918,
        FiveRow = 1919,
        CameraRow = 1920,
        SongOrDanceRow = 1921,
        NewGradesRow = 1922,
        BeginRow = 1923,
        ClosingRow = 1885;

    /// <summary>The new grades by seat. The roster keeps the old ones; the vote for the center goes by these.</summary>
    public static readonly List<int> PduData_Rank_List_ = [];

    List<Contestant> PduData = [];

    /// <summary>The other performers, in their order.</summary>
    readonly List<Contestant> randomTrainee = [];

    /// <summary>So many perform before the entrant.</summary>
    int me_int;

    /// <summary>What the entrant is better at: singing or dancing.</summary>
    Stat _strength;

    /// <summary>The player has chosen just that.</summary>
    bool RankUP;

    /// <summary>How many had each letter before the test, from S to F.</summary>
    int[] _byLetter = [];

    ShowJury jury;

    static long Fan_rate => Season.Entrant?.RoundedFans ?? 0;
    static long Vocal_rate => Season.Entrant?[Stat.Sing] ?? 0;
    static long Dance_rate => Season.Entrant?[Stat.Dance] ?? 0;

    string MyAbility => _strength == Stat.Sing ? "vocal" : "dance";

    Contestant Entrant => Season.EntrantAmong(PduData);

    protected override void FirstFrame()
    {
        PduData_Rank_List_.Clear();
        audio_controll.shop_song();
        clo.Sprite = Season.Art("pdu_20_1_");

        me_int = ShowDraws.Between(1, OtherPerformers - 1);
        SetPduRankOrder();
        SetOtherTrainee();
        Then(talk_box_1, FirstLineSeconds);
    }

    void SetPduRankOrder()
    {
        PduData = Season.Roster;

        var dancesBetter = Vocal_rate == Dance_rate ? ShowDraws.Between(0, 1) == 1 : Dance_rate > Vocal_rate;
        _strength = dancesBetter ? Stat.Dance : Stat.Sing;
    }

    void SetOtherTrainee()
    {
        var others = PduData.Where(contestant => !contestant.IsEntrant).Distinct().Count();
        while (randomTrainee.Count < Math.Min(OtherPerformers, others))
        {
            var drawn = PduData.PickOne()!;
            if (!drawn.IsEntrant && !randomTrainee.Contains(drawn))
                randomTrainee.Add(drawn);
        }

        me_int = Math.Min(me_int, randomTrainee.Count);
    }

    // ---------------------------------------------------------------- the jury explains

    void Explain(Voice judge, int row, Action then)
    {
        Camera.CutTo(jury.GiveWord(judge)!);
        Say(judge, row, then);
    }

    public void talk_box_1() => Explain(Voice.FirstJudge, WelcomeRow, then: talk_box_2);

    public void talk_box_2() => Explain(Voice.Presenter, FiveRow, then: talk_box_3);

    public void talk_box_3() => Explain(Voice.SecondJudge, CameraRow, then: talk_box_4);

    public void talk_box_4() => Explain(Voice.Presenter, SongOrDanceRow, then: talk_box_5);

    public void talk_box_5()
    {
        Explain(Voice.Presenter, NewGradesRow, then: talk_box_6);
        Camera.Wide();
    }

    public void talk_box_6() => Explain(Voice.FirstJudge, BeginRow, then: talk_box_7);

    // ---------------------------------------------------------------- the new grades

    void GetNowRank() => _byLetter = Regrading.CountLetters(PduData);

    void SetResultRank()
    {
        GetNowRank();
        PduData_Rank_List_.Clear();
        foreach (var (seat, contestant) in PduData.Index())
        {
            var (grade, arrow) = contestant.IsEntrant
                ? Regrading.OfEntrant(contestant, Fan_rate, RankUP)
                : Regrading.OfOther(contestant, _byLetter);

            PduData_Rank_List_.Add(grade);
            pdu_RankChart.UpOrDown[seat] = arrow;
        }

        Log.Write(nameof(pdu_cameratest), $"better at {MyAbility}; grades {string.Concat(PduData_Rank_List_)}");
    }

    public void final_text()
    {
        Caption.Say(Voice.SecondJudge, ClosingRow);
        HandOver(nameof(pdu_RankChart));
    }

    /// <summary>After the entrant the others need not be watched.</summary>
    public void Skip()
    {
        audio_controll.btn_1();
        final_text();
    }
}
