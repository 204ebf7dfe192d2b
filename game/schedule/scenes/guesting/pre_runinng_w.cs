using System.Numerics;
using static Lumora.Seating;

namespace Lumora;

/// <summary>
/// A game show on a race track. Who comes alone plays heats against four hosts; a group comes with another guest.
/// </summary>
public partial class pre_runinng_w : PerformanceScene
{
    const int Guests = 5;

    /// <summary>The idol has the number 1, the hosts the others.</summary>
    const int Contestants = 5;
    const float LineUpY = -11;

    static readonly Delay s_heatLength = 2;

    /// <summary>Once around the track: who is chased, and whoever chases, so much after being passed.</summary>
    static readonly Delay s_lapLength = 2.6f;
    static readonly Delay s_headStart = .35f;
    static readonly Delay s_breather = 6;
    static readonly Delay s_firstChase = 1.5f;
    const float TrackBeforeGroup = 380;

    static readonly Vector2 s_frontSpot = new(-32, -247);
    static readonly Vector2 s_guestPlace = new(693, 227);

    /// <summary>Where the contestants stand, in the order of their numbers.</summary>
    static readonly float[] s_lineUp = [-32, -338, -668, 295, 612];

    /// <summary>The place of a caption says what it reads.</summary>
    static readonly Vector2 s_soloOpening = new(-29, 33);
    static readonly Vector2 s_groupOpening = new(-617, 581);
    static readonly Vector2 s_guess = new(-29, 234);
    static readonly Vector2 s_verdict = new(-29, -26);
    static readonly Vector2 s_nearRemark = new(-239, 600);
    static readonly Vector2 s_farRemark = new(-600, 598);

    /// <summary>What the hosts of a group say after each wave but the last.</summary>
    static readonly Vector2[] s_remarks =
    [
        s_nearRemark,
        s_farRemark,
        s_farRemark,
        s_farRemark,
        s_nearRemark,
        s_nearRemark,
    ];

    static readonly SceneSettings s_group = new()
    {
        Seating = new([
            .. Seat.Line(Front, y: -203, -32, -246, 174, -453, 378),
            .. Seat.Line(Back, y: -40, -36, -250, 170, -458, 375),
        ])
        {
            Shifts = TwoRows,
        },
        Odds = Odds.Easy,
        Talk = SceneTalk.Outdoors,
        IsOnSet = true,
        Movement = StageMovement.Dance,
        HostCostume = StageCostume.TrackSuit,
        BannerAfterDecorations = 2,
        Reacting = ["main_team"],
        Story = SceneStory.Variety,
    };

    static readonly SceneSettings s_solo = s_group with
    {
        Seating = s_group.Seating with { Seats = [new(Front, s_lineUp[0], LineUpY)] },
        Movement = StageMovement.Talk,
        HasNumbers = true,
    };

    /// <summary>The hosts of a solo week, and those of a group's.</summary>
    Node dj_Folder,
        dj_Folder2;

    Node table;

    public override SceneSettings Settings => IsSolo ? s_solo : s_group;

    protected override void Prepare()
    {
        dj_Folder.Active = IsSolo;
        dj_Folder2.Active = !IsSolo;
        table.Active = IsSolo;
        if (!IsSolo)
            new Rival(Dice.Int(1, Guests + 1)).Enter(Node, "dummy_folder", s_guestPlace);

        enter_text_controll.Show(Node, IsSolo ? s_soloOpening : s_groupOpening);
        AfterScaled(s_firstChase, Chase);
    }

    // ---------------------------------------------------------------- the chase

    /// <summary>How many have been chased.</summary>
    int _chases;

    IReadOnlyList<Node> Chased => [.. Node.Folder(Front).Children.Where(figure => figure.Get<idol_controll>() != null)];

    Node? Chaser =>
        IsSolo ? Contestant(2 + _chases % (Contestants - 1)) : Node.Folder("dummy_folder").Children.FirstOrDefault();

    /// <summary>The guest, or one of the hosts, runs after one idol after the other.</summary>
    void Chase()
    {
        if (Chased.Count > 0 && Chaser is { } chaser)
        {
            var chased = Chased[_chases % Chased.Count];
            var ahead = MathF.Max(0, chaser.Screen.X - chased.Screen.X) / Movement.LapLength;
            Run(chased);
            After(s_headStart.Seconds + ahead * s_lapLength.Seconds, () => Run(chaser));
            _chases++;
        }

        AfterScaled(s_breather, Chase);
    }

    void Run(Node runner)
    {
        Interrupt(runner, Gestures.Run, s_lapLength);
        Movement.Lap(runner, s_lapLength.Seconds, nearer: TrackBeforeGroup);

        // Nobody runs behind those who stand, but for the last steps home.
        var row = runner.Parent!;
        runner.ToFront();
        AfterScaled(s_lapLength, () => SortByDepth(row));
    }

    protected override void CloseShow(bool isExhausted)
    {
        Cancel(Chase);
        base.CloseShow(isExhausted);
    }

    // ---------------------------------------------------------------- waves and heats

    protected override void WaveEnded(int number, bool anotherFollows)
    {
        if (IsSolo && (anotherFollows || number == Waves.Most))
            PlayHeat();
        else if (anotherFollows)
            enter_text_controll.Show(Node, s_remarks[number - 1]);
    }

    void PlayHeat()
    {
        if (Contestant(Dice.Int(1, Contestants + 1)) is { } runner)
        {
            runner.ToFront();
            Movement.Glide(runner, s_frontSpot);
        }

        enter_text_controll.Show(Node, s_guess);
        AfterScaled(s_heatLength, first_place);
    }

    /// <summary>Ends a heat: everybody is back in the line, and the verdict comes.</summary>
    public void first_place()
    {
        if (!IsSolo)
            return;

        foreach (var (index, x) in s_lineUp.Index())
        {
            if (Contestant(index + 1) is { } contestant)
                Movement.Glide(contestant, new(x, LineUpY));
        }

        enter_text_controll.Show(Node, s_verdict);
    }

    Node? Contestant(int number) => number == 1 ? Seat0_IdolObj : dj_Folder.Find("sche_dj_" + number);

    /// <summary>The hosts cheer whatever comes of it.</summary>
    protected override void React(WeekOutcome outcome, bool isExhausted)
    {
        var hosts = IsSolo ? dj_Folder : dj_Folder2;
        Node.Animate([hosts.Name], Gestures.Cheer);
        base.React(outcome, isExhausted);
    }

    protected override void CountWeek() => WeekCounts.VarietyShow();
}
