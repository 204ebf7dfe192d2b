namespace Lumora;

/// <summary>
/// A place that shows the current group, like the dorm and the cafeteria: it sets itself up anew when another group
/// becomes current or a member leaves.
/// </summary>
public interface IFollowsGroup
{
    void GroupChanged();

    /// <summary>Tells every such place that is open.</summary>
    static void TellAll()
    {
        foreach (var place in Main_controll.Main_Panel.Below<IFollowsGroup>().ToArray())
            place.GroupChanged();
    }
}
