namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Event_controller
{
    public void InvokeEventFromIdol()
    {
        if (!NowEvent)
            Every(Minute, EventFromIdol);
    }

    public void CacleInvokeEventFromIdol() => Cancel(EventFromIdol);

    public void EventFromMSRankOut() => Tell(95);
}
