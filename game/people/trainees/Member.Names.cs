namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Member
{
    /// <summary>Who was tapped last.</summary>
    public static Character? MemberNumber;

    /// <summary>That one's place in the roster.</summary>
    public static int name_N_i;
}
