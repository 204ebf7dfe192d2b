using System.Globalization;
using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>Keys that do not write.</summary>
public enum EntryKey
{
    Left,
    Right,
    Start,
    End,
    Back,
    Delete,
    All,
    Copy,
    Cut,
    Done,
}

/// <summary>
/// One line of text that the player writes. Node.Text reads and sets it. The window hands on what is typed, what the
/// system's input method is still composing, and the keys that move and delete.
/// </summary>
public sealed class Entry : Component
{
    /// <summary>The entry that has the keyboard, or null.</summary>
    public static Entry? Now { get; private set; }

    /// <summary>
    /// The input method is putting something together in it. That ends when the player turns to anything else, since the
    /// text keeps what stands there.
    /// </summary>
    public static bool IsComposing { get; private set; }

    /// <summary>So many visible characters at most.</summary>
    public int Limit = 40;

    /// <summary>A text row that shows while it is empty.</summary>
    public string? Hint;

    /// <summary>The player changed the text; the player pressed Enter.</summary>
    public Action? Changed,
        Done;

    Node _label;

    /// <summary>Places in the text: the caret, and where the selection began.</summary>
    int _caret,
        _anchor;
    string _composing = "";
    int _inside;
    bool _blink;

    string Text
    {
        get => _label.Text;
        set
        {
            if (value == _label.Text)
                return;
            _label.Text = value;
            if (Changed != null)
                Scene.Run(Changed);
        }
    }

    internal static void Make(Node n, Proto p, Action? done, Action? changed)
    {
        var e = new Entry
        {
            Limit = (int)p.Number("entry"),
            Done = done,
            Changed = changed,
            _label = n.Label ?? n.Add(new Node { IsLabel = true }),
        };
        e.Hint = e._label.Proto?["row"];
        e._label.Row = null;
        if (e.Hint != null)
            e._label.Write(e._label.Proto!["text"] ?? "");
        e._label.Seen = "";
        e._label.View = new Sight(e);
        n.Add(e);
    }

    // ---------------------------------------------------------------- the keyboard comes and goes

    /// <summary>Takes the keyboard.</summary>
    public void Focus()
    {
        if (Now == this)
            return;
        Leave(null);
        Now = this;
        _caret = _anchor = Text.Length;
        Every(.5f, Blink);
        Show();
    }

    /// <summary>The keyboard leaves, unless the touch was on the entry itself. What was being composed stays.</summary>
    public static void Leave(Node? touched = null)
    {
        if (Now is not { } e || touched != null && touched == e.Node)
            return;
        e.Settle();
        Now = null;
        e.Cancel(e.Blink);
        e.Node.Changed();
    }

    /// <summary>It is what a dialog asks for, so it needs no tap first, and the back key is the dialog's.</summary>
    public bool IsAskedFor
    {
        get
        {
            var around = Node.Parent;
            while (around != null && around.Proto?["opens"] != "dialog")
                around = around.Parent;

            return around != null;
        }
    }

    /// <summary>A dialog's field has the keyboard at once; typing replaces what it suggests.</summary>
    protected internal override void Shown() => After(0, TakeOver);

    void TakeOver()
    {
        if (!Node.Shown || Now != null || !IsAskedFor)
            return;

        Focus();
        _anchor = 0;
    }

    protected internal override void Hidden()
    {
        if (Now == this)
            Leave();
    }

    /// <summary>What is being composed stays, as when the player turns to another window.</summary>
    public static void Keep() => Now?.Settle();

    void Blink()
    {
        _blink = !_blink;
        Node.Changed();
    }

    void Show()
    {
        _blink = false;
        Node.Changed();
    }

    void Settle()
    {
        IsComposing = false;
        if (_composing == "")
            return;
        var text = _composing;
        _composing = "";
        Insert(text);
    }

    // ---------------------------------------------------------------- typing

    /// <summary>Text from the clipboard: several lines become one.</summary>
    public static void Paste(string text)
    {
        const StringSplitOptions words = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;
        Type(string.Join(' ', text.Split(['\r', '\n', '\t'], words)));
    }

    /// <summary>Text from the keyboard or the input method.</summary>
    public static void Type(string text)
    {
        if (Now is not { } e)
            return;
        IsComposing = false;
        e._composing = "";
        e.Insert(text);
    }

    /// <summary>What the input method is putting together, with its own caret; "" ends it.</summary>
    public static void Compose(string text, int caret)
    {
        if (Now is not { } e)
            return;
        if (text != "" && e._composing == "" && e._caret != e._anchor)
            e.Insert("");
        IsComposing = text != "";
        e._composing = e.Fitting(Clean(text));
        e._inside = Math.Clamp(caret, 0, e._composing.Length);
        e.Show();
    }

    /// <summary>A key that does not write. With select the selection grows, with word it goes by words.</summary>
    public static void Key(EntryKey key, bool select = false, bool word = false)
    {
        if (!IsComposing && Now is { } e)
            e.Press(key, select, word);
    }

    void Press(EntryKey key, bool select, bool word)
    {
        Tidy();
        var text = Text;
        var (from, to) = Selection;
        var some = from < to;
        switch (key)
        {
            case EntryKey.Left:
                Go(some && !select ? from : Step(_caret, -1, word), select);
                break;
            case EntryKey.Right:
                Go(some && !select ? to : Step(_caret, 1, word), select);
                break;
            case EntryKey.Start:
                Go(0, select);
                break;
            case EntryKey.End:
                Go(text.Length, select);
                break;
            case EntryKey.All:
                _anchor = 0;
                _caret = text.Length;
                break;
            case EntryKey.Back or EntryKey.Delete:
                if (!some)
                    _anchor = Step(_caret, key == EntryKey.Back ? -1 : 1, word);
                Insert("");
                break;
            case EntryKey.Copy or EntryKey.Cut:
                if (some)
                {
                    Device.Now.CopyText(text[from..to]);
                    if (key == EntryKey.Cut)
                        Insert("");
                }
                break;
            case EntryKey.Done:
                Leave();
                if (Done != null)
                    Scene.Run(Done);
                break;
        }
        Show();
    }

    void Go(int to, bool select)
    {
        _caret = to;
        if (!select)
            _anchor = to;
    }

    (int From, int To) Selection => (Math.Min(_caret, _anchor), Math.Max(_caret, _anchor));

    /// <summary>The game may have set another text.</summary>
    void Tidy()
    {
        _caret = Math.Min(_caret, Text.Length);
        _anchor = Math.Min(_anchor, Text.Length);
    }

    /// <summary>Takes the place of what is selected.</summary>
    void Insert(string text)
    {
        Tidy();
        var (from, to) = Selection;
        text = Fitting(Clean(text));
        var old = Text;
        _caret = _anchor = from + text.Length;
        Text = old[..from] + text + old[to..];
        Show();
    }

    /// <summary>As much of a text as there is room for.</summary>
    string Fitting(string text)
    {
        var (from, to) = Selection;
        var room = Limit - Length(Text[..from]) - Length(Text[to..]);
        if (Length(text) <= room)
            return text;
        return room <= 0 ? "" : new StringInfo(text).SubstringByTextElements(0, room);
    }

    static int Length(string text) => new StringInfo(text).LengthInTextElements;

    /// <summary>
    /// Without line breaks, control characters, halves of characters, marks that turn the writing round, and signs that
    /// no font has, like emoji.
    /// </summary>
    static string Clean(string text)
    {
        var clean = new StringBuilder();
        for (var signs = StringInfo.GetTextElementEnumerator(text); signs.MoveNext(); )
        {
            var sign = string.Concat(signs.GetTextElement().EnumerateRunes().Where(IsWritten));
            if (Letters.Missing(sign) == "")
                clean.Append(sign);
        }
        return clean.ToString();
    }

    /// <summary>The first two join letters.</summary>
    static bool IsWritten(Rune r) => r.Value is 0x200C or 0x200D || r.Value != 0xFFFD && !IsControl(r);

    static bool IsControl(Rune r) =>
        Rune.GetUnicodeCategory(r)
            is UnicodeCategory.Control
                or UnicodeCategory.Format
                or UnicodeCategory.LineSeparator
                or UnicodeCategory.ParagraphSeparator;

    int Step(int from, int way, bool word)
    {
        var text = Text;
        var stops = StringInfo.ParseCombiningCharacters(text).Append(text.Length).ToArray();
        var i = Array.FindIndex(stops, s => s >= from);
        do i += way;
        while (word && i > 0 && i < stops.Length - 1 && !(text[stops[i] - 1] == ' ' && text[stops[i]] != ' '));
        return stops[Math.Clamp(i, 0, stops.Length - 1)];
    }

    // ---------------------------------------------------------------- the finger

    internal void Touched(Vector2 at)
    {
        Focus();
        Settle();
        Go(Nearest(at), false);
        Show();
    }

    internal void Dragged(Vector2 at)
    {
        if (Now != this)
            return;
        Go(Nearest(at), true);
        Show();
    }

    int Nearest(Vector2 at)
    {
        Matrix3x2.Invert(_label.Matrix, out var back);
        var x = Vector2.Transform(at, back).X - _label.Box.Left + _slip;
        var text = Text;
        return StringInfo
            .ParseCombiningCharacters(text)
            .Append(text.Length)
            .MinBy(s => MathF.Abs(Letters.Width(text[..s], Size) - x));
    }

    /// <summary>The caret on the canvas, for the input method's window.</summary>
    public Vector2 Caret =>
        Vector2.Transform(
            new(_label.Box.Left + Letters.Width(Text[..Math.Min(_caret, Text.Length)], Size) - _slip, 0),
            _label.Matrix
        );

    // ---------------------------------------------------------------- looks

    float Size
    {
        get
        {
            if (_label.LetterSize > 0)
                return _label.LetterSize;
            var ofTemplate = _label.Proto?.Rules.Letters ?? 0;
            return ofTemplate > 0 ? ofTemplate : _label.Style.Size;
        }
    }

    /// <summary>How far a long text has slipped to the left, so that the caret is seen.</summary>
    float _slip;

    sealed class Sight(Entry e) : View
    {
        static readonly SKPaint s_paint = new() { IsAntialias = true };
        static SKColor Ink => Styles.Bytes("ink");
        static SKColor Violet => Styles.Bytes("lilac");
        const float Endless = 99999;

        public override float Reach => 60;

        public override void Draw(SKCanvas c, Node label)
        {
            var b = label.Box;
            var style = label.Style with { Drop = null, Edge = null };
            var size = e.Size;
            var on = Now == e;
            e.Tidy();
            var text = e.Text;
            if (text == "" && e._composing == "" && e.Hint != null)
                Letters.Draw(
                    c,
                    Letters.Set(Texts.Get(e.Hint), size, style.Line, b.Width),
                    style,
                    label.TextColour?.Bytes ?? style.Colour,
                    b,
                    'l',
                    on ? .5f : 1
                );
            var (from, to) = e.Selection;
            var all = text[..e._caret] + e._composing + text[e._caret..];
            var caret = e._caret + (e._composing == "" ? 0 : e._inside);
            float X(int place) => Letters.Width(all[..place], size);
            var x = X(caret);
            e._slip = Math.Clamp(
                Math.Clamp(e._slip, MathF.Max(0, x + 6 - b.Width), MathF.Max(0, x)),
                0,
                MathF.Max(0, X(all.Length) + 6 - b.Width)
            );
            if (!on)
                e._slip = 0;
            c.Save();
            c.ClipRect(new(b.Left - 6, b.MidY - size, b.Right + 6, b.MidY + size));
            c.Translate(b.Left - e._slip, 0);
            if (on && from < to && e._composing == "")
                Bar(c, X(from), X(to), b.MidY - size * .62f, b.MidY + size * .62f, 12, Violet.WithAlpha(70));
            var words = Letters.Set(all, size, style.Line, on ? Endless : b.Width);
            if (all != "")
                Letters.Draw(c, words, style, label.TextColour?.Bytes ?? Ink, new(0, b.Top, Endless, b.Bottom), 'l');
            if (e._composing != "")
                Bar(
                    c,
                    X(e._caret),
                    X(e._caret + e._composing.Length),
                    b.MidY + size * .58f,
                    b.MidY + size * .58f + 5,
                    2,
                    Violet
                );
            if (on && !e._blink)
                Bar(c, x + 1, x + 6, b.MidY - size * .6f, b.MidY + size * .6f, 3, Violet);
            c.Restore();
        }

        static void Bar(SKCanvas c, float left, float right, float top, float bottom, float round, SKColor colour)
        {
            s_paint.Color = colour;
            c.DrawRoundRect(new(left, top, right, bottom), round, round, s_paint);
        }
    }
}
