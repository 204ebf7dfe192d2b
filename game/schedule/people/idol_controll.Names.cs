namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class idol_controll
{
    public void SetBackImg() => Dress(Named, Facing.Back);
}
