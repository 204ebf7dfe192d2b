namespace Lumora;

/// <summary>
/// What the manager says of a topic that nobody has found yet: how it is found, and how far that is. The words stand in
/// resources/texts/topics.csv; a topic without any comes from an idol's story.
/// </summary>
public static class TopicHint
{
    const string Story = "topics.story";

    /// <summary>For those that take patience: how often it has been done, and how often it takes.</summary>
    static readonly Dictionary<Topic, (Func<int> Done, int Needed)> s_counted = new()
    {
        [Topic.GoldenWings] = (() => Store.Int("GoldenBirdPoint"), sche_notifi_controll.BoxesForTopic),
        [Topic.StubbornHeart] = (() => Album.AdviceTaken, produ_notifi_controll.AdviceForTopic),
        [Topic.Destiny] = (() => Store.Int("HowManyTimesSpIdol"), Trainee_window.ChoicesForTopic),
        [Topic.Legacy] = (() => Merging.Count, Merging.MergesForTopic),
        [Topic.LoveLetter] = (() => Company.AutographSessions, sche_result_controll.AutographsForTopic),
        [Topic.CuriousCat] = (() => sche_notifi_controll.cat_love, sche_notifi_controll.FullAffection),
    };

    public static string Of(Topic topic)
    {
        var row = $"topics.{topic}";
        var words = Texts.Get(Texts.Has(row) ? row : Story);
        return s_counted.TryGetValue(topic, out var count) ? string.Format(words, count.Done(), count.Needed) : words;
    }
}
