namespace Lumora;

/// <summary>Backup and achievements.</summary>
public partial class GPGS_controll : Component
{
    /// <summary>The notification box of a running backup.</summary>
    public static Node? Noti;
    public static int GPGS_Achieve_4;

    /// <summary>Tells how many topics the player has found, for the achievements.</summary>
    public static void Achieve_Topic() => Log.Write(nameof(GPGS_controll), $"{GPGS_Achieve_4} topics found");
}
