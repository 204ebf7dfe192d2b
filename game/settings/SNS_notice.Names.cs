namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class SNS_notice
{
    /// <summary>The kind of account that brought the last gain.</summary>
    public static int SNS_N;

    /// <summary>Who had that gain.</summary>
    public static int Idol_Number;
}
