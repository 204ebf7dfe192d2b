/*
 * Holds the table of measurements and the one measure that runs in the bench's own process. A row
 * carries its measure as a delegate, so building the table times nothing; the program picks rows
 * by name, calls Measure and compares the result with Most. Dancers sets up a scene of figures and
 * labels, then times a frame of the whole scene against a floor that draws the same figures and
 * labels directly on the same canvas.
 */
using System.Diagnostics;
using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Tools;

/// <summary>
/// One line of the table. A measure gives the value and its floor; without a floor the value itself has a limit.
/// </summary>
sealed record Row(string Name, string What, string Unit, double Most, Func<(double Value, double Floor)> Measure)
{
    /// <summary>The name of another row that it is measured with as well.</summary>
    public string? AlsoOf { get; init; }

    /// <summary>
    /// The case of letters counts. One name can pick several rows: "panel" gives the row of that
    /// name and those of the plays that set AlsoOf to it.
    /// </summary>
    public bool IsCalled(string name) => name == Name || name == AlsoOf;
}

static class Rows
{
    /// <summary>
    /// Most is a ratio where the measure gives a floor above zero, otherwise an amount in Unit:
    /// "start" may take 3 times its floor, while "memory" may take 250 MB. Building this array
    /// lists the play files and reads them for panel rows. Width and Height are constants, so a job
    /// that uses them doesn't set this off.
    /// </summary>
    public static readonly Row[] All =
    [
        new("figures", "a frame with 300 dancing figures and 100 labels", "ms", 1.3, Dancers),
        new("start", "from the command to the game's first picture", "ms", 3, Running.Start),
        new("panel", "longest frame while the largest panel opens", "ms", 33, Running.Panel),
        new("compiled", "the same while the runtime still compiles it", "ms", 33, Running.FirstPanel),
        new("list", "a frame while 145 trainees go by", "ms", 16.7, Running.List),
        new("first", "a first start, everybody and everything in the store", "ms", 3, FirstStart.Measure),
        new("memory", "memory on the main screen", "MB", 250, Running.Memory),
        new("still", "garbage of a frame that is not redrawn", "KB", 0, Running.Still),
        new("moving", "garbage of a frame of the moving main screen", "KB", 64, Running.Moving),
        new("rest", "processor time of a window in which nothing moves", "ms/s", .1, Resting.Measure),
        new("career", "memory on the main screen after 60 months", "MB", 1.25, LongSession.Memory),
        new("career", "its number of objects", "", 1.25, LongSession.Objects),
        .. Feature.AllRows,
    ];

    // ---------------------------------------------------------------- helpers

    /// <summary>The pixels that are drawn.</summary>
    public const int Width = 540;
    public const int Height = 1168;

    /// <summary>An empty scene with a device and a store of its own.</summary>
    static void Begin()
    {
        Templates.Controllers.Add(typeof(Game).Assembly);
        Device.Now = new TestDevice();
        Store.Open(null);
        Scene.Clear();
        // A fixed seed, so that the dice fall the same way in each run.
        Dice.Seed(1);
    }

    static double Time(Action what)
    {
        var from = Stopwatch.GetTimestamp();
        what();
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }

    /// <summary>
    /// The best of several turns, both in the same moments: what other programs do meanwhile disturbs neither.
    /// </summary>
    static (double, double) Best(int turns, Action value, Action floor)
    {
        double a = double.MaxValue,
            b = double.MaxValue;
        for (var i = 0; i < turns; i++)
        {
            b = Math.Min(b, Time(floor));
            a = Math.Min(a, Time(value));
        }
        // Each is the least of its own times, so the two may come from different turns.
        return (a, b);
    }

    // ---------------------------------------------------------------- figures

    static (double, double) Dancers()
    {
        const int people = 300,
            labels = 100;
        string[] moves =
        [
            "schedule/Animation/sche_idol_7",
            "schedule/Animation/sche_idol_11",
            "schedule/Animation/sche_idol_12",
            "schedule/Animation/sche_idol_13",
        ];
        Begin();
        var texts = Enumerable
            .Range(0, labels)
            .Select(i => Texts.Get(i.ToString()) is { Length: > 0 } t ? t : "Lumora " + i)
            .ToArray();
        (float X, float Y) Spot(int i) => (i % 20 * 84 - 800, i / 20 * 220 - 1700);
        // Spot puts twenty in a row, 84 apart, with 220 between rows: figure 0 stands at (-800,
        // -1700) and figure 299 at (796, 1380). There are 152 persons to go round, so figure 152
        // is person 0 again. Floor has to repeat the same places, persons, moves and height, or
        // the ratio compares different work.
        for (var i = 0; i < people; i++)
        {
            var n = Scene.Root.Add(new Node("idol/" + i) { At = new(Spot(i).X, Spot(i).Y) });
            n.Person.Who = (i % 152).ToString();
            n.Person.Tall = 320;
            n.Animation = moves[i % 4];
        }
        // Four labels to a row, from (-630, -1700) for the first to (630, 1660) for the last. The
        // text is escaped because it stands in an XML attribute.
        var panel =
            "<panel size=\"1733 3750\">"
            + string.Concat(
                texts.Select(
                    (t, i) =>
                        $"<label size=\"400 60\" at=\"{i % 4 * 420 - 630} {i / 4 * 140 - 1700}\" text=\"{System.Security.SecurityElement.Escape(t)}\"/>"
                )
            )
            + "</panel>";
        Scene.Root.Add(Templates.Make(Templates.Parse(panel, "bench")));
        Scene.Settle();

        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        var c = surface.Canvas;
        c.Scale(Width / Scene.Width);
        c.Translate(Scene.Width / 2, Scene.Height / 2);
        void Frame()
        {
            Scene.Advance(1 / 60f);
            c.Clear(SKColors.White);
            Painter.Draw(c, Scene.Root);
        }
        // One frame is drawn with Exact on before any timing, and the timed frames run with it
        // off.
        Pictures.Exact = true;
        Frame();
        Pictures.Exact = false;

        // Persons, moves and set text are looked up beforehand, so that Floor's time holds little
        // but the drawing.
        var figures = Enumerable
            .Range(0, people)
            .Select(i => Figures.Of(Figures.Wardrobe.Person((i % 152).ToString())!))
            .ToArray();
        var dances = moves.Select(m => Figures.Moves[m]).ToArray();
        var style = Styles.Words["body"];
        var blocks = texts.Select(t => Letters.Set(t, style.Size, style.Line, 400, 60)).ToArray();
        var time = 1f;
        void Floor()
        {
            time += 1 / 60f;
            c.Clear(SKColors.White);
            for (var i = 0; i < people; i++)
                figures[i].Draw(c, Spot(i).X, -Spot(i).Y, 320 / Figure.Tall, dances[i % 4].At(time));
            for (var i = 0; i < labels; i++)
            {
                // The label's place with y turned round, as the canvas counts downwards. The box
                // reaches 200 and 30 to either side of it, which is the label's size of 400 by 60:
                // label 0 goes from (-830, 1670) to (-430, 1730).
                float x = i % 4 * 420 - 630,
                    y = -(i / 4 * 140 - 1700);
                Letters.Draw(c, blocks[i], style, style.Colour, new(x - 200, y - 30, x + 200, y + 30), 'l');
            }
        }
        return Best(40, Frame, Floor);
    }
}
