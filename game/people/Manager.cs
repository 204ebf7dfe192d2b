namespace Lumora;

/// <summary>One of the ten managers: the company level at which they come, and what they bring.</summary>
public sealed record Manager(int Level, string Iron, string Bricks, string Apples)
{
    public static readonly IReadOnlyList<Manager> All =
    [
        new(Level: 0, Iron: "?", Bricks: "?", Apples: "?"),
        new(Level: 20, Iron: "0", Bricks: "0", Apples: "1"),
        new(Level: 20, Iron: "1", Bricks: "0", Apples: "0"),
        new(Level: 20, Iron: "0", Bricks: "1", Apples: "0"),
        new(Level: 30, Iron: "1", Bricks: "0", Apples: "1"),
        new(Level: 30, Iron: "0", Bricks: "1", Apples: "1"),
        new(Level: 30, Iron: "1", Bricks: "1", Apples: "0"),
        new(Level: 40, Iron: "1", Bricks: "1", Apples: "1"),
        new(Level: 60, Iron: "2", Bricks: "2", Apples: "2"),
        new(Level: 80, Iron: "3", Bricks: "3", Apples: "3"),
    ];
}
