namespace Lumora;

/// <summary>The attendance board.</summary>
public partial class ATTENDANCE : Component
{
    /// <summary>Gems of the last check-in.</summary>
    public static int AttendanceAlone;
}
