namespace Lumora;

/// <summary>A member leaves the group and is a trainee again.</summary>
public partial class manage_Group
{
    public void Expulsion_Notice()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        if (!Roster.HasRoomFor(1))
        {
            notification_controll.Show(Notice.NoRoomToRelease);
            return;
        }

        if (Agency.Refuses())
            return;

        if (_members.Count > 1 && Selected is { } member)
            ReallyExpulsion.Ask(ReallyExpulsion.About.Member, member);
        else
            notifi_9();
    }

    static void notifi_9() => notification_controll.Show(Notice.LastMember);

    /// <summary>Releases the selected member.</summary>
    public void Expulsion()
    {
        if (Selected is not { } member)
            return;

        Leaving.LeaveGroup(member, Group.Current);
        Leaving.BecomeTrainee(member);

        Node.Get<manage_Trainee>()?.Refresh();
        Renew();
        IFollowsGroup.TellAll();
        setIdolsinOffice.OnView?.Manage_GetArray();
    }
}
