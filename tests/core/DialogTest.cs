namespace Lumora.Tests;

public class DialogTest : GameTest
{
    public DialogTest()
    {
        Tutorial_controll.Tutorial_N = 1;
        Store.Set("lang_int", "2");
        Scene.Root.Add(new Node("Main_panel"));
        Scene.Root.Add(new Node("Money_panel"));
    }

    static string Text(string name) => Scene.Find(name)?.Text ?? "(hidden)";

    static Node? Box => Scene.Find("NOTIFICATION(Clone)");

    // ---------------------------------------------------------------- messages

    [Fact]
    public void Every_message_says_something_and_goes_by_itself()
    {
        int[] stay = [24, 27, 30, 31, 39];
        for (var n = -1; n <= 46; n++)
        {
            if (n is 6 or 19)
                continue;
            notification_controll.Show((Notice)n);
            Wait(.1);
            Assert.NotEqual("", Text(n is 20 or 23 ? "content_text" : "notifi_T"));
            Assert.NotEqual("(hidden)", Text(n is 20 or 23 ? "content_text" : "notifi_T"));
            Wait(n is 13 or 20 ? 4.8 : 2.8);
            Assert.True(Box != null, $"{n} has gone too early");
            Wait(.2);
            Assert.True(stay.Contains(n) == (Box != null), $"{n}");
            Box?.Remove();
        }
        NoErrors();
    }

    [Theory]
    [InlineData(Notice.Report, null)]
    [InlineData(Notice.NewCoupons, null)]
    [InlineData(Notice.AttendanceReward, null)]
    [InlineData(Notice.CastingList, null)]
    [InlineData(Notice.PleaseWait, "BGM/effect/notifi")]
    [InlineData(Notice.VideoForFasterSale, "BGM/effect/notifi")]
    [InlineData(Notice.OfficeUpgradeNeeds, "BGM/effect/notifi")]
    public void Some_messages_come_without_a_sound(Notice notice, string? sound)
    {
        notification_controll.Show(notice);
        Scene.Settle();
        Assert.Equal(sound, Sound.Extra.Clip);
    }

    [Theory]
    [InlineData(2, 29, 0, "Raise your company level first!")]
    [InlineData(2, 30, 0, "Upgrade the other studios first!", 29)]
    [InlineData(2, 30, 0, "Upgrade the other studios first!")]
    [InlineData(4, 90, 3, "Build the office higher in the city!")]
    [InlineData(4, 90, 4, "Upgrade the other studios first!", 49)]
    [InlineData(4, 90, 4, "This is as high as it goes for now!")]
    [InlineData(5, 90, 4, "This is as high as it goes for now!")]
    public void The_office_tells_what_it_waits_for(int stage, int level, int city, string text, int lobby = 50)
    {
        shop_controll.officeS_lv = lobby;
        (office_controll.Office_N, Company_controll.Company_Lv, CITY_controll.up_step) = (stage, level, city);
        (
            shop_controll.vocalS_lv,
            shop_controll.danceS_lv,
            shop_controll.enterS_lv,
            shop_controll.actingS_lv,
            shop_controll.lyrS_lv,
            shop_controll.comS_lv
        ) = (50, 50, 40, 30, 20, 10);
        notification_controll.Show(Notice.OfficeUpgradeNeeds);
        Scene.Settle();
        Assert.Equal(text, Text("notifi_T"));
    }

    [Fact]
    public void Each_box_keeps_its_own_number_and_pays_once()
    {
        Company_controll.Company_Lv = 95;
        notification_controll.Show(Notice.CompanyLevelUp);
        notification_controll.Show(Notice.NoConnection, "Money_panel");
        Scene.Settle();
        Assert.Equal(("Level-up reward : 10 gems", "No internet connection"), (Text("content_text"), Text("notifi_T")));
        var star = Scene.Find("img_star")!;
        Assert.Equal(("icon_131_9", -4f, -228.48f), (star.Sprite, star.X, star.Y));
        Exit.ExitBtn();
        Assert.Equal(0, Money_controll.alone);
        var levelUp = Scene.Get<notification_controll>()!;
        Scene.Run(levelUp.notifi_exit);
        Scene.Run(levelUp.notifi_exit);
        Wait(6);
        Assert.Equal((10, 10), (Money_controll.alone, Store.Int("alone")));
        Assert.Null(Box);
    }

    [Fact]
    public void A_running_save_cannot_be_closed()
    {
        notification_controll.Show(Notice.Saving);
        Scene.Settle();
        Exit.ExitBtn();
        Wait(10);
        Assert.Equal(
            (true, false, "saving", 0f),
            (Box != null, Main_controll.NotificationOpened, Main_controll.GameOBJ_name, Scene.Find("LoadingBar")!.Fill)
        );
        Assert.Null(Scene.Find("ExitBtn"));
    }

    [Theory]
    [InlineData(.5f, "BGM/effect/yeah", "A daring mix")]
    [InlineData(.2f, "BGM/effect/success", "Topic and concept")]
    [InlineData(-.5f, "BGM/effect/fail", "Hmm... This mix")]
    [InlineData(0, "BGM/effect/success", "Your new album")]
    public void A_finished_album_goes_on_sale(float outcome, string sound, string text)
    {
        Store.Set("pro_buff", outcome);
        Scene.Root.Add(new Node("_Album_sell"));
        notification_controll.Show(Notice.AlbumFinished);
        Scene.Settle();
        Assert.Equal(sound, Sound.Extra2.Clip);
        Assert.StartsWith(text, Text("notifi_T"));
        Exit.ExitBtn();
        Assert.Equal((1, 3, 3), (Store.Int("album_set"), Store.Int("ProducingNow"), Producing_controll.ProducingNow));
    }

    // ---------------------------------------------------------------- purchases

    static void Rich(int gems = 0, int loveGems = 0, long money = 0, int emeralds = 0)
    {
        (Money_controll.alone, Money_controll.idol, Money_controll.living) = (gems, loveGems, money);
        Store.Set("x_mas_point", emeralds);
    }

    static (int, int, long, int) Left =>
        (Money_controll.alone, Money_controll.idol, Money_controll.living, Store.Int("x_mas_point"));

    [Theory]
    [InlineData(0, 500, 0, true, 100, 100, 0, 100)]
    [InlineData(1, 100, 0, true, 0, 100, 500, 100)]
    [InlineData(2, 100, 0, true, 100, 0, 500, 100)]
    [InlineData(3, 60, 100, true, 40, 0, 500, 100)]
    [InlineData(4, 50, 0, true, 100, 100, 500, 50)]
    [InlineData(0, 501, 0, false, 100, 100, 500, 100)]
    [InlineData(3, 60, 101, false, 100, 100, 500, 100)]
    [InlineData(4, 101, 0, false, 100, 100, 500, 100)]
    public void Whoever_has_enough_pays_the_price_once(
        int kind,
        long price,
        int loveGems,
        bool paid,
        int gems,
        int love,
        long money,
        int emeralds
    )
    {
        Rich(100, 100, 500, 100);
        BuyOrNot_controll.Ask(Purchase.Nothing, (Currency)kind, price, loveGems);
        Scene.Settle();
        var dialog = Scene.Get<BuyOrNot_controll>()!;
        Scene.Run(dialog.OK_Btn);
        Scene.Run(dialog.OK_Btn);
        Assert.Equal((gems, love, money, emeralds), Left);
        Assert.Null(Scene.Find("BUYORNOT(Clone)"));
        Assert.Equal(
            paid ? "(hidden)"
                : kind == 4 ? "You don't have enough for that!"
                : kind == 0 ? "Not enough money!"
                : "Not enough gems!",
            Text("notifi_T")
        );
        Assert.Equal(paid ? "BGM/effect/Chaching" : "BGM/effect/notifi", Sound.Extra.Clip);
    }

    [Fact]
    public void Nothing_is_taken_when_nobody_can_give()
    {
        Rich(100);
        BuyOrNot_controll.Ask(Purchase.NewFeaturedTrainee, Currency.Gems, 100);
        Scene.Settle();
        Scene.Get<BuyOrNot_controll>()!.OK_Btn();
        Assert.Equal(100, Money_controll.alone);
        Assert.Contains(Lines, l => l.StartsWith("ERROR [BuyOrNot_controll]"));
    }

    [Fact]
    public void What_nobody_has_put_on_the_list_cannot_be_asked_for()
    {
        Rich(100);
        var missing = Enum.GetValues<Purchase>().Max() + 1;
        Assert.Throws<ArgumentException>(() => BuyOrNot_controll.Ask(missing, Currency.Gems, 100));
        Assert.Null(Scene.Find("BUYORNOT(Clone)"));
    }

    [Fact]
    public void The_tutorial_takes_only_yes()
    {
        Tutorial_controll.Tutorial_N = 0;
        Rich();
        BuyOrNot_controll.Ask(Purchase.Nothing, Currency.Gems, 0);
        Scene.Settle();
        Exit.ExitBtn();
        Assert.NotNull(Scene.Find("BUYORNOT(Clone)"));
        Scene.Get<BuyOrNot_controll>()!.OK_Btn();
        Assert.Null(Scene.Find("BUYORNOT(Clone)"));
    }

    [Theory]
    [InlineData("2", 5_500_000, "5M 500KG", false)]
    [InlineData("2", 1_000_000_123, "1B 0M 0K 123G", false)]
    [InlineData("2", 7_000_000_000_000, "7,000BG", false)]
    [InlineData("1", 100_050_000, "1억 5만원", true)]
    public void Prices_end_with_billions(string language, long price, string text, bool cheer)
    {
        Store.Set("lang_int", language);
        BuyOrNot_controll.Ask(Purchase.RosterPlaces, Currency.Money, price);
        Scene.Settle();
        Assert.Equal(text, Text("Amount_t"));
        Assert.Equal(cheer ? "BGM/effect/yeah" : null, Sound.Extra2.Clip);
    }

    [Fact]
    public void Of_two_dialogs_only_the_one_in_front_shows_its_title()
    {
        notification_controll.Show(Notice.NoConnection, "Money_panel");
        BuyOrNot_controll.Ask(Purchase.Nothing, Currency.Gems, 5); // it opens later, but beneath
        Wait(.5);
        Assert.Equal(1, TitleSeen("NOTIFICATION(Clone)"));
        Assert.Equal(0, TitleSeen("BUYORNOT(Clone)"));
        Exit.ExitBtn();
        Wait(.5);
        Assert.Equal(1, TitleSeen("BUYORNOT(Clone)"));

        notification_controll.Show(Notice.NoConnection, "Money_panel");
        Wait(.5);
        var question = Scene.Find("BUYORNOT(Clone)")!;
        var title = TitleOf(question);
        question.Remove();
        Wait(.05);
        Assert.Equal(0, title.Sway?.Alpha); // it does not come back while all of it fades

        static Node TitleOf(Node dialog) =>
            dialog.Family().First(node => node is { Sprite: "ui/title_pill", Shown: true });

        static float TitleSeen(string dialog) => TitleOf(Scene.Find(dialog)!).Sway?.Alpha ?? 1;
    }

    // ---------------------------------------------------------------- the back key

    [Fact]
    public void The_back_key_closes_what_is_seen_in_front()
    {
        HELP.Help_N = 1;
        Main_controll.Open("Prefab/HELP");
        Scene.Settle();
        Assert.Equal("ui/help_1", Scene.Find("Icon")!.Sprite);
        notification_controll.Show(Notice.NoConnection, "Money_panel");
        Scene.Settle();
        BuyOrNot_controll.Ask(Purchase.Nothing, Currency.Gems, 5);
        Scene.Settle();
        Assert.True(Main_controll.NotificationOpened);
        foreach (var name in new[] { "NOTIFICATION(Clone)", "BUYORNOT(Clone)", "HELP(Clone)" })
        {
            Assert.Equal(name, Panels.TopName);
            Exit.ExitBtn();
            Assert.Null(Scene.Find(name));
        }
        Assert.False(Main_controll.NotificationOpened);
    }

    [Fact]
    public void An_idol_says_goodbye_when_there_is_one()
    {
        Store.Set("BCD_N_Hair_1", "fh_2");
        Store.Set("BCD_N_Clo_1", "fc_2");
        void Open(params double[] draws)
        {
            Dice.Script(null, draws);
            Main_controll.Open("Prefab/GameQuit", "Money_panel");
            Scene.Settle();
        }
        Open(1, 0);
        Assert.Equal((false, "Great work today!"), (Scene.Find("Tear") != null, Text("Talk_t")));
        Exit.ExitBtn();
        Store.Set("NumofIdols_0", 1);
        Store.Set("Idol_Member_Numbers_0_0", "1");
        Store.Set("IdolHair1", "fh_2");
        Store.Set("IdolClo1", "fc_ct_9");
        Store.Set("NewClo1", "fc_ct_9");
        Open(1, 0, 2);
        Assert.Equal((true, "I'll miss you..."), (Scene.Find("Tear") != null, Text("Talk_t")));
        Assert.Equal(
            ("Character/Trains/Train_hair/fh_2_b", "Character/Idols/Idol_Clo/fc_ct_9_d"),
            (Scene.Find("Head")!.Sprite, Scene.Find("Leg2")!.Sprite)
        );
        Assert.True(Panels.HoldEvents);
        Scene.Get<GameQuit>()!.Ok_Btn();
        Assert.True(Device.HasQuit);
    }

    // ---------------------------------------------------------------- topics

    [Fact]
    public void Two_topics_found_in_one_moment_are_both_kept()
    {
        Store.Set("concept_count", 4);
        Store.Set("GPGS_Achieve_4", 8);
        foreach (var topic in new[] { 10, 36 })
        {
            NewTopic.NewTopic_N = topic;
            Main_controll.Open("Prefab/NewTopic", "Money_panel");
        }
        Scene.Settle();
        Assert.Equal(
            (10, 36, 6, 10),
            (
                Store.Int("TopicList_4"),
                Store.Int("TopicList_5"),
                Store.Int("concept_count"),
                Store.Int("GPGS_Achieve_4")
            )
        );
        Assert.Equal([1, 1], [Store.Int("Topic_10"), Store.Int("Topic_36")]);
        Assert.Equal(text_controll.data[174 + 36], Text("NewTopic_t"));
        Exit.ExitBtn();
        Exit.ExitBtn();
        Assert.Equal(100, Store.Int("alone"));
        Assert.Null(Scene.Find("NewTopic(Clone)"));
    }
}
