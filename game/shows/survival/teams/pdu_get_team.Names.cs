namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pdu_get_team
{
    public Node My_talk_t;
    Node[] tc_trainee_head = [];
    Node[] o_trainee_head = [];

    /// <summary>Which of the others the player picked last.</summary>
    public int selected_N;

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
