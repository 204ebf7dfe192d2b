namespace Lumora;

/// <summary>The banner at the top of the main screen: a tip, and another one after a while.</summary>
public partial class PlugIn_controller : Component
{
    public static PlugIn_controller? _PlugIn_controller;

    const int First = 1502,
        Last = 1507;
    int _tip = Draw.Loose.Next(First, Last + 1);
    Node? tip_text;

    protected override void Created() => _PlugIn_controller = this;

    protected override void Shown()
    {
        Cancel(Next);
        Every(20, Next, 0);
    }

    protected override void Hidden() => Cancel(Next);

    void Next()
    {
        if (tip_text != null)
            tip_text.Row = _tip.ToString();
        _tip = _tip == Last ? First : _tip + 1;
    }

    /// <summary>Shows the banner, unless the player wants none.</summary>
    public void RequestBanner() => Node.Active = shop_controll.BUFF_AD == 0;

    public void Destroy_BannerAds() => Node.Active = false;

    public void Reward() => UnityAds_controller.GetReward();
}
