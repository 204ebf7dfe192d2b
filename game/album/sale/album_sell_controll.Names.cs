namespace Lumora;

/// <summary>The figures of the sale one by one, under their established names.</summary>
public partial class album_sell_controll
{
    /// <summary>0: no sale, 1: orders before it, 2: on sale, 3: over.</summary>
    public static int album_set
    {
        get => (int)AlbumSale.Phase;
        set => AlbumSale.Phase = (SalePhase)value;
    }

    public static int album_set_1_check => AlbumSale.PreOrderHasBegun ? 1 : 0;
    public static string pre_record_sales_text_string => Stored.Write(AlbumSale.PreOrders);
    public string T_total_profit_string => Stored.Write(T_total_profit);

    public static int album_ranking_text_long => AlbumSale.Rank(0);
    public static int album_ranking_text_long_2 => AlbumSale.Rank(1);
    public static int album_ranking_text_long_3 => AlbumSale.Rank(2);
    public static int album_ranking_text_long_4 => AlbumSale.Rank(3);

    public float fill_max_RS => SalesGrade.FullRecords;
    public float fill_max_MS => Selling.FullStreams;
    public float fill_max_YV => Selling.FullViews;

    // ---------------------------------------------------------------- records

    public static long record_sales_text_long
    {
        get => Records[0];
        set => Records[0] = value;
    }

    public static long record_sales_text_long_2
    {
        get => Records[1];
        set => Records[1] = value;
    }

    public static long record_sales_text_long_3
    {
        get => Records[2];
        set => Records[2] = value;
    }

    public static long record_sales_text_long_4
    {
        get => Records[3];
        set => Records[3] = value;
    }

    public static string record_sales_string_long => Records.Kept(0);
    public static string record_sales_string_long_2 => Records.Kept(1);
    public static string record_sales_string_long_3 => Records.Kept(2);
    public static string record_sales_string_long_4 => Records.Kept(3);

    // ---------------------------------------------------------------- streams

    public static long Music_sales_text_long
    {
        get => Streams[0];
        set => Streams[0] = value;
    }

    public static long Music_sales_text_long_2
    {
        get => Streams[1];
        set => Streams[1] = value;
    }

    public static long Music_sales_text_long_3
    {
        get => Streams[2];
        set => Streams[2] = value;
    }

    public static long Music_sales_text_long_4
    {
        get => Streams[3];
        set => Streams[3] = value;
    }

    public static string Music_sales_string_long => Streams.Kept(0);
    public static string Music_sales_string_long_2 => Streams.Kept(1);
    public static string Music_sales_string_long_3 => Streams.Kept(2);
    public static string Music_sales_string_long_4 => Streams.Kept(3);

    // ---------------------------------------------------------------- views

    public static long yotube_view_text_long
    {
        get => Views[0];
        set => Views[0] = value;
    }

    public static long yotube_view_text_long_2
    {
        get => Views[1];
        set => Views[1] = value;
    }

    public static long yotube_view_text_long_3
    {
        get => Views[2];
        set => Views[2] = value;
    }

    public static long yotube_view_text_long_4
    {
        get => Views[3];
        set => Views[3] = value;
    }

    public static string yotube_view_string_long => Views.Kept(0);
    public static string yotube_view_string_long_2 => Views.Kept(1);
    public static string yotube_view_string_long_3 => Views.Kept(2);
    public static string yotube_view_string_long_4 => Views.Kept(3);
}
