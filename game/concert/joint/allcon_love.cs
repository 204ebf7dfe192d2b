namespace Lumora;

/// <summary>A heart from the audience of the joint concert: one point of the love gauge.</summary>
public partial class allcon_love : Collectable
{
    const float SecondsInShow = 3;
    const float SecondsInEncore = 5;

    protected override float Seconds => allcon_talkbox.talk_step == ChatPhase.Encore ? SecondsInEncore : SecondsInShow;

    public void btn_click() => btn_love();

    protected override void Collect()
    {
        audio_controll.btn_1();
        Scene.Find<allcon_2>(allcon_2.PanelName)?.CollectHeart(Node);
    }
}
