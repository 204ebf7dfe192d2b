namespace Lumora;

/// <summary>
/// Decides when an idol brings an event, and holds events back while the player is busy. A play's draws for those who
/// call it are not meant for it.
/// </summary>
[OwnDraws]
public partial class Event_controller : Component
{
    const float Minute = 60;

    /// <summary>Within so many seconds a panel that was opened has had its first frame, and holds by itself.</summary>
    const float Handover = .1f;

    static bool s_heldByHand;

    /// <summary>The game time until which events wait for a panel that is on its way.</summary>
    static double s_heldUntil;

    static Event_controller? s_running;

    /// <summary>What <see cref="IsPlayerBusy"/> said in the last frame.</summary>
    bool _wasBusy = true;

    /// <summary>
    /// No event now: one is open or on its way, or the player is busy. Setting it changes only the hold by hand.
    /// </summary>
    public static bool NowEvent
    {
        get => IsPlayerBusy || Event.IsOpen || Scene.Time < s_heldUntil || s_running?._afterReport != null;
        set => s_heldByHand = value;
    }

    /// <summary>A panel is open that must not be disturbed, or the tutorial runs, or somebody holds by hand.</summary>
    static bool IsPlayerBusy => s_heldByHand || Panels.HoldEvents || Tutorial_controll.TutorialObj != null;

    // ---------------------------------------------------------------- holding events back

    /// <summary>A hold that belongs to no open panel; a panel holds through Panels.Enter.</summary>
    public static void NoEventTrue()
    {
        NowEvent = true;
        s_running?.StopWaiting();
    }

    /// <summary>Ends the hold of <see cref="NoEventTrue"/>. Open panels go on holding.</summary>
    public static void NoEventFalse()
    {
        NowEvent = false;
        if (!Tutorial_controll.Runs)
            s_running?.InvokeRandomTimeEvent();
    }

    /// <summary>Holds events back until a panel that opens in so many seconds can do it. Ends by itself.</summary>
    public static void HoldForPanel(float opensIn = 0) =>
        s_heldUntil = Math.Max(s_heldUntil, Scene.Time + opensIn + Handover);

    /// <summary>
    /// The office celebrates its birthdays before the maker's sign can hold: no story waits behind the title.
    /// </summary>
    protected override void Created()
    {
        s_running = this;
        HoldForPanel();
        KeepUnansweredStory();
    }

    /// <summary>The clock of the one-time stories begins here or never, whatever lies over the main screen.</summary>
    protected override void FirstFrame()
    {
        if (!Tutorial_controll.Runs)
            Every(Minute, EventFromIdol);
    }

    /// <summary>
    /// Panels don't tell when they come and go, so the clock looks: it counts only minutes of leisure.
    /// </summary>
    protected override void EveryFrame()
    {
        // A panel that closes starts the clock, even when the next one is open by then: so it is stopped in every frame.
        var isBusy = IsPlayerBusy;
        if (isBusy)
            StopWaiting();
        else if (_wasBusy && !Tutorial_controll.Runs && !IsArmed(RandomTimeEvent))
            Every(Minute, RandomTimeEvent);

        _wasBusy = isBusy;
    }

    /// <summary>A game that starts anew must not inherit a hold that nobody will end.</summary>
    protected override void Removed()
    {
        s_running = null;
        s_heldByHand = false;
    }

    void StopWaiting()
    {
        CacleInvokeRandomTimeEvent();
        CacleInvokeRandomTimeFromSche();
    }

    // ---------------------------------------------------------------- the clocks

    /// <summary>Every call adds a clock of its own.</summary>
    public void InvokeRandomTimeEvent()
    {
        if (!NowEvent)
            Every(Minute, RandomTimeEvent);
    }

    public void CacleInvokeRandomTimeEvent() => Cancel(RandomTimeEvent);

    public void CacleInvokeRandomTimeFromSche()
    {
        Cancel(RandomTimeFromSche);
        _afterReport = null;
    }

    // ---------------------------------------------------------------- telling a story

    /// <summary>Opens the popup for what the shared fields of <see cref="Event"/> say.</summary>
    public static void InstantEvent()
    {
        if (Event.IsOpen)
            return;

        Log.Write(nameof(Event_controller), "InstantEvent");
        Main_controll.Open("Prefab/EVENT", "Money_panel");
    }

    /// <summary>Without an idol it is about Event.EventIdol_Number; without a layout it has its usual one.</summary>
    static void Tell(int number, Character? idol = null, StoryLayout? layout = null)
    {
        if (NowEvent)
            return;

        var story = Stories.All[number];
        Event.Event_N = number;
        Event.YesOrNot = (int)story.Answers;
        Event.EventType = (int)(layout ?? story.Layout);
        Event.EventIdol_Number = idol?.Id ?? Event.EventIdol_Number;
        InstantEvent();
    }

    static void TellRarely(int story)
    {
        if (!NowEvent && Dice.Int(0, Chances.Lots) == 0)
            Tell(story);
    }

    static Character? DrawMember() => Group.Current.Members.PickOne();
}
