using System.Numerics;

namespace Lumora;

/// <summary>What the bar shows, and how it is folded and raised.</summary>
public partial class album_sell_controll : IMakesWay, ISpeaks
{
    const int OutOfChartRow = 485;
    const string NoRank = "-";

    const float NoticeDelay = 1;
    const float NoticeSeconds = 1.5f;
    const float BuffCheckSeconds = 3;
    const float ArrowSeconds = .5f;

    static readonly Vector2 s_folded = new(0, -1472);
    static readonly Vector2 s_raised = new(0, -458);

    /// <summary>
    /// What tells the phases apart: the rows of their names and notices, and the colour of the arrows.
    /// </summary>
    sealed record PhaseLook(string Name, string? Notice, string? Arrows);

    static readonly Dictionary<SalePhase, PhaseLook> s_looks = new()
    {
        [SalePhase.PreOrder] = new(Name: "467", Notice: "468", Arrows: "coral"),
        [SalePhase.Selling] = new(Name: "464", Notice: "470", Arrows: "mint"),
        [SalePhase.Over] = new(Name: "466", Notice: null, Arrows: null),
    };

    SaleBar bar;
    Node panel,
        notice_sell,
        btn_sale_GO,
        btn_sale_end,
        btn_to_finish_ads,
        btn_to_finish_time;
    Node sale_ing_text,
        selling_text,
        sell_notice_text,
        album_ranking_text_T,
        Music_sales_text_T,
        record_sales_text_T,
        yotube_view_text_T,
        total_profit_T;
    Node pre_RS_img;

    /// <summary>One for each week.</summary>
    Node[] RS_img = [],
        MS_img = [],
        YV_img = [],
        Rank_attack = [];

    /// <summary>The one that raises the bar, and the one that folds it.</summary>
    Node[] btn_up_down = [];
    Node[] arrow = [];

    static PhaseLook? Look => s_looks.GetValueOrDefault(AlbumSale.Phase);

    void SetUpBar()
    {
        btn_sale_GO.Active = false;
        btn_sale_end.Active = false;

        // It floats over the upper edge, where the bar cuts off its street, and hides none of the figures.
        notice_sell.MoveTo(bar.Node);
        notice_sell.Active = false;

        // A new player is to see the fans line up.
        SetRaised(Tutorial_controll.Runs);
        text_check();
        rank_attack_text();
        ing_controll();
    }

    // ---------------------------------------------------------------- clock and figures

    /// <summary>Once a tick: gives a week that begins its rank, and shows how things stand.</summary>
    public void change_lang()
    {
        var weekBegins = AlbumSale.Phase == SalePhase.Selling && test_time_2 > 0 && test_time_2 % WeekTicks == 0;
        if (weekBegins && AlbumSale.Rank(Week) == 0)
        {
            Rank_controll();
            save_point();
            ShowRank(Week, outOfChart: "OUT");
        }

        AddUp();
        T_total_profit = Profit();
        ShowClock();
        ShowProgress();
        ShowTotals();
    }

    void ISpeaks.change_lang()
    {
        text_check();
        rank_attack_text();
        ShowTotals();
    }

    /// <summary>The minute of pre-orders is counted in seconds alone, from "00:60".</summary>
    void ShowClock() =>
        sale_ing_text.Text =
            AlbumSale.Phase == SalePhase.PreOrder ? $"00:{test_time:00}" : ClockText.Minutes(test_time_2);

    void ShowProgress()
    {
        pre_RS_img.Fill = Share(pre_record_sales_text_long, SalesGrade.FullRecords);
        for (var week = 0; week < AlbumSale.Weeks; week++)
        {
            RS_img[week].Fill = Share(Records[week], SalesGrade.FullRecords);
            MS_img[week].Fill = Share(Streams[week], Selling.FullStreams);
            YV_img[week].Fill = Share(Views[week], Selling.FullViews);
        }
    }

    static float Share(long count, float full) => Math.Clamp(count / full, 0, 1);

    void ShowTotals()
    {
        record_sales_text_T.Text = Joins.Count((long)all_RS, Joins.CopiesRow);
        Music_sales_text_T.Text = Joins.Count((long)all_MS, Joins.TimesRow);
        yotube_view_text_T.Text = Joins.Count((long)all_YV, Joins.TimesRow);
        money_text();
    }

    public void money_text() => total_profit_T.Text = MoneyWords.Price(T_total_profit);

    /// <summary>The ranks so far. The latest of them is the current one.</summary>
    public void rank_attack_text()
    {
        album_ranking_text_T.Text = NoRank;
        for (var week = 0; week < AlbumSale.Weeks; week++)
        {
            Rank_attack[week].Text = NoRank;
            if (AlbumSale.Rank(week) != 0)
                ShowRank(week, outOfChart: text_controll.data[OutOfChartRow]);
        }
    }

    void ShowRank(int week, string outOfChart)
    {
        var rank = AlbumSale.Rank(week);
        Rank_attack[week].Text = rank > Chart.LastPlace ? outOfChart : Joins.Place(rank);
        album_ranking_text_T.Text = Rank_attack[week].Text;
    }

    // ---------------------------------------------------------------- captions, notice and arrows

    public void text_check()
    {
        if (Look is { } look)
        {
            selling_text.Row = look.Name;
            sell_notice_text.Row = look.Notice ?? sell_notice_text.Row;
        }

        Cancel(buff_check);
        buff_check();
        Every(BuffCheckSeconds, buff_check);
    }

    public void buff_check()
    {
        btn_to_finish_ads.Active = false;
        btn_to_finish_time.Active = HasSpeedBuff;
    }

    void ShowNoticeSoon() => After(NoticeDelay, notice_setting);

    public void notice_setting()
    {
        notice_sell.Active = AlbumSale.Phase != SalePhase.Over;
        After(NoticeSeconds, notice_settign_2);
    }

    public void notice_settign_2() => notice_sell.Active = false;

    public void ing_controll() => ShowArrows(arrow.Length, then: ing_controll_1);

    public void ing_controll_1() => ShowArrows(0, then: ing_controll_2);

    public void ing_controll_2() => ShowArrows(1, then: ing_controll_3);

    public void ing_controll_3() => ShowArrows(2, then: ing_controll);

    void ShowArrows(int count, Action then)
    {
        var colour = Look?.Arrows;
        for (var i = 0; i < arrow.Length; i++)
        {
            arrow[i].Active = colour != null && i < count;
            arrow[i].Tint = Styles.Colour(colour ?? "white");
        }

        After(ArrowSeconds, then);
    }

    // ---------------------------------------------------------------- folding and raising

    /// <summary>Folds the bar, but not while the tutorial runs.</summary>
    public void btn_1()
    {
        Scene.Find<concert_sell>("Concert_sell(Clone)")?.btn_1();
        SaleBar.Click();
        if (!Tutorial_controll.Runs)
            SetRaised(false);
    }

    /// <summary>Raises the bar.</summary>
    public void btn_2()
    {
        SaleBar.Click();
        if (!Tutorial_controll.Allows(GuideStep.FoldSale))
            return;

        Tutorial_controll.Advance();
        SetRaised(true);
    }

    /// <summary>Whoever opens a panel is past the bar, and so is the tutorial.</summary>
    public void MakeWay()
    {
        SetRaised(false);
        if (Tutorial_controll.AtStep(GuideStep.FoldSale))
            Tutorial_controll.Advance();
    }

    void SetRaised(bool raised)
    {
        btn_up_down[0].Active = !raised;
        btn_up_down[1].Active = raised;
        panel.At = raised ? s_raised : s_folded;
        sell_people_ing.At = raised ? Vector2.Zero : s_streetAtRest;
        bar.IsOpen = raised;
        SaleBar.Stack();
    }
}
