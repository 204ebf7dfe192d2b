namespace Lumora;

/// <summary>The entrant's season is over, won or lost.</summary>
public abstract class ManagerFarewell : ManagerTalk
{
    /// <summary>Tells how the season has ended. Until that is done, every start of the game tells it again.</summary>
    public static Node Open(int place)
    {
        Season.FinalPlace = place;
        pdu_event_end.ResultRank = place;

        var debuts = place <= Season.Survivors(Season.FinalMonth);
        return Open(debuts ? nameof(pdu_event_win) : nameof(pdu_event_end));
    }

    protected void CloseSeason()
    {
        audio_controll.btn_1();
        Season.Entrant?.BestRank = $"{Season.Number}/{pdu_event_end.ResultRank}";
        Season.Entrant = null;
        Season.Month = Season.OpeningMonth;
        Season.FinalPlace = 0;
        Season.Points = 0;
        Season.KeepPoints();
        Season.ForgetRoster();
        GoOffAir();
    }
}

/// <summary>The entrant is out.</summary>
public class pdu_event_end : ManagerFarewell
{
    const int ResultsRow = 2094,
        OutRow = 2095,
        ThanksRow = 2096,
        FinalRankRow = 2124,
        ComfortRow = 910;

    /// <summary>The entrant's place in the last ranking, from 1.</summary>
    public static int ResultRank;

    protected override string Greeting => Rows[ResultsRow];

    public void next_1()
    {
        Answer(Rows[OutRow], button: 2);
        Remark(ComfortRow);
        React("tired", "sad");
    }

    public void next_2()
    {
        Answer($"{Rows[ThanksRow]} \n\n {Rows[FinalRankRow]} : {Joins.Place(ResultRank)}", button: 3);
        Remark(ComfortRow);
        React("bow", "calm");
    }

    public void _Exit() => CloseSeason();
}

/// <summary>The entrant debuts.</summary>
public class pdu_event_win : ManagerFarewell
{
    const int CalledRow = 2097,
        DreamRow = 2098,
        IncomeRow = 2099,
        CheerRow = 908,
        PrideRow = 907;

    public static int Pdu_NowDebut
    {
        get => Season.DebutMonthsLeft;
        set => Season.DebutMonthsLeft = value;
    }

    protected override string Greeting => AboutEntrant(CalledRow);

    protected override void FirstFrame()
    {
        base.FirstFrame();
        React("still/shy", "surprised");
    }

    public void next_1()
    {
        Answer(AboutEntrant(DreamRow), button: 2);
        Remark(CheerRow);
        React("jump", "laugh");
        audio_controll.yeah();
        Effects.Burst("fireworks", Node);
    }

    public void next_2()
    {
        Answer(Rows[IncomeRow], button: 3);
        Remark(PrideRow);
        React("wave", "happy");
    }

    public void _Exit()
    {
        audio_controll.main_song();
        Pdu_NowDebut = Season.DebutMonths;
        Season.Debutant = Season.Entrant;
        CloseSeason();
    }
}
