namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class training_controll
{
    public static string Train_SpecialIdol_N => $"{Roster.SpecialIdol}";

    /// <summary>The same, and the drinks go too.</summary>
    public static void DeleteTrainBtn()
    {
        if (!Tutorial_controll.Runs)
            Main_controll.SetFalse_Train_Btn();
    }

    /// <summary>For a figure that carries this controller itself: it practises what its place stands for.</summary>
    public void SetTeacherAnim() =>
        Node.PlayState(
            Node.Parent?.Name switch
            {
                "prac_parent" => "idol_dance",
                "reco_parent" => "idol_sing",
                _ => "defalt_trainAnim",
            }
        );

    public static long Plus_Prac_T_pt
    {
        get => Lesson.Dance.Points;
        set => Lesson.Dance.Points = value;
    }

    public static long Plus_Reco_T_pt
    {
        get => Lesson.Vocal.Points;
        set => Lesson.Vocal.Points = value;
    }

    public static long Plus_Vera_T_pt
    {
        get => Lesson.Variety.Points;
        set => Lesson.Variety.Points = value;
    }

    public static long Plus_Act_T_pt
    {
        get => Lesson.Acting.Points;
        set => Lesson.Acting.Points = value;
    }

    public static long Plus_Write_T_pt
    {
        get => Lesson.Lyrics.Points;
        set => Lesson.Lyrics.Points = value;
    }

    public static long Plus_Comp_T_pt
    {
        get => Lesson.Composing.Points;
        set => Lesson.Composing.Points = value;
    }

    public static float RankTrainingPoint_Prac => Lesson.Dance.Rate;
    public static float RankTrainingPoint_Reco => Lesson.Vocal.Rate;
    public static float RankTrainingPoint_Ent => Lesson.Variety.Rate;
    public static float RankTrainingPoint_Act => Lesson.Acting.Rate;
    public static float RankTrainingPoint_Lyric => Lesson.Lyrics.Rate;
    public static float RankTrainingPoint_Comp => Lesson.Composing.Rate;

    public static string prac_Idol_N => Lesson.Dance.PupilKey;
    public static string reco_Idol_N => Lesson.Vocal.PupilKey;
    public static string vera_Idol_N => Lesson.Variety.PupilKey;
    public static string act_Idol_N => Lesson.Acting.PupilKey;
    public static string write_Idol_N => Lesson.Lyrics.PupilKey;
    public static string comp_Idol_N => Lesson.Composing.PupilKey;

    public static Node? Prac_Idol => Lesson.Dance.Figure?.Node;
    public static Node? Reco_Idol => Lesson.Vocal.Figure?.Node;
    public static Node? Vera_Idol => Lesson.Variety.Figure?.Node;
    public static Node? Act_Idol => Lesson.Acting.Figure?.Node;
    public static Node? Write_Idol => Lesson.Lyrics.Figure?.Node;
    public static Node? Comp_Idol => Lesson.Composing.Figure?.Node;

    public void PracTrain_Start() => Start(Lesson.Dance);

    public void RecoTrain_Start() => Start(Lesson.Vocal);

    public void VeraTrain_Start() => Start(Lesson.Variety);

    public void ActTrain_Start() => Start(Lesson.Acting);

    public void WriteTrain_Start() => Start(Lesson.Lyrics);

    public void CompTrain_Start() => Start(Lesson.Composing);

    public void PracTrain_End() => End(Lesson.Dance);

    public void RecoTrain_End() => End(Lesson.Vocal);

    public void VeraTrain_End() => End(Lesson.Variety);

    public void ActTrain_End() => End(Lesson.Acting);

    public void WriteTrain_End() => End(Lesson.Lyrics);

    public void CompTrain_End() => End(Lesson.Composing);

    public void ForceQuit_Prac() => ForceQuit(Lesson.Dance);

    public void ForceQuit_Reco() => ForceQuit(Lesson.Vocal);

    public void ForceQuit_Vera() => ForceQuit(Lesson.Variety);

    public void ForceQuit_Act() => ForceQuit(Lesson.Acting);

    public void ForceQuit_Lyric() => ForceQuit(Lesson.Lyrics);

    public void ForceQuit_Comp() => ForceQuit(Lesson.Composing);

    public static float Prac_T_pt
    {
        get => Studio.Dance.LessonPoints;
        set => Studio.Dance.LessonPoints = value;
    }

    public static float Reco_T_pt
    {
        get => Studio.Vocal.LessonPoints;
        set => Studio.Vocal.LessonPoints = value;
    }

    public static float Vera_T_pt
    {
        get => Studio.Variety.LessonPoints;
        set => Studio.Variety.LessonPoints = value;
    }

    public static float Act_T_pt
    {
        get => Studio.Acting.LessonPoints;
        set => Studio.Acting.LessonPoints = value;
    }

    public static float Write_T_pt
    {
        get => Studio.Lyrics.LessonPoints;
        set => Studio.Lyrics.LessonPoints = value;
    }

    public static float Comp_T_pt
    {
        get => Studio.Composing.LessonPoints;
        set => Studio.Composing.LessonPoints = value;
    }

    public static int Prac_T_Lv => Studio.Dance.LessonLevel;
    public static int Reco_T_Lv => Studio.Vocal.LessonLevel;
    public static int Vera_T_Lv => Studio.Variety.LessonLevel;
    public static int Act_T_Lv => Studio.Acting.LessonLevel;
    public static int Write_T_Lv => Studio.Lyrics.LessonLevel;
    public static int Comp_T_Lv => Studio.Composing.LessonLevel;
}
