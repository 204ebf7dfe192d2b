using static Lumora.schedule_controll;

namespace Lumora.Tests;

/// <summary>What happens while a month runs: strength, pickups, figures and the notice between the weeks.</summary>
public class WeekTest : MonthTest
{
    /// <summary>A job that opens no scene, so that nothing but the test acts.</summary>
    const int NoScene = 99;

    [Fact]
    public void Thirty_percent_is_still_green_and_a_grey_head_is_fresh_for_the_next_performer()
    {
        StartMonth(NoScene, NoScene, NoScene, NoScene);
        Follow(
            """
            put schedule_controll.Idol_HP[{0..2}] 30f
            call schedule_controll.SetIdolThumnails
            expect picture "Idol_Thumnail_bar[0]" "ui/bar_mint"
            wait 1.1
            expect picture "Idol_Thumnail_bar[0]" "ui/bar_coral"
            wait 80
            """
        );
        Assert.NotEqual(Styles.Colour("white"), Play.Object("Idol_Thumnail_img[0]")!.Tint);

        Player.Open("Prefab/SCHE_NOTIFI").Wait(4.1f);
        Assert.Equal(2, what_week_int);
        Assert.Equal(Styles.Colour("white"), Play.Object("Idol_Thumnail_img[0]")!.Tint);
    }

    [Theory]
    [InlineData(0, "+1,501G")]
    [InlineData(9, "+1,001G")]
    public void The_banner_tells_what_the_week_has_earned(int lot, string told)
    {
        StartMonth(2, 2, 2, 2);
        save_week_money[0] = 1001;
        Follow(
            $"""
            draws {lot}
            call pre_w_app.paper_destory
            wait 2
            expect text "earned_t" "{told}"
            """
        );
    }

    [Fact]
    public void What_a_fan_beside_the_screen_throws_can_be_tapped()
    {
        StartMonth(NoScene, NoScene, NoScene, NoScene);
        var fan = Scene.Root.Add(new Node { At = new(1000, -300) });
        Scene.Run(() => Pickup.DropOver(Pickup.Heart, fan));

        Player.Wait(1).Tap("love(Clone)");
        Assert.Equal(1, love_controll.love_check);
    }

    [Fact]
    public void Pickups_pay_by_the_plays_of_the_job_and_a_bad_mood_costs_only_what_was_won()
    {
        GiveFans(500);
        StartMonth(NoScene, NoScene, NoScene, NoScene);
        Follow(
            """
            draws -20
            open "schedule/prefab/bad"
            expect shown "click_text"
            tap "bad(Clone)"
            expect text "Plus_fan(Clone)" "-20"
            expect field bad_controll.fan_N 0

            draws 10 2
            open "schedule/prefab/love"
            expect hidden "click_text"
            tap "love(Clone)"
            expect text "fan_p_m_N_text_P" "+10"
            expect text "Plus_money(Clone)" "+2,000G"

            draws -30
            open "schedule/prefab/bad"
            tap "bad(Clone)"
            expect text "fan_p_m_N_text_P" "-20"

            put schedule_controll.now_sche_int 4
            put schedule_controll.sche_exp[4] 301
            open "schedule/prefab/music"
            tap "music(Clone)"
            expect field love_controll.love_check 1
            expect field pre_Autograph_session.gift_sco 2
            """
        );
        Assert.InRange(income_controll.income_long, 10_002_000, 40_001_000);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    public void Only_the_buff_collects_what_nobody_taps_also_from_a_comment(int buff, int hearts)
    {
        Store.Set("BUFF_AUTO", buff);
        StartMonth(NoScene, NoScene, NoScene, NoScene);
        bad_controll.fan_N = 100;
        Follow(
            """
            draws love_wapp_controll 0 0
            open "schedule/prefab/chat"
            expect shown "chat(Clone)/love(Clone)"
            open "schedule/prefab/bad"
            wait 2.1
            expect hidden "love(Clone)"
            expect hidden "bad(Clone)"
            """
        );
        Assert.Equal(hearts, love_controll.love_check);
        Assert.True(bad_controll.fan_N >= 100);
    }

    [Theory]
    [InlineData("1", "정산 완료! 1,501원,\n팬 응원금은 0원이에요!\n2주 차 전에 간식 먹고 숨 좀 돌려요!")]
    [InlineData("2", "1,501G Payday!\nplus 0G from the fans!\nGreat work! Grab a snack and breathe.")]
    public void The_best_manager_reports_the_week_and_brings_all_materials(string language, string speech)
    {
        Store.Set("lang_int", language);
        Store.Set("manager_N", 9);
        StartMonth(NoScene, NoScene, NoScene, NoScene);
        save_week_money[0] = 1001;
        Follow(
            """
            call schedule_controll_2.earn_money_controll_great_suc
            draws sche_notifi_controll 50
            open "Prefab/SCHE_NOTIFI"
            tap "btn_week[0]"                        # too early
            expect store what_week_int 1
            """
        );
        Assert.Equal(speech, TextOf("talk2_text"));
        Follow(
            """
            wait 1.1
            tap "btn_week[0]"
            wait 5
            expect store what_week_int 2
            expect field income_controll.income_long 1501
            expect store iron_int 3
            expect store brick_int 3
            expect store apple_int 3
            """
        );
    }

    [Fact]
    public void The_cat_pays_once_and_the_bird_pays_although_it_has_flown_off() =>
        Follow(
            """
            set cat_love 99
            put GotoLiving.gift_int 1
            open "Prefab/SCHE_NOTIFI"
            call sche_notifi_controll.Go_To_living
            call sche_notifi_controll.Go_To_living
            expect store alone 1
            expect store Topic_39 1
            call NewTopic.ExitBtn
            back

            set cat_love 5
            put GotoLiving.gift_int 1
            open "Prefab/SCHE_NOTIFI"
            tap "btn_week[4]"
            expect store cat_love 6
            expect shown "SCHE_NOTIFI(Clone)"
            tap "btn_week[4]"
            expect store cat_love 6
            expect shown "SCHE_NOTIFI(Clone)"
            back

            put GotoLiving.gift_int 2
            open "Prefab/SCHE_NOTIFI"
            tap "btn_week[4]"
            call UnityAds_controller.GetReward
            expect store GoldenBirdPoint 1
            expect hidden "SCHE_NOTIFI(Clone)"
            expect field GotoLiving.gift_int 0
            """
        );

    [Theory]
    [InlineData(1, 10, "Character/Idols/Idol_Clo/fc_p_11_a")]
    [InlineData(4, 33, "Character/Trains/Train_clo/basic_c_a")]
    [InlineData(0, 10, null)]
    [InlineData(5, 10, null)]
    public void A_figure_wears_the_costume_of_its_week_and_none_outside_the_four(int week, int job, string? costume)
    {
        Array.Fill(choice_N, job);
        Week.Begin(week);
        var figure = Templates.Place("schedule/prefab/sche_idol_1", "Main_panel");
        figure.Name = "sche_idol_1/31";
        Player.Wait(.1f);

        var own = $"Character/Trains/Train_clo/{new Character(31).BaseClothes}_a";
        Assert.Equal(costume ?? own, figure.Find("Clo")!.Sprite);
        NoErrors();
    }
}
