namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class manage_Group
{
    /// <summary>1: the member shown last has this account.</summary>
    public static int SNS_have_Insta,
        SNS_have_Face,
        SNS_have_Twi,
        SNS_have_You;

    /// <summary>Their ids.</summary>
    public IReadOnlyList<string> Idol_Numbers => [.. _members.Select(member => member.ToString())];
}
