namespace Lumora;

/// <summary>The golden bird. It lands in the office and has a present for whoever watches a fan cam.</summary>
public class LuckyBox : Component
{
    /// <summary>What <see cref="ran"/> can be.</summary>
    public const int HairPresent = 0;
    public const int ClothesPresent = 1;
    public const int GemPresent = 2;

    /// <summary>Of a hundred presents, so many are special hair and so many special clothes.</summary>
    const int HairChance = 11;
    const int ClothesChance = 10;

    /// <summary>It brings the first so many special clothes.</summary>
    const int KindsOfClothes = 11;

    const float LandingSeconds = 4;

    static readonly int[] randomSpHairNumber =
    [
        0,
        1,
        2,
        3,
        4,
        5,
        6,
        7,
        8,
        9,
        10,
        14,
        15,
        17,
        18,
        19,
        20,
        22,
        23,
        24,
        25,
    ];

    /// <summary>The kind of the last present.</summary>
    public static int ran;

    Node Img;

    protected override void FirstFrame()
    {
        Node.At = BuildingPlan.Now.Bird;
        Node.PlayState($"GB_room_{office_controll.Office_N}_1");
        After(LandingSeconds, AnimStop);
    }

    public void AnimStop()
    {
        Node.Animated = false;
        Img.Animated = false;
        Img.Mirrored = Dice.Int(0, 2) == 1;
    }

    public void first_btn()
    {
        audio_controll.bird();
        if (Tutorial_controll.Runs)
            return;

        GotoLiving.gift_int = (int)sche_notifi_controll.Matter.Bird;
        Main_controll.Open("Prefab/SCHE_NOTIFI");
    }

    /// <summary>The fan cam has been watched. The present comes even if the bird has flown meanwhile.</summary>
    public static void Btn()
    {
        SetPresent();
        QUEST.CountUpTo(Quest.DailyBoxes);
    }

    public static void SetPresent()
    {
        var roll = Dice.Int(0, 100);
        if (roll < HairChance)
            GatchaHair();
        else if (roll < HairChance + ClothesChance)
            GatchaClo();
        else
            OpenWindow();
    }

    public static void GatchaHair()
    {
        ran = HairPresent;
        Sangin_Item_Box.ResultHair_N = randomSpHairNumber[Dice.Int(0, randomSpHairNumber.Length)];
        CheckHair();
        InstantCard();
    }

    public static void GatchaClo()
    {
        ran = ClothesPresent;
        Sangin_Item_Box.ResultClo_N = Dice.Int(0, KindsOfClothes);
        CheckClo();
        InstantCard();
    }

    public static void OpenWindow()
    {
        ran = GemPresent;
        Main_controll.Open("Prefab/LuckyResultCard");
    }

    /// <summary>The bird gives as the merchant does, and shares his result card.</summary>
    public static void CheckHair() => Sangin_Item_Box.CheckHair();

    public static void CheckClo() => Sangin_Item_Box.CheckClo();

    public static void InstantCard() => Main_controll.Open("Prefab/Sangin/SanginResultCard").At = PrizeCard.Place;
}
