namespace Lumora;

/// <summary>What the costume shop sells, by the names of its cards.</summary>
static class CostumeTables
{
    /// <summary>The limited editions, in the order of the cards "0" to "14".</summary>
    public static readonly Costume[] ForWomen = [.. Five(281), .. Five(251), .. Five(231)];

    public static readonly Costume[] ForMen =
    [
        .. new Costume[] { new(276), new(277, 278), new(278, 277), new(279), new(280) },
        .. Five(246),
        .. new Costume[] { new(226), new(227, 229), new(228, 227), new(229, 228), new(230) },
    ];

    /// <summary>The single winners of the contests, by their parent and their own name.</summary>
    public static readonly Dictionary<string, Costume> Winners = new()
    {
        ["Contest1/S_p"] = new(290),
        ["Contest1/S_1"] = new(286),
        ["Contest1/S_2"] = new(287),
        ["Contest1/S_3"] = new(288),
        ["Contest1/S_31"] = new(289),
        ["Contest2/S_p"] = new(461),
        ["Contest2/S_1"] = new(457),
        ["Contest2/S_2"] = new(458),
        ["Contest2/S_3"] = new(459),
        ["Contest2/S_31"] = new(460),
        ["Contest2/S_new1"] = new(489),
        ["Contest2/S_new2"] = new(490),
    };

    /// <summary>The sets for a whole group, by the second word of their name.</summary>
    public static readonly Dictionary<string, Costume[]> Sets = new()
    {
        ["p"] = [new(311, 313), new(314, 315), new(315, 314), new(313, 312), new(312, 311)],
        ["1"] = [new(291, 295), new(292), new(295, 294), new(294, 293), new(293, 291)],
        ["2"] = [new(296), new(300, 299), new(297), new(298), new(299, 300)],
        ["3"] = [new(303), new(305), new(304), new(302), new(301)],
        ["31"] = [new(307, 308), new(306, 310), new(310, 306), new(308, 309), new(309, 307)],
        ["new1"] = Five(326),
        ["new2"] = Five(331),
        ["new3"] = Five(338),
        ["Animal1"] = Five(343),
        ["Animal2"] = Five(348),
        ["new4"] = Five(368),
        ["Sp"] = Five(452),
        ["S1"] = Five(432),
        ["S2"] = Five(437),
        ["S3"] = Five(442),
        ["S31"] = Five(447),
        ["Snew1"] = Five(464),
        ["Snew2"] = Five(484),
    };

    /// <summary>Five that follow each other.</summary>
    static Costume[] Five(int first) => [.. Enumerable.Range(first, 5).Select(number => new Costume(number))];
}
