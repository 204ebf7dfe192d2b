namespace Lumora;

/// <summary>Who holds one of the four stages of the joint concert: a group, a unit, or nobody yet.</summary>
/// <param name="Stage">From 0.</param>
public sealed record Act(int Stage)
{
    public const int Stages = 4;

    /// <summary>The row of the word "Stage".</summary>
    public const int StageRow = 2273;

    /// <summary>The code of a stage that nobody holds.</summary>
    public const int Free = 0;

    public static IEnumerable<Act> All => Enumerable.Range(0, Stages).Select(stage => new Act(stage));

    /// <summary>That of the stage whose turn it is; null before the first and after the last.</summary>
    public static Act? Current => allcon_2.stage_step is >= 1 and <= Stages ? new(allcon_2.stage_step - 1) : null;

    public static int CodeOf(Group group) => group.Slot + 1;

    public int Code => allcon_2.select_int[Stage];
    public Group? Group => Code is > Free and <= Group.MostGroups ? new(Code - 1) : null;
    public Unit? Unit => Unit.All.FirstOrDefault(unit => unit.Code == Code);
    public string Title => Group?.Name ?? Unit?.Title ?? "";
    public IReadOnlyList<Character> Idols => Group?.Members ?? Unit?.Members ?? [];

    /// <summary>The average fans of its idols.</summary>
    public long Fans => allcon_2.unit_fan_rate_save[Stage];

    /// <summary>Null until it has been drawn.</summary>
    public Stat? Concept =>
        Stat
            .Concepts.Cast<Stat?>()
            .FirstOrDefault(concept => Album.NameOf(concept!.Value) == allcon_2.concpet_stage[Stage]);
}
