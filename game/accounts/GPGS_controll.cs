namespace Lumora;

/// <summary>Backup and achievements.</summary>
public partial class GPGS_controll : Component
{
    /// <summary>The notification box of a running backup.</summary>
    public static Node? Noti;
    public static int GPGS_Achieve_4;
}
