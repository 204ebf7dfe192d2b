namespace Lumora.Stage;

/// <summary>What a play wants to have timed in the lines that follow.</summary>
public enum Timing
{
    Nothing,

    /// <summary>The usual and the slow frames of a screen.</summary>
    Frames,

    /// <summary>The longest frame while something opens or is settled.</summary>
    Panel,
}

public sealed partial class Play
{
    const string MeasureForm = "measure frames [\"LIST\"], measure panel or measure end";

    /// <summary>Told of every "measure" line, with the list to scroll meanwhile. Only the bench listens.</summary>
    public static Action<Timing, Scroll?>? Measures { get; set; }

    static void Measure(string what, string? list)
    {
        var timing = what switch
        {
            "frames" => Timing.Frames,
            "panel" when list == null => Timing.Panel,
            "end" when list == null => Timing.Nothing,
            _ => throw new PlayFailed("it is written: " + MeasureForm),
        };
        var scroll = list == null ? null : ListAround(list);
        Measures?.Invoke(timing, scroll);
    }

    static Scroll ListAround(string name)
    {
        var node = Object(name) ?? throw new PlayFailed("there is no " + name);
        return node.Get<Scroll>()
            ?? node.Above<Scroll>()
            ?? throw new PlayFailed(name + " is no list and lies in none");
    }
}
