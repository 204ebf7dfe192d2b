namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class CAFETERIA
{
    /// <summary>Which seats are taken, table by table.</summary>
    public bool[] Table0 => TakenAt(0);
    public bool[] Table1 => TakenAt(1);
    public bool[] Table2 => TakenAt(2);
    public bool[] Table3 => TakenAt(3);
    public bool[] Table4 => TakenAt(4);
    public bool[] Table5 => TakenAt(5);

    bool[] TakenAt(int table) => [.. CafeSeat.At(table).Select(_seated.ContainsKey)];
}
