namespace Lumora;

/// <summary>One performance: hello, a song or a dance, two verdicts.</summary>
public partial class pdu_cameratest
{
    const string Lessons = "Character/Char_Animation/Train_Me_Anim";
    const int FirstDance = 11,
        LastDance = 13;

    const int PleasedRow = 1938,
        WillSingRow = 1939,
        WillDanceRow = 1940,
        StepDownRow = 1979;

    const int VerdictsOfAGrade = 3;
    const int Song = 0;
    const int Dance = 1;
    const float PortraitZoom = 1.5f;

    static readonly Sayings s_hellos = new(1924, Count: 14);

    /// <summary>The first of the verdicts on each grade, from S to F.</summary>
    static readonly int[] s_songVerdicts = [1958, 1955, 1952, 1949, 1946, 1943];
    static readonly int[] s_danceVerdicts = [1975, 1972, 1969, 1966, 1963, 1961];

    /// <summary>How many performances are over, and how many of them were others'.</summary>
    int Seq_int,
        OtherTrainee;

    Contestant? _performer;

    /// <summary>What the performer does: <see cref="Song"/> or <see cref="Dance"/>.</summary>
    int prepared_random;

    /// <summary>It holds the performer's figure, and makes it talk.</summary>
    Node speaker;

    Node trainee_obj,
        clo,
        Head,
        Name_t,
        notes,
        select_panel,
        btn_skip;

    Contestant Performer => _performer ?? Entrant;

    /// <summary>The performer's grade from before the test, and name.</summary>
    int test => Performer.Grade;
    string test_name => Performer.ShownName;

    bool Dances => prepared_random == Dance;

    void Move(string animation)
    {
        speaker.Animation = null;
        trainee_obj.Animation = animation;
    }

    void Enter(Contestant performer)
    {
        _performer = performer;
        ShowFigure.SetContestantHead(Head, performer);
        trainee_obj.Find("entrant_mark")!.Active = performer.IsEntrant;
        trainee_obj.Person.Face = null;
        trainee_obj.Active = true;
        Name_t.Text = performer.ShownName;
        speaker.Parent!.Active = true;
    }

    void Introduce(Action then)
    {
        trainee_obj.Animation = null;
        speaker.Animation = "broadcasting/speaker";
        Camera.CutTo(trainee_obj, PortraitZoom);

        var hello = $"{s_hellos.DrawWords()} {test_name}{text_controll.data[PleasedRow]}";
        Say(Voice.Of(Performer), hello, then);
    }

    void Perform()
    {
        Camera.Wide();
        notes.Active = true;
        if (Dances)
            Move(ShowDraws.Move(ShowDraws.Between(FirstDance, LastDance)));
        else
            Sing();
    }

    void Sing()
    {
        Move(Lessons);
        trainee_obj.PlayState("idol_sing");
    }

    void Verdict(Voice judge, Action then)
    {
        var first = (Dances ? s_danceVerdicts : s_songVerdicts)[ShowGrade.Row(test)];
        Explain(judge, first + Dice.Int(0, VerdictsOfAGrade), then);
    }

    // ---------------------------------------------------------------- the steps of anybody

    public void talk_box_7()
    {
        Caption.Hide();
        jury.GiveWord(null);
        Camera.Wide();

        var isEntrantsTurn = Seq_int == me_int || OtherTrainee >= randomTrainee.Count;
        Enter(isEntrantsTurn ? Entrant : randomTrainee[OtherTrainee++]);
        Move(ShowDraws.Gesture());
        audio_controll.woop();
        Next(isEntrantsTurn ? talk_box_14 : talk_box_8);
    }

    public void talk_box_8() => Introduce(then: talk_box_9);

    public void talk_box_9()
    {
        prepared_random = ShowDraws.Between(Song, Dance);
        Say(Voice.Of(Performer), Dances ? WillDanceRow : WillSingRow, then: talk_box_10);
    }

    public void talk_box_10()
    {
        Caption.Hide();
        Perform();
        Next(talk_box_11);
    }

    public void talk_box_11() => Verdict(Voice.FirstJudge, then: talk_box_12);

    /// <summary>The second verdict is seen on the face of the one who gets it.</summary>
    public void talk_box_12()
    {
        btn_skip.Active |= Performer.IsEntrant;
        Verdict(Voice.Presenter, then: talk_box_13);

        var assessment = Assessment.Of(test);
        notes.Active = false;
        Move(assessment.Move);
        trainee_obj.Person.Face = assessment.Face;
        Camera.CutTo(trainee_obj, PortraitZoom);
    }

    public void talk_box_13()
    {
        Seq_int++;
        speaker.Parent!.Active = false;
        Explain(Voice.SecondJudge, StepDownRow, then: Seq_int <= randomTrainee.Count ? talk_box_7 : final_text);
    }

    // ---------------------------------------------------------------- the entrant's turn

    public void talk_box_14()
    {
        Caption.Hide();
        Enter(Entrant);
        Move(ShowDraws.Gesture());
        audio_controll.cheering();
        Next(talk_box_15);
    }

    public void talk_box_15() => Introduce(then: talk_box_16);

    public void talk_box_16()
    {
        Halt();
        Caption.Hide();
        Camera.Wide();
        Sing();
        select_panel.Active = true;
        audio_controll.notifi();
    }

    public void btn_vocal() => Choose(Stat.Sing);

    public void btn_dace() => Choose(Stat.Dance);

    void Choose(Stat ability)
    {
        audio_controll.btn_1();
        select_panel.Active = false;
        prepared_random = ability == Stat.Dance ? Dance : Song;
        RankUP = ability == _strength;

        Enter(Entrant);
        Perform();
        Say(Voice.Of(Entrant), Dances ? WillDanceRow : WillSingRow, then: talk_box_11);
        SetResultRank();
    }
}
