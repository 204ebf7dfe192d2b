namespace Lumora;

/// <summary>The fans who gather before the title's stage, and its lights.</summary>
public partial class logo_controll
{
    /// <summary>Seconds between two waves, and two changes of the lights.</summary>
    const float WaveInterval = 4;
    const float LightInterval = .5f;

    const string FirstWave = "fan_motion_10";
    const string SecondWave = "fan_motion_11";

    /// <summary>How many have come.</summary>
    int FanN;

    Node? FanParent,
        Down_fan,
        fan_box;
    Node[] light = [];

    void fan_plus_check()
    {
        foreach (var fan in Gathering.Newcomers(FanN))
        {
            FanN = fan;
            fan_position();
        }

        if (FanN == Gathering.Full)
            BeginWaving();
    }

    void fan_position()
    {
        var across = Dice.Float(-Gathering.HalfWidth, Gathering.HalfWidth);
        if (FanParent is not { Shown: true } crowd)
            return; // the player has gone in

        var fan = Templates.Place(Gathering.FanTemplate, crowd);
        fan.At = new(across, Gathering.RowY(FanN));
        fan.Get<fan_controll>()?.nowlogoscene = true;
    }

    void BeginWaving()
    {
        foreach (var fan in Down_fan?.Children ?? [])
            fan.Get<fan_controll>()?.Move(FirstWave);

        Cancel(fan_plus_check);
        Every(WaveInterval, fan_controll);
    }

    /// <summary>The whole crowd waves, one way or the other.</summary>
    public void fan_controll()
    {
        var wave = Dice.Loose.Next(2) == 0 ? SecondWave : FirstWave;
        foreach (var fan in fan_box?.Below<fan_controll>() ?? [])
            fan.Move(wave);
    }

    void light_controll_1() => Light(first: true, second: false, light_controll_2);

    void light_controll_2() => Light(first: false, second: true, light_controll_3);

    void light_controll_3() => Light(first: false, second: false, light_controll_4);

    void light_controll_4() => Light(first: true, second: true, light_controll_5);

    void light_controll_5() => Light(first: false, second: false, light_controll_1);

    void Light(bool first, bool second, Action next)
    {
        light.ElementAtOrDefault(0)?.Active = first;
        light.ElementAtOrDefault(1)?.Active = second;
        After(LightInterval, next);
    }
}
