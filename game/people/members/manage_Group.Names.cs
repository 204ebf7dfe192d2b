namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class manage_Group
{
    /// <summary>Their ids.</summary>
    public IReadOnlyList<string> Idol_Numbers => [.. _members.Select(member => member.ToString())];
}
