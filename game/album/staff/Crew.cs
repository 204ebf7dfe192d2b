namespace Lumora;

/// <summary>Who is hired for one craft of the album: the group's best idol in it, teachers, or both.</summary>
public sealed class Crew(Craft craft)
{
    static Crew[] s_all = NewCrews();

    public static Crew Of(Craft craft) => s_all[craft.Number];

    /// <summary>A new album begins without anybody.</summary>
    public static void DismissAll() => s_all = NewCrews();

    static Crew[] NewCrews() => [.. Craft.All.Select(craft => new Crew(craft))];

    /// <summary>The member who is best at the craft; of equals the later one.</summary>
    public Character? Idol => Group.Current.Members.Reverse().MaxBy(member => member[craft.Stat]);

    /// <summary>What each member can do in the craft, the best first.</summary>
    public List<long> Abilities => [.. Group.Current.Members.Select(member => member[craft.Stat]).OrderDescending()];

    /// <summary>As its card names it.</summary>
    public StaffFee IdolFee { get; set; } = StaffFee.Nothing;

    public bool IdolIsHired { get; private set; }

    /// <summary>It stays when the idol is let go again.</summary>
    public int LastHiredId { get; private set; }

    /// <summary>Of the hired teachers, counted from 0.</summary>
    public List<int> TeacherLevels { get; } = [];

    /// <summary>The last tap on a teacher has hired one.</summary>
    public bool TeacherCameLast { get; private set; }

    /// <summary>How many are hired.</summary>
    public int Count { get; set; }

    /// <summary>Of all of them together.</summary>
    public StaffFee Fee =>
        TeacherLevels.Aggregate(
            IdolIsHired ? IdolFee : StaffFee.Nothing,
            (sum, level) => sum.Plus(StaffFee.Teachers[level])
        );

    public void HireIdol(bool hired)
    {
        IdolIsHired = hired;
        Count += hired ? 1 : -1;
        if (hired && Idol is { } idol)
            LastHiredId = idol.Id;
    }

    public void HireTeacher(int level, bool hired)
    {
        TeacherCameLast = hired;
        Count += hired ? 1 : -1;
        if (hired)
            TeacherLevels.Add(level);
        else
            TeacherLevels.Remove(level);
    }
}
