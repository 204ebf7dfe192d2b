namespace Lumora.Career;

/// <summary>What the player does with all that comes unasked: news, stories, invitations, episodes, the ending.</summary>
sealed class Answers(Hands hands, Diary diary)
{
    /// <summary>No episode of a show takes longer.</summary>
    const float LongestInterruption = 900;

    /// <summary>A story may cost one part in so many of the money, or of the gems.</summary>
    const int StoryShare = 2;

    /// <summary>Read, and sent away with the back key.</summary>
    static readonly string[] s_news =
    [
        "NOTIFICATION(Clone)",
        "NOTIFICATION_foodshop(Clone)",
        "NewTopic(Clone)",
        "NOTICE(Clone)",
        "Review(Clone)",
        "Writer_Noti(Clone)",
        "RandomShop(Clone)",
        "LuckyResultCard(Clone)",
        "Ahyukdae_RESULT",
    ];

    readonly Viewer _viewer = new(hands);

    /// <summary>False when the panel on top is none that came by itself.</summary>
    public bool AnswerOne()
    {
        if (Panels.Top is not { } top)
            return false;

        if (s_news.Contains(top.Name))
            hands.Back();
        else if (top.Node.Get<Event>() is { } story)
            AnswerStory(story);
        else if (top.Node.Get<AhYukDae_Select>() != null)
            EnterSportsDay();
        else if (top.Node.Get<AhYukDae>() != null)
            TapOrWait("Stop");
        else if (top.Node.Get<morvel_contect>() != null)
            TalkToSponsor(top.Node);
        else if (top.Node.Get<ENDING>() != null)
            SeeEnding();
        else if (top.Node.Get<Episode>() != null)
            _viewer.Watch(top.Node);
        else
            return false;

        return true;
    }

    /// <summary>Back to the main screen, until it has stayed free for a moment.</summary>
    public void CloseEverything()
    {
        var end = Scene.Time + LongestInterruption;
        do
        {
            while (Panels.Top != null)
            {
                if (Scene.Time > end)
                    throw Hands.Stuck("there is no way back to the main screen");
                if (!AnswerOne())
                    Close();
            }

            hands.Wait(Hands.Glance);
        } while (Panels.Top != null);
    }

    /// <summary>The city is left through the window that its back key opens.</summary>
    void Close()
    {
        if (!hands.TryTap("GotoOffice"))
            hands.Back();
    }

    void TapOrWait(params string[] methods)
    {
        if (!hands.TryTap(methods))
            hands.Wait(Hands.Glance);
    }

    void AnswerStory(Event story)
    {
        if (hands.TryTap(Hands.Buttons(story.Node, "ExitBtn")))
        {
            diary.Note(Deed.Story);
            return;
        }

        var isCheap =
            story.Price_living <= Money_controll.living / StoryShare
            && story.Price_alone <= Money_controll.alone / StoryShare;
        TapOrWait("Ok_Btn", "HP_OK_btn", isCheap ? "Yes_Btn" : "NO_Btn");
    }

    void EnterSportsDay()
    {
        if (hands.TryTap("btn_sport") && hands.TryTap("btn_athlete") && hands.TryTap("btn_go"))
            diary.Note(Deed.SportsDay);
        else
            hands.Wait(Hands.Glance);
    }

    /// <summary>Some of the sponsor's buttons are called like those of a sale's bar.</summary>
    void TalkToSponsor(Node panel)
    {
        string[] talk = ["btn_skip", "btn_0", "btn_1", "notifi2_btn_0", "btn_exit"];
        if (hands.TryTap(Hands.Buttons(panel, "btn_2", "notifi2_btn_1")))
            diary.Note(Deed.Sponsor);
        else if (!talk.Any(method => hands.TryTap(Hands.Buttons(panel, method))))
            hands.Wait(Hands.Glance);
    }

    void SeeEnding()
    {
        if (hands.TryTap("btn_OpenEnding"))
            diary.Note(Deed.Ending);
        else if (hands.TryTap("Not_Disband", "Finish_Btn"))
            diary.Note(Deed.NewContract);
        else
            TapOrWait("ExitGetgem_btn", "Btn_GetReward");
    }
}
