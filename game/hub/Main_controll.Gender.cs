namespace Lumora;

/// <summary>
/// Who and what is for men or women. Hair and clothes share one numbering; 0 to 99 are the men's basic things, 100 to
/// 199 the women's.
/// </summary>
public partial class Main_controll
{
    /// <summary>The place in the current group that is asked about.</summary>
    public static int SelectedN;

    /// <summary>The character that is asked about.</summary>
    public static int memberNumber;

    /// <summary>The answer: "m" or "f".</summary>
    public static string memberGender = "";

    /// <summary>Special clothes that are drawn in front of the rest.</summary>
    public static readonly List<string> SpcloFrontN =
    [
        "Sc_co_3",
        "Sc_ct_2",
        "Sc_p_3",
        "Sc_co_4",
        "Sc_ct_3",
        "Sc_s_3",
        "Sc_ct_4",
        "Sc_ct_5",
        "Sc_co_6",
        "Sc_ct_6",
        "Sc_p_6",
        "Sc_s_4",
        "Sc_co_7",
        "Sc_co_8",
    ];

    /// <summary>The men's hair and clothes from 200 up.</summary>
    public static readonly List<int> Boy_Number = Runs(
        """
        200-207, 216-220, 236-240, 256-260, 266-270, 316-320, 373-380, 384-386, 390-392, 396-400, 412-416, 422-426,
        474-478, 491-495, 501-505, 511-515, 521-525, 531-546, 552-556, 563-567, 573-575, 579-583, 589-593, 599-603, 609,
        611-615, 621, 623-627, 633-640, 649-657, 670-682, 688-692, 698-701, 706-710, 716-718, 720-725, 732-736, 746-751,
        757-762, 768-772, 777-785, 791-792, 797-801, 807-809, 814-818, 823-824, 827-831, 837-838, 841-845, 851-857,
        863-865, 867-871, 876-877, 882-886, 891-899, 910-914, 927-931, 937-941, 949-953, 959-962, 964-968, 974-975,
        978-982, 988, 990-994, 1000, 1002-1006, 1012, 1014-1018, 1026-1030, 1036, 1041-1045, 1051-1052, 1055-1059,
        1072-1076, 1082-1094, 1100-1101, 1104-1108, 1114-1115, 1118-1122, 1128-1131, 1138-1142, 1148-1150, 1154-1158,
        1164-1166, 1170-1174, 1180-1181, 1184-1188, 1194-1195, 1198-1202, 1208-1211
        """
    );

    /// <summary>The women's.</summary>
    public static readonly List<int> Girl_Number = Runs(
        """
        208-215, 221-225, 241-245, 261-265, 271-275, 321-325, 363-367, 381-383, 387-389, 393-395, 401-405, 417-421,
        427-431, 469-473, 479-483, 496-500, 506-510, 516-520, 526-530, 547-551, 557-562, 568-572, 576-578, 584-588,
        594-598, 604-608, 610, 616-620, 622, 628-632, 641-648, 658-669, 683-687, 693-697, 702-705, 711-715, 719,
        726-731, 737-745, 752-756, 763-767, 773-776, 786-790, 793-796, 802-806, 810-813, 819-822, 825-826, 832-836,
        839-840, 846-850, 858-862, 866, 872-875, 878-881, 887-890, 900-909, 915-926, 932-936, 942-946, 954-958, 963,
        969-973, 976-977, 983-987, 989, 995-999, 1001, 1007-1011, 1013, 1019-1025, 1031-1035, 1037-1040, 1046-1050,
        1053-1054, 1060-1071, 1077-1081, 1095-1099, 1102-1103, 1109-1113, 1116-1117, 1123-1127, 1132-1135, 1143-1147,
        1151-1153, 1159-1163, 1167-1169, 1175-1179, 1182-1183, 1189-1193, 1196-1197, 1203-1207, 1212-1215
        """
    );

    public static int Boy_NumberCount => Boy_Number.Count;
    public static int Girl_NumberCount => Girl_Number.Count;

    /// <summary>Asks about member SelectedN of the current group.</summary>
    public static void CheckmemberGender()
    {
        if (Group.Current.MemberAt(SelectedN) is not { } member)
            return;

        memberNumber = member.Id;
        CheckmemberGenderbyNumber();
    }

    /// <summary>Asks about character memberNumber. Somebody unknown leaves the last answer as it was.</summary>
    public static void CheckmemberGenderbyNumber() => memberGender = Character.SexOf(memberNumber) ?? memberGender;

    /// <summary>"1-3, 7" is 1, 2, 3 and 7.</summary>
    internal static List<int> Runs(string text) => [.. text.Split(',').SelectMany(NumbersOfRun)];

    static IEnumerable<int> NumbersOfRun(string run)
    {
        var ends = run.Split('-');
        var first = int.Parse(ends[0]);
        var last = int.Parse(ends[^1]);
        return Enumerable.Range(first, last - first + 1);
    }
}
