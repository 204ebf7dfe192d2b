namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class artrium_controll
{
    public static int dev_time1
    {
        get => Workbench.Iron.SecondsLeft;
        set => Workbench.Iron.SecondsLeft = value;
    }

    public static int dev_time2
    {
        get => Workbench.Bricks.SecondsLeft;
        set => Workbench.Bricks.SecondsLeft = value;
    }

    public static int dev_time3
    {
        get => Workbench.Apples.SecondsLeft;
        set => Workbench.Apples.SecondsLeft = value;
    }

    public static int dev_fill_int1
    {
        get => Workbench.Iron.SecondsGone;
        set => Workbench.Iron.SecondsGone = value;
    }

    public static int dev_fill_int2
    {
        get => Workbench.Bricks.SecondsGone;
        set => Workbench.Bricks.SecondsGone = value;
    }

    public static int dev_fill_int3
    {
        get => Workbench.Apples.SecondsGone;
        set => Workbench.Apples.SecondsGone = value;
    }

    public static int check_dev_time1
    {
        get => Workbench.Iron.IsInUse ? 1 : 0;
        set => Workbench.Iron.IsInUse = value == 1;
    }

    public static int check_dev_time2
    {
        get => Workbench.Bricks.IsInUse ? 1 : 0;
        set => Workbench.Bricks.IsInUse = value == 1;
    }

    public static int check_dev_time3
    {
        get => Workbench.Apples.IsInUse ? 1 : 0;
        set => Workbench.Apples.IsInUse = value == 1;
    }
}
