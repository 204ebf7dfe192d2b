namespace Lumora;

/// <summary>Sits on the head of whoever speaks, until the next bubble comes.</summary>
public class SpeakingSign : Component
{
    const float Life = 3.2f;

    /// <summary>A speaker who is not on the stage gets none.</summary>
    public static void Show(Node? figure)
    {
        if (figure != null)
            Templates.Place("schedule/prefab/speaking", figure).Y += figure.Person.Tall - figure.Size.Y;
    }

    protected override void FirstFrame() => After(Life, Node.Remove);
}
