namespace Lumora;

/// <summary>How far the concert is. It is not stored: a game that is closed gives the concert up.</summary>
public partial class concert_notifi : Component
{
    /// <summary>The values of <see cref="concert_chcek_int"/>.</summary>
    public const int NoConcert = 0,
        Selling = 1,
        Showing = 2;

    public static int concert_chcek_int;

    /// <summary>1 from the end of the show until its result is closed.</summary>
    public static int concert_chcek_int_ending;
}
