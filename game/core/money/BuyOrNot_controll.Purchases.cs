namespace Lumora;

public partial class BuyOrNot_controll
{
    const string ManagePanel = "MANAGE(Clone)";
    const string FurniturePanel = "INVENTORY_FURNI(Clone)";
    const string CostumeShop = "HAIR_CLO_PAC_2(Clone)";

    /// <summary>Something that can be bought.</summary>
    /// <param name="Picture">One picture, or several with blanks between when chance decides among them.</param>
    /// <param name="Caption">What it is: a row of resources/texts/wares.csv.</param>
    /// <param name="FindGiver">What gives it once it is paid; null when the panel that sells it is gone.</param>
    sealed record Ware(string Picture, string Caption, Func<Action?> FindGiver)
    {
        /// <summary>The row of the texts that asks for it.</summary>
        public string Question { get; init; } = UsualQuestionRow;

        /// <summary>The picture of the very thing that was chosen.</summary>
        public Func<string>? Chosen { get; init; }

        /// <summary>More than a picture: things to wear are put on somebody. It stays empty when nothing was chosen.</summary>
        public Action<Node>? PutOnShow { get; init; }
    }

    const string AnyNetwork = "ui/sns_0 ui/sns_1 ui/sns_2 ui/sns_3";

    static readonly Dictionary<Purchase, Ware> s_wares = new()
    {
        [Purchase.MemberPlace] = new(
            "ui/empty",
            "member_place",
            On<Plus_member>("Plus_member", card => card.BtnClick_Plusmember())
        ),
        [Purchase.GroupSlot] = new(
            "ui/icon_group",
            "group_slot",
            On<IdolGroupPlus>("IdolGroupPlus", card => card.PlusGroup_Btn())
        ),
        [Purchase.SocialAccount] = new(AnyNetwork, "account", On<manage_Group>(ManagePanel, page => page.PlusSNS())),
        [Purchase.AccountLevel] = new(
            AnyNetwork,
            "account_level",
            On<manage_Group>(ManagePanel, page => page.SNS_Random_LvUP())
        )
        {
            Question = "564",
        },
        [Purchase.NewFeaturedTrainee] = new(
            "ui/rank_ss",
            "featured_trainee",
            On<gacha_controll>("CASTING(Clone)", page => page.Btn_ChangeNewSS())
        )
        {
            Question = "1398",
        },
        [Purchase.RosterPlaces] = new(
            "ui/icon_roommate",
            "roster_places",
            On<manage_Trainee>(ManagePanel, page => page.Btn_Trainee_Plus())
        ),
        [Purchase.MerchantItem] = new("ui/icon_special_clothes", "special_item", FindMerchant)
        {
            PutOnShow = ShowMerchantsItem,
        },
        [Purchase.MoneyPack] = new("ui/offer_money_0", "money", () => cashshop_controll.rear_btn_money)
        {
            Chosen = () => "ui/offer_money_" + cashshop_controll.PileHeight,
        },

        [Purchase.HomeSkin20] = Skin(20),
        [Purchase.HomeSkin21] = Skin(21),
        [Purchase.HomeSkin22] = Skin(22),
        [Purchase.HomeSkin23] = Skin(23),
        [Purchase.Furniture20] = Furniture(20),
        [Purchase.Furniture21] = Furniture(21),
        [Purchase.Furniture22] = Furniture(22),
        [Purchase.Furniture23] = Furniture(23),
        [Purchase.Wallpaper5] = Wallpaper(5),
        [Purchase.Wallpaper6] = Wallpaper(6),
        [Purchase.Wallpaper7] = Wallpaper(7),
        [Purchase.Wallpaper8] = Wallpaper(8),
        [Purchase.Wallpaper9] = Wallpaper(9),
        [Purchase.Wallpaper10] = Wallpaper(10),
        [Purchase.Wallpaper11] = Wallpaper(11),
        [Purchase.Wallpaper12] = Wallpaper(12),
        [Purchase.Wallpaper13] = Wallpaper(13),

        [Purchase.SoloCostume] = new("ui/icon_clothes", "costume", On<HAIR_CLO_PAC_2>(CostumeShop, GiveSoloCostume))
        {
            PutOnShow = window => Dress(window, HAIR_CLO_PAC_2_Idol.NowBuyingSolo?.OnCard),
        },
        [Purchase.ContestSet] = new("ui/set_item", "costume_set", On<HAIR_CLO_PAC_2>(CostumeShop, GiveContestSet))
        {
            PutOnShow = window => Dress(window, Contest_Group_idol.NowBuyingGroup?.Costumes ?? []),
        },
        [Purchase.Costume] = new("ui/icon_clothes", "costume", On<HAIR_CLO_PAC_2>(CostumeShop, GiveCostume))
        {
            PutOnShow = window => Dress(window, HAIR_CLO_PAC_2.Chosen),
        },
    };

    /// <summary>A play may ask for a number that is no purchase: it is paid for and gives nothing.</summary>
    static readonly Ware s_unknownWare = new("ui/burst", "anything", () => () => { });

    static Func<Action?> On<T>(string panel, Action<T> give)
        where T : class => () => Scene.Find<T>(panel) is { } seller ? () => give(seller) : null;

    static Action? FindMerchant() =>
        Scene.Find<Sangin_Item_Box>(Sangin_Item_Box.RandomItemName) is { } box ? box.RealyBuyBtn : null;

    static Ware Skin(int number) =>
        new("ui/main_home", "home_skin", On<Interior>(FurniturePanel, home => home.SetSkin(number)))
        {
            PutOnShow = window => ShowRoof(window, Interior.SkinOf(number)),
        };

    static Ware Furniture(int number) =>
        new("ui/icon_furniture", "furniture", On<Interior>(FurniturePanel, home => home.BuyFurniture(number)))
        {
            Chosen = () => Interior.Selected.Furniture.Picture(number),
        };

    static Ware Wallpaper(int number) =>
        new("ui/icon_wallpaper", "wallpaper", On<Interior>(FurniturePanel, home => home.BuyWallpaper(number)))
        {
            Chosen = () => DormRoom.Bedrooms[0].WallPicture(number),
        };

    // ---------------------------------------------------------------- what is put on show

    static Item? MerchantsItem => Scene.Find<Sangin_Item_Box>(Sangin_Item_Box.RandomItemName)?.Offer;

    static void ShowMerchantsItem(Node window)
    {
        if (MerchantsItem is not { } item)
            return;

        var card = item.Kind == Catalogue.SpHair ? "Prefab/Sangin/Asked_SpHair" : "Prefab/Sangin/Asked_SpClo";
        Templates.Place(card, window).Get<ItemPreview>()!.Show(item);
    }

    /// <summary>A house is known by its roof; the rest of its picture lies behind the rooms.</summary>
    static void ShowRoof(Node window, int skin) =>
        Templates.Place("Prefab/HOME/Asked_Skin", window).Find("roof")!.Sprite = House.PictureOf(skin);

    static void Dress(Node window, params IEnumerable<Costume?> costumes)
    {
        foreach (var costume in costumes.OfType<Costume>())
        {
            var model = Templates.Place("Prefab/COSTUMES/figure", window).Get<CostumeFigure>()!;
            model.Wear(costume);
            model.MakeAnim_0();
        }
    }

    static void GiveSoloCostume(HAIR_CLO_PAC_2 shop)
    {
        HAIR_CLO_PAC_2_Idol.NowBuyingSolo?.SetSoloResultN();
        GiveCostume(shop);
    }

    static void GiveContestSet(HAIR_CLO_PAC_2 shop)
    {
        Contest_Group_idol.NowBuyingGroup?.SetGroupResultN();
        shop.x_mas_point_renew();
        HAIR_CLO_PAC_2.Notification();
    }

    static void GiveCostume(HAIR_CLO_PAC_2 shop)
    {
        HAIR_CLO_PAC_2.CheckHair();
        HAIR_CLO_PAC_2.CheckClo();
        shop.x_mas_point_renew();
        HAIR_CLO_PAC_2.Notification();
    }
}
