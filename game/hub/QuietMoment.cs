namespace Lumora;

/// <summary>
/// Nothing is open over the main screen, and no finger is busy. Whoever comes uninvited waits for that: the sports day,
/// the merchant, a writer, the news. They come in the order in which they have called, one at a time.
/// </summary>
public static class QuietMoment
{
    const float SecondsBetweenLooks = .25f;

    /// <summary>Whoever tapped so shortly before is on the way to something.</summary>
    const float RestOfHand = 1;

    static readonly List<Action> s_waiting = [];

    public static bool IsNow => Panels.Top == null && !Touch.IsBusy;

    /// <summary>Calls at once if all is quiet, and otherwise later; once, however often it is asked for.</summary>
    public static void Await(Action visit)
    {
        if (s_waiting.Count == 0 && IsNow)
        {
            visit();
            return;
        }

        if (s_waiting.Contains(visit))
            return;

        s_waiting.Add(visit);
        if (s_waiting.Count == 1)
            Scene.After(SecondsBetweenLooks, Look);
    }

    static void Look()
    {
        if (IsNow && Touch.IdleSeconds >= RestOfHand)
        {
            var visit = s_waiting[0];
            s_waiting.RemoveAt(0);
            visit();
        }

        if (s_waiting.Count > 0)
            Scene.After(SecondsBetweenLooks, Look);
    }
}
