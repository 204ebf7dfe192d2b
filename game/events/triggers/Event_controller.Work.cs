namespace Lumora;

/// <summary>What a lesson and an album may bring. Lessons are about Event.EventIdol_Number.</summary>
public partial class Event_controller
{
    /// <summary>The stories of the dance room; those of the other rooms follow each.</summary>
    const int FirstMillionStory = 67;
    const int FirstTenThousandStory = 73;

    const int CopiedSongStory = 44;

    /// <summary>The room of the lesson, 0 to 5.</summary>
    public static int Training_N;

    public void EventFromTraining_1() => TellOfRoom(FirstTenThousandStory);

    public void EventFromTraining_100() => TellOfRoom(FirstMillionStory);

    public void Event_Prac() => TellRarely(story: 54);

    public void Event_Reco() => TellRarely(story: 55);

    static void TellOfRoom(int firstStory)
    {
        if (Training_N >= 0 && Training_N < Studio.Lessons.Count)
            Tell(firstStory + Training_N);
    }

    // ---------------------------------------------------------------- albums

    public void EventFromAlbum()
    {
        if (!NowEvent && Dice.Int(0, Chances.Lots) == 0 && DrawMember() is { } idol)
            Tell(CopiedSongStory, idol);
    }

    /// <summary>On the day of its release.</summary>
    public void EventFromMSRank100() => Tell(91);

    public void EventFromMSRank50() => Tell(92);

    public void EventFromMSRank10() => Tell(93);

    public void EventFromMSRank3() => Tell(94);

    /// <summary>
    /// At the end of its sale: it was number one in every week, in the first, or never in the charts.
    /// </summary>
    public void EventFromAlbum1stRanked() => Tell(88);

    public void EventFromFirstAlbum1stRanked() => Tell(89);

    public void EventFromOutAlbumRanked() => Tell(90);
}
