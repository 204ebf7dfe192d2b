namespace Lumora;

/// <summary>Somebody on the way to the album's stall: first along the near lane, then back along the far one.</summary>
public abstract class AlbumBuyer : WalkingBuyer
{
    /// <summary>In world units a second.</summary>
    const float Stroll = .5f;
    const float Hurry = 1;

    protected static float Speed
    {
        get
        {
            if (!sell_motion_controll_2.motion_set)
                return 0;

            if (!Tutorial_controll.Runs)
                return shop_controll.BUFF_SPEED == 1 || album_sell_controll.ads_speed == 1 ? Hurry : Stroll;

            // The tutorial's fans hurry while they order, and stroll from the sale on.
            return TUTORIAL.Tuto_Step_N switch
            {
                >= GuideStep.AlbumSale => Stroll,
                >= GuideStep.PreOrders => Hurry,
                _ => 0,
            };
        }
    }
}
