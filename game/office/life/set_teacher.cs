namespace Lumora;

/// <summary>Puts a teacher into each studio of the building.</summary>
public partial class set_teacher : Component
{
    /// <summary>The teachers of the rooms that stand, also while the office is hidden.</summary>
    public static IEnumerable<TeacherImage> Teachers => Studio.Lessons.Select(Of).OfType<TeacherImage>();

    public static TeacherImage? Of(Studio studio) =>
        office_controll.RoomOf(studio)?.Below<TeacherImage>().FirstOrDefault();

    public void Find_Parent()
    {
        foreach (var studio in Studio.Lessons)
            Hire(studio);
    }

    /// <summary>A room that has its teacher, or is not built, gets none.</summary>
    static void Hire(Studio studio)
    {
        var anchor = office_controll.RoomOf(studio)?.Find(studio.Name.ToLowerInvariant() + "_parent");
        if (anchor == null || Of(studio) != null)
            return;

        var teacher = Templates.Make("Character/Teachers/Teacher_AI");
        teacher.Name = studio.Name + "_teacher";
        anchor.Add(teacher);
    }

    /// <summary>Their looks follow their levels.</summary>
    public void SetTeacherImg()
    {
        if (!Node.Shown)
            return;

        foreach (var teacher in Teachers)
            teacher.SetImage();
    }

    protected override void Shown() => SetTeacherImg();
}
