using System.Numerics;

namespace Lumora;

/// <summary>The list of halls, and the budget that follows from the choice.</summary>
public partial class concert_controll
{
    /// <summary>The joint concert takes so many groups, and a way through the halls up to this one.</summary>
    const int GroupsForJoint = 3;
    const int ProgressForJoint = 11;

    const string BrazilFlag = "icon_124_12";
    const string IndonesiaFlag = "icon_124_7";

    static readonly Vector2 s_budgetArrow = new(881, 587);

    Node budget_price_text,
        brazil_indonesia_icon;
    Node[] venue_row = [],
        venue_title_text = [],
        concert_venue_price_text = [],
        venue_people_text = [],
        check_img = [],
        lock_img = [];

    /// <summary>What the concert costs, and the rent of the last hall that was picked.</summary>
    long budget_long,
        spec_long;

    public static long[] concert_ppl => [.. Venue.Halls.Select(hall => hall.Seats)];

    /// <summary>The budget that the last arrow has shown.</summary>
    long NowBubget;

    long NewBudget => budget_long;

    public void btn_1()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Venue))
            return;

        var venue = Offered(Venue.Of(1));
        Tutorial_controll.Advance();
        Book(venue);
    }

    /// <summary>The tutorial's concert costs nothing.</summary>
    static Venue Offered(Venue venue) => Tutorial_controll.Runs && venue.Number == 1 ? venue with { Rent = 0 } : venue;

    public void btn_2() => Choose(2);

    public void btn_3() => Choose(3);

    public void btn_4() => Choose(4);

    public void btn_5() => Choose(5);

    public void btn_6() => Choose(6);

    public void btn_7() => Choose(7);

    public void btn_8() => Choose(8);

    public void btn_9() => Choose(9);

    public void btn_10() => Choose(10);

    public void btn_11() => Choose(11);

    public void btn_12() => Choose(12);

    public void btn_13() => Choose(13);

    public void btn_14() => Choose(14);

    public void btn_15() => Choose(15);

    public void btn_16()
    {
        audio_controll.btn_1();
        Mark(Venue.Of(Venue.Joint));
        money_text_2();
    }

    void Choose(int number)
    {
        audio_controll.btn_1();
        Book(Venue.Of(number));
    }

    void Book(Venue venue)
    {
        Mark(venue);
        spec_long = venue.Rent;
        spec_real_int = venue.Seats;
        check_long_class();
    }

    void Mark(Venue venue)
    {
        foreach (var (i, row) in venue_row.Index())
        {
            row.On = Venue.All[i].Number == venue.Number;
            check_img[i].Sprite = TickBox.Picture(row.On);
        }

        avenu_check = venue.Number;
        StoredConcert.Venue = venue.Number;
        budget_long = venue.Rent;
    }

    public void check_long_class()
    {
        change_lang();
        var isTooDear = !Tutorial_controll.Runs && budget_long > Money_controll.living;
        budget_price_text.TextColour = Styles.Colour(isTooDear ? "red" : "black");
        CheckAbility();
    }

    /// <summary>Shows by an arrow which way the budget has gone.</summary>
    public void CheckAbility()
    {
        PlanArrows.CheckRank(NowBubget, NewBudget, s_budgetArrow);
        NowBubget = NewBudget;
    }

    /// <summary>
    /// A hall opens when the one before it has been sold out. The cover of a shut one takes the taps.
    /// </summary>
    void LockVenues()
    {
        var progress = concert_result_cont.all_sell_check;
        var mayJoin = progress >= ProgressForJoint && Group.Count >= GroupsForJoint;
        foreach (var (i, venue) in Venue.All.Index())
        {
            var isOpen = venue.Number == Venue.Joint ? mayJoin : venue.Number <= Math.Max(1, progress);
            lock_img[i].Active = !isOpen;
        }
    }

    /// <summary>The list begins where the way goes on: at the newest hall and the one after it.</summary>
    void ScrollToNewestHall() =>
        Scroll.Show(venue_row[Math.Clamp(concert_result_cont.all_sell_check, 0, Venue.All.Count - 1)]);

    // ---------------------------------------------------------------- labels

    void NameVenues()
    {
        foreach (var (i, venue) in Venue.All.Index())
            venue_title_text[i].Row = venue.TitleRow;

        var isInBrazil = Language.Current == Language.Portuguese;
        brazil_indonesia_icon.Sprite = isInBrazil ? BrazilFlag : IndonesiaFlag;
        if (isInBrazil)
            venue_title_text[Venue.Tropics - 1].Text = Venue.BrazilTitle;
    }

    public void money_text()
    {
        foreach (var (i, venue) in Venue.All.Index())
            concert_venue_price_text[i].Text = MoneyWords.Rent(Offered(venue).Rent);
    }

    public void money_text_2() => budget_price_text.Text = MoneyWords.Budget(budget_long);

    public void money_text_4()
    {
        foreach (var (i, seats) in concert_ppl.Index())
            venue_people_text[i].Text = Concert.People(seats);
    }
}
