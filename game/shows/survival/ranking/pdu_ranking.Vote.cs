using System.Numerics;

namespace Lumora;

/// <summary>The live vote of the final: three minutes in which every heart that the player collects counts.</summary>
public partial class pdu_ranking
{
    const int Finalists = 13;
    const int VoteSeconds = 180;
    const float CountSeconds = .1f;
    const float TiltSeconds = 6;
    const int FinalDance = 12;

    /// <summary>Of every so many seconds of the vote, the last few show the player's trainee.</summary>
    const int ShotsRepeatAfter = 15;
    const int CloseUpSeconds = 4;

    /// <summary>Brings her face between the board and the hearts.</summary>
    const float CloseUpRaised = 300;

    const string FinalTitleRow = "1984";
    const int GoodEveningRow = 2086;
    const int FinalistsRow = 2087;
    const int VotesDecideRow = 2088;
    const int ThreeMinutesRow = 2089;
    const int GetReadyRow = 2090;
    const int VotesRow = 2091;
    const int AudienceNameRow = 131;

    static readonly DiceRange s_chatterRows = new(317, 330);

    /// <summary>What each of the other finalists gains in a second.</summary>
    static readonly DiceRange s_gain = new(1, 1000);

    /// <summary>The hall of the vote lies below the chairs, so the whole stage is lifted by as much.</summary>
    static readonly Vector2 s_stageLifted = new(0, 2321);
    static readonly Vector2 s_finalistsInTheHall = new(0, -1135);
    static readonly Vector2 s_finalistsBeforeTheChairs = new(0, 254);
    static readonly Vector2 s_hostInTheHall = new(0, -2721);
    static readonly Vector2 s_hostAfterTheVote = new(0, -1164);

    /// <summary>The votes that the player has collected.</summary>
    public static int final_vote;

    /// <summary>The points with which the player's trainee came into the final.</summary>
    public int MyOriginPoint;

    /// <summary>The seconds that are left.</summary>
    public int timer_int;

    /// <summary>The finalists as they stand at this moment, the best first.</summary>
    public List<Contestant> ChangingPduInfo = [];

    Node all_stage,
        idol_parent_obj,
        chair_view,
        host_spot;

    /// <summary>What is only there for the vote.</summary>
    Node[] hall = [];
    Node fansObj,
        bot_fan;
    Node RankingBox,
        timer,
        final_vote_t,
        talk_box_b2,
        heart_shade,
        vote_closed;
    Node[] talk_box2_text = [];

    Suspense suspense;

    /// <summary>Where collected hearts fly to.</summary>
    public Node VoteCounter => final_vote_t;

    VoteBoard Board => RankingBox.Get<VoteBoard>()!;

    long MyVotes => (long)MyOriginPoint + final_vote;

    /// <summary>A vote that is broken off must not leave the audience giving hearts.</summary>
    protected override void Removed() => pdu_fan_controll.GivesHearts = false;

    void OpenFinal()
    {
        TalkBox_head = Caption.Node.Find("Talk_head")!;
        episode_title.Row = FinalTitleRow;
        foreach (var piece in hall)
            piece.Active = true;

        chair_view.Active = false;
        all_stage.At = s_stageLifted;
        idol_parent_obj.At = s_finalistsInTheHall;
        host_spot.ToFront();
        MC_Obj.At = s_hostInTheHall;
        FinalAudience.Fill(fansObj, bot_fan);
        Next(last_next_1);
    }

    // ---------------------------------------------------------------- the host opens

    public void last_next_1()
    {
        audio_controll.yeah();
        FilmHost();
        Say(Voice.Host, GoodEveningRow, last_next_2);
    }

    public void last_next_2()
    {
        Camera.CutTo(FigureOfEntrant, GroupZoom);
        Say(Voice.Host, FinalistsRow, last_next_3);
    }

    public void last_next_3()
    {
        Caption.Hide();
        Camera.Wide();
        talk_box_b2.Active = true;
        foreach (var bubble in talk_box2_text)
            bubble.Text = text_controll.data[s_chatterRows.Roll()];

        audio_controll.yeah();
        Next(last_next_4);
    }

    public void last_next_4() => Say(Voice.Host, VotesDecideRow, last_next_5);

    public void last_next_5()
    {
        talk_box_b2.Active = false;
        FilmHost();
        Say(Voice.Host, ThreeMinutesRow, last_next_6);
    }

    public void last_next_6()
    {
        Camera.CutTo(FigureOfEntrant, CloseZoom);
        Say(Voice.Host, GetReadyRow, last_next_7);
    }

    public void last_next_7() => CountIn(3, last_next_8);

    public void last_next_8() => CountIn(2, last_next_9);

    public void last_next_9()
    {
        foreach (var figure in Figures)
            figure.Animation = ShowDraws.Move(FinalDance);

        CountIn(1, last_next_10);
    }

    void CountIn(int number, Action then)
    {
        Camera.Wide();
        suspense.CountIn(number);
        Say(Voice.Host, $"{number}", then);
    }

    // ---------------------------------------------------------------- the vote

    public void last_next_10()
    {
        final_vote = 0;
        MC_Obj.Active = false;
        RankingBox.Active = true;
        timer.Active = true;
        Board.Open(Entrant);
        Camera.Wide();
        audio_controll.pdu_song();
        audio_controll.yeah();
        last_next_12();
        love_on();

        StopVoting();
        Every(1, SetRankInfo, first: 0);
        Every(CountSeconds, vote_update, first: 0);
        Next(last_next_11);
        After(LineSeconds, last_next_12);
    }

    public void love_on()
    {
        timer_int = VoteSeconds;
        pdu_fan_controll.GivesHearts = true;
    }

    public void last_next_11()
    {
        Halt();
        Every(1, timer_on, first: 0);
        Every(LineSeconds, last_next_12, first: 0);
    }

    /// <summary>Somebody of the audience calls out.</summary>
    public void last_next_12()
    {
        var row = s_chatterRows.Roll();
        Caption.Say(new Voice(text_controll.data[AudienceNameRow], "icon_" + pdu_fan_controll.Looks.Roll()), row);
    }

    /// <summary>Finalists with equal points keep the order in which they came in.</summary>
    public void SetRankInfo()
    {
        for (var place = 0; place < Pdu_Rank_Info.Count; place++)
        {
            var finalist = Pdu_Rank_Info[place];
            Pdu_Rank_Info[place] = finalist.IsEntrant ? finalist.Scored(MyVotes) : finalist.Plus(s_gain.Roll());
        }

        ChangingPduInfo = [.. Pdu_Rank_Info.OrderByDescending(finalist => finalist.Points)];
        Board.Show(ChangingPduInfo);
    }

    public void vote_update() => final_vote_t.Text = Joins.Count(MyVotes, VotesRow);

    public void timer_on()
    {
        timer.Text = ClockText.Minutes(timer_int);
        pdu_event_end.ResultRank = 0;
        if (timer_int == 0)
        {
            CloseVote();
        }
        else
        {
            suspense.Tick(timer, timer_int, Board.IsClose);
            FilmVote();
        }

        timer_int--;
    }

    /// <summary>Now and then, and through the last seconds, the camera reads the board from her face.</summary>
    void FilmVote()
    {
        FigureOfEntrant.Person.Face = Board.IsIn ? "happy" : "sad";

        var isHerShot = (timer_int - 1) % ShotsRepeatAfter < CloseUpSeconds;
        heart_shade.Active = isHerShot || timer_int <= Suspense.LastSeconds;
        if (heart_shade.Active)
            Camera.CutTo(FigureOfEntrant, CloseZoom, CloseUpRaised);
        else
            Camera.Wide();
    }

    void CloseVote()
    {
        foreach (var (place, finalist) in ChangingPduInfo.Index())
            Pdu_Rank_Info[place] = finalist;

        pdu_event_end.ResultRank = PlaceOfEntrant;
        II = PlaceOfEntrant - 1;
        StopVoting();
        pdu_fan_controll.GivesHearts = false;

        timer.Active = false;
        RankingBox.Active = false;
        heart_shade.Active = false;
        Caption.Hide();
        MC_Obj.Active = true;
        MC_Obj.At = s_hostAfterTheVote;
        next_0();
    }

    void StopVoting()
    {
        Cancel(SetRankInfo);
        Cancel(timer_on);
        Cancel(vote_update);
        Cancel(last_next_12);
    }

    // ---------------------------------------------------------------- over to the chairs

    public void next_0()
    {
        vote_closed.Active = true;
        Camera.Wide();
        FigureOfEntrant.Person.Face = null;
        chair_view.Active = true;
        all_stage.Animation = "broadcasting/all_stage";
        audio_controll.title_sound();
        audio_controll.fanfare();
        Then(next_0_1, TiltSeconds);
    }

    public void next_0_1()
    {
        foreach (var piece in hall)
            piece.Active = false;

        Relax();
        idol_parent_obj.At = s_finalistsBeforeTheChairs;
        Then(next_1, FirstLineAfter);
    }
}
