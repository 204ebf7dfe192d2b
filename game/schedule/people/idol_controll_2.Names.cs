namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class idol_controll_2
{
    public void Setfront() => Dress(Named, Facing.Front);
}
