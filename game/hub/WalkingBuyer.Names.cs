namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class WalkingBuyer
{
    protected Node arm_1_img,
        arm_2_img;
}
