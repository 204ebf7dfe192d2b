namespace Lumora;

/// <summary>
/// Who dances in the fan cams. Each purpose has a dancer of its own, whose face announces it wherever it is offered.
/// </summary>
public static class FanCam
{
    /// <summary>Dancer and tip of the last one, with a blank between them.</summary>
    const string LastKey = "HouseAd_last";

    /// <summary>Those who dance on a new player's title.</summary>
    static readonly Character[] s_standIns = [new(142), new(145)];

    static readonly Dictionary<AdReward, Character> s_dancers = [];

    /// <summary>Who has been announced, the latest last.</summary>
    static readonly List<Character> s_announced = [];

    static IReadOnlyList<Character> Idols => Group.Current.Members is { Count: > 0 } members ? members : s_standIns;

    static string[] Last => Store.Text(LastKey).Split(' ');

    /// <summary>Who will dance for this. It stays the same until then, or until the idol leaves the group.</summary>
    public static Character DancerFor(AdReward purpose)
    {
        var idols = Idols;
        if (!s_dancers.TryGetValue(purpose, out var dancer) || !idols.Contains(dancer))
        {
            s_dancers.Remove(purpose);
            dancer = Choose(idols);
            s_dancers[purpose] = dancer;
        }

        return dancer;
    }

    /// <summary>Now the dance begins, and somebody else is announced for the next one.</summary>
    public static Character CallDancer(AdReward purpose)
    {
        var dancer = DancerFor(purpose);
        Store.Set(LastKey, $"{dancer} {Last[^1]}");
        s_dancers.Remove(purpose);
        foreach (var face in Scene.Root.Below<FanCamFace>())
            face.Show();

        return dancer;
    }

    /// <summary>Everybody's turn comes, and nobody dances twice in a row while there is a choice.</summary>
    static Character Choose(IReadOnlyList<Character> idols)
    {
        var rested = idols.Where(idol => $"{idol}" != Last[0]).ToList();
        var free = rested.Count > 0 ? rested : idols;
        var dancer = free.MinBy(idol => (s_announced.IndexOf(idol), Dice.Loose.Next()))!;
        s_announced.Remove(dancer);
        s_announced.Add(dancer);
        return dancer;
    }

    /// <summary>What the dancer advises; another thing than last time.</summary>
    internal static Tip NextTip()
    {
        var others = Enumerable.Range(0, Tip.All.Count).Where(tip => $"{tip}" != Last[^1]).ToList();
        var next = others[Dice.Loose.Next(others.Count)];
        Store.Set(LastKey, $"{Last[0]} {next}");
        return Tip.All[next];
    }
}

/// <summary>
/// Shows who will dance: the kit's part "fan-cam" on a button or in a question, or a whole figure named "dancer". The
/// end of its name says what for: "fan_cam/Casting".
/// </summary>
public class FanCamFace : Component, IFollowsGroup, IShowsOutfits
{
    Node dancer;

    AdReward Purpose => Enum.Parse<AdReward>(Node.NamedPart);

    protected override void Shown() => Show();

    public void GroupChanged() => Show();

    public void OutfitsChanged() => Show();

    public void Show() => Wardrobe.Dress(dancer, FanCam.DancerFor(Purpose));
}
