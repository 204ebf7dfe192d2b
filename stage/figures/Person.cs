using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

public sealed partial class Node
{
    /// <summary>The person that stands here; an object that showed nobody so far gets one.</summary>
    public Person Person
    {
        get
        {
            if (View is not Person p)
                View = p = new();
            return p;
        }
    }

    /// <summary>
    /// It is a layer of the paper doll above it: that person wears its picture, and it is not drawn by itself.
    /// </summary>
    public bool Worn
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }
}

/// <summary>
/// A person on the stage. Its point is the middle of the soles. Who it is comes from a name, or from the pictures of
/// the layers below it: change one, and the person changes. It moves by the object's animation.
/// </summary>
public sealed partial class Person : View
{
    /// <summary>Seconds in which somebody appears who had to be printed first.</summary>
    const double Appear = .15;

    /// <summary>Who has been missed for longer pops up in so many seconds.</summary>
    const double Missed = .25;
    const double PopUp = .35;
    const float SmallestPop = .7f;

    /// <summary>Seconds from one movement to the next.</summary>
    const double Passage = .18;

    /// <summary>From crown to soles, where neither the person nor its object says so.</summary>
    const float UsualTall = 600;

    readonly record struct Layer(string? Picture, bool Seen);

    readonly List<Layer> _layers = [];
    bool _changed = true;

    /// <summary>When somebody first looked for it, before it was printed.</summary>
    double? _missedSince;
    bool _popsUp;

    /// <summary>The drawing of the scene in which it was seen last.</summary>
    long _seenIn;
    Outfit? _outfit;

    /// <summary>Whose turn it was when the drawings of a look were given out.</summary>
    int? _turn;
    static int s_turns;
    SKColorF _tint = Painter.White;
    Figure? _figure,
        _drawn;
    Node? _hand,
        _overFace;
    Pose _pose = new(),
        _from;
    (Move?, int) _way;
    double _turned = double.NegativeInfinity;
    double _since = double.NegativeInfinity;

    public Person() => _print = new(this);

    internal Person(Proto p)
        : this()
    {
        Who = p["who"];
        Hair = p["hair"];
        Clothes = p["clothes"];
        SpecialHair = p["sh"];
        SpecialClothes = p["sc"];
        Item = p["item"] is { } item ? "item/" + item : null;
        Face = p["face"];
        Ground = p["ground"] != "0";
        Tall = p.Number("tall");
        if (p["facing"] is { } facing)
            Facing = Enum.Parse<Facing>(facing, true);
        if (p["show"] is { } show)
            Show = show.Split('+').Select(s => Enum.Parse<Show>(s, true)).Aggregate((a, b) => a | b);
        if (p["move"] is { } move)
        {
            Play(Figures.Moves.Find(move), p.Number("time"));
            if (Move == null)
                Templates.Fault($"{p.Place}: no movement {move}");
        }
    }

    // ---------------------------------------------------------------- who

    /// <summary>"19" is a character, "manager/3", "fan/12" and "teacher/reco/9" are others.</summary>
    public string? Who
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>What is worn in place of its own things: ids of items.</summary>
    public string? Hair
    {
        get;
        set => Set(ref field, value);
    }
    public string? Clothes
    {
        get;
        set => Set(ref field, value);
    }
    public string? SpecialHair
    {
        get;
        set => Set(ref field, value);
    }
    public string? SpecialClothes
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>What the hand holds, like "item/mic"; a movement may bring its own.</summary>
    public string? Item
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>What is seen in the end.</summary>
    public Look? Shown => _figure?.Look;

    void Set(ref string? field, string? value)
    {
        if (field == value)
            return;
        field = value;
        _changed = true;
        Owner?.Changed();
    }

    // ---------------------------------------------------------------- how

    /// <summary>Where it looks; the pictures of its layers say it as well.</summary>
    public Facing Facing
    {
        get;
        set
        {
            field = value;
            Owner?.Changed();
        }
    }

    /// <summary>Its mood: happy, laugh, wink, cry ...; null: that of its movement.</summary>
    public string? Face
    {
        get;
        set
        {
            field = value;
            Owner?.Changed();
        }
    }
    public Show Show
    {
        get;
        set
        {
            field = value;
            Owner?.Changed();
        }
    } = Show.All;

    /// <summary>Its shadow on the floor.</summary>
    public bool Ground
    {
        get;
        set
        {
            field = value;
            Owner?.Changed();
        }
    } = true;

    /// <summary>From crown to soles; 0: as high as its object.</summary>
    public float Tall
    {
        get;
        set
        {
            field = value;
            Owner?.Changed();
        }
    }

    // ---------------------------------------------------------------- movement

    readonly Steps _steps = new();
    double _began;
    float _time;
    bool _led;

    internal Move? Move { get; private set; }

    /// <summary>Moves by itself from now on.</summary>
    internal void Play(Move? move, float from = 0)
    {
        if (move?.Item != Move?.Item)
            _changed = true;
        Move = move;
        _time = from;
        _began = Scene.Time;
        _led = false;
        Owner?.Changed();
    }

    /// <summary>Steps only while it moves from the spot.</summary>
    bool Strolls => _led && Move is { Strolls: true };

    /// <summary>An animation leads it to this moment.</summary>
    internal void Lead(Move move, float time)
    {
        if (move != Move)
            Play(move);
        _time = time;
        _led = true;
    }

    float Seconds => Move is not { IsStill: false } || _led ? _time : _time + (float)(Scene.Time - _began);

    public override bool Stands => true;
    public override bool Tints => true;
    public override float Reach => 300;
    public override bool Moves =>
        Move != null && !Move.Ends(Seconds)
        || _figure is { Lives: true }
        || Math.Max(_since + Arrival, _turned + Passage) > Scene.Time;

    double Arrival => _popsUp ? PopUp + Scene.Step : Appear;

    // ---------------------------------------------------------------- drawing

    public override void Draw(SKCanvas canvas, Node node)
    {
        Dress(node);
        if (_figure is not { } figure || _outfit is not { } outfit)
            return;
        var show = outfit.Show & Show;
        if (show == Show.None)
            return;

        if (_seenIn < Painter.Drawings - 1 && _drawn != figure)
            ForgetOldLook();
        _seenIn = Painter.Drawings;

        var tall = Tall > 0 ? Tall : node.Size.Y;
        var scale = (tall > 0 ? tall : UsualTall) / Figure.Tall;
        if (_drawn == null && _missedSince is { } missed)
        {
            _since = Scene.Time;
            _popsUp = Scene.Time - missed > Missed;
        }

        _place = new(canvas.TotalMatrix, scale, show, Frame.Around(node, scale * Figure.Tall));
        if (Plan() is not { } plan)
        {
            _missedSince ??= Scene.Time;
            Troupe.Expect(_print);
            return;
        }

        var (part, rise) = _place.Frame.Fit(figure.Height * scale);
        scale *= part;
        if (_popsUp)
        {
            var grown = Grown;
            plan = plan with { Scale = plan.Scale * grown };
            scale *= grown;
            _popsUp = Scene.Time < _since + PopUp;
        }
        if (_hand != null)
            Carry(_hand, figure.InHand(0, -rise, scale, _pose), scale);
        if (_overFace != null)
            Carry(_overFace, figure.OnFace(0, -rise, scale, _pose), scale);

        var hue = node.Hue;
        var tint = new SKColorF(hue.Red * _tint.Red, hue.Green * _tint.Green, hue.Blue * _tint.Blue, 1);
        var filter = tint == Painter.White ? null : Painter.Tint(tint);
        var strength = Painter.Strength * hue.Alpha * _tint.Alpha;
        var alpha = strength * (Pictures.Exact ? 1 : (float)Math.Min(1, (Scene.Time - _since) / Appear));
        var side = plan.Sheet.Back ? Facing.Back : Facing.Front;
        if (
            _drawn == figure
            && filter == null
            && _hand == null
            && ShowPortrait(canvas, node, figure, scale, rise, _pose, side, show, alpha)
        )
            return;
        Troupe.Paint(canvas, _print, plan, alpha, filter);
        _drawn = plan.Figure;
    }

    /// <summary>Who comes back as somebody else must not be seen as before until the new look is printed.</summary>
    void ForgetOldLook()
    {
        _drawn = null;
        _missedSince = null;
    }

    /// <summary>Up from the floor, a little too far, and back.</summary>
    float Grown
    {
        get
        {
            var part = (float)Math.Min(1, (Scene.Time - _since) / PopUp);
            return Pictures.Exact ? 1 : SmallestPop + (1 - SmallestPop) * Movement.BackOut(part);
        }
    }

    /// <summary>Where and how large it was seen last.</summary>
    readonly record struct Place(SKMatrix Matrix, float Scale, Show Show, Frame Frame);

    Place _place;
    readonly Troupe.Print _print;

    /// <summary>Gets ready for the drawing that begins on this canvas. False: there is nothing to be seen.</summary>
    internal bool Rehearse(in SKMatrix canvas)
    {
        var node = Owner!;
        if (!Painter.Shows(node))
        {
            if (node.InScene)
                Troupe.Expect(_print); // it may come to light again
            return false;
        }

        if (Painter.PlaceOf(node, canvas) is { } matrix)
            _place = _place with { Matrix = matrix };
        if (Plan() is not { } plan)
            return false;

        _print.Plan(plan, _place.Matrix);
        return true;
    }

    /// <summary>
    /// How it is to be drawn at this moment. Until a new look is printed, in the old one; until its back is, from the
    /// front.
    /// </summary>
    Figure.Plan? Plan()
    {
        if (_figure is not { } figure || _outfit == null)
            return null;
        var facing = Facing != Facing.Front ? Facing : _outfit.Facing;
        var pose = Posed(_place.Matrix, ref facing);
        if (figure.Lives)
            pose.Time = (float)(Scene.Time % 1000);
        var m = _place.Matrix;
        var dots = MathF.Sqrt(MathF.Abs(m.ScaleX * m.ScaleY - m.SkewX * m.SkewY));
        return Arranged(figure, facing, Pictures.Exact)
            ?? Arranged(_drawn, facing)
            ?? Arranged(_drawn, facing == Facing.Back ? Facing.Front : Facing.Back);

        Figure.Plan? Arranged(Figure? who, Facing side, bool wait = false)
        {
            if (who?.Arrange(dots, 0, 0, _place.Scale, pose, side, Face, Ground, _place.Show, wait) is not { } plan)
                return null;

            var (part, rise) = _place.Frame.Fit(who.Height * _place.Scale);
            return plan with { Y = -rise, Scale = plan.Scale * part };
        }
    }

    /// <summary>How it stands now. From one movement to the next, or to the other side, it does not jump.</summary>
    Pose Posed(in SKMatrix place, ref Facing facing)
    {
        var move = Strolls && !_steps.Taken(place) && !Pictures.Exact ? Figures.Moves.Find("idle") : Move;
        var pose = move?.At(Seconds) ?? new();
        var side = 0;
        if (facing is Facing.Left or Facing.Right) // clothes have one picture for both sides
        {
            pose.Turn = side = facing == Facing.Right || pose.Turn > .5f ? 1 : -1;
            facing = Facing.Front;
        }
        var way = (move, side);
        if (way != _way)
        {
            _way = way;
            _from = _pose;
            _turned = _drawn == null ? double.NegativeInfinity : Scene.Time;
        }
        var part = (float)((Scene.Time - _turned) / Passage);
        if (part < 1 && !Pictures.Exact)
            pose = Pose.Between(_from, pose, part * part * (3 - 2 * part));
        return _pose = pose;
    }

    /// <summary>An object in the hand goes where the hand goes, and one over the face with the face.</summary>
    static void Carry(Node thing, (SKPoint At, float Turn) place, float scale)
    {
        thing._at = new(place.At.X, -place.At.Y);
        thing._turn = place.Turn;
        thing._scale = new(scale * Figure.Tall / UsualTall);
    }

    /// <summary>Finds out who it is, when its name or one of its layers has changed.</summary>
    void Dress(Node node)
    {
        var count = 0;
        _hand = _overFace = null;
        _tint = Painter.White;
        Look(node, true, ref count);
        if (count < _layers.Count)
        {
            _layers.RemoveRange(count, _layers.Count - count);
            _changed = true;
        }
        if (!_changed)
            return;
        _changed = false;
        _outfit = FindOutfit();
        if (_outfit is not { Look: var look })
        {
            _figure = null;
            return;
        }
        if (look.Hair == null && !look.Bare && ((_outfit.Show & Show).HasFlag(Show.Head)))
            look = look with { Hair = look.Sex == "m" ? "hair/m-comma" : "hair/f-lob" };

        // With an object in the hand, neither the person's own thing nor that of the movement is held.
        var held = _hand is { Active: true } ? null : Move?.Item ?? look.Item;
        look = look with { Item = Item ?? held };
        _figure = Figures.Of(look);
    }

    /// <summary>What its layers show; only where none of them has a picture, its name says who it is.</summary>
    Outfit? FindOutfit()
    {
        var worn = _layers.Where(layer => layer.Seen).Select(layer => layer.Picture!).ToList();
        if (worn.Count > 0)
            return Figures.Wardrobe.Compose(Who, worn) is { } outfit ? Drawn(outfit) : null;
        if (Who == null || _layers.Exists(layer => layer.Picture != null))
            return null;
        var own = Figures.Wardrobe.Person(Who, Hair, Clothes, SpecialHair, SpecialClothes);
        return own == null ? null : new(own, Show.All, Facing.Front);
    }

    /// <summary>Of a look with several drawings each person takes the next one, and keeps to it.</summary>
    Outfit Drawn(Outfit outfit)
    {
        if (outfit.Drawings.Count == 0)
            return outfit;

        _turn ??= s_turns++;
        return outfit with { Look = outfit.Drawings[_turn.Value % outfit.Drawings.Count] };
    }

    void Look(Node node, bool seen, ref int count)
    {
        for (var i = 0; i < node.Children.Count; i++)
        {
            var n = node.Children[i];
            if (n.Proto?.Is("hand") == true)
                _hand = n;
            else if (n.Proto?.Is("over-face") == true)
                _overFace = n;
            if (!n.Worn)
            {
                if (n.View == null && n.Children.Count > 0)
                    Look(n, seen && n.Active, ref count);
                continue;
            }
            var picture = n.Animated && n.Animation is { } a ? a : n.Sprite;
            var isSeen = seen && n.Active && n.Alpha > 0 && n.Tint.Alpha > 0 && !string.IsNullOrEmpty(picture);
            var now = new Layer(picture, isSeen);
            if (isSeen && n.Tint != Colour.White)
                _tint = n.Tint.Parts;
            if (count == _layers.Count)
            {
                _layers.Add(now);
                _changed = true;
            }
            else if (_layers[count] != now)
            {
                _layers[count] = now;
                _changed = true;
            }
            count++;

            // What hangs on a garment is worn too.
            Look(n, seen && n.Active, ref count);
        }
    }
}

/// <summary>
/// One of the movements of people/moves.txt, played by its path on the person of an object, or on the one below or
/// above it.
/// </summary>
sealed class Dance(string path, Person person) : Playing
{
    Move? _move;

    /// <summary>A float would stand still in a game that is left open for days.</summary>
    double _time;

    public static Playing? For(Node node, string path)
    {
        if (node.Worn)
            return Figures.Wardrobe.Picture(path) == null ? null : new Still(); // a special item that moves by itself
        if (First(path) == null)
            return null;
        var person = node.View as Person ?? node.Family().Select(n => n.View).OfType<Person>().FirstOrDefault();
        for (var p = node.Parent; p != null && person == null; p = p.Parent)
            person = p.View as Person;
        return person == null ? new Still() : new Dance(path, person);
    }

    static Move? First(string path) => Figures.Moves.Find(path) ?? Figures.Moves.FirstState(path);

    public override bool Moves => _move is { } m && !m.Ends((float)_time);

    public override bool Begin(string? state)
    {
        var move =
            state == null
                ? First(path)
                : Figures.Moves.Find(path + ":" + state) ?? Figures.Moves.Find(state) ?? Figures.Moves.State(state);
        if (move == null)
            return false;
        _move = move;
        _time = 0;
        person.Lead(move, 0);
        return true;
    }

    public override void Advance(float seconds)
    {
        if (_move == null || _move.Ends((float)_time))
            return;
        _time += seconds;
        person.Lead(_move, (float)_time);
    }

    public override void End() => person.Play(null);
}

/// <summary>An animation that its object need not do anything for.</summary>
sealed class Still : Playing
{
    public override bool Begin(string? state) => true;

    public override void Advance(float seconds) { }

    public override bool Moves => false;
}
