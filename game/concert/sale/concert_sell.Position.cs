namespace Lumora;

/// <summary>The bar is "down" when its street is let down and seen, and "up" when it is folded away.</summary>
public partial class concert_sell : IMakesWay
{
    /// <summary>The heights of the moving part, by itself and with the bar of an album beside it.</summary>
    const float Up = -267;
    const float UpWithAlbum = -483;
    const float Down = -910;
    const float DownWithAlbum = -1101;

    Node up_panel;
    SaleBar bar;

    /// <summary>The button that folds the bar, and the one that opens it.</summary>
    Node[] btn_up_down_con = [];

    bool isPanelDown;

    static bool AlbumIsOnSale => Album.State == AlbumState.OnSale;

    void TakeFirstPosition()
    {
        if (AlbumIsOnSale && !Tutorial_controll.AtStep(GuideStep.TicketSale))
            btn_1();
        else
            btn_2();
    }

    public void MakeWay() => btn_1();

    public void btn_1()
    {
        SaleBar.Click();
        if (!Tutorial_controll.Runs)
            Move(down: false, AlbumIsOnSale ? UpWithAlbum : Up);
    }

    public void btn_2()
    {
        SaleBar.Click();
        if (!Tutorial_controll.Runs)
            Realbtn_2();
        else if (Tutorial_controll.AtStep(GuideStep.TicketSale))
            Move(down: AlbumIsOnSale, AlbumIsOnSale ? UpWithAlbum : Up);
    }

    public void Realbtn_2() => Move(down: true, AlbumIsOnSale ? DownWithAlbum : Down);

    void Move(bool down, float height)
    {
        isPanelDown = down;
        btn_up_down_con[0].Active = down;
        btn_up_down_con[1].Active = !down;
        up_panel.At = new(0, height);

        // The tutorial talks of the buyers, so it shows them.
        bar.IsOpen = down || Tutorial_controll.Runs;
        SaleBar.Stack();
    }
}
