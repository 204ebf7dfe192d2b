using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// A player who taps at random, like a curious child: rather what is new than what is known. Errors, slow frames,
/// numbers that ran over, books that are wrong and places without a way home are told with the taps that led there.
/// </summary>
public sealed partial class Roam
{
    /// <summary>
    /// Milliseconds of work in one frame; acts without anything new before the way home is tried; acts to find it.
    /// </summary>
    const double Slow = 250;
    const int Patience = 300,
        Way = 200;

    /// <summary>Drawing finds faults too, but takes long: a known screen is drawn more seldom than a new one.</summary>
    const int ActsToANewDrawing = 2,
        ActsToADrawing = 40;

    /// <summary>Once in so many acts the game is killed.</summary>
    const int ActsToAKill = 400;

    /// <summary>
    /// Once in so many it looks on for minutes, or no month, sale or bench would ever come to its end.
    /// </summary>
    const int ActsToAPause = 150,
        LongestPause = 400;

    /// <summary>Asked after every act: what the game itself finds wrong with its store.</summary>
    public static Func<IEnumerable<string>>? Audit { get; set; }

    readonly Random _random;
    readonly Play _play = new();
    readonly Action<string> _tell;
    readonly HashSet<string> _told = [],
        _screens = [];
    readonly Dictionary<string, int> _tapped = [];
    readonly Queue<string> _last = new();
    readonly SKSurface _paper = SKSurface.Create(new SKImageInfo(135, 292));
    int _errors,
        _idle,
        _acts;

    Roam(int seed, Action<string> tell)
    {
        _random = new(seed);
        _tell = tell;
    }

    /// <summary>
    /// Plays for so many minutes of the game, from the beginning or from the end of a play. Gives how many things went
    /// wrong.
    /// </summary>
    public static int Run(int seed, double minutes, string? file, Action<string> tell, Action<string>? log = null)
    {
        var wrong = 0;
        void Tell(string what)
        {
            wrong++;
            tell(what);
        }
        void Begin()
        {
            Dice.Forget();
            Dice.Seed(seed);
            var roam = new Roam(seed, what => Tell($"seed {seed}: {what}"));
            roam.Go(Scene.Time + minutes * 60);
            tell(
                $"seed {seed}: {roam._acts} acts, {roam._tapped.Count} things tapped on {roam._screens.Count} screens"
            );
        }
        if (file == null)
            Play.Alone(log, Begin);
        else
            foreach (
                var w in Play.Run(
                    file,
                    log,
                    before =>
                    {
                        if (before.Count == 0)
                            Begin();
                    }
                )
            )
                Tell(w);
        return wrong;
    }

    void Go(double end)
    {
        _errors = Log.Errors;
        while (Scene.Time < end)
        {
            if (!App.IsRunning)
            {
                Note("start");
                Play.Start();
                Play.Busiest = _idle = 0;
            }
            Act();
            Look(++_acts % 50 == 0);
            if (_idle > Patience && !GoHome())
            {
                Tell("there is no way home");
                Note("kill");
                Play.Kill();
            }
        }
    }

    // ---------------------------------------------------------------- what it does

    void Act()
    {
        if (_random.Next(ActsToAKill) == 0)
        {
            Note("kill");
            Play.Kill();
            return;
        }

        switch (_random.Next(100))
        {
            case var _ when _random.Next(ActsToAPause) == 0:
                Wait(_random.Next(LongestPause));
                break;
            case < 5:
                Back();
                break;
            case < 12:
                Wait(Math.Round(_random.NextDouble() * _random.NextDouble() * 20, 1));
                break;
            case < 18:
                Drag();
                break;
            case < 20:
            {
                var (x, y) = Anywhere();
                Note($"a tap at {x:0} {y:0}");
                Touch.Tap(x, y);
                break;
            }
            default:
                if (Pick() is { } n)
                    Tap(n);
                else
                    _play.Wait(1);
                break;
        }
        if (App.IsRunning)
            _play.Wait(_random.Next(2, 20) / 60f);
    }

    (float X, float Y) Anywhere() =>
        ((_random.NextSingle() - .5f) * Scene.Width, (_random.NextSingle() - .5f) * Scene.Height);

    void Wait(double seconds)
    {
        Note("wait " + seconds);
        _play.Wait((float)seconds);
    }

    void Back()
    {
        Note("back");
        Play.Timed(App.Back);
    }

    void Drag()
    {
        var (x, y) = Anywhere();
        var (a, b) = Anywhere();
        Note($"a finger goes from {x:0} {y:0} to {a:0} {b:0}");
        Touch.Down(7, x, y);
        for (var i = 1; i <= 6 && App.IsRunning; i++)
        {
            Touch.Move(7, x + (a - x) * i / 6, y + (b - y) * i / 6);
            _play.Wait(1 / 60f);
        }
        Touch.Up(7, a, b);
    }

    void Tap(Node n)
    {
        var name = Name(n);
        _tapped[name] = _tapped.GetValueOrDefault(name) + 1;
        var entry = n.Get<Entry>();
        Note($"tap \"{name}\"");
        Play.Press(n);
        if (entry == null || Entry.Now != entry)
            return;
        string[] words =
        [
            "Luna",
            "",
            "ㅋㅋ 별",
            "a/b_c=d:e,f",
            "  ",
            "<b>💜</b>",
            "999999999999999999999",
            new('W', 60),
        ];
        var text = words[_random.Next(words.Length)];
        Note($"type \"{name}\" {Play.Show(text)}");
        Entry.Key(EntryKey.All);
        Entry.Type(text);
        if (_random.Next(2) == 0)
            Entry.Key(EntryKey.Done);
    }

    /// <summary>Something that answers, rather what it has seldom tapped.</summary>
    Node? Pick()
    {
        var answers = Scene.Root.Family().Where(n => (n.Tapped != null || n.Get<Entry>() != null) && Play.IsSeen(n));
        var all = answers
            .Select(n => (Node: n, Weight: 1 / Math.Pow(1 + _tapped.GetValueOrDefault(Name(n)), 1.5)))
            .ToList();
        while (all.Count > 0)
        {
            var point = _random.NextDouble() * all.Sum(a => a.Weight);
            var i = 0;
            while (i < all.Count - 1 && (point -= all[i].Weight) > 0)
                i++;
            if (Play.Reaches(all[i].Node, out _))
                return all[i].Node;
            all.RemoveAt(i);
        }
        return null;
    }

    /// <summary>Its name, or its place below something that has one.</summary>
    static string Name(Node n)
    {
        var way = "";
        while (n.Name == "" && n.Parent != null)
        {
            way = $" > {n.Index}{way}";
            n = n.Parent;
        }
        return n.Name + way;
    }

    void Note(string what)
    {
        _last.Enqueue(what);
        if (_last.Count > 25)
            _last.Dequeue();
    }

    // ---------------------------------------------------------------- what it notices

    static bool IsHome => App.IsRunning && Panels.Top == null;

    /// <summary>
    /// Counts stop at the greatest whole number of 32 bits, and are never billions below zero; money may be.
    /// </summary>
    [GeneratedRegex(
        """
            NaN | ∞ | Infinity | \dE[+-]?\d
            | \d,?147,?483,?648 | 223,?372,?036,?854,?775,?80
            | -\d(,?\d{3}){6} | -\d{1,3}(,?\d{3}){3}(?![\d,]*[G원円])
            """,
        RegexOptions.IgnorePatternWhitespace
    )]
    private static partial Regex Overflow();

    void Look(bool closely)
    {
        if (Play.Busiest > Slow)
            Tell($"a frame or a tap took {Play.Busiest:0} ms");
        Play.Busiest = 0;
        if (!App.IsRunning)
            return;
        var isNew = _screens.Add(Screen);
        if (_acts % (isNew ? ActsToANewDrawing : ActsToADrawing) == 0)
            App.Draw(_paper.Canvas, 135, 292);
        if (Log.Errors != _errors)
            Tell(Log.LastError!.Split('\n')[0], Log.LastError);
        _errors = Log.Errors;
        foreach (var n in Scene.Root.Family())
            if (n.IsLabel && n.Shown && Overflow().IsMatch(n.Text))
                Tell($"{Name(n)} says {Play.Show(n.Text)}");
        foreach (var fault in Audit?.Invoke() ?? [])
            Tell(fault);
        if (closely)
        {
            foreach (var (key, value) in Store.All.Where(entry => RanOver(entry.Value)))
                Tell($"the key {key} is {Play.Show(value)}");
        }

        if (isNew || IsHome)
            _idle = 0;
        else
            _idle++;
    }

    /// <summary>A number that is kept as a text may be money.</summary>
    static bool RanOver(object value) =>
        value is float f && !float.IsFinite(f) || value is string s && s.Length < 40 && Overflow().IsMatch(s + "G");

    /// <summary>What is open, and what can be tapped there.</summary>
    static string Screen
    {
        get
        {
            var buttons = Scene
                .Root.Family()
                .Where(n => n.Tapped != null && n.Name != "" && n.Shown)
                .Select(n => Digits().Replace(n.Name, "0"));
            return string.Join(" > ", Panels.All.Select(o => o.Node.Name))
                + ": "
                + string.Join(' ', buttons.Distinct().Order(StringComparer.Ordinal));
        }
    }

    /// <summary>
    /// Tries to get back to the main screen, or to anything new: with the back key, then with every button in turn.
    /// </summary>
    bool GoHome()
    {
        foreach (var name in _tapped.Keys)
            _tapped[name] = 0;
        _idle = 0;
        var known = _screens.Count;
        for (var i = 0; i < Way; i++)
        {
            if (!App.IsRunning || IsHome || _screens.Count > known)
                return true;
            if (i % 3 == 0)
                Back();
            else if (Pick() is { } n)
                Tap(n);
            if (App.IsRunning)
                _play.Wait(i % 10 == 9 ? 10 : .7f);
            Look(false);
        }
        return false;
    }

    /// <summary>The same trouble is told once.</summary>
    void Tell(string what, string? more = null)
    {
        if (!_told.Add(Digits().Replace(what, "0")))
            return;

        var screen = App.IsRunning ? Screen : "no screen";
        var acts = string.Join("\n          ", _last);
        _tell($"{more ?? what}\n    after {Scene.Time / 60:0.0} minutes, on {screen}\n    last: {acts}");
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();

    // ---------------------------------------------------------------- time

    [StructLayout(LayoutKind.Sequential)]
    struct Timespec
    {
        public nint Seconds,
            Nanoseconds;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out Timespec time);

    /// <summary>
    /// Milliseconds that this thread has worked, whatever else the machine does, and without what the runtime compiled
    /// meanwhile.
    /// </summary>
    internal static double Worked()
    {
        var compiled = JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;
        if (!OperatingSystem.IsLinux())
            return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency - compiled;
        clock_gettime(3, out var t);
        return t.Seconds * 1000.0 + t.Nanoseconds / 1e6 - compiled;
    }
}
