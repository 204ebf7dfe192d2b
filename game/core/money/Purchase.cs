namespace Lumora;

/// <summary>What a price is paid with.</summary>
public enum Currency
{
    Money = 0,
    Gems = 1,
    LoveGems = 2,
    GemsAndLoveGems = 3,
    Emeralds = 4,
}

/// <summary>What <see cref="BuyOrNot_controll"/> can sell.</summary>
public enum Purchase
{
    Nothing = 0,
    MemberPlace = 1,
    GroupSlot = 2,
    SocialAccount = 3,
    AccountLevel = 4,
    NewFeaturedTrainee = 5,
    RosterPlaces = 6,
    MerchantItem = 7,
    MoneyPack = 8,
    HomeSkin20 = 9,
    HomeSkin21 = 10,
    Furniture20 = 11,
    Furniture21 = 12,
    Wallpaper5 = 13,
    Wallpaper6 = 14,
    Wallpaper7 = 15,
    Wallpaper8 = 16,
    Wallpaper9 = 17,
    Wallpaper10 = 18,
    Wallpaper11 = 19,
    Wallpaper12 = 20,
    HomeSkin22 = 21,
    Furniture22 = 22,
    HomeSkin23 = 23,
    Furniture23 = 24,
    Wallpaper13 = 25,
    SoloCostume = 26,
    ContestSet = 27,
    Costume = 28,
}
