namespace Lumora.Tests;

public class SettingsTest : HubTest
{
    static setting_controll Settings => Scene.Find<setting_controll>("SETTING(Clone)")!;

    void Open()
    {
        Enter();
        Scene.Run(Hub.open_setting);
        Scene.Advance(1 / 60f);
    }

    [Fact]
    public void Another_language_changes_everything_on_the_screen_in_place()
    {
        Store.Set("living_text", "1234567");
        Open();
        var settings = Settings;
        var before = new Character(31).Name;
        (Action Button, string Title, string Money, string Date)[] languages =
        [
            (settings.btn_lang_korean, "설정", "123만 4,567원", "0년,1월"),
            (settings.btn_lang_Portuguese, "Ajustes", "1M 234K 567G", "1m,0a"),
            (settings.btn_lang_japaness, "設定", "123萬 4,567円", "0年,1月"),
            (settings.btn_lang_tai, "ตั้งค่า", "1M 234K 567G", "1 เดือน,0 ปี"),
            (settings.btn_lang_English, "Settings", "1M 234K 567G", "1 mo,0 yr"),
        ];
        foreach (var (button, title, money, date) in languages)
        {
            Scene.Run(button);
            Assert.Equal(
                (title, money, date),
                (
                    settings.Node.Find("title") is { } t
                        ? t.Text
                        : settings.Node.Family().First(n => n.Row == "9").Text,
                    TextOf("MMoney_text"),
                    TextOf("date_text")
                )
            );
            Assert.Single(settings.Node.Family(), n => n.Name.StartsWith("language_") && n.On);
            Assert.NotEqual("", new Character(31).Name);
            if (button == settings.btn_lang_korean)
                Assert.NotEqual(before, new Character(31).Name);
        }
        Assert.Equal(before, new Character(31).Name);
        Assert.Equal(1, Store.Int("Topic_14"));
        Assert.Single(Scene.FindAll("NewTopic(Clone)"));
        NoErrors();
    }

    /// <summary>Whatever is open reads as if it had just been opened in the new language.</summary>
    [Theory]
    [InlineData("MANAGE", "btn_idol_P")]
    [InlineData("MANAGE", "btn_trainee_P")]
    [InlineData("MANAGE", "btn_company_P")]
    [InlineData("MANAGE", "btn_group_P")]
    [InlineData("MANAGE", "btn_manage_P")]
    [InlineData("CASTING")]
    [InlineData("Casting_window")]
    [InlineData("ResultCard_trainee")]
    [InlineData("TUTORIAL/Tuto_ResultCard_trainee")]
    [InlineData("CASH_SHOP")]
    [InlineData("BUYORNOT")]
    [InlineData("NOTIFICATION")]
    [InlineData("NOTICE")]
    [InlineData("MAKE_GROUP")]
    [InlineData("NOTIFICATION_AD")]
    [InlineData("ReallyExpulsion")]
    public void Open_panels_change_their_language(string panel, string? tab = null)
    {
        Store.Set("Topic_14", 1);
        Store.Set("GroupName_0", "Nova");
        Store.Set("CompanyHistory_st", ".\n1,4:Nova=1");
        Enter();
        (
            gacha_controll.SSNumber,
            gacha_controll.Result_Numbers_i,
            gacha_controll.GotoResult,
            BuyOrNot_controll.Amount_living,
            notification_controll.notifi_N
        ) = (143, 5, true, 123_456, 1);
        Node Fresh()
        {
            var open = Main_controll.Open("Prefab/" + panel);
            Wait(.1);
            if (tab != null)
                Scene.Run(() => typeof(manage_controll).GetMethod(tab)!.Invoke(open.Get<manage_controll>(), null));
            Wait(.1);
            return open;
        }
        static string Words(Node open) =>
            string.Join('\n', open.Family().Where(n => n.IsLabel && n.Shown).Select(n => n.Text));

        var before = Fresh();
        var settings = Main_controll.Open("Prefab/SETTING", "Money_panel");
        Scene.Settle();
        Scene.Run(settings.Get<setting_controll>()!.btn_lang_korean);
        settings.Remove();
        Wait(.1);
        var words = Words(before);
        before.Remove();
        Assert.Equal(Words(Fresh()), words);
        NoErrors();
    }

    [Fact]
    public void Switches_work_at_once_and_stay()
    {
        Open();
        Scene.Run(Settings.btn_sound);
        Assert.True(Sound.All.All(s => s.Mute && s.Volume == 0));
        Assert.Equal(1, Store.Int("sound_int"));
        Scene.Run(Settings.btn_sound);
        Assert.True(Sound.All.All(s => !s.Mute && s.Volume == 1));
        Assert.Equal("BGM/effect/btn_1", Sound.Extra.Clip);
        Store.Set("month_0", 1);
        Scene.Run(Settings.btn_weather);
        Assert.Equal((1, null), (date_controll.weather_on_off, Scene.Find("snow")));
        Scene.Run(Settings.btn_weather);
        Assert.NotNull(Scene.Find("snow"));
    }

    [Fact]
    public void A_new_game_asks_first_and_keeps_only_five_boosts()
    {
        Store.Set("BUFF_SPEED", 1);
        Store.Set("BUFF_HP", 1);
        Store.Set("lang_int", "7");
        Device.Speaks = "ja-JP";
        App.Start();
        Scene.Root.Find("COMPANY_LOGO")!.Remove();
        Scene.Root.Find("MAIN")!.Remove();
        Scene.Advance(1 / 60f);
        Scene.Run(Hub.open_setting);
        Scene.Run(Settings.btn_reset);
        App.Back();
        Assert.True(Settings.Node.Shown && !Device.HasQuit);
        Assert.Equal(1, Store.Int("Tutorial_N"));
        Scene.Run(Settings.btn_reset);
        Scene.Run(Settings.btn_real_reset);
        Assert.True(Device.HasQuit);
        Assert.Equal(
            (0, 1, 1, ".", "7", 1, 1),
            (
                Store.Int("Tutorial_N"),
                Store.Int("BUFF_SPEED"),
                Store.Int("BUFF_HP"),
                Store.Text("CompanyHistory_st"),
                Store.Text("lang_int"),
                Store.Int("pdu_N"),
                Store.Int("mask_static_int")
            )
        );
        Assert.Equal(57, Store.All.Keys.Count(k => k.StartsWith("Quest_Idol_N_")));
        App.End();
        Device.HasQuit = false;
        Play.Anew();
        App.Start();
        Assert.Equal(
            (1, 0, "4", "", 0),
            (
                Store.Int("BUFF_SPEED"),
                Store.Int("BUFF_HP"),
                Store.Text("lang_int"),
                Store.Text("CompanyHistory_st"),
                Store.Int("NumOfGroups")
            )
        );
        NoErrors();
    }

    [Fact]
    public void An_invitation_is_copied_and_counts_once_a_day()
    {
        Store.Set("CompanyName", "Sunny Side");
        Store.Set("GroupName_0", "Nova");
        Open();
        Scene.Run(Settings.btn_share);
        Scene.Run(Settings.btn_share);
        Assert.Equal(
            ("I run Sunny Side, an idol agency! Our group is Nova. Come and see!", 1f, 1),
            (Device.Copied, Store.Float("DQ_5_Share_pt"), Store.Int("Quest_Dq"))
        );
        Assert.Equal("Copied! Paste it anywhere.", TextOf("TOAST(Clone)"));
        Scene.Run(Settings.btn_exit);
        var review = Main_controll.Open("Prefab/Review", "Money_panel").Get<Review>()!;
        Scene.Settle();
        Assert.Equal((1, 0), (Store.Int("TodayReview"), Store.Int("Review_i")));
        Scene.Run(review.btn_share);
        Assert.Equal((1, true), (Store.Int("Review_i"), review.Node.Removed));
    }

    [Fact]
    public void The_board_greets_and_has_one_gift()
    {
        Open();
        Scene.Run(Settings.btn_notice);
        var board = Scene.Find<notice_controll>("NOTICE(Clone)")!;
        Scene.Settle();
        Scene.Run(board.btn_mask);
        Scene.Run(board.btn_mask);
        Assert.Equal((1, 83, 1), (Store.Int("NumOfSHair"), Store.Int("MySHair_0"), Store.Int("mask_i")));
        Assert.Null(Scene.Find("gift"));
        Scene.Settle();
        App.Back();
        Assert.Null(Scene.Find("SanginResultCard(Clone)"));
        Scene.Run(board.btn_learn_more);
        App.Back();
        Assert.True(board.Node.Shown);
        Assert.Null(Scene.Find("learn_more"));
        App.Back();
        Assert.True(board.Node.Removed && Settings.Node.Shown);
        Scene.Run(Settings.btn_credits);
        Scene.Settle();
        Assert.Contains(Scene.FindAll("words"), n => n.Text.StartsWith("Permission is hereby granted"));
        NoErrors();
    }

    [Fact]
    public void Members_with_an_account_post_while_nothing_is_open()
    {
        Store.Set("SNS_have_Twi31", 1);
        Open();
        Wait(301);
        Assert.Null(Scene.Find("SNS_notice/31/2"));
        Scene.Run(Settings.btn_exit);
        Wait(.1);
        Scene.Get<Event_controller>()!.CacleInvokeRandomTimeEvent();
        Scene.Get<Event_controller>()!.CacleInvokeEventFromIdol();
        Dice.Script("Event_controller", [12]);
        for (var t = 0; t < 310 && Scene.Find("SNS_notice/31/2") == null; t++)
            Wait(1);
        Assert.NotNull(Scene.Find("SNS_notice/31/2"));
        Wait(1.1);
        Assert.Equal((19, 0, 31, "Blurtberry"), (Event.Event_N, Event.YesOrNot, Event.EventIdol_Number, Event.SNSname));
        Wait(4);
        Assert.Null(Scene.Find("SNS_notice/31/2"));
        NoErrors();
    }
}
