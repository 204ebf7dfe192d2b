namespace Lumora;

/// <summary>What a member does on the stage, by the numbers of <see cref="Character.Position"/>.</summary>
public enum StagePosition
{
    None = 0,
    MainVocal = 1,
    LeadVocal = 2,
    SubVocal = 3,
    MainDancer = 4,
    LeadDancer = 5,
    SubDancer = 6,
    MainRapper = 7,
    LeadRapper = 8,
    SubRapper = 9,
}

/// <summary>Words and pictures for the positions and traits of the current group's members.</summary>
public static class Roles
{
    /// <summary>So many traits can a member have at once.</summary>
    public const int MostTraits = 2;

    /// <summary>In the town's table of texts the positions follow the center, and the traits follow them.</summary>
    const int CenterRow = 115;
    const int RowBeforeTraits = 124;

    public static string Icon(StagePosition position) =>
        position switch
        {
            <= StagePosition.SubVocal => "icon_59",
            <= StagePosition.SubDancer => "icon_60",
            _ => "icon_60_1",
        };

    /// <summary>Like "Center &amp; Main Dancer", or a dash.</summary>
    public static string PositionsOf(Character member)
    {
        List<string> names = [];
        if (Group.Current.Center == member)
            names.Add(text_controll.data_downtown[CenterRow]);

        if (member.Position > 0)
            names.Add(text_controll.data_downtown[CenterRow + member.Position]);

        return Together(names);
    }

    /// <summary>Its traits in their order, or a dash. A second one counts only after a first.</summary>
    public static string TraitsOf(Character member)
    {
        var traits = Enumerable.Range(0, MostTraits).Select(member.Trait).TakeWhile(trait => trait > 0);
        return Together([.. traits.Select(TraitName)]);
    }

    public static string TraitName(int trait) => text_controll.data_downtown[RowBeforeTraits + trait];

    static string Together(List<string> names) => names.Count == 0 ? "-" : string.Join(" & ", names);
}
