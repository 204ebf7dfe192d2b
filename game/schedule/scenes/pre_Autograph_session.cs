using System.Numerics;
using static Lumora.Seating;

namespace Lumora;

/// <summary>The autograph session: a long table, fans before it, and passers-by on the gallery above.</summary>
public class pre_Autograph_session : PerformanceScene
{
    /// <summary>Pickups pay by how often this card was played, in a solo week too.</summary>
    const int GroupCard = 4;
    const int WalkersForEachWave = 3;
    const float PaperY = 52.941f;
    const string Papers = "table_folder";

    static readonly Delay s_firstWalker = 1;
    static readonly Delay s_walkerPeriod = 1.2f;
    static readonly Vector2 s_galleryDoor = new(-1064, 60);

    /// <summary>Hearts and notes that were collected this week, in whichever scene.</summary>
    public static int gift_sco;

    /// <summary>How many have come along the gallery.</summary>
    public int fan_N_up;

    Node table,
        Up_fan;

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: 129, -11, -226, 212, -435, 414, -655, 624),
                .. Seat.Line(Back, y: 504, 804, 608, 412),
            ])
            {
                Shifts =
                [
                    new(Front, 0, 201, [1, 3, 5, 7]),
                    new(Papers, 0, 0, [1, 3, 5, 7]),
                    new(Front, 80, 201, [2, 4, 6]),
                    new(Papers, 80, 0, [2, 4, 6]),
                ],
                Order = [7, 8, 9, 0, 1, 2, 3, 4, 5, 6],
            },
            Waves = Waves.Live with { Left = -900, Right = 1000 },
            Audience = Audience.Fans,
            Odds = Odds.Forgiving,
            Talk = SceneTalk.Autographs,
            HasQueue = true,
        };

    protected override void Prepare()
    {
        schedule_controll.now_sche_int = GroupCard;
        fan_spwan_upstair_open();
        WeekCounts.AutographSession();
    }

    public override void idol_spwan()
    {
        base.idol_spwan();
        foreach (var seat in Settings.Seating.Seats.Take(member_N).Where(seat => seat.Row == Front))
            Node.Put("schedule/prefab/paper", Papers, new(seat.X, PaperY));
    }

    public void fan_spwan_upstair_open() =>
        Every(s_walkerPeriod.Seconds, fan_spwan_upstair, first: s_firstWalker.Seconds);

    /// <summary>One more comes along the gallery, and one who has crossed it goes.</summary>
    public void fan_spwan_upstair()
    {
        fan_N_up++;
        if (fan_N_up >= WalkersForEachWave * Waves.Reached)
            Cancel(fan_spwan_upstair);

        Templates.Place("schedule/prefab/sche_fan_1_motion1", Up_fan).At = s_galleryDoor;
        Up_fan.Below<GalleryWalker>().FirstOrDefault(walker => walker.HasCrossed)?.Node.Remove();
    }

    protected override void StrengthRanOut() => Cancel(fan_spwan_upstair);

    protected override void CloseShow(bool isExhausted)
    {
        Cancel(fan_spwan_upstair);
        base.CloseShow(isExhausted);
        table.Clear();
        Up_fan.Clear();
    }
}
