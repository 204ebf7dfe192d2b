namespace Lumora.Stage;

/// <summary>
/// Of dialogs that lie over each other only the front one shows what sticks out of it: its title, its close button and
/// who looks over its edge. Of several that come without a tap in between, like the news at the end of a month, only the
/// front one is seen at all. That is for the eye alone.
/// </summary>
static class DialogStack
{
    /// <summary>What a title stands on.</summary>
    static readonly HashSet<string?> s_titlePictures = ["ui/title_pill", "ui/ribbon"];

    const string Kind = "beneath";
    const float FadeSeconds = .16f;

    /// <summary>With the number of the tap before it came.</summary>
    static readonly Dictionary<Node, long> s_shown = [];

    /// <summary>What has faded of each dialog that lies beneath another one.</summary>
    static readonly Dictionary<Node, List<Node>> s_faded = [];
    static bool s_changed;

    public static void Appears(Node dialog, bool shown)
    {
        s_changed = true;
        s_shown.Remove(dialog);
        if (shown)
            s_shown[dialog] = Touch.Taps;
        else
            Fade(dialog, []);
    }

    /// <summary>Once a frame, since whoever opens a dialog may still move it behind another one.</summary>
    public static void Follow()
    {
        if (!s_changed)
            return;

        s_changed = false;
        var titled = s_shown
            .Keys.Where(dialog => Trimmings(dialog).Any(part => s_titlePictures.Contains(part.Sprite)))
            .ToList();
        foreach (var dialog in titled)
            Fade(dialog, Hidden(dialog, titled.FindAll(other => other.IsOver(dialog))));
    }

    public static void Clear()
    {
        s_shown.Clear();
        s_faded.Clear();
    }

    static List<Node> Hidden(Node dialog, List<Node> above)
    {
        if (above.Count == 0)
            return [];

        var popup = Popup(dialog);
        var cameTogether = above.Exists(other => s_shown[other] == s_shown[dialog] && !other.IsIn(popup));
        return cameTogether ? [popup, .. Trimmings(dialog)] : [.. Trimmings(dialog)];
    }

    /// <summary>With the veil behind it, where it has one of its own.</summary>
    static Node Popup(Node dialog) =>
        dialog.Parent is { } parent && parent.Children.Any(child => child.Proto?.Habit?.Opens == "veil")
            ? parent
            : dialog;

    static IEnumerable<Node> Trimmings(Node dialog) => dialog.Children.Where(child => child.Proto?["free"] != null);

    static void Fade(Node dialog, List<Node> parts)
    {
        var before = s_faded.GetValueOrDefault(dialog, []);
        foreach (var part in before.Except(parts))
            Movement.Stop(part, Kind);

        foreach (var part in parts.Except(before))
            Movement.Start(part, Kind, FadeSeconds, static (sway, t) => sway.Alpha *= 1 - t).Stays = true;

        if (parts.Count > 0)
            s_faded[dialog] = parts;
        else
            s_faded.Remove(dialog);
    }
}
