namespace Lumora;

/// <summary>The teacher of a studio, who looks better with every tenth level.</summary>
public partial class TeacherImage : Component
{
    const int LevelsPerLook = 10;
    const int LastLook = 9;

    /// <summary>Over the head while an idol waits for a lesson.</summary>
    public Node Icon_obj;

    Node figure;

    protected override void Created() => SetImage();

    public void SetImage()
    {
        if (Studio.Lessons.FirstOrDefault(studio => Node.Name == studio.Name + "_teacher") is not { } studio)
            return;

        var look = Math.Min(LastLook, studio.TeacherLevel / LevelsPerLook);
        figure.Person.Who = $"teacher/{studio.Name.ToLowerInvariant()}/{look}";
    }
}
