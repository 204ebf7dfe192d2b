using System.Numerics;

namespace Lumora;

/// <summary>Where things stand at one stage of the building, in the units of its picture.</summary>
/// <param name="Focus">What the view begins on.</param>
/// <param name="Roof">The upper edge of the highest rooms.</param>
/// <param name="Ground">What is lower may lie behind the bars of sales: neither cat nor bird, nor the sign of a lesson.</param>
/// <param name="Reception">The middle of the shop's small picture of the lobby.</param>
/// <param name="Shelf">The middle of the trophies.</param>
/// <param name="Van">Null when it has a garage.</param>
/// <param name="Tree">The tree's place in its holder.</param>
/// <param name="Garden">Where the holder brings the foot of that tree.</param>
/// <param name="Cat">Where a visiting cat waits.</param>
/// <param name="Bird">Where the golden bird lands.</param>
/// <param name="FloorDrop">So much lower the idols stand, or their heads would reach into the rooms behind.</param>
/// <param name="Zoom">So large it is drawn, which brings all its rooms onto the screen.</param>
/// <param name="VisitorShift">So much further right cat and bird wait, or the cat would be out of sight, or behind a tab.</param>
/// <param name="Sky">The colour in which its picture ends at the top, and goes on behind the money bar.</param>
sealed record BuildingPlan(
    Vector2 Focus,
    float Roof,
    float Ground,
    Vector2 Reception,
    Vector2 Shelf,
    Vector2? Van,
    Vector2 Tree,
    Vector2 Garden,
    Vector2 Cat,
    Vector2 Bird = default,
    float FloorDrop = 0,
    float Zoom = .8f,
    float VisitorShift = 0,
    string Sky = "sky-day"
)
{
    static readonly BuildingPlan[] s_stages =
    [
        new(
            Focus: new(10, 210),
            Roof: 1042,
            Ground: -1165,
            Reception: new(-340, 300),
            Shelf: new(-340, 680),
            Van: new(369, -1089),
            Tree: new(569, 1067),
            Garden: new(-570, -1130),
            Cat: new(-222, -975),
            Bird: new(420, -880),
            FloorDrop: -50,
            Zoom: .9f,
            VisitorShift: 60
        ),
        new(
            Focus: new(90, 210),
            Roof: 1155,
            Ground: -1370,
            Reception: new(150, 500),
            Shelf: new(265, 960),
            Van: new(-490, -1127),
            Tree: new(1100, -836),
            Garden: new(960, -1150),
            Cat: new(-1082, -737),
            Bird: new(502, -965),
            VisitorShift: 210
        ),
        new(
            Focus: new(50, 180),
            Roof: 1332,
            Ground: -1328,
            Reception: new(65, 780),
            Shelf: new(65, 1110),
            Van: new(-177, -1222),
            Tree: new(-1160, 987.59f),
            Garden: new(480, -1090),
            Cat: new(-914, -1152),
            Bird: new(334, -763),
            VisitorShift: 230
        ),
        new(
            Focus: new(-20, 270),
            Roof: 1422,
            Ground: -1295,
            Reception: new(0, 900),
            Shelf: new(0, 1250),
            Van: new(-1035, -1086),
            Tree: new(42.412f, -1355),
            Garden: new(900, -1180),
            Cat: new(611, -1105),
            Bird: new(335, -895),
            Sky: "sky-dusk"
        ),
        new(
            Focus: new(0, 180),
            Roof: 1614,
            Ground: -1236,
            Reception: new(0, -420),
            Shelf: new(-10, -710),
            Van: new(-950, -1313),
            Tree: new(56, -1147),
            Garden: new(900, -1180),
            Cat: new(-237, -811),
            Bird: new(-83, -1096),
            FloorDrop: 170
        ),
        new(
            Focus: new(-40, 330),
            Roof: 1606,
            Ground: -1236,
            Reception: new(0, 380),
            Shelf: new(0, 700),
            Van: null,
            Tree: new(546, -981),
            Garden: new(-860, -1380),
            Cat: new(-237, -811),
            Bird: new(-83, -1096),
            FloorDrop: 170,
            Sky: "sky-rose"
        ),
    ];

    /// <summary>The height on the canvas at which the focus is seen.</summary>
    const float Middle = 210;

    public static BuildingPlan Now => s_stages[Studio.Stage];

    /// <summary>Where a height of the picture is seen while nothing is on sale, and before anybody has scrolled.</summary>
    public float OnCanvas(float height) => (height - Focus.Y) * Zoom + Middle;
}
