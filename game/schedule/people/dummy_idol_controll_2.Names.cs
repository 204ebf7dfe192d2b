namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class dummy_idol_controll_2
{
    public static int random_dummy;
}
