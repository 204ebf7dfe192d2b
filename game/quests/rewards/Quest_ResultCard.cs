namespace Lumora;

/// <summary>The result card of hair or clothes from the quest window.</summary>
public class Quest_ResultCard : PrizeCard
{
    protected override float MeltSeconds => 3.6f;

    protected override void FirstFrame()
    {
        audio_controll.yeah();
        text_controll.CustomProcess_2();
        EnterPanels(ExitBtn);
        ShowLastGift(FancyShop.ResultHairOrClo ? Catalogue.Hair : Catalogue.Clo);
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Main_controll._Main_controll2?.SetInvenNotice();
        Node.Remove();
    }
}
