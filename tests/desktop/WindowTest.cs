using System.Diagnostics;
using Lumora.Desktop;
using Lumora.Tools;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lumora.Tests;

public unsafe class WindowTest : GameTest
{
    Window? _window;

    Window Open(int width, int height, bool plain = false)
    {
        Device.Files.Write("window.txt", $"0 0 {width} {height} 0");
        Assert.True(Window.CanOpen);
        _window = new(Device.Files, plain);
        Steps();
        return _window;
    }

    void Steps(int count = 5)
    {
        for (var i = 0; i < count; i++)
            _window!.Step();
    }

    public override void Dispose()
    {
        _window?.Dispose();
        SDL_Quit();
        Pictures.Exact = false;
        base.Dispose();
    }

    static void Push(SDL_EventType type, Action<nint>? fill = null)
    {
        var e = new SDL_Event { type = (uint)type };
        fill?.Invoke((nint)(&e));
        Assert.True(SDL_PushEvent(&e));
    }

    void Send(SDL_EventType type, Action<nint>? fill = null)
    {
        Push(type, fill);
        Steps(1);
    }

    void Press(int button, float x, float y)
    {
        foreach (
            var type in new[] { SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP }
        )
            Send(type, At(button, x, y));
    }

    static Action<nint> At(int button, float x, float y) =>
        e =>
        {
            var b = &((SDL_Event*)e)->button;
            b->button = (byte)button;
            b->x = x;
            b->y = y;
        };

    void Key(SDL_Keycode key, SDL_Keymod mod = 0) =>
        Send(
            SDL_EventType.SDL_EVENT_KEY_DOWN,
            e =>
            {
                var k = &((SDL_Event*)e)->key;
                k->key = key;
                k->mod = mod;
            }
        );

    void Write(SDL_EventType type, string text)
    {
        fixed (byte* t = System.Text.Encoding.UTF8.GetBytes(text + '\0'))
        {
            var at = (nint)t;
            Send(
                type,
                e =>
                {
                    var w = (SDL_Event*)e;
                    if (type == SDL_EventType.SDL_EVENT_TEXT_INPUT)
                        w->text.text = (byte*)at;
                    else
                    {
                        w->edit.text = (byte*)at;
                        w->edit.start = 1;
                    }
                }
            );
        }
    }

    [WindowTheory, InlineData(false), InlineData(true)]
    public void It_shows_what_the_gallery_draws_also_when_the_card_begins_anew(bool plain)
    {
        Pictures.Exact = true;
        Stand.Place("Prefab/MANAGE", ["NumofTrainees=2", "Trainee_Numbers_0=\"20\"", "Trainee_Numbers_1=\"31\""], .5f);
        using var drawn = Stand.Shot();
        using var expected = SKBitmap.FromImage(drawn);
        Assert.Equal(plain, Open(540, 1168, plain).IsPlain);
        Steps(20);
        using var shot = Display.Shot();
        Assert.InRange(Display.Difference(expected, shot), 0, .05);
        Send(SDL_EventType.SDL_EVENT_RENDER_DEVICE_RESET);
        Steps(5);
        using var again = Display.Shot();
        Assert.InRange(Display.Difference(shot, again), 0, .001);
        Assert.Single(Lines, l => l.Contains("begins anew"));
    }

    [WindowFact]
    public void Mouse_fingers_and_wheel_reach_what_is_seen_beside_a_backdrop_and_after_a_change_of_size()
    {
        var taps = 0;
        Scene.Root.Add(
            new Node("corner")
            {
                Size = new(200, 200),
                At = new(-700, 1700),
                Tapped = () => taps++,
            }
        );
        var list = Scene.Root.Add(
            new Node("list")
            {
                Size = new(1000, 1000),
                At = new(300, -1000),
                Solid = true,
            }
        );
        var scroll = list.Add<Scroll>();
        list.Add(new Node { Size = new(1000, 3000), At = new(0, -1000) });
        var window = Open(900, 800);
        Assert.Equal(SKRectI.Create(265, 0, 370, 800), window.Strip);

        (float, float) Place(float x, float y) =>
            (
                window.Strip.MidX + x * window.Strip.Width / Scene.Width,
                window.Strip.MidY - y * window.Strip.Height / Scene.Height
            );
        var (cx, cy) = Place(-700, 1700);
        Press(SDL_BUTTON_LEFT, cx, cy);
        Assert.Equal(1, taps);
        Press(SDL_BUTTON_LEFT, 30, cy);
        Press(SDL_BUTTON_RIGHT, cx, cy);
        Assert.Equal(1, taps);
        foreach (var type in new[] { SDL_EventType.SDL_EVENT_FINGER_DOWN, SDL_EventType.SDL_EVENT_FINGER_UP })
            Send(
                type,
                e =>
                {
                    var f = &((SDL_Event*)e)->tfinger;
                    f->fingerID = (SDL_FingerID)77;
                    f->x = cx / 900;
                    f->y = cy / 800;
                }
            );
        Assert.Equal(2, taps);
        var (lx, ly) = Place(300, -1000);
        Send(
            SDL_EventType.SDL_EVENT_MOUSE_WHEEL,
            e =>
            {
                var w = &((SDL_Event*)e)->wheel;
                w->y = -1;
                w->mouse_x = lx;
                w->mouse_y = ly;
            }
        );
        Steps(40);
        Assert.True(scroll.Position.Y > 100);

        using (var all = SDL_GetWindows()!)
        {
            SDL_SetWindowSize(all[0], 400, 1000);
            SDL_SyncWindow(all[0]);
        }
        Steps();
        Assert.Equal(SKRectI.Create(0, 67, 400, 866), window.Strip);
        (cx, cy) = Place(-700, 1700);
        Press(SDL_BUTTON_LEFT, cx, cy);
        Assert.Equal(3, taps);
    }

    [WindowFact]
    public void A_click_that_arrives_twice_counts_once_and_Enter_taps_too()
    {
        const ulong millisecond = 1_000_000;
        var taps = 0;
        var button = Templates.Make(Templates.Parse("<button style='primary' text='Go' size='900 900'/>", "test"));
        button.Tapped = () => taps++;
        Scene.Root.Add(button);
        var window = Open(370, 800);

        void Click(ulong at, int count)
        {
            foreach (
                var (type, time) in new[]
                {
                    (SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, at),
                    (SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, at + 5),
                }
            )
                Send(
                    type,
                    e =>
                    {
                        var b = &((SDL_Event*)e)->button;
                        b->timestamp = time * millisecond;
                        b->button = (byte)SDL_BUTTON_LEFT;
                        b->clicks = (byte)count;
                        b->x = window.Strip.MidX;
                        b->y = window.Strip.MidY;
                    }
                );
        }
        Click(at: 1000, count: 1);
        Click(at: 1000, count: 2);
        Click(at: 1010, count: 3);
        Assert.Equal(1, taps);
        Click(at: 1100, count: 4);
        Assert.Equal(2, taps);

        Key(SDL_Keycode.SDLK_RETURN);
        Assert.Equal(3, taps);
    }

    [WindowFact]
    public void Escape_and_the_mouse_go_back_and_the_keyboard_writes()
    {
        var backs = 0;
        Open(370, 800);
        Panels.Enter(Scene.Root.Add(new Node("panel")), () => backs++);
        Key(SDL_Keycode.SDLK_ESCAPE);
        Press(SDL_BUTTON_X1, 9, 9);
        Assert.Equal(2, backs);

        var field = Templates.Make(Templates.Parse("<input name=\"name_input\" size=\"1260 165\"/>", "test"));
        Scene.Root.Add(field);
        Steps(2);
        (field.Get<Entry>() ?? field.Below<Entry>().First()).Focus();
        Steps(2);
        using (var all = SDL_GetWindows()!)
            Assert.True(SDL_TextInputActive(all[0]));
        Write(SDL_EventType.SDL_EVENT_TEXT_INPUT, "Luna🎀!");
        Write(SDL_EventType.SDL_EVENT_TEXT_EDITING, "ㅎ");
        Key(SDL_Keycode.SDLK_ESCAPE);
        Assert.NotNull(Entry.Now); // it ends the composing only
        Write(SDL_EventType.SDL_EVENT_TEXT_INPUT, "하");
        Key(SDL_Keycode.SDLK_LEFT);
        Key(SDL_Keycode.SDLK_BACKSPACE);
        Assert.Equal("Luna하", field.Text);
        Key(SDL_Keycode.SDLK_A, SDL_Keymod.SDL_KMOD_LCTRL);
        Key(SDL_Keycode.SDLK_DELETE);
        Assert.Equal("", field.Text);
        Key(SDL_Keycode.SDLK_ESCAPE);
        Assert.Null(Entry.Now);
        Assert.Equal(2, backs);
        using (var all = SDL_GetWindows()!)
        {
            var rests = SpinWait.SpinUntil(
                () =>
                {
                    Steps(1);
                    return !SDL_TextInputActive(all[0]);
                },
                TimeSpan.FromSeconds(5)
            );
            Assert.True(rests);
        }
    }

    /// <summary>The input method hands the syllable over all the same, and then the player writes it once more.</summary>
    [WindowTheory]
    [InlineData(.5f, "글글", "")] // a click in the same field
    [InlineData(.75f, "글", "글")] // in another one
    [InlineData(.1f, "글", "")] // beside them
    [InlineData(null, "글글", "")] // another window
    public void Who_turns_away_while_composing_keeps_the_syllable_once(float? click, string first, string second)
    {
        Node Field(int y) =>
            Scene.Root.Add(Templates.Make(Templates.Parse($"<input name='n' size='1260 165' at='0 {y}'/>", "test")));
        var (field, other) = (Field(0), Field(-900));
        var strip = Open(370, 800).Strip;
        Press(SDL_BUTTON_LEFT, strip.MidX, strip.MidY);
        Write(SDL_EventType.SDL_EVENT_TEXT_EDITING, "글");

        if (click is { } height)
            Push(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, At(SDL_BUTTON_LEFT, strip.MidX, strip.Height * height));
        else
            Push(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        Write(SDL_EventType.SDL_EVENT_TEXT_EDITING, "");
        Write(SDL_EventType.SDL_EVENT_TEXT_INPUT, "글");
        Write(SDL_EventType.SDL_EVENT_TEXT_EDITING, "글");
        Write(SDL_EventType.SDL_EVENT_TEXT_INPUT, "글");

        Assert.Equal((first, second), (field.Text, other.Text));
    }

    [WindowFact]
    public void It_rests_while_nothing_moves_and_the_game_goes_on()
    {
        var window = Open(370, 800);
        var box = Scene.Root.Add(new Node("box") { Size = new(100, 100) });
        var calls = 0;
        Scene.Every(.1f, () => calls++);
        Steps(60);
        var drawn = window.Drawn;
        var clock = Stopwatch.StartNew();
        var steps = 0;
        calls = 0;
        while (clock.Elapsed.TotalSeconds < 1)
        {
            Steps(1);
            steps++;
        }
        Assert.Equal(drawn, window.Drawn);
        Assert.InRange(steps, 1, 45);
        Assert.InRange(calls, 2, 11);
        box.X = 50;
        Steps(2);
        Assert.Equal(drawn + 1, window.Drawn);
    }

    [WindowFact]
    public void Closing_asks_first_saves_everything_and_remembers_the_place()
    {
        var asked = 0;
        var paused = new List<bool>();
        App.Boot = () =>
        {
            App.Closing = () => ++asked > 1;
            App.Paused += paused.Add;
            App.Ending += () => Store.Set("last", 7);
        };
        App.Start();
        var window = Open(500, 700);
        Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Assert.True(App.IsPaused);
        Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        Assert.Equal([true, false], paused);
        Send(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        Assert.True(App.IsRunning);
        Send(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        Assert.False(App.IsRunning);
        window.Run(); // ends at once
        Store.Open(Device.Files.Folder);
        Assert.Equal(7, Store.Int("last"));
        Assert.EndsWith("500 700 0", Device.Files.Read("window.txt"));
        App.Boot = null;
    }

    /// <summary>As when the player logs out: nobody could answer a question any more.</summary>
    [WindowTheory, InlineData(true), InlineData(false)]
    public void A_display_that_goes_ends_the_game_and_loses_nothing(bool isX11)
    {
        App.Boot = () =>
        {
            App.Closing = () => false;
            App.Ending += () => Store.Set("last", 7);
        };
        App.Start();
        Open(500, 700);
        if (isX11)
            Display.Vanish();
        else
            Send(SDL_EventType.SDL_EVENT_QUIT);
        Assert.False(App.IsRunning);
        Store.Open(Device.Files.Folder);
        Assert.Equal(7, Store.Int("last"));
        Assert.EndsWith("500 700 0", Device.Files.Read("window.txt"));
        App.Boot = null;
    }

    /// <summary>As when the window manager begins anew. X11 by itself would end the program, here that of the tests.</summary>
    [WindowFact]
    public void What_the_display_refuses_does_not_end_the_game()
    {
        Open(500, 700);
        Assert.True(Display.Refuses());
    }

    /// <summary>The program itself. Tests of one class never run side by side, so its window covers no other.</summary>
    [WindowFact]
    public void A_closed_terminal_ends_the_game_as_if_its_window_was_closed()
    {
        const string bell = "doorbell",
            place = "window.txt";
        // What "nohup" has started would not hear of the terminal.
        using var game = Process.Start(
            "env",
            ["--default-signal=HUP", "dotnet", typeof(Window).Assembly.Location, "--data", Device.Files.Folder]
        );
        Device.Files.Write(bell, "");
        while (Device.Files.Exists(bell) && !game.HasExited)
            Thread.Sleep(50);

        Assert.False(Device.Files.Exists(place));
        Process.Start("kill", ["-HUP", $"{game.Id}"]).WaitForExit();
        game.WaitForExit();
        Assert.Equal(0, game.ExitCode);
        Assert.True(Device.Files.Exists(place));
    }
}
