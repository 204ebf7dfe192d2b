namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class concert_controll
{
    public static long[] concert_venue_price => [.. Venue.All.Select(venue => venue.Rent)];
    public IReadOnlyList<string> PlayMember_Number => [.. _singers.Select(singer => singer.ToString())];
    public IReadOnlyList<string> IDolNumberslist => [.. _byFans.Select(singer => singer.ToString())];

    public static string spec_real_string => Stored.Write(spec_real_int);
}
