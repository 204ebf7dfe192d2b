namespace Lumora;

/// <summary>A fan in a crowd.</summary>
public partial class fan_controll : Component
{
    /// <summary>There are so many different fans.</summary>
    const int Looks = 24;

    Node fan;

    /// <summary>On the title the fans only dance.</summary>
    public bool nowlogoscene;

    protected override void Created()
    {
        fan.Person.Who = "fan/" + Draw.Loose.Next(1, Looks + 1);
        Node.AnimationSpeed = .85f + .3f * Draw.Loose.NextSingle(); // nobody waves quite like the next one
    }

    /// <summary>Plays a movement of the crowd, like "fan_motion_10"; now all together.</summary>
    public void Move(string state)
    {
        Node.AnimationSpeed = 1;
        Node.PlayState(state);
    }
}
