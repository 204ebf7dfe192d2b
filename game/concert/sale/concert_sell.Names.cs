namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class concert_sell
{
    // What all who sing have of each concept together; only the two that were drawn count.
    public static int TotalCool => Total(Stat.Cool);
    public static int TotalCute => Total(Stat.Cute);
    public static int TotalPretty => Total(Stat.Pretty);
    public static int TotalSexy => Total(Stat.Sexy);

    static int Total(Stat concept)
    {
        var word = Album.NameOf(concept);
        return word == main_string || word == sub_string ? StoredConcert.Total(concept) : 0;
    }
}
