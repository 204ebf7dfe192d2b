namespace Lumora;

/// <summary>An idol in a lesson, with the bar that tells how far it is.</summary>
public class TrainMeImage : Component
{
    /// <summary>The bar is full a moment before the end.</summary>
    const float BarLead = .3f;

    /// <summary>Which of its three dances the dance room shows.</summary>
    public static int random_dance;

    public Node TimeBar;
    Node Time_bar,
        figure,
        armchair,
        me_clo_obj,
        me_arm1_obj,
        me_arm2_obj,
        me_leg1_obj,
        me_leg2_obj;

    Lesson? _lesson;

    protected override void FirstFrame()
    {
        _lesson = Lesson.At(Node.Parent);
        if (_lesson?.Pupil == null)
            return;

        audio_controll.Increase_bell_1();
        schedule_controll.buff_check();
        SetIdolCharacterImg();
        setMeExtraPose();
        Practise(_lesson);
        SetParent();
    }

    protected override void Removed() => TimeBar.Remove();

    public void SetIdolCharacterImg()
    {
        if (_lesson?.Pupil is { } pupil)
            Wardrobe.Dress(figure, pupil.Who, PupilPose.In(_lesson).Facing);
    }

    public void setMeExtraPose()
    {
        if (_lesson != null && PupilPose.In(_lesson).InArmchair)
            OnlyHeadOn();
    }

    public void OnlyHeadOn()
    {
        armchair.Active = true;
        Node[] hidden = [me_clo_obj, me_arm1_obj, me_arm2_obj, me_leg1_obj, me_leg2_obj];
        foreach (var part in hidden)
            part.Active = false;
    }

    void Practise(Lesson lesson)
    {
        // Who sits has to stay on the seat, whatever the subject.
        var pose = PupilPose.In(lesson);
        var move = pose switch
        {
            { Seated: true } => Lesson.Composing.PupilMove,
            { InArmchair: true } => Lesson.Lyrics.PupilMove,
            _ => lesson.PupilMove,
        };
        figure.PlayState(move);
        figure.AnimationSpeed = lesson.Pace;
    }

    /// <summary>Lifts the bar over all rooms. It fills from the left, also in a figure that is turned round.</summary>
    public void SetParent()
    {
        if (Scene.Find("backgroundImg") is not { } building)
            return;

        TimeBar.MoveTo(building, keep: true);
        TimeBar.Mirrored = false;

        // What the manager says reaches into the rooms above the lobby.
        building.Find("Manager_lobby")?.ToFront();
    }

    protected override void FixedStep()
    {
        if (_lesson == null)
            return;

        var seconds = (_lesson.Seconds - BarLead) * (1 - schedule_controll.speed_buff_f);
        Time_bar.Fill = seconds > 0 ? MathF.Min(1, Time_bar.Fill + Scene.Step / seconds) : 1;
    }
}
