namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class PerformanceScene
{
    /// <summary>The same in one row of the stands, whichever wave runs.</summary>
    public void fan_position_1() => Spawn(0);

    public void fan_position_2() => Spawn(1);

    public void fan_position_3() => Spawn(2);

    public void fan_position_4() => Spawn(3);

    public void fan_position_5() => Spawn(4);

    public void fan_position_6() => Spawn(5);

    public void fan_position_7() => Spawn(6);
}
