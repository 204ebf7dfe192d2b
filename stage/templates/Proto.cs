namespace Lumora.Stage;

/// <summary>
/// One element of a template after the parts of the kit have been filled in. Made once, shared by all its objects.
/// </summary>
public sealed class Proto(string tag, Dictionary<string, string> given, string place)
{
    public readonly string Tag = tag,
        Place = place;
    public readonly Dictionary<string, string> Given = given;
    public readonly List<Proto> Inside = [];

    /// <summary>An attribute; null when it is not there or empty.</summary>
    public string? this[string key] => Given.TryGetValue(key, out var v) && v != "" ? v : null;

    public float Number(string key, float other = 0) => this[key] is { } v ? Sound(() => Float(v), other) : other;

    public float[]? Numbers(string key) =>
        this[key] is { } v
            ? Sound(() => v.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Float).ToArray(), null)
            : null;

    public static float Float(string text) => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>A switch of the template: given, and neither empty nor "0".</summary>
    public bool Is(string key) => Given.TryGetValue(key, out var v) && v is not ("" or "0");

    /// <summary>
    /// The same element while its part is chosen: its attributes on-size, on-sprite and so on take the place of size
    /// and sprite.
    /// </summary>
    public Proto? Chosen { get; private set; }

    /// <summary>The same element while its part is not chosen.</summary>
    public Proto Usual { get; private set; } = null!;

    internal void Complete()
    {
        Usual = this;
        if (!Given.Keys.Any(k => k.StartsWith("on-")))
            return;
        var more = new Dictionary<string, string>(Given);
        foreach (var (k, v) in Given)
            if (k.StartsWith("on-"))
                more[k[3..]] = v;
        Chosen = new(Tag, more, Place) { Usual = this };
        Chosen.Chosen = Chosen;
        Chosen.Inside.AddRange(Inside);
    }

    internal Rules Rules => field ??= Sound(() => new Rules(this), null) ?? Rules.None;
    internal Coat Coat => field ??= Sound(() => new Coat(this), null) ?? Coat.None;
    internal View? View => Templates.Views.TryGetValue(Tag, out var make) ? Sound(() => make(this), null) : null;

    /// <summary>A value that cannot be read is told with its place, and the game goes on without it.</summary>
    T Sound<T>(Func<T> read, T other)
    {
        try
        {
            return read();
        }
        catch (Exception e) when (e is FormatException or ArgumentException or IndexOutOfRangeException)
        {
            Templates.Fault($"{Place}: {e.Message}");
            return other;
        }
    }

    internal Movement.Habit? Habit
    {
        get
        {
            if (!_asked)
            {
                _asked = true;
                _habit = Movement.Habit.Of(this);
            }
            return _habit;
        }
    }
    Movement.Habit? _habit;
    bool _asked;
    internal TextStyle Style => field ??= Styles.Words.GetValueOrDefault(this["style"] ?? "body") ?? TextStyle.Body;
}
