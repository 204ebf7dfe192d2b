using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>A play could not go on, or found something else than it expected.</summary>
public sealed class PlayFailed(string what) : Exception(what);

/// <summary>
/// Plays the game as a player would, without a window and on a clock of its own: Play.Start().Tap("ok_btn").Wait(3.2f).
/// What acts is followed by two frames. Objects go by their name or by the controller's field that holds them:
/// "dummy[1]".
/// </summary>
public sealed partial class Play
{
    /// <summary>The title and the maker's logo before it; the words on the title that want to be tapped.</summary>
    const string Title = "MAIN",
        Logo = "COMPANY_LOGO",
        Enterer = "Plz_t";
    const float Frame = 1 / 60f;

    /// <summary>Called after every frame, for a window that looks on.</summary>
    public static Action? Seen;

    /// <summary>
    /// Milliseconds of work in the longest frame, or for the longest tap; not while a progress bar is shown.
    /// </summary>
    internal static double Busiest;

    static readonly List<string> s_heard = [];

    static Play() => Sound.Started += clip => s_heard.Add(clip);

    // ---------------------------------------------------------------- the program begins and ends

    /// <summary>
    /// Everything as in a program that has just been started; the device, its files and the scripted draws stay.
    /// </summary>
    public static void Anew()
    {
        foreach (var a in Templates.Controllers)
            SharedFields.Note(a);
        Scene.Clear();
        SharedFields.Reset();
        Texts.Language = 2;
        Log.Anew();
        s_heard.Clear();
        foreach (var s in Sound.All)
        {
            s.Clip = null;
            s.Pitch = s.Volume = 1;
            s.Mute = false;
            s.IsOn = true;
        }
    }

    /// <summary>Boots the game up to the title's first frame, or for so many seconds.</summary>
    public static Play Start(float seconds = -1)
    {
        var play = new Play();
        if (App.IsRunning)
            play.Quit();
        s_heard.Clear();
        App.Start();
        var end = Scene.Time + (seconds < 0 ? 60 : seconds) - 1e-4;
        while (Scene.Time < end && (seconds >= 0 || Scene.Find(Title) == null || Scene.Find(Logo) != null))
            Step();
        if (seconds < 0 && Scene.Time >= end)
            throw new PlayFailed("the title did not come within a minute");
        return play;
    }

    /// <summary>Taps the title and waits for the main screen.</summary>
    public Play Enter()
    {
        Tap(Scene.Find(Title + "/" + Enterer) != null ? Title + "/" + Enterer : Title);
        for (var n = 0; Scene.Find(Title) != null; n++)
        {
            if (n > 1800)
                throw new PlayFailed("the title did not go within half a minute");
            Step();
        }
        return this;
    }

    /// <summary>Closes the game and says yes to the question whether to leave.</summary>
    public Play Quit()
    {
        if (!App.IsRunning)
            return this;
        s_heard.Clear();
        for (var questions = 0; !App.Quit(); questions++)
        {
            Frames(2);
            if (!App.IsRunning)
                return this;
            var yes = Panels
                .Top?.Node.Family()
                .FirstOrDefault(n =>
                    n.Shown && n.Tapped?.Method.Name.Contains("ok", StringComparison.OrdinalIgnoreCase) == true
                );
            if (yes == null || questions > 5)
                throw new PlayFailed(
                    $"the game does not close; on top is {(Panels.TopName == "" ? "nothing" : Panels.TopName)}"
                );
            Press(yes);
            Frames(2);
            if (!App.IsRunning)
                return this;
        }
        Left();
        return this;
    }

    /// <summary>Ends the game without a warning, as a power cut would: what is only in memory is lost.</summary>
    public static void Kill()
    {
        App.ForgetListeners();
        Store.Seal(); // nothing writes while the scene is taken away
        Left();
    }

    /// <summary>The program has ended; the player's folder is there for what comes next.</summary>
    static void Left()
    {
        App.End();
        Anew();
        Store.Open(Device.Now.Files.Folder);
    }

    // ---------------------------------------------------------------- time

    static void Step()
    {
        if (!App.IsRunning)
            throw new PlayFailed("the game is not running");
        Timed(static () => App.Frame(Frame));
        Seen?.Invoke();
        if (Device.Now is TestDevice { HasQuit: true } d)
        {
            d.HasQuit = false;
            Left();
        }
    }

    /// <summary>
    /// Asking the system how long a thread has worked takes longer than most frames, so it is done seldom.
    /// </summary>
    static readonly TimeSpan s_shortWhile = TimeSpan.FromMilliseconds(2);

    static long s_askedAt;
    static double s_worked;

    internal static void Timed(Action work)
    {
        if (Stopwatch.GetElapsedTime(s_askedAt) > s_shortWhile)
        {
            s_worked = Roam.Worked();
            s_askedAt = Stopwatch.GetTimestamp();
        }

        var began = Stopwatch.GetTimestamp();
        work();
        if (Stopwatch.GetElapsedTime(began) > s_shortWhile && !Panels.IsOpen(Panels.Progress))
            Busiest = Math.Max(Busiest, Roam.Worked() - s_worked);
    }

    static void Frames(int count)
    {
        for (var i = 0; i < count && App.IsRunning; i++)
            Step();
    }

    /// <summary>Lets time pass, also while the game is closed.</summary>
    public Play Wait(float seconds)
    {
        for (var end = Scene.Time + seconds - 1e-4; Scene.Time < end; )
            if (App.IsRunning)
                Step();
            else
                Scene.Advance(Frame);
        return this;
    }

    /// <summary>Waits until an object is seen, for what takes a time that chance decides.</summary>
    public Play Await(string name)
    {
        const float LookSeconds = .5f;
        const float MostSeconds = 600;

        for (var end = Scene.Time + MostSeconds; IsHidden(name); Wait(LookSeconds))
        {
            if (Scene.Time > end)
                throw new PlayFailed($"it did not come within {MostSeconds} seconds; on top is \"{Panels.TopName}\"");
        }

        return this;
    }

    // ---------------------------------------------------------------- what a player does

    Play Act(Action what, Component? owner = null)
    {
        s_heard.Clear();
        Scene.Run(what, owner);
        Frames(2);
        return this;
    }

    /// <summary>Places a template on the main panel.</summary>
    public Play Open(string template)
    {
        if (!App.IsRunning)
            throw new PlayFailed("the game is not running");
        if (!Templates.Has(template))
            throw new PlayFailed("there is no template " + template);
        return Act(() => Templates.Place(template, "Main_panel"));
    }

    /// <summary>The back key.</summary>
    public Play Back() => Act(App.Back);

    /// <summary>The Enter key.</summary>
    public Play Confirm() => Act(App.Enter);

    /// <summary>A tap at the object's place, once it is there and nothing covers it.</summary>
    public Play Tap(string name)
    {
        var n = Reach(name);
        s_heard.Clear();
        Press(n);
        Frames(2);
        return this;
    }

    /// <summary>Replaces what stands in a field.</summary>
    public Play Type(string name, string text)
    {
        var n = Reach(name);
        var entry =
            n.Get<Entry>()
            ?? n.Below<Entry>().FirstOrDefault()
            ?? n.Above<Entry>()
            ?? throw new PlayFailed($"{name} is no field to type in");
        return Act(() =>
        {
            entry.Focus();
            Entry.Key(EntryKey.All);
            Entry.Type(text);
        });
    }

    /// <summary>Waits up to a second until an object can be touched, and scrolls it into view.</summary>
    Node Reach(string name)
    {
        for (var n = 0; ; n++)
        {
            var node = Object(name);
            var why = "is hidden";
            if (node != null && IsSeen(node) && Reaches(node, out why))
                return node;
            if (n == 60)
                throw new PlayFailed(node == null ? "there is no " + name : $"{name} {why}");
            Step();
        }
    }

    /// <summary>Scrolls it into view. False: a tap at its place would not reach it.</summary>
    internal static bool Reaches(Node node, out string why)
    {
        Scroll.Show(node);
        var at = Middle(node);
        var hit = Touch.At(at.X, at.Y);
        var isOutside = MathF.Abs(at.X) > Scene.Width / 2 || MathF.Abs(at.Y) > Scene.Height / 2;
        if (hit != null)
            why = "is covered by " + Called(hit) + Owner(hit);
        else if (isOutside)
            why = $"lies outside the screen at {at.X:0} {at.Y:0}";
        else
            why = "is nothing to tap";

        return hit != null && (hit.IsIn(node) || node.IsIn(hit));
    }

    /// <summary>The panel it belongs to.</summary>
    static string Owner(Node n)
    {
        for (var p = n.Parent; p != null; p = p.Parent)
            if (p.Name.EndsWith("(Clone)"))
                return " of " + p.Name;
        return "";
    }

    /// <summary>Its middle on the canvas; a thing without a size is where its first sized part is.</summary>
    static Vector2 Middle(Node n)
    {
        if (n.Size == default)
            n = n.Family().FirstOrDefault(p => p.Shown && p.Size != default) ?? n;
        var b = n.Box;
        return Vector2.Transform(new(b.MidX, -b.MidY), n.Matrix);
    }

    internal static void Press(Node n)
    {
        var at = Middle(n);
        Timed(() => Touch.Tap(at.X, at.Y));
    }

    /// <summary>Draws the screen into a PNG file.</summary>
    public Play Shot(string file)
    {
        const int width = 540,
            height = 1168;
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var exact = Pictures.Exact;
        Pictures.Exact = true; // everybody is there at once
        try
        {
            App.Draw(surface.Canvas, width, height);
        }
        finally
        {
            Pictures.Exact = exact;
        }
        using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllBytes(file, data.ToArray());
        return this;
    }
}
