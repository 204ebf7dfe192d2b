namespace Lumora;

/// <summary>The red carpet: the van, two crowds, and as much press as the group's fame draws.</summary>
public partial class pre_award : IHasSteps
{
    const float SeatingDelay = .1f;
    const float CarpetSeconds = 7;
    const float FanPeriod = .1f;
    const float HalfCrowdWidth = 900;

    /// <summary>The box in which cameras flash.</summary>
    const float HalfFlashWidth = 863;
    const float LowestFlash = -350;
    const float HighestFlash = 647;

    /// <summary>
    /// For each wave: fans come while both crowds together are at most so many, and stand in this row.
    /// </summary>
    sealed record CarpetCrowd(int[] Limits, float[] Rows);

    static readonly CarpetCrowd s_nearCrowd = new(
        Limits: [5, 10, 15, 20, 25, 30, 60],
        Rows: [-368, -368, -368, -448, -448, -448, -448]
    );

    static readonly CarpetCrowd s_farCrowd = new(
        Limits: [5, 10, 15, 20, 40, 30, 60],
        Rows: [597, 597, 597, 458, 458, 458, 458]
    );

    /// <summary>
    /// From so many fans per member on, these camera men come (null: all), and the near crowd brings this fan.
    /// </summary>
    sealed record Attention(long Fans, int[]? CameraMen, Func<string?> NearFan);

    static readonly Attention[] s_attention =
    [
        new(Fans: 100_000, CameraMen: null, () => Audience.Fans.Lively),
        new(Fans: 10_000, CameraMen: [0, 2, 5, 8, 11, 13], () => Audience.Fans.OneOf(Audience.Crowd.MostLively)),
        new(Fans: 1_000, CameraMen: [], () => null),
        new(Fans: long.MinValue, CameraMen: [0, 5, 11], () => Audience.Fans.OneOf(Audience.Crowd.FewLively)),
    ];

    sealed record Flashing(long Fans, float Period);

    static readonly Flashing[] s_flashing =
    [
        new(Fans: 2_000_000_000, Period: .1f),
        new(Fans: 200_000_000, Period: .2f),
        new(Fans: 20_000_000, Period: .3f),
        new(Fans: 3_000_000, Period: .4f),
        new(Fans: 200_000, Period: .5f),
        new(Fans: 30_000, Period: 1),
        new(Fans: 1_000, Period: 2),
        new(Fans: 0, Period: 3),
    ];

    Node ven_img;
    Node[] camera_man = [];

    static Attention Drawn => s_attention.First(band => schedule_controll.test_tatal_rank >= band.Fans);

    void RollOutCarpet()
    {
        ven_img.Sprite = "Ven/vancar_" + Math.Max(1, office_controll.Ven_N);
        panel_0.Active = true;
        panel_1.Active = false;
        member_N = NumofIdols;
        sche_result_controll.sche_member_N += member_N;
        fan_Spwan_open();
        fan_spwan_upstair_open();
        camera_man_cont();
        After(SeatingDelay, idol_spwan);
        rank_check();
        After(CarpetSeconds, notifi_controll);
    }

    public void fan_Spwan_open() => After(0, () => Gather(s_nearCrowd, wave: 0, fan_position_0));

    public void fan_spwan_upstair_open() => After(0, () => Gather(s_farCrowd, wave: 0, fan_position_1));

    /// <summary>The waves by name: "fan_Spawn_3" of the near crowd, "fan_Spawn_3_f" of the far one.</summary>
    public Action? Step(string name)
    {
        foreach (var wave in Enumerable.Range(0, Waves.Most))
        {
            if (name.Equals($"fan_Spawn_{wave + 1}", StringComparison.OrdinalIgnoreCase))
                return () => Gather(s_nearCrowd, wave, fan_position_0);
            if (name.Equals($"fan_Spawn_{wave + 1}_f", StringComparison.OrdinalIgnoreCase))
                return () => Gather(s_farCrowd, wave, fan_position_1);
        }

        return null;
    }

    /// <summary>
    /// One more fan of a crowd, or its next wave; it ends quietly when the group's fame brings no other.
    /// </summary>
    void Gather(CarpetCrowd crowd, int wave, Action placeFan)
    {
        if (wave >= Waves.Reached || !panel_0.Active)
            return;

        randomX = Dice.Float(-HalfCrowdWidth, HalfCrowdWidth);
        var hasRoom = fan_N <= crowd.Limits[wave];
        if (hasRoom)
        {
            randomY = crowd.Rows[wave];
            placeFan();
        }

        After(FanPeriod, () => Gather(crowd, hasRoom ? wave : wave + 1, placeFan));
    }

    public void fan_position_0() => AddFan(Drawn.NearFan(), "fan_back");

    public void fan_position_1() => AddFan("schedule/prefab/sche_fan_3", "fan_front");

    /// <summary>Also a fan who stays away is counted.</summary>
    void AddFan(string? template, string folder)
    {
        if (template != null)
            Node.Put(template, folder, new(randomX, randomY));

        fan_N++;
    }

    public void camera_man_cont()
    {
        foreach (var (number, man) in camera_man.Index())
            man.Active = Drawn.CameraMen?.Contains(number) ?? true;
    }

    public void rank_check()
    {
        if (Array.Find(s_flashing, band => schedule_controll.test_tatal_rank >= band.Fans) is { } flashing)
            Every(flashing.Period, effect_drop, first: 0);
    }

    public void effect_drop()
    {
        var x = Dice.Float(-HalfFlashWidth, HalfFlashWidth);
        var y = Dice.Float(LowestFlash, HighestFlash);
        Node.Put("Prefab/flash_effect", "effect_fodler", new(x, y));
    }
}
