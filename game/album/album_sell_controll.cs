namespace Lumora;

/// <summary>Sells the album.</summary>
public partial class album_sell_controll : Component
{
    /// <summary>0: no sale, 1: orders before it, 2: on sale, 3: over.</summary>
    public static int album_set;
}
