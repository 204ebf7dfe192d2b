using System.Numerics;

namespace Lumora;

/// <summary>One of the six seats at one of the cafeteria's six tables.</summary>
sealed record CafeSeat(int Table, int Number)
{
    public const int PerTable = 6;

    /// <summary>The current group's table; the others belong to everybody else.</summary>
    public const int OwnTable = 1;

    const int PerSide = 3;
    const float Apart = 176;

    /// <summary>From the table's middle to the hips of those behind it, and of those before it.</summary>
    const float FarSideY = 132;
    const float NearSideY = -30;

    static readonly Vector2[] s_tables =
    [
        new(-760, 90),
        new(-60, 90),
        new(-760, -340),
        new(-60, -340),
        new(-760, -770),
        new(-60, -770),
    ];

    /// <summary>It lies behind the table; from the others the player sees backs.</summary>
    public bool FacesUs => Number < PerSide;

    public Vector2 Place =>
        s_tables[Table] + new Vector2((Number % PerSide - 1) * Apart, FacesUs ? FarSideY : NearSideY);

    public static IEnumerable<CafeSeat> At(int table) =>
        Enumerable.Range(0, PerTable).Select(number => new CafeSeat(table, number));

    /// <summary>Puts a diner of the kit here: behind the table with a plate, or before it on a stool.</summary>
    public void Seat(Node diner)
    {
        diner.At = Place;
        Furnish(diner, behindTable: FacesUs, onStool: !FacesUs);
    }

    public static void StandUp(Node diner) => Furnish(diner, behindTable: false, onStool: false);

    static void Furnish(Node diner, bool behindTable, bool onStool)
    {
        diner.Find("above_table")!.Clips = behindTable;
        diner.Find("Plate")!.Active = behindTable;
        diner.Find("stool")!.Active = onStool;
    }
}
