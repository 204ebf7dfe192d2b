using SkiaSharp;

namespace Lumora.Stage;

/// <summary>What an object shows: words, a picture, a person, and how it answers the finger.</summary>
public sealed partial class Node
{
    /// <summary>What its template says about layout and looks; null for objects made by code.</summary>
    public Proto? Proto { get; internal set; }

    /// <summary>What it shows beside words and pictures: a person, a crowd, an effect.</summary>
    public View? View
    {
        get;
        set
        {
            field = value;
            value?.Owner = this;
            Changed(true);
        }
    }

    /// <summary>Its point is the middle of its lower edge.</summary>
    internal bool Stands => View?.Stands ?? Proto?.Tag == "figure";

    /// <summary>Where it is drawn, seen from its point, y downwards.</summary>
    internal SKRect Box =>
        Stands
            ? new(-_size.X / 2, -_size.Y, _size.X / 2, 0)
            : new(-_size.X / 2, -_size.Y / 2, _size.X / 2, _size.Y / 2);

    /// <summary>Children are only seen inside its box.</summary>
    public bool Clips
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    // what the layout found out last
    internal int _measured;
    internal SKSize _room,
        _need,
        _room2,
        _need2;
    internal System.Numerics.Vector2 _arranged = new(-1, -1);

    // ---------------------------------------------------------------- words

    string? _text;

    /// <summary>
    /// Itself when it is a label, else the first label inside: a button's caption belongs to the button.
    /// </summary>
    public Node? Label =>
        IsLabel ? this : Below(static n => n.IsLabel && n.Proto?["as"] == "text") ?? Below(static n => n.IsLabel);

    Node? Below(Func<Node, bool> fits)
    {
        foreach (var c in _children)
        {
            if (fits(c))
                return c;
            if (c.Below(fits) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>It shows words itself.</summary>
    public bool IsLabel { get; internal set; }
    internal Block? Words;

    /// <summary>Its text is too long for its place, even with the smallest letters.</summary>
    public bool Overflows
    {
        get
        {
            Layout.Reach(this);
            return Words is { Fits: false };
        }
    }
    internal TextStyle Style => Proto?.Style ?? TextStyle.Body;

    /// <summary>
    /// The words of this label, or of the first one inside, exactly as they stand: no markup, no trimming.
    /// </summary>
    public string Text
    {
        get => Label is { } l ? l._text ?? "" : "";
        set
        {
            if (Label is not { } l)
            {
                Log.Once("Node", $"{Name} has no label for \"{value}\"");
                return;
            }
            l.Row = null;
            l.Write(value);
        }
    }

    internal void Write(string text)
    {
        if (text == _text)
            return;
        _text = text;
        if (Sway != null)
            Movement.Stop(this, "count");
        Changed(true);
    }

    /// <summary>
    /// A row of a text table ("99", "langua2 14") or a named text; follows the language by itself until Text is set.
    /// </summary>
    public string? Row
    {
        get;
        set
        {
            if (!IsLabel && Label is { } inner)
            {
                inner.Row = value;
                return;
            }
            field = value;
            if (value != null && IsLabel)
                Write(Texts.Get(value));
        }
    }

    /// <summary>Colour, size and place of the words; null or 0 leaves them to the style.</summary>
    public Colour? TextColour
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }
    public float LetterSize
    {
        get;
        set
        {
            field = value;
            Changed(true);
        }
    }
    public string? Align
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    // ---------------------------------------------------------------- pictures

    /// <summary>The picture's path, as it was set; "" or null shows none.</summary>
    public string? Sprite
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Changed(true);
        }
    }
    internal Picture? Picture
    {
        get
        {
            var shows = Shows;
            if (!ReferenceEquals(_of, shows))
            {
                _of = shows;
                _picture = Pictures.Find(shows);
            }
            return _picture;
        }
    }
    Picture? _picture;
    string? _of;

    /// <summary>Takes the size of its picture.</summary>
    public void NativeSize() => Size = Pictures.Extent(Sprite);

    /// <summary>Multiplies the picture's colours; parts beyond 1 saturate.</summary>
    public Colour Tint
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Changed();
        }
    } = Colour.White;

    /// <summary>A dark shape: somebody or something that has not been found yet.</summary>
    public bool IsUnknown
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Changed();
        }
    }

    /// <summary>
    /// How much of it is seen, 0 to 1: bars, clocks and rings. A bar of the kit hands it to the strip inside. The first
    /// value is there at once; a bar moves on from it to the next.
    /// </summary>
    public float Fill
    {
        get => Strip.Filled;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            var n = Strip;
            if (value == n._fill)
                return;
            var old = n._fill;
            n._fill = value;
            n.Changed();
            if (old is { } before && n.Proto?.Coat.Meter == "bar")
                Movement.Fill(n, before);
        }
    }
    float? _fill;
    internal float Filled => _fill ?? 1;
    internal Node Strip =>
        Proto?["meter"] != null || _children.Count == 0 ? this : Below(static n => n.Proto?["meter"] != null) ?? this;

    // ---------------------------------------------------------------- chosen or not

    /// <summary>
    /// Chosen: a tab, a switch, a tick. What looks different then says so in the kit with on-sprite, on-hidden and so
    /// on.
    /// </summary>
    public bool On
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Choose(value);
        }
    }

    void Choose(bool on)
    {
        if (Proto?.Chosen is { } chosen)
        {
            var was = Proto;
            Proto = on ? chosen : Proto.Usual;
            if (was["sprite"] != Proto["sprite"])
                Sprite = Proto["sprite"];
            if (was.Is("hidden") != Proto.Is("hidden"))
                Active = !Proto.Is("hidden");
            if (was["scale"] != Proto["scale"])
                Scale = new(Proto.Number("scale", 1));
            Changed(true);
        }
        foreach (var c in _children)
            if (c.Proto?.Given.ContainsKey("on") != true)
                c.Choose(on);
    }

    // ---------------------------------------------------------------- taps

    /// <summary>What a tap does.</summary>
    public Action? Tapped { get; set; }

    /// <summary>A button that is off is grey and does not answer.</summary>
    public bool CanTap
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Changed();
        }
    } = true;

    /// <summary>Nothing beneath it can be touched: veils, panels, dialogs.</summary>
    public bool Solid { get; set; }
}
