namespace Lumora;

/// <summary>A turn: the screen names the agency, its trainees dance, two verdicts, and the grades.</summary>
public partial class pdu_firstmeet
{
    const float AgencySeconds = 5;

    /// <summary>So long the camera stays on the agency's name.</summary>
    const float NameSeconds = 2.2f;
    const float ScreenZoom = 1.45f;
    const float MemberZoom = 1.9f;

    /// <summary>High enough for the agency's name to be above the picture.</summary>
    const float MemberRaised = 350;
    const int VerdictsOnGuests = 2;

    /// <summary>Which of the agencies' names is on the screen.</summary>
    int _agency;
    AuditionGroup? _onStage;

    /// <summary>Grade and name of the one who is judged.</summary>
    int test;
    string test_name = "";

    /// <summary>How many of the guests have been judged.</summary>
    int i_Guest;

    /// <summary>The average fans of the player's group.</summary>
    long final_n;

    AuditionGroup OnStage => _onStage ?? trainee_cerate[0];

    // ---------------------------------------------------------------- what all turns share

    void BeginTurn(string agency, AuditionGroup next)
    {
        Silence();
        company_int++;
        screen.Tint = Styles.Colour("white");
        screen_ani.Animation = Season.HasBoysLook ? "broadcasting/screen 1" : "broadcasting/screen";
        screen_ani.Active = true;
        screen_text.Text = agency;
        Camera.CutTo(screen, ScreenZoom);
        audio_controll.door_bell();
        After(NameSeconds, () => Gather(next));
    }

    void Gather(AuditionGroup group)
    {
        _onStage = group;
        group.GatherInTheDark();
        Camera.Wide();
    }

    void BringOn(AuditionGroup group)
    {
        if (_onStage != group)
            _onStage?.Leave();

        _onStage = group;
        group.StepIntoTheLight();
        Light(true);
        Camera.Wide();
    }

    void Judge(Voice judge, Action then)
    {
        var members = OnStage.Members;
        var member = members.Count == 1 ? members[0] : members.PickOne();
        if (member == null)
        {
            Next(then);
            return;
        }

        test = member.Grade;
        test_name = member.ShownName;
        Camera.CutTo(OnStage.Hear(member), MemberZoom, MemberRaised);
        Comment(judge, test_name + FirstMeetingLines.VerdictOn(test).DrawWords(), then);
    }

    void CallForGrades(Action then)
    {
        OnStage.Wait();
        Camera.Wide();
        Comment(Voice.FirstJudge, Rows[FirstMeetingLines.RevealRow], then);
    }

    void RevealGrades()
    {
        Silence();
        OnStage.Reveal();
        jury.Applaud();
        audio_controll.success();
        Next(talk_box_14);
    }

    public void talk_box_7()
    {
        var isPlayersTurn = company_int + 1 == my_int;
        if (!isPlayersTurn)
            _agency = Dice.Int(0, FirstMeetingLines.Agencies);

        if (isPlayersTurn)
            BeginTurn(Company.Name, trainee_cerate[0]);
        else
            BeginTurn(Rows[FirstMeetingLines.FirstAgencyRow + _agency], NextGroup);

        Then(isPlayersTurn ? talk_box_16 : talk_box_8, AgencySeconds);
    }

    public void talk_box_14()
    {
        btn_skip.Active |= company_int == my_int;
        OnStage.Leave();
        Light(false);
        screen_ani.Active = false;
        screen_text.Text = "";

        if (company_int < Turns)
            Announce(Voice.FirstJudge, Rows[FirstMeetingLines.NextAgencyRow], talk_box_7);
        else
            Announce(Voice.SecondJudge, Rows[FirstMeetingLines.ClosingRow], talk_box_15);
    }

    // ---------------------------------------------------------------- another agency

    AuditionGroup NextGroup => trainee_cerate[RandomTeam[time % RandomTeam.Count]];

    public void talk_box_8()
    {
        BringOn(NextGroup);
        time++;
        OnStage.Dance();
        Comment(Voice.Presenter, FirstMeetingLines.AboutAgency(_agency).DrawWords(), talk_box_10);
    }

    public void talk_box_10() => Judge(Voice.FirstJudge, then: talk_box_11);

    public void talk_box_11() => Judge(Voice.SecondJudge, then: talk_box_12);

    public void talk_box_12() => CallForGrades(then: talk_box_13);

    public void talk_box_13() => RevealGrades();

    // ---------------------------------------------------------------- the player's agency

    public void talk_box_16()
    {
        BringOn(trainee_cerate[0]);
        audio_controll.cheering();
        manage_company.AllFan = Group.Current.TotalFans;
        manage_company.AllFanAverage = final_n = Group.Current.AverageFans;
        Introduce(FirstMeetingLines.AboutPlayer(final_n)?.FirstRow, then: talk_box_17);
    }

    public void talk_box_17() => Introduce(FirstMeetingLines.AboutPlayer(final_n)?.SecondRow, then: talk_box_18);

    void Introduce(int? row, Action then)
    {
        if (row == null)
            Next(then);
        else
            Comment(Voice.Presenter, Rows[row.Value], then);
    }

    public void talk_box_18() => Judge(Voice.SecondJudge, then: talk_box_19);

    public void talk_box_19() => Judge(Voice.SecondJudge, then: talk_box_20);

    public void talk_box_20() => CallForGrades(then: talk_box_21);

    public void talk_box_21() => RevealGrades();

    // ---------------------------------------------------------------- the guest group, in place of the first agency

    public void talk_box_7_Guest()
    {
        BeginTurn("GUEST", GOBJ_Guest);
        Next(talk_box_8_Guest);
    }

    public void talk_box_8_Guest()
    {
        time++;
        BringOn(GOBJ_Guest);
        OnStage.Dance();
        Comment(Voice.Presenter, Rows[FirstMeetingLines.GuestGroupRow], talk_box_10_Guest);
    }

    public void talk_box_10_Guest()
    {
        i_Guest++;
        Judge(Voice.FirstJudge, then: i_Guest < VerdictsOnGuests ? talk_box_10_Guest : talk_box_12_Guest);
    }

    public void talk_box_12_Guest() => CallForGrades(then: talk_box_13_Guest);

    public void talk_box_13_Guest() => RevealGrades();
}
