namespace Lumora;

/// <summary>
/// A season opens: its 35 contestants are drawn and greet the viewers, and the host explains the show.
/// </summary>
public class pdu_opening : Episode
{
    const float FirstLineSeconds = 3;
    const float GreetingSeconds = 5;
    const int LastGreetingMove = 3;
    const float EntrantZoom = 2.2f;

    const int TraineeRow = 135,
        SayHelloRow = 1886,
        PromiseRow = 1887,
        EverybodyRow = 1888,
        WelcomeRow = 1889,
        NumbersRow = 1890,
        MonthsRow = 1891,
        SevenRow = 1892,
        MeetThemRow = 1893;

    List<string> pdu_Name = [];
    int[] pdu_Rank = [];

    /// <summary>The entrant's seat.</summary>
    int myRan;

    Node[] figures;

    Node StageImg,
        host,
        talk_box2,
        Panel2;

    protected override void FirstFrame()
    {
        audio_controll.pdu_song();
        StageImg.Sprite = Season.IsForBoys ? "broadcasting/pdu_0_2" : "broadcasting/pdu_0_1";

        SetRandomName();
        SetRanking();
        SetMyTrainee();
        SaveData();
        SetImage();

        Then(start_next, FirstLineSeconds);
        After(GreetingSeconds, SetGreetingAnim);
    }

    // ---------------------------------------------------------------- the roster

    void SetRandomName() => pdu_Name = RosterDraw.Names(Season.IsForBoys);

    void SetRanking() => pdu_Rank = RosterDraw.Grades();

    void SetMyTrainee()
    {
        myRan = Dice.Int(Season.IsForBoys ? RosterDraw.GuestSeats : 0, Season.Seats);
        pdu_Name[myRan] = "";
        GetMytraineeRank();
    }

    void GetMytraineeRank() => pdu_Rank[myRan] = ShowGrade.OfFans(Season.Entrant?.Fans ?? 0) ?? pdu_Rank[myRan];

    void SaveData()
    {
        for (var seat = 0; seat < Season.Seats; seat++)
            Season.Enrol(new(pdu_Rank[seat], seat, pdu_Name[seat]));

        Season.EnrolledGrade = pdu_Rank[myRan];
        Season.EnrolledName = Season.EntrantName;

        // What the last season has left behind is about other people.
        Season.OtherCenter = null;
        Array.Clear(pdu_RankChart.UpOrDown);
    }

    void SetImage()
    {
        foreach (var contestant in Season.Roster)
            ShowFigure.Dress(figures[contestant.Seat], contestant, ShowFigure.StageUniform);
    }

    void SetGreetingAnim()
    {
        foreach (var figure in figures)
            figure.Animation = ShowDraws.Move(ShowDraws.Between(1, LastGreetingMove));
    }

    // ---------------------------------------------------------------- the greeting

    static int AnySeat() => ShowDraws.Between(0, Season.Seats) % Season.Seats;

    static Voice Somebody(int nameRow, int seat) => new(text_controll.data[nameRow], ShowFigure.HeadOfSeat(seat));

    public void start_next()
    {
        var seat = AnySeat();
        Camera.CutTo(figures[seat]);
        Say(Somebody(TraineeRow, seat), SayHelloRow, then: start_next_2);
    }

    public void start_next_2()
    {
        Camera.Wide();
        talk_box2.Active = true;
        audio_controll.yeah();
        Say(Somebody(EverybodyRow, AnySeat()), PromiseRow, then: start_next_3);
    }

    public void start_next_3()
    {
        Caption.Hide();
        talk_box2.Active = false;
        Camera.CutTo(figures[myRan], EntrantZoom);
        Next(start_next_4);
    }

    // ---------------------------------------------------------------- the host

    public void start_next_4()
    {
        host.Active = true;
        Camera.CutTo(host);
        audio_controll.cheering();
        Say(Voice.Host, WelcomeRow, then: start_next_5);
    }

    public void start_next_5()
    {
        Camera.Wide();
        Say(Voice.Host, NumbersRow, then: start_next_6);
    }

    public void start_next_6()
    {
        Camera.CutTo(figures[myRan]);
        Say(Voice.Host, MonthsRow, then: start_next_7);
    }

    public void start_next_7()
    {
        Camera.CutTo(host);
        Say(Voice.Host, SevenRow, then: start_next_8);
    }

    public void start_next_8()
    {
        Camera.Wide();
        Effects.Burst("confetti", Node);
        Say(Voice.Host, MeetThemRow, then: start_next_9);
    }

    public void start_next_9()
    {
        Caption.Hide();
        Panel2.Active = true;
        Next(start_next_10);
    }

    public void start_next_10() => HandOver(nameof(pdu_firstmeet));

    /// <summary>Leaves out the rest of the greeting; the season goes on.</summary>
    public void Btn_Exit() => start_next_10();
}
