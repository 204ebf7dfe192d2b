/*
 * Checks how the planner deals its job cards and books them into the four weeks of a month, for
 * the group of three that MonthTest sets up. Draws are scripted before the planner opens, because
 * opening it is what deals. The tests then act by taps or through the lines that Follow runs, and
 * read the planner's static arrays, the Store and the scene.
 */
using static Lumora.schedule_controll;

namespace Lumora.Tests;

/// <summary>Dealing and booking.</summary>
public class PlannerTest : MonthTest
{
    /// <summary>
    /// The places for the group and for solo jobs, divided by a bar; 0 is a place without a card.
    /// </summary>
    static string Offer => string.Join(' ', sche_month_G) + " | " + string.Join(' ', sche_month_S);

    static int CardCount => Planner!.Node.Below<JobCard>().Count();

    /// <summary>
    /// Each row gives the fans of every member, the month, the expected rank, the scripted draws
    /// and the expected offer. The second and third rows mark a border: 999 is still F and 1,000 is
    /// D.
    /// </summary>
    [Theory]
    [InlineData(-8, 3, "F", "1 2 4 0", "3 1 0 0 0 0 0 | 24 20 0 0")]
    [InlineData(999, 3, "F", "0 1 0 1", "2 3 0 0 0 0 0 | 20 21 0 0")]
    [InlineData(1_000, 3, "D", "0 1 3 0 4", "2 5 0 0 0 0 0 | 20 24 0 0")]
    [InlineData(30_000, 3, "C", "0 0 2 1 0 4", "2 4 9 8 0 0 0 | 20 28 0 0")]
    [InlineData(200_000, 3, "B", "0 0 0 1 3 0 0 5", "2 4 7 11 0 0 0 | 20 25 0 0")]
    [InlineData(3_000_000, 3, "A", "0 0 0 2 1 2 0 1 3", "2 4 7 10 14 13 0 | 20 26 33 0")]
    [InlineData(20_000_000, 12, "S", "0 0 0 0 0 1 0 0 0 0", "2 4 7 11 7 16 17 | 20 25 30 0")]
    [InlineData(200_000_000, 11, "SS", "0 0 0 0 0 0 2 0 0 0", "2 4 7 11 7 17 0 | 20 25 30 0")]
    [InlineData(30_000_000_000, 12, "P", "0 0 0 0 0 0 1 0 0 0", "2 4 7 11 7 17 19 | 20 25 30 34")]
    public void The_fans_decide_the_deal_and_the_same_cards_come_back(
        long fans,
        int month,
        string rank,
        string draws,
        string offer
    )
    {
        GiveFans(fans);
        Group.First.Month = month;
        Follow("draws schedule_controll " + draws);
        OpenPlanner();
        Assert.Equal((rank, offer), (GroupRank_str, Offer));

        // The texts are collected before the planner closes. The second opening gets no new draws,
        // so the same texts show that the deal was stored and not made again.
        var cards = Planner!.Node.Family().Where(node => node.IsLabel).Select(label => label.Text).ToList();
        Player.Back();
        OpenPlanner();
        Assert.Equal(cards, Planner!.Node.Family().Where(node => node.IsLabel).Select(label => label.Text));
        NoErrors();
    }

    [Fact]
    public void Every_card_books_its_own_job_and_pay()
    {
        GiveFans(0);
        OpenPlanner();
        foreach (var job in Jobs.All.Where(job => job != Jobs.GrandFestival))
        {
            Player.Open(job.Template);
            var card = Scene.Find(job.Card + "(Clone)")!;
            Scene.Run(card.Get<JobCard>()!.btn_choice);

            // The award host's job is booked into the last week; the others take the first free
            // one.
            var week = job == Jobs.AwardHost ? Week.Last : Week.All[0];
            Assert.Equal(job, week.Job);
            Assert.InRange(save_week_money[week.Slot], job.PaysWell ? 700_000 : 10_000, job.PaysWell ? 1e6 : 50_000);
            // The card and the booking are both cleared, so that the next job finds the first week
            // free again.
            card.Remove();
            Player.Tap("Button_undo");
        }
    }

    [Fact]
    public void What_was_taken_back_leaves_nothing_in_the_month()
    {
        GiveFans(10_000);
        // Three group jobs leave a week open, so going on brings a notice. One solo job fills the
        // month and adds 30; the second tap must add nothing. After the undo two solo jobs come
        // first, then two group jobs, so the weeks 0 and 1 hold no experience and 2 and 3 hold 3
        // each. The buff must be 2 × 30 = 60, where a leftover from the first try would make it
        // 90.
        Follow(
            """
            draws schedule_controll 0 0 0 0 1
            tap "schedulebtnbtn"
            tap "G_{1..3}/btn"
            tap "btn_go"
            expect shown "NOTIFICATION(Clone)"
            back
            tap "btn_solo"
            tap "sG_1/btn"
            tap "sG_2/btn"                           # the month is full
            expect field schedule_controll.total_fan_buff 30f

            tap "Button_undo"
            expect hidden "week_img_array1[0]"
            tap "sG_{1..2}/btn"
            tap "btn_group"
            tap "G_{1..2}/btn"
            tap "btn_go"
            expect field schedule_controll.total_fan_buff 60f
            expect store save_week_exp[{0..1}] 0f
            expect store save_week_exp[{2..3}] 3f
            expect shown "week_img_array1[{0..3}]"   # above the scene

            back
            expect shown "SCHEDULE(Clone)"
            expect hidden "GameQuit(Clone)"
            """
        );
    }

    [Fact]
    public void A_damaged_offer_shows_what_it_can_and_books_no_stranger()
    {
        GiveFans(100);
        // Makes 46 the member with the most fans, and the solo jobs are expected to fall to 46,
        // also in place of 77, who isn't in the group.
        new Character(46).Fans = 200;
        Follow(
            """
            set Sche_Made_0 1
            set sche_month_G[0]_0 8                  # no card of the first place
            set sche_month_G[1]_0 2
            set sche_month_G[2]_0 99
            set profit_N_wapp_0 "plenty"
            set sche_month_S[0]_0 20
            set sche_month_S[1]_0 21
            set Solo_Fan_meeting_Numbers_0 77        # has left
            tap "schedulebtnbtn"
            expect store Solo_WApp_Numbers_0 46
            expect store Solo_Fan_meeting_Numbers_0 46
            """
        );
        // Of the five places set, 8 and 99 show no card, which leaves group job 2 and the solo
        // jobs 20 and 21. The unreadable pay must still end as an amount above 0.
        Assert.Equal(3, CardCount);
        Assert.True(Jobs.LiveStream.Pay > 0);
    }

    [Fact]
    public void A_group_without_members_gets_no_planner()
    {
        Group.First.Members = [];
        // Opens the prefab directly, so the refusal has to come from the planner itself and not
        // from the button.
        Player.Open("Prefab/SCHEDULE");
        Assert.Null(Planner);
        NoErrors();
    }

    [Fact]
    public void No_van_makes_time_stand_still()
    {
        // The van and the buff shorten time together. buff_check has to run after both are stored,
        // and even then a duration of 1 must stay above 0.
        Store.Set("ven_speed", 80f);
        Store.Set("BUFF_SPEED", 1);
        buff_check();
        Assert.True(Hurried(1) > 0);
    }
}
