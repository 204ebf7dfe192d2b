namespace Lumora;

/// <summary>The section that is made anew at every save, since its lists grow and shrink with the game.</summary>
static partial class SaveLists
{
    const int RewardsOfAShow = 3;
    const int Benches = 3;

    // The workshop has so many shapes of each part of a light stick, each in all colours.
    const int StickColours = 12;
    const int StickDecos = 5;
    const int StickLights = 16;
    const int StickHandles = 3;

    const int Townspeople = 25;
    const int FactsOfATownTrainee = 6;

    public static void Changes(SaveSection file)
    {
        foreach (var group in Slots(file.Count("NumOfGroups")))
            LineUp(file, group);

        Trainees(file);
        Belongings(file);
        LaterGifts(file);
        ShowWriters(file);
        Workshop(file);
        City(file);
    }

    static void Trainees(SaveSection file)
    {
        for (var place = 0; place < file.Count("NumofTrainees"); place++)
            file.Texts($"Trainee_Numbers_{place}", $"Trainee_Sex_{place}");

        var people = Math.Max(Master.FirstCast, file.Count(CharacterKeys.Counter));
        for (var id = 0; id < people; id++)
        {
            file.Text("BEST_Rank_" + id);
            file.Int("KingOfMask" + id);
        }

        file.Texts("Kmask_King_N_0", "Kmask_King_N_1", "Kmask_selectID_N_0", "Kmask_selectID_N_1");
        file.Int("Kmask_end");
    }

    static void Belongings(SaveSection file)
    {
        for (var i = 0; i < file.Count("NumofTrophy"); i++)
            file.Text("TrophyInfo" + i, Null);

        file.Ints(Numbered("TopicList_", file.Count("concept_count")));
        foreach (var kind in Catalogue.All)
            file.Ints(Numbered($"My{kind.Name}_", file.Count("NumOf" + kind.Name)));

        file.Text("CompanyTotalRS");
        for (var i = 0; i < file.Count("NumofSupport"); i++)
            file.Text("SupportID" + i, element: "Support_ID" + i);
    }

    /// <summary>Later coupons, building materials and the points of the seasons' events.</summary>
    static void LaterGifts(SaveSection file)
    {
        file.Ints("Tiara_i", "angelband_i", "used_developer");
        file.Ints("used_trainee_rank_a", "used_trainee_rank_b", "used_trainee_rank_c");
        file.Ints("used_item_set_old", "used_item_set");
        file.Int("ALLTOPICCPN_", element: "ALLTOPICCPN");

        file.Ints("used_materials_pack_a", "used_iron_a", "used_bricks_a", "used_apples_a");
        file.Ints("used_materials_pack_b", "used_iron_b", "used_bricks_b", "used_apples_b");
        file.Ints("iron_int", "brick_int", "apple_int", "up_step", "manager_N");

        file.Ints("used_interior_skin_a", "used_interior_skin_b", "used_interior_skin_c", "used_interior_skin_d");
        file.Ints("x_mas_point", "used_retired_d", "evnet_getclo_int", "spring_point", "newyear2019");
    }

    static void ShowWriters(SaveSection file)
    {
        file.Ints(missing: 1, "produ_static_int", "mask_static_int", "bpp_static_int");
        file.Ints("Writer_Pro_L", "Writer_Mask_L", "Writer_Fashion_L");
        file.Floats("Heart_Pro_Am", "Heart_Mask_Am", "Heart_Fashion_Am");
        file.Ints(Numbered("Produ_Reward_", RewardsOfAShow));
        file.Ints(Numbered("Mask_Reward_", RewardsOfAShow));
        file.Ints(Numbered("Fashion_Reward_", RewardsOfAShow));
        file.Int("HaveExperience");
        file.Int("pdu_N", missing: 1);
    }

    /// <summary>The trees, the emeralds, and the parts of light sticks that they buy.</summary>
    static void Workshop(SaveSection file)
    {
        file.Ints("zumbelorakitev", "used_retired_e", "apple_tree_int", "em_tree_int");
        file.Ints("used_emeralds10", "used_emeralds50", "used_emeralds100", "used_emeralds210", "used_emeralds350");
        file.Ints("used_retired_f", "AndroidHat", "mask_i");

        for (var colour = 0; colour < StickColours; colour++)
        {
            file.Ints(StickParts("deco", StickDecos, colour));
            file.Ints(StickParts("light", StickLights, colour));
            file.Ints(StickParts("stick", StickHandles, colour));
        }

        file.Ints("up_step_art", "art_light_stick_on", "used_retired_g", "art_step_int");
    }

    static IEnumerable<string> StickParts(string part, int shapes, int colour) =>
        Enumerable.Range(0, shapes).Select(shape => $"{part}_{shape}_{colour}");

    static void City(SaveSection file)
    {
        file.Ints("qubenatoz", "used_set_trainee_8", "es_int", "ab_int", "es_set_int", "ab_set_int", "ran_Gem");
        file.Int(CharacterKeys.Counter);
        file.Int("ErrorSpClo", missing: 1);

        file.Ints(Numbered("NPC_heart_", Townspeople));
        for (var id = Master.FirstCast; id <= Master.LastTownTrainee; id++)
        {
            file.Int("TR_heart_" + id);
            for (var fact = 0; fact < FactsOfATownTrainee; fact++)
                file.Int($"GetTR_Info_Type_{fact}_{id}");
        }

        file.Ints(Numbered("OSTEL_", first: 1, last: 500));
        file.Ints(Numbered("Mail_", first: 31, last: 40));
        for (var bench = 1; bench <= Benches; bench++)
            file.Ints($"dev_time{bench}", $"dev_fill_int{bench}", $"check_dev_time{bench}");

        file.Int("ab_time");
    }
}
