using System.Numerics;

namespace Lumora;

/// <summary>Something that pops up in a week's scene and can be tapped.</summary>
public sealed record Pickup(string Template)
{
    public static readonly Pickup Heart = new("schedule/prefab/love");
    public static readonly Pickup Note = new("schedule/prefab/music");
    public static readonly Pickup Gem = new("schedule/prefab/gem_stone");
    public static readonly Pickup Bad = new("schedule/prefab/bad");

    /// <summary>So far above a fan does it appear.</summary>
    const float OverFan = 250;

    /// <summary>A crowd is wider than the screen; farther out than this a pickup could not be tapped.</summary>
    const float Reach = 800;

    public static Node Drop(Pickup kind, Node parent, Vector2 at)
    {
        var pickup = Templates.Place(kind.Template, parent);
        pickup.At = at;
        return pickup;
    }

    /// <summary>Over a fan's head, and in front of the whole scene.</summary>
    public static void DropOver(Pickup kind, Node fan)
    {
        if (Scene.Find(schedule_controll_2.SceneArea) is { } area)
            RiseOver(Templates.Place(kind.Template, area), fan);
    }

    /// <summary>
    /// Its place follows from the fan's own numbers, wherever the crowd hangs; it floats there from the fan.
    /// </summary>
    public static void RiseOver(Node pickup, Node fan)
    {
        pickup.At = new(Math.Clamp(fan.X, -Reach, Reach), fan.Y + OverFan);
        Movement.ComeFrom(pickup, fan.Screen);
    }
}
