namespace Lumora;

/// <summary>How a fan looks: the pictures of its layers.</summary>
public sealed record FanLook(string Head, string Clothes, string Legs)
{
    static readonly int[] s_ofBoys = [137, 138, 139];
    static readonly int[] s_ofGirls = [136, 137, 138, 139, 140];

    /// <summary>Those who are seen from behind.</summary>
    static readonly FanLook[] s_onlookers =
    [
        new("icon_141_2", "icon_141_5", "icon_141_6"),
        new("icon_142_2", "icon_142_5", "icon_142_6"),
        new("icon_143_2", "icon_143_5", "icon_143_6"),
        new("icon_144_2", "icon_144_5", "icon_142_6"),
    ];

    /// <summary>Draws a fan of a group of this gender, seen from the front; null for a gender that is none.</summary>
    public static FanLook? Of(string gender)
    {
        if (gender == "x")
            gender = Draw.Int(0, 2) == 0 ? "m" : "f";

        if (gender is not ("m" or "f"))
            return null;

        var looks = gender == "m" ? s_ofBoys : s_ofGirls;
        return Numbered(looks[Draw.Int(0, looks.Length)]);
    }

    public static FanLook Onlooker() => s_onlookers[Draw.Int(0, s_onlookers.Length)];

    /// <summary>Anybody, without using up a draw of the game.</summary>
    public static FanLook Any() => Numbered(s_ofGirls[Draw.Loose.Next(s_ofGirls.Length)]);

    static FanLook Numbered(int look) => new($"icon_{look}", $"icon_{look}_3", $"icon_{look}_6");
}
