namespace Lumora;

/// <summary>
/// What was said on a stage, so that the same words don't come again while others have hardly been heard. That is for
/// the eye alone: what was drawn stands.
/// </summary>
public static class Heard
{
    static readonly Dictionary<string, int> s_lastTime = [];
    static int s_times;

    /// <summary>These words, or those of their like that were not heard for the longest time.</summary>
    public static string Vary(string drawn, IReadOnlyList<string> alike)
    {
        var words = IsFresh(drawn, alike) ? drawn : alike.MinBy(LastTime)!;
        s_lastTime[words] = ++s_times;
        return words;
    }

    /// <summary>Most of the others have come since.</summary>
    static bool IsFresh(string drawn, IReadOnlyList<string> alike) =>
        alike.Contains(drawn)
        && (LastTime(drawn) == 0 || alike.Count(words => LastTime(words) > LastTime(drawn)) > alike.Count / 2);

    static int LastTime(string words) => s_lastTime.GetValueOrDefault(words);
}
