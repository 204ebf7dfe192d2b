/*
 * Works on both sides of a job. In the bench's process, the measures start jobs through Job and
 * pick their numbers by name; in the started process, Do runs the job named by the first word, and
 * the numbers go back over standard output. Six measures share the results of the "main" job in
 * s_main, while Start runs jobs of its own against a saved game. In MainScreen the order of steps
 * matters, since each leaves the scene as the next one needs it.
 */
using System.Diagnostics;
using Lumora.Desktop;
using SkiaSharp;

namespace Lumora.Tools;

/// <summary>
/// The running game, each time in a process of its own: how soon it is there, how much memory it takes, what a frame
/// throws away and how long the longest takes while the largest panel opens.
/// </summary>
static class Running
{
    public const string FullestGame = "tests/plays/foundation/00-full.play";

    /// <summary>
    /// The first row that asks for a number waits for all five runs; later rows read the same
    /// results.
    /// </summary>
    static readonly Lazy<Dictionary<string, double>> s_main = new(() => Job.Best(turns: 5, "main"));

    /// <summary>
    /// Each frame of an opening panel counts with its best time, so that only its own work is measured.
    /// </summary>
    static (double, double) Longest(string what) =>
        (s_main.Value.Where(n => n.Key.StartsWith(what)).Max(n => n.Value), 0);

    /// <summary>
    /// Reads "opening0" to "opening59". If frame 3 takes 9, 7, 8, 7 and 10 ms in the five runs, it
    /// counts with 7, and the result is the largest of sixty such times. The floor of 0 makes the
    /// limit one in milliseconds.
    /// </summary>
    public static (double, double) Panel() => Longest("opening");

    public static (double, double) FirstPanel() => Longest("compiling");

    public static (double, double) List() => (s_main.Value["list"], 0);

    public static (double, double) Memory() => (s_main.Value["memory"], 0);

    public static (double, double) Still() => (s_main.Value["still"], 0);

    public static (double, double) Moving() => (s_main.Value["moving"], 0);

    /// <summary>From the command to the first picture of the game, and of a window that only shows one icon.</summary>
    public static (double, double) Start()
    {
        var folder = Directory.CreateTempSubdirectory("lumora-bench-").FullName;
        var (game, icon) = (double.MaxValue, double.MaxValue);
        try
        {
            // Has to come before the turns, as both jobs below are given the folder that it fills.
            Job.Ask("fill", folder);
            for (var i = 0; i < 7; i++)
            {
                icon = Math.Min(icon, Job.Ask("icon", folder)[Job.Seen]);
                game = Math.Min(game, Job.Ask("game", folder)[Job.Seen]);
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
        return (game, icon);
    }

    // ---------------------------------------------------------------- in a process of its own

    public static void Do(string[] job)
    {
        Log.Written = _ => { };
        switch (job[0])
        {
            // The floor of "start": a process and a window like those of the game, but without its
            // boot.
            case "icon":
                Device.Now = new DesktopDevice(job[1]);
                Scene.Root.Add(new Node { Sprite = "icon_12" });
                Show();
                break;
            case "game":
                Device.Now = new DesktopDevice(job[1]);
                App.Boot = Game.Boot;
                Game.Prepare();
                // The game boots on another thread while this one opens the window, so the two
                // overlap and the slower one decides the time.
                var boot = Task.Run(App.Start);
                Show(boot);
                App.End();
                break;
            case "fill": // somebody has played the tutorial and founded a group
                Device.Now = new DesktopDevice(job[1]);
                App.Boot = Game.Boot;
                App.Start();
                foreach (
                    var (key, value) in new[]
                    {
                        ("Tutorial_N", 1),
                        ("MadeFirstGroup", 2),
                        ("NumOfGroups", 1),
                        ("Group_N_limit", 1),
                        ("NumofIdols_0", 3),
                    }
                )
                    Store.Set(key, value);
                // Three members to match NumofIdols_0, with the numbers 20, 21 and 22 kept as
                // text.
                for (var i = 0; i < 3; i++)
                    Store.Set("Idol_Member_Numbers_0_" + i, (20 + i).ToString());
                App.End();
                break;
            case "main":
                Job.AfterPlay(Job.Source(FullestGame), MainScreen);
                break;
            case "screen":
                FrameTimer.Run(job[1]);
                break;
            case "career":
                LongSession.Run();
                break;
            case "rest":
                Resting.Run();
                break;
        }
    }

    /// <summary>
    /// The failure ends this process with code 1, which makes Ask throw in the process that waits
    /// for it.
    /// </summary>
    public static Window OpenWindow() =>
        Window.CanOpen ? new Window(Device.Now.Files) : throw new JobFailed("no window can be opened");

    static void Show(Task? boot = null)
    {
        using var window = OpenWindow();
        // Also throws here if the boot has failed, so that no picture is reported.
        boot?.Wait();
        while (window.Drawn == 0)
            window.Step();
        // Said before the window is disposed of at the end of the method, so that closing it isn't
        // part of the time.
        Console.WriteLine(Job.Seen);
    }

    /// <summary>The main screen of the fullest game.</summary>
    static void MainScreen()
    {
        Play.Start().Enter();
        using var surface = SKSurface.Create(new SKImageInfo(Rows.Width, Rows.Height));
        var c = surface.Canvas;
        // Milliseconds of one frame; drawing is part of it when the scene asks for it. The sleeps
        // between frames lie outside.
        double Frame()
        {
            var from = Stopwatch.GetTimestamp();
            App.Frame(1 / 60f);
            if (Scene.Redraw)
                App.Draw(c, Rows.Width, Rows.Height);
            return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
        }
        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
            {
                Frame();
                Thread.Sleep(4);
            }
        }
        // Reading and drawing that happen once are to be over before garbage and memory are
        // measured. The last 60 frames come after the wait, so that they can take in what it
        // brought.
        Templates.ReadAhead();
        Frames(120);
        Figures.Wait();
        Frames(60);

        // Counts this thread's allocations and leaves out those of the workers. 9,830,400 bytes
        // over the 300 frames would be told as 32 KB a frame.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 300; i++)
            Frame();
        Job.Tell("moving", (GC.GetAllocatedBytesForCurrentThread() - before) / 300.0 / 1024);
        using (var process = Process.GetCurrentProcess())
            Job.Tell("memory", process.WorkingSet64 / 1048576.0);

        // Looked for after memory is told and before Open's clock starts, because the search loads
        // every template under Prefab.
        var largest = Largest();
        Node Open(string what)
        {
            var from = Stopwatch.GetTimestamp();
            var panel = Templates.Place(largest, "Main_panel");
            var placed = Stopwatch.GetElapsedTime(from).TotalMilliseconds;
            for (var i = 0; i < 60; i++)
            {
                // Placing the panel counts towards its first frame: 12 ms of placing and a frame
                // of 9 tell 21 for number 0, and later numbers are the frame alone.
                Job.Tell(what + i, Frame() + placed);
                placed = 0;
                Thread.Sleep(4);
            }
            return panel;
        }
        Open("compiling").Remove();
        // Both budgets are kept aside, held at zero for 180 frames, at least 2.8 seconds with the
        // sleeps, and put back before the second opening is timed.
        var (people, pictures) = (Figures.Budget, Pictures.Budget);
        Figures.Budget = Pictures.Budget = 0;
        for (var i = 0; i < 180; i++)
        {
            Frame();
            Thread.Sleep(16);
        } // nobody in it is printed any more
        (Figures.Budget, Pictures.Budget) = (people, pictures);
        Open("opening");

        // Comes before the scene is cleared, since it needs Main_panel with the panel just opened
        // still in it.
        Job.Tell("list", Trainees(Frame));

        Scene.Clear();
        Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    "<panel size=\"1733 3750\" fill=\"white\"><label text=\"Lumora\"/><button style=\"primary\" row=\"103\"/></panel>",
                    "bench"
                )
            )
        );
        Frames(60);
        before = GC.GetAllocatedBytesForCurrentThread();
        var still = 0;
        for (var i = 0; i < 300; i++)
        {
            App.Frame(1 / 60f);
            if (!Scene.Redraw)
                still++;
        }
        // A single frame that asks for a redraw spoils the run: it tells 1e9, far above the limit
        // of 0. Job.Best keeps the least of five runs, so one quiet run is enough to replace it.
        Job.Tell("still", still < 300 ? 1e9 : (GC.GetAllocatedBytesForCurrentThread() - before) / 300.0 / 1024);
    }

    /// <summary>A usual frame while a list of as many trainees as there can be goes by.</summary>
    static double Trainees(Func<double> frame)
    {
        for (var i = 0; i < 145; i++)
            Store.Set("Trainee_Numbers_" + i, i.ToString());
        Store.Set("NumofTrainees", 145);
        // Removes the last child of Main_panel, which counts on the panel of the "opening" step
        // having been left there.
        Scene.Find("Main_panel")!.Children[^1].Remove();
        Scene.Run(() => Main_controll.Open("Prefab/MANAGE"));
        Scene.Run(Scene.Get<manage_controll>()!.btn_trainee_P);
        for (var i = 0; i < 30; i++)
            frame();
        var list = Scene.Find("scroll_list")!.Above<Scroll>()!;
        var frames = new List<double>();
        for (var i = 0; i < 400; i++)
        {
            // Goes on by 30 each frame and starts over at 9000: frame 299 is at 8970, frame 300 at
            // 0 again.
            list.Position = new(0, i * 30 % 9000);
            frames.Add(frame());
        }
        frames.Sort();
        // The upper of the two middle times of 400, which a few slow frames hardly move.
        return frames[200];
    }

    /// <summary>The panel with the most objects.</summary>
    static string Largest()
    {
        // Counts an object and all that is inside it: one with two empty children gives 3.
        static int Count(Proto p) => 1 + p.Inside.Sum(Count);
        return Resources.Paths(".xml").Where(p => p.StartsWith("Prefab/")).MaxBy(p => Count(Templates.Load(p)))!;
    }
}
