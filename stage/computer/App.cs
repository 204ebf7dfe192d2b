using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Stands between the game and what shows it: a window, a play, the gallery. Those start it, give it frames, the back
/// key and the news that it is hidden or closed; the game says how its scene is built and what has to be done in time.
/// </summary>
public static class App
{
    static readonly SKPaint s_ground = new();

    /// <summary>
    /// Builds the first scene; set by the game. Here it also joins the events below, which the end forgets.
    /// </summary>
    public static Action? Boot { get; set; }

    /// <summary>True: hidden, minimised or put aside. False: back again.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The last moment to save what is only in memory.</summary>
    public static event Action? Ending;

    /// <summary>
    /// Asked when the player closes the window. False keeps it open: the game shows a question, whose yes calls
    /// Device.Now.Quit().
    /// </summary>
    public static Func<bool>? Closing { get; set; }

    /// <summary>What the back key does; null: it closes what is open on top.</summary>
    public static Action? BackKey { get; set; }

    /// <summary>The game has been booted and not closed yet.</summary>
    public static bool IsRunning { get; private set; }
    public static bool IsPaused { get; private set; }

    /// <summary>Opens the player's store and boots the game on it.</summary>
    public static void Start()
    {
        if (IsRunning)
            End();
        Store.Open(Device.Now.Files.Folder);
        IsRunning = true;
        ForgetListeners();
        Scene.Clear();
        if (Boot != null)
            Scene.Run(Boot);
    }

    /// <summary>One frame of the game.</summary>
    public static void Frame(float seconds)
    {
        Scene.Advance(seconds);
    }

    /// <summary>Draws the whole canvas into this many pixels.</summary>
    public static void Draw(SKCanvas canvas, int width, int height)
    {
        s_ground.Color = Scene.Background.Bytes;
        canvas.Save();
        canvas.DrawRect(0, 0, width, height, s_ground);
        canvas.Scale(width / Scene.Width, height / Scene.Height);
        canvas.Translate(Scene.Width / 2, Scene.Height / 2);
        Scene.Redraw = false;
        Painter.Draw(canvas, Scene.Root);
        if (Painter.Moves)
            Scene.Redraw = true;
        canvas.Restore();
    }

    /// <summary>The back key. It clicks like the button that it stands for.</summary>
    public static void Back()
    {
        if ((BackKey ?? Panels.Top?.Back) is not { } back)
            return;

        var (panel, soundsBefore) = (Panels.Top, Sound.Starts);
        Scene.Run(back);
        if (Panels.Top != panel && Sound.Starts == soundsBefore)
            Sound.Click();
    }

    /// <summary>
    /// What the game wants tapped next, while it leads the player by the hand; null: nothing in particular.
    /// </summary>
    public static Func<Node?>? Leads { get; set; }

    /// <summary>The Enter key: a field is done, or else the button that stands out is tapped.</summary>
    public static void Enter()
    {
        if (Entry.Now != null)
            Entry.Key(EntryKey.Done);
        else if ((Leads?.Invoke() ?? Touch.Outstanding()) is { } button && Touch.At(button) == button)
            Touch.Tap(button.Screen.X, button.Screen.Y);
    }

    /// <summary>The space bar, while no field has the keyboard.</summary>
    public static void Space()
    {
        if (Panels.Top?.Node.Get<IHearsSpace>() is { } panel)
            Scene.Run(panel.Space);
    }

    /// <summary>The window is hidden, and everything is saved; or it is back again.</summary>
    public static void Pause(bool on)
    {
        if (on == IsPaused || !IsRunning)
            return;
        IsPaused = on;
        Scene.Run(() => Paused?.Invoke(on));
        if (on)
            Store.Flush();
    }

    /// <summary>
    /// The player closes the window. True: the game has ended and everything is saved. False: it asks a question first.
    /// </summary>
    public static bool Quit()
    {
        var may = true;
        if (IsRunning && Closing is { } ask)
            Scene.Run(() => may = ask());
        if (may)
            End();
        return may;
    }

    /// <summary>Ends the game without a question: saves, closes the store and takes the scene away.</summary>
    public static void End()
    {
        if (IsRunning)
        {
            Scene.Run(() => Ending?.Invoke());
            Scene.Clear();
            Store.Close();
            foreach (var sound in Sound.All)
                sound.Clip = null;
        }
        IsRunning = IsPaused = false;
        ForgetListeners();
    }

    internal static void ForgetListeners()
    {
        Paused = null;
        Ending = null;
        Closing = null;
        BackKey = null;
        Leads = null;
    }
}

/// <summary>The controller of a panel that answers to the space bar while it is on top.</summary>
public interface IHearsSpace
{
    void Space();
}
