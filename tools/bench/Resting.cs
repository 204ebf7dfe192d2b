using System.Diagnostics;
using Lumora.Desktop;

namespace Lumora.Tools;

/// <summary>
/// The processor time that a real window takes on the company tab, where nothing moves, and on the main screen.
/// </summary>
static class Resting
{
    const int Turns = 2;

    /// <summary>Until pictures are made, a panel has slid in and the runtime has compiled what runs often.</summary>
    static readonly TimeSpan s_settling = TimeSpan.FromSeconds(4);
    static readonly TimeSpan s_watching = TimeSpan.FromSeconds(3);

    /// <summary>Milliseconds of all processors for each second on the clock.</summary>
    public static (double Value, double Floor) Measure()
    {
        var times = Job.Best(Turns, "rest");
        return (times["still"], times["moving"]);
    }

    /// <summary>The job.</summary>
    public static void Run() => Job.AfterPlay(Job.Source(Running.FullestGame), WatchBoth);

    static void WatchBoth()
    {
        Play.Start().Enter();
        using var window = Running.OpenWindow();
        Job.Tell("moving", Watch(window));

        Job.Check(Play.Follow("open \"Prefab/MANAGE\"\nwait 1\ntap btn_company\nexpect shown company_P"));
        Job.Tell("still", Watch(window));
    }

    static double Watch(Window window)
    {
        Show(window, s_settling);
        var before = Environment.CpuUsage.TotalTime;
        var shown = Show(window, s_watching);
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / shown.TotalSeconds;
    }

    static TimeSpan Show(Window window, TimeSpan atLeast)
    {
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed < atLeast)
            window.Step();
        return clock.Elapsed;
    }
}
