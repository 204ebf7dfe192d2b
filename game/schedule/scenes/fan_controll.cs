namespace Lumora;

/// <summary>A fan in a crowd.</summary>
public partial class fan_controll : Component
{
    /// <summary>On the title the fans only dance.</summary>
    public bool nowlogoscene;

    /// <summary>Plays a movement of the crowd, like "fan_motion_10".</summary>
    public void Move(string state) => Node.PlayState(state);
}
