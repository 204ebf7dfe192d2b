namespace Lumora;

/// <summary>
/// Which keys of the store the save file holds. The same lists write them and read them back. Their order is that of
/// the file, which grew with the game, so a topic may come up more than once. A new key needs no place here: what the
/// lists do not name is saved among the <see cref="OtherKeys"/>.
/// </summary>
static partial class SaveLists
{
    /// <summary>What the file says in place of some texts that the store does not have.</summary>
    const string Null = "null";

    const int TopicCount = 40;
    const int FirstInteriorSkin = 20;
    const int LastInteriorSkin = 23;
    const int LastWallpaper = 28;
    const int PackItems = 25;

    static readonly string[] s_sexes = ["m", "f"];
    static readonly string[] s_packs = ["W_HAIR_", "M_HAIR_", "W_CLO_", "M_CLO_"];

    /// <summary>The section of what every game has.</summary>
    public static void GameData(SaveSection file)
    {
        file.Step("아-1");
        Player(file);

        file.Step("아-2");
        Names(file);

        file.Step("아-3");
        file.Ints("Office_N", "Off_N", "Reco_N", "Prac_N", "Vera_N", "Act_N", "Write_N", "Comp_N", "Ven_N");
        foreach (var group in Slots(Group.MostGroups))
            GroupSlot(file, group);

        file.Step("아-6");
        Agency(file);

        file.Step("아-8");
        Production(file);

        file.Step("아-9");
        Quests(file);

        file.Step("아-10");
        file.Ints("emotion_int", "BUFF_AD", "BUFF_PROFIT", "BUFF_SPEED", "BUFF_AUTO", "BUFF_EXP", "BUFF_HP");
        file.Float("ven_speed");

        file.Step("아-11");
        Office(file);

        file.Step("아-12");
        Inventory(file);

        file.Step("아-13");
        Teachers(file);
        file.Ints(s_firstCoupons);
        Gifts(file);
        Home(file);
        Pets(file);
        FoundedGroups(file);
    }

    static void Player(SaveSection file)
    {
        file.Int("concert_1week_onlyone");
        file.Ints(Numbered("Mail_", first: 0, last: 10));
        file.Ints("cat_love", "all_sell_check");
        file.Text("CompanyTotalRS");
        file.Ints("DontEncry", "PlusTimes");
        file.Int("TraineeMaxint", Roster.FirstCapacity);
        file.Int("Tutorial_N");

        file.Text("living_text", missing: "0", element: "living");
        file.Ints("alone", "idol");
        file.Text("Goolgle_SecuritySystem.01.2018", element: "google_security");
        file.Text("IOS_SecuritySystem.06.2018", element: "ios_security");
        file.Text("WINDOW_SecuritySystem.01.0.2015", element: "window_security");
        file.Int("notice_int_72", element: "notice_int");
        file.Int("DELMAVOTI", element: "COUPON");

        file.Int("Operate_year");
        file.Int("Operate_month", missing: 1);
        file.Ints("NumOfGroups", "MadeFirstGroup", "NumofTrainees");
    }

    static void Names(SaveSection file)
    {
        file.Text("CompanyName", Null);
        file.Float("Company_Exp");
        file.Int("Company_Lv", missing: 1);
        GroupNames(file);
        file.Text("CompanyHistory_st", missing: ".");
    }

    static void Agency(SaveSection file)
    {
        file.Text("TotalProfit", missing: "0");
        file.Ints("Group_N_limit", "SecondGroup");
        file.Text("SpecialIdol_Numbers", Null);
        file.Ints("SpecialIdol_Int", "HowManyTimesSpIdol", "PlusAbility_i");

        file.Step("아-7");
        file.Int("HowManyGold");
        foreach (var group in Slots(Group.MostGroups))
            file.Ints(group, GroupKeys.SportsDayCame);

        file.Ints("NumofTrophy", "concept_count");
    }

    static void Production(SaveSection file)
    {
        file.Ints(Numbered("Topic_", TopicCount));
        file.Ints("NumofProduce", "topic_select_N");
        file.FloatWithPoint("ActTime", MainPlayerprefs.HomeActionSeconds);
        file.Ints("ProducingNow", "Producing_Sec");
        file.Text("concetp_string");
        file.Ints("title_N", "time_int", "AttendanceCheck_N");
        file.Float("effectPosicionX");
        file.Int("AloneLv");
        file.Text("SavedTime", Null);
    }

    static void Office(SaveSection file)
    {
        file.Float("PlusOfficeS_hp");
        file.Floats(MainPlayerprefs.LessonSeconds, MainPlayerprefs.LessonTimeKeys);
        file.Ints("Lock_vera", "Lock_act", "Lock_write", "Lock_comp");
        file.Ints("officeS_lv", "vocalS_lv", "danceS_lv", "enterS_lv", "actingS_lv", "lyrS_lv", "comS_lv");
        file.Ints("audition_1", "audition_2");
        file.Ints(Numbered("eventFromIdol_", first: 45, last: 52));
        file.Ints("event_26", "time_first_check", "event_time", "fill_int");
    }

    static void Inventory(SaveSection file)
    {
        file.Ints("NumOfSHair", "NumOfSClo", "NumOfHair", "NumOfClo");
        file.Ints(Catalogue.All.Select(kind => kind.Counter));
        foreach (var sex in s_sexes)
        {
            file.Ints(Stat.Concepts.Select(concept => $"NewClo_{concept}_{sex}"));
            file.Ints(Stat.Concepts.Select(concept => $"NewHair_{concept}_{sex}"));
        }

        file.Ints("InvenNotice_m", "InvenNotice_f", "S_InvenNotice");
    }

    static void Teachers(SaveSection file)
    {
        file.Ints(missing: 1, "Reco_T_Lv", "Prac_T_Lv", "Vera_T_Lv", "Act_T_Lv", "Write_T_Lv", "Comp_T_Lv");
        file.Floats(missing: 1, "Reco_T_pt", "Prac_T_pt", "Vera_T_pt", "Act_T_pt", "Write_T_pt", "Comp_T_pt");
        file.Int(Drink.LevelKey, missing: 1);
        file.Ints("venT_lv", "vocalT_lv", "danceT_lv", "enterT_lv", "actingT_lv", "lyrT_lv", "comT_lv");
        file.Int("FirstOnce");
    }

    static void Gifts(SaveSection file)
    {
        for (var i = 0; i < PackItems; i++)
        {
            foreach (var pack in s_packs)
                file.Ints(Stat.Concepts.Select(concept => pack + concept.Key.ToUpperInvariant() + i));
        }

        file.Ints(Numbered("Mail_", first: 11, last: 30));
        file.Ints("hairband_i", "_how_num");
    }

    static void Home(SaveSection file)
    {
        file.Ints(missing: 1, "home_lv", "living_lv", "kitchen_lv", "bathroom_lv");
        file.Ints(missing: 1, "room1_lv", "room2_lv", "room3_lv", "room4_lv", "room5_lv");
        for (var skin = FirstInteriorSkin; skin <= LastInteriorSkin; skin++)
            file.Ints($"Skin_Living_{skin}", $"Skin_Toilet_{skin}", $"Skin_Room_{skin}");

        file.Ints(Numbered("Skin_Wallpaper_living_", FirstInteriorSkin, LastWallpaper));
        file.Ints(Numbered("Skin_Wallpaper_toilet_", FirstInteriorSkin, LastWallpaper));
        file.Ints(Numbered("Skin_Wallpaper_room_", FirstInteriorSkin, LastWallpaper));
        file.Ints(Numbered("BoughtSkin_", FirstInteriorSkin, LastInteriorSkin));

        file.Int("NumofSupport");
        file.Ints(Numbered("sup_co_", count: 6));
        file.Ints(Numbered("sup_cu_", count: 6));
        file.Ints(Numbered("sup_pt_", count: 6));
        file.Ints(Numbered("sup_s_", count: 6));
    }

    /// <summary>The pets, and the coupons that came to the game with them.</summary>
    static void Pets(SaveSection file)
    {
        const int CodesOfEachSex = 10;

        file.Ints(Numbered("PetPoint_", first: 1, last: 6));
        file.Ints("PetPoint_8", "PetPoint_9", "used_retired_a", "used_retired_b");
        for (var i = 0; i < CodesOfEachSex; i++)
            file.Ints($"f_{i}", $"m_{i}");

        file.Int("used_friendship_max");
    }

    static IEnumerable<string> Numbered(string name, int first, int last) =>
        Enumerable.Range(first, last - first + 1).Select(number => name + number);

    /// <summary>So many keys, numbered from 0.</summary>
    static IEnumerable<string> Numbered(string name, int count) =>
        Enumerable.Range(0, Math.Max(0, count)).Select(number => name + number);
}
