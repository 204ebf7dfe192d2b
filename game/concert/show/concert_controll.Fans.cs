namespace Lumora;

/// <summary>
/// The fans nearest to the eye, who are figures. All others are the <see cref="LightSea"/> before them.
/// </summary>
public partial class concert_controll
{
    const int MostFans = 70;
    const int FansInARow = 10;
    const float FanLeft = -814;
    const float FanRight = 825;

    /// <summary>The rows from the stage towards the eye; the last one takes all who are left.</summary>
    static readonly float[] s_fanRows = [-300, -370, -440, -510, -580, -650];

    static readonly FanBand[] s_fanBands =
    [
        new(Above: 0, Below: .1, Fans: 10),
        new(Above: .1, Below: .2, Fans: 20),
        new(Above: .3, Below: .4, Fans: 30),
        new(Above: .5, Below: .6, Fans: 40),
        new(Above: .7, Below: double.PositiveInfinity, Fans: MostFans),
    ];

    /// <summary>
    /// Where on the screen the first row is in the smallest and in the largest hall, and the last row.
    /// </summary>
    const float FirstRowInSmallest = -700;
    const float FirstRowInLargest = -1330;
    const float LastRow = -1720;

    /// <summary>
    /// How large a fan of the first row is in the smallest and in the largest hall, and one of the last.
    /// </summary>
    const float FirstSizeInSmallest = .86f;
    const float FirstSizeInLargest = .62f;
    const float LastSizeGain = 1.25f;

    /// <summary>The sea begins at the foot of the stage.</summary>
    const float SeaFarEdge = -660;

    /// <summary>
    /// How wide somebody of its farthest row is in the smallest and the largest hall, and of its nearest.
    /// </summary>
    const float FarSizeInSmallest = 120;
    const float FarSizeInLargest = 30;
    const float NearSize = 130;

    /// <summary>The sea ends so far above the middle of the first row's heads, and so far the bubbles rise.</summary>
    const float SeaAboveFans = 45;
    const float BubblesAboveFans = 60;

    Node Down_fan;
    LightSea sea;

    /// <summary>So many figures stand in the hall.</summary>
    int FanN;

    /// <summary>While the hall is between so many shares full, fans come until there are more than so many.</summary>
    sealed record FanBand(double Above, double Below, int Fans);

    /// <summary>0 for the smallest hall, 1 for the largest.</summary>
    static float HallSize => (avenu_check - 1f) / (Venue.Galaxy - 1);

    /// <summary>The larger the hall, the farther away is its stage: the figures make room for a wider sea.</summary>
    void LayOutStands()
    {
        var firstRow = float.Lerp(FirstRowInSmallest, FirstRowInLargest, HallSize);
        var stretch = (firstRow - LastRow) / (s_fanRows[0] - s_fanRows[^1]);
        Down_fan.Scale = new(1, stretch);
        Down_fan.Y = firstRow - s_fanRows[0] * stretch;
        BG_panel.Y = firstRow + BubblesAboveFans;

        var farSize = FarSizeInSmallest * MathF.Pow(FarSizeInLargest / FarSizeInSmallest, HallSize);
        sea.Spread(new(SeaFarEdge, firstRow + SeaAboveFans, farSize, NearSize), new FanBlock(Group.Current));
    }

    public void fan_plus_check()
    {
        double spectators = concert_spectator;
        var band = s_fanBands.FirstOrDefault(band =>
            spectators > band.Above * spec_real_int && spectators < band.Below * spec_real_int
        );
        if (band == null || FanN > band.Fans)
            return;

        FanN++;
        fan_position();
    }

    public void fan_position()
    {
        var row = Math.Clamp((FanN - 1) / FansInARow, 0, s_fanRows.Length - 1);
        var nearness = float.Lerp(1, LastSizeGain, row / (s_fanRows.Length - 1f));
        var size = nearness * float.Lerp(FirstSizeInSmallest, FirstSizeInLargest, HallSize);

        var fan = Templates.Place("schedule/prefab/sche_fan_1_1", Down_fan);
        fan.At = new(Dice.Float(FanLeft, FanRight), s_fanRows[row]);
        fan.Scale = new(size, size / Down_fan.Scale.Y);
    }

    public void fan_Spawn_()
    {
        if (FanN < MostFans)
            return;

        Cancel(fan_Spawn_);
        Cancel(fan_plus_check);
    }

    void MoveFans(string state)
    {
        foreach (var fan in Down_fan.Below<fan_controll>())
            fan.Move(state);
    }
}
