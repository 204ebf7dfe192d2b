namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class shop_controll
{
    /// <summary>The parts of the rows, in the order of <see cref="Estate.All"/>.</summary>
    public Node[] furni_lv_Text = [];
    public Node[] furni_n_Text = [];
    public Node[] furni_price_Text = [];
    public Node[] btn_furni_up = [];

    /// <summary>The prices' labels: six teachers, the van, seven studios.</summary>
    public Node[] job_offer_text_label = [];

    /// <summary>The buttons and their faces: six teachers, the drink, the van, seven studios.</summary>
    public Node[] job_offer_up_btn = [];
    public Node[] job_offer_ani = [];

    /// <summary>The marks of a new look: the drink, six teachers, the van.</summary>
    public Node[] UP_img = [];

    /// <summary>Which draw the window is open for; 0: none.</summary>
    public int pop_up_check;

    /// <summary>Some room was made better during this visit.</summary>
    public static bool OfficeUpgrade_b;

    const int GemDrawButton = 4;
    const int GemDrawPrice = 150;

    /// <summary>What <see cref="pop_up_check"/> can be.</summary>
    const int HairDrawAsked = 1;
    const int ClothesDrawAsked = 2;
    public static Node? Product_1_Hair_M => CardOf(FeaturedOffer.FirstForMen, Catalogue.Hair);
    public static Node? Product_1_Clo_M => CardOf(FeaturedOffer.FirstForMen, Catalogue.Clo);
    public static Node? Product_2_Hair_M => CardOf(FeaturedOffer.SecondForMen, Catalogue.Hair);
    public static Node? Product_2_Clo_M => CardOf(FeaturedOffer.SecondForMen, Catalogue.Clo);
    public static Node? Product_1_Hair_W => CardOf(FeaturedOffer.FirstForWomen, Catalogue.Hair);
    public static Node? Product_1_Clo_W => CardOf(FeaturedOffer.FirstForWomen, Catalogue.Clo);
    public static Node? Product_2_Hair_W => CardOf(FeaturedOffer.SecondForWomen, Catalogue.Hair);
    public static Node? Product_2_Clo_W => CardOf(FeaturedOffer.SecondForWomen, Catalogue.Clo);

    static Node? CardOf(FeaturedOffer offer, Catalogue kind) =>
        Scene.Get<shop_controll>()?.Node.Find(offer.CardName(kind));

    /// <summary>The window can also name the price of a draw for gems, though the shop sells none.</summary>
    public void pre_btn_Hair_2() => AskForGemDraw(HairDrawAsked);

    public void pre_btn_Clo_2() => AskForGemDraw(ClothesDrawAsked);

    void AskForGemDraw(int draw)
    {
        AskForGems(GemDrawButton, GemDrawPrice);
        pop_up_check = draw;
    }

    public static int COOL_N
    {
        get => s_amounts[Food.Cool.Type];
        set => s_amounts[Food.Cool.Type] = value;
    }

    public static long COOL_price
    {
        get => s_foodPrices[Food.Cool.Type];
        set => s_foodPrices[Food.Cool.Type] = value;
    }

    public static int CUTE_N
    {
        get => s_amounts[Food.Cute.Type];
        set => s_amounts[Food.Cute.Type] = value;
    }

    public static long CUTE_price
    {
        get => s_foodPrices[Food.Cute.Type];
        set => s_foodPrices[Food.Cute.Type] = value;
    }

    public static int PRETTY_N
    {
        get => s_amounts[Food.Pretty.Type];
        set => s_amounts[Food.Pretty.Type] = value;
    }

    public static long PRETTY_price
    {
        get => s_foodPrices[Food.Pretty.Type];
        set => s_foodPrices[Food.Pretty.Type] = value;
    }

    public static int SEXY_N
    {
        get => s_amounts[Food.Sexy.Type];
        set => s_amounts[Food.Sexy.Type] = value;
    }

    public static long SEXY_price
    {
        get => s_foodPrices[Food.Sexy.Type];
        set => s_foodPrices[Food.Sexy.Type] = value;
    }

    public static int HP_N
    {
        get => s_amounts[Food.Strength.Type];
        set => s_amounts[Food.Strength.Type] = value;
    }

    public static long HP_price
    {
        get => s_foodPrices[Food.Strength.Type];
        set => s_foodPrices[Food.Strength.Type] = value;
    }

    public static int AGE_N
    {
        get => s_amounts[Food.Youth.Type];
        set => s_amounts[Food.Youth.Type] = value;
    }

    public static long Age_price
    {
        get => s_foodPrices[Food.Youth.Type];
        set => s_foodPrices[Food.Youth.Type] = value;
    }

    const int DrinkSlot = 5;

    /// <summary>In the order of their labels.</summary>
    public static long[] concept_price =>
        [.. s_foodPrices[..DrinkSlot], beverage_up_price, .. s_foodPrices[DrinkSlot..]];

    public static bool OfficeUpgrade_offi_b
    {
        get => Upgraded.Contains(Studio.Lobby);
        set => MarkUpgraded(Studio.Lobby, value);
    }

    public static bool OfficeUpgrade_prac_b
    {
        get => Upgraded.Contains(Studio.Dance);
        set => MarkUpgraded(Studio.Dance, value);
    }

    public static bool OfficeUpgrade_vocal_b
    {
        get => Upgraded.Contains(Studio.Vocal);
        set => MarkUpgraded(Studio.Vocal, value);
    }

    public static bool OfficeUpgrade_vera_b
    {
        get => Upgraded.Contains(Studio.Variety);
        set => MarkUpgraded(Studio.Variety, value);
    }

    public static bool OfficeUpgrade_act_b
    {
        get => Upgraded.Contains(Studio.Acting);
        set => MarkUpgraded(Studio.Acting, value);
    }

    public static bool OfficeUpgrade_write_b
    {
        get => Upgraded.Contains(Studio.Lyrics);
        set => MarkUpgraded(Studio.Lyrics, value);
    }

    public static bool OfficeUpgrade_comp_b
    {
        get => Upgraded.Contains(Studio.Composing);
        set => MarkUpgraded(Studio.Composing, value);
    }

    public static int[] furni_lv => [.. Estate.All.Select(estate => estate.Level)];

    public static long[] furni_price => [.. Estate.All.Select(estate => estate.Price)];

    public void money_text_furni() => ShowEstate();

    public void Office_Btn_Cont() => ShowStudio(Studio.Lobby);

    public void Vocal_Btn_Cont() => ShowStudio(Studio.Vocal);

    public void Dance_Btn_Cont() => ShowStudio(Studio.Dance);

    public void Enter_Btn_Cont() => ShowStudio(Studio.Variety);

    public void Act_Btn_Cont() => ShowStudio(Studio.Acting);

    public void Lyric_Btn_Cont() => ShowStudio(Studio.Lyrics);

    public void Comp_Btn_Cont() => ShowStudio(Studio.Composing);

    /// <summary>What the next levels cost, in the order of their labels.</summary>
    public static long[] job_offer_money =>
        [.. s_teachers.Select(PriceOfTeacher), PriceOfVan, .. StudiosOnPage.Select(PriceOfStudio)];

    public static int vocalT_lv
    {
        get => Store.Int(Studio.Vocal.TeacherKey);
        set => Store.Set(Studio.Vocal.TeacherKey, value);
    }

    public static int danceT_lv
    {
        get => Store.Int(Studio.Dance.TeacherKey);
        set => Store.Set(Studio.Dance.TeacherKey, value);
    }

    public static int enterT_lv
    {
        get => Store.Int(Studio.Variety.TeacherKey);
        set => Store.Set(Studio.Variety.TeacherKey, value);
    }

    public static int actingT_lv
    {
        get => Store.Int(Studio.Acting.TeacherKey);
        set => Store.Set(Studio.Acting.TeacherKey, value);
    }

    public static int lyrT_lv
    {
        get => Store.Int(Studio.Lyrics.TeacherKey);
        set => Store.Set(Studio.Lyrics.TeacherKey, value);
    }

    public static int comT_lv
    {
        get => Store.Int(Studio.Composing.TeacherKey);
        set => Store.Set(Studio.Composing.TeacherKey, value);
    }

    public static int officeS_lv
    {
        get => Store.Int(Studio.Lobby.LevelKey);
        set => Store.Set(Studio.Lobby.LevelKey, value);
    }

    public static int vocalS_lv
    {
        get => Store.Int(Studio.Vocal.LevelKey);
        set => Store.Set(Studio.Vocal.LevelKey, value);
    }

    public static int danceS_lv
    {
        get => Store.Int(Studio.Dance.LevelKey);
        set => Store.Set(Studio.Dance.LevelKey, value);
    }

    public static int enterS_lv
    {
        get => Store.Int(Studio.Variety.LevelKey);
        set => Store.Set(Studio.Variety.LevelKey, value);
    }

    public static int actingS_lv
    {
        get => Store.Int(Studio.Acting.LevelKey);
        set => Store.Set(Studio.Acting.LevelKey, value);
    }

    public static int lyrS_lv
    {
        get => Store.Int(Studio.Lyrics.LevelKey);
        set => Store.Set(Studio.Lyrics.LevelKey, value);
    }

    public static int comS_lv
    {
        get => Store.Int(Studio.Composing.LevelKey);
        set => Store.Set(Studio.Composing.LevelKey, value);
    }

    public static long pill_price
    {
        get => s_foodPrices[Food.Passion.Type];
        set => s_foodPrices[Food.Passion.Type] = value;
    }
}
