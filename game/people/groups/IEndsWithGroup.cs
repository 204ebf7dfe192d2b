namespace Lumora;

/// <summary>
/// A panel in which the player works for the current group, or with its members: it closes when the group is gone.
/// </summary>
public interface IEndsWithGroup
{
    /// <summary>Leaves the panel. The group is still there, and has its due.</summary>
    void GroupEnds() => ((Component)this).Node.Remove();

    /// <summary>Closes every such panel that is open, the front one first.</summary>
    static void CloseAll()
    {
        foreach (var panel in Scene.Root.Below<IEndsWithGroup>().Reverse().ToArray())
        {
            if (panel is Component { Node.Removed: false })
                panel.GroupEnds();
        }
    }
}
