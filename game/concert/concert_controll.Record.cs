namespace Lumora;

/// <summary>What is known of the concert under way. It outlives the panel, which is closed during the sale.</summary>
public partial class concert_controll
{
    /// <summary>The <see cref="Venue"/> that is chosen; 0 is none.</summary>
    public static int avenu_check;

    /// <summary>How many sing.</summary>
    public static int member_N;

    public static int ticket_price_int;

    /// <summary>What a ticket usually costs with so many fans.</summary>
    public static int average_price;

    /// <summary>What the fans think of the price: a <see cref="PriceClass.Code"/>.</summary>
    public static float concert_buff_check;

    /// <summary>The seats of the hall.</summary>
    public static long spec_real_int;

    public static float concert_spectator;

    /// <summary>What the tickets have brought.</summary>
    public static long concert_income;

    /// <summary>The bubbles that were caught in the show.</summary>
    public static int concert_exp,
        concert_love_gem;

    /// <summary>Ticks until the show is over.</summary>
    public static int con_time;

    /// <summary>The agency's tenths of the takings, 0 to 11; see <see cref="Split"/>.</summary>
    public static int idol_ratio;

    /// <summary>What the sale has brought, as the show hands it to the result.</summary>
    public static string goods_profit
    {
        get => Store.Text("goods_profit");
        set => Store.Set("goods_profit", value);
    }

    public static bool IsHallFull => concert_spectator >= spec_real_int;

    /// <summary>How full it is, 0 to 1.</summary>
    static float Fullness => IsHallFull ? 1 : concert_spectator / spec_real_int;

    /// <summary>The spectators in words. A full hall tells its seats, which a float may miss by a few.</summary>
    public static string SpectatorsInWords => IsHallFull ? $"{spec_real_int:n0}" : $"{concert_spectator:n0}";

    /// <summary>The panel, while it is open.</summary>
    public static concert_controll? Open => Scene.Find<concert_controll>("CONCERT(Clone)");
}
