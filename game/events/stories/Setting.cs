using System.Numerics;

namespace Lumora;

/// <summary>The picture of a story: where it happens, how everybody feels, and what lies around.</summary>
public sealed record Setting(Backdrop Backdrop, Mood Mood, params Prop[] Props)
{
    /// <summary>The still life that shows what it is about, by its name among the pictures in event/.</summary>
    public string? Subject { get; init; }

    /// <summary>The subject is a wish and no trouble: paying does not clear it away.</summary>
    public bool IsWish { get; init; }

    /// <summary>Where a portrait is seen.</summary>
    public PortraitFrame Frame { get; init; } = PortraitFrame.Newspaper;

    /// <summary>What goes on in it.</summary>
    public Action<Event>? Stir { get; init; }
}

/// <summary>
/// The three grounds of the popup, and the scenery behind them that is seen where none has a picture.
/// </summary>
public enum Ground
{
    Scenery,
    First,
    Second,
    Third,
}

public sealed record Backdrop(Ground Ground, string Sprite);

/// <summary>A face and a movement.</summary>
public sealed record Mood(string Face, string Move)
{
    public static readonly Mood Glad = new("happy", "wave");
    public static readonly Mood Overjoyed = new("laugh", "jump");
    public static readonly Mood Applauding = new("happy", "clap");
    public static readonly Mood Proud = new("wink", "still/peace");
    public static readonly Mood Loving = new("happy", "still/heart");
    public static readonly Mood Laughing = new("laugh", "still/shy");
    public static readonly Mood Telling = new("happy", "talk");
    public static readonly Mood Surprised = new("surprised", "idle");
    public static readonly Mood Embarrassed = new("closed", "still/shy");
    public static readonly Mood Chewing = new("chew", "idle");
    public static readonly Mood Tough = new("calm", "still/cool");
    public static readonly Mood Angry = new("angry", "still/hips");
    public static readonly Mood Sorry = new("sad", "still/shy");
    public static readonly Mood Tired = new("tired", "idle");
    public static readonly Mood Asleep = new("sleep", "still/shy");
    public static readonly Mood Crying = new("cry", "cry");
    public static readonly Mood Singing = new("singing", "train/vocal");
    public static readonly Mood Dancing = new("happy", "train/dance");
    public static readonly Mood Acting = new("cry", "train/act");

    public void Show(Node figure)
    {
        figure.Person.Face = Face;
        figure.Animation = Move;
    }

    /// <summary>For whoever has something in the hand.</summary>
    public static Mood Holding(string face) => new(face, "still/hold");
}

/// <summary>Something that waits hidden in the popup, by its name there.</summary>
public sealed record Prop(string Name, string? Sprite = null)
{
    public static readonly Prop Cigarette = new("cigarette");
    public static readonly Prop Bat = new("BBADDA");
    public static readonly Prop LunchBoxes = new("jogong");
    public static readonly Prop ManagersCrutches = new("mokbal");
    public static readonly Prop Crutch = new("mokbal_2");
    public static readonly Prop Phone = new("phone");
    public static readonly Prop Letter = new("letter");
    public static readonly Prop SignedAlbum = new("CD");
    public static readonly Prop Blanket = new("Blanket");
    public static readonly Prop Microphone = new("mic");
    public static readonly Prop ToyHammer = new("vera");
    public static readonly Prop Desk = new("tesk");
    public static readonly Prop Ball = new("ball");

    public static Prop Gift(string sprite) => new("gift_box", sprite);
}

/// <summary>A place in the picture for the subject of a story.</summary>
public sealed record Spot(Vector2 At, float Size)
{
    public static readonly Spot[] BesideOne = [new(At: new(339, -183), Size: 630)];
    public static readonly Spot[] BetweenTwo = [new(At: new(60, -246), Size: 510)];
    public static readonly Spot[] BeforeGroup = Pair(x: 564, y: -366, size: 300);

    public static Spot[] Pair(float x, float y, float size) => [new(new(x, y), size), new(new(-x, y), size)];
}

/// <summary>The field of the picture in which a portrait is seen, and how tall the idol is in there.</summary>
public sealed record PortraitFrame(Vector2 At, Vector2 Size, float Tall)
{
    public static readonly PortraitFrame Newspaper = new(At: new(-246, -102), Size: new(600, 600), Tall: 960)
    {
        SubjectAt = [new(At: new(336, -138), Size: 420)],
    };
    public static readonly PortraitFrame Open = new(At: new(-300, -60), Size: new(810, 900), Tall: 1140)
    {
        SubjectAt = [new(At: new(345, -66), Size: 600)],
    };
    public static readonly PortraitFrame Post = new(At: new(0, 9), Size: new(990, 555), Tall: 930)
    {
        SubjectAt = Spot.Pair(x: 345, y: 9, size: 330),
    };

    public static readonly PortraitFrame BusStop = new(At: new(65, -25), Size: new(555, 570), Tall: 960)
    {
        MaskAt = new(59.5f, 53.4f),
    };
    public static readonly PortraitFrame Bus = new(At: new(-29, -160), Size: new(1060, 291), Tall: 600)
    {
        MaskAt = new(188.2f, 45.9f),
        MaskSize = new(236.3f, 107.2f),
    };
    public static readonly PortraitFrame Subway = new(At: new(0, 91), Size: new(1380, 456), Tall: 900)
    {
        MaskAt = new(40, 125.1f),
        MaskSize = new(3962, 301.8f),
    };
    public static readonly PortraitFrame Screen = new(At: new(0, 102), Size: new(810, 540), Tall: 960)
    {
        MaskAt = new(64.5f, 177.4f),
    };
    public static readonly PortraitFrame Tower = Screen with { At = new(0, 19), Size = new(570, 525) };
    public static readonly PortraitFrame Moon = new(At: new(43, 30), Size: new(720, 690), Tall: 1020)
    {
        MaskAt = new(116, 85.8f),
    };

    /// <summary>Unless it says otherwise, on both sides of the field.</summary>
    public IReadOnlyList<Spot> SubjectAt { get; init; } = Spot.Pair(x: 546, y: -174, size: 330);

    /// <summary>Where the sheet with the portrait is pasted within the field, and how large it is.</summary>
    public Vector2 MaskAt { get; init; }
    public Vector2? MaskSize { get; init; }
}
