namespace Lumora;

/// <summary>The teacher of a room, who looks better with every tenth level.</summary>
public class TeacherImage : Component
{
    const int LevelsPerLook = 10;
    const int LastLook = 9;

    /// <summary>
    /// From this stage of the building the vocal teacher works at a console; in its first look not yet.
    /// </summary>
    const int ConsoleStage = 3;

    const string HairFolder = "Character/Teachers/teachers_hair/";
    const string ClothesFolder = "Character/Teachers/teachers_clo/";

    /// <summary>The sign of the subject, over the head while an idol is picked.</summary>
    public Node Icon_obj;
    Node Icon,
        figure,
        console,
        t_head,
        t_clo,
        leg1,
        leg2,
        t_clo_obj,
        t_arm1_obj,
        t_arm2_obj;

    /// <summary>Holds the sign over all rooms.</summary>
    Node? Icon_parent;

    Lesson? Lesson => Lesson.At(Node.Parent);

    bool IsAtConsole =>
        Lesson == Lesson.Vocal
        && (Studio.Stage > ConsoleStage || Studio.Stage == ConsoleStage && Studio.Vocal.Look != 1);

    protected override void FirstFrame()
    {
        SetImage();
        MakeIcon_parent();
    }

    protected override void Removed() => Icon_parent?.Remove();

    public void SetImage()
    {
        SetHead();
        SetClo();
        setExtraPose();
    }

    /// <summary>The sign over the head and the legs come with it.</summary>
    public void SetHead()
    {
        if (Lesson is not { } lesson)
            return;

        Icon.Sprite = lesson.Icon;
        t_head.Sprite = HairFolder + PictureOf(lesson.Studio, IsAtConsole ? "th_d" : "th");
        leg1.Sprite = ClothesFolder + PictureOf(lesson.Studio, "leg");
        leg2.Sprite = leg1.Sprite;
    }

    public void SetClo()
    {
        if (Lesson is { } lesson)
            t_clo.Sprite = ClothesFolder + PictureOf(lesson.Studio, "tclo");
    }

    static string PictureOf(Studio room, string part) =>
        $"{room.Name.ToLowerInvariant()}_{part}_{Math.Min(LastLook, room.TeacherLevel / LevelsPerLook)}";

    /// <summary>Behind the console only the head is seen.</summary>
    public void setExtraPose()
    {
        console.Active = IsAtConsole;
        OnlyHeadOn(IsAtConsole);
    }

    public void OnlyHeadOn(bool hidesBody = true)
    {
        Node[] body = [t_clo_obj, t_arm1_obj, t_arm2_obj];
        foreach (var part in body)
            part.Active = !hidesBody;
    }

    public void MakeIcon_parent()
    {
        if (Lesson is not { } lesson || Scene.Find("backgroundImg") is not { } building)
            return;

        Icon_parent = Templates.Place("Character/Teachers/TeacherIconImg_parent", building);
        Icon_parent.Name = "TeacherIconImg_parent_" + lesson.Studio.Name;
        Icon_parent.At = Node.Parent!.At;
        Icon_obj.MoveTo(Icon_parent, keep: true);
    }

    public void Teach(Lesson lesson)
    {
        // Nobody dances behind a console.
        figure.PlayState(IsAtConsole ? "Standing" : lesson.TeacherMove);
        figure.AnimationSpeed = lesson.Pace;
    }

    public void Rest()
    {
        figure.PlayState("Standing");
        figure.AnimationSpeed = 1;
    }

    protected override void Created() => Rest();
}

/// <summary>Holds the sign of a teacher's subject.</summary>
public partial class TeacherIconImg_parent : Component;
