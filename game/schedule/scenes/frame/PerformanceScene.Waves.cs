namespace Lumora;

/// <summary>The audience comes, wave after wave, until the group's fame or its strength is at an end.</summary>
public abstract partial class PerformanceScene
{
    /// <summary>A stream of spawns begins after the first of these, and repeats with the second.</summary>
    static readonly Delay s_streamStart = 1;
    static readonly Delay s_streamPeriod = .5f;

    /// <summary>Spawns so far in all waves, also those that showed nothing.</summary>
    public int fan_N;

    /// <summary>The place of the latest spawn.</summary>
    public float randomX;
    public float randomY;

    /// <summary>The running wave, from 0.</summary>
    int _wave;

    Action[] WaveCalls => [fan_Spawn_1, fan_Spawn_2, fan_Spawn_3, fan_Spawn_4, fan_Spawn_5, fan_Spawn_6, fan_Spawn_7];

    /// <summary>Nobody who performs has strength left.</summary>
    protected static bool IsOutOfStrength =>
        Week.Current.IsSolo
            ? schedule_controll.Idol_HP.ElementAtOrDefault(schedule_controll.i_solo) <= 0
            : schedule_controll.AllMemberHP <= 0;

    public void fan_Spwan_open() => OpenStream(fan_Spawn_1);

    public void fan_Spawn_1() => Tick(0);

    public void fan_Spawn_2() => Tick(1);

    public void fan_Spawn_3() => Tick(2);

    public void fan_Spawn_4() => Tick(3);

    public void fan_Spawn_5() => Tick(4);

    public void fan_Spawn_6() => Tick(5);

    public void fan_Spawn_7() => Tick(6);

    /// <summary>One spawn at the place that was drawn last.</summary>
    public void fan_position() => Spawn(_wave);

    void Spawn(int wave)
    {
        Settings.Audience.Spawn(Node, wave, new(randomX, randomY));
        fan_N++;
    }

    /// <summary>A wave is full, and the next one or the end of the show is on its way.</summary>
    /// <param name="number">1 to 7.</param>
    protected virtual void WaveEnded(int number, bool anotherFollows) { }

    /// <summary>A spawn has found nobody with strength left, and the end of the show is on its way.</summary>
    protected virtual void StrengthRanOut() { }

    void OpenStream(Action call) => Every(s_streamPeriod.Seconds, call, first: s_streamStart.Seconds);

    void Tick(int wave)
    {
        var waves = Settings.Waves;
        _wave = wave;
        randomX = Dice.Float(waves.Left, waves.Right);
        if (fan_N >= waves.FullAt[wave])
        {
            EndWave();
            return;
        }

        if (IsOutOfStrength)
        {
            StopWaves();
            AfterScaled(Settings.OutOfStrength, paper_destory);
            StrengthRanOut();
            return;
        }

        randomY = waves.Rows[wave];
        fan_position();
        if (wave > 0)
            ArmNextSpawn();
    }

    /// <summary>The first wave is a stream and repeats by itself.</summary>
    void ArmNextSpawn()
    {
        if (Settings.Waves.Snowballs)
            OpenStream(WaveCalls[_wave]);
        else
            AfterScaled(Settings.Waves.Periods[_wave], WaveCalls[_wave]);
    }

    void EndWave()
    {
        var number = _wave + 1;
        var anotherFollows = number < Waves.Reached;
        StopWaves();
        if (anotherFollows)
            AfterScaled(Settings.Waves.HandOns[_wave], WaveCalls[_wave + 1]);
        else
            AfterScaled(Settings.Waves.Endings[_wave], paper_destory);

        WaveEnded(number, anotherFollows);
    }

    void StopWaves()
    {
        foreach (var call in WaveCalls)
            Cancel(call);
    }
}
