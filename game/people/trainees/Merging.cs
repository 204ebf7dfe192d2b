namespace Lumora;

/// <summary>A trainee who leaves hands on half of all abilities and fans to a member.</summary>
public static class Merging
{
    /// <summary>So many merges inspire a topic.</summary>
    public const int MergesForTopic = 100;

    /// <summary>The topic waits until the trainee's farewell is over.</summary>
    const float TopicSeconds = 5;

    const string CountKey = "PlusAbility_i";

    /// <summary>Does not take the trainee out of the roster.</summary>
    /// <param name="mostCounted">Merges beyond this number are not counted.</param>
    public static void Merge(Character trainee, Character member, int mostCounted = int.MaxValue)
    {
        foreach (var stat in Stat.Abilities)
            member.Add(stat, trainee[stat] / 2);

        // Fans are merged as the profiles show them, with the precision of a float.
        member.Fans = Stored.Sum(member.RoundedFans, trainee.RoundedFans / 2);

        Log.Write(nameof(Merging), $"{trainee} hands on abilities to {member}");
        CountMerge(mostCounted);
    }

    static void CountMerge(int mostCounted)
    {
        if (Store.Int(CountKey) < mostCounted)
            Stored.Count(CountKey);

        if (Store.Int(CountKey) >= MergesForTopic && !Topics.IsFound(Topic.Legacy))
            Scene.After(TopicSeconds, InstantNewTopic);
    }

    static void InstantNewTopic() => NewTopic.Find(Topic.Legacy);
}
