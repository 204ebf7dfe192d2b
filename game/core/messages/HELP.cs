namespace Lumora;

/// <summary>Help for the three planners.</summary>
public class HELP : Component
{
    public const int ForAlbum = 0;
    public const int ForSchedule = 1;
    public const int ForConcert = 2;

    const int ForAnythingElse = 3;

    /// <summary>What the next popup helps with.</summary>
    public static int Help_N;

    Node Icon;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, Exit_btn);
        SetInfo();
    }

    void SetInfo() => Icon.Sprite = "ui/help_" + Math.Clamp(Help_N, ForAlbum, ForAnythingElse);

    public void Exit_btn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
