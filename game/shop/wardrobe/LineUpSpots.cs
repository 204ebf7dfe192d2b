using System.Numerics;

namespace Lumora;

/// <summary>Where the members stand in the wardrobe, the first in front.</summary>
static class LineUpSpots
{
    /// <summary>For one to ten members.</summary>
    static readonly Vector2[][] s_free =
    [
        [new(0, -90)],
        [.. Pair(136, -90)],
        [new(0, -90), .. Pair(279, -40)],
        [.. Pair(136, -90), .. Pair(395, -49)],
        [new(0, -149), .. Pair(223, -113), .. Pair(433, -49)],
        [new(0, -157), .. Pair(223, -113), .. Pair(433, -49), new(0, 60)],
        [new(0, -157), .. Pair(245, -126), .. Pair(462, -49), .. Pair(125, 60)],
        [new(0, -157), .. Pair(223, -130), .. Pair(433, -91), .. Pair(633, -47), new(0, 61)],
        [new(0, -157), .. Pair(223, -130), .. Pair(433, -91), .. Pair(633, -47), .. Pair(156, 60)],
        [new(0, -157), .. Pair(223, -130), .. Pair(433, -91), .. Pair(633, -47), new(0, 43), .. Pair(244, 53)],
    ];

    /// <summary>Where a group with a centre stands otherwise; the first spot is the centre's.</summary>
    static readonly Vector2[][] s_aroundCentre =
    [
        [new(0, -149), .. Pair(279, -40)],
        [new(0, -149), .. Pair(290, -60), new(0, 60)],
    ];

    /// <summary>Where the makers of an album stand otherwise.</summary>
    static readonly Vector2[][] s_inStudio =
    [
        [new(0, -157), .. Pair(243, -126), .. Pair(504, -49), .. Pair(328, 60), new(0, 61)],
        [new(0, -157), .. Pair(252, -126), .. Pair(471, -12), .. Pair(663, 69), .. Pair(156, 60)],
        [new(0, -157), .. Pair(223, -130), .. Pair(471, -12), .. Pair(663, 69), new(0, 43), .. Pair(223, 53)],
    ];

    public static Vector2[] Free(int members) => Of(s_free, members) ?? s_free[^1];

    public static Vector2[] AroundCentre(int members) => Of(s_aroundCentre, members) ?? Free(members);

    public static Vector2[] InStudio(int members) => Of(s_inStudio, members) ?? Free(members);

    static Vector2[]? Of(Vector2[][] table, int members) => Array.Find(table, spots => spots.Length == members);

    /// <summary>One on the left, and one like it on the right.</summary>
    static Vector2[] Pair(float x, float y) => [new(-x, y), new(x, y)];
}
