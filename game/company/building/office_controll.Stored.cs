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
}
