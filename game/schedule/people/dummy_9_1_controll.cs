namespace Lumora;

/// <summary>One of the rival group of five. She takes the first of its looks that is still free.</summary>
public class dummy_9_1_controll : Component
{
    sealed record Outfit(string Hair, string Clothes);

    static readonly Outfit[] s_looks =
    [
        new("fh_co_15", "fc_s_19"),
        new("fh_co_16", "fc_co_19"),
        new("fh_ct_15", "fc_s_0"),
        new("fh_p_23", "mc_co_1"),
        new("fh_p_4", "mc_co_0"),
    ];

    /// <summary>1 for each look that somebody of the newest group wears. The last one is never used up.</summary>
    public static int[] idol_N_array = new int[s_looks.Length];

    Node hair,
        clo,
        leg1,
        leg2;

    protected override void FirstFrame()
    {
        var free = Array.IndexOf(idol_N_array, 0);
        if (free < s_looks.Length - 1)
            idol_N_array[free] = 1;

        var look = s_looks[free];
        hair.Sprite = Garments.Hair(look.Hair);
        clo.Sprite = Garments.Top(look.Clothes);
        leg1.Sprite = Garments.Leg(look.Clothes);
        leg2.Sprite = Garments.Leg(look.Clothes);
        motion_random();
    }

    public void motion_random() => Node.Animation = Gestures.AnyLightMotion();
}
