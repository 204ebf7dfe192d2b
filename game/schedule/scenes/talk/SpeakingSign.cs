namespace Lumora;

/// <summary>Stands beside the head of whoever speaks, until the next bubble comes.</summary>
public class SpeakingSign : Component
{
    const float Life = 3.2f;

    /// <summary>From here on it stands on the speaker's other side.</summary>
    const float NearLeftEdge = -620;

    /// <summary>A speaker who is not on the stage gets none.</summary>
    public static void Show(Node? figure)
    {
        if (figure == null)
            return;

        var sign = Templates.Place("schedule/prefab/speaking", figure);
        if (figure.Screen.X < NearLeftEdge)
            sign.X = -sign.X;
    }

    protected override void FirstFrame() => After(Life, Node.Remove);
}
