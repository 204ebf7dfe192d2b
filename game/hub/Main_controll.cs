namespace Lumora;

/// <summary>The main screen: opens every panel and runs the clocks behind them.</summary>
public partial class Main_controll : Component
{
    public static Main_controll? _Main_controll2;

    /// <summary>The last panel that was opened, and the path of its template.</summary>
    public static Node? _child;
    public static string _child2 = "";

    /// <summary>The usual parent of panels.</summary>
    public static Node Main_Panel => Scene.Find("Main_panel") ?? Scene.Root;

    /// <summary>Messages and questions lie over the panels and are answered first.</summary>
    static bool IsBox(Panels.Open open) =>
        open.Name
            is "NOTIFICATION(Clone)"
                or "BUYORNOT(Clone)"
                or "ReallyExpulsion(Clone)"
                or "HELP(Clone)"
                or "learn_more";

    /// <summary>Name of the panel, or of the window inside it, that the back key closes when no message or question lies over it; "" when none is open.</summary>
    public static string GameOBJ_name => Panels.Front(static o => !IsBox(o))?.Name ?? "";
    public static bool CashShopOpen => Panels.IsOpen("CASH_SHOP(Clone)");

    /// <summary>A message or a question waits for an answer.</summary>
    public static bool NotificationOpened => Panels.All.Any(IsBox);

    /// <summary>The office, made once and then only hidden and shown.</summary>
    public static Node? OFFICE_OBj;

    /// <summary>Picture of the season outside, in the real world.</summary>
    public static string SeasonIcon =>
        Device.Now.Clock.Month switch
        {
            12 or 1 or 2 => "icon_189_1",
            <= 5 => "icon_189_7",
            <= 8 => "icon_189_6",
            _ => "icon_189_leaf",
        };

    /// <summary>1: the player does not want the notice board to open by itself.</summary>
    public static int notice_int;

    /// <summary>A restored backup, or a new game, must not be overwritten by what is still in memory.</summary>
    public static bool SkipHotTimerSaveOnQuit;

    Node? season_icon,
        OfficeParent,
        Notice_obj,
        Notice_t;

    /// <summary>Opens "Prefab/QUEST" under the main panel or another parent. A second call opens a second one.</summary>
    public static Node Open(string path, string parent = "Main_panel")
    {
        _child2 = path;
        if (Exists(path))
            return _child = Templates.Place(path, parent);
        Log.Once(nameof(Main_controll), path + " cannot be opened yet");
        return _child = new(path[(path.LastIndexOf('/') + 1)..] + "(Clone)");
    }

    static bool Exists(string path) => Resources.Find(path, ".xml") != null;

    /// <summary>Ids of the current group's members.</summary>
    internal static IEnumerable<string> Members =>
        Enumerable
            .Range(0, Store.Int("NumofIdols_" + IdolGroup.NowGroup_N))
            .Select(i => Store.Text($"Idol_Member_Numbers_{IdolGroup.NowGroup_N}_{i}"));

    // ---------------------------------------------------------------- the start

    protected override void Created()
    {
        App.Paused += Paused;
        App.Ending += Ending;
        App.BackKey = BackKey;
        if (season_icon != null)
            season_icon.Sprite = SeasonIcon;
        if (Scene.Root.Find("version_text") is { } version)
            version.Text = "aV" + Device.Now.Version; // it stands on the title
    }

    protected override void FirstFrame()
    {
        _Main_controll2 = this;
        Boy_NumberCount = Boy_Number.Count;
        Girl_NumberCount = Girl_Number.Count;
        SetFalseNotice_t();
        SetImgHPBtn();
        open_Office();
        notice_int = Store.Int("notice_int_72");
        SetInvenNotice();
        concert_respwan();
        Producing_controll.ProducingNow = Store.Int("ProducingNow");
        if (Producing_controll.ProducingNow == 3 && Scene.Find("Album_sell(Clone)") == null)
            Open("Prefab/Album_sell", "_Album_sell").At = new(0, -1340);
        Invoke_QuestPlayTime();
        SetQuestNotice();
        SetProducingNow();
        Random_LuckyBox();
        if (Store.Int("cat_love") <= 99)
            Random_SetGotoLiving();
        time_int = Store.Int("time_int");
        if (time_int > 0)
            Every(1, concert_time_check, 0);
        MailNotice_Controll();
        StartClocks();
        MakeZeroCONCEPTpoint();
        PetPoint_9 = Store.Int("PetPoint_9");
        Every(1, Count100hours, 0);
        Every(1, WatchSaving, 0);
        if (Store.Int("Tq_main_reward_Times", 1) >= 2 && Store.Int("FirstOnce") == 0)
            LastPresent();
        else
            Store.Set("FirstOnce", 1);
    }

    bool _saves = true;

    /// <summary>Tells the player once when the disk takes nothing any more.</summary>
    void WatchSaving()
    {
        var did = _saves;
        _saves = Store.Trouble == null;
        if (did && !_saves)
            logo_controll.WhenEntered(() => notification_controll.Show(Notice.SaveFailed));
    }

    void open_Office()
    {
        produ_concert_sell_controll();
        OFFICE_OBj = Open("Prefab/OFFICE", "OfficeParent");
        if (OfficeParent != null)
            OFFICE_OBj.Size = OfficeParent.Size;
    }

    // ---------------------------------------------------------------- back, pause and end

    /// <summary>The back key closes what is on top; on the bare main screen it asks whether to leave.</summary>
    public static void BackKey()
    {
        if (Tutorial_controll.Runs || Scene.Find("MAIN") != null || Scene.Find("COMPANY_LOGO") != null)
            return;
        if (Panels.Top == null)
            open_GameQuit();
        else
            Exit.ExitBtn();
    }

    public static void open_GameQuit()
    {
        audio_controll.btn_1();
        Open("Prefab/GameQuit", "Money_panel");
    }

    /// <summary>What runs in memory is kept when the game is put aside or closed.</summary>
    public void SaveHotTimers()
    {
        foreach (var slot in s_products)
            Store.Set("event_time_product_" + slot, Product(slot));
        for (var n = 1; n <= 3; n++)
            Store.Set("event_time_Cash_" + n, cashshop_controll.Left(n));
        Store.Set("PetPoint_9", PetPoint_9);
        Store.Set("DQ_4_playtime_pt", QUEST.DQ_4_playtime_pt);
        Store.Set("time_int", time_int);
        Store.Flush();
    }

    void Paused(bool on)
    {
        if (on && !SkipHotTimerSaveOnQuit)
            SaveHotTimers();
    }

    void Ending()
    {
        if (SkipHotTimerSaveOnQuit)
            Log.Write(nameof(Main_controll), "the store holds another game now; what was still running is not saved");
        else
            SaveHotTimers();
    }
}
