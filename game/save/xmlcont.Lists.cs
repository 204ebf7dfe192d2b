namespace Lumora;

/// <summary>Which keys of the store the save file holds, section by section. The same lists read them back.</summary>
public partial class xmlcont
{
    // ---------------------------------------------------------------- what every game has

    static void GameData(SaveSection s)
    {
        s.Step?.Invoke("아-1");
        s.Int("concert_1week_onlyone");
        s.Ints("Mail_", 0, 10);
        s.Ints("cat_love all_sell_check");
        s.Text("CompanyTotalRS", "");
        s.Ints("DontEncry PlusTimes");
        s.Int("TraineeMaxint", 30);
        s.Int("Tutorial_N");
        s.Text("living_text", "0", "living");
        s.Ints("alone idol");
        s.Text("Goolgle_SecuritySystem.01.2018", "", "google_security");
        s.Text("IOS_SecuritySystem.06.2018", "", "ios_security");
        s.Text("WINDOW_SecuritySystem.01.0.2015", "", "window_security");
        s.Int("notice_int_72", 0, "notice_int");
        s.Int("DELMAVOTI", 0, "COUPON");
        s.Int("Operate_year");
        s.Int("Operate_month", 1);
        s.Ints("NumOfGroups MadeFirstGroup NumofTrainees");

        s.Step?.Invoke("아-2");
        s.Text("CompanyName", "null");
        s.Float("Company_Exp");
        s.Int("Company_Lv", 1);
        for (var g = 0; g < 5; g++)
            s.Text("GroupName_" + g, "null", "GroupName" + g);
        for (var g = 0; g < 5; g++)
            s.Text("FanClubName_" + g, "null", "FanClubName" + g);
        for (var g = 0; g < 5; g++)
            s.Text("Group_Gender_" + g, "null");
        s.Text("CompanyHistory_st", ".");

        s.Step?.Invoke("아-3");
        s.Ints("Office_N Off_N Reco_N Prac_N Vera_N Act_N Write_N Comp_N Ven_N");
        for (var g = 0; g < 5; g++)
            Group(s, g);

        s.Step?.Invoke("아-6");
        s.Text("TotalProfit", "0");
        s.Ints("Group_N_limit SecondGroup");
        s.Text("SpecialIdol_Numbers", "null");
        s.Ints("SpecialIdol_Int HowManyTimesSpIdol PlusAbility_i");
        s.Step?.Invoke("아-7");
        s.Int("HowManyGold");
        s.Ints("AkYukDaeApear_", 0, 4);
        s.Ints("NumofTrophy concept_count");
        s.Step?.Invoke("아-8");
        s.Ints("Topic_", 0, 39);
        s.Ints("NumofProduce topic_select_N");
        s.Float("ActTime", 10, true);
        s.Ints("ProducingNow Producing_Sec");
        s.Text("concetp_string", "");
        s.Ints("title_N time_int");
        s.Int("AttendanceCheck_N");
        s.Float("effectPosicionX");
        s.Int("AloneLv");
        s.Text("SavedTime", "null");

        s.Step?.Invoke("아-9");
        s.Ints("Quest_Tq Quest_Rq");
        s.Int("Tq_main_reward_Times", 1);
        s.Float("TQ_0_main_pt");
        s.Float("TQ_0_main_max", 10);
        s.Floats(
            "TQ_0_traineePick_pt TQ_1_schedule_pt TQ_2_concert_pt TQ_3_Album_pt TQ_4_Training_pt TQ_5_Fancy_pt TQ_6_companyLv_pt TQ_7_companyIncome_pt TQ_8_GameAcess_pt TQ_9_adWatch_pt"
        );
        s.Floats(
            "TQ_0_traineePick_max TQ_1_schedule_max TQ_2_concert_max TQ_3_Album_max TQ_4_Training_max TQ_5_Fancy_max TQ_6_companyLv_max",
            10
        );
        s.Float("TQ_7_companyIncome_max", 1_000_000);
        s.Float("TQ_8_GameAcess_max", 5);
        s.Float("TQ_9_adWatch_max", 10);
        foreach (var (quest, idols) in Quests.Index())
        {
            s.Int($"Complete_{quest}_i");
            foreach (var idol in idols)
                s.Int("Quest_Idol_N_" + idol);
        }

        s.Step?.Invoke("아-10");
        s.Ints("emotion_int BUFF_AD BUFF_PROFIT BUFF_SPEED BUFF_AUTO BUFF_EXP BUFF_HP");
        s.Float("ven_speed");
        s.Step?.Invoke("아-11");
        s.Float("PlusOfficeS_hp");
        s.Floats("PracTrain_time RecoTrain_time VeraTrain_time ActTrain_time WriteTrain_time CompTrain_time", 5);
        s.Ints(
            "Lock_vera Lock_act Lock_write Lock_comp officeS_lv vocalS_lv danceS_lv enterS_lv actingS_lv lyrS_lv comS_lv audition_1 audition_2"
        );
        s.Ints("eventFromIdol_", 45, 52);
        s.Ints("event_26 time_first_check event_time fill_int");

        s.Step?.Invoke("아-12");
        s.Ints(
            "NumOfSHair NumOfSClo NumOfHair NumOfClo SavedNumof_Hair SavedNumof_Clo SavedNumof_SpHair SavedNumof_SpClo"
        );
        foreach (var sex in "mf")
            s.Ints(
                $"NewClo_Cool_{sex} NewClo_Cute_{sex} NewClo_Pretty_{sex} NewClo_Sexy_{sex} NewHair_Cool_{sex} NewHair_Cute_{sex} NewHair_Pretty_{sex} NewHair_Sexy_{sex}"
            );
        s.Ints("InvenNotice_m InvenNotice_f S_InvenNotice");

        s.Step?.Invoke("아-13");
        s.Ints("Reco_T_Lv Prac_T_Lv Vera_T_Lv Act_T_Lv Write_T_Lv Comp_T_Lv", 1);
        s.Floats("Reco_T_pt Prac_T_pt Vera_T_pt Act_T_pt Write_T_pt Comp_T_pt", 1);
        s.Int("beverage_lv", 1);
        s.Ints("venT_lv vocalT_lv danceT_lv enterT_lv actingT_lv lyrT_lv comT_lv FirstOnce");
        s.Ints(
            """
            used_gems100_a used_gems1000_a used_buff_hp used_buff_speed used_buff_auto used_buff_exp used_buff_profit used_buff_ad used_buff_pack used_gold1e11 used_gold1e14 used_gold1e16
            used_gems100_b used_gems500 used_gems1000_b used_gems5000 used_gems10000 used_gems20000 used_gems30000 used_gems40000 used_retired_c used_item_package used_gold100m
            used_set_trainee_1 used_set_trainee_2 used_set_trainee_3 used_set_trainee_b_card used_set_trainee_4 used_set_trainee_5 used_set_trainee_6 used_sp_hair_a used_sp_hair_b used_set_trainee_7 used_sp_hair_card
            used_end_album_sale_a used_end_concert_sale_a used_event_timer_a used_clear_production_a used_end_album_sale_b used_end_concert_sale_b used_event_timer_b used_clear_production_b
            """.ReplaceLineEndings(" ")
        );
        for (var i = 0; i < 25; i++)
            foreach (var kind in new[] { "W_HAIR_", "M_HAIR_", "W_CLO_", "M_CLO_" })
            foreach (var concept in new[] { "COOL", "CUTE", "PRETTY", "SEXY" })
                s.Int(kind + concept + i);
        s.Ints("Mail_", 11, 30);
        s.Ints("hairband_i _how_num");
        s.Ints("home_lv living_lv kitchen_lv bathroom_lv room1_lv room2_lv room3_lv room4_lv room5_lv", 1);
        for (var i = 20; i < 24; i++)
            s.Ints($"Skin_Living_{i} Skin_Toilet_{i} Skin_Room_{i}");
        s.Ints("Skin_Wallpaper_living_", 20, 28);
        s.Ints("Skin_Wallpaper_toilet_", 20, 28);
        s.Ints("Skin_Wallpaper_room_", 20, 28);
        s.Ints("BoughtSkin_", 20, 23);
        s.Int("NumofSupport");
        s.Ints("sup_co_", 0, 5);
        s.Ints("sup_cu_", 0, 5);
        s.Ints("sup_pt_", 0, 5);
        s.Ints("sup_s_", 0, 5);
        s.Ints("PetPoint_", 1, 6);
        s.Ints("PetPoint_8 PetPoint_9 used_retired_a used_retired_b");
        for (var i = 0; i < 10; i++)
            s.Ints($"f_{i} m_{i}");
        s.Int("used_friendship_max");

        // the groups once more, under the names of their keys
        var groups = s.Int("NumOfGroups");
        s.Ints("NowGroup_N MadeFirstGroup NumofTrainees");
        for (var g = 0; g < groups; g++)
        {
            var members = s.Int("NumofIdols_" + g);
            s.Text("GroupName_" + g, "");
            s.Text("Group_Gender_" + g, "null");
            s.Texts($"FanClubName_{g} CenterN_{g} Leader_N{g}");
            for (var m = 0; m < members; m++)
                s.Text($"Idol_Member_Numbers_{g}_{m}", "");
        }
        var produced = s.Int("NumofProduce");
        for (var i = 0; i < produced; i++)
            s.Text("ProduceIdolNumbers_" + i, "");
        Shows(s);
        Events(s);
        DailyQuests(s);
        s.Text("lang_int", "");
    }

    /// <summary>The idols of each collection quest.</summary>
    public static readonly IReadOnlyList<int[]> Quests =
    [
        [6, 9],
        [5, 15, 16, 17],
        [7, 11, 22, 23],
        [8, 12, 14, 24],
        [3, 19],
        [10, 13, 20, 48],
        [28, 66, 81],
        [39, 40, 50, 51],
        [32, 33, 34, 64],
        [30, 31, 60, 90],
        [52, 53, 70],
        [41, 91, 100],
        [76, 77, 95, 102],
        [62, 63, 92, 93],
        [0, 1, 18, 143],
        [130, 131, 135, 136],
    ];

    static void Group(SaveSection s, int g)
    {
        s.Step?.Invoke("아-4");
        for (var m = 0; m < 10; m++)
            s.Text($"Idol_Member_Numbers_{g}_{m}", "null", $"MemberN_{g}_{m}");
        s.Step?.Invoke("아-5");
        s.Int("Memeber_N_limit_" + g, 5);
        s.Int("NumofIdols_" + g);
        s.Text("GroupTitleNumber" + g, "");
        s.Int("NumofTitle" + g);
        s.Text("ResultStick_ID_" + g, "null");
        s.Int("year_" + g);
        s.Int("month_" + g, 1);
        s.Int("ContractYear" + g);
        s.Int("ContractCheck" + g, 1);
        s.Ints(
            $"Eventfestival{g} Eventfestival_b{g} EventVera{g} EventVera_b{g} EventHomeMaster{g} EventHomMaster_b{g} FirstRank1{g}"
        );
        s.Text("all_RS_" + g, "0");
        s.Floats($"new_all_RS_{g} new_all_MS_{g} new_all_YV_{g}");
        s.Text("Group_TotalProfit_" + g, "0");
        s.Ints($"album_N{g} ConcertTimes_{g} Living_Wall_N{g} Toilet_Wall_N{g}");
        Rooms("Wall_N");
        s.Ints($"Kitchen_Fur_N{g} TV_Fur_N{g} Toilet_Fur_N{g}");
        Rooms("Fur_N");
        s.Ints($"Fur_living_Select{g} Fur_Toilet_Select{g}");
        for (var r = 0; r < 5; r++)
            s.Int($"Fur_Room{r}_Select{g}");
        for (var r = 0; r < 5; r++)
            s.Text($"Room{r}_Sup{g}", "");
        s.Int("HOME_N" + g);
        for (var r = 2; r < 7; r++)
            s.Ints($"RoomMate{g}{r}_", 0, 1, 1000); // 1000: an empty bed
        void Rooms(string what)
        {
            for (var r = 0; r < 5; r++)
                s.Int($"Room{r}_{what}{g}");
        }
    }

    static void Shows(SaveSection s)
    {
        s.Ints("pdu_N produ_static_int", 1);
        s.Ints("manager_N pdu_month_int pdu_finish bonus_point Pdu_NowDebut");
        s.Texts("Produ_selectTR_N PduMyTR_Name");
        s.Int("PduMyTR_Rank");
        s.Text("OtherCenterNumber", "");
        s.Ints("cool_p cute_p pretty_p sexy_p");
        for (var i = 0; i < 35; i++)
        {
            s.Int("PduData_Number_" + i);
            s.Text("PduData_Name_" + i, "");
            s.Int("PduData_Rank_" + i);
            s.Text("Pdu_Rank_Info_" + i, "");
        }
        for (var i = 0; i < 3; i++)
            s.Text("Pdu_MyteamInfo_" + i, "");
        for (var i = 0; i < 9; i++)
            s.Texts($"Cool_team{i} Cute_team{i} Pretty_team{i} Sexy_team{i}");
        Tell(
            s,
            "PduSave",
            "PDU 전체 저장 완료",
            "pdu_month_int pdu_finish Produ_selectTR_N PduMyTR_Name PduMyTR_Rank Pdu_Rank_Info_0"
        );
    }

    static void Events(SaveSection s)
    {
        s.Ints(
            "b_album b_concert b_hair b_sche b_all complet_album complet_concert complet_hair complet_sche NewSpHair NewSpClo"
        );
        Tell(s, "BingoSave", "빙고 이벤트 저장 완료", "b_album b_concert b_hair b_sche b_all");
        s.Int("time_first_check_gem");
        s.Int("event_time", 600);
        s.Int("fill_int");
        Tell(s, "GemEventSave", "젬 이벤트 저장 완료", "time_first_check_gem event_time fill_int");
        s.Int("time_first_check_pickhair");
        s.Int("event_time_pickhair", 7200);
        s.Int("fill_int_pickhair");
        Tell(s, "PickHairEventSave", "저장 완료", "time_first_check_pickhair event_time_pickhair fill_int_pickhair");
        s.Ints("Mail_", 65, 74);
        s.Ints("spring_point evnet_getclo_int");
        Tell(s, "MailSave", "메일 데이터 저장 완료", "Mail_68 Mail_69 Mail_74 spring_point evnet_getclo_int");
    }

    static void DailyQuests(SaveSection s)
    {
        s.Int("Quest_Dq");
        foreach (
            var (quest, most) in new[]
            {
                ("0_main", 5),
                ("0_schedule", 5),
                ("1_adWatch", 10),
                ("2_luckybox", 3),
                ("3_acess", 3),
                ("4_playtime", 3600),
                ("5_Share", 1),
            }
        )
        {
            s.Float($"DQ_{quest}_pt", 0, true);
            s.Float($"DQ_{quest}_max", most, true);
        }
        s.Ints("DQ_0_main_i DQ_0_schedule_i DQ_1_adWatch_i DQ_2_luckybox_i DQ_3_acess_i DQ_4_playtime_i DQ_5_Share_i");
        Tell(
            s,
            "DailyQuestSave",
            "데일리 퀘스트 저장 완료",
            "DQ_0_main_pt DQ_0_schedule_pt DQ_1_adWatch_pt DQ_4_playtime_pt"
        );
    }

    static void Tell(SaveSection s, string what, string done, string keys)
    {
        if (!s.Reads)
            Log.Write(
                "xmlcont][" + what,
                done + string.Concat(keys.Split(' ').Select(k => $" / {k}: {Store.All.GetValueOrDefault(k, "<없음>")}"))
            );
    }

    // ---------------------------------------------------------------- what grows and shrinks with the game

    static void Changes(SaveSection s)
    {
        for (var g = 0; g < s.Count("NumOfGroups"); g++)
        {
            s.Texts($"CenterN_{g} Leader_N{g}");
            foreach (var part in new[] { "light", "stick", "deco" })
                s.Text($"art_{part}/{g}", "", $"art_{part}{g}");
            for (var m = 0; m < s.Count("NumofIdols_" + g); m++)
                if (int.TryParse(s.Text($"Idol_Member_Numbers_{g}_{m}", ""), out var id))
                    Member(s, id);
        }
        for (var i = 0; i < s.Count("NumofTrainees"); i++)
            s.Texts($"Trainee_Numbers_{i} Trainee_Sex_{i}");
        for (var c = 0; c < Math.Max(146, s.Count("SavedNumof_Trainee")); c++)
        {
            s.Text("BEST_Rank_" + c, "");
            s.Int("KingOfMask" + c);
        }
        s.Texts("Kmask_King_N_0 Kmask_King_N_1 Kmask_selectID_N_0 Kmask_selectID_N_1");
        s.Int("Kmask_end");
        for (var i = 0; i < s.Count("NumofTrophy"); i++)
            s.Text("TrophyInfo" + i, "null");
        s.Ints("TopicList_", 0, s.Count("concept_count") - 1);
        s.Ints("MyHair_", 0, s.Count("NumOfHair") - 1);
        s.Ints("MyClo_", 0, s.Count("NumOfClo") - 1);
        s.Ints("MySHair_", 0, s.Count("NumOfSHair") - 1);
        s.Ints("MySClo_", 0, s.Count("NumOfSClo") - 1);
        s.Text("CompanyTotalRS", "");
        for (var i = 0; i < s.Count("NumofSupport"); i++)
            s.Text("SupportID" + i, "", "Support_ID" + i);

        s.Ints(
            "Tiara_i angelband_i used_developer used_trainee_rank_a used_trainee_rank_b used_trainee_rank_c used_item_set_old used_item_set"
        );
        s.Int("ALLTOPICCPN_", 0, "ALLTOPICCPN");
        s.Ints(
            "used_materials_pack_a used_iron_a used_bricks_a used_apples_a used_materials_pack_b used_iron_b used_bricks_b used_apples_b iron_int brick_int apple_int up_step manager_N"
        );
        s.Ints(
            "used_interior_skin_a used_interior_skin_b used_interior_skin_c used_interior_skin_d x_mas_point used_retired_d evnet_getclo_int spring_point newyear2019"
        );
        s.Ints("produ_static_int mask_static_int bpp_static_int", 1);
        s.Ints("Writer_Pro_L Writer_Mask_L Writer_Fashion_L");
        s.Floats("Heart_Pro_Am Heart_Mask_Am Heart_Fashion_Am");
        s.Ints("Produ_Reward_", 0, 2);
        s.Ints("Mask_Reward_", 0, 2);
        s.Ints("Fashion_Reward_", 0, 2);
        s.Int("HaveExperience");
        s.Int("pdu_N", 1);
        s.Ints(
            "zumbelorakitev used_retired_e apple_tree_int em_tree_int used_emeralds10 used_emeralds50 used_emeralds100 used_emeralds210 used_emeralds350 used_retired_f AndroidHat mask_i"
        );
        for (var i = 0; i < 12; i++)
        {
            for (var k = 0; k < 5; k++)
                s.Int($"deco_{k}_{i}");
            for (var k = 0; k < 16; k++)
                s.Int($"light_{k}_{i}");
            for (var k = 0; k < 3; k++)
                s.Int($"stick_{k}_{i}");
        }
        s.Ints(
            "up_step_art art_light_stick_on used_retired_g art_step_int qubenatoz used_set_trainee_8 es_int ab_int es_set_int ab_set_int ran_Gem SavedNumof_Trainee"
        );
        s.Int("ErrorSpClo", 1);
        s.Ints("NPC_heart_", 0, 24);
        for (var c = 146; c < 152; c++)
        {
            s.Int("TR_heart_" + c);
            for (var i = 0; i < 6; i++)
                s.Int($"GetTR_Info_Type_{i}_{c}");
        }
        s.Ints("OSTEL_", 1, 500);
        s.Ints("Mail_", 31, 40);
        s.Ints(
            "dev_time1 dev_fill_int1 check_dev_time1 dev_time2 dev_fill_int2 check_dev_time2 dev_time3 dev_fill_int3 check_dev_time3 ab_time"
        );
    }

    static void Member(SaveSection s, int id)
    {
        s.Texts($"IdolHair_Number{id} IdolClo_Number{id} IdolSpHair_Number{id} IdolSpClo_Number{id}");
        s.Ints($"SNS_have_Insta{id} SNS_have_Face{id} SNS_have_Twi{id} SNS_have_You{id}");
        s.Ints($"SNS_Insta_Lv{id} SNS_Face_Lv{id} SNS_Twi_Lv{id} SNS_You_Lv{id}", 1);
        foreach (var lesson in new[] { "prac", "reco", "vera", "act", "write", "comp" })
            s.Ints($"{lesson}100man_{id} {lesson}1man_{id}");
        s.Float("FriendPoint" + id);
        s.Ints($"ImNew{id} MyPostionN_{id} MyCharacerN0_{id} MyCharacerN1_{id}");
    }
}
