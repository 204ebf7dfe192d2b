namespace Lumora;

/// <summary>Whoever has been found joins the agency as a trainee; somebody who is here already gets better.</summary>
public partial class gacha_controll
{
    /// <summary>The last new trainee, and how often the same one has been found again since.</summary>
    public static int Topic_SameIdol,
        HowManySame;

    /// <summary>Fans of somebody found again, before they grew.</summary>
    public static float fan_f;

    /// <summary>
    /// What every feature does with somebody it gives to the player: set Result_Numbers_i (or call Find), then this, then open
    /// "Prefab/ResultCard_trainee", which tells how it went.
    /// </summary>
    public static void Welcome()
    {
        TraineeOrMember = false;
        Result_Sex = Main_controll.GenderOf(Result_Numbers_i) ?? Result_Sex;
        var id = Result_Numbers_i.ToString();
        var group = GroupOf(id);
        if (group >= 0)
        {
            TraineeOrMember = true;
            GachaGroupName = Store.Text("GroupName_" + group);
        }
        GotoResult =
            group < 0
            && !Enumerable.Range(0, manage_Trainee.NumofTrainees).Any(i => Store.Text("Trainee_Numbers_" + i) == id);
        if (GotoResult)
            ResultIdolAdd();
        else
            PlusSameData();
    }

    /// <summary>The group that somebody is a member of, or -1.</summary>
    static int GroupOf(string id)
    {
        for (var g = 0; g < manage_company.NumOfGroups; g++)
        for (var i = 0; i < Store.Int("NumofIdols_" + g); i++)
            if (Store.Text($"Idol_Member_Numbers_{g}_{i}") == id)
                return g;
        return -1;
    }

    // ---------------------------------------------------------------- somebody new

    public static void ResultIdolAdd()
    {
        Enroll(manage_Trainee.NumofTrainees, Result_Numbers_i, Result_Sex);
        Topic_SameIdol = Result_Numbers_i;
        HowManySame = 0;
        MarkSix(0);
        QuestCheck();
    }

    /// <summary>One of the six with whom the game begins; they are the first of the roster.</summary>
    public static void ResultIdolAdd_First()
    {
        GotoResult = true;
        Result_Numbers_i = TutoTrainee[tutoIdol_N];
        Enroll(tutoIdol_N, Result_Numbers_i, TutoResult_Sex[tutoIdol_N]);
        QuestCheck();
    }

    public static void QuestCheck() => Store.Set("Quest_Idol_N_" + Result_Numbers_i, 1);

    /// <summary>A new trainee begins from the base values, whatever an earlier stay in the agency left.</summary>
    static void Enroll(int place, int id, string sex)
    {
        Store.Set("Trainee_Numbers_" + place, id.ToString());
        Store.Set("Trainee_Sex_" + place, sex);
        Store.Set("NumofTrainees", ++manage_Trainee.NumofTrainees);
        foreach (var stat in Master.Stats)
            Stats.Write(id.ToString(), stat, Stats.Base(id, stat));
        foreach (var key in new[] { "Me_Idol_HP_", "Me_Idol_HPmax_", "Me_Idol_Passion_" })
            Store.Set(key + id, 100f);
        Store.Set("Me_Idol_age_" + id, MainPlayerprefs.BCD_age[id]);
        Store.Set("IdolHair" + id, MainPlayerprefs.BCD_Basic_Hair[id]);
        Store.Set("IdolClo" + id, MainPlayerprefs.BCD_Basic_Clo[id]);
        foreach (
            var key in new[]
            {
                "Me_Idol_stagename",
                "IdolSpHair",
                "IdolSpClo",
                "IdolHair_Number",
                "IdolClo_Number",
                "IdolSpHair_Number",
                "IdolSpClo_Number",
                "BEST_Rank_",
            }
        )
            Store.Set(key + id, "");
        foreach (
            var key in new[]
            {
                "SNS_have_Insta",
                "SNS_have_Face",
                "SNS_have_Twi",
                "SNS_have_You",
                "ImNew",
                "EventVera_s",
                "EventVera_s_b",
                "KingOfMask",
                "MyPostionN_",
                "MyCharacerN0_",
                "MyCharacerN1_",
            }
        )
            Store.Set(key + id, 0);
        Store.Set("FriendPoint" + id, 0f);
        if (Store.Int("GPGS_Casting_N" + id) != 0)
            return; // everybody counts once, however often they leave and come back
        Store.Set("GPGS_Achieve_1", Store.Int("GPGS_Achieve_1") + 1);
        Store.Set("GPGS_Casting_N" + id, 1);
        GPGS_controll.Achieve_casting();
    }

    // ---------------------------------------------------------------- somebody who is here already

    /// <summary>Abilities and fans grow by what the character began with.</summary>
    public static void PlusSameData()
    {
        var id = Result_Numbers_i.ToString();
        fan_f = Master.Number(Store.Text($"Char_N_{id}_fan"));
        CalculRank();
        foreach (var stat in Stats.Abilities.Append("fan"))
            Stats.Add(id, stat, Stats.Base(Result_Numbers_i, stat));
        if (Result_Numbers_i == Topic_SameIdol)
            HowManySame++;
        MarkSix(1);
    }

    /// <summary>The grade before it grew, for the result card.</summary>
    public static void CalculRank() =>
        resultcard_trainee.OwnRank =
            Grade.OfCasting(Stats.Fans(Result_Numbers_i.ToString())) ?? resultcard_trainee.OwnRank;

    /// <summary>When six are cast at once, their card marks the new ones.</summary>
    static void MarkSix(int known)
    {
        if (
            casting_controll._10continu == 1
            && casting_controll.casting_N <= 5
            && casting_controll.ContinuousN is >= 0 and < 6
        )
            Tuto_ResultCard_trainee.New_I[casting_controll.ContinuousN] = known;
    }
}
