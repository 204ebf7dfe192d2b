namespace Lumora;

/// <summary>A card of the group page, and what all know about the groups.</summary>
public partial class IdolGroup : Component
{
    /// <summary>The current group's slot, 0 to 4.</summary>
    public static int NowGroup_N;
    /// <summary>The current group has changed; the rooms make their figures anew.</summary>
    public static bool ChangedNowGroup;

    /// <summary>Ids of a group's members in their order.</summary>
    public static List<string> Members(int group) => [.. Enumerable.Range(0, Store.Int("NumofIdols_" + group)).Select(i => Store.Text($"Idol_Member_Numbers_{group}_{i}", "0"))];
}
