namespace Lumora;

/// <summary>Puts a teacher into each studio of the building.</summary>
public class set_teacher : Component
{
    /// <summary>So long after its room a teacher comes.</summary>
    const float Delay = .5f;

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

    public void Instan_Prac_teacher() => Hire(Studio.Dance);

    public void Instan_Reco_teacher() => Hire(Studio.Vocal);

    public void Instan_Vera_teacher() => Hire(Studio.Variety);

    public void Instan_Act_teacher() => Hire(Studio.Acting);

    public void Instan_Write_teacher() => Hire(Studio.Lyrics);

    public void Instan_Comp_teacher() => Hire(Studio.Composing);

    public void Instan_Prac_T_Invoke() => After(Delay, Instan_Prac_teacher);

    public void Instan_Reco_T_Invoke() => After(Delay, Instan_Reco_teacher);

    public void Instan_Vera_T_Invoke() => After(Delay, Instan_Vera_teacher);

    public void Instan_Act_T_Invoke() => After(Delay, Instan_Act_teacher);

    public void Instan_Write_T_Invoke() => After(Delay, Instan_Write_teacher);

    public void Instan_Comp_T_Invoke() => After(Delay, Instan_Comp_teacher);
}
