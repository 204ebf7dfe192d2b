namespace Lumora;

/// <summary>Tells friends about the agency.</summary>
public static class UIManager
{
    const string CopiedRow = "28";

    /// <summary>Copies an invitation, ready to be pasted anywhere.</summary>
    public static void Share()
    {
        var invitation = Joins.Say("invitation", Company.Name, Group.Current.Name);
        Device.Now.CopyText(Addresses.Store == "" ? invitation : $"{invitation} {Addresses.Store}");
        Toast.Show(CopiedRow);
        GetQuest();
    }

    /// <summary>Counts for the daily quest.</summary>
    public static void GetQuest() => QUEST.CountUpTo(Quest.DailyShare);
}
