using System.Numerics;

namespace Lumora;

/// <summary>The title: the best idols dance, the fans gather, and a tap leads to the main screen.</summary>
public partial class logo_controll : Component
{
    /// <summary>The dance of a new player's stand-in.</summary>
    public static int random_idol_dance_N;

    int NumofIdols,
        FanN;
    float randomX,
        randomY;
    Node? Seat0_IdolObj,
        stage,
        Idol_folder,
        Idol_folder_2,
        FanParent,
        Down_fan,
        fan_box,
        Plz_t,
        notice_twi;
    Node[] dummy = [],
        light = [],
        logo_ = [];
    readonly List<string> IDolNumberslist = [];

    /// <summary>Where the ranks stand: the first three in front, the others behind them.</summary>
    static readonly Vector2[] s_seats =
    [
        new(0, 88),
        new(-210, 88),
        new(210, 88),
        new(0, 244),
        new(-210, 244),
        new(210, 244),
        new(-410, 244),
        new(410, 244),
        new(-610, 244),
        new(610, 244),
    ];

    Action? _entered;

    /// <summary>Waits for the tap on the title, for what it would hide.</summary>
    public static void WhenEntered(Action call)
    {
        if (Scene.Root.Find("MAIN")?.Get<logo_controll>() is { } title)
            title._entered += call;
        else
            call();
    }

    static void Gauge(int value)
    {
        MainPlayerprefs.LoadingGage = value;
        MainPlayerprefs.SettingLoadingBAR();
    }

    protected override void Created()
    {
        Producing_controll.concetp_string = Store.Text("concetp_string");
        if (Producing_controll.concetp_string == "")
            random_idol_dance_N = Draw.Int(0, 4);
        if (notice_twi != null)
            notice_twi.Active = Addresses.Post != "";
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, null, true);
        NumofIdols = Store.Int("NumofIdols_" + IdolGroup.NowGroup_N);
        Gauge(80);
        FindBestIdols();
        lang();
        light_controll_1();
        audio_controll.title_sound();
        if (Plz_t != null)
            Plz_t.Row = "1374";
        Every(.2f, fan_plus_check, 1);
        Check_NewForceUpdate_ByVersion();
    }

    // ---------------------------------------------------------------- the idols

    void FindBestIdols()
    {
        var members = Enumerable
            .Range(0, NumofIdols)
            .Select(i => Store.Text($"Idol_Member_Numbers_{IdolGroup.NowGroup_N}_{i}"));
        IDolNumberslist.Clear();
        IDolNumberslist.AddRange(members.OrderByDescending(Fans)); // equal ones keep their order
        idol_spwan();
        Gauge(85);
    }

    static long Fans(string id) =>
        float.TryParse(Store.Text($"Char_N_{id}_fan"), System.Globalization.CultureInfo.InvariantCulture, out var fans)
            ? (long)fans
            : 0;

    void idol_spwan()
    {
        foreach (var d in dummy)
            d.Active = false;
        if (Tutorial_controll.Runs)
        {
            var n = Draw.Int(0, 2);
            if (n < dummy.Length)
                dummy[n].Active = true;
        }
        else
        {
            PlaceFolders();
            PlaceIdols();
            PlaceCentre(Store.Text("CenterN_" + IdolGroup.NowGroup_N));
        }
        Gauge(90);
    }

    /// <summary>Rows with a gap move half a seat, so that they stand in the middle.</summary>
    void PlaceFolders()
    {
        if (Idol_folder == null || Idol_folder_2 == null)
            return;
        if (stage != null && NumofIdols > 5)
            stage.Scale = new(NumofIdols > 7 ? 1.3f : 1.5f); // a large group stands closer together
        if (NumofIdols is 1 or 3)
            Idol_folder.At = new(0, 82);
        else if (NumofIdols == 2)
            Idol_folder.At = Idol_folder_2.At = new(106, 82);
        else if (NumofIdols is >= 4 and <= 10)
        {
            Idol_folder.At = default;
            Idol_folder_2.At = new(NumofIdols % 2 == 0 ? 0 : 106, 35);
        }
    }

    void PlaceIdols()
    {
        foreach (var seat in new[] { 5, 6, 7, 8, 9, 0, 1, 2, 3, 4 })
        {
            if (seat >= NumofIdols)
                continue;
            var id = IDolNumberslist[seat];
            if (
                seat == 0
                && schedule_controll_2.solo_check == 1
                && schedule_controll.what_week_int is >= 1 and <= 4 and var week
            )
                id = schedule_controll.choice_N_Idol_N[week - 1].ToString();
            var idol = Main_controll.Open("schedule/prefab/sche_idol_1", seat < 3 ? "Idol_folder" : "Idol_folder_2");
            idol.Name = "sche_idol_1/" + id;
            idol.At = s_seats[seat];
            if (seat == 0)
                Seat0_IdolObj = idol;
        }
    }

    /// <summary>The group's centre changes places with the best idol.</summary>
    void PlaceCentre(string centre)
    {
        if (centre == "" || Seat0_IdolObj is not { } best)
            return;
        foreach (var row in new[] { Idol_folder, Idol_folder_2 })
        {
            if (
                row?.Children.FirstOrDefault(i => i.Name.Split('/') is [_, var id, ..] && id == centre) is not { } idol
                || idol == best
            )
                continue;
            best.MoveTo(row);
            best.At = idol.At;
            idol.MoveTo(Idol_folder!);
            idol.At = s_seats[0];
            return;
        }
    }

    /// <summary>The game's name in the player's language.</summary>
    public void lang()
    {
        var shown = setting_controll.lang_int switch
        {
            "1" => 0,
            "3" => 2,
            "4" => 3,
            "5" or "6" => 4,
            "7" => 5,
            _ => 1,
        };
        for (var i = 0; i < logo_.Length; i++)
            logo_[i].Active = i == shown;
        Gauge(87);
    }

    // ---------------------------------------------------------------- the fans and the lights

    void fan_plus_check()
    {
        foreach (var limit in new[] { 10, 20, 30, 40, 70 })
            if (FanN <= limit)
            {
                FanN++;
                fan_position();
            }
        if (FanN != 71)
            return;
        foreach (var fan in Down_fan?.Children ?? [])
            fan.Get<fan_controll>()?.Move("fan_motion_10");
        Cancel(fan_plus_check);
        Every(4, fan_controll);
    }

    void fan_position()
    {
        randomX = Draw.Float(-900, 900);
        if (FanN <= 70)
            randomY = FanN <= 50 ? -300 - (FanN - 1) / 10 * 70 : -650;
        if (FanParent is not { Shown: true } crowd)
            return; // the player has gone in
        var fan = Templates.Place("schedule/prefab/sche_fan_1_1", crowd);
        fan.At = new(randomX, randomY);
        if (fan.Get<fan_controll>() is { } f)
            f.nowlogoscene = true;
    }

    /// <summary>The whole crowd waves, one way or the other.</summary>
    public void fan_controll()
    {
        var move = Draw.Loose.Next(2) == 0 ? "fan_motion_11" : "fan_motion_10";
        foreach (var fan in fan_box?.Below<fan_controll>() ?? [])
            fan.Move(move);
    }

    void light_controll_1() => Light(true, false, light_controll_2);

    void light_controll_2() => Light(false, true, light_controll_3);

    void light_controll_3() => Light(false, false, light_controll_4);

    void light_controll_4() => Light(true, true, light_controll_5);

    void light_controll_5() => Light(false, false, light_controll_1);

    void Light(bool first, bool second, Action next)
    {
        if (light is [var a, var b])
        {
            a.Active = first;
            b.Active = second;
        }
        After(.5f, next);
    }

    // ---------------------------------------------------------------- into the game

    public void btn_tap_to_the_start()
    {
        Node.Active = false;
        broa_opening.pdu_finish = Store.Int("pdu_finish");
        if (broa_opening.pdu_finish == 1)
            Main_controll.Open("Prefab/broa_opening", "dress_room_panel");
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        PlugIn_controller._PlugIn_controller?.RequestBanner();
        company_logo_controll.SetSound(setting_controll.sound_int);
        audio_controll.main_song();
        Node.Remove();
        _entered?.Invoke();
    }

    public void btn_tiw() => Device.Now.OpenWeb(Addresses.Post);
}
