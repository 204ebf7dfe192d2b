namespace Lumora;

/// <summary>The ticket sale of a concert, a bar above the main buttons.</summary>
public partial class concert_sell : Component
{
    /// <summary>Raises the bar, less high while an album is on sale above it.</summary>
    public void btn_1()
    {
        Producing_controll.ProducingNow = Store.Int("ProducingNow");
        shop_controll.BUFF_AD = Store.Int("BUFF_AD");
        if (Scene.Find("COMPANY_LOGO") == null)
            audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Node.Y = Producing_controll.ProducingNow == 3 ? -483 : -267;
    }
}
