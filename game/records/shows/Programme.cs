namespace Lumora;

/// <summary>A programme of the TV station: what it costs, and how fond its writers are of the agency.</summary>
/// <param name="Price">In apples.</param>
/// <param name="WriterKey">How the keys of its writer name it.</param>
/// <param name="RewardKey">How those of its rewards do.</param>
public sealed record Programme(int Number, int Price, string WriterKey, string RewardKey)
{
    /// <summary>So many hearts fill a writer's gauge.</summary>
    public const float FullHearts = 50;

    /// <summary>A junior writer, a writer and a producer.</summary>
    public const int Writers = 3;

    public static readonly Programme Survival = new(0, Price: 200, "Pro", "Produ");
    public static readonly Programme Masked = new(1, Price: 50, "Mask", "Mask");
    public static readonly Programme Fashion = new(2, Price: 30, "Fashion", "Fashion");

    public static readonly IReadOnlyList<Programme> All = [Survival, Masked, Fashion];

    public bool IsAffordable => Material.Apples.Stock >= Price;

    /// <summary>So many are sent there at once.</summary>
    public int Entrants => this == Masked ? 2 : 1;

    // ---------------------------------------------------------------- its writers

    /// <summary>Counts on beyond the last writer.</summary>
    public int Level
    {
        get => Store.Int($"Writer_{WriterKey}_L");
        set => Store.Set($"Writer_{WriterKey}_L", value);
    }

    /// <summary>The writer who looks after the agency, 0 to 2.</summary>
    public int Writer => Math.Clamp(Level, 0, Writers - 1);

    public float Hearts
    {
        get => Store.Float($"Heart_{WriterKey}_Am");
        set => Store.Set($"Heart_{WriterKey}_Am", value);
    }

    /// <summary>How full the gauge of a writer is, 0 to 1.</summary>
    public float Gauge(int writer)
    {
        if (writer == Writer)
            return Math.Clamp(Hearts / FullHearts, 0, 1);

        return writer < Writer ? 1 : 0;
    }

    /// <summary>The agency has taken part: one more heart, or the first one of the next level.</summary>
    public void CountVisit()
    {
        var isFull = Hearts >= FullHearts;
        Level += isFull ? 1 : 0;
        Hearts = isFull ? 1 : Hearts + 1;
    }

    public bool HasRewardReady(int writer) => Gauge(writer) >= 1 && Store.Int($"{RewardKey}_Reward_{writer}") == 0;

    public void MarkRewardTaken(int writer) => Store.Set($"{RewardKey}_Reward_{writer}", 1);

    // ---------------------------------------------------------------- the masked singer and the runway

    /// <summary>1 to 100.</summary>
    public static int MaskedEpisode
    {
        get => Store.Int("mask_static_int", 1);
        set => Store.Set("mask_static_int", value);
    }

    /// <summary>The runway has had only its first.</summary>
    public static int RunwayEpisode => Store.Int("bpp_static_int", 1);

    /// <summary>The masked singer is on once a month.</summary>
    public static bool MaskedShowIsOver
    {
        get => Store.Int("Kmask_end") == 1;
        set => Store.Set("Kmask_end", value ? 1 : 0);
    }

    /// <summary>The first (0) or the second (1) of the two who were sent there.</summary>
    public static Character? MaskedSinger(int place) => Character.Parse(Store.Text("Kmask_selectID_N_" + place));

    public static void SendMaskedSinger(int place, Character who) =>
        Store.Set("Kmask_selectID_N_" + place, who.ToString());

    public static void CrownMaskedSinger(int place, Character? who) =>
        Store.Set("Kmask_King_N_" + place, who?.ToString() ?? "");

    public static void SendToRunway(Character who) => Store.Set("Fashion_selectID_N", who.ToString());
}
