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
}
