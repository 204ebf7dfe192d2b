namespace Lumora;

/// <summary>The lines that go with a trait.</summary>
/// <param name="Others">What another member may say about it instead, after the name of the one who has it.</param>
public sealed record TraitTalk(TalkRows Own, TalkRows? Others = null)
{
    /// <summary>Traits whose lines do not suit everybody.</summary>
    public const int AboutSinging = 13,
        ByGender = 30,
        AboutOtherGroups = 67;

    /// <summary>Rows that begin with somebody's name.</summary>
    public const int NamesLeader = 166,
        NamesMember = 247,
        NamesColleague = 454;

    /// <summary>The lines of <see cref="ByGender"/> for groups that are not all men.</summary>
    public const int WomanAmongWomen = 229,
        WomanAmongBoth = 500;

    public static readonly TalkRows ManAmongBoth = new(498, 499);

    /// <summary>Rows that begin with the name of the fan club, and of the group.</summary>
    public static readonly int[] NameFanClub =
    [
        256,
        260,
        318,
        319,
        320,
        321,
        322,
        330,
        331,
        332,
        333,
        334,
        346,
        376,
        377,
        378,
    ];
    public static readonly int[] NameGroup = [356, 391, 397];

    public static readonly Dictionary<int, TraitTalk> All = new()
    {
        [1] = new(Own: new(107), Others: new(108)),
        [2] = new(Own: new(109)),
        [3] = new(Own: new(110, 111), Others: new(110, 111)),
        [4] = new(Own: new(112, 113)),
        [5] = new(Own: new(114, 115)),
        [6] = new(Own: new(116, 117), Others: new(118, 119)),
        [7] = new(Own: new(120, 123)),
        [8] = new(Own: new(124), Others: new(125)),
        [9] = new(Own: new(126, 129)),
        [10] = new(Own: new(130, 131)),
        [11] = new(Own: new(132, 133)),
        [12] = new(Own: new(134, 135)),
        [13] = new(Own: new(136, 137)),
        [14] = new(Own: new(138, 139)),
        [15] = new(Own: new(140, 141)),
        [16] = new(Own: new(142)),
        [17] = new(Own: new(143)),
        [18] = new(Own: new(144, 149)),
        [19] = new(Own: new(150, 156)),
        [20] = new(Own: new(157, 161)),
        [21] = new(Own: new(162, 167), Others: new(168)),
        [22] = new(Own: new(169, 173), Others: new(174, 177)),
        [23] = new(Own: new(178, 183), Others: new(184, 186)),
        [24] = new(Own: new(187, 190)),
        [25] = new(Own: new(191, 195), Others: new(196)),
        [26] = new(Own: new(197, 200), Others: new(201, 202)),
        [27] = new(Own: new(203, 206), Others: new(207, 208)),
        [28] = new(Own: new(209, 212), Others: new(213, 214)),
        [29] = new(Own: new(215, 220)),
        [30] = new(Own: new(221, 228), Others: new(230, 234)),
        [31] = new(Own: new(235, 239)),
        [32] = new(Own: new(240, 243)),
        [33] = new(Own: new(244, 250), Others: new(251)),
        [34] = new(Own: new(252), Others: new(253, 254)),
        [35] = new(Own: new(255, 257), Others: new(258)),
        [36] = new(Own: new(259, 260), Others: new(261, 262)),
        [37] = new(Own: new(263, 264), Others: new(265, 267)),
        [38] = new(Own: new(268), Others: new(269, 271)),
        [39] = new(Own: new(272), Others: new(273)),
        [40] = new(Own: new(274, 278)),
        [41] = new(Own: new(280, 283), Others: new(284, 286)),
        [42] = new(Own: new(287, 291), Others: new(293)),
        [43] = new(Own: new(294, 298)),
        [44] = new(Own: new(299, 304)),
        [45] = new(Own: new(305, 310)),
        [46] = new(Own: new(311, 316), Others: new(317)),
        [47] = new(Own: new(318, 323)),
        [48] = new(Own: new(324, 329)),
        [49] = new(Own: new(330, 334)),
        [50] = new(Own: new(335, 341)),
        [51] = new(Own: new(342, 346), Others: new(347, 349)),
        [52] = new(Own: new(350, 355)),
        [53] = new(Own: new(356, 361), Others: new(362)),
        [54] = new(Own: new(363, 368), Others: new(369, 370)),
        [55] = new(Own: new(371, 378)),
        [56] = new(Own: new(379, 383), Others: new(384)),
        [57] = new(Own: new(385, 389)),
        [58] = new(Own: new(390, 394), Others: new(395)),
        [59] = new(Own: new(396, 400), Others: new(401)),
        [60] = new(Own: new(402, 406), Others: new(407, 408)),
        [61] = new(Own: new(409, 414), Others: new(415, 418)),
        [62] = new(Own: new(419, 423), Others: new(424, 425)),
        [63] = new(Own: new(426, 431), Others: new(432)),
        [64] = new(Own: new(433, 437), Others: new(438)),
        [65] = new(Own: new(439, 443)),
        [66] = new(Own: new(444, 448), Others: new(449)),
        [67] = new(Own: new(450, 454), Others: new(455, 457)),
        [68] = new(Own: new(458, 463), Others: new(464)),
        [69] = new(Own: new(465, 468), Others: new(469, 470)),
        [70] = new(Own: new(471, 475)),
        [71] = new(Own: new(476, 480), Others: new(481)),
        [72] = new(Own: new(482, 487), Others: new(488, 489)),
    };
}
