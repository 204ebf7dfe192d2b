namespace Lumora;

/// <summary>What the fans of a group look like.</summary>
public static class FanLooks
{
    static readonly int[] s_ofBoys = [137, 138, 139];
    static readonly int[] s_ofGirls = [136, 137, 138, 139, 140];

    static readonly string[] s_costumeHalls = ["concert/_13", "concert/_14", "concert/_15"];

    /// <summary>A concert runs in one of the halls where everybody comes in the mascot's costume.</summary>
    public static bool IsCostumeHall =>
        Scene.Find("CONCERT(Clone)") != null && s_costumeHalls.Contains(Scene.Find("BG_panel")?.Sprite);

    /// <summary>The picture of a head from the front; its other sides and its body add an ending to it.</summary>
    public static string Any(string gender)
    {
        var looks = gender == "f" ? s_ofGirls : s_ofBoys;
        return "icon_" + looks[Draw.Int(0, looks.Length)];
    }

    /// <summary>A mixed group has fans of both kinds.</summary>
    public static string AnyGender() => Draw.Int(0, 2) == 0 ? "m" : "f";
}
