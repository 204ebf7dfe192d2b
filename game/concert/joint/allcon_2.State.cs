namespace Lumora;

/// <summary>What the steps of one joint concert share. Nothing of it is stored.</summary>
public partial class allcon_2
{
    // ---------------------------------------------------------------- the groups

    /// <summary>How many members each group slot has.</summary>
    public static readonly int[] nowgroup_n_list = new int[Group.MostGroups];

    /// <summary>The members of all groups, as the picker offers them.</summary>
    public static readonly List<int> origin_idol_n_list = [];

    /// <summary>Each group's share of the hall, in percent.</summary>
    public static readonly long[] _ratio_long = new long[Group.MostGroups];

    /// <summary>What the shares came to before the first group got the rest.</summary>
    public static long last_ratio;

    /// <summary>The shares added up, group by group.</summary>
    public static readonly List<int> group_list = [];

    // ---------------------------------------------------------------- the units

    /// <summary>The idols of each kind of <see cref="Unit"/>.</summary>
    public static readonly List<int>[] LineUps =
    [
        [],
        [],
        [],
        [],
        [],
    ];

    /// <summary>The <see cref="Unit.PickerCode"/> of the open picker, or 0.</summary>
    public static int unit_stage_check;

    /// <summary>How many cards the open picker has, and whose turn it is to be filled.</summary>
    public static int all_idol_n,
        idol_check;

    /// <summary>Who is ticked in the open picker. Only its confirm button makes them the unit.</summary>
    public static readonly List<int> Picked = [];

    // ---------------------------------------------------------------- the stages

    /// <summary>0 during the set-up, then 1 to 4, and 5 after the last stage.</summary>
    public static int stage_step;

    /// <summary>The <see cref="Act.Code"/> of each stage: 0 free, 1 to 5 a group, 6 to 10 a unit.</summary>
    public static readonly int[] select_int = new int[Act.Stages];

    /// <summary>How many idols perform on each stage.</summary>
    public static readonly int[] select_int_idol_N = new int[Act.Stages];

    /// <summary>The average fans of the group that was last placed on each stage.</summary>
    public static readonly long[] idol_rank_static = new long[Act.Stages];

    /// <summary>The average fans of each stage's act, be it a group or a unit.</summary>
    public static readonly long[] unit_fan_rate_save = new long[Act.Stages];

    /// <summary>"COOL", "CUTE", "PRETTY" or "SEXY" for each stage, once it has been drawn.</summary>
    public static readonly string?[] concpet_stage = new string?[Act.Stages];

    /// <summary>What the idols of each stage have of its concept.</summary>
    public static readonly long[] stage_con = new long[Act.Stages];

    /// <summary>The idols of the stage whose turn it is.</summary>
    public static IReadOnlyList<Character> Performers => Act.Current?.Idols ?? [];

    // ---------------------------------------------------------------- the love gauge

    /// <summary>0 to 100.</summary>
    public static float love_f;

    /// <summary>The gems, love gems and emeralds that the gauge has brought.</summary>
    public static int gem_int,
        ps_int,
        em_int;

    // ---------------------------------------------------------------- the end

    /// <summary>Everything but the stage whose turn it is goes back to how the game began.</summary>
    public static void Reset()
    {
        Array.Clear(nowgroup_n_list);
        origin_idol_n_list.Clear();
        Array.Clear(_ratio_long);
        last_ratio = 0;
        group_list.Clear();

        foreach (var lineUp in LineUps)
            lineUp.Clear();

        ForgetPicker();

        Array.Clear(select_int);
        Array.Clear(select_int_idol_N);
        Array.Clear(idol_rank_static);
        Array.Clear(unit_fan_rate_save);
        Array.Clear(concpet_stage);
        Array.Clear(stage_con);

        love_f = 0;
        gem_int = 0;
        ps_int = 0;
        em_int = 0;
    }

    static void ForgetPicker()
    {
        unit_stage_check = 0;
        all_idol_n = 0;
        idol_check = 0;
        Picked.Clear();
    }
}
