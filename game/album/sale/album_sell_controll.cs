namespace Lumora;

/// <summary>
/// The bar on which an album is sold: a minute of pre-orders, then four weeks of sale. It runs only while the game
/// does; after a restart it goes on from the beginning of the pre-orders, or of the week.
/// </summary>
public partial class album_sell_controll : Component
{
    const int WeekTicks = 150;
    public const int SaleTicks = AlbumSale.Weeks * WeekTicks;

    const float SlowTick = 1;
    const float FastTick = .5f;

    /// <summary>Ticks left of the pre-orders.</summary>
    public static int test_time;

    /// <summary>Ticks left of the sale.</summary>
    public static int test_time_2;

    /// <summary>1 once a fan cam has been watched: from then on albums sell twice as fast.</summary>
    public static int ads_speed;

    /// <summary>The week of the sale, from 0.</summary>
    public static int Week => Math.Clamp((SaleTicks - test_time_2) / WeekTicks, 0, AlbumSale.Weeks - 1);

    static bool HasSpeedBuff => shop_controll.BUFF_SPEED == 1;
    static float Tick => HasSpeedBuff || ads_speed == 1 ? FastTick : SlowTick;

    /// <summary>A new player need not wait so long.</summary>
    static float GuidedTick => Tutorial_controll.Runs ? FastTick : Tick;

    /// <summary>The tutorial has been told that the pre-orders are over.</summary>
    bool TutorialNext;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Rank_data();
        LoadFigures();
        SetUpBar();

        switch (AlbumSale.Phase)
        {
            case SalePhase.Over:
                test_time_2 = 0;
                btn_sale_end.Active = true;
                change_lang();
                return;
            case SalePhase.Selling:
                ResumeSale();
                break;
            default:
                ResumePreOrders();
                break;
        }

        LetBuyersCome();
        ShowNoticeSoon();
    }

    // ---------------------------------------------------------------- pre-orders

    void ResumePreOrders()
    {
        AlbumSale.Phase = SalePhase.PreOrder;
        text_check();
        if (AlbumSale.PreOrderHasBegun)
        {
            test_time = Math.Clamp(AlbumSale.PreOrderTicksLeft, 0, AlbumSale.PreOrderTicks);
            test_time_controll();
            return;
        }

        test_time = AlbumSale.PreOrderTicks;
        change_lang();
        album_set_check();
        After(GuidedTick, test_time_controll);
    }

    /// <summary>From now on a restart begins the minute anew, until it is over.</summary>
    public void album_set_check()
    {
        AlbumSale.PreOrderHasBegun = true;
        AlbumSale.PreOrderTicksLeft = AlbumSale.PreOrderTicks;
    }

    public void test_time_controll()
    {
        if (test_time > 0)
        {
            test_time--;
            After(GuidedTick, test_time_controll);
        }

        if (test_time == 0)
            EndPreOrders();

        change_lang();
    }

    void EndPreOrders()
    {
        btn_sale_GO.Active = true;
        AlbumSale.PreOrders = pre_record_sales_text_long;
        AlbumSale.PreOrderTicksLeft = 0;
        AlbumSale.Profit = T_total_profit;

        if (!Tutorial_controll.Runs || TutorialNext)
            return;

        TutorialNext = true;
        TUTORIAL.Tuto_Step_N = GuideStep.PreOrdersOver;
        Tutorial_controll.DimBehind(Node.Parent);
        Tutorial_controll.Advance();
    }

    // ---------------------------------------------------------------- the four weeks

    public void album_sell_go()
    {
        Tutorial_controll.Advance();
        audio_controll.cha_ching();
        Real_album_sell_go();
    }

    public void Real_album_sell_go()
    {
        Tutorial_controll.DimBehind(Node.Parent);
        AlbumSale.Phase = SalePhase.Selling;
        test_time_2 = SaleTicks;
        text_check();
        Rank_data();
        change_lang();
        save_point();

        ShowNoticeSoon();
        Cancel(test_time_controll);
        ArmSaleTick(Tick);
        btn_sale_GO.Active = false;
        TellOfRelease();
    }

    static void TellOfRelease()
    {
        Log.Write(nameof(album_sell_controll), $"NowEvent == {Event_controller.NowEvent}");
        Event_controller.NoEventFalse();
        if (!Tutorial_controll.Runs && Scene.Find<Event_controller>("Main_panel") is { } events)
            SalesGrade.All.FirstOrDefault(grade => grade.Letter == AlbumRank)?.News(events);
    }

    void ResumeSale()
    {
        test_time_2 = Math.Clamp(AlbumSale.SaleTicksLeft, 0, SaleTicks);
        change_lang();
        ArmSaleTick(GuidedTick);
    }

    void ArmSaleTick(float seconds)
    {
        After(seconds, test_time_controll_2);
        After(seconds, music_source_sell);
        After(seconds, youtuboo_sell);
    }

    public void test_time_controll_2()
    {
        if (test_time_2 > 0)
        {
            test_time_2--;
            change_lang();
        }

        if (test_time_2 > 0)
            ArmSaleTick(Tick);
        else
            EndSale();
    }

    void EndSale()
    {
        Cancel(fan_spwan_upstair);
        AlbumSale.Phase = SalePhase.Over;
        text_check();
        change_lang();
        save_point();
        btn_sale_end.Active = true;
        ShowNoticeSoon();
    }

    public void save_point()
    {
        Streams.Save();
        Views.Save();
        Records.Save();

        // Buyers who were still on their way when the minute ended have ordered since.
        AlbumSale.PreOrders = pre_record_sales_text_long;
        AlbumSale.SaleTicksLeft = test_time_2;
        AlbumSale.Profit = T_total_profit;
    }

    // ---------------------------------------------------------------- the end, and a faster way there

    /// <summary>The next tick is the last of the pre-orders, or of the sale.</summary>
    public void Hurry()
    {
        test_time = Math.Min(test_time, 1);
        test_time_2 = Math.Min(test_time_2, 1);
    }

    public void sell_end()
    {
        if (!Tutorial_controll.Runs && Scene.Find("PRODU_RESULT(Clone)") == null)
            Main_controll.Open("Prefab/PRODU_RESULT");
    }

    public void btn_to_finish()
    {
        if (!Tutorial_controll.Runs)
            notification_controll.Show(Notice.VideoForFasterSale);
    }

    public void to_finish_result() => ads_speed = 1;
}
