using System.Numerics;

namespace Lumora;

/// <summary>
/// The stage of both battles: teams perform in turn to a live vote, then their scores are read out. Who the teams are,
/// what they wear and how they are scored is told by the style battle and the colour-team stage.
/// </summary>
public abstract partial class BattleStage : Episode, IHasSteps
{
    const float SignSeconds = 1.4f;
    const float FirstLineAfter = 3;

    static readonly Vector2 s_hostInTheMiddle = new(0, -480);
    static readonly Vector2 s_hostAtTheSide = new(-600, -640);
    static readonly Vector2 s_hostAnnouncing = new(0, -520);

    /// <summary>For each figure of the stage, in the order of a team's members.</summary>
    protected Node[] trainee_obj = [];

    /// <summary>The group of all figures.</summary>
    protected Node performers;

    /// <summary>The countdown, and later the line on which a score is worked out.</summary>
    protected Node limit_time;
    protected Node panel_out;

    /// <summary>The score board: for each team its card, its name and its number.</summary>
    protected Node[] team_cards = [],
        team_names = [],
        team_counts = [];

    Node[] spotlights = [],
        effects = [];
    Node stage_1,
        panel_in,
        dusk,
        host,
        host_light,
        confetti,
        info_text,
        bonus_point_obj,
        bonus_point_text,
        Plus_bonusPoint_t;

    /// <summary>The battle that is on the screen.</summary>
    public static BattleStage? OnAir =>
        Scene.Find<BattleStage>(nameof(pdu_stage2)) ?? Scene.Find<BattleStage>(nameof(pdu_stage3));

    protected abstract BattleRules Rules { get; }

    /// <summary>The live votes of each team.</summary>
    protected abstract int[] Votes { get; }

    /// <summary>The team to which a heart goes now; may be none of them.</summary>
    protected abstract int TeamOfHearts { get; }

    protected IEnumerable<int> Teams => Enumerable.Range(0, Votes.Length);

    /// <summary>In the order in which they stand on the stage.</summary>
    protected abstract IReadOnlyList<Contestant> LineUpOf(int team);

    protected abstract bool IsMine(int team);

    /// <summary>Forgets the last battle and learns the teams of this one.</summary>
    protected abstract void Prepare();

    protected override void FirstFrame()
    {
        Array.Clear(Votes);
        text_controll.CustomProcess_2();
        Season.LoadPoints();
        audio_controll.title_sound();

        panel_in.Animation = null;
        info_text.Text = text_controll.data[Rules.HintRow];
        bonus_point_obj.On = Season.IsForBoys;
        bonus_point_obj.Animated = false;
        bonus_point_obj.Animation = "Animation/show_points_rise";
        check_point();
        light_off();
        ShowHost(s_hostInTheMiddle);
        ShowFigure.DrawBackToFront(trainee_obj);

        Prepare();
        MarkMyTeam();
        After(SignSeconds, RaiseCurtain);
        Every(FanSeconds, fan_plus_check, FirstFansAfter);
        Then(() => Talk(Script.First), FirstLineAfter);
    }

    void RaiseCurtain()
    {
        panel_in.Animation = "Animation/Black";
        panel_in.PlayState("FadeIn");
    }

    /// <summary>A battle that is broken off must not leave the audience giving hearts.</summary>
    protected override void Removed() => pdu_fan_controll.GivesHearts = false;

    void MarkMyTeam()
    {
        foreach (var team in Teams)
        {
            var face = team_cards[team].Find("my_face")!;
            face.Active = IsMine(team);
            if (face.Active && LineUpOf(team).FirstOrDefault(member => member.IsEntrant) is { } entrant)
                ShowFigure.Dress(face, entrant);
        }
    }

    // ---------------------------------------------------------------- points and votes

    public void check_point() => bonus_point_text.Text = $"{Season.Points:n0}";

    /// <summary>Counts the votes of a heart. Gives the label that shows them.</summary>
    public Node? TakeVotes(int votes)
    {
        if (!Teams.Contains(TeamOfHearts))
            return null;

        Votes[TeamOfHearts] += votes;
        return team_counts[TeamOfHearts];
    }

    protected void AwardShowPoints(int bonus, string shownAs)
    {
        Season.AddPoints(bonus);
        Plus_bonusPoint_t.Text = shownAs;
        Movement.Jump(Plus_bonusPoint_t);
        bonus_point_obj.Animated = true;
        check_point();
    }

    // ---------------------------------------------------------------- light

    public void light_on() => SwitchLights(true);

    public void light_off()
    {
        SwitchLights(false);
        foreach (var team in Teams)
            Light(team, false);
    }

    void SwitchLights(bool on)
    {
        LightSet(on);
        foreach (var spotlight in spotlights)
        {
            spotlight.Animated = on;
            spotlight.Tint = Styles.Colour(Shade(on));
            spotlight.On = on;
        }

        foreach (var effect in effects)
            effect.Active = on;
    }

    protected void LightSet(bool on)
    {
        stage_1.Tint = Styles.Colour(Shade(on));
        dusk.Active = !on;
    }

    /// <summary>A team's name and number on the score board.</summary>
    protected void Light(int team, bool on)
    {
        LightName(team, on);
        team_counts[team].TextColour = Styles.Colour(Shade(on));
    }

    void LightName(int team, bool on)
    {
        team_names[team].TextColour = Styles.Colour(Shade(on));
        team_cards[team].On = on;
    }

    static string Shade(bool isLit) => isLit ? "white" : "unlit";

    // ---------------------------------------------------------------- who is on the stage

    void ShowHost(Vector2 place)
    {
        if (host.Active)
            Movement.Glide(host, place);
        else
            host.At = place;

        host.Active = true;
        host_light.Active = place != s_hostAtTheSide;
    }

    void HideHost()
    {
        host.Active = false;
        host_light.Active = false;
        team_faces.Active = false;
    }

    protected void ShowHeads(int team)
    {
        foreach (var (figure, member) in trainee_obj.Zip(LineUpOf(team)))
            ShowFigure.Dress(figure, member);
    }

    /// <summary>The id of a stage costume of this season.</summary>
    protected static string CostumeOf(string style, int number) =>
        $"{(Season.HasBoysLook ? "mc" : "fc")}{style}{number}";

    /// <summary>How the ids of costumes spell a concept: "_co_".</summary>
    protected static string StyleOf(Stat concept) => $"_{Item.Code(concept)}_";

    /// <summary>The winners come back into the light.</summary>
    protected void Celebrate(int winner)
    {
        HideHost();
        performers.Active = true;
        confetti.Active = true;
        LightSet(true);
        Camera.Wide();
        audio_controll.title_sound();
        audio_controll.fanfare();

        foreach (var team in Teams)
        {
            team_cards[team].On = team == winner;
            team_cards[team].Find("face")!.Parent!.Person.Face = team == winner ? "laugh" : "sad";
        }

        foreach (var (place, figure) in trainee_obj.Index())
        {
            figure.Animation = place % 2 == 0 ? "hop" : "wave";
            figure.Person.Face = place % 2 == 0 ? "laugh" : "happy";
        }
    }
}
