namespace Lumora;

/// <summary>The dialog that begins a new group: what kind it is and how it is called.</summary>
public partial class MakeGroup : Component
{
    /// <summary>Kind ("m", "f" or "x" for both) and name of the group that is being formed, and the slot it will have.</summary>
    public static string SelectedGender = "", NewGroupName = "";
    public static int NewGroup_N;
}
