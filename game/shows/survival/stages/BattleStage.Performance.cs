namespace Lumora;

/// <summary>A team on the stage, and its live vote.</summary>
public abstract partial class BattleStage
{
    const int MyVoteSeconds = 30;
    const int OthersVoteSeconds = 10;
    const float AutomaticVoteSeconds = .5f;
    const float CountSeconds = .1f;

    /// <summary>In the last seconds of the player's vote the clock beats.</summary>
    const int HurrySeconds = 5;

    static readonly DiceRange s_closingPoses = new(0, 5);
    static readonly DiceRange s_praiseRows = new(2042, 2049);

    /// <summary>The seconds that are left of the vote.</summary>
    public int timer_int;

    /// <summary>The team on the stage is the player's.</summary>
    public bool HaveMe;

    int _performing;

    /// <summary>Makes the figures this team in its costumes, and begins its song.</summary>
    protected abstract void BringOn(int team);

    /// <summary>Whether hearts that are collected after the team's performance still show on the board.</summary>
    protected virtual bool ShowsLateHearts(int team) => false;

    int VoteSeconds(int team) => IsMine(team) ? MyVoteSeconds : OthersVoteSeconds;

    void Perform(int team)
    {
        _performing = team;
        HaveMe = IsMine(team);
        Light(team, true);
        light_on();
        Caption.Hide();
        HideHost();
        Camera.Wide();

        BringOn(team);
        performers.Active = true;
        foreach (var figure in trainee_obj)
            figure.Animation = ShowDraws.Move(Rules.Acts[team].Dance);

        OpenVote(team);
    }

    void OpenVote(int team)
    {
        StopClocks();
        pdu_fan_controll.GivesHearts = HaveMe;
        if (HaveMe)
            Every(CountSeconds, text_reset, first: 0);
        else
            Every(AutomaticVoteSeconds, VoteAutomatically, first: 0);

        hint.On = HaveMe;
        timer_int = VoteSeconds(team);
        limit_time.Active = true;
        Every(1, timer, first: 0);
    }

    void StopClocks()
    {
        Cancel(VoteAutomatically);
        Cancel(timer);
    }

    public void timer()
    {
        limit_time.Text = $"00:{timer_int:00}";
        FilmPerformance();
        if (HaveMe && timer_int is > 0 and <= HurrySeconds)
        {
            Movement.Jump(limit_time);
            audio_controll.heartbeat();
        }

        if (--timer_int != 0)
            return;

        pdu_fan_controll.GivesHearts = false;
        foreach (var figure in trainee_obj)
            figure.Animation = ShowDraws.Move(s_closingPoses.Roll());
    }

    void VoteAutomatically() => VoteFor(_performing);

    void VoteFor(int team)
    {
        Votes[team] += Rules.AutomaticVotes.Roll();
        team_counts[team].Text = $"{Votes[team]}";
    }

    public void text_reset()
    {
        foreach (var team in Teams)
            team_counts[team].Text = $"{Votes[team]}";
    }

    void EndPerformance(int team)
    {
        pdu_fan_controll.GivesHearts = false;
        StopClocks();
        if (!ShowsLateHearts(team))
            Cancel(text_reset);

        hint.On = false;
        light_off();
        ShowHost(s_hostAtTheSide);
        Camera.Wide();
        audio_controll.title_sound();
        audio_controll.yeah();
        Caption.Say(Voice.Host, s_praiseRows.Roll());
    }

    protected static void PlaySong(Stat concept)
    {
        Action song = concept switch
        {
            Stat.Cool => audio_controll.CoolSong,
            Stat.Cute => audio_controll.CuteSong,
            Stat.Pretty => audio_controll.PrettySong,
            _ => audio_controll.SexySong,
        };
        song();
    }
}
