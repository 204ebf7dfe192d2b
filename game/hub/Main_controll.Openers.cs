using System.Numerics;

namespace Lumora;

/// <summary>What the buttons of the main screen open. While the tutorial runs, each waits for its own step.</summary>
public partial class Main_controll
{
    /// <summary>Where the tutorial's arrow points in the panel that has opened.</summary>
    static readonly Vector2 s_arrowInCasting = new(-298, 624);
    static readonly Vector2 s_arrowInManage = new(-691, 945);
    static readonly Vector2 s_arrowInAlbum = new(787, 553);

    /// <summary>What the last look at the members said; a group without members goes by it.</summary>
    bool HPCheck;

    /// <summary>A panel over the main screen; the selected idol is let go.</summary>
    public static void OpenPanel(string path, string parent = "Main_panel")
    {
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
        StopDQTime();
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
        if (!Tutorial_controll.Runs)
            OpenPanel("Prefab/NOTICE", "Money_panel");
    }

    public static void Attendance_open()
    {
        if (Tutorial_controll.Runs)
            return;

        if (!ATTENDANCE.IsClaimedToday)
        {
            Open("Prefab/ATTENDANCE", "Money_panel");
            return;
        }

        Toast.Show("quests.tomorrow");
        CallTime.GetNetworkTime(); // the clock may have been put right since the last answer: then the next tap opens it
    }

    public void open_inventory()
    {
        Press();
        if (!Tutorial_controll.Runs)
            Open("Prefab/INVENTORY");
    }

    public void move_btn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Open("Prefab/MOVE_NOTIFI");
    }

    public void open_interior()
    {
        if (!Tutorial_controll.Runs && Company.MayDecorate)
            Open("Prefab/INVENTORY_FURNI");
    }

    public void open_cashshop_money() => OpenCashShop(cashshop_controll.MoneyTab);

    public void open_cashshop_gamstone() => OpenCashShop(cashshop_controll.GemsTab);

    public void open_cashshop_pinkgamstone() => OpenCashShop(cashshop_controll.LoveGemsTab);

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

        // The shop counts its offers itself.
        foreach (var offer in GemOffer.All)
            Cancel(OfferClock(offer));

        OpenPanel("Prefab/CASH_SHOP", PurseLift.Layer);
    }

    // ---------------------------------------------------------------- buttons with a step of their own

    public void open_manage() => OpenGuided("Prefab/MANAGE", GuideStep.Manage, s_arrowInManage);

    public void open_casting() => OpenGuided("Prefab/CASTING", GuideStep.Casting, s_arrowInCasting);

    static void OpenGuided(string path, int step, Vector2 arrow)
    {
        Press();
        if (!Tutorial_controll.Allows(step))
            return;

        OpenPanel(path);
        Tutorial_controll.PointAt(arrow);
        Tutorial_controll.Advance();
    }

    public void open_shop_2()
    {
        produ_concert_sell_controll();
        open_shop();
    }

    public static void open_shop()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Shop))
            return;

        Tutorial_controll.Advance();
        OpenPanel("Prefab/SHOP");
    }

    /// <summary>The only button that closes a drawer: that of the hair pick.</summary>
    public void concert_open()
    {
        Scene.Get<Event_get_hair>()?.close();
        Press();
        if (!Tutorial_controll.Allows(GuideStep.Concert))
            return;

        if (Tutorial_controll.Runs)
        {
            Tutorial_controll.Advance();
            OpenPanel("Prefab/CONCERT");
            return;
        }

        if (Group.Current.Members.Count > 0)
            HPCheck = true;

        if (HPCheck)
            OpenPanel("Prefab/CONCERT");
    }

    // ---------------------------------------------------------------- the schedule

    /// <summary>When a member is tired, the manager has a word first.</summary>
    public void open_schedule2()
    {
        produ_concert_sell_controll();
        if (!Tutorial_controll.Allows(GuideStep.Schedule))
            return;

        Tutorial_controll.Advance();
        var members = Group.Current.Members;
        var isAnyTired = members.Any(member => member.IsTired);
        if (members.Count > 0)
            HPCheck = !isAnyTired;

        if (HPCheck)
            open_schedule();
        else if (isAnyTired)
            WarnOfTiredness();
    }

    void WarnOfTiredness()
    {
        audio_controll.btn_1();
        SetAll_Hp_Living_t();
        Open("Prefab/SCHE_NOTIFI").Name = TirednessWarning;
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

    public static void notifi_7() => notification_controll.Show(Notice.SomethingMissing);

    public static void notifi_12() => notification_controll.Show(Notice.OfficeUpgradeNeeds);
}
