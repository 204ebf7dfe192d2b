namespace Lumora;

/// <summary>Tells friends about the agency.</summary>
public static class UIManager
{
    /// <summary>Copies an invitation, ready to be pasted anywhere.</summary>
    public static void Share()
    {
        var text = Joins.Say(
            "invitation",
            Store.Text("CompanyName"),
            Store.Text("GroupName_" + Store.Int("NowGroup_N"))
        );
        Device.Now.CopyText(Addresses.Store == "" ? text : $"{text} {Addresses.Store}");
        Toast.Show("28");
        GetQuest();
    }

    /// <summary>Counts for the daily quest.</summary>
    public static void GetQuest() => QUEST.CountUpTo("DQ_5_Share", 1);
}
