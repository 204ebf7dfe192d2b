namespace Lumora;

/// <summary>A bench of the city's workshop. It makes its material while the game runs.</summary>
public sealed record Workbench(int Number, Material Makes, int Yield)
{
    public const int Seconds = 600;

    public static readonly Workbench Iron = new(1, Material.Iron, Yield: 10);
    public static readonly Workbench Bricks = new(2, Material.Bricks, Yield: 10);

    /// <summary>Enough for a season of the survival show well within a group's first contract.</summary>
    public static readonly Workbench Apples = new(3, Material.Apples, Yield: 30);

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
