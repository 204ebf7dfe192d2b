namespace Lumora;

/// <summary>Offers a good end of an idol's event in exchange for a fan cam.</summary>
public class NOTIFICATION_AD : Component
{
    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, Exit_Btn);
    }

    public void AD_btn() => UnityAds_controller.ShowAdsFor(AdReward.GoodEventEnd);

    /// <summary>The fan cam has been watched.</summary>
    public void AdsResult_10()
    {
        Scene.Find<Event>("EVENT(Clone)")?.event_Yes_Result();
        Exit_Btn();
    }

    public void Exit_Btn() => Node.Remove();
}
