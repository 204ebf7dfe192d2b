namespace Lumora;

/// <summary>
/// The first meeting: four agencies present their trainees to the jury, and the player's is one of them.
/// </summary>
public partial class pdu_firstmeet : Episode
{
    const int Turns = 4;

    /// <summary>The player's agency is never the first.</summary>
    const int FirstTurnOfPlayer = 2;

    /// <summary>So many are drawn for the other agencies; the first of them stays at home.</summary>
    const int Extras = 15;

    /// <summary>In Korean the members of the guest group have names of just so many characters.</summary>
    const int GuestNameLength = 2;

    const float FirstLineSeconds = 2;
    const float PointsSeconds = .1f;

    /// <summary>The show points; see <see cref="Season.Points"/>.</summary>
    public static int bonus_point;

    /// <summary>Everybody, the best first.</summary>
    List<Contestant> PduData = [];
    List<Contestant> randomTrainee = [];

    /// <summary>The groups of the other agencies in their order, and how many of them have had their turn.</summary>
    readonly List<int> RandomTeam = [];
    int time;

    /// <summary>The running turn, from 1, and that of the player's agency.</summary>
    int company_int,
        my_int;

    /// <summary>The entrant alone, then groups of two to five.</summary>
    AuditionGroup[] trainee_cerate;
    AuditionGroup GOBJ_Guest;
    ShowJury jury;

    /// <summary>The pieces of the set that are dimmed between two turns, and the lights that are off then.</summary>
    Node[] img_rgba,
        beams;

    Node side_lights,
        screen,
        screen_ani,
        screen_text,
        bonus_point_text,
        btn_skip;

    Contestant Entrant => Season.EntrantAmong(PduData);

    protected override void FirstFrame()
    {
        audio_controll.shop_song();
        Season.KeptPoints = 0;
        Every(PointsSeconds, ShowPoints, first: 0);

        PduData = Season.Roster.ByGrade();
        CastGroups();
        DrawGroupOrder();
        Light(false);
        Then(talk_box_1, FirstLineSeconds);
    }

    void ShowPoints() => bonus_point_text.Text = $"{bonus_point:n0}";

    void CastGroups()
    {
        randomTrainee = ShowDraws.Some(PduData, Extras, other => !other.IsEntrant && !IsKeptForGuests(other));
        randomTrainee.AddRange(ShowDraws.Some(PduData, Extras - randomTrainee.Count, IsKeptForGuests));

        var taken = 1;
        foreach (var group in trainee_cerate.Skip(1))
        {
            group.Fill(randomTrainee.Skip(taken));
            taken += group.Room;
        }

        trainee_cerate[0].Fill([Entrant]);
    }

    /// <summary>Other agencies present somebody with so short a name only when they have nobody else.</summary>
    static bool IsKeptForGuests(Contestant other) =>
        !other.IsEntrant && Season.HasBoysLook && other.Name.Length <= GuestNameLength;

    /// <summary>All four are put in an order; the last one never comes.</summary>
    void DrawGroupOrder()
    {
        var groups = trainee_cerate.Length - 1;
        while (RandomTeam.Count < groups)
        {
            var group = ShowDraws.Between(1, groups);
            if (!RandomTeam.Contains(group))
                RandomTeam.Add(group);
        }

        RandomTeam.RemoveAt(groups - 1);
    }

    void Light(bool isLit)
    {
        foreach (var piece in img_rgba)
            piece.Tint = Styles.Colour(isLit ? "white" : "house-lights-down");

        foreach (var beam in beams)
            beam.Active = isLit;
    }

    /// <summary>A judge speaks, with the camera on the table.</summary>
    void Announce(Voice judge, string line, Action then, float seconds = LineSeconds)
    {
        Camera.CutTo(jury.GiveWord(judge)!);
        Caption.Say(judge, line);
        Then(then, seconds);
    }

    /// <summary>A judge speaks, while the camera stays where it is.</summary>
    void Comment(Voice judge, string line, Action then)
    {
        jury.GiveWord(judge);
        Say(judge, line, then);
    }

    void Silence()
    {
        jury.GiveWord(null);
        Caption.Hide();
        Camera.Wide();
    }

    // ---------------------------------------------------------------- the jury says hello

    static TextTable Rows => text_controll.data;

    public void talk_box_1()
    {
        my_int = ShowDraws.Between(FirstTurnOfPlayer, Turns);
        Announce(Voice.FirstJudge, FirstMeetingLines.Welcome.DrawWords(), talk_box_2, seconds: 3.6f);
    }

    public void talk_box_2() =>
        Announce(Voice.Presenter, FirstMeetingLines.Introduction.DrawWords(), talk_box_3, seconds: 3.6f);

    public void talk_box_3() => Announce(Voice.SecondJudge, FirstMeetingLines.Warning.DrawWords(), talk_box_4);

    public void talk_box_4() =>
        Announce(Voice.GuestJudge, Rows[FirstMeetingLines.GuestJudgeRow], talk_box_5, seconds: 3.3f);

    public void talk_box_5()
    {
        Silence();
        side_lights.Active = true;
        audio_controll.woop();
        Then(talk_box_6, seconds: 3);
    }

    public void talk_box_6()
    {
        var guestsMayCome = Season.HasBoysLook && Language.Current == Language.Korean;
        GOBJ_Guest.Fill(PduData.Where(contestant => guestsMayCome && contestant.Name.Length == GuestNameLength));

        Action firstTurn = GOBJ_Guest.Members.Count > 0 ? talk_box_7_Guest : talk_box_7;
        Comment(Voice.SecondJudge, Rows[FirstMeetingLines.ComeInRow], firstTurn);
    }

    // ---------------------------------------------------------------- the end

    public void talk_box_15()
    {
        Season.KeepPoints();
        HandOver(nameof(pdu_RankChart));
    }

    public void btn_skip_go()
    {
        audio_controll.btn_1();
        talk_box_15();
    }
}
