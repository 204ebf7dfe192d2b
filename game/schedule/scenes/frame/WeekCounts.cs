namespace Lumora;

/// <summary>
/// Weeks of one kind are counted up to a hundred, which brings an event, and no more once it was told.
/// </summary>
public static class WeekCounts
{
    const int Enough = 100;

    public static void Festival() => Raise(GroupKeys.Festivals, GroupKeys.FestivalsTold);

    /// <summary>A solo week counts for its idol, any other for the group.</summary>
    public static void VarietyShow()
    {
        if (!Week.IsForOne)
        {
            Raise(GroupKeys.VarietyShows, GroupKeys.VarietyShowsTold);
            return;
        }

        var idol = Week.Current.Soloist;
        if (!idol.SoloVarietyTold && idol.SoloVarietyShows < Enough)
            idol.SoloVarietyShows++;
    }

    public static void AutographSession()
    {
        if (Company.AutographSessions < Enough)
            Company.AutographSessions++;
    }

    static void Raise(GroupKey<int> count, GroupKey<int> told)
    {
        var group = Group.Current;
        if (group[told] == 0 && group[count] < Enough)
            group[count]++;
    }
}
