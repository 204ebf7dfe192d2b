namespace Lumora;

/// <summary>The current group breaks up: its members are trainees again, and the groups above it move down one slot with everything they have.</summary>
public static class Disbanding
{
    /// <summary>All that belongs to a slot, with what an empty one has. "RoomMate" stands before the slot, the bed after it.</summary>
    static readonly (object Empty, string Keys)[] s_families =
    [
        (
            "",
            "GroupName_ Group_Gender_ FanClubName_ CenterN_ Leader_N GroupTitleNumber all_RS_ Group_TotalProfit_ ResultStick_ID_ art_light/ art_stick/ art_deco/ Room0_Sup Room1_Sup Room2_Sup Room3_Sup Room4_Sup"
        ),
        (0f, "new_all_RS_ new_all_MS_ new_all_YV_"),
        (
            0,
            """
            year_ month_ ContractYear ContractCheck NumofTitle Eventfestival Eventfestival_b EventVera EventVera_b EventHomeMaster EventHomMaster_b SanginApear_ AkYukDaeApear_ album_N ConcertTimes_
            art_light_stick_on Sche_Made_ sche_month_G[0]_ sche_month_G[1]_ sche_month_G[2]_ sche_month_G[3]_ sche_month_G[4]_ sche_month_G[5]_ sche_month_G[6]_ sche_month_S[0]_ sche_month_S[1]_
            sche_month_S[2]_ sche_month_S[3]_ group_N_int_ solo_N_int_ Living_Wall_N Toilet_Wall_N Room0_Wall_N Room1_Wall_N Room2_Wall_N Room3_Wall_N Room4_Wall_N Kitchen_Fur_N TV_Fur_N Toilet_Fur_N
            Room0_Fur_N Room1_Fur_N Room2_Fur_N Room3_Fur_N Room4_Fur_N Fur_living_Select Fur_Toilet_Select Fur_Room0_Select Fur_Room1_Select Fur_Room2_Select Fur_Room3_Select Fur_Room4_Select HOME_N
            """
        ),
        (
            1000,
            """
            Solo_Fan_meeting_Numbers_ Solo_Audiostar_Numbers_ Solo_Autograph_Numbers_ Solo_Beverage_CF_Numbers_ Solo_Cinematopraphy_Numbers_ Solo_Drama_shooting_Numbers_ Solo_FcountDown_Numbers_
            Solo_first_pitch_Numbers_ Solo_Knowing_sis_Numbers_ Solo_Mobile_phone_Numbers_ Solo_Radio_Numbers_ Solo_Running_woman_Numbers_ Solo_visible_radio_Numbers_ Solo_WApp_Numbers_
            """
        ),
    ];
    static readonly string[] s_beds = ["2_0", "2_1", "3_0", "3_1", "4_0", "4_1", "5_0", "5_1", "6_0", "6_1"];

    /// <summary>Every key of a slot with what it has when it is empty.</summary>
    static IEnumerable<(string Key, object Empty, object Missing)> Keys(int slot)
    {
        foreach (var (empty, keys) in s_families)
        foreach (var key in keys.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            yield return (key + slot, empty, empty is 1000 ? 0 : empty);
        foreach (var bed in s_beds)
            yield return ("RoomMate" + slot + bed, 1000, 1000);
    }

    static object Read(string key, object missing) =>
        missing switch
        {
            int i => Store.Int(key, i),
            float f => Store.Float(key, f),
            _ => Store.Text(key),
        };

    static void Write(string key, object value)
    {
        if (value is int i)
            Store.Set(key, i);
        else if (value is float f)
            Store.Set(key, f);
        else
            Store.Set(key, (string)value);
    }

    /// <summary>With the open roster of the manage panel, which follows at once.</summary>
    public static void Run(manage_Trainee? roster = null)
    {
        var gone = IdolGroup.NowGroup_N = Store.Int("NowGroup_N");
        var groups = Store.Int("NumOfGroups");
        foreach (var id in IdolGroup.Members(gone))
        {
            Leaving.TakeOffClothes(id);
            Leaving.GiveUpRoles(id);
            var sex = Leaving.ToRoster(id);
            roster?.OwnTrainee_Numbers.Add(id);
            roster?.OwnTrainee_Sex.Add(sex);
        }
        if (roster != null)
        {
            roster.FindBestTrainee();
            roster.ReInstantBoxes();
            roster.SetNumofTrainee_T();
        }
        manage_company.Remember(Store.Text("GroupName_" + gone), 3);

        for (var slot = gone; slot < groups - 1; slot++)
            foreach (var (to, from) in Keys(slot).Zip(Keys(slot + 1)))
                Write(to.Key, Read(from.Key, from.Missing));
        if (gone < groups)
            foreach (var (key, empty, _) in Keys(groups - 1))
                Write(key, empty);
        MoveMembers(gone);

        Store.Set("NumOfGroups", manage_company.NumOfGroups = groups - 1);
        Store.Set("NowGroup_N", IdolGroup.NowGroup_N = 0);
        Store.Set("Sche_Made_0", 0);
        manage_company.Idol_Numbers_List = [.. Enumerable.Repeat("", Math.Max(0, groups - 1))];
        StopBusiness();
        IdolGroup.Follow();
    }

    static void MoveMembers(int gone)
    {
        int Count(int slot) => Store.Int("NumofIdols_" + slot);
        for (var i = 0; i < Count(gone); i++)
            Store.Set($"Idol_Member_Numbers_{gone}_{i}", "");
        for (var slot = gone; slot < 4; slot++)
        {
            for (var i = 0; i < Count(slot + 1); i++)
                Store.Set($"Idol_Member_Numbers_{slot}_{i}", Store.Text($"Idol_Member_Numbers_{slot + 1}_{i}"));
            Store.Set("NumofIdols_" + slot, Count(slot + 1));
            Store.Set("Memeber_N_limit_" + slot, Store.Int("Memeber_N_limit_" + (slot + 1), 5));
        }
        Store.Set("NumofIdols_4", 0);
        Store.Set("Memeber_N_limit_4", 5);
    }

    /// <summary>No album is made or sold, and no concert is on.</summary>
    static void StopBusiness()
    {
        concert_notifi.concert_chcek_int = 0;
        Store.Set("ProducingNow", Producing_controll.ProducingNow = 0);
        Scene.Find<Main_controll>("Main_panel")?.SetProducingNow();
        Scene.Find("Album_sell(Clone)")?.Remove();
    }
}
