using System.Numerics;

namespace Lumora;

/// <summary>The sale of tickets and goods before a concert, a bar above the main buttons.</summary>
public partial class concert_sell : Component
{
    const int Ticks = 20;
    const float TutorialTick = .3f;

    /// <summary>Of the lots that the price gives, the first three are hits.</summary>
    const int Hits = 3;
    const float StreetBeginsAt = -2813;

    /// <summary>The lanes in the order of the draw that leads to them, the farthest first.</summary>
    static readonly Lane[] s_lanes = [new("fan_folder_3", -31), new("fan_folder_2", -74), new("fan_folder", -162)];

    /// <summary>The manager stands in for the concert button, so many world units above its middle.</summary>
    static readonly Vector2 s_managerAboveButton = new(0, .25f);

    /// <summary>The average fans of those who sing.</summary>
    public static long test_total_rank;

    Node time_text,
        profit_text,
        concert_start_btn,
        queue,
        managerObj;

    /// <summary>Ticks until the show can begin.</summary>
    int time_int = Ticks;
    bool TutoConcertStart;
    long _shownProfit;

    sealed record Lane(string Name, float Height);

    /// <summary>The bar, while it is there.</summary>
    public static concert_sell? Open => Scene.Find<concert_sell>("Concert_sell(Clone)");

    protected override void FirstFrame()
    {
        Event_controller.NoEventTrue();
        Concert.Singers = StoredConcert.Members;
        concert_controll.concert_buff_check = StoredConcert.PriceCode;
        CountFans();
        fan_count();
        _light_stick();
        lang();
        ing_controll();
        money_text();
        Every(Tutorial_controll.Runs ? TutorialTick : 1, time_check, first: 0);
        TakeOverConcertButton();
        TakeFirstPosition();
    }

    protected override void Hidden() => CancelAll();

    /// <summary>From here on the show's panel holds the events back.</summary>
    protected override void Removed() => Event_controller.NoEventFalse();

    static void CountFans()
    {
        var singers = Concert.Singers;
        manage_company.AllFan = Stored.Total(singers.Select(one => one.RoundedFans));
        test_total_rank = (long)(float)(manage_company.AllFan / Math.Max(1, singers.Count));
        Group.Current[GroupKeys.ShownAverageFans] = Stored.Write(test_total_rank);
    }

    void TakeOverConcertButton()
    {
        Wardrobe.DressManager(managerObj);
        managerObj.Active = !Tutorial_controll.Runs;
        if (Scene.Find("concertbtnbtn") is not { } button)
            return;

        Main_controll.SetButton(button, false);
        managerObj.World = button.World + s_managerAboveButton;
        Scene.Find("concert_img")?.Active = false;
    }

    // ---------------------------------------------------------------- selling

    /// <summary>Puts up the bouquets, and lets the buyers come.</summary>
    public void fan_count()
    {
        if (SaleBand.For(test_total_rank) is not { } band)
            return;

        var bouquets = band.DrawFlowers();
        foreach (var (i, image) in flower.Index())
            image.Active = i < bouquets;

        Every(band.Pace, fan_get, first: 1);
    }

    /// <summary>A chance of an order, as long as the street is seen, and one of a buyer.</summary>
    public void fan_get()
    {
        sell_motion_concert.motion_set_concert = true;
        if (PriceClass.Current is not { } price)
            return;

        if (isPanelDown && Dice.Int(0, price.BuyerLots) < Hits)
            get_pre_order();

        var lot = Dice.Int(0, price.BuyerLots);
        if (lot < Hits)
            SendBuyer(s_lanes[lot]);
    }

    void SendBuyer(Lane lane) =>
        Templates.Place("Prefab/sell_motion_concert", Node.Find(lane.Name)!).At = new(StreetBeginsAt, lane.Height);

    public void get_pre_order() => sell_motion_concert.TakeIn(Takings.For(test_total_rank).DrawOrder());

    public void money_text()
    {
        profit_text.Count(_shownProfit, sell_motion_concert.concert_sell_profit, MoneyWords.Price);
        _shownProfit = sell_motion_concert.concert_sell_profit;
    }

    // ---------------------------------------------------------------- on to the show

    /// <summary>The next tick is the last.</summary>
    public void Hurry() => time_int = Math.Min(time_int, 1);

    public void time_check()
    {
        time_int = Math.Max(0, time_int - 1);
        time_text.Text = ClockText.Minutes(time_int);
        if (time_int > 0)
            return;

        Cancel(fan_get);
        concert_start_btn.Active = true; // it lies over the clock
        queue.Active = !Venue.IsInSpace(StoredConcert.Venue);
        if (TutoConcertStart)
            return;

        TutoConcertStart = true;
        Tutorial_controll.GoTo(GuideStep.StartShow);
    }

    public void concert_go()
    {
        Event_controller.HoldForPanel();
        concert_notifi.concert_chcek_int = concert_notifi.Showing;
        Tutorial_controll.Advance();
        Main_controll._Main_controll2?.concert_respwan();
        Main_controll.SetFalse_Train_Btn();
        Main_controll.Open("Prefab/CONCERT");
        audio_controll.cha_ching();
        Node.Remove();
    }
}
