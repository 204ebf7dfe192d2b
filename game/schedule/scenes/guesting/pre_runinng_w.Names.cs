namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pre_runinng_w
{
    Node motion_load;

    /// <summary>1 in a solo week, 2 in a group's.</summary>
    public static int ran_int => IsSolo ? 1 : 2;

    public void motion_controll() => motion_load.PlayState("motion_9");
}
