namespace Lumora;

/// <summary>The agency's groups.</summary>
public partial class IdolGroup : Component
{
    /// <summary>The current group's slot, 0 to 4.</summary>
    public static int NowGroup_N;
    /// <summary>The current group has changed; the rooms make their figures anew.</summary>
    public static bool ChangedNowGroup;
}
