namespace Lumora.Tests;

public class ContractTest : GameTest
{
    const string SecondGroup = """
        set Group_N_limit 2
        set NumOfGroups 2
        set GroupName_1 "Comet"
        set NumofIdols_1 1
        set Idol_Member_Numbers_1_0 "7"
        """;

    void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    void EndContract(string before) =>
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            set year_0 5
            set ContractYear0 5
            {before}
            start
            enter
            wait .6
            call ENDING.btn_OpenEnding
            """
        );

    [Theory]
    [InlineData("99", 0)]
    [InlineData("100", 1)]
    [InlineData("2999999", 11)]
    [InlineData("19999999", 15)]
    [InlineData("1999999000", 20)]
    [InlineData("1999999999", 21)]
    [InlineData("900000000000000000", 21)]
    [InlineData("-5", 0)]
    [InlineData("many", 0)]
    public void The_fans_choose_the_ending(string fans, int ending)
    {
        EndContract($"set NumofIdols_0 1\nset Char_N_20_fan \"{fans}\"");

        Follow($"expect shown \"ending_{ending}(Clone)\"\nexpect store GroupTitleNumber0 \"{ending}\"");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    [InlineData(10)]
    public void Every_ending_plays_for_a_group_of_any_size(int members)
    {
        EndContract($"set NumofIdols_0 {members}\nset Idol_Member_Numbers_0_{{3..9}} \"{{135..141}}\"");
        var box = Scene.Find("ending_box")!;

        foreach (var (number, scene) in EndingScene.All.Index())
        {
            box.Clear();
            Templates.Place("ending/prefab/ending_" + number, box);
            Wait(1.5);

            Assert.Equal(scene.Lineup == null ? 0 : members, box.Below<idol_controll>().Count());
        }

        NoErrors();
    }

    [Fact]
    public void The_crowd_comes_and_is_no_larger_than_22()
    {
        EndContract("set NumofIdols_0 1\nset Char_N_20_fan \"30000\"");
        Wait(20);

        Assert.Equal(22, Scene.Find("Down_fan")!.Children.Count);
    }

    [Fact]
    public void The_only_group_has_its_gems_as_soon_as_it_is_renewed_and_only_once()
    {
        EndContract("set NumofIdols_0 1\nset Char_N_20_fan \"1000\"");

        Follow(
            """
            call ENDING.btn_OpenEnding
            expect count "ending_3(Clone)" 1
            call ENDING.Btn_GetReward
            call ENDING.ExitGetgem_btn
            expect store alone 250
            expect store ContractYear0 0
            call ENDING.Finish_Btn
            expect store alone 250
            expect store NumofTitle0 1
            """
        );
    }

    [Fact]
    public void A_game_that_is_closed_after_the_renewal_keeps_the_title()
    {
        EndContract("set NumofIdols_0 1");
        Follow("call ENDING.Btn_GetReward\ncall ENDING.ExitGetgem_btn\nkill\nstart\nenter\nwait .6");
        Follow("expect hidden \"ENDING(Clone)\"\nexpect store NumofTitle0 1");
    }

    [Fact]
    public void A_farewell_leaves_neither_sale_nor_milestones_to_the_next_group()
    {
        EndContract(
            $"""
            use {Plays.File("album/00-sold.play")}
            {SecondGroup}
            set pre_record_sales_text_string "1500000"
            set album_ranking_text_long 1
            set all_RS_10man0 1
            set title_text0 "Dream"
            """
        );

        Follow(
            """
            call ENDING.Btn_GetReward
            call ENDING.ExitGetgem_btn
            tap "disband_text"
            tap "Disband_obj/OkBtn"
            expect store GroupName_0 "Comet"
            expect store NumofTrainees 3
            expect store alone 250
            expect store living_text "20000000"
            expect hidden "Album_sell(Clone)"
            expect store ProducingNow 0
            expect store album_set 0
            expect store pre_record_sales_text_string "0"
            expect store album_ranking_text_long 0
            expect store all_RS_10man0 0
            expect store title_text0 ""
            """
        );
    }

    const string SayFarewell = """
        await "ENDING(Clone)"
        call ENDING.btn_OpenEnding
        call ENDING.Btn_GetReward
        call ENDING.ExitGetgem_btn
        tap "disband_text"
        tap "Disband_obj/OkBtn"
        tap "NOTIFICATION(Clone)/ExitBtn"
        """;

    /// <summary>The last months of Nova, with Comet as the next group, and something opened just before the end.</summary>
    void OpenInTheLastMoment(string opens, string before = "") =>
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            use {Plays.File("album/00-three-members.play")}
            {SecondGroup}
            set Company_Lv 20
            set year_0 5
            set ContractYear0 5
            {before}
            start
            enter
            {opens}
            expect hidden "ENDING(Clone)"
            """
        );

    [Theory]
    [InlineData("No_HP", "set Me_Idol_HP_20 0f\ntap schedulebtnbtn")]
    [InlineData("TOPIC(Clone)", "tap ProducingBtn\ncall Producing_controll.open_topic")]
    [InlineData("ALBUM_TITLE(Clone)", "tap ProducingBtn\ncall Producing_controll.open_title")]
    [InlineData("PRODUCING_DONE(Clone)", "set ProducingNow 2\ncall Main_controll.open_producing_done")]
    [InlineData("CONCERT(Clone)", "tap concertbtnbtn")]
    [InlineData("IdolGroup/1", "call Main_controll.open_manage\ntap btn_group")]
    [InlineData("ReallyExpulsion(Clone)", "call Main_controll.open_manage\ntap btn_group\ntap DisbandGroupBtn")]
    [InlineData("Manage_Change_N", "call Main_controll.open_manage\ntap btn_group\ntap group_name_btn")]
    [InlineData("BUYORNOT(Clone)", "call Main_controll.open_manage\ntap Plus_member")]
    [InlineData("INVENTORY(Clone)", "call Main_controll.open_inventory")]
    [InlineData("INVENTORY_FURNI(Clone)", "call Main_controll.open_interior")]
    [InlineData("SHOP(Clone)", "call Main_controll.open_shop_2")]
    public void What_was_opened_for_a_group_closes_with_it(string panel, string opens)
    {
        OpenInTheLastMoment($"{opens}\nexpect shown {panel}");
        Follow(SayFarewell);

        Assert.Empty(Panels.All);
        Follow($"expect hidden {panel}\nexpect store NowGroup_N 0\nexpect store GroupName_0 \"Comet\"");
        NoErrors();
    }

    static (string? Clip, float Pitch) Music => (Sound.Music.Clip, Sound.Music.Pitch);

    /// <summary>Nova and Comet end their contracts in the same month. The show comes over the first ending or the second.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_episode_and_the_ending_beneath_it_have_their_own_music(bool endsBeforeTheShow)
    {
        var (showMusic, endingMusic) = (("BGM/song/pdu_song", 1.1f), ("BGM/song/Title_song", .8f));
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            use {Plays.File("survival/00-season.play")}
            {SecondGroup}
            set year_1 5
            set ContractYear0 4
            set ContractYear1 5
            set pdu_month_int 1
            start
            enter
            put Event_controller.NowEvent yes
            set month_0 12
            call MonthEnd.TurnCalendar
            wait {(endsBeforeTheShow ? 3 : 0)}
            """
        );
        if (endsBeforeTheShow)
            Assert.Equal(endingMusic, Music);

        Follow("call MonthEnd.OpenShowNews");
        if (endsBeforeTheShow)
            Follow(SayFarewell);
        Follow("wait 4\nexpect shown ENDING(Clone)");
        Assert.Equal(showMusic, Music);

        Follow("tap Btn_ResetPdu\ntap Quit_Ok_btn\nexpect shown ENDING(Clone)");
        Assert.Equal(endingMusic, Music);
    }

    [Fact]
    public void The_next_group_plans_a_month_of_its_own_whatever_had_begun()
    {
        OpenInTheLastMoment(
            """
            tap schedulebtnbtn
            put schedule_controll.choice_N[0] 1
            put schedule_controll.choice_N[1] 1
            put schedule_controll.choice_N[2] 1
            put schedule_controll.choice_N[3] 1
            call schedule_controll.btn_go
            """
        );
        Wait(5);
        Follow(SayFarewell);

        Assert.Empty(Panels.All);
        Follow(
            """
            tap schedulebtnbtn
            expect field schedule_controll.what_week_int 0
            expect field schedule_controll.choice_N[0] 0
            expect field schedule_controll.IDolNumberslist[0] 7
            """
        );
        NoErrors();
    }

    [Fact]
    public void An_album_that_was_being_settled_is_paid_for_before_its_group_goes()
    {
        OpenInTheLastMoment(
            """
            tap btn_sale_end
            expect shown PRODU_RESULT(Clone)
            """,
            $"use {Plays.File("album/00-sold.play")}\nset pre_record_sales_text_string \"100000\""
        );
        Follow(SayFarewell);

        Assert.Empty(Panels.All);
        Follow(
            """
            expect store CompanyHistory_st ".\n2,7:Nova/5=8\n2,7:Nova <Dream>[CUTE,COOL]=4\n2,7:Nova=3"
            expect store all_RS_10man0 0
            expect store ProducingNow 0
            expect store living_text "610004000"
            """
        );
        NoErrors();
    }

    /// <summary>The contract's end keeps the stories of the last month waiting.</summary>
    [Fact]
    public void The_next_groups_month_tells_no_story_of_a_former_member()
    {
        OpenInTheLastMoment("put Event_controller.Radio_event 1\nput Event_controller.RadioIdol 20");
        Follow(SayFarewell);
        Follow(
            """
            draws Event_controller 0
            call Event_controller.TrySceneStories
            expect hidden EVENT(Clone)
            expect field Event_controller.Radio_event 0
            """
        );
    }

    /// <summary>Half a second passes between the last month and the contract's end.</summary>
    [Theory]
    [InlineData("tap IdolGroup/1")]
    [InlineData("call manage_company.Expulsion")]
    public void The_contract_of_another_group_does_not_end_instead(string lines)
    {
        OpenInTheLastMoment($"call Main_controll.open_manage\ntap btn_group\n{lines}");
        Wait(1);

        Follow("expect hidden ENDING(Clone)\nexpect text INFO/GroupName_t Comet");
    }

    [Fact]
    public void The_group_page_shows_the_new_contract()
    {
        OpenInTheLastMoment("call Main_controll.open_manage\ntap btn_group");
        Follow(
            """
            await "ENDING(Clone)"
            call ENDING.btn_OpenEnding
            call ENDING.Btn_GetReward
            call ENDING.ExitGetgem_btn
            call ENDING.Not_Disband
            tap "NOTIFICATION(Clone)/ExitBtn"
            expect field manage_company.remainYear 4
            expect text "IdolGroup/0/IdolTitle_t" "<Stuck in Your Head>"
            """
        );
    }
}
