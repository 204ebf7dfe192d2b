namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class coupon_controll
{
    public static void SetTeacherImage() => Move_notifi.SetTeacherImage();
}
