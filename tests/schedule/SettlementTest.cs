namespace Lumora.Tests;

/// <summary>The month's report, and what closing it changes.</summary>
public class SettlementTest : MonthTest
{
    [Fact]
    public void Fans_are_counted_exactly_and_stop_at_the_top()
    {
        OpenPlanner();
        new Character(20).Fans = 1_000_000_000_000;
        new Character(31).Fans = Stored.Most - 1;
        bad_controll.fan_N = 7;
        Settle();
        Assert.Equal(1_000_000_000_007, new Character(20).Fans);
        Assert.Equal(Stored.Most, new Character(31).Fans);
    }

    [Fact]
    public void A_month_is_settled_once_and_its_plays_are_remembered()
    {
        StartMonth(2, 2, 20, 4);
        income_controll.income_long = 1_000_000;
        sche_result_controll.sche_member_N = 0;
        Store.Set("TQ_1_schedule_pt", 9f);
        Dice.Script(nameof(sche_result_controll), [9, 99]);
        Player.Open("Prefab/SCHE_RESULT");

        var report = Scene.Get<sche_result_controll>()!;
        Scene.Run(report.btn_exit);
        Scene.Run(report.btn_exit);
        Player.Quit();
        Play.Start().Enter();

        Assert.Equal((900_000, 2, 1), (Money_controll.living, Group.First.Month, Store.Int("Quest_Tq")));
        Assert.Equal((2, 1), (schedule_controll.sche_exp[2], schedule_controll.sche_exp[20]));
    }

    [Fact]
    public void A_month_is_booked_to_its_end_although_one_step_fails()
    {
        StartMonth(2, 2, 2, 2);
        income_controll.income_long = 1_000_000;
        sche_result_controll.sche_member_N = 0;
        Player.Open("Prefab/SCHE_RESULT");
        schedule_controll.Idol_HP = null!; // so the members cannot be written

        Player.Tap("btn_exitscheresult").Wait(1);

        Assert.Contains(Lines, l => l.StartsWith("ERROR [sche_result_controll] WriteMembers"));
        Assert.Null(Scene.Find("SCHE_RESULT(Clone)"));
        Assert.Equal((900_000, 2), (Money_controll.living, Group.First.Month));
    }

    [Fact]
    public void A_game_that_was_closed_in_a_month_plans_it_again()
    {
        StartMonth(2, 2, 2, 2);
        var card = Job.Of(schedule_controll.sche_month_G[0])!;
        var pay = MoneyWords.InFull(card.Pay);
        Player.Wait(3).Open("Prefab/SCHE_NOTIFI").Wait(5).Quit();

        Player = Play.Start().Enter();
        OpenPlanner();
        Assert.All(Week.All, week => Assert.True(week.IsFree));
        Assert.Equal(pay, TextOf("G_1/profit_text"));
        Assert.Equal((0, 1, 100), (Money_controll.living, Group.First.Month, new Character(20).HP));
        NoErrors();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_trophy_reaches_the_shelf_once_also_when_the_game_is_closed_at_the_report(bool isClosed)
    {
        const string trophy = "1/5/trophy_4/2/12/Nova";
        OpenPlanner();
        sche_result_controll.PrizeInfo.Add(trophy);
        Player.Open("schedule/prefab/AWARD_NOTIFI");
        Dice.Script(nameof(sche_result_controll), [9, 99]);
        Follow("call award_notifi_controll.btn_go3");
        if (isClosed)
        {
            Player.Quit();
            Dice.Forget();
            Player = Play.Start().Enter();
        }
        else
            Player.Tap("btn_exitscheresult");

        Player.Open("Prefab/SCHE_RESULT");
        Follow("call sche_result_controll.btn_exit");
        Assert.Equal((1, trophy), (Store.Int("NumofTrophy"), Store.Text("TrophyInfo0")));
    }

    [Fact]
    public void A_month_turns_the_year_before_the_birthdays_and_a_concert_after_them()
    {
        var idol = new Character(20);
        var age = idol.Age;
        Store.Set("Me_Idol_birthday_20", "1/9");
        Group.First.Month = 12;
        Scene.Run(MonthEnd.TurnCalendarAfterConcert);
        Assert.Equal((1, 1, age), (Group.First.Month, Group.First.Year, idol.Age));

        Group.First.Month = 12;
        Scene.Run(MonthEnd.TurnCalendar);
        Assert.Equal((1, 2, age + 1), (Group.First.Month, Group.First.Year, idol.Age));
    }

    [Fact]
    public void The_cards_of_a_month_outlive_a_concert_and_go_with_the_month_of_work()
    {
        OpenPlanner();
        Player.Back();
        Scene.Run(MonthEnd.TurnCalendarAfterConcert);
        Assert.Equal(1, Store.Int("Sche_Made_0"));

        Scene.Run(MonthEnd.ClearOffer);
        Assert.Equal(0, Store.Int("Sche_Made_0"));
        Assert.All(Jobs.All, job => Assert.Equal(0, job.Pay));
    }

    [Theory]
    [InlineData(34, 70_000)]
    [InlineData(2, 0)]
    public void The_awards_pay_only_their_own_card_and_the_played_one_is_counted(int lastJob, long income)
    {
        Group.First.Month = 12;
        StartMonth(3, 3, 3, lastJob);
        schedule_controll.save_week_money[3] = 70_000;
        Week.Begin(4);
        Follow(
            """
            call schedule_controll_2.pre_award
            tap "go_btn1"
            set award_check 2
            call schedule_controll_2.pre_award
            tap "go_btn2_5"
            draws sche_result_controll 9 99
            tap "go_btn3"
            tap "btn_exitscheresult"
            """
        );
        Assert.Equal(income, income_controll.income_long);
        Assert.Equal(1, Store.Int($"sche_exp[{lastJob}]"));
    }

    [Fact]
    public void Declining_the_awards_leads_to_the_report_and_a_prize_that_goes_early_still_pays()
    {
        Group.First.Month = 12;
        StartMonth(3, 3, 3, 3);
        talk_box_talk_controll.Prize_N = 5;
        Player.Open("Prefab/award_get_gem");
        Scene.Run(Scene.Find("award_get_gem(Clone)")!.Remove);
        Follow(
            """
            set rank_award_int 3
            call schedule_controll_2.pre_award
            tap "dontgo"
            tap "Button_1"
            wait 8
            expect shown "SCHE_RESULT(Clone)"
            expect hidden "SCHEDULE(Clone)"
            expect store award_check 0
            expect store rank_award_int 3
            expect store x_mas_point 10
            """
        );
    }

    [Fact]
    public void Two_equal_gifts_are_listed_once_and_a_name_is_never_a_pattern()
    {
        Group.First.Name = "{1}[5]";
        Follow(
            """
            set AllFanAverage_0 "100000000"
            draws sche_result_controll 0 0
            draws gift_pref 6 0 6 0
            open "Prefab/SCHE_RESULT"
            expect store sup_pt_1 2
            expect store NumofSupport 1
            expect store SupportID0 "sup_pt_1"

            draws gift_pref 24 0
            call sche_result_controll.fan_gift
            expect text "fan_talk_Text" "{1}[5]'s Front Row Society sent a coffee truck to {1}[5]!"
            expect field gift_pref.fan_plus_gift 1

            draws gift_pref 24 3                     # the fan club, which has no name yet
            call sche_result_controll.fan_gift
            expect text "fanclub_name[3]" "Fan Club"
            expect text "fan_talk_Text[3]" "{1}[5]'s Fan Club sent a coffee truck to {1}[5]!"
            """
        );
    }

    [Theory]
    [InlineData(20, 81)]
    [InlineData(34, 81)] // hosting the awards
    [InlineData(2, 0)]
    public void A_solo_jubilee_is_told_only_of_who_played_alone_in_this_month(int job, int story)
    {
        Group.First.Month = 3;
        new Character(Trio[1]).SoloVarietyShows = 100;
        StartMonth(2, 2, 2, job);
        Dice.Script(nameof(Event_controller), [299]);
        Settle();
        Assert.Equal(story, Event.Event_N);
    }
}
