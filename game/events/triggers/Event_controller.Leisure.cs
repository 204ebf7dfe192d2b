namespace Lumora;

/// <summary>What may happen in a quiet minute, on a birthday and after a post.</summary>
public partial class Event_controller
{
    public void RandomTimeEvent()
    {
        if (!Chances.Hits(Chances.LeisurePercent) || NowEvent)
            return;

        var lot = Dice.Int(0, Chances.Lots);
        if (DrawMember() is not { } idol)
            return;

        Event.EventIdol_Number = idol.Id;
        var cats = Chances.StrayCats;
        if (cats.Holds(lot) && Group.Current.Members.Contains(cats.Who))
            Tell(cats.Story, cats.Who, StoryLayout.Figure);
        else if (Chances.Leisure.For(lot) is { } drawn && drawn.Fits(idol))
            Tell(drawn.Story);
    }

    /// <summary>Some characters have a story of their own, which is told once in a game.</summary>
    public void EventFromIdol()
    {
        if (NowEvent)
            return;

        var lot = Dice.Int(0, Chances.Lots);
        var twinsMet = 0;
        foreach (var member in Group.Current.Members)
        {
            Event.EventIdol_Number = member.Id;
            var own = Chances.OwnStories.FirstOrDefault(own => own.Who == member && own.Holds(lot));
            if (own != null && TryTellOnce(own.Story))
                return;

            if (!Stories.Twins.Contains(member) || WasTold(Chances.TwinsStory))
                continue;

            twinsMet++;
            if (twinsMet == Stories.Twins.Count && Chances.Hits(Chances.TwinsPercent))
            {
                TryTellOnce(Chances.TwinsStory);
                return;
            }
        }
    }

    static string ToldKey(int story) => "eventFromIdol_" + story;

    static bool WasTold(int story) => Store.Int(ToldKey(story)) != 0;

    static bool TryTellOnce(int story)
    {
        if (WasTold(story))
            return false;

        Tell(story);
        Store.Set(ToldKey(story), 1);
        UnansweredStory = story;
        return true;
    }

    /// <summary>The one-time story that waits for its answer, or 0.</summary>
    static int UnansweredStory
    {
        get => Store.Int("unanswered_story");
        set => Store.Set("unanswered_story", value);
    }

    public static void StoryAnswered() => UnansweredStory = 0;

    /// <summary>The game was closed over a one-time story: it may be told another time.</summary>
    static void KeepUnansweredStory()
    {
        if (UnansweredStory != 0)
            Store.Set(ToldKey(UnansweredStory), 0);

        StoryAnswered();
    }

    /// <summary>The birthday of Event.EventIdol_Number.</summary>
    public void EventFromBirthday()
    {
        if (NowEvent)
            return;

        var fans = new Character(Event.EventIdol_Number).RoundedFans;
        var birthday = Chances.Birthdays.FirstOrDefault(band => fans >= band.Fans);
        if (birthday != null && Chances.Hits(birthday.Percent))
            Tell(birthday.Story);
    }

    /// <summary>A post of Event.EventIdol_Number on the account Event.SNS_i.</summary>
    public void EventFromSNS()
    {
        if (NowEvent)
            return;

        var drawn = Chances.Posts.For(Dice.Int(0, Chances.Lots));
        if (drawn != null && drawn.Fits(new(Event.EventIdol_Number)))
            Tell(drawn.Story);
    }
}
