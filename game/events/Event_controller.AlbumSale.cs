namespace Lumora;

/// <summary>What a finished album and its release may bring.</summary>
public partial class Event_controller
{
    const int FinishedAlbumLots = 300;
    const int FinishedAlbumStory = 44;

    public void EventFromAlbum()
    {
        if (NowEvent || Draw.Int(0, FinishedAlbumLots) != 0)
            return;

        var members = Group.Current.Members;
        if (members.Count == 0)
            return;

        Event.EventIdol_Number = members[Draw.Int(0, members.Count)].Id;
        Begin(FinishedAlbumStory, PostAnswers);
    }

    public void EventFromMSRank100() => TellOfRelease(story: 91);

    public void EventFromMSRank50() => TellOfRelease(story: 92);

    public void EventFromMSRank10() => TellOfRelease(story: 93);

    public void EventFromMSRank3() => TellOfRelease(story: 94);

    /// <summary>At the end of its sale: it was number one in every week, in the first, or never in the charts.</summary>
    public void EventFromAlbum1stRanked() => TellOfRelease(story: 88);

    public void EventFromFirstAlbum1stRanked() => TellOfRelease(story: 89);

    public void EventFromOutAlbumRanked() => TellOfRelease(story: 90);

    static void TellOfRelease(int story)
    {
        const int groupLook = 2;

        if (NowEvent)
            return;

        Begin(story, BirthdayAnswers);
        Event.EventType = groupLook;
    }
}
