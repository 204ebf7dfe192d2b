using System.Numerics;

namespace Lumora;

/// <summary>What an album sells, who buys it, and where that takes it in the chart.</summary>
public partial class album_sell_controll
{
    /// <summary>What the bar counts as profit. The bill at the end has prices of its own.</summary>
    const float ProfitOfStream = 2;
    const float ProfitOfRecord = 5000;
    const float ProfitOfView = 5;

    /// <summary>The sales factor of an album that turned out as usual.</summary>
    const int NoBonus = 1;

    const float GuidedBuyerSeconds = .3f;

    static readonly Vector2 s_streetAtRest = new(0, 1174);
    static readonly Vector2 s_buyerStart = new(1096, 461);

    /// <summary>The sales factor for each outcome of a production.</summary>
    static readonly Dictionary<float, int> s_factors = new()
    {
        [0] = NoBonus,
        [.5f] = 5,
        [-.5f] = -5,
        [.2f] = 2,
    };

    public static readonly WeeklyCount Records = new(AlbumSale.Records);
    public static readonly WeeklyCount Streams = new(AlbumSale.Streams);
    public static readonly WeeklyCount Views = new(AlbumSale.Views);

    public static long pre_record_sales_text_long;

    /// <summary>All records with the pre-orders, all streams and all views.</summary>
    public static float all_RS,
        all_MS,
        all_YV;

    /// <summary>The sales factor: every draw grows by itself divided by this.</summary>
    public static int pro_buff_int;

    /// <summary>The letter of the sales grade, once somebody has ordered or listened.</summary>
    public static string? AlbumRank;

    public long T_total_profit;

    /// <summary>Off its rest place while the street can be seen.</summary>
    Node sell_people_ing;
    Node Down_fan_f;

    static SalesGrade Selling => SalesGrade.Of(album_completion_controll.journal_long);

    /// <summary>What the outcome of the production adds to a draw, or takes away.</summary>
    public static long Bonus(long drawn) => pro_buff_int is 0 or NoBonus ? 0 : drawn / pro_buff_int;

    public static void AddRecords(long sold) => Records[Week] += sold;

    /// <summary>Brings back the figures as they were last stored.</summary>
    public static void LoadFigures()
    {
        pro_buff_int = s_factors.GetValueOrDefault(Album.FitBonus, pro_buff_int);
        pre_record_sales_text_long = AlbumSale.PreOrders;
        Records.Load();
        Streams.Load();
        Views.Load();
        AddUp();
    }

    /// <summary>The score decides what is drawn, and how much fills a bar.</summary>
    public void Rank_data() => album_completion_controll.journal_long = AlbumSale.JournalScore;

    static long Sold(DiceRange lots)
    {
        var drawn = lots.Roll();
        return drawn + Bonus(drawn);
    }

    static void AddUp()
    {
        all_RS = pre_record_sales_text_long + Records.Total;
        all_MS = Streams.Total;
        all_YV = Views.Total;
    }

    static long Profit() =>
        (long)(all_MS * ProfitOfStream) + (long)(all_RS * ProfitOfRecord) + (long)(all_YV * ProfitOfView);

    // ---------------------------------------------------------------- one tick

    public void music_source_sell()
    {
        AlbumRank = Selling.Letter;
        if (AlbumSale.Phase == SalePhase.Selling)
            Streams[Week] += Sold(Selling.Streams[Week]);
    }

    public void youtuboo_sell()
    {
        if (AlbumSale.Phase == SalePhase.Selling)
            Views[Week] += Sold(Selling.Views[Week]);
    }

    /// <summary>A week begins with its place in the chart, by what was sold before it.</summary>
    public void Rank_controll()
    {
        var before = Week == 0 ? pre_record_sales_text_long : Records[Week - 1];
        AlbumSale.SetRank(Week, Chart.DrawPlace(before));
        canvas_controll._info_check();
    }

    // ---------------------------------------------------------------- buyers

    /// <summary>They keep the pace at which the bar was opened.</summary>
    void LetBuyersCome()
    {
        if (Tutorial_controll.Runs)
            Every(GuidedBuyerSeconds, fan_spwan_upstair, first: SlowTick);
        else
            Every(HasSpeedBuff ? FastTick : SlowTick, fan_spwan_upstair);
    }

    /// <summary>Somebody may come: on foot while the street is seen, otherwise straight to the till.</summary>
    public void fan_spwan_upstair()
    {
        var isPreOrder = AlbumSale.Phase == SalePhase.PreOrder;
        var ticksLeft = isPreOrder ? test_time : test_time_2;
        if (ticksLeft == 0)
            return;

        var isStreetSeen = sell_people_ing.At != s_streetAtRest;
        sell_motion_controll_2.motion_set = isStreetSeen;
        var chance = isStreetSeen
            ? BuyerChance.OnTheStreet(album_completion_controll.journal_long)
            : BuyerChance.Unseen;
        if (!chance.Comes(pro_buff_int))
            return;

        if (isStreetSeen)
            fan_drop_2();
        else if (isPreOrder)
            get_pre_order();
        else
            get_pre_order_2();
    }

    public void get_pre_order()
    {
        AlbumRank = Selling.Letter;
        if (AlbumSale.Phase == SalePhase.PreOrder)
            pre_record_sales_text_long += Sold(Selling.PreOrders);
    }

    public void get_pre_order_2()
    {
        if (AlbumSale.Phase == SalePhase.Selling)
            AddRecords(Sold(Selling.Records[Week]));
    }

    public void fan_drop_2()
    {
        var buyer = Templates.Place("Prefab/sell_motion_2", Down_fan_f);
        buyer.At = s_buyerStart;

        // The lane is mirrored and stretched to the width of the street; the buyer keeps its own looks.
        buyer.Scale /= Vector2.Abs(Down_fan_f.Scale);
        buyer.Mirrored = true;
    }
}
