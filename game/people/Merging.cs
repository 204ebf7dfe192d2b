namespace Lumora;

/// <summary>A trainee who leaves hands on half of all abilities and fans to a member.</summary>
public static class Merging
{
    const int Topic = 26,
        ForTopic = 100;

    /// <summary>Does not take the trainee out of the roster. Merges are counted up to a limit, and the hundredth inspires a topic.</summary>
    public static void Merge(string trainee, string member, int counted = int.MaxValue)
    {
        foreach (var stat in Stats.Abilities.Append("fan"))
            Stats.Add(member, stat, Stats.Read(trainee, stat) / 2);
        Log.Write(nameof(Merging), $"{trainee} hands on abilities to {member}");
        var times = Store.Int("PlusAbility_i");
        if (times < counted)
            Store.Set("PlusAbility_i", ++times);
        if (times >= ForTopic && Store.Int("Topic_" + Topic) == 0)
            Scene.After(5, Tell);
    }

    static void Tell() => date_controll.NewTopicOnce(Topic);
}
