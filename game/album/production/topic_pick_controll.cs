namespace Lumora;

/// <summary>The topics that the player has found, to pick one for the album.</summary>
public partial class topic_pick_controll : Component
{
    /// <summary>The album that is being planned has a topic.</summary>
    public static bool TopicSelected;

    public static int topic_select_N => (int)Album.Topic;
}
