namespace Lumora;

/// <summary>The result card of a special thing.</summary>
public class SanginResultCard : PrizeCard
{
    const float CheerSeconds = .5f;

    protected override float MeltSeconds => 3.6f;

    protected override void FirstFrame()
    {
        After(CheerSeconds, sound_yeah);
        text_controll.CustomProcess_2();
        EnterPanels(ExitBtn);
        ShowLastGift(Sangin_Item_Box.TypeHair ? Catalogue.SpHair : Catalogue.SpClo);
    }

    void sound_yeah() => audio_controll.yeah();

    public void ExitBtn() => Node.Remove();
}
