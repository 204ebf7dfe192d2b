namespace Lumora;

/// <summary>The vote for the center: those with an A or better stand for it, all others vote.</summary>
public sealed class CenterBallot
{
    /// <summary>From so many show points on, so many of a hundred votes go to the entrant for certain.</summary>
    sealed record Favour(int Points, int Votes);

    static readonly Favour[] s_favours = [new(Points: 20_000, Votes: 20), new(Points: 10_000, Votes: 5)];

    readonly List<Contestant> _candidates;
    readonly List<Contestant> _others;
    readonly int[] _votes;

    public CenterBallot(IEnumerable<Contestant> everybody)
    {
        var sorted = everybody.ByGrade();
        _candidates = sorted.FindAll(contestant => contestant.Grade <= ShowGrade.A);
        _others = sorted.FindAll(contestant => contestant.Grade > ShowGrade.A);
        _votes = new int[_candidates.Count];

        Voters = [.. ShowDraws.Some(_others).OrderByDescending(voter => voter.IsEntrant)];
    }

    /// <summary>In the order in which they come forward; the entrant is the first.</summary>
    public IReadOnlyList<Contestant> Voters { get; }

    public bool CanBeHeld => _candidates.Count > 0 && Voters.Count > 0;

    public int Cast => _votes.Sum();

    /// <summary>When the entrant votes, there is no time for the last of three or more.</summary>
    public bool IsOver => Cast >= Voters.Count - (Voters is [{ IsEntrant: true }, _, _, ..] ? 1 : 0);

    /// <summary>Most votes first, then the better grade, then the seat that is the greater text.</summary>
    public List<(Contestant Candidate, int Votes)> Board =>
        [
            .. _candidates
                .Zip(_votes)
                .OrderByDescending(entry => entry.Second)
                .ThenBy(entry => entry.First.Grade)
                .ThenByDescending(entry => $"{entry.First.Seat}", StringComparer.Ordinal),
        ];

    /// <summary>Everybody: the center first, the voters last.</summary>
    public IEnumerable<Contestant> Result =>
        (Cast > 0 ? Board.Select(entry => entry.Candidate) : _candidates).Concat(_others);

    /// <summary>Counts one vote, and gives who got it.</summary>
    public Contestant Vote(int showPoints)
    {
        var chosen = Draw.Int(0, _candidates.Count);
        var entrant = _candidates.FindIndex(candidate => candidate.IsEntrant);
        if (entrant >= 0)
        {
            var favour = Array.Find(s_favours, favour => showPoints >= favour.Points);
            var isFavoured = favour != null && Draw.Int(0, 100) < favour.Votes;
            var second = Draw.Int(0, _candidates.Count);
            chosen = isFavoured ? entrant : second;
        }

        _votes[chosen]++;
        return _candidates[chosen];
    }
}
