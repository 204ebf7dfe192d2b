/*
 * Checks the group page of the manage panel: its cards, the switch to another group, buying a
 * place, the dialog for a new group, and the questions asked before something is deleted. A test
 * fills the Store with Group, calls Open to enter the hub and show the page, then presses buttons
 * through Do and reads the Store and the scene. Message reads a notice and closes it, so notices
 * have to be read in the order they come. Gems, the concert flag and the pending question are
 * static fields beside the Store.
 */
namespace Lumora.Tests;

public class GroupsTest : HubTest
{
    static void Do(Action what)
    {
        Scene.Run(what);
        Scene.Advance(1 / 60f);
    }

    static T On<T>(string name)
        where T : Component => Scene.Find<T>(name)!;

    /// <summary>
    /// NumOfGroups becomes slot + 1, so slots have to be filled in rising order. Calling it for
    /// slot 1 alone leaves slot 0 as the hub's setup made it.
    /// </summary>
    static void Group(int slot, string name, params (string Id, long Fans)[] members)
    {
        Store.Set("GroupName_" + slot, name);
        Store.Set("Group_Gender_" + slot, "x");
        Store.Set("NumofIdols_" + slot, members.Length);
        Store.Set("month_" + slot, 1);
        Store.Set("NumOfGroups", slot + 1);
        for (var i = 0; i < members.Length; i++)
        {
            Store.Set($"Idol_Member_Numbers_{slot}_{i}", members[i].Id);
            Store.Set($"Char_N_{members[i].Id}_fan", $"{members[i].Fans}");
        }
    }

    /// <summary>
    /// Groups must be in the Store before this, because the page is built from them. MadeFirstGroup
    /// is 2 once the tutorial is over, so its restrictions don't apply.
    /// </summary>
    void Open(int places)
    {
        Store.Set("MadeFirstGroup", 2);
        Store.Set("Group_N_limit", places);
        Enter();
        Hub.open_manage();
        Scene.Advance(1 / 60f);
        Do(On<manage_controll>("MANAGE(Clone)").btn_group_P);
    }

    /// <summary>
    /// Gives "" when there is no notice. A notice is closed with the back key, so the next call
    /// cannot read it a second time, and back is not pressed without one, as it would close the
    /// panel below.
    /// </summary>
    static string Message()
    {
        var text = Scene.Find("notifi_T")?.Text ?? "";
        if (text != "")
            Do(App.Back);
        return text;
    }

    [Fact]
    public void A_card_shows_the_rank_and_the_three_most_popular_members()
    {
        // 31 and 46 are level with 3,000 fans and keep their order as members; 7 comes third, and
        // 20 and 8 find no room on the card.
        Group(0, "Nova", ("20", 5), ("31", 3_000), ("46", 3_000), ("7", 2_000), ("8", 1));
        Group(1, "Orbit", ("36", 2_000_000_000));
        Group(2, "Duo", ("60", 999), ("61", 1_000));
        Group(3, "New");
        Store.Set("year_0", 7);
        Store.Set("GroupTitleNumber0", "6");
        Store.Set("year_1", 12);
        Store.Set("year_2", 4);
        Open(5);
        // Single fails if a card is there twice, so this also catches old cards left behind by a
        // rebuild. Hidden thumbnails are skipped, which gives "" for a group without members.
        string Who(int card) =>
            string.Join(
                ' ',
                Scene
                    .FindAll($"IdolGroup/{card}")
                    .Single()
                    .Below<GroupThumnailImg>()
                    .Where(t => t.Node.Shown)
                    .OrderBy(t => t.Node.Name)
                    .Select(t => t.Node.Family().Select(n => n.View).OfType<Person>().Single().Who)
            );
        Assert.Equal(["31 46 7", "36", "61 60", ""], Enumerable.Range(0, 4).Select(Who));
        Assert.Equal(
            [("31", "46", "7"), ("36", "", ""), ("61", "60", ""), ("", "", "")],
            Enumerable
                .Range(0, 4)
                .Select(slot => On<IdolGroup>("IdolGroup/" + slot))
                .Select(card => (card.Number_0, card.Number_1, card.Number_2))
        );
        // With equal fans this list names the later member, 46, although the card puts 31 first.
        Assert.Equal(["46", "36", "61", ""], manage_company.Idol_Numbers_List);
        // Duo keeps the lowest background although member 61 alone has 1,000 fans, where D- begins
        // in Grade.Of, so neither the best member nor the sum decides it.
        Assert.Equal(
            ["_76_d", "Animation/Idol_Group_backImg_P", "_76_f", "_76_f"],
            Enumerable
                .Range(0, 4)
                .Select(i => Scene.Find("IdolGroup/" + i)!)
                .Select(c => c.Animated && c.Animation != null ? c.Animation : c.Sprite)
        );
        // Two members stand evenly to both sides of the middle.
        Assert.Equal((-100, 100), (Scene.Find("IdolGroup/2/Thumnail_0")!.X, Scene.Find("IdolGroup/2/Thumnail_1")!.X));
        Assert.Equal(
            ["<Small-Stage Heroes>", "< - >", "< - >"],
            Enumerable.Range(0, 3).Select(i => TextOf($"IdolGroup/{i}/IdolTitle_t"))
        );
        Assert.Equal("5 years", TextOf("IdolGroup/0/NumofTitle_t").Trim());
        Assert.Null(Scene.Find("IdolGroup/1/Icon"));
        // Cards are 618 apart from x = 325, so the empty slot 4 is at 2797. With five places there
        // is nothing more to buy and no plus card.
        Assert.Equal((325 + 618 * 4, null), (Scene.Find("IdolGroupEmpty4")!.X, Scene.Find("IdolGroupPlus")));
        NoErrors();
    }

    [Fact]
    public void Another_group_becomes_current_unless_the_agency_is_busy()
    {
        Group(1, "Orbit", ("36", 1));
        Store.Set("year_1", 3);
        Open(2);
        // Each obstacle is removed before the next one is tried, so that one refusal cannot hide
        // that another is missing.
        concert_notifi.concert_chcek_int = 1;
        Do(On<IdolGroup>("IdolGroup/1").SelectGroup_Btn);
        Assert.Equal("Not during an album or a concert!", Message());
        concert_notifi.concert_chcek_int = 0;
        Store.Set("ProducingNow", 3);
        Do(On<IdolGroup>("IdolGroup/1").SelectGroup_Btn);
        Assert.NotEqual("", Message());
        Assert.Equal(0, Store.Int("NowGroup_N"));
        Store.Set("ProducingNow", 0);
        Scene.Find("OFFICE(Clone)")!.Add<training_controll>();
        // Set beforehand, so that the false below proves that the switch cleared it.
        Train_Btn.Reco_Btn_b = true;
        Do(On<IdolGroup>("IdolGroup/1").SelectGroup_Btn);
        Assert.Equal("", Message());
        // The current group is held in the Store and again in IdolGroup.NowGroup_N; both must
        // change together, and the year follows from year_1.
        Assert.Equal(
            (1, 1, 3, "Orbit", false),
            (
                Store.Int("NowGroup_N"),
                IdolGroup.NowGroup_N,
                date_controll.year,
                TextOf("group_name_t"),
                Train_Btn.Reco_Btn_b
            )
        );
        Assert.Equal(["36"], On<manage_Group>("MANAGE(Clone)").Idol_Numbers);
        Assert.Null(Scene.Find("IdolGroup/0/YellowLine"));
        Assert.NotNull(Scene.Find("IdolGroup/1/YellowLine"));
        NoErrors();
    }

    /// <summary>
    /// The price is 300 times the places there are: 4 * 300 = 1,200 for the fifth.
    /// </summary>
    [Theory]
    [InlineData(1, 300)]
    [InlineData(4, 1_200)]
    public void One_more_place_costs_300_gems_for_each_there_is(int places, int price)
    {
        Open(places);
        // One gem short must leave the limit alone, and the exact price must do, leaving 0.
        Money_controll.alone = price - 1;
        Do(On<IdolGroupPlus>("IdolGroupPlus").BuyOrNowGroupPlus);
        Do(On<BuyOrNot_controll>("BUYORNOT(Clone)").OK_Btn);
        Assert.Equal("Not enough gems!", Message());
        Assert.Equal(places, Store.Int("Group_N_limit"));
        Money_controll.alone = price;
        Do(On<IdolGroupPlus>("IdolGroupPlus").BuyOrNowGroupPlus);
        Do(On<BuyOrNot_controll>("BUYORNOT(Clone)").OK_Btn);
        Assert.Equal((places + 1, 0), (Store.Int("Group_N_limit"), Money_controll.alone));
        // Slots count from 0, so the new one has the old number of places as its index. The fifth
        // place is the last, and the plus card goes with it.
        Assert.NotNull(Scene.Find("IdolGroupEmpty" + places));
        Assert.Equal(places < 4, Scene.Find("IdolGroupPlus") != null);
    }

    // ---------------------------------------------------------------- a new group

    [Fact]
    public void A_new_group_needs_a_kind_that_somebody_fits_and_a_name()
    {
        Open(2);
        // Neither of these trainees fits a boy group, so that kind is refused below, while a mixed
        // group takes them.
        Roster.SetTrainees([new(18), new(19)]);
        Do(On<IdolGroupEmpty>("IdolGroupEmpty1").MakeGroup_Btn);
        var dialog = On<MakeGroup>("MAKE_GROUP(Clone)");
        Assert.Equal(1, MakeGroup.NewGroup_N);
        Do(dialog.OK_Btn);
        Assert.Equal(
            ("Group", "Hold on, something is still missing!"),
            (TextOf("MAKE_GROUP(Clone)/GroupName_t"), Message())
        );
        Do(dialog.SelectGirlGroup);
        Do(dialog.SelectBoyGroup);
        Assert.NotEqual("", Message());
        Do(dialog.OK_Btn);
        Assert.NotEqual("", Message());
        Assert.False(dialog.Node.Removed);
        Do(dialog.SelectMIXGroup);
        Assert.Equal(("blue_btn_s_gray", "blue_btn_s"), (Scene.Find("GirlBtn")!.Sprite, Scene.Find("MixBtn")!.Sprite));
        // History lines use , : and = between their fields, so a name with one of them could not
        // be read back. The refusal comes before anything of slot 1 is stored.
        Scene.Find("MAKE_GROUP(Clone)/GroupName_t")!.Text = "a,b";
        Do(dialog.OK_Btn);
        Assert.Equal("Names can't contain / _ = : or ,", Message());
        Assert.False(Store.Has("Memeber_N_limit_1"));
        // The blanks round the name are kept, not trimmed.
        Scene.Find("MAKE_GROUP(Clone)/GroupName_t")!.Text = " Luna ";
        Do(dialog.OK_Btn);
        Assert.True(dialog.Node.Removed);
        Assert.Equal(
            (" Luna ", "x", 5),
            (MakeGroup.NewGroupName, MakeGroup.SelectedGender, Store.Int("Memeber_N_limit_1"))
        );
    }

    // ---------------------------------------------------------------- questions

    [Fact]
    public void Disbanding_moves_the_others_up_and_makes_trainees_of_the_members()
    {
        Group(0, "Nova", ("20", 1), ("31", 2));
        Group(1, "Orbit", ("36", 1), ("37", 1), ("38", 1));
        Group(2, "Comet", ("60", 1));
        Store.Set("Operate_year", 3);
        Store.Set("Operate_month", 5);
        // Values of slot 2 that must follow Comet to slot 1 when Nova leaves slot 0.
        Store.Set("RoomMate22_0", 60);
        Store.Set("Solo_Radio_Numbers_2", 60);
        Store.Set("new_all_RS_1", 7f);
        // The 500 include 30 from the clothes and 15 from the special clothes. Both are taken off
        // when 31 becomes a trainee again: 500 - 30 - 15 = 455.
        Store.Set("Char_N_31_cool", "500");
        Store.Set("IdolClo_Number31", "4");
        Store.Set("Clo_N_4_cool", "30");
        Store.Set("IdolSpClo31", "Sc_co_1");
        Store.Set("IdolSpClo_Number31", "1");
        Store.Set("SClo_N_1_cool", "15");
        Store.Set("MyPostionN_31", 3);
        Store.Set("NumofTrainees", 1);
        Store.Set("Trainee_Numbers_0", "75");
        // One trainee and two members make three, one more than the roster holds, so the question
        // is not even asked.
        Store.Set("TraineeMaxint", 2);
        Open(3);
        var company = On<manage_company>("MANAGE(Clone)");
        Do(company.Expulsion_Notice);
        Assert.NotEqual("", Message());
        Assert.Null(Scene.Find("ReallyExpulsion(Clone)"));
        Store.Set("TraineeMaxint", 30);

        // Disbanding costs 1,000 gems, and one gem less is refused with the question still open.
        Money_controll.alone = 999;
        Do(company.Expulsion_Notice);
        var question = On<ReallyExpulsion>("ReallyExpulsion(Clone)");
        Assert.Equal("Disband Nova\n(back to the trainee roster)?", TextOf("Main_t"));
        Do(question.DisbandOK_Btn);
        Assert.Equal("Not enough gems!", Message());
        Money_controll.alone = 1000;
        // The second press comes while the question is still closing. It must neither charge again
        // nor disband Orbit, which has just moved to slot 0.
        Do(question.DisbandOK_Btn);
        Do(question.DisbandOK_Btn);
        Wait(3.1);
        Assert.Null(Scene.Find("ReallyExpulsion(Clone)"));
        Assert.Equal(
            (0, 2, "Orbit", "Comet", "", 0),
            (
                Money_controll.alone,
                Store.Int("NumOfGroups"),
                Store.Text("GroupName_0"),
                Store.Text("GroupName_1"),
                Store.Text("GroupName_2"),
                Store.Int("NowGroup_N")
            )
        );
        Assert.Equal(
            (3, "38", 1, "60", 0),
            (
                Store.Int("NumofIdols_0"),
                Store.Text("Idol_Member_Numbers_0_2"),
                Store.Int("NumofIdols_1"),
                Store.Text("Idol_Member_Numbers_1_0"),
                Store.Int("NumofIdols_2")
            )
        );
        // In these keys the slot that became free holds 1000 and not 0, which would read as a
        // number.
        Assert.Equal(
            (60, 1000, 60, 1000, 7f),
            (
                Store.Int("RoomMate12_0"),
                Store.Int("RoomMate22_0"),
                Store.Int("Solo_Radio_Numbers_1"),
                Store.Int("Solo_Radio_Numbers_2"),
                Store.Float("new_all_RS_0")
            )
        );
        // The former members line up behind trainee 75 in their old order.
        Assert.Equal(
            (3, "20", "31", "m", "455", 0),
            (
                Store.Int("NumofTrainees"),
                Store.Text("Trainee_Numbers_1"),
                Store.Text("Trainee_Numbers_2"),
                Store.Text("Trainee_Sex_2"),
                Store.Text("Char_N_31_cool"),
                Store.Int("MyPostionN_31")
            )
        );
        // An empty history first gets "." as its first line, as that line survives when the
        // history is cut back. Code 3 stands for the disbanding.
        Assert.Equal(".\n3,5:Nova=3", Store.Text("CompanyHistory_st"));
        Assert.Equal("Orbit", TextOf("group_name_t"));
        NoErrors();
    }

    [Fact]
    public void The_last_group_stays()
    {
        Open(1);
        // There are gems enough, so the refusal can only come from this being the only group.
        Money_controll.alone = 5000;
        Do(On<manage_company>("MANAGE(Clone)").Expulsion_Notice);
        Assert.NotEqual("", Message());
        Assert.Null(Scene.Find("ReallyExpulsion(Clone)"));
    }

    /// <summary>
    /// In modes 1 and 3 the person answers the no and the panel stays for about three seconds,
    /// unless the back key ends it. In the other modes it closes at once.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(3, true)]
    [InlineData(5, false)]
    [InlineData(6, false)]
    [InlineData(7, false)]
    [InlineData(8, false)]
    public void A_no_is_answered_by_a_person_and_by_nobody_else(int mode, bool waits)
    {
        Open(2);
        ReallyExpulsion.Ask((ReallyExpulsion.About)mode, new Character(20));
        Scene.Advance(.02f);
        Do(On<ReallyExpulsion>("ReallyExpulsion(Clone)").no_btn);
        Assert.Equal(waits, Scene.Find("ReallyExpulsion(Clone)") != null);
        if (waits)
        {
            Assert.Equal("Let's keep going together!", TextOf("Main_t"));
            Wait(2.9);
            Assert.NotNull(Scene.Find("ReallyExpulsion(Clone)"));
            Do(App.Back);
        }
        Assert.Null(Scene.Find("ReallyExpulsion(Clone)"));
        Wait(1);
        // The question is kept in static fields, which must be empty again, or the next one would
        // start with old data.
        Assert.Equal((0, ""), (ReallyExpulsion.Expulsion_N, ReallyExpulsion.Selected_Idol_Number));
        NoErrors();
    }

    [Fact]
    public void The_history_is_cut_back_to_its_first_line()
    {
        // These are 60 lines, and the page shows the first one and the last 50: index 0 and 10 to
        // 59, which makes 51. Index 9 is therefore missing. The double blank in a line parts the
        // name from the number of the concert.
        Store.Set(
            "CompanyHistory_st",
            "2024,3:Sunny=0\n" + string.Join('\n', Enumerable.Range(1, 59).Select(i => $"{i},1:Nova  {i}=7"))
        );
        Open(1);
        var company = On<manage_company>("MANAGE(Clone)");
        Do(On<manage_controll>("MANAGE(Clone)").btn_company_P);
        Assert.Equal(51, Scene.Root.Family().Count(n => n.Name.StartsWith("History_img/")));
        Assert.Equal("3 mo 2024 yr : Sunny was founded", TextOf("History_img/0/Info_t"));
        Assert.Equal("1 mo 11 yr : Nova 11th Concert", TextOf("History_img/11/Info_t"));
        Assert.Null(Scene.Find("History_img/9"));
        Do(company.ReallyDestroyHistory);
        Do(On<ReallyExpulsion>("ReallyExpulsion(Clone)").OK_Btn);
        Assert.Equal("2024,3:Sunny=0", Store.Text("CompanyHistory_st"));
        Assert.Null(Scene.Find("ReallyExpulsion(Clone)"));
    }

    [Fact]
    public void A_trophy_is_deleted_without_a_question_once_the_player_said_so()
    {
        Enter();
        Store.Set("NumofTrophy", 2);
        Store.Set("TrophyInfo0", "a");
        Store.Set("TrophyInfo1", "b");
        // The number in the node's name tells which trophy is meant.
        ReallyExpulsion.TrophyDeleteObj = Scene.Root.Add(new Node("Trophy/0"));
        ReallyExpulsion.TrophyDeleteObj.Add<Trophy>();
        ReallyExpulsion.Ask(ReallyExpulsion.About.Trophy);
        Scene.Advance(.02f);
        // The tick alone stores nothing: after a no, TrophyDeleteAsk_i is still 0. The OK on the
        // second question writes 1, though the tick isn't tapped again.
        Do(On<ReallyExpulsion>("ReallyExpulsion(Clone)").TrophyDelte_i_btn);
        Do(On<ReallyExpulsion>("ReallyExpulsion(Clone)").no_btn);
        Assert.Equal(0, Store.Int("TrophyDeleteAsk_i"));
        ReallyExpulsion.Ask(ReallyExpulsion.About.Trophy);
        Scene.Advance(.02f);
        Do(On<ReallyExpulsion>("ReallyExpulsion(Clone)").OK_Btn);
        // The trophy behind the deleted one moves up to place 0.
        Assert.Equal(
            (1, 1, "b"),
            (Store.Int("TrophyDeleteAsk_i"), Store.Int("NumofTrophy"), Store.Text("TrophyInfo0"))
        );
    }
}
