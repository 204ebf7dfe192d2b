namespace Lumora;

/// <summary>Five costumes of one colour for one sex: a gift of the house.</summary>
/// <param name="Edition">"G" for girls, "B" for boys.</param>
public sealed record ColourPack(string Colour, string Edition, Costume[] Costumes)
{
    public static readonly IReadOnlyList<ColourPack> All =
    [
        new("Red", "G", [new(242, 140), new(261, 141), new(224, 169), new(244, 193), new(225, 265)]),
        new("Red", "B", [new(240, 43), new(237, 48), new(218, 68), new(258, 10), new(238, 217)]),
        new("Black", "G", [new(221, 185), new(271, 180), new(264, 105), new(223, 223), new(243, 275)]),
        new("Black", "B", [new(201, 65), new(266, 268), new(205, 207), new(203, 219), new(202, 70)]),
        new("Yellow", "G", [new(168, 153), new(162, 168), new(272, 213), new(143, 190), new(192, 139)]),
        new("Yellow", "B", [new(70, 56), new(65, 33), new(67, 74), new(8, 42), new(94, 216)]),
        new("Blue", "G", [new(101, 192), new(118, 127), new(171, 262), new(152, 272), new(153, 110)]),
        new("Blue", "B", [new(68, 60), new(90, 64), new(47, 59), new(259, 21), new(95, 94)]),
    ];

    /// <summary>What the storefront calls it.</summary>
    public string Name => $"colour_{Colour}_{Edition}".ToLowerInvariant();

    public static ColourPack? Of(string colour, string edition) =>
        All.FirstOrDefault(pack => pack.Colour == colour && pack.Edition == edition);
}

/// <summary>One costume of a colour pack, named like "G_2" in a parent like "Red_G".</summary>
public class FANCY_PackIdol : CostumeFigure
{
    protected override void FirstFrame()
    {
        var name = Node.Name.Split('_');
        var pack = ColourPack.Of(Node.Parent!.Name.Split('_')[0], name[0]);
        if (pack?.Costumes.ElementAtOrDefault((int)Stored.Parse(name[^1])) is not { } costume)
            return;

        Wear(costume);
        MakeAnim_0();
    }
}
