namespace Lumora;

/// <summary>A member leaves the group and is a trainee again.</summary>
public partial class manage_Group
{
    const int NoRoommate = 1000;

    public void Expulsion_Notice()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;
        if (Store.Int("NumofTrainees") >= Store.Int("TraineeMaxint", 30))
        {
            notification_controll.Show(Notice.NoRoomToRelease);
            return;
        }
        if (Agency.Refuses())
            return;
        if (Idol_Numbers.Count < 2 || Selected is not { } id)
            notification_controll.Show(Notice.LastMember);
        else
            ReallyExpulsion.Ask(1, id);
    }

    /// <summary>Releases the selected member.</summary>
    public void Expulsion()
    {
        if (Selected is not { } id)
            return;
        if (IsCenter(id))
            Store.Set("CenterN_" + Group, "");
        Leaving.GiveUpRoles(id);
        Store.Set("Sche_Made_" + Group, 0);
        Leaving.TakeOffClothes(id);
        var sex = Leaving.ToRoster(id);
        if (Node.Get<manage_Trainee>() is { } roster)
        {
            roster.OwnTrainee_Numbers.Add(id);
            roster.OwnTrainee_Sex.Add(sex);
            roster.SetNumofTrainee_T();
            roster.FindBestTrainee();
            roster.ReInstantBoxes();
        }
        Idol_Numbers.Remove(id);
        Store.Set("NumofIdols_" + Group, Idol_Numbers.Count);
        for (var i = 0; i < MostPlaces; i++)
            Store.Set($"Idol_Member_Numbers_{Group}_{i}", Idol_Numbers.ElementAtOrDefault(i) ?? "");
        LeaveBed(id);
        Renew();
        foreach (var place in Main_controll.Main_Panel.Below<IFollowsGroup>().ToArray())
            place.GroupChanged();
        setIdolsinOffice.OnView?.Manage_GetArray();
    }

    /// <summary>Who shared the room gets the first bed.</summary>
    static void LeaveBed(string id)
    {
        for (var room = 2; room <= 6; room++)
        {
            string first = $"RoomMate{Group}{room}_0",
                second = $"RoomMate{Group}{room}_1";
            if ($"{Store.Int(second, NoRoommate)}" == id)
                Store.Set(second, NoRoommate);
            if ($"{Store.Int(first, NoRoommate)}" != id)
                continue;
            Store.Set(first, Store.Int(second, NoRoommate));
            Store.Set(second, NoRoommate);
        }
    }
}
