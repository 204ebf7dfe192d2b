namespace Lumora;

/// <summary>What a fan cam pays for.</summary>
public enum AdReward
{
    None = 0,
    Casting = 1,
    EventAnswer = 2,
    NewFirstOffer = 3,
    NewSecondOffer = 4,
    HairDraw = 5,
    ClothesDraw = 6,
    LuckyBox = 7,
    FinishAlbumSale = 9,
    GoodEventEnd = 10,
    CostumePoints = 11,
    SeasonPoints = 12,
    SmallGemOffer = 13,
    MiddleGemOffer = 14,
    LargeGemOffer = 15,
}
