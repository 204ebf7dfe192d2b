namespace Lumora;

/// <summary>The month's plan. It outlives the planner: cards, scenes, notices and the report all read it.</summary>
public partial class schedule_controll
{
    /// <summary>The id of each week's job; 0 while the week is free.</summary>
    public static readonly int[] choice_N = new int[Week.Count];

    /// <summary>The solo idol of each week. It means nothing in a week of the whole group.</summary>
    public static readonly int[] choice_N_Idol_N = new int[Week.Count];

    /// <summary>The pay and the experience for which each week was booked.</summary>
    public static readonly long[] save_week_money = new long[Week.Count];
    public static readonly float[] save_week_exp = new float[Week.Count];

    /// <summary>The month's offer: the job's id in each place of the group page and of the solo page, or 0.</summary>
    public static readonly int[] sche_month_G = new int[GroupKeys.GroupOffers.Length];
    public static readonly int[] sche_month_S = new int[GroupKeys.SoloOffers.Length];

    /// <summary>How many weeks each job has been played, by its id.</summary>
    public static readonly int[] sche_exp = new int[GroupKeys.CardPay.Length + 1];

    /// <summary>The members' average fans, and its letter.</summary>
    public static long test_tatal_rank;
    public static string? GroupRank_str;

    public static float sche_average_passion;

    /// <summary>The members' ids and their fans, the most popular first.</summary>
    public static List<string> IDolNumberslist = [];

    /// <summary>The members' strength in that order. The store hears of it only when the month is settled.</summary>
    public static float[] Idol_HP = [];
    public static float[] Idol_HPMax = [];

    /// <summary>All of it together; with none left a group's show fails.</summary>
    public static float AllMemberHP;

    /// <summary>The place of a solo week's performer in those lists.</summary>
    public static int i_solo;

    /// <summary>The running week, 1 to 4; 0: none, 5: the report.</summary>
    public static int what_week_int;

    /// <summary>1 once the running week's scene has decided how it went.</summary>
    public static int paper_destory_int;

    /// <summary>The job by whose play count hearts and notes pay.</summary>
    public static int now_sche_int;

    /// <summary>So many percent more fans have the booked solo cards promised.</summary>
    public static float total_fan_buff;

    /// <summary>What the last week held before the invitation to the awards was accepted.</summary>
    public static Job? JobBeforeAwards;

    /// <summary>The members, the most popular first.</summary>
    public static IReadOnlyList<Character> Ranking => [.. IDolNumberslist.Select(Character.Parse).OfType<Character>()];

    public static void LoadPlayCounts()
    {
        for (var id = 0; id < sche_exp.Length; id++)
            sche_exp[id] = Store.Int(PlayCountKey(id));
    }

    /// <summary>Each week counts for its job, a free one for id 0.</summary>
    public static void CountPlayedJobs()
    {
        foreach (var id in Week.All.Select(week => week.PlayedJob?.Id ?? 0))
        {
            sche_exp[id]++;
            Store.Set(PlayCountKey(id), sche_exp[id]);
        }
    }

    /// <summary>The next planner opens with four free weeks.</summary>
    public static void ForgetStoredWeeks()
    {
        foreach (var week in Week.All)
        {
            Store.Set(JobKey(week), 0);
            Store.Set(ExpKey(week), 0f);
        }
    }

    static void LoadWeeks()
    {
        total_fan_buff = 0;
        JobBeforeAwards = null;
        foreach (var week in Week.All)
        {
            choice_N[week.Slot] = Store.Int(JobKey(week));
            save_week_exp[week.Slot] = Store.Float(ExpKey(week));
            save_week_money[week.Slot] = Stored.Parse(Group.Current[GroupKeys.WeekPay[week.Slot]]);
        }
    }

    static void FreeWeeks()
    {
        Array.Clear(choice_N);
        Array.Clear(save_week_money);
        total_fan_buff = 0;
    }

    /// <summary>Solo weeks bring none, whatever card lay in their place before it was taken back.</summary>
    static void StoreExperience()
    {
        foreach (var week in Week.All)
        {
            if (week.IsSolo)
                save_week_exp[week.Slot] = 0;

            Store.Set(ExpKey(week), save_week_exp[week.Slot]);
        }
    }

    static string PlayCountKey(int id) => $"sche_exp[{id}]";

    /// <summary>The game only ever writes 0 there: a plan that was not carried out is forgotten.</summary>
    static string JobKey(Week week) => $"choice_N[{week.Slot}]";

    static string ExpKey(Week week) => $"save_week_exp[{week.Slot}]";
}
