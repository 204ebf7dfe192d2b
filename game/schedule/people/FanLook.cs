namespace Lumora;

/// <summary>How a fan looks: the pictures of its layers.</summary>
public sealed record FanLook(string Head, string Clothes, string Legs)
{
    const string Nothing = "blank";
    const string Mascot = "Character/Idols/Sp_hair/Sh_co_0";

    /// <summary>The mascot's costume is one picture from head to foot.</summary>
    public static readonly FanLook Costume = new(Head: Nothing, Clothes: Mascot + "_b", Legs: Nothing);
    public static readonly Colour CostumeColour = Styles.Colour("fan-costume");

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

    static readonly string[] s_costumeHalls = ["concert/_13", "concert/_14", "concert/_15"];

    /// <summary>A concert runs in one of the halls where everybody comes in the mascot's costume.</summary>
    public static bool IsCostumeHall =>
        Scene.ShowsAny("CONCERT(Clone)") && s_costumeHalls.Contains(Scene.Find("BG_panel")?.Sprite);

    public bool IsCostume => Head == Nothing;

    /// <summary>The same fan, who was seen from the front.</summary>
    public FanLook FromBehind =>
        IsCostume ? this with { Clothes = Mascot + "_d" } : new(Head + "_2", Head + "_5", Legs);

    /// <summary>Draws a fan of a group of this gender, seen from the front; null for a gender that is none.</summary>
    public static FanLook? Of(string gender) =>
        gender switch
        {
            "m" or "f" => For(gender),
            "x" => For(AnyGender()),
            _ => null,
        };

    /// <summary>Draws a fan of girls ("f") or, for anything else, of boys.</summary>
    public static FanLook For(string gender) => Numbered((gender == "f" ? s_ofGirls : s_ofBoys).PickOne());

    /// <summary>The same, with one more lot for the costume.</summary>
    public static FanLook OrCostume(string gender)
    {
        var looks = gender == "f" ? s_ofGirls : s_ofBoys;
        var lot = Dice.Int(0, looks.Length + 1);
        return lot < looks.Length ? Numbered(looks[lot]) : Costume;
    }

    /// <summary>A mixed group has fans of both kinds.</summary>
    public static string AnyGender() => Dice.Int(0, 2) == 0 ? "m" : "f";

    public static FanLook Onlooker() => s_onlookers[Dice.Int(0, s_onlookers.Length)];

    /// <summary>Anybody, without using up a draw of the game.</summary>
    public static FanLook Any() => Numbered(s_ofGirls[Dice.Loose.Next(s_ofGirls.Length)]);

    public static FanLook Numbered(int look) => new($"icon_{look}", $"icon_{look}_3", $"icon_{look}_6");
}
