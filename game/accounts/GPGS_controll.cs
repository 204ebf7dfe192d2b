namespace Lumora;

/// <summary>Backup and achievements.</summary>
public partial class GPGS_controll : Component
{
    /// <summary>The notification box of a running backup.</summary>
    public static Node? Noti;

    /// <summary>How many different people were ever cast; how many topics were found; how many trainees have left the roster.</summary>
    public static int GPGS_Achieve_1,
        GPGS_Achieve_4,
        GPGS_Achieve_7;

    /// <summary>Tells how many different people were cast, for the achievements.</summary>
    public static void Achieve_casting() =>
        Log.Write(nameof(GPGS_controll), $"{GPGS_Achieve_1 = Store.Int("GPGS_Achieve_1")} different people cast");

    /// <summary>Tells how many topics the player has found, for the achievements.</summary>
    public static void Achieve_Topic() => Log.Write(nameof(GPGS_controll), $"{GPGS_Achieve_4} topics found");

    /// <summary>Tells how many trainees have left the roster.</summary>
    public static void Achieve_Expulsion()
    {
        GPGS_Achieve_7 = Store.Int("GPGS_Achieve_7");
        Log.Write(nameof(GPGS_controll), $"{GPGS_Achieve_7} trainees released");
    }
}
