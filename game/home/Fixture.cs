using System.Numerics;

namespace Lumora;

/// <summary>Where a seated idol's speech bubble hangs, so that it leaves room for the neighbour's.</summary>
public enum BubbleSide
{
    Above,
    Left,
    Right,
    High,
}

/// <summary>A place at a piece of furniture.</summary>
/// <param name="At">The hips of who sits there.</param>
/// <param name="FromSet">It lies there from this set of furniture on, up to the next one that is named.</param>
public sealed record HomeSeat(Vector2 At, BubbleSide Bubble = BubbleSide.Above, int FromSet = 0);

/// <summary>How somebody fits the furniture, which is smaller than those who walk before it.</summary>
/// <param name="Lift">So far above the seat's place the hips are seen.</param>
/// <param name="Covered">A table top, a sofa, a tub or a blanket hides the legs, and so much more of the body.</param>
public sealed record Posture(float Size, float Lift = 0, float? Covered = null)
{
    public static readonly Posture Walking = new(Size: 1);
}

/// <summary>
/// Something in the dorm that idols use. It raises a concept by its room's level, for as much strength.
/// </summary>
/// <param name="Seats">For each seat, its places in the sets of furniture.</param>
public sealed record Fixture(
    string Name,
    Furnishing Part,
    Stat Concept,
    Action<Me_Idol_controll> Act,
    Action<Select_IdolInOffice> Talk,
    HomeSeat[][] Seats
)
{
    public static readonly Fixture Kitchen = new(
        nameof(Kitchen),
        Furnishing.Kitchen,
        Stat.Cute,
        idol => idol.SetKitchenAct(),
        idol => idol.SetFunTalk_KitchenT(),
        [
            [
                new(new(-443, 1092)),
                new(new(-443, 1080), FromSet: 2),
                new(new(-308, 1080), FromSet: 10),
                new(new(-245, 1080), FromSet: 18),
                new(new(-277, 1080), FromSet: 19),
            ],
        ]
    )
    {
        Posture = new(Size: .84f, Lift: -70),
    };

    public static readonly Fixture Table = new(
        nameof(Table),
        Furnishing.Kitchen,
        Stat.Cute,
        idol => idol.SetTableAct(),
        idol => idol.SetFunTalk_TableT(),
        [
            [
                new(new(539, 985)),
                new(new(493, 985), FromSet: 1),
                new(new(399, 973), BubbleSide.Left, FromSet: 2),
                new(new(340, 973), BubbleSide.Left, FromSet: 10),
                new(new(352, 973), BubbleSide.Left, FromSet: 17),
                new(new(346, 973), BubbleSide.Left, FromSet: 20),
            ],
            [
                new(new(563, 973), BubbleSide.Right, FromSet: 2),
                new(new(552, 973), BubbleSide.Right, FromSet: 10),
                new(new(563, 973), BubbleSide.Right, FromSet: 17),
                new(new(557, 973), BubbleSide.Right, FromSet: 20),
            ],
        ]
    )
    {
        Posture = new(Size: .9f, Lift: 20, Covered: 0),
    };

    public static readonly Fixture Tv = new(
        nameof(Tv),
        Furnishing.TvCorner,
        Stat.Cool,
        idol => idol.SetTVAct(),
        idol => idol.SetFunTalk_TVT(),
        [
            [new(new(582, -545), BubbleSide.Right)],
            [new(new(465, -545), BubbleSide.High)],
            [new(new(371, -545), BubbleSide.Left)],
        ]
    )
    {
        Posture = new(Size: .74f, Lift: 22, Covered: 0),
    };

    public static readonly Fixture Wash = new(
        nameof(Wash),
        Furnishing.Bathroom,
        Stat.Pretty,
        idol => idol.SetWashAct(),
        idol => idol.SetFunTalk_WashT(),
        [
            [new(new(-1158, 551), BubbleSide.Right), new(new(-1158, 597), BubbleSide.Right, FromSet: 1)],
        ]
    )
    {
        Posture = new(Size: .74f, Lift: -30),
    };

    public static readonly Fixture Toilet = new(
        nameof(Toilet),
        Furnishing.Bathroom,
        Stat.Pretty,
        idol => idol.SetToiletAct(),
        idol => idol.SetFunTalk_ToiletT(),
        [
            [new(new(-504, 589), BubbleSide.Right)],
        ]
    )
    {
        Posture = new(Size: .74f, Lift: 32),
    };

    public static readonly Fixture Bath = new(
        nameof(Bath),
        Furnishing.Bathroom,
        Stat.Pretty,
        idol => idol.SetBathAct(),
        idol => idol.SetFunTalk_BathT(),
        [
            [new(new(-1077, 282), BubbleSide.Right)],
        ]
    )
    {
        Posture = new(Size: .74f, Lift: 92, Covered: 50),
    };

    public static readonly IReadOnlyList<Fixture> Bedrooms =
    [
        Beds(0, new(new(-1052, -57), BubbleSide.High), new(new(-899, -57), BubbleSide.Right)),
        Beds(1, new(new(1017, 518), BubbleSide.Left), new(new(1170, 518), BubbleSide.High)),
        Beds(2, new(new(1017, -82), BubbleSide.Left), new(new(1170, -82), BubbleSide.High)),
        Beds(3, new(new(1017, 1118), BubbleSide.Left), new(new(1170, 1118), BubbleSide.High)),
        Beds(4, new(new(-1052, 1116), BubbleSide.High), new(new(-900, 1116), BubbleSide.Right)),
    ];

    /// <summary>In the order in which a refusal looks at them.</summary>
    public static readonly IReadOnlyList<Fixture> Bathroom = [Wash, Toilet, Bath];

    /// <summary>In the order of the dorm's buttons.</summary>
    public static readonly IReadOnlyList<Fixture> All = [Kitchen, Table, Tv, .. Bathroom, .. Bedrooms];

    public Posture Posture { get; init; } = Posture.Walking;

    public int Level => Part.Estate.Level;

    /// <summary>The simplest tables have only one.</summary>
    public int SeatCount => Seats.Count(places => places[0].FromSet <= Math.Max(0, Part.Number));

    /// <summary>A seat where it lies in the furniture that stands there now.</summary>
    public HomeSeat this[int seat] =>
        Seats[seat].LastOrDefault(place => place.FromSet <= Part.Number) ?? Seats[seat][0];

    static Fixture Beds(int bedroom, HomeSeat first, HomeSeat second) =>
        new(
            "Room" + bedroom,
            Furnishing.Bedrooms[bedroom],
            Stat.Sexy,
            idol => idol.SetRoomAct(),
            idol => idol.SetFunTalk_RoomT(),
            [
                [first],
                [second],
            ]
        )
        {
            Posture = new(Size: .7f, Lift: -85, Covered: 125),
        };
}
