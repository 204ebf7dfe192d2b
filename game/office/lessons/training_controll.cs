namespace Lumora;

/// <summary>Runs the lessons of the training rooms. Nothing is gained or paid before a lesson's end.</summary>
public partial class training_controll : Component
{
    /// <summary>The label of the cost is made a moment after that of the gain, and stands below it.</summary>
    const float CostLabelDelay = .01f;

    /// <summary>
    /// They rise before the pupil's clothes: over the heads of the top rooms lie the main screen's buttons.
    /// </summary>
    const float GainLabelY = -20;
    const float CostLabelY = -120;

    /// <summary>The special idol learns so many times as much.</summary>
    const int GuestFactor = 2;

    /// <summary>The marks of an ability of which an idol tells.</summary>
    const long FirstMark = 10_000;
    const long SecondMark = 1_000_000;

    /// <summary>The pending end of each lesson that runs.</summary>
    readonly Dictionary<Lesson, Action> _ends = [];

    /// <summary>The lesson that began last. New labels go over its pupil.</summary>
    Lesson _latest = Lesson.Dance;

    /// <summary>It is there while the office is hidden too, and the lessons go on.</summary>
    public static training_controll? Rooms => Main_controll.OFFICE_OBj?.Get<training_controll>();

    static Event_controller? Events => Scene.Get<Event_controller>();

    Node Labels => Node.Find("PointText_p")!;

    protected override void Removed()
    {
        foreach (var lesson in Lesson.All)
            lesson.IsBusy = false;
    }

    // ---------------------------------------------------------------- the beginning

    /// <summary>Begins the lesson of a pupil who stands in the room already.</summary>
    public void Start(Lesson lesson)
    {
        if (lesson.Pupil?.Who is not { } pupil)
            return;

        if (lesson == Lesson.Dance)
            TrainMeImage.random_dance = Dice.Int(0, Lesson.Dances);

        set_teacher.Of(lesson.Studio)?.Teach(lesson);
        WorkOutGain(lesson, pupil);
        _latest = lesson;
        SetPointText();
        After(CostLabelDelay, SetHPText);
        _ends[lesson] = () => End(lesson);
        After(lesson.Seconds, _ends[lesson]);
    }

    static void WorkOutGain(Lesson lesson, Character pupil)
    {
        var ability = pupil[lesson.Talent.Stat];
        lesson.Rate = Talent.RateAt(ability) ?? lesson.Rate;
        var gain = lesson.Talent.Growth(ability, lesson.Rate);
        lesson.Points = (long)(pupil == Roster.SpecialIdol ? gain * GuestFactor : gain);
        PlusTrainPoint.MAX_point = Talent.IsInTopBand(ability);
    }

    public void SetPointText() => PutLabel(_latest, _latest.Kind, GainLabelY);

    public void SetHPText() => PutLabel(_latest, Gain.HP, CostLabelY);

    /// <summary>A label before the pupil, which waits for the lesson's last second.</summary>
    void PutLabel(Lesson lesson, Gain kind, float height)
    {
        if (lesson.Figure?.Node is not { } figure)
            return;

        PlusTrainPoint.Kind = kind;
        PlusTrainPoint.TrainingNow = true;
        PlusTrainPoint.PlusPoint_HP = -lesson.Cost;
        PlusTrainPoint.HPTime_train = lesson.Seconds;
        var label = Templates.Place("Prefab/PlusTrainPoint", Labels);
        label.Screen = figure.Screen;
        label.Y += height;
    }

    // ---------------------------------------------------------------- the end

    void End(Lesson lesson)
    {
        if (!lesson.IsBusy || lesson.Pupil?.Who is not { } pupil)
            return;

        var maySelect = MaySelectAfter(lesson);
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.Effect_Sound.Pitch = 1;

        var before = pupil[lesson.Talent.Stat];
        pupil.Add(lesson.Talent.Stat, Math.Max(1, lesson.Points));
        TellOfMarks(lesson, pupil, before);
        Tire(lesson, pupil);

        var walker = Dismiss(lesson);
        walker?.SettingHPrefs();
        if (maySelect)
            walker?.SelectBtn();

        TrainQuest();
    }

    /// <summary>
    /// The pupil is picked for the next lesson, unless the player is busy with somebody or something else.
    /// </summary>
    bool MaySelectAfter(Lesson lesson)
    {
        var isGuided = lesson == Lesson.Dance && Tutorial_controll.Runs;
        return !isGuided && Node.Shown && Panels.Top == null && !Select_IdolInOffice.Me_Selected;
    }

    /// <summary>Each mark is looked at only once, at an idol's first lesson in the room.</summary>
    static void TellOfMarks(Lesson lesson, Character pupil, long before)
    {
        var now = pupil[lesson.Talent.Stat];
        if (pupil.CheckMarkOnce(lesson.Studio, AbilityMark.TenThousand) && now is >= FirstMark and < SecondMark)
            EventsAbout(lesson, pupil)?.EventFromTraining_1();

        if (pupil.CheckMarkOnce(lesson.Studio, AbilityMark.Million) && before + lesson.Studio.LessonLevel >= SecondMark)
            EventsAbout(lesson, pupil)?.EventFromTraining_100();
    }

    /// <summary>Null while no event can come, and then an open one keeps its idol.</summary>
    static Event_controller? EventsAbout(Lesson lesson, Character pupil)
    {
        if (Event_controller.NowEvent)
            return null;

        Event.EventIdol_Number = pupil.Id;
        Event_controller.Training_N = Lesson.All.IndexOf(lesson);
        return Events;
    }

    static void Tire(Lesson lesson, Character pupil)
    {
        pupil.HP = MathF.Max(0, pupil.HP - lesson.Cost);
        Event_controller.EventHP = pupil.HP;
        Event_controller.EventHPmax = pupil.MaxHP;
        if (pupil.HP > Event_controller.WornOutShare * pupil.MaxHP || EventsAbout(lesson, pupil) is not { } events)
            return;

        events.EventFromHP();
        if (lesson == Lesson.Dance)
            events.Event_Prac();
        else if (lesson == Lesson.Vocal)
            events.Event_Reco();
    }

    /// <summary>So many lessons bring a pet.</summary>
    public static void TrainQuest() => PetGoal.CountLesson();

    /// <summary>Frees the room. Gives the pupil's walking figure, which is back, if it still lives here.</summary>
    Select_IdolInOffice? Dismiss(Lesson lesson)
    {
        if (_ends.Remove(lesson, out var end))
            Cancel(end);

        set_teacher.Of(lesson.Studio)?.Rest();
        lesson.Figure?.Node.Remove();
        lesson.Figure = null;
        lesson.IsBusy = false;

        var walker = WalkerOf(lesson);
        walker?.Node.Active = true;
        walker?.Node.Get<Me_Idol_controll>()?.SetDownAnim();
        return walker;
    }

    Select_IdolInOffice? WalkerOf(Lesson lesson) =>
        lesson.Pupil is { } pupil ? Node.Get<setIdolsinOffice>()?.FigureOf(pupil.Who) : null;

    // ---------------------------------------------------------------- breaking off

    /// <summary>Breaks off every lesson that runs: nothing is learned, and no strength is lost.</summary>
    public static void QuitLessons()
    {
        foreach (var lesson in Lesson.All.Where(lesson => lesson.IsBusy))
            Rooms?.ForceQuit(lesson);
    }

    void ForceQuit(Lesson lesson)
    {
        Dismiss(lesson);
        Labels.Clear();
    }

    // ---------------------------------------------------------------- the office around the rooms

    /// <summary>Whoever is in a lesson does not walk about as well.</summary>
    public void HideLearners()
    {
        foreach (var lesson in Lesson.All.Where(lesson => lesson.IsBusy))
            WalkerOf(lesson)?.Node.Active = false;
    }

    /// <summary>Lets the picked idol go, once the tutorial is over.</summary>
    public static void HP_Btn_dontselect()
    {
        if (!Tutorial_controll.Runs)
            Main_controll.Deselect();
    }

    public static void SetFalseTeacherImg()
    {
        foreach (var teacher in set_teacher.Teachers)
            teacher.Icon_obj.Active = false;
    }
}
