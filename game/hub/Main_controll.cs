namespace Lumora;

/// <summary>The main screen: opens every panel and runs the clocks behind them.</summary>
public partial class Main_controll : Component
{
    /// <summary>The cat stops inviting to the dorm when it loves the player so much.</summary>
    const int FullCatLove = 100;

    /// <summary>Who had so many rounds of quests in an older version is owed a present.</summary>
    const int RoundsForPresent = 2;

    const float AlbumSaleY = -1340;

    public static Main_controll? _Main_controll2;

    /// <summary>The last panel that was opened, and the path of its template.</summary>
    public static Node? _child;

    /// <summary>The office, made once and then only hidden and shown.</summary>
    public static Node? OFFICE_OBj;

    /// <summary>A restored backup, or a new game, must not be overwritten by what is still in memory.</summary>
    public static bool SkipHotTimerSaveOnQuit;

    Node? OfficeParent;

    /// <summary>The disk took everything when it was last looked at.</summary>
    bool _saves = true;

    /// <summary>The usual parent of panels.</summary>
    public static Node Main_Panel => Scene.Find("Main_panel") ?? Scene.Root;

    /// <summary>Picture of the season outside, in the real world.</summary>
    public static string SeasonIcon => YearSeason.Now.Icon;

    /// <summary>1: the player does not want the notice board to open by itself.</summary>
    public static int notice_int
    {
        get => Store.Int("notice_int_72");
        set => Store.Set("notice_int_72", value);
    }

    /// <summary>Opens "Prefab/QUEST" under the main panel or another parent; a second call a second one.</summary>
    public static Node Open(string path, string parent = "Main_panel")
    {
        _child2 = path;
        _child = Templates.Place(path, parent);
        return _child;
    }

    // ---------------------------------------------------------------- the start

    protected override void Created()
    {
        App.Paused += Paused;
        App.Ending += Ending;
        App.BackKey = BackKey;
        App.Closing = GameQuit.MayClose;

        Scene.Root.Find("version_text")?.Text = "aV" + Device.Now.Version; // it stands on the title
    }

    protected override void FirstFrame()
    {
        _Main_controll2 = this;
        SetFalseNotice_t();
        SetImgHPBtn();
        open_Office();
        Season.LoadPoints();
        SetInvenNotice();

        concert_respwan();
        ResumeAlbumSale();
        Invoke_QuestPlayTime();
        SetQuestNotice();
        SetProducingNow();

        InviteVisitors();
        ResumeConcertRest();
        MailNotice_Controll();
        StartClocks();
        MakeZeroCONCEPTpoint();
        Every(1, WatchSaving, first: 0);
        GiveOwedPresent();
    }

    /// <summary>An album that is on sale has its bar.</summary>
    public static void ResumeAlbumSale()
    {
        if (Album.State == AlbumState.OnSale && Scene.Find("Album_sell(Clone)") == null)
            Open("Prefab/Album_sell", "_Album_sell").At = new(0, AlbumSaleY);
    }

    void InviteVisitors()
    {
        Random_LuckyBox();
        if (sche_notifi_controll.cat_love < FullCatLove)
            Random_SetGotoLiving();
    }

    static void GiveOwedPresent()
    {
        if (QUEST.Tq_main_reward_Times >= RoundsForPresent && !ResultCard_LuckyBox.AreOldQuestsPaid)
            LastPresent();
        else
            ResultCard_LuckyBox.AreOldQuestsPaid = true;
    }

    /// <summary>Tells the player once when the disk takes nothing any more.</summary>
    void WatchSaving()
    {
        var savedBefore = _saves;
        _saves = Store.Trouble == null;
        if (savedBefore && !_saves)
            logo_controll.WhenEntered(() => notification_controll.Show(Notice.SaveFailed));
    }

    void open_Office()
    {
        produ_concert_sell_controll();
        OFFICE_OBj = Open("Prefab/OFFICE", "Office_Parent");
        if (OfficeParent != null)
            OFFICE_OBj.Size = OfficeParent.Size;
        if (Season.IsOnAir)
            Places.Hide();
    }

    // ---------------------------------------------------------------- back, pause and end

    /// <summary>
    /// The back key closes what is on top; on the bare main screen it asks whether to leave. During the tutorial it only
    /// takes back the question after the window's X.
    /// </summary>
    public static void BackKey()
    {
        var isAskedToLeave = Panels.Top?.Node.Get<GameQuit>() != null;
        if (Tutorial_controll.Runs && !isAskedToLeave)
            return;

        if (Scene.Find("MAIN") != null || Scene.Find("COMPANY_LOGO") != null)
            return;

        if (Panels.Top == null)
            open_GameQuit();
        else
            Exit.ExitBtn();
    }

    public static void open_GameQuit() => OpenGameQuit("Money_panel");

    /// <summary>The window can be closed at any time, so this question lies over everything, shows as well.</summary>
    public static void AskBeforeClosing() => OpenGameQuit("Canvas");

    static void OpenGameQuit(string parent)
    {
        audio_controll.btn_1();
        Open("Prefab/GameQuit", parent);
    }

    /// <summary>What runs in memory is kept when the game is put aside or closed.</summary>
    public void SaveHotTimers()
    {
        SaveProductTimes();
        foreach (var offer in GemOffer.All)
            offer.SaveTime();

        PetGoal.SecondsPlayed = PetPoint_9;
        SavePlayTime();
        SaveConcertRest();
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
