namespace Lumora;

/// <summary>
/// The two outfits that a full house in space earns, and the window in which one of them turns round.
/// </summary>
public partial class concert_result_cont
{
    /// <summary>
    /// The numbers of the Moon's outfits, hair and clothes alike. Those of the next halls follow each.
    /// </summary>
    const int FirstOutfit = 406;
    const int SecondOutfit = 409;

    const float PoseSeconds = .5f;
    const string HairFolder = "Character/Idols/Idol_Hair/";
    const string ClothesFolder = "Character/Idols/Idol_Clo/";

    Node ClearRewardWindow,
        Trainee_OBJ,
        Hair_Img,
        CloImg,
        Leg1,
        Leg2,
        Cool_t,
        Cute_t,
        Pretty_t,
        Sexy_t;

    /// <summary>The number of the outfit that is shown, and those of the things that are given next.</summary>
    int reward_N = FirstOutfit,
        ResultHair_N,
        ResultClo_N;

    Item ShownHair => Catalogue.Hair[reward_N];
    Item ShownClothes => Catalogue.Clo[reward_N];
    string hair_ID => ShownHair.Picture;
    string clo_ID => ShownClothes.Picture;

    void Reward(int venue)
    {
        GiveOutfit(FirstOutfit + venue - Venue.Moon);
        GiveOutfit(SecondOutfit + venue - Venue.Moon);
        ClearRewardWindow.Active = true;
        SetRewardInfo();
    }

    void GiveOutfit(int number)
    {
        ResultHair_N = number;
        ResultClo_N = number;
        GetConcertReward();
    }

    public void GetConcertReward()
    {
        CheckHair();
        CheckClo();
    }

    public void CheckHair() => ItemGrant.GiveAsPrize(Catalogue.Hair[ResultHair_N]);

    public void CheckClo() => ItemGrant.GiveAsPrize(Catalogue.Clo[ResultClo_N]);

    public void SetRewardInfo()
    {
        if (Venue.IsInSpace(concert_controll.avenu_check))
            reward_N = FirstOutfit + concert_controll.avenu_check - Venue.Moon;

        Node[] labels = [Cool_t, Cute_t, Pretty_t, Sexy_t];
        foreach (var (i, concept) in Stat.Concepts.Index())
            labels[i].Text = $"{ShownHair.Base(concept) + ShownClothes.Base(concept):n0}";

        Leg1.Sprite = $"{ClothesFolder}{clo_ID}_d";
        Leg2.Sprite = Leg1.Sprite;
        MakeAnim_0();
    }

    public void MakeAnim_0() => Pose(hair: "_b", clothes: "_a", "Front", MakeAnim_1);

    public void MakeAnim_1() => Pose(hair: "_a", clothes: "_b", "Right", MakeAnim_2);

    public void MakeAnim_2() => Pose(hair: "_d", clothes: "_c", "Front", MakeAnim_3);

    public void MakeAnim_3() => Pose(hair: "_c", clothes: "_b", "Left", MakeAnim_0);

    void Pose(string hair, string clothes, string state, Action next)
    {
        Hair_Img.Sprite = HairFolder + hair_ID + hair;
        CloImg.Sprite = ClothesFolder + clo_ID + clothes;
        Trainee_OBJ.PlayState(state);
        After(PoseSeconds, next);
    }

    public void Btn_Exit_ClearRewardWineow()
    {
        audio_controll.btn_1();
        ClearRewardWindow.Active = false;
    }
}
