namespace Lumora;

/// <summary>A step of the tutorial. <see cref="StepTable"/> has them in their order.</summary>
/// <param name="Taps">
/// What the player taps, one thing after the other: the method it calls or its name, "a|b" being either of them.
/// "Next" is the button beside the line; without any the step goes on by itself.
/// </param>
/// <param name="Highlight">A template that lies over the first thing.</param>
/// <param name="Light">What else is bright.</param>
/// <param name="Back">The tab on which the things are, for who has wandered off, or what has to be there before them.</param>
/// <param name="Bright">Nothing is dimmed.</param>
/// <param name="Slim">Only the words, since everything else is to be seen.</param>
/// <param name="Height">Where the guide rather stands.</param>
/// <param name="After">A panel that the step before has opened. The guide is silent until it has been closed.</param>
/// <param name="Suits">Of several things of one name, which the player is to tap; any of them without it.</param>
/// <param name="Passes">True: there is nothing to do, or not any more.</param>
/// <param name="No">The tap that declines it. The tutorial takes that for an answer.</param>
/// <param name="Prepare">Makes the game ready for it.</param>
/// <param name="Seconds">It goes on by itself after so long; 0: never.</param>
/// <param name="WordsFor">The guide falls silent after so long; 0: never.</param>
public sealed record Step(
    int Number,
    string Taps = "",
    string Highlight = "",
    string Light = "",
    string Back = "",
    bool Bright = false,
    bool Slim = false,
    float Height = GuideHeight.Usual,
    string After = "",
    Func<Node, bool>? Suits = null,
    Func<bool>? Passes = null,
    string No = "",
    Action? Prepare = null,
    float Seconds = 0,
    float WordsFor = 0
)
{
    public const int FirstShow = 65;
    public const int Farewell = 111;
    public const int Last = 113;

    /// <summary>A step's line is this row plus its number; only the welcome has a row of its own.</summary>
    const int RowsBegin = 1095;
    const int WelcomeRow = 1098;

    /// <summary>In the order in which they are told.</summary>
    static readonly List<Step> s_all = [.. StepTable.All()];

    public static IReadOnlyList<Step> All => s_all;

    /// <summary>For each thing to tap, the names that it may have.</summary>
    public readonly string[][] Things =
    [
        .. Taps.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(thing => thing.Split('|')),
    ];

    public readonly string[] WayBack = Back.Split('|', StringSplitOptions.RemoveEmptyEntries);

    public bool WaitsForNext => Taps == "Next";

    /// <summary>What the guide says.</summary>
    public string Row => $"{(Number == 0 ? WelcomeRow : RowsBegin + Number)}";

    public bool IsOver => Passes?.Invoke() == true;

    /// <summary>The step of this number, or the next one that has something to do.</summary>
    public static Step From(int number) => All.Skip(PlaceOf(number)).First(step => !step.IsOver);

    /// <summary>The number after this one in the order of the steps.</summary>
    public static int Following(int number)
    {
        var place = PlaceOf(number);
        return All[place].Number == number && number != Last ? All[place + 1].Number : number + 1;
    }

    /// <summary>The place in the order. A number that no step has stands for the next higher one.</summary>
    public static int PlaceOf(int number)
    {
        var known = All.Where(step => step.Number >= number).MinBy(step => step.Number) ?? All[^1];
        return s_all.IndexOf(known);
    }
}
