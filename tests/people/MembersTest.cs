namespace Lumora.Tests;

/// <summary>The page of the current group's members.</summary>
public class MembersTest : HubTest
{
    static manage_Group Page => Scene.Find<manage_Group>("MANAGE(Clone)")!;

    static void Do(Action what)
    {
        Scene.Run(what);
        Scene.Advance(1 / 60f);
    }

    static bool Shown(string name) => Scene.Find(name) != null;

    static void Pick(int member) => Do(Scene.Find<Idol_Member>("Idol_Member/" + member)!.Btn_Click);

    static void Buy() => Do(Scene.Find<BuyOrNot_controll>("BUYORNOT(Clone)")!.OK_Btn);

    static string Message()
    {
        var text = Scene.Find("notifi_T")?.Text ?? "";
        if (text != "")
            Do(App.Back);
        return text;
    }

    void Open()
    {
        Store.Set("MadeFirstGroup", 2);
        Enter();
        Hub.open_manage();
        Scene.Advance(1 / 60f);
    }

    // ---------------------------------------------------------------- cards and places

    [Theory]
    [InlineData(3, 5, "MMM..+")]
    [InlineData(3, 7, "MMM....+")]
    [InlineData(2, 10, "MM........")]
    [InlineData(10, 10, "MMMMMMMMMM")]
    [InlineData(0, 5, "")]
    public void Members_free_places_and_one_for_sale_stand_in_a_row(int members, int places, string row)
    {
        Members([.. Enumerable.Range(20, members).Select(i => $"{i}")]);
        Store.Set("Memeber_N_limit_0", places);
        Open();
        var cards = Scene.Root.Find("Idol_Mem_parent")!.Children.OrderBy(c => c.X).ToList();
        Assert.Equal(
            row,
            string.Concat(
                cards.Select(
                    (c, i) =>
                        c.Name == "Idol_Member/" + i ? 'M'
                        : c.Name == "IdolMember_empty_" + i ? '.'
                        : c.Name == "Plus_member" ? '+'
                        : '?'
                )
            )
        );
        Assert.All(cards.Zip(cards.Skip(1)), pair => Assert.Equal(309, pair.Second.X - pair.First.X));
        Assert.Equal(members > 0, Shown("Idol_Member/0/RedLine"));
        Assert.False(Shown("Idol_Member/1/RedLine"));
        if (members == 0)
        {
            Assert.Equal(("", "0", "F"), (TextOf("stagename_t"), TextOf("Fan_t"), TextOf("Vocal_rank")));
            foreach (var button in new[] { Page.Btn_nonSNS, Page.Leader_Btn, Page.OpenPositionWindow_Btn })
                Do(button);
            Assert.Equal("MANAGE(Clone)", Panels.TopName);
            Do(Page.Expulsion_Notice);
            Assert.Equal("A group can't lose its last member!", TextOf("notifi_T"));
        }
        NoErrors();
    }

    [Fact]
    public void Each_place_costs_more_than_the_last_and_the_page_begins_anew()
    {
        Open();
        Money_controll.alone = 1_500;
        Store.Set("Me_Idol_stagename20", "Ace");
        Store.Set("CenterN_0", "31");
        var left = Money_controll.alone;
        for (var place = 5; place < 10; place++)
        {
            Pick(1);
            Assert.True(
                Shown("Idol_Member/1/RedLine") && Shown("Idol_Member/1/centerImg") && !Shown("Idol_Member/0/centerImg")
            );
            Do(Scene.Find<Plus_member>("Plus_member")!.BuyOrNot_Plus_Member);
            Buy();
            Assert.Equal(
                (place + 1, left -= place * 100 - 400, "Ace", "20", true),
                (
                    Store.Int("Memeber_N_limit_0"),
                    Money_controll.alone,
                    TextOf("stagename_t"),
                    Idol_Member.Idol_Numbers,
                    Shown("Idol_Member/0/RedLine")
                )
            );
        }
        Assert.Equal((0, false), (left, Shown("Plus_member")));
    }

    [Fact]
    public void While_the_tutorial_runs_only_the_first_account_is_for_sale()
    {
        Open();
        var free = Scene.Find<Idol_Member_empty>("IdolMember_empty_3")!;
        var sale = Scene.Find<Plus_member>("Plus_member")!;
        Tutorial_controll.Tutorial_N = 0;
        Money_controll.alone = 0;
        TUTORIAL.Tuto_Step_N = 13;
        foreach (
            var button in new[]
            {
                free.BtnClick,
                sale.BuyOrNot_Plus_Member,
                Page.Btn_nonSNS,
                Page.Btn_SNSLv_UP,
                Page.Expulsion_Notice,
            }
        )
            Do(button);
        Assert.Equal("MANAGE(Clone)", Panels.TopName);
        TUTORIAL.Tuto_Step_N = 14;
        Do(Page.Btn_nonSNS);
        Buy();
        Assert.Single(Enumerable.Range(0, 4), kind => Shown($"SNS/{kind}/20"));
    }

    [Fact]
    public void Nobody_joins_while_an_album_is_made()
    {
        Open();
        Store.Set("ProducingNow", 1);
        Do(Scene.Find<Idol_Member_empty>("IdolMember_empty_3")!.BtnClick);
        Assert.Equal("Not during an album or a concert!", Message());
        Assert.Equal("MANAGE(Clone)", Panels.TopName);
        Store.Set("ProducingNow", 0);
        Do(Scene.Find<Idol_Member_empty>("IdolMember_empty_3")!.BtnClick);
        Assert.Equal("No trainee can take part right now.", Message()); // the list of trainees has been opened
    }

    // ---------------------------------------------------------------- the profile

    [Fact]
    public void The_profile_shows_what_is_stored_and_puts_it_right()
    {
        foreach (
            var (stat, value) in new[]
            {
                ("sing", "100000000000"),
                ("dance", "99999999999"),
                ("variety", "1000000000000000000"),
                ("act", "-1001"),
                ("write", "-1000"),
                ("fan", "1000000000000000000"),
            }
        )
            Store.Set("Char_N_20_" + stat, value);
        Store.Set("Me_Idol_Passion_20", 120f);
        Store.Set("Me_Idol_Passion_31", -5f);
        Store.Set("Me_Idol_HP_20", 130f);
        Store.Set("Me_Idol_HPmax_20", 100f);
        Store.Set("Group_Gender_0", "x");
        Store.Set("BEST_Rank_20", "3/2");
        Store.Set("KingOfMask20", 1);
        Store.Set("Me_Idol_birthday_20", "0/0");
        Store.Set("BCD_N_20_name_eng", "Ann");
        Store.Set("BCD_N_20_hometown_eng", "Busan");
        Store.Set("BCD_N_20_hobby_eng", "tea");
        Store.Set("BCD_N_20_speciality_eng", "naps");
        Open();
        Assert.Equal(
            ("MAX", "PP+", "99,999,999,999", "PP", "MAX", "0", "-1,000"),
            (
                TextOf("Vacal_t"),
                TextOf("Vocal_rank"),
                TextOf("Dance_t"),
                TextOf("Dance_rank"),
                TextOf("Enter_t"),
                TextOf("Act_t"),
                TextOf("Lyric_t")
            )
        );
        Assert.Equal(
            ("900000000000000000", "0", "-1000", "900000000000000000"),
            (
                Store.Text("Char_N_20_variety"),
                Store.Text("Char_N_20_act"),
                Store.Text("Char_N_20_write"),
                Store.Text("Char_N_20_fan")
            )
        );
        Assert.Equal(
            ("900,000,000,000,000,000+", "100/100", "100.0/100", 130f, 100f),
            (
                TextOf("Fan_t"),
                TextOf("passionText"),
                TextOf("HPText"),
                Store.Float("Me_Idol_HP_20"),
                Store.Float("Me_Idol_Passion_20")
            )
        );
        Assert.Equal("Ann was born on ?(Month)?(Day) in Busan.\nHobby is tea.Speciality is naps.", TextOf("Info_t"));
        Assert.Equal(
            ("Seven Seats SEASON 3 : 2nd", "Peek-a-Voice : Crowned 1 time"),
            (TextOf("Pdu_History_t"), TextOf("KingofMask_t"))
        );
        var female = TextOf("Gender_t");
        Pick(1);
        Assert.Equal((0f, "Female", "Male"), (Store.Float("Me_Idol_Passion_31"), female, TextOf("Gender_t")));
        Assert.Equal("Seven Seats : No record yet", TextOf("Pdu_History_t"));
        NoErrors();
    }

    [Theory]
    [InlineData(199_999, 0)]
    [InlineData(200_000, 1)]
    [InlineData(3_000_000, 2)]
    [InlineData(20_000_000, 3)]
    [InlineData(2_000_000_000, 4)]
    public void Who_comes_well_known_brings_accounts_along_once(long fans, int accounts)
    {
        int Owned(string id) => SocialAccount.Kinds.Sum(kind => Store.Int($"SNS_have_{kind}{id}"));
        Store.Set("Char_N_46_fan", $"{fans}");
        Store.Set("Char_N_31_fan", "5");
        Open();
        Assert.Equal((accounts, 1), (Owned("46"), Store.Int("ImNew46")));
        Store.Set("Char_N_31_fan", "9000000");
        Pick(1);
        Assert.Equal(0, Owned("31"));
    }

    // ---------------------------------------------------------------- accounts

    [Fact]
    public void Accounts_fill_the_cells_in_order_and_rise_to_level_ten()
    {
        foreach (var kind in new[] { "Insta", "Twi", "You" })
        {
            Store.Set($"SNS_have_{kind}20", 1);
            Store.Set($"SNS_{kind}_Lv20", kind == "Twi" ? 9 : 10);
        }
        Store.Set("SNS_Face_Lv20", 10);
        Open();
        Money_controll.alone = 900;
        Assert.Equal(
            (Scene.Find("SNS/0/20")!.Y, Scene.Find("SNS/2/20")!.X, Scene.Find("SNS/3/20")!.X),
            (73, 399, -412.6f)
        );
        Assert.Equal((399, -210), (Scene.Find("non")!.X, Scene.Find("non")!.Y));
        Do(Page.Btn_SNSLv_UP);
        Buy();
        Assert.Equal(10, Store.Int("SNS_Twi_Lv20"));
        Do(Page.Btn_SNSLv_UP);
        Assert.Equal("Every social account is maxed out!", Message());
        Do(Page.Btn_nonSNS);
        Buy();
        Assert.Equal(
            (true, "Lv.MAX", false, 300),
            (Shown("SNS/1/20"), TextOf("SNS/1/20/level_text"), Shown("non"), Money_controll.alone)
        );
        Pick(1);
        Do(Page.Btn_SNSLv_UP);
        Assert.Equal("This idol has no social account yet.", Message());
    }

    // ---------------------------------------------------------------- roles

    [Theory]
    [InlineData("20 3/5, 20 12/25", "20", "31")]
    [InlineData("19 5/1, 19 4/30, 18 2/1", "31", "46")]
    [InlineData("18 6/6, 18 6/6", "31", "31")]
    [InlineData("21 2/3, 25 10/9, 21 2/10", "31", "46")]
    public void Age_and_birthday_tell_the_oldest_and_the_youngest(string members, string oldest, string youngest)
    {
        string[] ids = ["20", "31", "46"];
        var all = members.Split(", ");
        Members(ids[..all.Length]);
        for (var i = 0; i < all.Length; i++)
        {
            var born = all[i].Split(' ');
            Store.Set("Me_Idol_age_" + ids[i], int.Parse(born[0]));
            Store.Set("Me_Idol_birthday_" + ids[i], born[1]);
        }
        Open();
        Assert.Equal((oldest, youngest), (Store.Text("Oldest_N0"), Store.Text("Youngest_N0")));
        Pick(Array.IndexOf(ids, youngest));
        Assert.Equal("Youngest", TextOf("Role_t"));
        if (oldest != youngest)
        {
            Pick(Array.IndexOf(ids, oldest));
            Assert.Equal("Oldest", TextOf("Role_t"));
        }
    }

    [Fact]
    public void The_oldest_leads_until_the_player_chooses()
    {
        Store.Set("Me_Idol_age_20", 18);
        Store.Set("Me_Idol_age_31", 25);
        Store.Set("Me_Idol_age_46", 20);
        Open();
        Assert.Equal(
            ("", "icon_44", false),
            (Store.Text("Leader_N0"), Scene.Find("LeaderCheckBox")!.Sprite, Shown("Idol_Title/0"))
        );
        Pick(1);
        Pick(1);
        Assert.Equal(
            ("31", "icon_45", 1),
            (Store.Text("Leader_N0"), Scene.Find("LeaderCheckBox")!.Sprite, Scene.FindAll("Idol_Title/0").Count())
        );
        Pick(2);
        Do(Page.Leader_Btn);
        Pick(1);
        Assert.Equal(("46", false), (Store.Text("Leader_N0"), Shown("Idol_Title/0")));
        Pick(2);
        Do(Page.Expulsion);
        Pick(1);
        Assert.Equal(
            ("46", "icon_44", false),
            (Store.Text("Leader_N0"), Scene.Find("LeaderCheckBox")!.Sprite, Shown("Idol_Title/0"))
        ); // nobody follows by himself
    }

    [Fact]
    public void Positions_are_shared_but_there_is_one_center()
    {
        Open();
        position_controll Window()
        {
            Do(Page.OpenPositionWindow_Btn);
            return Scene.Find<position_controll>("PositionWindow")!;
        }
        string Marks() =>
            string.Concat(
                Scene.Find<position_controll>("PositionWindow")!.CheckImg.Select(mark => mark.Shown ? '1' : '0')
            );
        var window = Window();
        Assert.Equal("0000000000", Marks());
        Do(window.LeadVocal_Btn);
        Do(window.MainDancer_Btn);
        Do(window.Center_btn);
        Assert.Equal(("1000100000", 4), (Marks(), Store.Int("MyPostionN_20")));
        Do(App.Back);
        Assert.Equal(
            ("Center & Main Dancer", "icon_60", true),
            (TextOf("Position_t"), Scene.Find("PositionIcon")!.Sprite, Shown("Idol_Member/0/centerImg"))
        );
        Pick(1);
        window = Window();
        Do(window.MainDancer_Btn);
        Do(window.Center_btn);
        Do(window.ExitBtn);
        Assert.Equal(("31", 4, 4), (Store.Text("CenterN_0"), Store.Int("MyPostionN_20"), Store.Int("MyPostionN_31")));
        Assert.True(Shown("Idol_Member/1/centerImg") && !Shown("Idol_Member/0/centerImg"));
        Pick(0);
        Window();
        Assert.Equal("0000100000", Marks());
        NoErrors();
    }

    [Fact]
    public void A_member_has_up_to_two_traits()
    {
        Open();
        Do(Page.OpenCharacterWindow_Btn);
        (int, int) Traits() => (Store.Int("MyCharacerN0_20"), Store.Int("MyCharacerN1_20"));
        foreach (var (tap, first, second) in new[] { (5, 5, 0), (9, 5, 9), (12, 5, 9), (5, 9, 0), (72, 9, 72) })
        {
            new Play().Tap($"{tap}");
            Assert.Equal((first, second), Traits());
        }
        Assert.Equal(
            [9, 72],
            Scene
                .Find<Character_controll>("CharacterWindow")!
                .CheckImg.Select((mark, i) => mark.Active ? i + 1 : 0)
                .Where(i => i > 0)
        );
        Do(App.Back);
        Assert.Equal("Bookworm & Snack Thief", TextOf("Character_t"));
        Do(Page.OpenCharacterWindow_Btn);
        Do(Scene.Find<Character_controll>("CharacterWindow")!.UnselectAll_Btn);
        Do(App.Back);
        Assert.Equal(((0, 0), "-"), (Traits(), TextOf("Character_t")));
    }

    // ---------------------------------------------------------------- leaving

    [Fact]
    public void A_release_is_refused_for_one_reason_after_the_other()
    {
        Members("20");
        Open();
        Store.Set("NumofTrainees", 30);
        Store.Set("ProducingNow", 3);
        string Ask()
        {
            Do(Page.Expulsion_Notice);
            return Message();
        }
        Assert.Equal("Roster full! Nobody can leave right now.", Ask());
        Store.Set("TraineeMaxint", 35);
        Assert.Equal("Not during an album or a concert!", Ask());
        Store.Set("ProducingNow", 0);
        Assert.Equal("A group can't lose its last member!", Ask());
        Assert.Equal(1, Store.Int("NumofIdols_0"));
    }

    [Fact]
    public void Who_is_released_leaves_a_bed_and_a_solo_has_no_roles()
    {
        Members("20", "31");
        Store.Set("Leader_N0", "20");
        Store.Set("CenterN_0", "20");
        Store.Set("MyPostionN_20", 3);
        Store.Set("RoomMate03_0", 20);
        Store.Set("RoomMate03_1", 31);
        Open();
        Pick(1);
        Do(Page.Expulsion);
        Assert.Equal(
            (20, 1000, "20", "", "31"),
            (
                Store.Int("RoomMate03_0"),
                Store.Int("RoomMate03_1"),
                Store.Text("Idol_Member_Numbers_0_0"),
                Store.Text("Idol_Member_Numbers_0_1"),
                Store.Text("Trainee_Numbers_0")
            )
        );
        Assert.Equal(
            ("Solo", "Solo", "", 0, false, false),
            (
                TextOf("Role_t"),
                TextOf("Position_t"),
                Store.Text("Leader_N0"),
                Store.Int("MyPostionN_20"),
                Scene.Find("PositionBtn")!.CanTap,
                Scene.Find("leaderBtn")!.CanTap
            )
        );
        Assert.Equal(
            ("20", false, false),
            (Store.Text("CenterN_0"), Shown("Idol_Member/0/centerImg"), Shown("Idol_Title/0"))
        );
        NoErrors();
    }
}
