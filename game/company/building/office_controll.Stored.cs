namespace Lumora;

public partial class office_controll
{
    const int LastVanLook = 10;

    /// <summary>The building's stage, 0 to 5.</summary>
    public static int Office_N
    {
        get => Studio.Stage;
        set => Studio.Stage = value;
    }

    /// <summary>The look of the van, 1 to 10.</summary>
    public static int Ven_N
    {
        get => Math.Clamp(Store.Int("Ven_N"), 1, LastVanLook);
        set => Store.Set("Ven_N", Math.Min(value, LastVanLook));
    }

    // ---------------------------------------------------------------- the look of each room, 1 to 10

    public static int Off_N
    {
        get => Studio.Lobby.Look;
        set => Studio.Lobby.Look = value;
    }

    public static int Prac_N
    {
        get => Studio.Dance.Look;
        set => Studio.Dance.Look = value;
    }

    public static int Reco_N
    {
        get => Studio.Vocal.Look;
        set => Studio.Vocal.Look = value;
    }

    public static int Vera_N
    {
        get => Studio.Variety.Look;
        set => Studio.Variety.Look = value;
    }

    public static int Act_N
    {
        get => Studio.Acting.Look;
        set => Studio.Acting.Look = value;
    }

    public static int Write_N
    {
        get => Studio.Lyrics.Look;
        set => Studio.Lyrics.Look = value;
    }

    public static int Comp_N
    {
        get => Studio.Composing.Look;
        set => Studio.Composing.Look = value;
    }
}
