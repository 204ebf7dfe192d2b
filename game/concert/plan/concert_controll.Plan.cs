namespace Lumora;

/// <summary>The ticket's price, the split of the takings, and the start.</summary>
public partial class concert_controll
{
    const int SmallStep = 1_000;
    const int LargeStep = 10_000;

    /// <summary>A ticket costs at most so many times the usual price.</summary>
    const int DearestTimes = 3;

    /// <summary>A price that is nearer than this to the usual one is marked as good.</summary>
    const int GoodWithin = 5_000;

    /// <summary>The fans put up with five to nine times this above the usual price.</summary>
    const int PatienceStep = 1_500;
    const int LeastPatience = 5;
    const int MostPatience = 9;

    /// <summary>The lucky price lies within so many small steps of the usual one.</summary>
    const int LuckySteps = 4;

    Node real_ticket_price_text,
        good_icon,
        ratio_text,
        ratio_text_2;

    /// <summary>The one price that delights the fans, drawn anew at every start.</summary>
    int lucky_price;

    static int Dearest => DearestTimes * average_price;

    void SetUpPlan()
    {
        audio_controll.pdu_song();
        Panels.Enter(Node, btn_exit, holds: true);
        if (idol_ratio == 0)
            idol_ratio = Split.Even;

        Node.Find("btn_minus2")!.Text = "-" + MoneyWords.InUnits(LargeStep);
        Node.Find("btn_plus2")!.Text = "+" + MoneyWords.InUnits(LargeStep);
        ShowRatio();
        LockVenues();
        ScrollToNewestHall();
    }

    public void InstantHelp()
    {
        HELP.Help_N = HELP.ForConcert;
        Main_controll.Open("Prefab/HELP", "Money_panel");
    }

    // ---------------------------------------------------------------- the ticket

    /// <summary>Sets the usual price for the fans of those who sing.</summary>
    public void ticket_price_controll()
    {
        if (UsualPrice.For(Concert.Fan_p) is { } usual)
        {
            average_price = usual;
            ticket_price_int = usual;
        }

        SetPrice(ticket_price_int);
    }

    public void btn_plus()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.TicketPrice))
            return;

        Tutorial_controll.Advance();
        if (ticket_price_int < Dearest)
            StepPrice(SmallStep);
    }

    public void btn_minus()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs && ticket_price_int > 0)
            StepPrice(-SmallStep);
    }

    public void btn_plus2()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        if (ticket_price_int < Dearest - LargeStep - SmallStep)
            StepPrice(LargeStep);
        else
            SetPrice(Dearest);
    }

    public void btn_minus2()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        if (ticket_price_int > LargeStep)
            StepPrice(-LargeStep);
        else
            SetPrice(0);
    }

    void StepPrice(int more)
    {
        SetPrice(ticket_price_int + more);
        good_icon.Active = Math.Abs(ticket_price_int - average_price) < GoodWithin;
        real_ticket_price_text.TextColour = Styles.Colour(good_icon.Active ? "good-price" : "black");
    }

    void SetPrice(int price)
    {
        ticket_price_int = price;
        real_ticket_price_text.Text = MoneyWords.InFull(price);
    }

    // ---------------------------------------------------------------- the split

    public void btn_ratio_mi() => StepRatio(-1);

    public void btn_ratio_pl() => StepRatio(1);

    void StepRatio(int more)
    {
        if (Tutorial_controll.Runs)
            return;

        idol_ratio = Math.Clamp(idol_ratio + more, 0, Split.Greediest);
        ShowRatio();
    }

    void ShowRatio()
    {
        ratio_text.Text = $"{Split.Whole - idol_ratio}";
        ratio_text_2.Text = $"{idol_ratio}";
    }

    // ---------------------------------------------------------------- the start

    static bool IsPlanComplete => avenu_check != 0 && member_N > 0;

    public void btn_next_go()
    {
        StoredConcert.Seats = spec_real_int;
        if (!Tutorial_controll.Runs && avenu_check == Venue.Joint)
            AskForJoint();
        else if (Tutorial_controll.Allows(GuideStep.StartTicketSale))
            RealBtn_next_go();

        Scene.Find<IMakesWay>("Album_sell(Clone)")?.MakeWay();
    }

    void AskForJoint()
    {
        if (Money_controll.living < Venue.Of(Venue.Joint).Rent)
            notification_controll.Show(Notice.NotEnoughMoney);
        else
            allcon_go();
    }

    public void RealBtn_next_go()
    {
        audio_controll.btn_1();
        StoredConcert.Seats = spec_real_int;
        if (!IsPlanComplete)
            notification_controll.Show(Notice.SomethingMissing);
        else if (Tutorial_controll.Runs)
            GoGuided();
        else if (budget_long > Money_controll.living)
            notification_controll.Show(Notice.NotEnoughMoney);
        else if (idol_ratio > Split.Even)
            Main_controll.Open("Prefab/CONCERT_NOTIFI _2");
        else
            GoConcert();
    }

    /// <summary>The manager says himself what to tap.</summary>
    void GoGuided()
    {
        Tutorial_controll.ShowArrow(false);
        GoConcert();
    }

    /// <summary>Keeps the plan and calls the manager. Nothing is paid before the result.</summary>
    public void GoConcert()
    {
        concert_buff_check = DrawPriceClass().Code;
        StoredConcert.PriceCode = concert_buff_check;
        StoredConcert.TicketPrice = ticket_price_int;
        StoredConcert.Rent = spec_long;
        StoredConcert.Budget = budget_long;

        var notice = Main_controll.Open("Prefab/CONCERT_NOTIFI");
        Scene.Find("TUTO_pro_next_start(Clone)")?.Remove();
        Tutorial_controll.DimBehind(notice);
    }

    PriceClass DrawPriceClass()
    {
        var patience = PatienceStep * Dice.Int(LeastPatience, MostPatience + 1);
        lucky_price = average_price - SmallStep * Dice.Int(-LuckySteps, LuckySteps);
        if (ticket_price_int == lucky_price)
            return PriceClass.Lucky;

        return ticket_price_int > average_price + patience ? PriceClass.TooDear : PriceClass.Fair;
    }
}
