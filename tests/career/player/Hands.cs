namespace Lumora.Career;

/// <summary>
/// All that the player can do to the game: tap, type, press the back key and wait. A button goes by the method that it
/// calls, so it is found wherever a screen puts it.
/// </summary>
sealed class Hands(Play play)
{
    /// <summary>Seconds between two looks at the screen.</summary>
    public const float Glance = .5f;

    const float AfterATap = .3f;
    const float UsualPatience = 20;

    /// <summary>Deals with whatever has come in the way; false when nothing has.</summary>
    public Func<bool> ClearTheWay { get; set; } = () => false;

    /// <summary>The buttons on show that call one of these methods, covered or not.</summary>
    public static IEnumerable<Node> Buttons(Node within, params string[] methods) =>
        within
            .Family()
            .Where(node => node.Tapped is { } tap && methods.Contains(tap.Method.Name))
            .Where(node => node.CanTap && Play.IsSeen(node));

    public static bool Sees(string method) => Buttons(Scene.Root, method).Any();

    /// <summary>Taps the first of these that can be reached right now.</summary>
    public bool TryTap(params string[] methods) => methods.Any(method => TryTap(Buttons(Scene.Root, method)));

    public bool TryTap(IEnumerable<Node> buttons)
    {
        if (buttons.FirstOrDefault(button => Play.Reaches(button, out _)) is not { } reached)
            return false;

        Play.Press(reached);
        Wait(AfterATap);
        return true;
    }

    /// <summary>Taps these one after the other, each as soon as it can be reached.</summary>
    public void Tap(params string[] methods)
    {
        foreach (var method in methods)
            Until(() => TryTap(method), "a button for " + method);
    }

    /// <summary>Taps one of many alike by its name, like a card.</summary>
    public void TapObject(string name) =>
        Until(() => Play.Object(name) is { } node && Play.IsSeen(node) && TryTap([node]), name);

    /// <summary>Fills the field that can be reached.</summary>
    public void Type(string text) => Until(() => TryType(text), "a field to type in");

    /// <summary>Snatches what floats by, without a pause.</summary>
    public static void Snatch(params string[] methods)
    {
        foreach (var pickup in Buttons(Scene.Root, methods).ToArray())
        {
            if (pickup.Shown && Play.Reaches(pickup, out _))
                Play.Press(pickup);
        }
    }

    public void Back() => play.Back().Wait(AfterATap);

    public void Wait(float seconds) => play.Wait(seconds);

    /// <summary>Waits for something, and answers what pops up meanwhile.</summary>
    public void Until(Func<bool> hasCome, string what, float patience = UsualPatience)
    {
        for (var waited = 0f; !hasCome(); waited += Glance)
        {
            if (waited > patience)
                throw Stuck("waited in vain for " + what);
            if (!ClearTheWay())
                Wait(Glance);
        }
    }

    /// <summary>Tells where the player stands, and what could be tapped there.</summary>
    public static PlayFailed Stuck(string why)
    {
        var panels = string.Join(" > ", Panels.All.Select(panel => panel.Name));
        var buttons = Scene
            .Root.Family()
            .Where(node => node.Tapped != null && Play.IsSeen(node) && Play.Reaches(node, out _))
            .Select(node => $"{node.Name}:{node.Tapped!.Method.Name}");
        return new($"year {Company.Year}, month {Company.Month}: {why}\nopen: {panels}\n{string.Join(' ', buttons)}");
    }

    bool TryType(string text)
    {
        var fields = Scene.Root.Family().Where(node => node.Get<Entry>() != null && Play.IsSeen(node));
        if (!TryTap(fields))
            return false;

        Entry.Key(EntryKey.All);
        Entry.Type(text);
        Wait(AfterATap);
        return true;
    }
}
