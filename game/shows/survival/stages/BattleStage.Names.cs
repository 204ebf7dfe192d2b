namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class BattleStage
{
    protected Node[] head = [],
        clo = [],
        leg1 = [],
        leg2 = [];

    /// <summary>Their points alone, the highest first.</summary>
    protected static List<int> PointsOf(IEnumerable<Contestant> contestants) =>
        [.. Ranked(contestants).Select(contestant => contestant.Points ?? 0)];
}
