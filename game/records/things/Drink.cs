namespace Lumora;

/// <summary>The drink that the main screen sells to tired idols, and that the shop makes stronger.</summary>
public static class Drink
{
    public const string LevelKey = "beverage_lv";

    public const int TopLevel = 50;
    public const int HPPerLevel = 2;
    public const int LevelsPerPicture = 5;

    const int FirstPicture = 76;
    const int LastPicture = 85;

    public static int Level
    {
        get => Math.Max(1, Store.Int(LevelKey));
        set => Store.Set(LevelKey, value);
    }

    public static int HP => Level * HPPerLevel;

    public static string Picture => "icon_" + Math.Min(LastPicture, FirstPicture + Level / LevelsPerPicture);
}
