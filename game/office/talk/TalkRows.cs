using System.Runtime.CompilerServices;

namespace Lumora;

/// <summary>Rows of the idols' talk that follow each other, and those about the roles in a group.</summary>
public sealed record TalkRows(int First, int Last)
{
    public const int OldestOfWomen = 18;
    public const int AboutLeader = 34;

    public static readonly TalkRows Leader = new(0, 7);
    public static readonly TalkRows Oldest = new(8, 17);
    public static readonly TalkRows Youngest = new(19, 27);

    /// <summary>The same lines for women follow them.</summary>
    public static readonly TalkRows YoungestOfMen = new(25, 27);

    /// <summary>About the youngest, and the last one about the oldest.</summary>
    public static readonly TalkRows AboutAges = new(31, 33);
    public static readonly TalkRows AboutYoungest = new(31, 32);
    public static readonly TalkRows Center = new(35, 41);
    public static readonly TalkRows AboutCenter = new(42, 44);
    public static readonly TalkRows Solo = new(95, 106);

    /// <summary>Main, lead and sub vocal; the same for dancers, and for rappers.</summary>
    public static readonly TalkRows[] Positions =
    [
        new(45, 51),
        new(52, 57),
        new(58, 62),
        new(63, 67),
        new(68, 72),
        new(73, 77),
        new(78, 83),
        new(84, 89),
        new(90, 94),
    ];

    public TalkRows(int only)
        : this(only, only) { }

    public int Count => Last - First + 1;

    public static int OldestOfMixed(bool isMale) => isMale ? 490 : 491;

    /// <summary>The first of three.</summary>
    public static int YoungestOfMixed(bool isMale) => isMale ? 492 : 495;

    public bool Holds(int row) => row >= First && row <= Last;

    public int PickOne([CallerFilePath] string file = "") => First == Last ? First : Dice.Int(First, Last + 1, file);
}
