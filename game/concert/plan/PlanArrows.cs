using System.Numerics;

namespace Lumora;

/// <summary>The arrows that flash beside the numbers of a concert's plan.</summary>
static class PlanArrows
{
    /// <summary>The places mark the right end of a number, the last ones beyond the screen's edge.</summary>
    const float Inward = -120;

    /// <summary>Up or down as the value has gone, and one more down when it is at the very bottom.</summary>
    public static void CheckRank(long before, long now, Vector2 place)
    {
        if (now != before)
            InstantArrowUnder(rising: now > before, place);
        if (now == 0)
            InstantArrowUnder(rising: false, place);
    }

    /// <summary>One more in the direction of the last.</summary>
    public static void Repeat(Vector2 place) =>
        InstantArrowUnder(Pro_Arrow.Arrow_plusminus == ChangeArrow.Rising, place);

    static void InstantArrowUnder(bool rising, Vector2 place) =>
        Pro_Arrow.Show(rising, place).Get<Pro_Arrow>()!.Anim_obj.X = Inward;
}
