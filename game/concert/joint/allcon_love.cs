namespace Lumora;

/// <summary>A heart from the audience. It waits a moment for a tap, and is then a point of the love gauge.</summary>
public class allcon_love : Component
{
    const float Seconds = 3;
    const float SecondsInEncore = 5;

    protected override void FirstFrame()
    {
        var seconds = allcon_talkbox.talk_step == ChatPhase.Encore ? SecondsInEncore : Seconds;
        After(seconds, shop_controll.BUFF_AUTO == 1 ? btn_click : destroy);
    }

    public void btn_click()
    {
        // A tap may come in the frame in which it collects itself.
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        Scene.Find<allcon_2>(allcon_2.PanelName)?.CollectHeart(Node);
        destroy();
    }

    public void destroy() => Node.Remove();
}
