namespace Lumora;

/// <summary>Sells the album.</summary>
public partial class album_sell_controll : Component
{
    /// <summary>0: no sale, 1: orders before it, 2: on sale, 3: over.</summary>
    public static int album_set
    {
        get => Store.Int("album_set");
        set => Store.Set("album_set", value);
    }

    /// <summary>1 once a short break has been watched: from then on albums sell twice as fast.</summary>
    public static int ads_speed;

    public void to_finish_result() => ads_speed = 1;
}
