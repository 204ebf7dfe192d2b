namespace Lumora;

/// <summary>What <see cref="Lesson"/> knows and this class does, under a name for each room.</summary>
public partial class training_controll
{
    // ---------------------------------------------------------------- seconds of a lesson

    public static float PracTrain_time
    {
        get => Lesson.Dance.Seconds;
        set => Lesson.Dance.Seconds = value;
    }

    public static float RecoTrain_time
    {
        get => Lesson.Vocal.Seconds;
        set => Lesson.Vocal.Seconds = value;
    }

    public static float VeraTrain_time
    {
        get => Lesson.Variety.Seconds;
        set => Lesson.Variety.Seconds = value;
    }

    public static float ActTrain_time
    {
        get => Lesson.Acting.Seconds;
        set => Lesson.Acting.Seconds = value;
    }

    public static float WriteTrain_time
    {
        get => Lesson.Lyrics.Seconds;
        set => Lesson.Lyrics.Seconds = value;
    }

    public static float CompTrain_time
    {
        get => Lesson.Composing.Seconds;
        set => Lesson.Composing.Seconds = value;
    }

    // ---------------------------------------------------------------- the teachers' points and levels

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
