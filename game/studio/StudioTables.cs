using System.Numerics;

namespace Lumora;

/// <summary>A colour of the photo studio's paper, counted from 1.</summary>
public sealed record StudioPaper(int Number)
{
    public const int Count = 24;

    /// <summary>Their names follow each other in the texts.</summary>
    const int FirstNameRow = 1739;

    public string NameRow => $"{FirstNameRow + Number - 1}";

    public Colour Colour => Styles.Colour($"paper-{Number}");
}

/// <summary>How the ten models stand.</summary>
/// <param name="Places">Of each slot, around the middle of the stage.</param>
/// <param name="ToTheBack">These slots go behind the others, one after another.</param>
public sealed record StudioFormation(Vector2[] Places, int[] ToTheBack)
{
    // csharpier-ignore
    public static readonly IReadOnlyList<StudioFormation> All =
    [
        new([new(-625, -120), new(-375, -120), new(-125, -120), new(125, -120), new(375, -120),
             new(625, -120), new(-375, 120), new(-125, 120), new(125, 120), new(375, 120)],
            ToTheBack: [6, 7, 8, 9]),
        new([new(510, 150), new(340, 20), new(170, 150), new(-340, 20), new(0, -240),
             new(0, 20), new(170, -110), new(-170, 150), new(-170, -110), new(-510, 150)],
            ToTheBack: [8, 6, 3, 5, 1, 9, 7, 2, 0]),
        new([new(-660, -60), new(-440, -110), new(-220, -150), new(0, -170), new(220, -150),
             new(440, -110), new(660, -60), new(-230, 110), new(0, 110), new(230, 110)],
            ToTheBack: [7, 8, 9]),
        new([new(-340, 150), new(0, 150), new(340, 150), new(-170, -110), new(0, -240),
             new(170, -110), new(-170, 20), new(170, 20), new(510, 20), new(-510, 20)],
            ToTheBack: [5, 3, 8, 7, 6, 9, 2, 1, 0]),
        new([new(-600, 130), new(-300, 130), new(-500, -120), new(-250, -120), new(0, -120),
             new(250, -120), new(500, -120), new(0, 130), new(300, 130), new(600, 130)],
            ToTheBack: [0, 1, 7, 8, 9]),
        new([new(-400, 90), new(-500, -60), new(-200, 120), new(-250, -140), new(0, -220),
             new(250, -140), new(500, -60), new(200, 120), new(400, 90), new(0, 140)],
            ToTheBack: [0, 2, 9, 7, 8]),
        new([new(-533, 59), new(-533, -59), new(-329, 154), new(-329, -154), new(0, -190),
             new(329, -154), new(533, -59), new(329, 154), new(533, 59), new(0, 190)],
            ToTheBack: [0, 2, 9, 7, 8]),
    ];
}

/// <summary>What the models do.</summary>
/// <param name="Variants">With several, each model draws the number that ends the animation's name.</param>
public sealed record ModelPose(string Animation, string? State = null, int Variants = 1)
{
    const string Lessons = "Character/Char_Animation/Train_Me_Anim";
    const string OnStage = "schedule/Animation/sche_idol_";

    public static readonly IReadOnlyList<ModelPose> All =
    [
        new(Lessons, "defalt_trainAnim"),
        new(OnStage, Variants: 3),
        new(OnStage + 7),
        new(OnStage + 11),
        new(OnStage + 12),
        new(OnStage + 13),
        new(Lessons, "idol_dance_2"),
    ];
}

/// <summary>The numbers of the hair and the clothes that the studio lists, the limited ones included.</summary>
public static class StudioItems
{
    /// <summary>The catalogue begins with so many things for boys, and then as many for girls.</summary>
    public const int FirstOfEach = 100;

    const int LastNumber = 1243;

    static readonly int[] s_unlisted = [1136, 1137];

    public static readonly List<int> Boys = Main_controll.Runs(
        """
        200-207, 216-220, 226-230, 236-240, 246-250, 256-260, 266-270, 276-280, 287, 291-295, 306-310, 316-320,
        337-352, 373-380, 384-386, 390-392, 396-400, 406-408, 412-416, 422-426, 447-451, 462, 464-468, 474-478,
        491-495, 501-505, 511-515, 521-525, 531-546, 552-556, 563-567, 573-575, 579-583, 589-593, 599-603, 609,
        611-615, 621, 623-627, 633-640, 649-657, 670-682, 688-692, 698-701, 706-710, 716-718, 720-725, 732-736,
        746-751, 757-762, 768-772, 777-785, 791-792, 797-801, 807-809, 814-818, 823-824, 827-831, 837-838, 841-845,
        851-857, 863-865, 867-871, 876-877, 882-886, 891-899, 910-914, 927-931, 937-941, 947, 949-953, 959-962,
        964-968, 974-975, 978-982, 988, 990-994, 1000, 1002-1006, 1012, 1014-1018, 1026-1030, 1036, 1041-1045,
        1051-1052, 1055-1059, 1072-1076, 1082-1094, 1100-1101, 1104-1108, 1114-1115, 1118-1122, 1128-1131, 1138-1142,
        1148-1150, 1154-1158, 1164-1166, 1170-1174, 1180-1181, 1184-1188, 1194-1195, 1198-1202, 1208-1211, 1216-1220,
        1226-1227, 1230-1234, 1240-1241
        """
    );

    public static readonly List<int> Girls =
    [
        .. Enumerable.Range(0, LastNumber + 1).Skip(2 * FirstOfEach).Except(Boys).Except(s_unlisted),
    ];
}
