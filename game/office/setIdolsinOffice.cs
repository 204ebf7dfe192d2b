namespace Lumora;

/// <summary>Puts the idols into a room: office, dorm or cafeteria.</summary>
public partial class setIdolsinOffice : Component
{
    /// <summary>Ids of the current group's members in the order of their places.</summary>
    public static string[] Idol_Numbers = [];
}
