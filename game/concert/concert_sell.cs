namespace Lumora;

/// <summary>The ticket sale of a concert, a bar above the main buttons.</summary>
public partial class concert_sell : Component
{
    const float Raised = -267;
    const float RaisedBelowAlbum = -483;

    /// <summary>Raises the bar, less high while an album is on sale above it.</summary>
    public void btn_1()
    {
        if (Scene.Find("COMPANY_LOGO") == null)
            audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Node.Y = Producing_controll.ProducingNow == Producing_controll.OnSale ? RaisedBelowAlbum : Raised;
    }
}
