using System.Numerics;

namespace Lumora;

/// <summary>The message box. notification_controll.Show(Notice.NotEnoughMoney) tells that there is not enough money.</summary>
public partial class notification_controll : Component, ISpeaks
{
    /// <summary>The rows of each message; two of them are two lines.</summary>
    static readonly Dictionary<int, int[]> s_rows = new()
    {
        [1] = [100],
        [2] = [101],
        [3] = [105],
        [4] = [106],
        [5] = [107],
        [7] = [220],
        [8] = [360],
        [9] = [435],
        [10] = [417],
        [11] = [418],
        [14] = [562],
        [15] = [563],
        [16] = [724],
        [17] = [723],
        [18] = [559],
        [21] = [721],
        [23] = [722],
        [24] = [1283, 1284],
        [25] = [1337],
        [26] = [1338],
        [27] = [1354],
        [28] = [1358, 1359],
        [29] = [1361],
        [30] = [1364],
        [31] = [1365],
        [32] = [808],
        [33] = [1371],
        [34] = [1372],
        [35] = [1375],
        [36] = [1376],
        [37] = [1377],
        [38] = [1392],
        [40] = [1450],
        [41] = [1451],
        [42] = [1618],
        [43] = [1724],
        [44] = [1895],
        [45] = [2452],
        [46] = [2453],
    };

    /// <summary>The message that the next box shows.</summary>
    public static int notifi_N;

    /// <summary>Several boxes may be open, so each keeps the number it was made for.</summary>
    readonly int _number = notifi_N;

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

    /// <summary>Opens a box with this message.</summary>
    public static Node Show(Notice message, string parent = "Main_panel")
    {
        notifi_N = (int)message;
        return Main_controll.Open("Prefab/NOTIFICATION", parent);
    }

    /// <summary>A running backup: a bar that others fill, and nothing to close.</summary>
    bool Saving => _number is 30 or 31;
    bool LevelUp => _number is 20 or 23;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        if (Saving)
            Panels.Enter(Node, null, name: "saving");
        else
            Panels.Enter(Node, notifi_exit);
        foreach (var button in ExitBtn.Concat(CloseBtn))
            button.Active = !Saving;
        loadingbar.Active = Saving;
        LoadingBar.Fill = 0;
        main_panel.Active = top_bar.Active = !LevelUp;
        lv_up.Active = LevelUp;
        Peek.Person.Who = "manager/" + Store.Int("manager_N");
        change_lang();
    }

    void change_lang()
    {
        if (!Saving && _number is not (24 or 27 or 39))
            After(_number is 13 or 20 ? 5 : 3, notifi_exit);
        var text = Words;
        s_rows.TryGetValue(_number, out var rows);
        if (Joined is { } joined)
            text.Text = joined;
        else if (rows != null)
            text.Row = $"{rows[0]}";
        switch (_number)
        {
            case -1:
                text.Row = "core.new_coupons";
                return;
            case 0:
                text.Text = "ERROR : No notifi_N";
                return;
            case 12 when OfficeNeeds() is { } row:
                text.Row = $"{row}";
                break;
            case 13:
                AlbumFinished(text);
                return;
            case 22:
                Confetti();
                return;
            case 28:
                After(2.99f, to_finish_connect);
                break;
            case 39:
                text.Text =
                    $"{coupon_controll.CastingList}///{Store.Int("NumofTrainees")}/{Store.Int("TraineeMaxint", 30)}/{Store.Int("PlusTimes")}";
                return;
        }
        if (LevelUp)
        {
            img_of.Sprite = _number == 20 ? "icon_7" : "icon_70_1";
            lv_text.Text = Company_controll.Company_Lv.ToString();
            star_position();
        }
        if (_number == 20)
            audio_controll.yeah();
        else if (_number == 12 || rows != null)
            audio_controll.notifi();
    }

    Node Words => LevelUp ? content_text : notifi_T;

    /// <summary>What is put together from several texts; null when one row says it all.</summary>
    string? Joined =>
        _number switch
        {
            20 => Reward(748, 10),
            22 => Reward(787, ATTENDANCE.AttendanceAlone),
            _ => s_rows.TryGetValue(_number, out var rows) && rows.Length > 1
                ? string.Join('\n', rows.Select(r => text_controll.data[r]))
                : null,
        };

    /// <summary>Rows change by themselves.</summary>
    void ISpeaks.change_lang()
    {
        if (Joined is { } joined)
            Words.Text = joined;
    }

    static string Reward(int row, int gems) => $"{text_controll.data[row]} : {Joins.Count(gems, 542)}";

    /// <summary>What an upgrade of the office still waits for.</summary>
    static int? OfficeNeeds()
    {
        if (office_controll.Office_N < 4)
            return Company_controll.Company_Lv >= 10 * (office_controll.Office_N + 1) ? 561 : 560;
        if (office_controll.Office_N > 4)
            return null;
        var studios =
            shop_controll.vocalS_lv >= 50
            && shop_controll.danceS_lv >= 50
            && shop_controll.enterS_lv >= 40
            && shop_controll.actingS_lv >= 30
            && shop_controll.lyrS_lv >= 20
            && shop_controll.comS_lv >= 10;
        return !studios ? 561
            : CITY_controll.up_step <= 3 ? 1634
            : null;
    }

    static void AlbumFinished(Node text)
    {
        Producing_controll.pro_buff = Store.Float("pro_buff");
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();
        var (sound, row) = Producing_controll.pro_buff switch
        {
            .5f => ((Action)audio_controll.yeah, 1093),
            .2f => (audio_controll.success, 1095),
            -.5f => (audio_controll.fail, 1094),
            _ => (audio_controll.success, 471),
        };
        sound();
        text.Row = $"{row}";
        if (row == 1093)
            Confetti();
    }

    static void Confetti() => Main_controll.Open("Prefab/Confetti/Confetti", "Money_panel");

    /// <summary>The company's stars, richer every ten levels.</summary>
    void star_position()
    {
        if (Company_controll.Company_Lv < 0)
            return;
        var tier = Math.Min(Company_controll.Company_Lv / 10, 9);
        img_star.Sprite = tier == 0 ? "icon_131" : "icon_131_" + tier;
        img_star.Size = new Vector2(60 * (tier / 2 + 1)); // one more star, one width more to the right
        img_star.At = new Vector2(new[] { -121, -97, -68, -35, -4 }[tier / 2], -228.48f);
    }

    void to_finish_connect()
    {
        UnityAds_controller.VideoADs_N = 9;
        UnityAds_controller.ShowAds();
    }

    public void notifi_exit()
    {
        if (Node.Removed)
            return; // a tap in the frame in which it closes by itself
        audio_controll.btn_1();
        if (notifi_N == _number)
            notifi_N = 0;
        Scene.Find("Confetti(Clone)")?.Remove();
        if (Tutorial_controll.AtStep(76))
            Tutorial_controll.TutorialObj?.NextBtn();
        switch (_number)
        {
            case 13:
                SellAlbum();
                break;
            case 20:
                Money_controll.GiveGems(10, img_of);
                break;
            case 22:
                Scene.Find("ATTENDANCE(Clone)")?.Remove();
                break;
        }
        Node.Remove();
    }

    static void SellAlbum()
    {
        Main_controll.Open("Prefab/Album_sell", "_Album_sell").At = new Vector2(0, -1350);
        album_sell_controll.album_set = 1;
        Store.Set("album_set", 1);
        Producing_controll.ProducingNow = 3;
        Store.Set("ProducingNow", 3);
        Scene.Find<Main_controll>("Main_panel")?.SetProducingNow();
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();
    }
}
