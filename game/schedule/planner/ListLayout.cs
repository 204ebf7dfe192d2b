using System.Numerics;

namespace Lumora;

/// <summary>
/// How long a list of the planner is with so many cards, and where its middle lies. It grows downwards.
/// </summary>
sealed record ListLayout(int Cards, float Height, float Y)
{
    const float Width = 1732.9f;
    const float X = -1.5f;

    static readonly ListLayout[] s_all =
    [
        new(Cards: 3, Height: 1253, Y: 0),
        new(Cards: 4, Height: 1566.1f, Y: -122.65f),
        new(Cards: 5, Height: 1947.9f, Y: -348.8f),
        new(Cards: 6, Height: 2343.9f, Y: -511.9f),
        new(Cards: 7, Height: 2749.7f, Y: -714.8f),
    ];

    public static void Fit(Node list, int cards)
    {
        if (Array.Find(s_all, layout => cards <= layout.Cards) is not { } fitting)
            return;

        list.Size = new Vector2(Width, fitting.Height);
        list.At = new Vector2(X, fitting.Y);
    }
}
