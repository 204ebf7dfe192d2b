using static Lumora.schedule_controll;

namespace Lumora;

/// <summary>One of the month's four weeks, as the planner has booked it.</summary>
/// <param name="Number">1 to 4.</param>
public sealed record Week(int Number)
{
    public const int Count = 4;

    /// <summary>What the running week is called once all four are over.</summary>
    public const int AllOver = 5;

    const int FirstNameRow = 288;

    public static readonly IReadOnlyList<Week> All = [new(1), new(2), new(3), new(4)];

    public static Week Last => All[^1];

    /// <summary>The one that is being played; null before and after the four.</summary>
    public static Week? Running => All.ElementAtOrDefault(what_week_int - 1);

    /// <summary>The same for a scene, which cannot do without one: outside a month it goes by the last.</summary>
    public static Week Current => Running ?? Last;

    /// <summary>The next one to be booked; null when the month is full.</summary>
    public static Week? FirstFree => All.FirstOrDefault(week => week.IsFree);

    /// <summary>The running week as the store has it, for the scenes.</summary>
    public static int Stored => Store.Int("what_week_int");

    /// <summary>Its place in the arrays of the month's plan.</summary>
    public int Slot => Number - 1;

    public string NameRow => $"{FirstNameRow + Slot}";

    public int JobId => choice_N[Slot];

    public Job? Job => Job.Of(JobId);

    /// <summary>The same, also after the awards have taken over the last week's slot.</summary>
    public Job? PlayedJob => this == Last && Job == Jobs.AwardHost ? JobBeforeAwards ?? Job : Job;

    public bool IsFree => JobId == 0;

    public bool IsSolo => Job is { IsSolo: true };

    /// <summary>One idol performs in the running week, and not the whole group.</summary>
    public static bool IsForOne => schedule_controll_2.solo_check == 1;

    /// <summary>Who performs, if it is a solo week.</summary>
    public Character Soloist => new(choice_N_Idol_N[Slot]);

    /// <summary>The places in <see cref="IDolNumberslist"/> and <see cref="Idol_HP"/> of those who perform.</summary>
    public IEnumerable<int> Performers =>
        Enumerable.Range(0, Idol_HP.Length).Where(place => !IsSolo || place == i_solo);

    /// <summary>The month goes on to this week, or to <see cref="AllOver"/>.</summary>
    public static void Begin(int number)
    {
        what_week_int = number;
        Store.Set("what_week_int", number);
    }
}
