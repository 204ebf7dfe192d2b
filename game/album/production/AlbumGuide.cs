using System.Numerics;

namespace Lumora;

/// <summary>Tells the tutorial what happens in the production panel. After the tutorial it does nothing.</summary>
static class AlbumGuide
{
    /// <summary>The highlights that wait over the next thing to tap.</summary>
    const string OverLine = "TUTO_editBtn";
    const string OverCool = "TUTO_pro_COOL";
    const string OverNext = "TUTO_pro_next";

    /// <summary>Where the pointer stands.</summary>
    static readonly Vector2 s_atTitleOk = new(570, 177);
    static readonly Vector2 s_atTopic = new(769, 370);
    static readonly Vector2 s_atFirstTopic = new(-495, 67);
    static readonly Vector2 s_atCool = new(-241, 257);
    static readonly Vector2 s_atMembers = new(-675, -239);
    static readonly Vector2 s_atMembersAgain = new(-666, -220);
    static readonly Vector2 s_atFirstNext = new(557, -1298);
    static readonly Vector2 s_atNoticeOk = new(541, -199);
    static readonly Vector2 s_atStaffNext = new(560, -1321);
    static readonly Vector2 s_atConfirmationOk = new(545, -202);

    /// <summary>The step at which somebody is hired for this craft.</summary>
    public static int StepOf(Craft craft) =>
        craft == Craft.Vocal || craft == Craft.Dance ? GuideStep.AlbumCoaches : GuideStep.AlbumWriters;

    public static void TitleOpened() => WindowOpened("ALBUM_TITLE(Clone)", s_atTitleOk);

    public static void TitleAccepted() => Point(s_atTopic, OverLine, "topic_btn");

    public static void TopicsOpened() => WindowOpened("TOPIC(Clone)", s_atFirstTopic);

    public static void TopicChosen() => Point(s_atCool, OverCool, "Button_coool");

    public static void ConceptChosen()
    {
        Point(s_atMembers);
        Tutorial_controll.PutVeilAway();
    }

    public static void MembersChanged()
    {
        if (!Producing_controll.HasIdea)
            return;

        if (ProducingIdol_controll.NumofProduce > 0)
            Point(s_atFirstNext, OverNext, "Button_produ1");
        else
            Point(s_atMembersAgain);
    }

    public static void NoticeOpened() => WindowOpened("PRODU_NOTIFI(Clone)", s_atNoticeOk);

    public static bool HasIdolsForStepOf(Craft craft) =>
        Craft.All.Where(other => StepOf(other) == StepOf(craft)).All(other => Crew.Of(other).IdolIsHired);

    public static void StaffComplete() => Point(s_atStaffNext, OverNext, "Button_produ" + Producing_controll.step_int);

    public static void ConfirmationOpened() => WindowOpened("PRODU_CONCEPT(Clone)", s_atConfirmationOk);

    public static void TakeHighlightsAway()
    {
        string[] highlights = [OverLine, OverCool, OverNext];
        foreach (var highlight in highlights)
            Scene.Find(highlight + "(Clone)")?.Remove();
    }

    static void WindowOpened(string window, Vector2 pointer)
    {
        Point(pointer);
        Tutorial_controll.DimBehind(Scene.Find(window));
    }

    static void Point(Vector2 pointer)
    {
        TakeHighlightsAway();
        Tutorial_controll.PointAt(pointer);
    }

    static void Point(Vector2 pointer, string highlight, string over)
    {
        Point(pointer);
        if (Tutorial_controll.TutorialObj is not { } tutorial || Scene.Find(over) is not { } button)
            return;

        Tutorial_controll.DimBehind(tutorial.Node);
        Templates.Place("Prefab/TUTORIAL/" + highlight, tutorial.Node).Screen = button.Screen;
    }
}
