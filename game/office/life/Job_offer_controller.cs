namespace Lumora;

/// <summary>A teacher gets better by one level: lessons teach more, and tire more.</summary>
public static class Job_offer_controller
{
    const float PointsPerLevel = .05f;

    public static void Train(Studio studio)
    {
        studio.LessonLevel++;
        studio.LessonPoints += PointsPerLevel;
        SetTeacherImage();
    }

    public static void DanceTrainer() => Train(Studio.Dance);

    public static void VocalTrainer() => Train(Studio.Vocal);

    public static void VarietyTrainer() => Train(Studio.Variety);

    public static void ActTrainer() => Train(Studio.Acting);

    public static void WriteTrainer() => Train(Studio.Lyrics);

    public static void CompTrainer() => Train(Studio.Composing);

    public static void SetTeacherImage() => Main_controll.OFFICE_OBj?.Get<set_teacher>()?.SetTeacherImg();
}
