namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Turntable
{
    public void MakeAnim_1() => TurnTo(1);

    public void MakeAnim_2() => TurnTo(2);

    public void MakeAnim_3() => TurnTo(3);
}
