using System.Numerics;

namespace Lumora;

/// <summary>Where the idols of a place begin and where they may walk. A figure's point is its hips.</summary>
/// <param name="Slots">Where they stand at first: the members in their order, then the special idol.</param>
/// <param name="Walkable">What walls and furniture leave free; the parts overlap where one leads into the next.</param>
/// <param name="FigureSize">How large people are here.</param>
public sealed record Floor(Vector2[] Slots, Floor.Area[] Walkable, float FigureSize = .82f)
{
    public sealed record Area(float Left, float Right, float Bottom, float Top)
    {
        public bool Holds(Vector2 place) => place.X >= Left && place.X <= Right && place.Y >= Bottom && place.Y <= Top;
    }

    static readonly Vector2[] s_towerSlots = Rows([-3, -214], [-530, -332, -123, 83, 285, 511]);

    /// <summary>In the towers the studios lie right behind the lobby, and no head may reach into them.</summary>
    static readonly Area s_towerLobby = new(Left: -570, Right: 550, Bottom: -290, Top: 0);

    /// <summary>One for each stage of the building.</summary>
    static readonly Floor[] s_offices =
    [
        new(
            Rows([318, 141, -47], [-701, -514, -324, -143, 47]),
            [new(Left: -780, Right: 100, Bottom: -50, Top: 350), new(Left: -430, Right: 100, Bottom: -410, Top: 350)]
        ),
        new(
            [.. Rows([645, 411], [178, 389]), .. Rows([118], [-465, -260, -57, 140, 341]), .. Rows([-78], [-260, -57])],
            [new(Left: -530, Right: 390, Bottom: -110, Top: 140), new(Left: 150, Right: 390, Bottom: -510, Top: 720)]
        ),
        new(Rows([773, 555, 331], [-243, -44, 155, 345]), [new(Left: -250, Right: 380, Bottom: 40, Top: 880)]),
        new(Rows([913, 684, 438], [-327, -113, 97, 305]), [new(Left: -335, Right: 335, Bottom: -200, Top: 940)]),
        new(s_towerSlots, [s_towerLobby]),
        new(
            s_towerSlots,
            [
                s_towerLobby,
                new(Left: -570, Right: 120, Bottom: -530, Top: 0),
                new(Left: -40, Right: 260, Bottom: -290, Top: 480),
            ]
        ),
    ];

    public static Floor Office => s_offices[Studio.Stage];

    /// <summary>Soles stay behind the TV and clear of the plants.</summary>
    public static Floor Home { get; } =
        new(
            Rows([675, 487, 297], [-230, -37, 156, 348]),
            [
                new(Left: -280, Right: 540, Bottom: 130, Top: 700),
                new(Left: -280, Right: -150, Bottom: -560, Top: 200),
                new(Left: -420, Right: -150, Bottom: -560, Top: -20),
            ],
            FigureSize: .89f
        );

    public static Floor Cafeteria { get; } =
        new(
            Rows([512], [-1046, -853, -657, -467, -277, 85, 105, 295, 487, 679, 861]),
            [
                new(Left: -1180, Right: 1150, Bottom: 470, Top: 512),
                new(Left: -130, Right: 1080, Bottom: 470, Top: 860),
                new(Left: 400, Right: 1150, Bottom: 150, Top: 700),
            ]
        );

    public bool Holds(Vector2 place)
    {
        foreach (var area in Walkable)
        {
            if (area.Holds(place))
                return true;
        }

        return false;
    }

    static Vector2[] Rows(float[] heights, float[] places) =>
        [.. heights.SelectMany(y => places.Select(x => new Vector2(x, y)))];
}
