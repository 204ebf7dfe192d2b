namespace Lumora.Tests;

public class ConcertTest : GameTest
{
    static void Do(string lines) => Assert.Empty(Play.Follow(lines));

    static string Use(string play) => $"use {Plays.File($"concert/{play}.play")}";

    /// <summary>Nova on the main screen before its first concert.</summary>
    static void Enter(string keys = "") => Do($"{Use("00-ready")}\n{Use("00-concert")}\n{keys}\nstart\nenter");

    static void Plan() => Do(Use("00-plan"));

    static void Sell() => Do($"{Use("00-sale")}\nwait 20");

    static void Show() => Do("tap \"concert_start_btn\"\nwait 70");

    [Theory]
    [InlineData(0, false, -100)]
    [InlineData(0, true, -130)]
    [InlineData(5, false, 400)]
    [InlineData(5, true, 520)]
    [InlineData(10, false, 900)]
    [InlineData(11, false, 1_000)]
    public void The_split_and_the_boost_decide_the_profit(int ratio, bool hasBoost, long profit)
    {
        concert_controll.idol_ratio = ratio;

        Assert.Equal(profit, new Settlement(Tickets: 700, Goods: 300, Rent: 100, Split.Current, hasBoost).Profit);
    }

    [Theory]
    [InlineData(24_000, -4, .5f)]
    [InlineData(25_000, -4, 1)]
    [InlineData(27_000, 0, 1)]
    [InlineData(28_000, 0, -.5f)]
    public void Every_price_gets_a_verdict(int price, int luckyDraw, float verdict)
    {
        Enter();
        Plan();

        Do(
            $"""
            put concert_controll.ticket_price_int {price}
            draws concert_controll 5 {luckyDraw}
            call concert_controll.btn_next_go
            """
        );

        Assert.Equal(verdict, StoredConcert.PriceCode);
    }

    [Fact]
    public void The_greatest_stats_and_a_full_purse_overflow_nothing()
    {
        const string Most = "\"900000000000000000\"";
        string[] stats = ["cool", "cute", "pretty", "sexy", "fan"];
        var keys = stats.SelectMany(stat => new[] { $"set Char_N_20_{stat} {Most}", $"set Char_N_31_{stat} {Most}" });
        Enter($"{string.Join('\n', keys)}\nset living_text \"7999999999999999999\"\nset Topic_24 1");
        Plan();
        Sell();
        Assert.Equal(int.MaxValue, concert_sell.Total(concert_sell.main_string));

        Show();
        Do("back");

        Assert.Equal(8_000_000_000_000_000_000, Money_controll.living);
        NoErrors();
    }

    [Fact]
    public void Stored_texts_that_are_no_numbers_stop_no_concert()
    {
        Enter(
            """
            set Char_N_20_fan "many"
            set Char_N_31_cool "very"
            set spec_real_string "?"
            set new_total_profit_string "lots"
            set CenterN_0 "nobody"
            set Leader_N0 "999"
            set ResultStick_ID_0 "../x"
            """
        );
        Plan();
        Do("call concert_controll.btn_ratio_mi");
        Sell();
        Show();

        Assert.Equal("CONCERT_RESULT(Clone)", Panels.TopName);
        Do("back\nexpect store month_0 4\nexpect shown \"CONCERT_RATIO(Clone)\"");
        NoErrors();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_concert_that_the_game_is_closed_in_costs_nothing_and_the_next_one_goes_its_way(int steps)
    {
        Enter("set Topic_24 1");
        Action[] way = [Plan, Sell, Show];
        foreach (var step in way.Take(steps))
            step();

        Do("quit\nstart\nenter\nexpect store living_text \"40000000\"\nexpect store month_0 3");
        foreach (var step in way)
            step();

        Do("back\nexpect store month_0 4\nexpect store ConcertTimes_0 1\nexpect shown \"concert_img\"");
        NoErrors();
    }

    [Fact]
    public void A_result_that_is_closed_twice_in_one_frame_pays_once()
    {
        Enter();
        Plan();
        Sell();
        Show();
        var result = Scene.Get<concert_result_cont>()!;

        result.exit();
        var paid = Money_controll.living;
        result.exit();

        Assert.Equal(paid, Money_controll.living);
        Do("expect store month_0 4");
    }

    [Fact]
    public void An_uneven_split_hurts_after_the_reward_of_a_full_house_too()
    {
        Do(
            $"""
            {Use("00-ten")}
            set Me_Idol_Passion_20 90f
            start
            enter
            tap "concertbtnbtn"
            tap "AllSelectBtn"
            call concert_controll.btn_13
            put concert_controll.idol_ratio 8
            call concert_controll.btn_next_go
            call concert_notifi_2._go
            call concert_notifi.go_1
            call concert_notifi.go_2
            wait 20
            """
        );
        Show();

        Do(
            """
            call concert_result_cont.Btn_Exit_ClearRewardWineow
            call concert_result_cont.exit
            expect store Me_Idol_Passion_20 60f
            call CONCERT_RATIO.Exit_Btn
            expect store member_N 0
            """
        );
    }

    [Fact]
    public void Who_is_in_a_lesson_does_not_walk_about_after_a_concert()
    {
        Enter("set PracTrain_time 500f");
        Do("tap \"Me_Idol_AI_/0/20\"\ntap \"Prac_Btn_0\"");
        Plan();
        Sell();
        Show();

        Do(
            """
            call concert_result_cont.exit
            expect shown "Me_Class_AI_Prac/0/20"
            expect hidden "Me_Idol_AI_/0/20"
            expect shown "Me_Idol_AI_/1/31"
            """
        );
    }

    [Fact]
    public void However_many_singers_say_thanks_all_are_heard_between_the_bar_and_the_faces()
    {
        Do(
            $"""
            {Use("00-ten")}
            set BUFF_EXP 1
            set BUFF_PROFIT 1
            start
            enter
            tap "concertbtnbtn"
            tap "AllSelectBtn"
            call concert_controll.btn_1
            """
        );
        Sell();
        Do($"tap \"concert_start_btn\"\nwait 58\ndraws idol_controll {string.Join(' ', new int[30])}\nwait 5");

        var bar = WordsInSight.BoxOf(Scene.Find("audience_bar")!);
        var singers = Scene.Root.Below<idol_controll>().Select(singer => singer.Node);
        var thanks = singers.Select(singer => singer.Find("talk_box")!).ToList();
        Assert.Equal(10, thanks.Count(bubble => bubble.Shown));

        var boxes = thanks.Select(WordsInSight.BoxOf).ToList();
        Assert.All(boxes, box => Assert.InRange(box.Top, bar.Bottom, float.MaxValue));
        Assert.All(boxes, box => Assert.DoesNotContain(WordsInSight.Faces(), box.Overlaps));
        Assert.Equal(boxes.Count, boxes.Distinct().Count());
    }
}
