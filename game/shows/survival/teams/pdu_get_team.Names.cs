namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class pdu_get_team
{
    public static List<Contestant> Team0 => Teams[0];
    public static List<Contestant> Team1 => Teams[1];
    public static List<Contestant> Team2 => Teams[2];
    public static List<Contestant> Team3 => Teams[3];
    public static List<Contestant> Team4 => Teams[4];
    public static List<Contestant> Team5 => Teams[5];
    public static List<Contestant> Team6 => Teams[6];

    /// <summary>For each leader: 1 once she has made her first pick.</summary>
    public int[] select_array => [.. Teams.Select(team => Math.Min(team.Count - 1, 1))];
}
