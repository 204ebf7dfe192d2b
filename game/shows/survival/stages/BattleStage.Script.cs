using Cue = Lumora.Beat<Lumora.BattleStage>;

namespace Lumora;

/// <summary>The steps talk_1, talk_2 and so on, from the host's welcome to the last team's score.</summary>
public abstract partial class BattleStage
{
    const int WelcomeLines = 4;
    const int NextTeamRow = 2049;
    const int LastTeamRow = 2050;
    const int AskTheAudienceRow = 2051;
    const int AllWereGoodRow = 2052;
    const int WhoWillWinRow = 2053;
    const int AllOfThemRow = 2054;
    const int ShallWeLookRow = 2055;
    const int YesRow = 836;
    const int ScoresRow = 2057;

    protected const int WinnerRow = 2058;
    protected const int FarewellRow = 2059;
    protected const int VotesRow = 2061;

    const float CutSeconds = 4;
    const float AfterCutSeconds = 2;
    const float ScoreLetters = 72;

    /// <summary>For so long each piece of a score stands.</summary>
    protected const float PieceSeconds = 1;
    protected const float TotalSeconds = 3;

    /// <summary>On the wall behind the host: the team whose score is read out.</summary>
    Node team_faces;
    Node hint;

    /// <summary>Made anew for each step: how long a team performs depends on whose it is.</summary>
    Script<BattleStage> Script
    {
        get
        {
            var numbers = Enumerable.InfiniteSequence(1, 1).Except(Rules.UnusedSteps);
            return new([.. Steps.Zip(numbers, (step, number) => step with { Number = number })]);
        }
    }

    IEnumerable<Cue> Steps =>
        [
            .. Enumerable.Range(Rules.WelcomeRow, WelcomeLines).Select(HostLine),
            .. Teams.SelectMany(TurnOf),
            HostLine(AskTheAudienceRow),
            FanLine(AllWereGoodRow),
            HostLine(WhoWillWinRow),
            FanLine(AllOfThemRow),
            HostLine(ShallWeLookRow),
            Do(CutToScores, CutSeconds),
            Do(PrepareScores, AfterCutSeconds),
            HostLine(ScoresRow),
            .. Teams.SelectMany(ScoreOf),
        ];

    /// <summary>The host's line before a team performs.</summary>
    protected abstract string Announcement(int team);

    /// <summary>The steps in which a team's score is read out.</summary>
    protected abstract IEnumerable<Cue> ScoreOf(int team);

    /// <summary>The step after the last team's score.</summary>
    protected abstract void CloseScores();

    public Action? Step(string name) =>
        name.Split('_') switch
        {
            ["talk", var text] when int.TryParse(text, out var number) && Script[number] != null => () => Talk(number),
            ["plus", "vote", var key] when TeamCalled(key) is { } team => () => VoteFor(team),
            _ => null,
        };

    protected int? TeamCalled(string key) =>
        Teams.Cast<int?>().FirstOrDefault(team => Rules.Acts[team!.Value].Key == key);

    void Talk(float number)
    {
        var script = Script;
        if (script[number] is not { } step)
        {
            CloseScores();
            return;
        }

        var next = script.Play(this, number);
        Then(() => Talk(next), step.Seconds);
    }

    protected static Cue Do(Action play, float seconds) => new(0, _ => play()) { Seconds = seconds };

    Cue HostLine(int row) => Line(Voice.Host, row, () => Camera.Alternate(host));

    Cue FanLine(int row) => Line(Voice.Fan, row, FilmAudience);

    Cue Line(Voice voice, int row, Action film)
    {
        return Do(Speak, LineSeconds);

        void Speak()
        {
            film();
            Caption.Say(voice, row);
        }
    }

    IEnumerable<Cue> TurnOf(int team) =>
        [
            Do(() => Announce(team), LineSeconds),
            Do(() => Perform(team), VoteSeconds(team) + 1),
            Do(() => EndPerformance(team), LineSeconds),
            Do(() => ClearStage(team), LineSeconds),
        ];

    void Announce(int team)
    {
        Caption.Say(Voice.Host, Announcement(team));
        ShowFaces(team);
    }

    void ClearStage(int team)
    {
        performers.Active = false;
        ShowHost(s_hostInTheMiddle);
        Camera.CutTo(host);
        Caption.Say(Voice.Host, team == Teams.Last() ? LastTeamRow : NextTeamRow);
    }

    // ---------------------------------------------------------------- the scores

    void CutToScores()
    {
        Caption.Say(Voice.Fan, YesRow);
        panel_out.Active = true;
    }

    void PrepareScores()
    {
        Cancel(text_reset);
        limit_time.Text = "-";
        panel_out.Active = false;
        hint.Active = false;
        ShowHost(s_hostAnnouncing);
        Camera.Wide();
        Caption.Hide();
    }

    /// <summary>The first step of a team's score.</summary>
    protected Cue OpenScore(int team, string words) => Do(() => BeginScore(team, words), PieceSeconds);

    void BeginScore(int team, string words)
    {
        if (team > 0)
            Light(team - 1, false);

        LightName(team, true);
        ShowFaces(team);
        Caption.Hide();
        limit_time.Active = true;
        limit_time.Label!.Align = "left";
        limit_time.Label.LetterSize = ScoreLetters;
        WriteScore(words);
    }

    /// <summary>A step that only writes on the score line. Its words are made when its turn has come.</summary>
    protected Cue Piece(Func<string> words, float seconds = PieceSeconds) => Do(() => WriteScore(words()), seconds);

    protected void WriteScore(string words)
    {
        limit_time.Text = words;
        if (words.Contains('='))
            audio_controll.coin();
    }

    protected void ShowTotal(int team, long total)
    {
        team_counts[team].Count(Votes[team], total, number => $"{number:n0}");
        Light(team, true);
        Movement.Jump(team_cards[team]);
        Camera.Wide();
        audio_controll.levelup();
    }

    void ShowFaces(int team)
    {
        var members = LineUpOf(team);
        foreach (var (place, face) in team_faces.Children.Index())
        {
            face.Active = place < members.Count;
            if (face.Active)
                ShowFigure.Dress(face, members[place]);
        }

        team_faces.Active = true;
        Movement.Jump(team_faces);
        FilmTeamWall();
    }

    /// <summary>A drum roll in the dark, before the winner is known.</summary>
    protected void HoldBreath()
    {
        Light(Teams.Last(), false);
        team_faces.Active = false;
        Camera.CutTo(host);
        audio_controll.award_drum();
    }

    /// <summary>All of them by their points, the best first. Equals keep their order.</summary>
    protected static IEnumerable<Contestant> Ranked(IEnumerable<Contestant> contestants) =>
        contestants.OrderByDescending(contestant => contestant.Points);
}
