namespace Lumora.Tests;

public class ConcertTest : GameTest
{
    const long Billion = 1_000_000_000;
    const long Trillion = 1_000 * Billion;

    static void Do(string lines) => Assert.Empty(Play.Follow(lines));

    static string Use(string play) => $"use {Plays.File($"concert/{play}.play")}";

    /// <summary>Nova on the main screen before its first concert.</summary>
    static void Enter(string keys = "") => Do($"{Use("00-ready")}\n{Use("00-concert")}\n{keys}\nstart\nenter");

    static void Plan() => Do(Use("00-plan"));

    static void Sell() => Do($"{Use("00-sale")}\nwait 20");

    static void Show() => Do("tap \"concert_start_btn\"\nwait 70");

    /// <summary>Few fans and many, plain and dressed up: whoever follows the line at the top earns something.</summary>
    [Theory]
    [InlineData(3_000, 12, 1)]
    [InlineData(12_000, 0, 2)]
    [InlineData(40_000, 30, 4)]
    [InlineData(600_000, 2, 6)]
    public void An_advised_concert_pays(long fans, long style, int openHalls)
    {
        Enter($"set all_sell_check {openHalls}\nset living_text \"900000000000\"");
        foreach (var singer in Group.Current.Members)
        {
            singer.Fans = fans;
            (singer.HP, singer.MaxHP) = (100, 100);
            foreach (var concept in Stat.Concepts)
                singer[concept] = style;
        }

        var advised = Advice.All.Where(advice => advice.Row is "hall" or "hall_pays").Select(advice => advice.About());
        var name = advised.OfType<string[]>().Single()[0];
        var hall = Venue.Halls.Single(hall => hall.Title == name).Number;
        var money = Money_controll.living;
        Do($"tap \"concertbtnbtn\"\ncall Concert.AllBtn\ncall concert_controll.btn_{hall}");
        Sell();
        Show();
        Do("call concert_result_cont.exit");
        Assert.True(Money_controll.living > money, $"hall {hall}: {Money_controll.living - money:n0}");
    }

    [Fact]
    public void Who_dresses_as_the_fans_wish_during_the_sale_draws_more_of_them()
    {
        Enter();
        Plan();
        Do(Use("00-sale"));
        var before = concert_controll.WishedStyle;
        var wished = Stat.Concepts.Single(concept => Album.NameOf(concept) == concert_sell.main_string);
        var dress = Catalogue.Clo.Items.First(item => item.Gender == "f" && item[wished] > 9);
        ItemGrant.Give(Catalogue.Clo, dress.Number, "f");

        Do("call Main_controll.open_inventory");
        var wardrobe = Scene.Get<Inventory>()!;
        wardrobe.CloBtn();
        wardrobe.OpenPicker(dress);
        foreach (var card in wardrobe.InvenIdols)
            card.SelectIdol();

        wardrobe.OKBtn();
        Assert.True(concert_controll.WishedStyle > before);
    }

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
    [InlineData("2", Billion, "1BG", "1BG", "1B", "1B")]
    [InlineData("2", Trillion, "1TG", "1,000BG", "1T", "1T")]
    [InlineData("2", 70_000 * Trillion, "70QG", "70QG", "70Q", "70Q")]
    [InlineData("1", 70_000 * Trillion, "7경원", "7경원", "7경", "7경")]
    public void Each_label_tells_great_sums_in_its_own_way(
        string language,
        long sum,
        string rent,
        string budget,
        string income,
        string profit
    )
    {
        Enter($"set lang_int \"{language}\"");

        Assert.Equal(
            [rent, budget, income, profit],
            [ConcertWords.Rent(sum), ConcertWords.Budget(sum), ConcertWords.Income(sum), ConcertWords.Profit(sum)]
        );
    }

    [Fact]
    public void A_loss_of_billions_is_told()
    {
        Enter();

        Assert.Equal("-12B 500MG", ConcertWords.Profit(-12_500_000_000));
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

    static Advice CalledOff => Advice.All.Single(advice => advice.Row == "called_off");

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
        Assert.Equal(steps > 1, CalledOff.Say() != null);
        foreach (var step in way)
            step();

        Assert.Null(CalledOff.Say());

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
}
