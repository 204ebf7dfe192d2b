namespace Lumora;

/// <summary>Which rooms wait for their new look.</summary>
public partial class shop_controll
{
    /// <summary>The rooms that were made better and are still drawn as before. The office takes them off.</summary>
    public static readonly List<Studio> Upgraded = [];

    static void MarkUpgraded(Studio studio, bool waits)
    {
        Upgraded.Remove(studio);
        if (waits)
            Upgraded.Add(studio);
    }
}
