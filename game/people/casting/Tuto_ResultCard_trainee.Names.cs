namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Tuto_ResultCard_trainee
{
    /// <summary>What the six of them wear.</summary>
    public Node[] Head,
        Clo,
        Leg1,
        Leg2,
        SpHair,
        SpClo;
}
