namespace Lumora;

/// <summary>One idol opens a ball game, with another pitch for each row of the stands that fills.</summary>
public class pre_first_pitch_s : PerformanceScene
{
    const string Pitcher = "schedule/prefab/sche_idol_4";

    /// <summary>The states of the pitching movement: ready, then three ways to throw.</summary>
    const int Ready = 9;
    const int FirstPitch = 10;
    const int Pitches = 3;

    /// <summary>From a wind-up to the next one.</summary>
    public static readonly Delay PitchLength = 4;

    static readonly Seat s_mound = new("Idol_motion", 109, -362, Pitcher);

    Node ball,
        motion_load;

    /// <summary>Its seat is where the idol bows in the end.</summary>
    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([new(Seating.Front, -5, -233, Pitcher)]),
            Waves = Waves.Stands with { Left = -668, Right = 796 },
            Audience = Audience.Stands,
            Odds = Odds.Easy,
            OutOfStrength = 8,
            Story = SceneStory.FirstPitch,
        };

    public override Node? FigureOf(int place) => Scene.Find(idol_controll_4.PitcherName);

    /// <summary>Id of the idol who pitches.</summary>
    public static int IdolNumbers => Performers[0].Id;

    public override void idol_spwan()
    {
        Put(s_mound);
        motion_load.Animation = "schedule/Animation/sche_idol_8";
    }

    void Put(Seat seat)
    {
        var pitcher = Settings.Seating.Place(Node, seat, new Character(IdolNumbers));
        pitcher.Get<idol_controll_4>()!.setImg();

        // The player looks from behind the plate, and would see only a back.
        pitcher.Person.Facing = Facing.Left;
    }

    protected override void WaveEnded(int number, bool anotherFollows)
    {
        if (!anotherFollows && number < Waves.Most)
            return;

        Throw(Dice.Int(FirstPitch, FirstPitch + Pitches));
    }

    void Throw(int pitch)
    {
        motion_load.PlayState("motion_" + pitch);
        ball.PlayState("pitch");
        AfterScaled(PitchLength, motion_controll);
    }

    /// <summary>Ready for the next pitch.</summary>
    public void motion_controll() => motion_load.PlayState("motion_" + Ready);

    protected override void StrengthRanOut() => ball.Active = false;

    protected override void CloseShow(bool isExhausted)
    {
        ball.Active = false;
        motion_load.Clear();
        Put(Settings.Seating.Seats[0]);
        base.CloseShow(isExhausted);
    }
}
