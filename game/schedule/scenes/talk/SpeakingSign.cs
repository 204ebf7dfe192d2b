namespace Lumora;

/// <summary>Stands over the head of a member for as long as the newest bubble is hers.</summary>
public class SpeakingSign : Component
{
    const float Life = 3.2f;

    protected override void FirstFrame() => After(Life, Node.Remove);
}
