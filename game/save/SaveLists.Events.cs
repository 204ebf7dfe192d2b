namespace Lumora;

/// <summary>Quests, the survival show and the limited events in the save file.</summary>
static partial class SaveLists
{
    const int Contestants = 35;
    const int OwnTeamPlaces = 3;
    const int ConceptTeamPlaces = 9;
    const int GemEventSeconds = 600;
    const int HairEventSeconds = 7200;

    /// <summary>A quest as its keys call it, and the points that it asks for at first.</summary>
    sealed record Goal(string Name, float Points);

    static readonly Goal s_mainGoal = new("TQ_0_main", 10);

    static readonly Goal[] s_careerGoals =
    [
        new("TQ_0_traineePick", 10),
        new("TQ_1_schedule", 10),
        new("TQ_2_concert", 10),
        new("TQ_3_Album", 10),
        new("TQ_4_Training", 10),
        new("TQ_5_Fancy", 10),
        new("TQ_6_companyLv", 10),
        new("TQ_7_companyIncome", 1_000_000),
        new("TQ_8_GameAcess", 5),
        new("TQ_9_adWatch", 10),
    ];

    static readonly Goal[] s_dailyGoals =
    [
        new("DQ_0_main", 5),
        new("DQ_0_schedule", 5),
        new("DQ_1_adWatch", 10),
        new("DQ_2_luckybox", 3),
        new("DQ_3_acess", 3),
        new("DQ_4_playtime", 3600),
        new("DQ_5_Share", 1),
    ];

    static void Quests(SaveSection file)
    {
        file.Ints("Quest_Tq", "Quest_Rq");
        file.Int("Tq_main_reward_Times", missing: 1);
        file.Float(s_mainGoal.Name + "_pt");
        file.Float(s_mainGoal.Name + "_max", s_mainGoal.Points);

        file.Floats(s_careerGoals.Select(goal => goal.Name + "_pt"));
        foreach (var goal in s_careerGoals)
            file.Float(goal.Name + "_max", goal.Points);

        foreach (var (quest, idols) in xmlcont.Quests.Index())
        {
            file.Int($"Complete_{quest}_i");
            file.Ints(idols.Select(idol => "Quest_Idol_N_" + idol));
        }
    }

    public static void DailyQuests(SaveSection file)
    {
        file.Int("Quest_Dq");
        foreach (var goal in s_dailyGoals)
        {
            file.FloatWithPoint(goal.Name + "_pt");
            file.FloatWithPoint(goal.Name + "_max", goal.Points);
        }

        file.Ints(s_dailyGoals.Select(goal => goal.Name + "_i"));
    }

    public static void SurvivalShow(SaveSection file)
    {
        file.Ints(missing: 1, "pdu_N", "produ_static_int");
        file.Ints("manager_N", "pdu_month_int", "pdu_finish", "bonus_point", "Pdu_NowDebut");
        file.Texts("Produ_selectTR_N", "PduMyTR_Name");
        file.Int("PduMyTR_Rank");
        file.Text("OtherCenterNumber");
        file.Ints(Stat.Concepts.Select(concept => concept.Key + "_p"));

        for (var i = 0; i < Contestants; i++)
        {
            file.Int("PduData_Number_" + i);
            file.Text("PduData_Name_" + i);
            file.Int("PduData_Rank_" + i);
            file.Text("Pdu_Rank_Info_" + i);
        }

        file.Texts(Numbered("Pdu_MyteamInfo_", OwnTeamPlaces));
        for (var i = 0; i < ConceptTeamPlaces; i++)
            file.Texts(Stat.Concepts.Select(concept => $"{concept}_team{i}"));
    }

    public static void Bingo(SaveSection file)
    {
        file.Ints("b_album", "b_concert", "b_hair", "b_sche", "b_all");
        file.Ints("complet_album", "complet_concert", "complet_hair", "complet_sche", "NewSpHair", "NewSpClo");
    }

    public static void GemEvent(SaveSection file)
    {
        file.Int("time_first_check_gem");
        file.Int("event_time", GemEventSeconds);
        file.Int("fill_int");
    }

    public static void HairEvent(SaveSection file)
    {
        file.Int("time_first_check_pickhair");
        file.Int("event_time_pickhair", HairEventSeconds);
        file.Int("fill_int_pickhair");

        file.Ints(event_time_quest.Keys.SecondsLeft, event_time_quest.Keys.SecondsGone);
    }

    public static void MailRewards(SaveSection file)
    {
        file.Ints(Numbered("Mail_", first: 65, last: 74));
        file.Ints("spring_point", "evnet_getclo_int");
    }
}
