namespace Lumora;

/// <summary>The stories at the end of a month. A play's draws for the month's report are not meant for them.</summary>
[OwnDraws]
public partial class Event_controller
{
    /// <summary>A rare story is one of so many lots.</summary>
    const int RareLots = 300;

    /// <summary>So many of them bring the fan site.</summary>
    const int FanSiteLots = 30;

    /// <summary>Seconds between the month's report and a story that comes by chance.</summary>
    const float AfterReportSeconds = 3;

    /// <summary>1 when a scene of this kind has been played since its story was last tried.</summary>
    public static int Shooting_event,
        Veriaty_event,
        Fcountdown_event,
        Radio_event,
        FirstPitch_event;

    /// <summary>Whom the story of each would be about.</summary>
    public static Character? ShootingIdol,
        VarietyIdol,
        CountdownIdol,
        RadioIdol,
        FirstPitchIdol;

    /// <summary>The story that was drawn at the month's end and has not begun yet, and its idol.</summary>
    MonthChances.Chance? _drawn;
    Character? _drawnIdol;

    /// <summary>Each scene that was played gets one chance.</summary>
    public void TrySceneStories()
    {
        TryScene(ref Shooting_event, ShootingIdol, EventFromShooting);
        TryScene(ref Veriaty_event, VarietyIdol, EventFromVeraPyojung);
        TryScene(ref Fcountdown_event, CountdownIdol, EventFromFcountdown);
        TryScene(ref Radio_event, RadioIdol, EventFromRadio);
        TryScene(ref FirstPitch_event, FirstPitchIdol, EventFromFirstPitch_s);
    }

    public void EventFromFirstPitch_s() => TellRarely(MonthChances.FirstPitch);

    public void EventFromRadio() => TellRarely(MonthChances.OnAir);

    public void EventFromFcountdown() => TellRarely(MonthChances.Countdown);

    public void EventFromVeraPyojung() => TellRarely(MonthChances.FunnyFace);

    public void EventFromShooting() => TellRarely(MonthChances.OnSet);

    public void EventFromFestival() => TellRarely(MonthChances.FestivalJubilee);

    public void EventFromVeriaty() => Tell(MonthChances.VarietyJubilee);

    public void EventFromVeriaty_s() => Tell(MonthChances.SoloJubilee);

    /// <summary>Once in a game.</summary>
    public void EventFromHomeMaster()
    {
        if (NowEvent || Store.Int("HomeMaster") != 0 || Draw.Int(0, RareLots) >= FanSiteLots)
            return;

        Store.Set("HomeMaster", 1);
        Tell(MonthChances.FanSite);
    }

    /// <summary>Draws whether something happens shortly after the month's report.</summary>
    public void InvokeRandomTimeFromSche()
    {
        var members = Group.Current.Members;
        if (NowEvent || members.Count == 0)
            return;

        var lot = Draw.Int(0, RareLots);
        if (MonthChances.AfterReport.FirstOrDefault(chance => lot <= chance.LastLot) is not { } drawn)
            return;

        var idol = drawn.IsAboutAnybody ? members[Draw.Int(0, members.Count)] : members[0];
        if (drawn.Fits?.Invoke(idol) == false)
            return;

        _drawn = drawn;
        _drawnIdol = idol;
        HoldForPanel(opensIn: AfterReportSeconds);
        After(AfterReportSeconds, RandomTimeFromSche);
    }

    /// <summary>Who has opened the next panel meanwhile is not disturbed.</summary>
    public void RandomTimeFromSche()
    {
        if (_drawn == null || _drawnIdol == null || Panels.HoldEvents)
            return;

        Event.EventIdol_Number = _drawnIdol.Id;
        OpenStory(_drawn.Story);
        _drawn = null;
    }

    static void TryScene(ref int wasPlayed, Character? idol, Action trigger)
    {
        if (NowEvent || wasPlayed != 1)
            return;

        Event.EventIdol_Number = idol?.Id ?? Event.EventIdol_Number;
        trigger();
        wasPlayed = 0;
    }

    static void TellRarely(MonthChances.Story story)
    {
        if (!NowEvent && Draw.Int(0, RareLots) == 0)
            Tell(story);
    }

    static void Tell(MonthChances.Story story)
    {
        if (!NowEvent)
            OpenStory(story);
    }

    static void OpenStory(MonthChances.Story story)
    {
        Begin(story.Number, story.Answers);
        Event.EventType = story.Look;
        HoldForPanel();
    }
}
