namespace Lumora;

/// <summary>Counts who is watching the live broadcast. Every heart of the week brings them faster.</summary>
public class viewer_controll : Component
{
    const float FirstCount = 1;
    const float CountPeriod = .5f;

    /// <summary>With fans per member in this range, so many join at each count.</summary>
    sealed record Reach(long FromFans, long BelowFans, int Least, int Below);

    /// <summary>From one to ten million two of them hold, and both bring their viewers.</summary>
    static readonly Reach[] s_reaches =
    [
        new(FromFans: 0, BelowFans: 500, Least: 1, Below: 10),
        new(FromFans: 500, BelowFans: 10_000, Least: 10, Below: 50),
        new(FromFans: 10_000, BelowFans: 100_000, Least: 50, Below: 100),
        new(FromFans: 100_000, BelowFans: 10_000_000, Least: 100, Below: 200),
        new(FromFans: 1_000_000, BelowFans: 10_000_000, Least: 200, Below: 500),
        new(FromFans: 10_000_000, BelowFans: long.MaxValue, Least: 500, Below: 1000),
    ];

    public static long viewer_N;

    Node viewer_N_text;

    protected override void FirstFrame()
    {
        viewer_N = 0;
        pre_w_app.viewer_N = true;
        text_controll.CustomProcess_2();
        Every(CountPeriod, viewer_1, first: FirstCount);
    }

    public void viewer_1()
    {
        if (!pre_w_app.viewer_N)
        {
            Cancel(viewer_1);
            return;
        }

        var fans = schedule_controll.test_tatal_rank;
        foreach (var reach in s_reaches.Where(reach => fans >= reach.FromFans && fans < reach.BelowFans))
            viewer_N += Dice.Int(reach.Least, reach.Below) * (1L + love_controll.love_check);

        viewer_N_text.Text = $"{viewer_N:n0}";
    }
}
