namespace Lumora;

/// <summary>Hair and clothes by chance. All is given at once; the show and its card only tell it.</summary>
public partial class FancyShop
{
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

    public static void DrawMany(Catalogue kind, string groupGender, int count)
    {
        CurrentGachaResults.Clear();
        for (var i = 0; i < Math.Clamp(count, 1, shop_controll.GATCHA_COUNT_MAX); i++)
            CurrentGachaResults.Add(DrawOne(kind, ResolveDrawGender(groupGender)));

        InstantGachaAnim();
    }

    static FancyGachaResultData DrawOne(Catalogue kind, string gender)
    {
        var item = kind[Roll(PoolFor(gender))];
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

    public void Hair_0() => AskForFreeDraw(Catalogue.Hair, GuideStep.FreeHair, AdReward.HairDraw);

    public void Clo_0() => AskForFreeDraw(Catalogue.Clo, GuideStep.FreeClothes, AdReward.ClothesDraw);

    public void AdsResult_5() => DrawForFree(Catalogue.Hair);

    public void AdsResult_6() => DrawForFree(Catalogue.Clo);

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
            DrawForFree(kind);
        }
    }

    void DrawForFree(Catalogue kind)
    {
        SetBtns();
        DrawMany(kind, Group.Current.Gender, 1);
    }
}
