namespace Lumora;

/// <summary>Decides when an idol brings an event.</summary>
public partial class Event_controller : Component
{
    /// <summary>The values of Event.YesOrNot and Event.EventType that birthdays and posts use.</summary>
    const int PostAnswers = 0;
    const int BirthdayAnswers = 1;
    const int UsualLook = 1;

    /// <summary>Within so many seconds a panel that was opened has had its first frame, and holds by itself.</summary>
    const float Handover = .1f;

    static bool s_heldByHand;

    /// <summary>The game time until which events wait for a panel that is on its way.</summary>
    static double s_heldUntil;

    // ---------------------------------------------------------------- holding events back

    /// <summary>
    /// No event now: one is open, or a panel that must not be disturbed, or the tutorial runs, or somebody holds them
    /// back by hand. Setting it changes only the last of these.
    /// </summary>
    public static bool NowEvent
    {
        get => s_heldByHand || Scene.Time < s_heldUntil || Panels.HoldEvents || Tutorial_controll.TutorialObj != null;
        set => s_heldByHand = value;
    }

    /// <summary>A hold that belongs to no open panel; a panel holds through Panels.Enter.</summary>
    public static void NoEventTrue() => NowEvent = true;

    /// <summary>Ends the hold of <see cref="NoEventTrue"/>. Open panels go on holding.</summary>
    public static void NoEventFalse() => NowEvent = false;

    /// <summary>Holds events back until a panel that opens in so many seconds can do it. Ends by itself.</summary>
    public static void HoldForPanel(float opensIn = 0) =>
        s_heldUntil = Math.Max(s_heldUntil, Scene.Time + opensIn + Handover);

    /// <summary>A game that starts anew must not inherit a hold that nobody will end.</summary>
    protected override void Removed() => NoEventFalse();

    // ---------------------------------------------------------------- what brings an event

    /// <summary>The birthday of Event.EventIdol_Number.</summary>
    public void EventFromBirthday()
    {
        if (NowEvent)
            return;

        var fans = new Character(Event.EventIdol_Number).RoundedFans;
        var birthday = EventChances.Birthdays.FirstOrDefault(band => fans >= band.Fans);
        if (birthday != null && Draw.Int(0, 100) < birthday.Percent)
            Begin(birthday.Story, BirthdayAnswers);
    }

    /// <summary>A post of Event.EventIdol_Number on the account Event.SNS_i.</summary>
    public void EventFromSNS()
    {
        if (NowEvent)
            return;

        var lot = Draw.Int(0, EventChances.PostLots);
        var drawn = EventChances.Posts.FirstOrDefault(post => post.IsDrawn(lot, Event.SNS_i));
        if (drawn != null)
            Begin(drawn.Story, PostAnswers);
    }

    static void Begin(int story, int answers)
    {
        HoldForPanel();
        Event.Event_N = story;
        Event.YesOrNot = answers;
        Event.EventType = UsualLook;
        if (Scene.Find("EVENT(Clone)") == null)
            Main_controll.Open("Prefab/EVENT", "Money_panel");
    }
}
