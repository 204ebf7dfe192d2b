namespace Lumora;

/// <summary>A fan who walks past the shop of the ticket sale, and may buy something there.</summary>
public class sell_motion_concert : WalkingBuyer
{
    const float ShopAt = 2566;
    const float LookSeconds = .1f;
    const float LeavingSeconds = 7;

    /// <summary>World units a second.</summary>
    const float Speed = .5f;
    const float TutorialSpeed = 1;

    const string Costume = "Character/Idols/Sp_hair/Sh_co_0_c";

    /// <summary>What the sale has brought so far; only the concert's result sets it back.</summary>
    public static long concert_sell_profit;

    public static bool motion_set_concert;

    /// <summary>
    /// The light stick that is raised after a purchase: a ready-made one, or the parts of a designed one.
    /// </summary>
    Node raised,
        stick_concert,
        stick,
        light,
        deco;

    public static void TakeIn(long money)
    {
        concert_sell_profit += money;
        concert_sell.Open?.money_text();
    }

    protected override void FirstFrame()
    {
        motion_set_concert = true;
        DrawFire();
        FindOwnPace();
        Every(LookSeconds, _move);
        concert_controll.avenu_check = StoredConcert.Venue;
        if (DrawLook(Group.Current.Gender) is not { } look)
            return;

        if (Venue.IsInSpace(concert_controll.avenu_check) && concert_sell.Open != null)
            WearCostume();
        else
            Wear(look);
    }

    /// <summary>It is one picture for the whole body, arms included.</summary>
    void WearCostume()
    {
        head_img.Sprite = "blank";
        leg_1_img.Sprite = "blank";
        leg_2_img.Sprite = "blank";
        clo_img.Sprite = Costume;
    }

    protected override void FixedStep()
    {
        if (motion_set_concert)
            Walk(Tutorial_controll.Runs ? TutorialSpeed : Speed);
    }

    /// <summary>At the shop every second one buys, and all walk on.</summary>
    public void _move()
    {
        if (Node.X < ShopAt)
            return;

        if (Dice.Int(0, 2) == 0)
            Buy();

        Cancel(_move);
        After(LeavingSeconds, _destroy);
    }

    void Buy()
    {
        sell_man_motion();
        RaiseStick();
        Flare();
        get_pre_order();
    }

    void RaiseStick()
    {
        GroupStick.Show(stick_concert, stick, light, deco);
        stick_concert.Active = !light.Active; // a group without a stick of its own sells plain ones
        raised.Active = true;
    }

    public void sell_man_motion() => Node.PlayState("concert_sell_motion_2");

    public void get_pre_order() => TakeIn(Takings.For(concert_sell.test_total_rank).DrawPurchase() * Factor);

    public void _destroy() => Node.Remove();
}
