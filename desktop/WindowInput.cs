using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lumora.Desktop;

/// <summary>What the player does to the window: fingers, mouse, wheel, keys and the system's input method.</summary>
sealed unsafe partial class Window
{
    void Handle(SDL_Event* e)
    {
        switch (e->Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT when OperatingSystem.IsLinux(): // the display is gone, and nobody could answer
                Close();
                break;
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Ask();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                Measure();
                _settles = _clock.Elapsed.TotalSeconds + SettlesWithin;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED:
                _settles = _clock.Elapsed.TotalSeconds + SettlesWithin;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                _dirty = true;
                break;
            case SDL_EventType.SDL_EVENT_RENDER_TARGETS_RESET:
            case SDL_EventType.SDL_EVENT_RENDER_DEVICE_RESET:
            case SDL_EventType.SDL_EVENT_RENDER_DEVICE_LOST:
                _screen.IsLost = _dirty = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                Hide(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                Hide(Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: // the player may have plugged something in
                _soundReturns = 0;
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED:
                _soundReturns = _clock.Elapsed.TotalSeconds + ServerReturnsWithin;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Touch.Cancel(Mouse);
                Entry.Keep();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Key(e->key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Write(Marshal.PtrToStringUTF8((nint)e->text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Compose(e->edit);
                break;
            // macOS tells of clicks beside the window too, as on its title bar, at the place where the mouse has left it
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when OperatingSystem.IsMacOS() && e->button.windowID == 0:
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                if (e->button.button == SDL_BUTTON_LEFT)
                {
                    if (e->button.clicks > 1 && (long)(e->button.timestamp - _released) < Echo)
                        break;
                    var (x, y) = OnCanvas(e->button.x, e->button.y);
                    Touch.Down(Mouse, x, y);
                }
                else if (e->button.button == SDL_BUTTON_X1)
                    App.Back();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
            {
                var (x, y) = OnCanvas(e->motion.x, e->motion.y);
                Touch.Move(Mouse, x, y);
                break;
            }
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                if (e->button.button == SDL_BUTTON_LEFT)
                {
                    _released = e->button.timestamp;
                    var (x, y) = OnCanvas(e->button.x, e->button.y);
                    Touch.Up(Mouse, x, y);
                }
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
            {
                var (x, y) = OnCanvas(e->wheel.mouse_x, e->wheel.mouse_y);
                Touch.Wheel(x, y, e->wheel.x * Notch, e->wheel.y * Notch);
                break;
            }
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
            {
                var (x, y) = Finger(e->tfinger);
                Touch.Down((long)e->tfinger.fingerID, x, y);
                break;
            }
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
            {
                var (x, y) = Finger(e->tfinger);
                Touch.Move((long)e->tfinger.fingerID, x, y);
                break;
            }
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            {
                var (x, y) = Finger(e->tfinger);
                Touch.Up((long)e->tfinger.fingerID, x, y);
                break;
            }
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Touch.Cancel((long)e->tfinger.fingerID);
                break;
        }
    }

    /// <summary>The mouse is a finger with this number.</summary>
    const long Mouse = -2;

    /// <summary>One notch of the wheel moves a list so far. A Mac's trackpad tells of one for every ten points.</summary>
    static readonly float Notch = OperatingSystem.IsMacOS() ? 100 : 300;

    /// <summary>
    /// Under X11 a short click may arrive twice, when the window manager has looked at it first. No finger is so fast,
    /// in nanoseconds.
    /// </summary>
    const long Echo = 30_000_000;
    ulong _released;

    (float X, float Y) Finger(SDL_TouchFingerEvent finger)
    {
        int w,
            h;
        SDL_GetWindowSize(_window, &w, &h);
        return OnCanvas(finger.x * w, finger.y * h);
    }

    void Key(SDL_KeyboardEvent e)
    {
        _kept = "";
        var isMac = OperatingSystem.IsMacOS();
        bool Held(SDL_Keymod keys) => (e.mod & keys) != 0;
        bool control = Held(isMac ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL),
            word = Held(isMac ? SDL_Keymod.SDL_KMOD_ALT : SDL_Keymod.SDL_KMOD_CTRL);
        if (e.key == SDL_Keycode.SDLK_F11 || e.key == SDL_Keycode.SDLK_RETURN && Held(SDL_Keymod.SDL_KMOD_ALT))
        {
            if (!e.repeat)
                FullScreen = !FullScreen;
        }
        else if (e.key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK)
        {
            if (e.repeat || Entry.IsComposing)
                return;
            if (Entry.Now is { IsAskedFor: false })
                Entry.Leave();
            else
                App.Back();
        }
        else if (e.key is SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER)
        {
            if (!e.repeat)
                App.Enter();
        }
        else if (Entry.Now == null)
        {
            if (e.key == SDL_Keycode.SDLK_SPACE && !e.repeat)
                App.Space();
        }
        else if (control && e.key == SDL_Keycode.SDLK_V)
            Entry.Paste(SDL_GetClipboardText() ?? "");
        else if (Writes(e.key, control) is { } key)
            Entry.Key(key, Held(SDL_Keymod.SDL_KMOD_SHIFT), word);
    }

    static EntryKey? Writes(SDL_Keycode key, bool control) =>
        key switch
        {
            SDL_Keycode.SDLK_LEFT => EntryKey.Left,
            SDL_Keycode.SDLK_RIGHT => EntryKey.Right,
            SDL_Keycode.SDLK_HOME or SDL_Keycode.SDLK_UP => EntryKey.Start,
            SDL_Keycode.SDLK_END or SDL_Keycode.SDLK_DOWN => EntryKey.End,
            SDL_Keycode.SDLK_BACKSPACE => EntryKey.Back,
            SDL_Keycode.SDLK_DELETE => EntryKey.Delete,
            SDL_Keycode.SDLK_A when control => EntryKey.All,
            SDL_Keycode.SDLK_C when control => EntryKey.Copy,
            SDL_Keycode.SDLK_X when control => EntryKey.Cut,
            _ => null,
        };

    /// <summary>
    /// Under X11 the input method answers a moment after the entry has gone. If it rested by then, SDL would keep the
    /// answer back, and the next name would begin with a letter that has not been composed.
    /// </summary>
    const double AnswersWithin = .3;

    /// <summary>From this time on it may rest.</summary>
    double _rests = double.MaxValue;

    /// <summary>What the input method is composing; what the text has kept of that when the player turned away.</summary>
    string _composed = "",
        _kept = "";

    /// <summary>The system's input method writes into the entry that has the keyboard, or rests.</summary>
    void FollowEntry()
    {
        var now = _clock.Elapsed.TotalSeconds;
        if (Entry.Now != _entry)
        {
            _entry = Entry.Now;
            if (_entry == null)
                _rests = SDL_GetCurrentVideoDriver() == "x11" ? now + AnswersWithin : now;
            else
            {
                _rests = double.MaxValue;
                Point(_entry);
                SDL_StartTextInput(_window);
            }
        }
        if (now >= _rests)
        {
            _rests = double.MaxValue;
            SDL_StopTextInput(_window);
        }
        if (_composed != "" && !Entry.IsComposing)
            Forget();
    }

    /// <summary>The text has what was being composed, so the input method begins afresh, unless it rests.</summary>
    void Forget()
    {
        _kept = _composed;
        _composed = "";
        if (!SDL_TextInputActive(_window))
            return;

        SDL_StopTextInput(_window);
        SDL_StartTextInput(_window);
    }

    /// <summary>Tells the input method where the field and its caret are, so that its own window opens there.</summary>
    void Point(Entry entry)
    {
        var field = entry.Node;
        var density = SDL_GetWindowPixelDensity(_window);
        var scale = Strip.Height / Scene.Height / density;
        var at = field.Screen;
        var size = field.Size * field.ScreenScale * scale;
        float left = Strip.MidX / density + at.X * scale - size.X / 2,
            top = Strip.MidY / density - at.Y * scale - size.Y / 2;
        var area = new SDL_Rect
        {
            x = (int)left,
            y = (int)top,
            w = (int)size.X,
            h = (int)size.Y,
        };
        SDL_SetTextInputArea(_window, &area, (int)((entry.Caret.X - at.X) * scale + size.X / 2));
    }

    /// <summary>Some input methods hand over what they were made to forget, but the text has it.</summary>
    void Write(string text)
    {
        FollowEntry();
        if (text != _kept)
            Entry.Type(text);
        _composed = _kept = "";
    }

    /// <summary>
    /// The input method counts in whole signs. The caret stands behind what it is converting, or where it says.
    /// </summary>
    void Compose(SDL_TextEditingEvent e)
    {
        FollowEntry();
        var text = Marshal.PtrToStringUTF8((nint)e.text) ?? "";
        _composed = text;
        if (text != "")
            _kept = "";
        var caret = 0;
        foreach (var sign in text.EnumerateRunes().Take(e.start + Math.Max(0, e.length)))
            caret += sign.Utf16SequenceLength;
        Entry.Compose(text, e.start < 0 ? text.Length : caret);
        if (Entry.Now is { } entry)
            Point(entry);
    }
}
