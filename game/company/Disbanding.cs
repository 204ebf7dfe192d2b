namespace Lumora;

/// <summary>The current group breaks up: its members are trainees again, and the groups above it move down.</summary>
public static class Disbanding
{
    /// <param name="traineePage">Of the manage panel, if the group is disbanded there: it stays, and follows.</param>
    public static void Run(manage_Trainee? traineePage = null)
    {
        if (traineePage == null)
            IEndsWithGroup.CloseAll();

        Places.Home?.SetPlayStop();
        var group = Group.Current;
        foreach (var member in group.Members)
            Leaving.BecomeTrainee(member);

        traineePage?.Refresh();
        manage_company.Remember(group.Name, HistoryEvent.GroupDisbanded);

        group.Remove();
        Group.Current = Group.First;
        Group.Current.ForgetOffer();
        manage_company.ForgetMostPopular();

        StopBusiness();
        IdolGroup.Follow();
    }

    /// <summary>No album is made or sold, and no concert is on.</summary>
    public static void StopBusiness()
    {
        concert_notifi.concert_chcek_int = concert_notifi.NoConcert;
        concert_controll.ForgetPlan();
        Album.Clear();
        Main_controll._Main_controll2?.SetProducingNow();
        Scene.Find("Album_sell(Clone)")?.Remove();
        Scene.Find("Concert_sell(Clone)")?.Remove();
        Main_controll._Main_controll2?.concert_respwan();
    }
}
