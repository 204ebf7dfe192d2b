namespace Lumora;

/// <summary>The result card of a special thing.</summary>
public class SanginResultCard : PrizeCard
{
    const float CheerSeconds = .5f;

    protected override float MeltSeconds => 3.6f;

    protected override void FirstFrame()
    {
        After(CheerSeconds, audio_controll.yeah);
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Back, holds: true);
        ShowLastGift(Sangin_Item_Box.TypeHair ? Catalogue.SpHair : Catalogue.SpClo);
    }

    /// <summary>The key waits for the button.</summary>
    void Back()
    {
        if (btn_exit.Active)
            ExitBtn();
    }

    public void ExitBtn() => Node.Remove();
}
