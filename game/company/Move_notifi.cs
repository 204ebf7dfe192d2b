namespace Lumora;

/// <summary>The way between office, dorm and city.</summary>
public partial class Move_notifi : Component
{
    /// <summary>Where the player is: 0 office, 1 dorm, 2 city.</summary>
    public static int NowPLACE;
}
