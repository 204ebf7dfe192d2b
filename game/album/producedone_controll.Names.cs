namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class producedone_controll
{
    public static string[] proIdol_Numbers => [.. Album.Members.Select(member => member.ToString())];
}
