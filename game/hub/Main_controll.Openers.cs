namespace Lumora;

/// <summary>What the buttons of the main screen open. While the tutorial runs, each button waits for its own step.</summary>
public partial class Main_controll
{
    /// <summary>What the last look at the members said; a group without members goes by it.</summary>
    bool HPCheck;

    static void NextStep() => Tutorial_controll.TutorialObj?.NextBtn();

    static void Point(float x, float y)
    {
        if (TUTORIAL.TutorialArrow is { } arrow)
            arrow.At = new(x, y);
    }

    /// <summary>A panel over the main screen; the selected idol is let go. What is not built yet says so instead.</summary>
    static void OpenPanel(string path, string parent = "Main_panel")
    {
        if (!Exists(path))
        {
            _Main_controll2?.Tell("hub.soon");
            return;
        }
        Open(path, parent);
        SetFalse_Train_Btn();
    }

    /// <summary>A button was pressed: it clicks, and the bars of a running sale make way.</summary>
    static void Press()
    {
        produ_concert_sell_controll();
        audio_controll.btn_1();
    }

    // ---------------------------------------------------------------- buttons that wait for the end of the tutorial

    public void open_quest()
    {
        Cancel(CountDQTime);
        Press();
        if (!Tutorial_controll.Runs)
            OpenPanel("Prefab/QUEST");
    }

    public void open_mail2()
    {
        produ_concert_sell_controll();
        open_mail();
    }

    public static void open_mail()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            OpenPanel("Prefab/MAIL");
    }

    public void open_setting()
    {
        if (Tutorial_controll.Runs)
            return;
        Press();
        OpenPanel("Prefab/SETTING", "Money_panel");
    }

    public static void open_notice()
    {
        if (!Tutorial_controll.Runs && Exists("Prefab/NOTICE"))
            OpenPanel("Prefab/NOTICE", "Money_panel");
    }

    public static void Attendance_open()
    {
        if (!Tutorial_controll.Runs)
            OpenPanel("Prefab/ATTENDANCE", "Money_panel");
    }

    public void open_inventory()
    {
        Press();
        if (!Tutorial_controll.Runs)
            OpenPanel("Prefab/INVENTORY");
    }

    public void move_btn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            OpenPanel("Prefab/MOVE_NOTIFI");
    }

    /// <summary>Decorating begins at company level 10.</summary>
    public void open_interior()
    {
        if (!Tutorial_controll.Runs && Company_controll.Company_Lv >= 10)
            OpenPanel("Prefab/INVENTORY_FURNI");
    }

    public void open_cashshop_money() => OpenCashShop(1);

    public void open_cashshop_gamstone() => OpenCashShop(2);

    public void open_cashshop_pinkgamstone() => OpenCashShop(3);

    public void open_cashshop_money_2() => open_cashshop_money();

    public void open_cashshop_gamstone_2() => open_cashshop_gamstone();

    public void open_cashshop_pinkgamstone_2() => open_cashshop_pinkgamstone();

    void OpenCashShop(int tab)
    {
        Press();
        if (Tutorial_controll.Runs)
            return;
        cashshop_controll.cash_shop_N = tab;
        if (Scene.Find<cashshop_controll>("CASH_SHOP(Clone)") is { } open)
        {
            open.Turn(tab);
            return;
        }
        Cancel(Count_CASH_1_Time);
        Cancel(Count_CASH_2_Time);
        Cancel(Count_CASH_3_Time); // the shop counts them itself
        OpenPanel("Prefab/CASH_SHOP");
    }

    // ---------------------------------------------------------------- buttons with a step of their own

    public void open_manage()
    {
        Press();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(8))
            return;
        var first = Tutorial_controll.Runs;
        OpenPanel("Prefab/MANAGE");
        if (first)
        {
            Point(-691, 945);
            NextStep();
        }
    }

    public void open_casting()
    {
        Press();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(4))
            return;
        var first = Tutorial_controll.Runs;
        OpenPanel("Prefab/CASTING");
        if (first)
        {
            Point(-298, 624);
            NextStep();
        }
    }

    public void open_shop_2()
    {
        produ_concert_sell_controll();
        open_shop();
        Cancel(CountFancyTime);
    }

    public static void open_shop()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(30))
            return;
        if (Tutorial_controll.Runs)
            NextStep();
        OpenPanel("Prefab/SHOP");
    }

    public void concert_open()
    {
        MakeWay("event_get_hair(Clone)");
        Press();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(87))
            return;
        if (Tutorial_controll.Runs)
        {
            NextStep();
            OpenPanel("Prefab/CONCERT");
            return;
        }
        if (Members.Any())
            HPCheck = true;
        if (HPCheck)
            OpenPanel("Prefab/CONCERT");
    }

    // ---------------------------------------------------------------- the schedule

    /// <summary>Less than a third of somebody's strength is left.</summary>
    internal static bool IsTired(string id) =>
        Store.Float("Me_Idol_HP_" + id) <= .3f * Store.Float("Me_Idol_HPmax_" + id);

    /// <summary>When a member is tired, the manager has a word first.</summary>
    public void open_schedule2()
    {
        produ_concert_sell_controll();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(58))
            return;
        if (Tutorial_controll.Runs)
            NextStep();
        if (Members.Any())
            HPCheck = !Members.Any(IsTired);
        else if (!HPCheck)
            return;
        if (HPCheck)
        {
            open_schedule();
            return;
        }
        audio_controll.btn_1();
        SetAll_Hp_Living_t();
        Open("Prefab/SCHE_NOTIFI").Name = "No_HP";
    }

    public static void open_schedule()
    {
        audio_controll.btn_1();
        OpenPanel("Prefab/SCHEDULE");
        if (Tutorial_controll.Runs && Scene.Find("SCHEDULE(Clone)") is { } planner)
            Tutorial_controll.TutorialObj?.Gray_panel?.MoveTo(planner);
    }

    // ---------------------------------------------------------------- what other panels open

    public static void open_Producing()
    {
        audio_controll.btn_1();
        OpenPanel("Prefab/PRODUCING");
    }

    public static void open_producing_done() => Open("Prefab/PRODUCING_DONE");

    public void open_producing_done2() => open_producing_done();

    public static void open_producing_title()
    {
        audio_controll.btn_1();
        Open("Prefab/ALBUM_TITLE");
    }

    public static void open_producing_topic()
    {
        audio_controll.btn_1();
        Open("Prefab/TOPIC");
    }

    public static void open_sub_concept_select()
    {
        audio_controll.btn_1();
        Open("Prefab/PRODU_CONCEPT");
    }

    public static void PRODU_NOTIFI() => Open("Prefab/PRODU_NOTIFI");

    public static void open_trainee_select() => Open("Prefab/TRAINEE_SELECT");

    public static void open_MakeGroup() => Open("Prefab/MAKE_GROUP");

    public static void notifi_1() => notification_controll.Show(Notice.CouponAccepted);

    public static void notifi_7() => notification_controll.Show(Notice.SomethingMissing);

    public static void notifi_12() => notification_controll.Show(Notice.OfficeUpgradeNeeds);
}
