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

    /// <summary>A figure with the layers m_hair, m_clo, m_leg1 and m_leg2 becomes the chosen manager.</summary>
    public static void Dress(Node figure)
    {
        var manager = manage_controll.manager_N;
        figure.Find("m_hair")!.Sprite = $"Character/Manager/manager_hair_{manager}";
        figure.Find("m_clo")!.Sprite = $"Character/Manager/manager_clo_{manager}";
        figure.Find("m_leg1")!.Sprite = $"Character/Manager/manager_clo_{manager}_d";
        figure.Find("m_leg2")!.Sprite = $"Character/Manager/manager_clo_{manager}_d";
    }
}
