namespace Lumora;

/// <summary>A bench of the city's workshop. It makes its material while the game runs.</summary>
public sealed record Workbench(int Number, Material Makes)
{
    public const int Seconds = 600;
    public const int Yield = 10;

    public static readonly Workbench Iron = new(1, Material.Iron);
    public static readonly Workbench Bricks = new(2, Material.Bricks);
    public static readonly Workbench Apples = new(3, Material.Apples);

    public static readonly IReadOnlyList<Workbench> All = [Iron, Bricks, Apples];

    /// <summary>Counts down to -1.</summary>
    public int SecondsLeft
    {
        get => Store.Int("dev_time" + Number);
        set => Store.Set("dev_time" + Number, value);
    }

    public int SecondsGone
    {
        get => Store.Int("dev_fill_int" + Number);
        set => Store.Set("dev_fill_int" + Number, value);
    }

    /// <summary>From its start until what it has made is taken.</summary>
    public bool IsInUse
    {
        get => Store.Int("check_dev_time" + Number) == 1;
        set => Store.Set("check_dev_time" + Number, value ? 1 : 0);
    }

    public bool IsFinished => IsInUse && SecondsLeft < 1;
}
