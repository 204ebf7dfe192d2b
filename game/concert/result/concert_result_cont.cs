namespace Lumora;

/// <summary>The result of a concert. It opens the next hall at once, but pays only when it is closed.</summary>
public partial class concert_result_cont : Component, IOutlastsTutorial
{
    /// <summary>No cheer greets a profit of this size.</summary>
    const long BeyondCheers = 10_000_000_000_000_000;

    const string TotalRow = "487";
    const string AudienceRow = "769";

    Node exp_T,
        love_gem_T,
        total_spec_T,
        total_spec_Text,
        income_T,
        spending_T,
        total_profit_T,
        goods_T,
        settle_T,
        light_stick,
        new_record,
        buff_img_1,
        buff_img_2,
        congratulations,
        sold_out;

    /// <summary>Those in the picture, the one in the middle first.</summary>
    Node[] singer = [];

    /// <summary>What the concert has cost, what the idols get or pay, and what is left.</summary>
    long spending_long,
        settle_long,
        total_profit_ong;

    /// <summary>The last hall that is open; 0 before any has been sold out.</summary>
    public static int all_sell_check
    {
        get => Store.Int("all_sell_check");
        set => Store.Set("all_sell_check", value);
    }

    static bool HasExpBoost => shop_controll.BUFF_EXP == 1;
    static bool HasProfitBoost => shop_controll.BUFF_PROFIT == 1;

    static long lncome_long => concert_controll.concert_income;
    static long new_total_profit => StoredConcert.BestProfit;

    bool IsRecord => total_profit_ong > new_total_profit;

    bool IOutlastsTutorial.IsUnderWay => true;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, exit, holds: true);
        Scene.Find<talk_box_controll>("talk_box")?.start_4();
        Load();
        long_controll();
        change_lang();
        ShowSingers();
        new_record.Active = IsRecord;
    }

    void Load()
    {
        concert_controll.avenu_check = StoredConcert.Venue;
        concert_controll.concert_exp = StoredConcert.Exp;
        concert_controll.concert_love_gem = StoredConcert.LoveGems;
        concert_controll.spec_real_int = StoredConcert.Seats;
        sell_motion_concert.concert_sell_profit = Stored.Parse(concert_controll.goods_profit);
        spending_long = StoredConcert.Budget;
    }

    public void change_lang() => total_spec_Text.Text = $"{Texts.Get(TotalRow)} {Texts.Get(AudienceRow)}";

    void ShowSingers()
    {
        var center = Group.Current.Center;
        var order = Concert.Singers.OrderByDescending(one => one == center).ThenByDescending(one => one.RoundedFans);
        congratulations.Active = total_profit_ong >= 0;
        GroupPhoto.Take(singer, [.. order], congratulations.Active);
        GroupStick.ShowReadyMade(light_stick);
        sold_out.Active = concert_controll.IsHallFull;
    }

    // ---------------------------------------------------------------- the bill

    public void long_controll()
    {
        var bill = new Settlement(
            Tickets: lncome_long,
            Goods: sell_motion_concert.concert_sell_profit,
            Rent: spending_long,
            Split.Current,
            HasProfitBoost
        );
        settle_long = Math.Abs(bill.IdolsShare);
        total_profit_ong = bill.Profit;

        ShowGifts();
        ShowBill(bill);
        money_text();
        avenu_check();
    }

    void ShowGifts()
    {
        var factor = HasExpBoost ? 1 + Settlement.Boost : 1;
        exp_T.Text = $"{concert_controll.concert_exp * factor:n0}";
        buff_img_1.Active = HasExpBoost;
        love_gem_T.Text = $"{concert_controll.concert_love_gem:n0}";
    }

    void ShowBill(Settlement bill)
    {
        total_spec_T.Text = $"{concert_controll.SpectatorsInWords} / {concert_controll.spec_real_int:n0}";
        income_T.Text = MoneyWords.InFull(bill.Tickets);
        goods_T.Text = MoneyWords.InFull(bill.Goods);
        spending_T.Text = "-" + MoneyWords.InFull(bill.Rent);
        buff_img_2.Active = HasProfitBoost;
        if (bill.Split.Ratio == Split.Whole)
            return;

        var idolsPay = bill.Split.Ratio == Split.Greediest;
        settle_T.Text = (idolsPay ? "+" : "-") + MoneyWords.InFull(settle_long);
        settle_T.TextColour = Styles.Colour(idolsPay ? "good" : "bad");
    }

    public void money_text()
    {
        total_profit_T.Count(0, total_profit_ong, MoneyWords.ConcertProfit);
        if (total_profit_ong < 0)
            total_profit_T.TextColour = Styles.Colour("red");

        if (!MoneyWords.ByTenThousands)
            return;

        if (total_profit_ong < 0)
            audio_controll.fail();
        else if (total_profit_ong < BeyondCheers)
            audio_controll.yeah();
    }

    /// <summary>A full house opens the next hall, and in space it earns outfits, every time.</summary>
    public void avenu_check()
    {
        var venue = concert_controll.avenu_check;
        if (venue is < 1 or > Venue.Galaxy || !concert_controll.IsHallFull)
            return;

        var isFurthest = all_sell_check <= venue;
        if (isFurthest)
            all_sell_check = Math.Min(venue + 1, Venue.Galaxy);

        if (!Venue.IsInSpace(venue))
            return;

        if (isFurthest)
            concert_Q.MarkSoldOut(venue);

        Reward(venue);
        audio_controll.yeah();
    }
}
