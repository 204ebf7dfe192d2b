using static Lumora.GroupKeys;

namespace Lumora;

/// <summary>The groups and their members in the save file.</summary>
static partial class SaveLists
{
    static readonly string[] s_lessons = ["prac", "reco", "vera", "act", "write", "comp"];

    static IEnumerable<Group> Slots(int count) =>
        Enumerable.Range(0, Math.Clamp(count, 0, Group.MostGroups)).Select(slot => new Group(slot));

    /// <summary>The keys of the places that are taken, by the count that the file has.</summary>
    static IEnumerable<GroupKey<string>> TakenPlaces(SaveSection file, Group group) =>
        Members.Take(file.Count(MemberCount.Of(group.Slot)));

    static void GroupNames(SaveSection file)
    {
        foreach (var group in Slots(Group.MostGroups))
            file.Text(group, Name, Null, element: $"GroupName{group}");

        foreach (var group in Slots(Group.MostGroups))
            file.Text(group, FanClub, Null, element: $"FanClubName{group}");

        foreach (var group in Slots(Group.MostGroups))
            file.Text(group, Gender, Null);
    }

    /// <summary>What a slot has, with or without a group in it.</summary>
    static void GroupSlot(SaveSection file, Group group)
    {
        file.Step("아-4");
        foreach (var (place, member) in Members.Index())
            file.Text(group, member, Null, element: $"MemberN_{group}_{place}");

        file.Step("아-5");
        file.Ints(group, MemberLimit, MemberCount);
        Career(file, group);
        Dorm(file, group);
    }

    static void Career(SaveSection file, Group group)
    {
        file.Text(group, Title);
        file.Ints(group, TitleCount);
        file.Text(group, LightStick, Null);
        file.Ints(group, Year, Month, ContractYear, ContractCheck);
        file.Ints(group, Festivals, FestivalsTold, VarietyShows, VarietyShowsTold, HomeMaster, HomeMasterTold);

        file.Ints(group, WasNumberOne);
        file.Text(group, TotalAlbumSales, missing: "0");
        file.Floats(group, BestRecordSales, BestStreams, BestVideoViews);
        file.Text(group, TotalProfit, missing: "0");
        file.Ints(group, Albums, Concerts);
    }

    static void Dorm(SaveSection file, Group group)
    {
        file.Ints(group, [LivingWall, BathroomWall, .. BedroomWalls]);
        file.Ints(group, [KitchenFurniture, TvFurniture, BathroomFurniture, .. BedroomFurniture]);
        file.Ints(group, [LivingChoice, BathroomChoice, .. BedroomChoices]);
        file.Texts(group, BedroomSupport);
        file.Ints(group, HomeSkin);
        file.Ints(group, Beds);
    }

    /// <summary>The groups once more, under the names of their keys, and who makes the running album.</summary>
    static void FoundedGroups(SaveSection file)
    {
        file.Ints("NumOfGroups", "NowGroup_N", "MadeFirstGroup", "NumofTrainees");
        foreach (var group in Slots(file.Count("NumOfGroups")))
        {
            file.Ints(group, MemberCount);
            file.Text(group, Name);
            file.Text(group, Gender, Null);
            file.Texts(group, FanClub, Center, Leader);
            file.Texts(group, TakenPlaces(file, group));
        }

        file.Int("NumofProduce");
        file.Texts(Numbered("ProduceIdolNumbers_", file.Count("NumofProduce")));
    }

    static void LineUp(SaveSection file, Group group)
    {
        file.Texts(group, Center, Leader);
        file.Text(group, OwnStickLight, element: $"art_light{group}");
        file.Text(group, OwnStickHandle, element: $"art_stick{group}");
        file.Text(group, OwnStickDeco, element: $"art_deco{group}");
        foreach (var place in TakenPlaces(file, group))
        {
            // Not Character.Parse: the file may know more people than the store that it is about to replace.
            if (int.TryParse(file.Text(group, place), out var id))
                Member(file, id);
        }
    }

    static void Member(SaveSection file, int id)
    {
        file.Texts(Catalogue.All.Select(kind => $"Idol{kind.WornName}_Number{id}"));
        file.Ints(SocialAccount.Kinds.Select(network => $"SNS_have_{network}{id}"));
        file.Ints(missing: 1, SocialAccount.Kinds.Select(network => $"SNS_{network}_Lv{id}"));
        foreach (var lesson in s_lessons)
            file.Ints($"{lesson}100man_{id}", $"{lesson}1man_{id}");

        file.Float($"FriendPoint{id}");
        file.Ints($"ImNew{id}", $"MyPostionN_{id}", $"MyCharacerN0_{id}", $"MyCharacerN1_{id}");
    }
}
