namespace Lumora;

/// <summary>Which rooms wait for their new look.</summary>
public partial class shop_controll
{
    /// <summary>The rooms that were made better and are still drawn as before. The office takes them off.</summary>
    public static readonly List<Studio> Upgraded = [];

    /// <summary>Some room was made better during this visit.</summary>
    public static bool OfficeUpgrade_b;

    public static bool OfficeUpgrade_offi_b
    {
        get => Upgraded.Contains(Studio.Lobby);
        set => MarkUpgraded(Studio.Lobby, value);
    }

    public static bool OfficeUpgrade_prac_b
    {
        get => Upgraded.Contains(Studio.Dance);
        set => MarkUpgraded(Studio.Dance, value);
    }

    public static bool OfficeUpgrade_vocal_b
    {
        get => Upgraded.Contains(Studio.Vocal);
        set => MarkUpgraded(Studio.Vocal, value);
    }

    public static bool OfficeUpgrade_vera_b
    {
        get => Upgraded.Contains(Studio.Variety);
        set => MarkUpgraded(Studio.Variety, value);
    }

    public static bool OfficeUpgrade_act_b
    {
        get => Upgraded.Contains(Studio.Acting);
        set => MarkUpgraded(Studio.Acting, value);
    }

    public static bool OfficeUpgrade_write_b
    {
        get => Upgraded.Contains(Studio.Lyrics);
        set => MarkUpgraded(Studio.Lyrics, value);
    }

    public static bool OfficeUpgrade_comp_b
    {
        get => Upgraded.Contains(Studio.Composing);
        set => MarkUpgraded(Studio.Composing, value);
    }

    static void MarkUpgraded(Studio studio, bool waits)
    {
        Upgraded.Remove(studio);
        if (waits)
            Upgraded.Add(studio);
    }
}
