namespace Lumora;

/// <summary>A teacher gets better by one level: lessons teach more, and tire more.</summary>
public static partial class Job_offer_controller
{
    const float PointsPerLevel = .05f;

    public static void Train(Studio studio)
    {
        studio.LessonLevel++;
        studio.LessonPoints += PointsPerLevel;
        SetTeacherImage();
    }

    public static void SetTeacherImage() => Main_controll.OFFICE_OBj?.Get<set_teacher>()?.SetTeacherImg();
}
