using System.Numerics;

namespace Lumora;

/// <summary>From the host's welcome over the countdown and the top two to the fade.</summary>
public partial class pdu_ranking
{
    const int WelcomeRow = 2072;
    const int CountedRow = 2073;
    const int ReadyRow = 2076;
    const int TwoAreLeftRow = 2100;
    const int TopTwoRow = 2101;
    const int HowDoYouFeelRow = 2102;
    const int FirstPlaceRow = 2106;
    const int NotTheEndRow = 2122;
    const int ThanksRow = 2123;
    const int PromiseRow = 1887;

    /// <summary>The first of three rows, of which one is said.</summary>
    const int NervesRows = 2103;
    const int WinnersRows = 2107;
    const int SecondsRows = 2110;
    const int RowsToChoose = 3;

    const int First = 0;
    const int Second = 1;

    /// <summary>The countdown ends with this place.</summary>
    const int LastCalled = 3;

    const float ShortLineSeconds = 3.4f;
    const float FadeSeconds = 3;
    const float WalkSeconds = .7f;

    const float GroupZoom = 1.6f;
    const float CloseZoom = 2.8f;

    /// <summary>From the middle of a figure to where its tears well up.</summary>
    static readonly Vector2 s_eyes = new(0, 90);
    static readonly Vector2 s_hostBetweenTheTwo = new(0, -672);
    static readonly Vector2 s_leftStage = new(-361, -992);
    static readonly Vector2 s_rightStage = new(361, -992);

    /// <summary>The top two as the host names them: from left to right.</summary>
    public string TwomemberName = "";

    /// <summary>Tears on the face in the caption.</summary>
    Node tears;
    Node? Rank1_Tears;
    Node crown,
        confetti,
        search_lights;
    CeremonyInsets insets;

    public string Rank0_Name => Pdu_Rank_Info[First].ShownName;
    public string Rank1_Name => Pdu_Rank_Info[Second].ShownName;

    void FilmHost()
    {
        MC_Obj.Animation = "talk";
        Camera.CutTo(MC_Obj, CloseZoom);
    }

    public void next_1() => Say(Voice.Host, WelcomeRow, next_2);

    public void next_2()
    {
        FilmHost();
        Say(Voice.Host, CountedRow, next_3);
    }

    public void next_3()
    {
        Camera.Wide();
        Say(Voice.Host, _plan.CutRow, next_4);
    }

    public void next_4()
    {
        foreach (var figure in Figures.Append(MC_Obj))
            figure.Animation = "Character/Char_Animation/Train_Me_Anim";

        Camera.CutTo(FigureOfEntrant, CloseZoom);
        Say(Voice.Host, ReadyRow, next_5);
    }

    public void next_5()
    {
        Camera.Wide();
        insets.Watch(Entrant, SurviveInt);
        Say(Voice.Host, _plan.StartRow, next_6);
    }

    /// <summary>The countdown: one place each time.</summary>
    public void next_6()
    {
        var place = SurviveInt;
        var called = Pdu_Rank_Info[place - 1];
        if (place >= LastCalled)
        {
            Seat(place - 1);
            insets.Call(called, place);
            suspense.Race(insets.IsAnxious);
            SurviveInt--;
        }

        if (called.IsEntrant)
            Camera.CutTo(FigureOfEntrant, CloseZoom);
        else
            Camera.Wide();

        Say(Voice.Host, $"{Joins.Place(place)}! {called.ShownName}!", SurviveInt >= LastCalled ? next_6 : next_7);
    }

    /// <param name="place">Counted from 0.</param>
    void Seat(int place)
    {
        var figure = FigureAt(place);
        Movement.Glide(figure, ChairPosition[place].At, WalkSeconds);
        figure.ToBack();
        figure.Person.Face = "happy";
        figure.PlayState("show/seated");
        Effects.Burst("stars", ChairPosition[place]);

        audio_controll.yeah();
        if (Pdu_Rank_Info[place].IsEntrant || place == First)
            Cheer();
    }

    void Cheer()
    {
        audio_controll.fanfare();
        Effects.Burst("confetti", confetti);
    }

    // ---------------------------------------------------------------- the top two

    public void next_7()
    {
        insets.KeepWaiting();
        Camera.Wide();
        ShowLittleStages(true);
        MoveHost(s_hostBetweenTheTwo);
        foreach (var figure in FiguresFrom(FailTrainees).Concat([FigureAt(First), FigureAt(Second)]))
            figure.Active = false;

        Say(Voice.Host, TwoAreLeftRow, Set2trainees);
    }

    public void Set2trainees()
    {
        var (left, right) = randomposition == 0 ? (First, Second) : (Second, First);
        TwomemberName = $"{Pdu_Rank_Info[left].ShownName}, {Pdu_Rank_Info[right].ShownName}";
        BringOut(left, s_leftStage);
        BringOut(right, s_rightStage);
        audio_controll.cheering(); // beside the sigh for who is passed over
        EndWaiting(lastPlaceWithChair: FailTrainees, forGood: !IsFinal);
        Camera.CutTo(MC_Obj, GroupZoom);
        Say(Voice.Host, $"{text_controll.data[TopTwoRow]} {TwomemberName}!", next_8);
    }

    /// <summary>The last chairs are given: the player's trainee has one now, or is seen to take the blow.</summary>
    void EndWaiting(int lastPlaceWithChair, bool forGood)
    {
        suspense.Race(false);
        if (PlaceOfEntrant > lastPlaceWithChair)
            insets.PassOver(forGood);
        else
            insets.Close();
    }

    void BringOut(int place, Vector2 spot)
    {
        var figure = FigureAt(place);
        figure.At = spot;
        figure.Active = true;
        Movement.Jump(figure);
    }

    public void next_8()
    {
        insets.Close();
        Say(Voice.Host, HowDoYouFeelRow, next_9);
    }

    public void next_9()
    {
        Interview(TalkRandom1, NervesRows);
        Next(next_10);
    }

    public void next_10()
    {
        Interview(TalkRandom2, NervesRows);
        Next(next_11);
    }

    /// <summary>A close-up of somebody who says one of three lines.</summary>
    void Interview(int place, int firstRow)
    {
        Camera.CutTo(FigureAt(place), CloseZoom);
        Caption.Say(Voice.Of(Pdu_Rank_Info[place]), firstRow + Dice.Int(0, RowsToChoose));
    }

    public void next_11()
    {
        Camera.CutTo(MC_Obj, GroupZoom);
        DrumRoll(true);
        suspense.Race(Pdu_Rank_Info[First].IsEntrant || Pdu_Rank_Info[Second].IsEntrant);
        Caption.Say(Voice.Host, FirstPlaceRow);
        Then(next_12, ShortLineSeconds);
    }

    /// <summary>The hall goes dark, and search lights wander over it.</summary>
    void DrumRoll(bool on)
    {
        search_lights.Active = on;
        if (on)
            audio_controll.award_drum();
        else
            audio_controll.title_sound();
    }

    public void next_12()
    {
        DrumRoll(false);
        suspense.Race(false);
        Camera.Wide();
        Seat(First);
        crown.Active = true;
        Say(Voice.Host, Pdu_Rank_Info[First].IsEntrant ? Rank0_Name + "!!!" : Rank0_Name, next_13);
    }

    public void next_13()
    {
        Seat(Second);
        Caption.Say(Voice.Host, $"{Joins.Place(Second + 1)} {Rank1_Name}");
        Then(next_14, ShortLineSeconds);
    }

    public void next_14()
    {
        tears.Active = true;
        Rank1_Tears = Cry(FigureAt(First));
        Interview(First, WinnersRows);
        Then(next_15, ShortLineSeconds);
    }

    Node Cry(Node figure)
    {
        var drops = Templates.Place("Prefab/tears", Head[Array.IndexOf(Trainee_Obj, figure)]);
        drops.At = s_eyes;
        return drops;
    }

    public void next_15()
    {
        tears.Active = false;
        Interview(Second, SecondsRows);
        Then(next_16, ShortLineSeconds);
    }

    public void next_16()
    {
        Camera.Wide();
        ShowLittleStages(false);
        audio_controll.yeah();
        Caption.Say(Voice.Host, _plan.CongratulationRow);
        if (IsFinal)
            Then(next_rank7_0, ShortLineSeconds);
        else
            Next(next_17);
    }

    void ShowLittleStages(bool shown)
    {
        foreach (var stage in littleStage)
            stage.Active = shown;
    }

    void MoveHost(Vector2 place)
    {
        Movement.Glide(host_spot, s_originOnTheFloor, WalkSeconds);
        Movement.Glide(MC_Obj, place, WalkSeconds);
    }

    // ---------------------------------------------------------------- the end

    public void next_17() => Say(Voice.Host, NotTheEndRow, next_18);

    public void next_18()
    {
        var winner = Pdu_Rank_Info[First];
        Camera.CutTo(FigureAt(First), GroupZoom);
        Say(Voice.Of(winner), text_controll.data[ThanksRow] + (winner.IsEntrant ? "!!" : ""), next_19);
    }

    public void next_19()
    {
        Camera.Wide();
        Relax();
        Say(Voice.Of(Pdu_Rank_Info[First]), PromiseRow, TheEnd);
    }

    public void TheEnd()
    {
        Cancel(FadeIn);
        Fade("FadeOut");
        Then(InstantOrderChart, FadeSeconds);
    }

    public void InstantOrderChart() => HandOver("Pdu_OrderChart");
}
