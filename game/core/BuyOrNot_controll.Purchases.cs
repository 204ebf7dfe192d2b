namespace Lumora;

public partial class BuyOrNot_controll
{
    /// <summary>What each purchase gives. The panel that sells it gives it; null: that panel is gone.</summary>
    static readonly Dictionary<int, Func<Action?>> s_purchases = new()
    {
        [1] = On<Plus_member>("Plus_member", p => p.BtnClick_Plusmember()),
        [2] = On<IdolGroupPlus>("IdolGroupPlus", p => p.PlusGroup_Btn()),
        [3] = On<manage_Group>("MANAGE(Clone)", p => p.PlusSNS()),
        [4] = On<manage_Group>("MANAGE(Clone)", p => p.SNS_Random_LvUP()),
        [5] = On<gacha_controll>("CASTING(Clone)", p => p.Btn_ChangeNewSS()),
        [6] = On<manage_Trainee>("MANAGE(Clone)", p => p.Btn_Trainee_Plus()),
        [8] = On<cashshop_controll>("CASH_SHOP(Clone)", p => p.rear_btn_money()),
        [9] = Home(p => p.SetSkin(20)), [10] = Home(p => p.SetSkin(21)), [21] = Home(p => p.SetSkin(22)), [23] = Home(p => p.SetSkin(23)),
        [11] = Home(p => p.BuyFurniture(20)), [12] = Home(p => p.BuyFurniture(21)), [22] = Home(p => p.BuyFurniture(22)), [24] = Home(p => p.BuyFurniture(23)),
        [13] = Home(p => p.BuyWallpaper(5)), [14] = Home(p => p.BuyWallpaper(6)), [15] = Home(p => p.BuyWallpaper(7)), [16] = Home(p => p.BuyWallpaper(8)),
        [17] = Home(p => p.BuyWallpaper(9)), [18] = Home(p => p.BuyWallpaper(10)), [19] = Home(p => p.BuyWallpaper(11)), [20] = Home(p => p.BuyWallpaper(12)), [25] = Home(p => p.BuyWallpaper(13)),
    };

    static Func<Action?> On<T>(string panel, Action<T> give) where T : class => () => Scene.Find<T>(panel) is { } seller ? () => give(seller) : null;
    static Func<Action?> Home(Action<Interior> give) => On("INVENTORY_FURNI(Clone)", give);
}
