/*
 * Maps each purchase number to its picture and to the way its goods are handed over. Building the
 * table touches no panel: an entry made by On searches for its panel when Seller is called, and
 * returns the action that gives the goods, or null if the panel is gone. OK_Btn calls Seller
 * before it takes payment and runs the returned action after it. Skin, Furniture and Wallpaper
 * make entries for the same inventory panel, which differ in picture and in the method they call.
 */
namespace Lumora;

public partial class BuyOrNot_controll
{
    /// <summary>What can be bought: its picture, and who gives it once it is paid. Nobody: the panel that sells it is gone.</summary>
    static readonly Dictionary<int, (string Picture, Func<Action?> Seller)> s_purchases = new()
    {
        [1] = ("ui/plus_slot", On<Plus_member>("Plus_member", p => p.BtnClick_Plusmember())),
        [2] = ("ui/plus_group", On<IdolGroupPlus>("IdolGroupPlus", p => p.PlusGroup_Btn())),
        [3] = ("ui/sns_0", On<manage_Group>("MANAGE(Clone)", p => p.PlusSNS())),
        [4] = ("ui/sns_1", On<manage_Group>("MANAGE(Clone)", p => p.SNS_Random_LvUP())),
        [5] = ("ui/cast_scout", On<gacha_controll>("CASTING(Clone)", p => p.Btn_ChangeNewSS())),
        [6] = ("ui/icon_group", On<manage_Trainee>("MANAGE(Clone)", p => p.Btn_Trainee_Plus())),
        [7] = (
            "ui/icon_special_clothes",
            () => Scene.Find<Sangin_Item_Box>(Sangin_Item_Box.RandomItemName) is { } box ? box.RealyBuyBtn : null
        ),
        [8] = ("ui/offer_money_", () => cashshop_controll.rear_btn_money),
        [9] = Skin(20),
        [10] = Skin(21),
        [21] = Skin(22),
        [23] = Skin(23),
        [11] = Furniture(20),
        [12] = Furniture(21),
        [22] = Furniture(22),
        [24] = Furniture(23),
        [13] = Wallpaper(5),
        [14] = Wallpaper(6),
        [15] = Wallpaper(7),
        [16] = Wallpaper(8),
        [17] = Wallpaper(9),
        [18] = Wallpaper(10),
        [19] = Wallpaper(11),
        [20] = Wallpaper(12),
        [25] = Wallpaper(13),
        [26] = (
            "ui/icon_clothes",
            On<HAIR_CLO_PAC_2>(
                "HAIR_CLO_PAC_2(Clone)",
                p =>
                {
                    HAIR_CLO_PAC_2_Idol.NowBuyingSolo?.SetSoloResultN();
                    Costume(p);
                    // Pay has run by now, so a price in emeralds is already taken off the stored
                    // points.
                    p.x_mas_point_renew();
                }
            )
        ),
        [27] = (
            "ui/set_item",
            On<HAIR_CLO_PAC_2>(
                "HAIR_CLO_PAC_2(Clone)",
                p =>
                {
                    Contest_Group_idol.NowBuyingGroup?.SetGroupResultN();
                    p.x_mas_point_renew();
                    notification_controll.Show(Notice.NewItem, "Money_panel");
                }
            )
        ),
        [28] = ("ui/icon_clothes", On<HAIR_CLO_PAC_2>("HAIR_CLO_PAC_2(Clone)", Costume)),
    };

    /// <summary>
    /// The outer function searches for the panel, and the inner one holds on to what was found, so
    /// no second search can fail after payment. For purchase 5 with no CASTING(Clone) in the scene
    /// the result is null, and nothing is paid.
    /// </summary>
    static Func<Action?> On<T>(string panel, Action<T> give)
        where T : class => () => Scene.Find<T>(panel) is { } seller ? () => give(seller) : null;

    static (string, Func<Action?>) Skin(int n) =>
        ("ui/main_home", On<Interior>("INVENTORY_FURNI(Clone)", p => p.SetSkin(n)));

    static (string, Func<Action?>) Furniture(int n) =>
        ("ui/icon_furniture", On<Interior>("INVENTORY_FURNI(Clone)", p => p.BuyFurniture(n)));

    static (string, Func<Action?>) Wallpaper(int n) =>
        ("ui/icon_wallpaper", On<Interior>("INVENTORY_FURNI(Clone)", p => p.BuyWallpaper(n)));

    /// <summary>
    /// Shared by purchase 28, which needs no more than this, and purchase 26, which sets the solo
    /// result first.
    /// </summary>
    static void Costume(HAIR_CLO_PAC_2 shop)
    {
        shop.CheckHair();
        shop.CheckClo();
        notification_controll.Show(Notice.NewItem, "Money_panel");
    }

    /// <summary>The more money a pack holds, the higher its pile.</summary>
    static string Picture =>
        !s_purchases.TryGetValue(BuyOrNot_N, out var p) ? "ui/burst"
        : BuyOrNot_N == 8 ? p.Picture + Math.Clamp((cashshop_controll.BuyMoney_i - 1) / 3, 0, 3)
        : p.Picture;
}
