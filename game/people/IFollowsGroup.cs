namespace Lumora;

/// <summary>A place that shows the current group, like the dorm and the cafeteria: it sets itself up anew when another one becomes current.</summary>
public interface IFollowsGroup
{
    void GroupChanged();
}
