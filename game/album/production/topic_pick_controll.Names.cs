namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class topic_pick_controll
{
    /// <summary>The topic behind each button; the first topic where none has been found.</summary>
    public int[] OpenedTopic_N => [.. topic_button.Select((_, place) => (int)(Topics.At(place) ?? default))];

    /// <summary>The topics found, each once.</summary>
    public List<int> TopicCheckList { get; } = [];

    public void CheckTopics()
    {
        foreach (var topic in Topics.Found)
        {
            Log.Write(nameof(topic_pick_controll), $"{TopicCheckList.Count}");
            if (!TopicCheckList.Contains((int)topic))
                TopicCheckList.Add((int)topic);
        }
    }

    public static int topic_select_N
    {
        get => (int)Album.Topic;
        set => Album.Topic = (Topic)value;
    }
}
