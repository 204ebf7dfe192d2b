using System.Diagnostics;
using System.Runtime;
using Lumora.Career;
using SkiaSharp;

namespace Lumora.Tools;

/// <summary>
/// What sixty months in one sitting leave behind: the main screen after the last of them, and after the first. The
/// player is that of the career's test.
/// </summary>
static class LongSession
{
    const int Months = 60;

    /// <summary>Every screen is drawn, so that its pictures are made, but only one frame in so many.</summary>
    const int FramesToADrawing = 240;

    /// <summary>So many frames in a row are all drawn, so that the main screen has its own pictures.</summary>
    const int SettlingFrames = 600;
    const double BytesInAMegabyte = 1024 * 1024;

    static readonly Lazy<Dictionary<string, double>> s_told = new(() => Job.Ask("career"));

    public static (double Value, double Floor) Memory() => LastAndFirst("memory");

    public static (double Value, double Floor) Objects() => LastAndFirst("objects");

    /// <summary>The job.</summary>
    public static void Run()
    {
        App.Boot = Game.Boot;
        Templates.Controllers.Add(typeof(Game).Assembly);
        Play.Alone(log: null, PlayAllMonths);
    }

    static (double, double) LastAndFirst(string what) => (s_told.Value["last-" + what], s_told.Value["first-" + what]);

    static void PlayAllMonths()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Rows.Width, Rows.Height));
        Play.Seen = () =>
        {
            if (Scene.Frame % FramesToADrawing == 0)
                App.Draw(surface.Canvas, Rows.Width, Rows.Height);
        };

        var player = new Player { TakesBreaks = false };
        player.PlayTutorial();
        player.PlayMonth();
        Tell("first", player, surface);
        while (player.MonthsPlayed < Months)
            player.PlayMonth();

        Tell("last", player, surface);
    }

    static void Tell(string when, Player player, SKSurface surface)
    {
        // What the month has shown is kept for a while; that is no leak. Nor is what stands in for the main screen's own
        // pictures until these are drawn.
        Settle(surface);
        var stale = Scene.Frame + Pictures.StaleFrames;
        while (Scene.Frame < stale)
            player.Answers.CloseEverything();

        Settle(surface);
        Figures.Wait();
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        NativeHeap.GiveBack();

        using var process = Process.GetCurrentProcess();
        Job.Tell(when + "-memory", process.WorkingSet64 / BytesInAMegabyte);
        Job.Tell(when + "-objects", Scene.Root.Family().Count());
    }

    static void Settle(SKSurface surface)
    {
        for (var frame = 0; frame < SettlingFrames; frame++)
        {
            App.Frame(1 / 60f);
            App.Draw(surface.Canvas, Rows.Width, Rows.Height);
        }
    }
}
