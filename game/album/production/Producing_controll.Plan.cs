namespace Lumora;

/// <summary>
/// The plan of the album. Its scores stay in memory while the player tries things out, and go to the
/// <see cref="Album"/> when the production starts.
/// </summary>
public partial class Producing_controll : Component, IEndsWithGroup
{
    /// <summary>The last state of <see cref="ProducingNow"/>.</summary>
    public const int OnSale = (int)AlbumState.OnSale;

    /// <summary>The step that the panel shows, 1 to 4.</summary>
    public static int step_int;

    /// <summary>What the hired staff costs, after the discount.</summary>
    public static long budget_total;

    /// <summary>The members' points for the four concepts.</summary>
    public static int COOL_Sco,
        CUTE_Sco,
        PRETTY_Sco,
        SEXY_Sco;

    /// <summary>The same before the members were last dressed.</summary>
    public static int Now_cool,
        Now_cute,
        Now_pretty,
        Now_sexy;

    /// <summary>What members and staff bring to each craft together, and for each member.</summary>
    static readonly long[] s_sums = new long[Craft.All.Count],
        s_averages = new long[Craft.All.Count];

    public static string concetp_string
    {
        get => Album.Concept;
        set => Album.Concept = value;
    }

    public static float pro_buff
    {
        get => Album.FitBonus;
        set => Album.FitBonus = value;
    }

    /// <summary>The <see cref="AlbumState"/> as a number.</summary>
    public static int ProducingNow
    {
        get => (int)Album.State;
        set => Album.State = (AlbumState)value;
    }

    /// <summary>In the order of the concepts.</summary>
    static int[] Scores => [COOL_Sco, CUTE_Sco, PRETTY_Sco, SEXY_Sco];

    static void SetScores(Func<Stat, int> scoreOf)
    {
        COOL_Sco = scoreOf(Stat.Cool);
        CUTE_Sco = scoreOf(Stat.Cute);
        PRETTY_Sco = scoreOf(Stat.Pretty);
        SEXY_Sco = scoreOf(Stat.Sexy);
    }

    static void SavePlan(IReadOnlyList<Character> members)
    {
        Album.Members = members;
        Album.Budget = budget_total;
        foreach (var craft in Craft.All)
            Album.SetAbility(craft, s_sums[craft.Number], s_averages[craft.Number]);

        foreach (var (concept, score) in Stat.Concepts.Zip(Scores))
            Album.SetScore(concept, score);
    }

    static void ForgetPlan()
    {
        Array.Clear(s_sums);
        SetScores(_ => 0);
        budget_total = 0;
        Album.BudgetText = "";
        Album.Concept = "";
        Album.Title = "";
        Album.Topic = default;
    }

    /// <summary>The plan in memory becomes that of the stored album.</summary>
    public static void LoadPlan()
    {
        foreach (var craft in Craft.All)
        {
            s_sums[craft.Number] = Album.Sum(craft);
            s_averages[craft.Number] = Album.Average(craft);
        }

        SetScores(Album.Score);
        budget_total = Album.Budget;
        ProducingIdol_controll.NumofProduce = Album.MemberCount;
    }
}
