namespace Lumora;

/// <summary>The season outside, in the real world. It chooses looks and titles only.</summary>
/// <param name="Icon">Also the sign of the seasonal points.</param>
/// <param name="Ground">The kit's colour for a picture of it.</param>
public sealed record YearSeason(string Name, string Icon, string Ghost, string Ground)
{
    /// <summary>From spring on.</summary>
    public static readonly IReadOnlyList<YearSeason> All =
    [
        new("spring", Icon: "icon_189_7", Ghost: "icon_189_7_b", Ground: "pink"),
        new("summer", Icon: "icon_189_6", Ghost: "icon_189_5", Ground: "sky"),
        new("autumn", Icon: "icon_189_leaf", Ghost: "icon_189_leaf_b", Ground: "gold"),
        new("winter", Icon: "icon_189_1", Ghost: "icon_189", Ground: "lilac"),
    ];

    public static YearSeason Now => Of(Device.Now.Clock.Month);

    /// <summary>Also that of a month of the game, where the garden is seen.</summary>
    public static YearSeason Of(int month) =>
        month switch
        {
            3 or 4 or 5 => All[0],
            6 or 7 or 8 => All[1],
            9 or 10 or 11 => All[2],
            _ => All[3],
        };

    /// <summary>The face of its tab.</summary>
    public string Frame => "ui/season_" + Name;
}
