namespace Lumora;

/// <summary>The voters come forward one by one and name their center, while a board shows the leading three.</summary>
public partial class pdu_center_vote : Episode
{
    const float FirstLineSeconds = 3;
    const float ChangeSeconds = 1;
    const float FidgetSpeed = 7;
    const float VoterZoom = 1.5f;

    /// <summary>One vote in so many is given "for center".</summary>
    const int SolemnOneIn = 3;

    const int GirlForCenterRow = 1995,
        BoyForCenterRow = 1996,
        NervousRow = 2018,
        AmazedRow = 2019,
        TornRow = 2020,
        ChoiceRow = 2021,
        PlaceRow = 2022,
        ClosedRow = 2023,
        VotesRow = 2091;

    static readonly Sayings s_reasons = new(1997, Count: 20);

    /// <summary>The name of the one who got the last vote.</summary>
    string upper_b = "";

    /// <summary>The votes on the counter.</summary>
    int voting_people;

    /// <summary>Of the board's three places.</summary>
    Node[] place_labels,
        faces,
        names,
        votes;

    Node trainee_obj,
        voter_place,
        Name_t,
        talk_box2,
        chosen_face,
        talk_box_text2,
        vote_ppl_text,
        bonus_point_text,
        panel_2;

    Contestant Voter { get; set; } = null!;

    /// <summary>The name of the one who votes.</summary>
    string under_b => Voter.ShownName;

    protected override void FirstFrame()
    {
        audio_controll.shop_song();
        bonus_point_text.Text = $"{Season.Points:n0}";
        LabelPlaces();

        OpenBallot(Season.Roster.Select(WithNewGrade));
        ShowCount();
        if (startBrankN == 0 || vote_people == 0)
        {
            talk_box_10();
            return;
        }

        Call(vote_people_Data[0]);
        Then(talk_box_1, FirstLineSeconds);
    }

    static Contestant WithNewGrade(Contestant contestant, int seat)
    {
        var grades = pdu_cameratest.PduData_Rank_List_;
        return seat < grades.Count ? contestant with { Grade = grades[seat] } : contestant;
    }

    // ---------------------------------------------------------------- the board

    void LabelPlaces()
    {
        var word = text_controll.data[PlaceRow];
        var wordFollows = Language.Current == Language.Korean || Language.Current == Language.Japanese;
        foreach (var (i, label) in place_labels.Index())
            label.Text = wordFollows ? $"{i + 1}{word}" : $"{word} {i + 1}";
    }

    void ShowCount() => vote_ppl_text.Text = $"{voting_people}/{vote_people}";

    void SetCenterRanking()
    {
        var leaders = Ranking.Where(standing => standing.Votes > 0).Take(faces.Length);
        foreach (var (place, (candidate, count)) in leaders.Index())
        {
            var counted = Joins.Count(count, VotesRow);
            if (names[place].Text != candidate.Label || votes[place].Text != counted)
                names[place].Parent!.PlayState("pop");

            ShowFigure.Dress(faces[place], candidate);
            names[place].Text = candidate.Label;
            votes[place].Text = counted;
        }
    }

    // ---------------------------------------------------------------- a vote

    void Call(Contestant voter)
    {
        Voter = voter;
        ShowFigure.Dress(trainee_obj, voter);
        Name_t.Text = under_b;
    }

    void Vote()
    {
        var chosen = CastVote(Season.Points);
        upper_b = chosen.ShownName;
        ShowFigure.Dress(chosen_face, chosen);
        talk_box_text2.Text = upper_b;
        talk_box2.Active = true;
        trainee_obj.Animation = "still/present";
        SetCenterRanking();

        audio_controll.Increase_bell_1();
        if (chosen.IsEntrant)
        {
            audio_controll.yeah();
            Effects.Burst("hearts", talk_box2);
        }
    }

    string Proclaim()
    {
        var forCenter = text_controll.data[Season.HasBoysLook ? BoyForCenterRow : GirlForCenterRow];
        return Dice.Int(0, SolemnOneIn) == 0 ? $"{upper_b} {forCenter}!" : $"{upper_b}!";
    }

    void CountVote(string line)
    {
        voting_people++;
        ShowCount();
        Say(Voice.Of(Voter), line, then: IsOver ? talk_box_10 : talk_box_7);
    }

    void ClearStage()
    {
        Caption.Hide();
        Camera.Wide();
        talk_box2.Active = false;
        voter_place.Active = false;
    }

    // ---------------------------------------------------------------- the first voter takes some time

    public void talk_box_1() => Say(Voice.Of(Voter), NervousRow, then: talk_box_2);

    public void talk_box_2()
    {
        Camera.CutTo(trainee_obj, VoterZoom);
        Say(Voice.Of(Voter), AmazedRow, then: talk_box_3);
    }

    public void talk_box_3()
    {
        trainee_obj.AnimationSpeed = FidgetSpeed;
        trainee_obj.Person.Face = "surprised";
        Say(Voice.Of(Voter), TornRow, then: talk_box_4);
    }

    public void talk_box_4()
    {
        trainee_obj.AnimationSpeed = 1;
        trainee_obj.Person.Face = "closed";
        Say(Voice.Of(Voter), ChoiceRow, then: talk_box_5);
    }

    public void talk_box_5()
    {
        Camera.Wide();
        trainee_obj.Person.Face = "happy";
        Vote();
        Say(Voice.Of(Voter), Proclaim(), then: talk_box_6);
    }

    public void talk_box_6() => CountVote(s_reasons.DrawWords());

    // ---------------------------------------------------------------- the others

    public void talk_box_7()
    {
        ClearStage();
        Call(vote_people_Data[Math.Min(voting_people, vote_people - 1)]);
        Then(talk_box_8, ChangeSeconds);
    }

    public void talk_box_8()
    {
        voter_place.Active = true;
        trainee_obj.Animation = "wave";
        Then(talk_box_9, ChangeSeconds);
    }

    public void talk_box_9()
    {
        Vote();
        var reason = s_reasons.DrawWords();
        CountVote($"{Proclaim()} {reason}");
    }

    // ---------------------------------------------------------------- the result

    public void talk_box_10()
    {
        pdu_stage.HigherRanking.Clear();
        pdu_stage.HigherRanking.AddRange(Result);

        ClearStage();
        vote_ppl_text.Text = text_controll.data[ClosedRow];
        audio_controll.success();
        Effects.Burst("stars", faces[0]);
        Next(talk_box_11);
    }

    public void talk_box_11()
    {
        panel_2.Active = true;
        Next(talk_box_12);
    }

    public void talk_box_12() => HandOver(nameof(pdu_stage));
}
