namespace Lumora;

/// <summary>The topics for albums that the player has found.</summary>
public static class Topics
{
    public static int Count
    {
        get => Store.Int("concept_count");
        set => Store.Set("concept_count", value);
    }

    /// <summary>In the order in which they were found.</summary>
    public static IReadOnlyList<Topic> Found =>
        [.. Enumerable.Range(0, Math.Max(0, Count)).Select(place => (Topic)Store.Int(PlaceKey(place)))];

    /// <summary>How many an album can choose from; every agency knows four.</summary>
    public static int Offered => Store.Int("concept_count", 4);

    /// <summary>The one that was found at this place; null when the store names none.</summary>
    public static Topic? At(int place)
    {
        var topic = (Topic)Store.Int(PlaceKey(place), -1);
        return Enum.IsDefined(topic) ? topic : null;
    }

    public static bool IsFound(Topic topic) => Store.Int("Topic_" + (int)topic) != 0;

    /// <summary>Keeps a topic from being found again while it is not yet in the list.</summary>
    public static void MarkFound(Topic topic) => Store.Set("Topic_" + (int)topic, 1);

    /// <summary>All of them, in the order of their numbers.</summary>
    public static void FindAll()
    {
        Count = 0;
        foreach (var topic in Enum.GetValues<Topic>())
            Add(topic);
    }

    /// <summary>Puts a topic at the end of the list.</summary>
    public static void Add(Topic topic)
    {
        Put(Count, topic);
        Count++;
    }

    /// <summary>Puts a topic at a place of the list, whatever stood there.</summary>
    public static void Put(int place, Topic topic)
    {
        MarkFound(topic);
        Store.Set(PlaceKey(place), (int)topic);
    }

    static string PlaceKey(int place) => "TopicList_" + place;
}
