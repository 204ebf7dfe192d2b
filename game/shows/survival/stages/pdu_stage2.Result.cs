namespace Lumora;

/// <summary>The four scores, the winner, and the points that everybody takes to the ranking.</summary>
public partial class pdu_stage2
{
    const int ConceptPointsRow = 2060;
    const int VoteWeight = 1000;
    const int CenterBonus = 50_000;
    const float FadeSeconds = 3;

    /// <summary>The four totals, the smallest first.</summary>
    public readonly List<long> concept_sco = [];

    /// <summary>Everybody with final points, team by team.</summary>
    public readonly List<Contestant> Pdu_data = [];

    /// <summary>What the place of the player's team has brought.</summary>
    public int PlusBonusPoint;

    Node[] tears = [];

    /// <summary>The teams by their places; empty until the scores are compared.</summary>
    List<int> _placing = [];

    long VotePoints(int team) => (long)Votes[team] * VoteWeight;

    long TotalOf(int team) => VotePoints(team) + _teams[team].ConceptPoints;

    protected override IEnumerable<Beat<BattleStage>> ScoreOf(int team)
    {
        var votes = $"Team {_teams[team].Name} {text_controll.data[VotesRow]}";
        var concept = $"Team {_teams[team].Name} {text_controll.data[ConceptPointsRow]}";
        var sum = $"{votes} + {text_controll.data[ConceptPointsRow]}";
        return
        [
            OpenScore(team, votes),
            Piece(() => team == 0 ? $"{votes} {Votes[team]}" : $"{votes} {Votes[team]:n0}"),
            Piece(() => $"{votes} {Votes[team]:n0} X {VoteWeight}"),
            Piece(() => $"{votes} {Votes[team]:n0} X {VoteWeight} = {VotePoints(team):n0}"),
            Piece(() => ""),
            Piece(() => concept),
            Piece(() => $"{concept} = {_teams[team].ConceptPoints:n0}", 2 * PieceSeconds),
            Piece(() => ""),
            Piece(() => sum),
            Piece(() => $"{sum} = {TotalOf(team):n0}"),
            Do(() => ShowTotal(team, TotalOf(team)), team == Teams.Last() ? PieceSeconds : TotalSeconds),
        ];
    }

    protected override void CloseScores() => talk_73();

    public void talk_73()
    {
        concept_sco.Clear();
        concept_sco.AddRange(Teams.Select(TotalOf).Order());
        HoldBreath();
        Then(talk_74, PieceSeconds);
    }

    /// <summary>Of teams with equal totals the one that performed earlier is ahead.</summary>
    public void talk_74()
    {
        limit_time.Text = "";
        _placing = [.. Teams.OrderByDescending(TotalOf)];
        foreach (var (place, team) in _placing.Index())
        {
            Light(team, true);
            team_counts[team].Text = Joins.Place(place + 1);
        }

        Arrange(pdu_concept_select.SizeOf(_teams[_placing[0]].Concept));
        Then(talk_75, PieceSeconds);
    }

    public void talk_75()
    {
        if (_placing.Count == 0)
            talk_74();

        var winner = _placing[0];
        costume_int = winner + 1;
        Dress();
        Celebrate(winner);
        limit_time.Active = false;
        foreach (var tear in tears)
            tear.Active = Dice.Int(0, 2) == 0;

        PlusBonusPoint = BonusOf(TeamOfHearts);
        AwardShowPoints(PlusBonusPoint, $"+{PlusBonusPoint}");
        ScoreEverybody();
        Say(Voice.Host, $"{text_controll.data[WinnerRow]} {_teams[winner].Name}!!", talk_76);
    }

    int BonusOf(int team) => Rules.BonusOf(_placing.IndexOf(team));

    /// <summary>The player's trainee has her team's bonus among her show points.</summary>
    void ScoreEverybody()
    {
        var center = Season.OtherCenter;
        Pdu_data.Clear();
        foreach (var team in Teams)
        {
            foreach (var member in _teams[team].Members)
            {
                long bonus = member.IsEntrant ? Season.Points : BonusOf(team);
                Pdu_data.Add(member.Plus(member.Seat == center ? bonus + CenterBonus : bonus));
            }
        }

        Season.OtherCenter = null;
    }

    public void talk_76()
    {
        FilmPerformer(0);
        Say(Voice.Host, FarewellRow, talk_77);
    }

    public void talk_77()
    {
        Caption.Hide();
        panel_out.Active = true;
        Pdu_data_Arrange.Clear();
        Pdu_data_Arrange.AddRange(Ranked(Pdu_data));
        Then(SetNext, FadeSeconds);
    }

    public void SetNext() => HandOver(nameof(pdu_ranking));
}
