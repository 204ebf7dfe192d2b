namespace Lumora;

/// <summary>
/// The sponsor calls in April and October, as soon as nothing else is open. Whoever closes the game before that, or
/// ends the month, has missed the call.
/// </summary>
public class SponsorCall : Component
{
    const int April = 4;
    const int October = 10;

    /// <summary>By then it is known whether one window leads to the next.</summary>
    const float QuietSeconds = .3f;

    bool _isDue;

    /// <summary>The game time at which something else was last seen open.</summary>
    double _lastBusy;

    /// <summary>What a debut has brought is told without a panel.</summary>
    static bool IsPlayerBusy => Panels.Top != null || Event_controller.NowEvent || Scene.Get<pdu_money_get>() != null;

    public void MonthBegins()
    {
        _isDue = Company.Month is April or October;
        _lastBusy = Scene.Time;
    }

    /// <summary>Panels don't tell when they come and go, so he looks.</summary>
    protected override void EveryFrame()
    {
        if (!_isDue)
            return;

        if (IsPlayerBusy)
            _lastBusy = Scene.Time;
        else if (Scene.Time - _lastBusy >= QuietSeconds)
            Call();
    }

    void Call()
    {
        _isDue = false;
        Main_controll.Open("Prefab/morvel_contract");
    }
}
