namespace Lumora;

/// <summary>Hair and clothes by chance. All is given at once; the show and its card only tell it.</summary>
public partial class FancyShop
{
    /// <summary>The steps at which the tutorial may have a draw of hair, or of clothes.</summary>
    const int FreeHairStep = 31;
    const int FreeClothesStep = 32;

    const string FreeRow = "fashion.free";

    /// <summary>The first draw of a game is a lucky one: COOL stage costumes, cut from one cloth.</summary>
    static readonly Dictionary<string, int[]> s_firstLooks = new()
    {
        ["m"] = [1138, 1140, 1141],
        ["f"] = [1143, 1145, 1146],
    };

    /// <summary>So many basic looks are there for each sex.</summary>
    const int BasicLooks = 100;

    /// <param name="BasicChance">Of a hundred, how often a basic look comes in place of one of the others.</param>
    sealed record Pool(float BasicChance, int FirstBasic, List<int> Others);

    static readonly Pool s_forMen = new(BasicChance: 8, FirstBasic: 0, Main_controll.Boy_Number);
    static readonly Pool s_forWomen = new(BasicChance: 11, FirstBasic: 100, Main_controll.Girl_Number);

    /// <summary>The draws that wait for their card.</summary>
    public static readonly List<FancyGachaResultData> CurrentGachaResults = [];

    Node Hair_0_Btn;
    Node Clo_0_Btn;

    /// <summary>Who dances for a draw of hair, and of clothes.</summary>
    Node[] draw_dancers;

    public static void DrawMany(Catalogue kind, string groupGender, int count)
    {
        CurrentGachaResults.Clear();
        for (var i = 0; i < Math.Clamp(count, 1, shop_controll.GATCHA_COUNT_MAX); i++)
            CurrentGachaResults.Add(DrawOne(kind, ResolveDrawGender(groupGender)));

        InstantGachaAnim();
    }

    static FancyGachaResultData DrawOne(Catalogue kind, string gender) => Receive(kind[Roll(PoolFor(gender))], gender);

    static FancyGachaResultData Receive(Item item, string gender)
    {
        var before = StyleValues.Of(item.ReadSavedStat);
        var gift = LastGift.Give(item);
        return new(item.Kind == Catalogue.Hair, item.Number, gender, gift.IsNew, before, item.Values);
    }

    public static string ResolveDrawGender(string groupGender)
    {
        if (groupGender == "x")
            return Dice.Int(0, 2) == 0 ? "m" : "f";

        return groupGender == "f" ? "f" : "m";
    }

    static Pool PoolFor(string gender) => gender == "f" ? s_forWomen : s_forMen;

    static int Roll(Pool pool)
    {
        if (Dice.Float(0, 100) < pool.BasicChance)
            return Dice.Int(pool.FirstBasic, pool.FirstBasic + BasicLooks);

        return pool.Others[Dice.Int(0, pool.Others.Count)];
    }

    public static void InstantGachaAnim() => Main_controll.Open("Prefab/GACHA", "Money_panel");

    public static List<FancyGachaResultData> TakeCurrentGachaResults()
    {
        var results = CurrentGachaResults.ToList();
        CurrentGachaResults.Clear();
        return results;
    }

    // ---------------------------------------------------------------- free draws

    public void Hair_0() => AskForFreeDraw(Catalogue.Hair, FreeHairStep, AdReward.HairDraw);

    public void Clo_0() => AskForFreeDraw(Catalogue.Clo, FreeClothesStep, AdReward.ClothesDraw);

    public void AdsResult_5() => DrawForFree(Catalogue.Hair);

    public void AdsResult_6() => DrawForFree(Catalogue.Clo);

    /// <summary>The tutorial's two draws cost not even a fan cam.</summary>
    void OfferFirstDraws()
    {
        foreach (var (button, dancer) in new[] { Hair_0_Btn, Clo_0_Btn }.Zip(draw_dancers))
        {
            dancer.Active = false;
            button.Row = FreeRow;
        }
    }

    /// <summary>The bingo counts the tap, whether a draw follows or not.</summary>
    void AskForFreeDraw(Catalogue kind, int step, AdReward reward)
    {
        event_binggo2.b_hair++;
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            UnityAds_controller.ShowAdsFor(reward);
        else if (Tutorial_controll.AtStep(step))
        {
            Tutorial_controll.Advance();
            DrawFirstLooks();
        }
    }

    /// <summary>Hair and clothes for everybody in the first group, who put them on at once.</summary>
    static void DrawFirstLooks()
    {
        CurrentGachaResults.Clear();
        foreach (var sameSex in Group.Current.Members.GroupBy(member => member.Sex))
        {
            foreach (var (member, number) in sameSex.Zip(s_firstLooks[sameSex.Key]))
            {
                DressFirst(member, Catalogue.Hair[number]);
                DressFirst(member, Catalogue.Clo[number]);
            }
        }

        Dresser.RedrawPlaces();
        InstantGachaAnim();
    }

    static void DressFirst(Character member, Item item)
    {
        CurrentGachaResults.Add(Receive(item, member.Sex));
        Dresser.Wear(member, item.Kind, item, Dresser.Positive);
    }

    void DrawForFree(Catalogue kind)
    {
        SetBtns();
        DrawMany(kind, Group.Current.Gender, 1);
    }
}
