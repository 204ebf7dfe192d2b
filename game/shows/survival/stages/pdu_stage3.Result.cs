namespace Lumora;

/// <summary>The seven scores, the places, and the points that everybody takes to the ranking.</summary>
public partial class pdu_stage3
{
    const int StageScoreRow = 2085;
    const float FadeSeconds = 3;

    /// <summary>The stage goes a moment after the ceremony has come over it.</summary>
    const float LeaveSeconds = 4;

    /// <summary>The stage score of the team that is being scored.</summary>
    public long test_score;

    /// <summary>The two parts of the points of the member who was scored last.</summary>
    public int AbilityPoint,
        ConceptPoint;

    /// <summary>The seven totals; the smallest first, once all have been read out.</summary>
    public readonly List<long> color_sco = [];

    /// <summary>The name of the winning colour.</summary>
    public string final_rank = "";
    public bool MeWin;

    readonly long[] _totals = new long[pdu_get_team.TeamCount];

    public List<Contestant> All_Trainee => [.. pdu_get_team.Teams.SelectMany(members => members)];

    // ---------------------------------------------------------------- the scores

    protected override IEnumerable<Beat<BattleStage>> ScoreOf(int team)
    {
        var votes = $"{NameOf(team)} {text_controll.data[VotesRow]}";
        var stage = $"{NameOf(team)} {text_controll.data[StageScoreRow]}";
        var sum = $"{votes} + {text_controll.data[StageScoreRow]}";

        // Green's score is known one step before it is shown.
        var isEarly = team == Green;
        return
        [
            OpenScore(team, votes),
            Piece(() => $"{votes} = {Votes[team]:n0}"),
            Piece(() => ""),
            Do(() => Judge(isEarly, () => stage), PieceSeconds),
            Do(() => Judge(!isEarly, () => $"{stage} = {test_score:n0}"), PieceSeconds),
            Piece(() => ""),
            Piece(() => sum),
            Piece(() => $"{sum} = {Votes[team] + test_score:n0}"),
            Do(() => NoteTotal(team), TotalSeconds),
        ];

        void Judge(bool isDue, Func<string> words)
        {
            if (isDue)
                ScoreStage(team);

            WriteScore(words());
        }
    }

    /// <summary>The player's team got its score, and its members their points, in the dress room.</summary>
    void ScoreStage(int team)
    {
        NowTeamN = team;
        if (IsMine(team))
        {
            test_score = pdu_dressroom.MyAllPoint;
            return;
        }

        Change(team, member => member.Scored(DrawPoints(member)));
        test_score = LineUpOf(team).Sum(member => member.Points ?? 0);
    }

    int DrawPoints(Contestant member)
    {
        var ability = Dice.Int(0, GradePoints.Abilities);
        if (GradePoints.Of(member.Grade) is { } grade)
        {
            ConceptPoint = grade.Concept.Roll();
            AbilityPoint = grade.Ability[ability];
        }

        return ConceptPoint + AbilityPoint;
    }

    void NoteTotal(int team)
    {
        _totals[team] = Votes[team] + test_score;
        color_sco.Add(_totals[team]);
        ShowTotal(team, _totals[team]);
    }

    static void Change(int team, Func<Contestant, Contestant> change)
    {
        var members = pdu_get_team.Teams[team];
        for (var place = 0; place < members.Count; place++)
            members[place] = change(members[place]);
    }

    protected override void CloseScores() => talk_110();

    public void talk_110()
    {
        color_sco.Sort();
        limit_time.Text = "";
        HoldBreath();
        Then(talk_111, TotalSeconds);
    }

    // ---------------------------------------------------------------- the places

    /// <summary>Counted from 0. Teams with equal totals hold all the places that they share.</summary>
    IEnumerable<int> PlacesOf(int team) =>
        _totals.OrderDescending().Index().Where(place => place.Item == _totals[team]).Select(place => place.Index);

    public void talk_111()
    {
        foreach (var team in Teams)
        {
            Light(team, true);
            var bonus = PlacesOf(team).Sum(Rules.BonusOf);
            Change(team, member => member.Plus(bonus));
        }

        foreach (var place in PlacesOf(pdu_get_team.MyTeamN))
            RewardEntrant(Rules.BonusOf(place));

        PresentWinner();
        ResultPduData.Clear();
        ResultPduData.AddRange(Ranked(All_Trainee));
        Next(talk_112);
    }

    /// <summary>
    /// For each place of her team the player's trainee gets all her show points, with that place's bonus.
    /// </summary>
    void RewardEntrant(int bonus)
    {
        if (bonus > 0)
            AwardShowPoints(bonus, $"+{bonus:n0}");

        Change(pdu_get_team.MyTeamN, member => member.IsEntrant ? member.Plus(Season.Points) : member);
    }

    void PresentWinner()
    {
        var winner = Teams.Last(team => PlacesOf(team).Contains(0));
        final_rank = NameOf(winner);
        MeWin = PlacesOf(pdu_get_team.MyTeamN).Contains(0);
        limit_time.Text = $"{Joins.Place(1)} {final_rank}";
        limit_time.Label!.Align = "middle";
        limit_time.Label.LetterSize = 0;
        check_point();

        if (MeWin)
            SetMyCostumeSet();
        else
            DressAsPerformed(winner);

        Celebrate(winner);
    }

    public void talk_112() => Say(Voice.Host, $"{text_controll.data[WinnerRow]} {final_rank}!!", talk_113);

    public void talk_113()
    {
        FilmPerformer(0);
        Say(Voice.Host, FarewellRow, talk_114);
    }

    public void talk_114()
    {
        Caption.Hide();
        panel_out.Active = true;
        After(LeaveSeconds, Node.Remove);
        Then(GoNext, FadeSeconds);
    }

    public void GoNext()
    {
        Halt();
        Open(nameof(pdu_ranking)).Name = nameof(pdu_ranking);
    }
}
