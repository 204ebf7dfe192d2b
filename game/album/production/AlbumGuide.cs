using System.Numerics;

namespace Lumora;

/// <summary>Tells the tutorial what happens in the production panel. After the tutorial it does nothing.</summary>
static class AlbumGuide
{
    public const int CoachesStep = 53;
    public const int WritersStep = 54;
    public const int StartStep = 57;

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
    public static int StepOf(Craft craft) => craft == Craft.Vocal || craft == Craft.Dance ? CoachesStep : WritersStep;

    /// <summary>The first album comes with a title, which a tap can change.</summary>
    public static void SuggestTitle()
    {
        if (!Tutorial_controll.Runs)
            return;

        Album.Title = NameIdea.First("album");
        Album.HasTitle = true;
    }

    public static void TitleOpened() => WindowOpened("ALBUM_TITLE(Clone)", s_atTitleOk);

    public static void TitleAccepted() => Point(s_atTopic, OverLine, "topic_btn");

    public static void TopicsOpened() => WindowOpened("TOPIC(Clone)", s_atFirstTopic);

    public static void TopicChosen() => Point(s_atCool, OverCool, "Button_coool");

    public static void ConceptChosen() => Point(s_atMembers);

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

    /// <summary>The guide points at what the album still lacks, also when the player has taken something back.</summary>
    public static bool IsMissing(Node button)
    {
        var hasMembers = ProducingIdol_controll.NumofProduce > 0;
        return button.Proto?["tap"] switch
        {
            nameof(Producing_controll.open_title) => album_title_controll.title_N == 0,
            nameof(Producing_controll.open_topic) => !topic_pick_controll.TopicSelected,
            nameof(Producing_controll.btn_concept_COOL) => Album.Concept == "",
            nameof(ProducingIdol_controll.SeleceAllBtn) or nameof(produce_member.CheckIdol) => !hasMembers,
            nameof(Producing_controll.btn_next1_controll) => Producing_controll.HasIdea && hasMembers,
            _ => true,
        };
    }

    /// <summary>
    /// The guide points at the best in each craft whom the agency can pay, and at the dearest when the player has hired
    /// more than that. What is no card of the staff is not its business.
    /// </summary>
    public static bool Recommends(Node button)
    {
        if (button.Above<StaffCard>() is not { } card)
            return StepEndedBy(button) is not { } step || (HasStaffFor(step) && !Producing_controll.IsTooDear);

        var staff = button
            .Above<Producing_controll>()!
            .Node.Below<StaffCard>()
            .Where(other => other.Node.Shown)
            .ToList();
        if (Producing_controll.IsTooDear)
            return card == staff.Where(other => other.Hired).MaxBy(other => other.Fee.Cost);

        return Crew.Of(card.Craft).Count == 0 && card == BestFor(card.Craft, staff);
    }

    /// <summary>The step of the staff that this button ends.</summary>
    static int? StepEndedBy(Node button) =>
        button.Proto?["tap"] switch
        {
            nameof(Producing_controll.btn_next2_controll) => CoachesStep,
            nameof(Producing_controll.btn_next3_controll) => WritersStep,
            _ => null,
        };

    static bool HasStaffFor(int step) =>
        Craft.All.Where(craft => StepOf(craft) == step).All(craft => Crew.Of(craft).Count > 0);

    static StaffCard? BestFor(Craft craft, IEnumerable<StaffCard> staff)
    {
        var most = Money_controll.living - Producing_controll.budget_total - Reserve + LowestFee(craft);
        return staff.Where(card => card.Craft == craft && card.Fee.Cost <= most).MaxBy(card => card.Fee.Points);
    }

    /// <summary>
    /// In the tutorial, where there is no way back to the coaches, the purse keeps the lowest fee for each craft that still
    /// has nobody.
    /// </summary>
    public static long Reserve =>
        Tutorial_controll.Runs ? Craft.All.Where(craft => Crew.Of(craft).Count == 0).Sum(LowestFee) : 0;

    /// <summary>That of a beginner, or of the group's own best idol.</summary>
    static long LowestFee(Craft craft) =>
        Math.Min(StaffFee.Teachers[0].Cost, StaffFee.OfIdol(Crew.Of(craft).Abilities.FirstOrDefault()).Cost);

    public static void StaffChanged(Craft craft)
    {
        if (HasStaffFor(StepOf(craft)))
            StaffComplete();
    }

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
        if (Tutorial_controll.TutorialObj is { } tutorial && Scene.Find(over) is { } button)
            Templates.Place("Prefab/TUTORIAL/" + highlight, tutorial.Node).Screen = button.Screen;
    }
}
