namespace Lumora;

/// <summary>The last screen of a game that a backup has replaced. The next start is the backup's.</summary>
public class FirebaseManager : Component
{
    const float Seconds = 3;

    public static void ShowRestartNoticeAndQuit()
    {
        Scene.Root.Clear();
        Templates.Place("Prefab/RESTART", Scene.Root);
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, back: null, holds: true, Panels.Progress);
        audio_controll.success();
        After(Seconds, Device.Now.Quit);
    }
}
