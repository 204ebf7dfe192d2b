namespace Lumora;

/// <summary>
/// A step of the tutorial. All of them stand in <see cref="StepTable"/>; numbers without one are passed.
/// </summary>
/// <param name="Taps">
/// What the player taps, one thing after the other: the method it calls or its name, "a|b" being either of them.
/// "Next" is the button beside the line; without any the step goes on by itself.
/// </param>
/// <param name="Highlight">A template that lies over the first thing.</param>
/// <param name="Back">
/// The tab on which the things are, for who has wandered off, or what has to be there before them; of "a|b" the first one
/// that is in reach.
/// </param>
/// <param name="Lacks">True: what that brings has been taken back, so it comes first.</param>
/// <param name="Bright">Nothing is dimmed.</param>
/// <param name="Slim">Only the words, since everything else is to be seen.</param>
/// <param name="Height">Where the guide rather stands.</param>
/// <param name="After">A panel that has to be closed first. Until then the guide is silent.</param>
/// <param name="Passes">True: there is nothing to do.</param>
/// <param name="Prepare">Makes the game ready for it.</param>
/// <param name="Seconds">It goes on by itself after so long; 0: never.</param>
/// <param name="WordsFor">The guide falls silent after so long; 0: never.</param>
public sealed record Step(
    int Number,
    string Taps = "",
    string Highlight = "",
    string Back = "",
    Func<bool>? Lacks = null,
    bool Bright = false,
    bool Slim = false,
    float Height = GuideHeight.Usual,
    string After = "",
    Func<bool>? Passes = null,
    Action? Prepare = null,
    float Seconds = 0,
    float WordsFor = 0
)
{
    /// <summary>A step's line is this row plus its number; that of 3 is the welcome's.</summary>
    const int RowsBegin = 1095;
    const int WelcomeRow = 1098;

    /// <summary>All steps by their numbers.</summary>
    static readonly SortedDictionary<int, Step> s_steps = new(StepTable.All().ToDictionary(step => step.Number));

    /// <summary>In their order, with those that are passed when there is nothing to do.</summary>
    public static IEnumerable<Step> All => s_steps.Values;

    /// <summary>For each thing to tap, the names that it may have.</summary>
    public readonly string[][] Things =
    [
        .. Taps.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(thing => thing.Split('|')),
    ];

    public readonly string[] WayBack = Back.Split('|', StringSplitOptions.RemoveEmptyEntries);

    public bool WaitsForNext => Taps == "Next";

    /// <summary>What the guide says.</summary>
    public string Row => $"{(Number == GuideStep.Welcome ? WelcomeRow : RowsBegin + Number)}";

    /// <summary>The step of this number, or the next one that has something to do.</summary>
    public static Step From(int number) =>
        All.FirstOrDefault(step => step.Number >= number && step.Passes?.Invoke() != true) ?? s_steps[GuideStep.Last];
}
