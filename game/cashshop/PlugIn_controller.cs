namespace Lumora;

/// <summary>The banner at the top of the main screen: a tip, and another one after a while.</summary>
public partial class PlugIn_controller : Component
{
    const float SecondsForATip = 20;

    public static PlugIn_controller? _PlugIn_controller;

    int _tip = Dice.Loose.Next(Tip.All.Count);
    Node? tip_text;

    protected override void Created() => _PlugIn_controller = this;

    protected override void Shown()
    {
        Cancel(Next);
        Every(SecondsForATip, Next, 0);
    }

    protected override void Hidden() => Cancel(Next);

    void Next()
    {
        tip_text?.Row = Tip.All[_tip].Row;
        _tip = (_tip + 1) % Tip.All.Count;
    }

    /// <summary>Shows the banner, unless the player wants none.</summary>
    public void RequestBanner() => Node.Active = shop_controll.BUFF_AD == 0;

    public void Destroy_BannerAds() => Node.Active = false;
}
