namespace Lumora;

/// <summary>The count: those with an A or better stand for the center, all others vote.</summary>
public partial class pdu_center_vote
{
    /// <summary>From so many show points on, so many of a hundred votes go to the entrant for certain.</summary>
    sealed record Favour(int Points, int Votes);

    /// <summary>A candidate on the board. As a text the better grade is the greater number: "12/6/20/Alora".</summary>
    sealed record Standing(Contestant Candidate, int Votes)
    {
        public override string ToString() => $"{Votes}/{Candidate with { Grade = ShowGrade.F + 1 - Candidate.Grade }}";
    }

    static readonly Favour[] s_favours = [new(Points: 20_000, Votes: 20), new(Points: 10_000, Votes: 5)];

    /// <summary>Everybody with the new grades, the best first.</summary>
    List<Contestant> PduData = [];

    /// <summary>The voters in the order in which they come forward; the entrant is the first.</summary>
    List<Contestant> vote_people_Data = [];

    /// <summary>The candidates, and the votes of each.</summary>
    List<Contestant> Higher_people_Data = [];
    int[] Higher_people_Vote = [];

    /// <summary>When the entrant votes, there is no time for the last of three or more.</summary>
    public bool IsOver => Cast >= vote_people - (vote_people_Data is [{ IsEntrant: true }, _, _, ..] ? 1 : 0);

    /// <summary>Everybody: the center first, the voters last.</summary>
    public IEnumerable<Contestant> Result =>
        (Cast > 0 ? Ranking.Select(standing => standing.Candidate) : Higher_people_Data).Concat(Voters);

    IEnumerable<Contestant> Voters => PduData.Skip(startBrankN);
    int vote_people => vote_people_Data.Count;
    int Cast => Higher_people_Vote.Sum();

    /// <summary>Where the grade B begins: the number of the candidates.</summary>
    int startBrankN => PduData.Count(contestant => contestant.Grade <= ShowGrade.A);

    /// <summary>The entrant's place among the candidates, and whether there is one.</summary>
    int MyHighRankArrayN => Higher_people_Data.FindIndex(candidate => candidate.IsEntrant);
    bool MyRankUpB => MyHighRankArrayN >= 0;

    /// <summary>Most votes first, then the better grade, then the seat that is the greater text.</summary>
    List<Standing> Ranking =>
        [
            .. Higher_people_Data
                .Zip(Higher_people_Vote, (candidate, votes) => new Standing(candidate, votes))
                .OrderByDescending(standing => standing.Votes)
                .ThenBy(standing => standing.Candidate.Grade)
                .ThenByDescending(standing => $"{standing.Candidate.Seat}", StringComparer.Ordinal),
        ];

    public void OpenBallot(IEnumerable<Contestant> everybody)
    {
        PduData = everybody.ByGrade();
        SetVotePeopleData();
        SetHigherPeopleData();
    }

    void SetVotePeopleData()
    {
        var voters = ShowDraws.Some(PduData, PduData.Count, contestant => contestant.Grade > ShowGrade.A);
        vote_people_Data = [.. voters.OrderByDescending(voter => voter.IsEntrant)];
    }

    void SetHigherPeopleData()
    {
        Higher_people_Data = PduData[..startBrankN];
        Higher_people_Vote = new int[startBrankN];
    }

    /// <summary>Counts one vote, and gives who got it.</summary>
    public Contestant CastVote(int showPoints)
    {
        var chosen = Dice.Int(0, startBrankN);
        if (MyRankUpB)
        {
            var favour = Array.Find(s_favours, favour => showPoints >= favour.Points);
            var isFavoured = favour != null && Dice.Int(0, 100) < favour.Votes;
            var second = Dice.Int(0, startBrankN);
            chosen = isFavoured ? MyHighRankArrayN : second;
        }

        Higher_people_Vote[chosen]++;
        return Higher_people_Data[chosen];
    }
}
