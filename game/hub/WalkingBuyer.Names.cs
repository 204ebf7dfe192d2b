namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class WalkingBuyer
{
    protected Node arm_1_img,
        arm_2_img;
}
