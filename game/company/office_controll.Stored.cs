namespace Lumora;

public partial class office_controll
{
    const int LastStage = 5;
    const int LastLook = 10;

    /// <summary>The building's stage, 0 to 5.</summary>
    public static int Office_N
    {
        get => Math.Clamp(Store.Int("Office_N"), 0, LastStage);
        set => Store.Set("Office_N", value);
    }

    // ---------------------------------------------------------------- the look of each room, 1 to 10

    public static int Off_N
    {
        get => Look("Off_N");
        set => Store.Set("Off_N", value);
    }

    public static int Prac_N
    {
        get => Look("Prac_N");
        set => Store.Set("Prac_N", value);
    }

    public static int Reco_N
    {
        get => Look("Reco_N");
        set => Store.Set("Reco_N", value);
    }

    public static int Vera_N
    {
        get => Look("Vera_N");
        set => Store.Set("Vera_N", value);
    }

    public static int Act_N
    {
        get => Look("Act_N");
        set => Store.Set("Act_N", value);
    }

    public static int Write_N
    {
        get => Look("Write_N");
        set => Store.Set("Write_N", value);
    }

    public static int Comp_N
    {
        get => Look("Comp_N");
        set => Store.Set("Comp_N", value);
    }

    static int Look(string room) => Math.Clamp(Store.Int(room, 1), 1, LastLook);
}
