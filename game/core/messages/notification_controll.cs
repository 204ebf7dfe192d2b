using System.Numerics;

namespace Lumora;

/// <summary>The message box: notification_controll.Show(Notice.NotEnoughMoney).</summary>
public partial class notification_controll : Component, ISpeaks
{
    const int LevelUpGems = 10;
    const int LevelUpRow = 748;
    const int AttendanceRow = 787;
    const int GemsRow = 542;

    /// <summary>The fan cam begins just before the box that announces it closes.</summary>
    const float FanCamDelay = 2.99f;

    const int LevelsInATier = 10;
    const int HighestTier = 9;
    const int TiersForAStar = 2;
    const float StarWidth = 60;
    const float StarsY = -228.48f;

    /// <summary>Where one to five stars stand.</summary>
    static readonly float[] s_starsX = [-121, -97, -68, -35, -4];

    static readonly Vector2 s_albumSaleAt = new(0, -1350);

    /// <summary>The <see cref="Notice"/> that the next box shows.</summary>
    public static int notifi_N;

    /// <summary>Several boxes may be open, so each keeps the notice it was made for.</summary>
    readonly Notice _notice = (Notice)notifi_N;

    Node folder_t;

    /// <summary>Who dances so that an album sells faster.</summary>
    Node for_sale;
    Node Peek,
        notifi_T,
        main_panel,
        top_bar,
        lv_up,
        loadingbar,
        LoadingBar,
        lv_text,
        content_text,
        img_star,
        img_of;
    Node[] ExitBtn,
        CloseBtn;

    Message Told => s_messages.GetValueOrDefault(_notice, s_unknownMessage);

    /// <summary>A running backup: a bar that others fill, and nothing to close.</summary>
    bool IsProgress => _notice is Notice.Saving or Notice.Loading;

    bool IsLevelUp => _notice is Notice.CompanyLevelUp or Notice.UpgradeComplete;

    Node Words => IsLevelUp ? content_text : notifi_T;

    /// <summary>Opens a box with this message, never beneath a panel that lies over the purse.</summary>
    public static Node Show(Notice message, string parent = "Main_panel")
    {
        notifi_N = (int)message;
        var isPurseCovered = Scene.Find("Money_panel") is { } purse && Panels.Top?.Node.IsIn(purse) == true;
        return Main_controll.Open("Prefab/NOTIFICATION", isPurseCovered ? "Money_panel" : parent);
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        if (IsProgress)
            Panels.Enter(Node, null, name: Panels.Progress);
        else
            Panels.Enter(Node, notifi_exit);

        if (Told.Seconds is { } seconds)
            After(seconds, notifi_exit);

        LayOut();
        change_lang();
        StartExtras();
        Told.Sound?.Invoke();
    }

    void LayOut()
    {
        foreach (var button in ExitBtn.Concat(CloseBtn))
            button.Active = !IsProgress;

        loadingbar.Active = IsProgress;
        LoadingBar.Fill = 0;
        main_panel.Active = !IsLevelUp;
        top_bar.Active = !IsLevelUp;
        lv_up.Active = IsLevelUp;
        Peek.Person.Who = "manager/" + manage_controll.manager_N;
        if (Told.IsSad)
            Peek.Person.Face = "sad";
    }

    public void change_lang()
    {
        if (Told.Rows is [var row])
            Words.Row = row;
        else if (JoinedWords() is { } words)
            Words.Text = words;
    }

    /// <summary>A long path may break into lines behind each folder.</summary>
    static string LogFolder =>
        Device.Now.Files.Folder.Replace($"{Path.DirectorySeparatorChar}", Path.DirectorySeparatorChar + "\u200B");

    /// <summary>What no single row says; null when there is nothing of the kind.</summary>
    string? JoinedWords() =>
        _notice switch
        {
            Notice.None => "ERROR : No notifi_N",
            Notice.CompanyLevelUp => RewardWords(LevelUpRow, LevelUpGems),
            Notice.AttendanceReward => RewardWords(AttendanceRow, ATTENDANCE.AttendanceAlone),
            Notice.CastingList =>
                $"{coupon_controll.CastingList}///{Roster.Count}/{Roster.Capacity}/{Roster.Enlargements}",
            _ when Told.Rows.Length > 0 => string.Join('\n', Told.Rows.Select(row => Texts.Get(row))),
            _ => null,
        };

    static string RewardWords(int row, int gems) => $"{text_controll.data[row]} : {Joins.Count(gems, GemsRow)}";

    /// <summary>What some notices bring beside their row and their sound.</summary>
    void StartExtras()
    {
        switch (_notice)
        {
            case Notice.Report:
                folder_t.Active = true;
                folder_t.Text = LogFolder;
                break;
            case Notice.OfficeUpgradeNeeds when OfficeNeeds() is { } row:
                Words.Row = row;
                break;
            case Notice.AlbumFinished:
                TellAlbumOutcome();
                break;
            case Notice.CompanyLevelUp:
                ShowLevel("icon_7");
                break;
            case Notice.UpgradeComplete:
                ShowLevel("icon_70_1");
                break;
            case Notice.AttendanceReward:
                ThrowConfetti();
                break;
            case Notice.VideoForFasterSale:
                for_sale.Active = true;
                After(FanCamDelay, to_finish_connect);
                break;
        }
    }

    void TellAlbumOutcome()
    {
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();

        var outcome = s_albumOutcomes.GetValueOrDefault(Producing_controll.pro_buff, s_usualAlbumOutcome);
        outcome.Sound();
        Words.Row = outcome.Row;
        if (outcome.HasConfetti)
            ThrowConfetti();
    }

    static void ThrowConfetti() => Main_controll.Open("Prefab/Confetti/Confetti", "Money_panel");

    void ShowLevel(string picture)
    {
        img_of.Sprite = picture;
        lv_text.Text = Company_controll.Company_Lv.ToString();
        star_position();
    }

    /// <summary>The company's stars, richer with every tier.</summary>
    void star_position()
    {
        if (Company_controll.Company_Lv < 0)
            return;

        var tier = Math.Min(Company_controll.Company_Lv / LevelsInATier, HighestTier);
        var stars = tier / TiersForAStar + 1;
        img_star.Sprite = tier == 0 ? "icon_131" : "icon_131_" + tier;
        img_star.Size = new Vector2(StarWidth * stars);
        img_star.At = new Vector2(s_starsX[stars - 1], StarsY);
    }

    void to_finish_connect() => UnityAds_controller.ShowAdsFor(AdReward.FinishAlbumSale);

    // ---------------------------------------------------------------- the end

    public void notifi_exit()
    {
        // A tap may come in the frame in which it closes by itself.
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        if ((Notice)notifi_N == _notice)
            notifi_N = (int)Notice.None;

        Scene.Find("Confetti(Clone)")?.Remove();
        if (Tutorial_controll.AtStep(GuideStep.ReleaseAlbum))
            Tutorial_controll.Advance();

        FollowUp();
        Node.Remove();
    }

    void FollowUp()
    {
        switch (_notice)
        {
            case Notice.AlbumFinished:
                SellAlbum();
                break;
            case Notice.CompanyLevelUp:
                Money_controll.GiveGems(LevelUpGems, img_of);
                break;
            case Notice.AttendanceReward:
                Scene.Find("ATTENDANCE(Clone)")?.Remove();
                break;
        }
    }

    static void SellAlbum()
    {
        Main_controll.Open("Prefab/Album_sell", "_Album_sell").At = s_albumSaleAt;
        AlbumSale.Phase = SalePhase.PreOrder;
        Producing_controll.ProducingNow = Producing_controll.OnSale;
        Main_controll._Main_controll2?.SetProducingNow();
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();
    }
}
