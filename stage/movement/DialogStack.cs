namespace Lumora.Stage;

/// <summary>
/// Of dialogs that lie over each other only the front one shows what sticks out of it: its title, its close button and
/// who looks over its edge. That is for the eye alone.
/// </summary>
static class DialogStack
{
    /// <summary>What a title stands on.</summary>
    static readonly HashSet<string?> s_titlePictures = ["ui/title_pill", "ui/ribbon"];

    const string Kind = "beneath";
    const float FadeSeconds = .16f;

    static readonly List<Node> s_shown = [];
    static readonly HashSet<Node> s_beneath = [];
    static bool s_changed;

    public static void Appears(Node dialog, bool shown)
    {
        s_changed = true;
        s_shown.Remove(dialog);
        s_beneath.Remove(dialog); // but while it fades away, its title stays hidden
        if (!shown)
            return;

        s_shown.Add(dialog);
        ShowTrimmings(dialog);
    }

    /// <summary>Once a frame, since whoever opens a dialog may still move it behind another one.</summary>
    public static void Follow()
    {
        if (!s_changed)
            return;

        s_changed = false;
        var titled = s_shown.FindAll(dialog => Trimmings(dialog).Any(part => s_titlePictures.Contains(part.Sprite)));
        foreach (var dialog in titled)
        {
            if (titled.Exists(other => other.IsOver(dialog)))
                Cover(dialog);
            else
                Uncover(dialog);
        }
    }

    public static void Clear()
    {
        s_shown.Clear();
        s_beneath.Clear();
    }

    static IEnumerable<Node> Trimmings(Node dialog) => dialog.Children.Where(child => child.Proto?["free"] != null);

    static void Cover(Node dialog)
    {
        if (!s_beneath.Add(dialog))
            return;

        foreach (var part in Trimmings(dialog))
            Movement.Start(part, Kind, FadeSeconds, static (sway, t) => sway.Alpha *= 1 - t).Stays = true;
    }

    static void Uncover(Node dialog)
    {
        if (s_beneath.Remove(dialog))
            ShowTrimmings(dialog);
    }

    static void ShowTrimmings(Node dialog)
    {
        foreach (var part in Trimmings(dialog))
            Movement.Stop(part, Kind);
    }
}
