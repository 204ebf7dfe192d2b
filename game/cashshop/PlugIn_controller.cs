namespace Lumora;

/// <summary>
/// The banner at the top of the main screen. The manager says there what is worth doing now, one thing after the other,
/// and a tap on it leads there. With nothing to do, or while the tutorial runs, it has a general tip.
/// </summary>
public partial class PlugIn_controller : Component, ISpeaks
{
    const int SecondsForATip = 20;

    /// <summary>It can be thought over, and followed.</summary>
    const int SecondsForAdvice = 40;

    /// <summary>So often it looks whether something more urgent has come up.</summary>
    const int SecondsBetweenNews = 5;

    /// <summary>What is less urgent waits until some of it has been done.</summary>
    const int MostAtOnce = 4;

    public static PlugIn_controller? _PlugIn_controller;

    /// <summary>Whoever taps so soon after a change still means what was there before.</summary>
    const float ReactionSeconds = 2;

    Advice? _advice;
    Advice? _before;
    double _changedAt;
    readonly HashSet<Advice> _told = [];
    int _tip = Dice.Loose.Next(Tip.All.Count);
    int _secondsLeft;
    Node? tip_text;

    /// <summary>Who speaks: the bulb has the tips, the manager the advice, which leads somewhere.</summary>
    Node? bulb,
        adviser,
        manager,
        leads;

    static bool MayAdvise => !Tutorial_controll.Runs;

    protected override void Created() => _PlugIn_controller = this;

    protected override void Shown()
    {
        _secondsLeft = 0;
        Cancel(Look);
        Every(1, Look, 0);
    }

    protected override void Hidden() => Cancel(Look);

    /// <summary>Advice that has been followed makes way at once; what the mouse points at stays.</summary>
    void Look()
    {
        _secondsLeft--;
        var isOutdated = _advice == null ? MayAdvise && NextAdvice() != null : _advice.Say() == null || HasUrgentNews;
        var isMeant = _advice?.Say() != null && Touch.IsPointedAt(Node);
        if ((_secondsLeft < 0 || isOutdated) && !isMeant)
            Next();
        else
            change_lang();
    }

    public void change_lang()
    {
        if (_advice?.Say() is { } words)
            tip_text?.Text = words;
    }

    void Next()
    {
        (_before, _changedAt) = (_advice, Scene.Time);
        _advice = MayAdvise ? NextAdvice() : null;
        _secondsLeft = _advice == null ? SecondsForATip : SecondsForAdvice;
        ShowSpeaker();
        if (_advice != null)
        {
            _told.Add(_advice);
            tip_text?.Text = _advice.Say()!;
            return;
        }

        tip_text?.Row = Tip.All[_tip].Row;
        _tip = (_tip + 1) % Tip.All.Count;
    }

    void ShowSpeaker()
    {
        bulb?.Active = _advice == null;
        adviser?.Active = _advice != null;
        leads?.Active = _advice != null;
        manager?.Person.Who = "manager/" + manage_controll.manager_N;
    }

    bool HasUrgentNews =>
        _secondsLeft % SecondsBetweenNews == 0
        && Advice
            .All.TakeWhile(advice => advice != _advice)
            .Any(advice => !_told.Contains(advice) && advice.Say() != null);

    /// <summary>News goes first; then it is everybody's turn again.</summary>
    Advice? NextAdvice()
    {
        var now = Advice.All.Where(advice => advice.Say() != null).Take(MostAtOnce).ToList();
        _told.IntersectWith(now);
        return now.Find(advice => !_told.Contains(advice))
            ?? now.ElementAtOrDefault(now.IndexOf(_advice!) + 1)
            ?? now.FirstOrDefault();
    }

    public void Follow()
    {
        // An idol's bubble may have come over the line that the player has read: the tap still means that.
        if (!Tutorial_controll.Runs && Main_controll._Main_controll2 is { } hub)
            Meant?.Follow(hub);
    }

    Advice? Meant => Scene.Time - _changedAt < ReactionSeconds && _before?.Say() != null ? _before : _advice;

    /// <summary>Shows the banner, unless the player wants none.</summary>
    public void RequestBanner() => Node.Active = shop_controll.BUFF_AD == 0;

    public void Destroy_BannerAds() => Node.Active = false;
}
