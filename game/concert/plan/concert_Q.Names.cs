namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class concert_Q
{
    /// <summary>1 once the Moon, Mars and the galaxy have been sold out.</summary>
    public static int concert_Q1 => Store.Int(KeyOf(Venue.Moon));
    public static int concert_Q2 => Store.Int(KeyOf(Venue.Moon + 1));
    public static int concert_Q3 => Store.Int(KeyOf(Venue.Galaxy));
}
