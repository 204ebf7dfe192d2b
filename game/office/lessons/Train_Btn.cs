namespace Lumora;

/// <summary>The buttons over the rooms, which send the picked idol into a lesson.</summary>
public partial class Train_Btn : Component
{
    /// <summary>So long the button of a room rests when the idol is too tired.</summary>
    const float RefusedSeconds = 1.2f;

    /// <summary>A lesson runs in every room that there is.</summary>
    public static bool AllBusy => Lesson.All.All(lesson => lesson.IsBusy || !lesson.Studio.IsOpen);

    public static float Selected_Idol_HP => Picked.HP;

    static Character Picked => new(Select_IdolInOffice.Seleced_Idol_name_N);

    /// <summary>The tutorial's lesson comes right after the concert, and so asks for no strength.</summary>
    public void Prac_Btn()
    {
        if (!Tutorial_controll.Runs)
            RealPrac_Btn();
        else if (Tutorial_controll.AtStep(GuideStep.Lesson))
        {
            Tutorial_controll.Advance();
            Send(Lesson.Dance);
        }
    }

    public void RealPrac_Btn() => Ask(Lesson.Dance, SetPracTrue);

    public void Reco_Btn()
    {
        if (!Tutorial_controll.Runs)
            Ask(Lesson.Vocal, SetRecoTrue);
    }

    public void Vera_Btn() => Ask(Lesson.Variety, SetVeraTrue);

    public void Act_Btn() => Ask(Lesson.Acting, SetActTrue);

    public void Write_Btn() => Ask(Lesson.Lyrics, SetWriteTrue);

    public void Comp_Btn() => Ask(Lesson.Composing, SetCompTrue);

    void Ask(Lesson lesson, Action offerAgain)
    {
        if (Selected_Idol_HP > 0)
            Send(lesson);
        else
            Refuse(lesson, offerAgain);
    }

    void Refuse(Lesson lesson, Action offerAgain)
    {
        if (lesson == Lesson.Dance)
            audio_controll.notifi();

        Main_controll._Main_controll2?.NotEnoughHP();
        ButtonOf(lesson)?.CanTap = false;
        After(RefusedSeconds, offerAgain);
    }

    static void Offer(Lesson lesson) => ButtonOf(lesson)?.CanTap = true;

    static Node? ButtonOf(Lesson lesson) => Scene.Find($"{lesson.Studio.Name}_Btn_{Studio.Stage}");

    static void Send(Lesson lesson)
    {
        var place = office_controll.RoomOf(lesson.Studio)?.Find("me_" + lesson.Anchor);
        if (lesson.IsBusy || place == null || training_controll.Rooms is not { } rooms)
            return;

        lesson.IsBusy = true;
        lesson.Pupil = new(Me_Idol_controll.Me_Idol_Name_N_i, Picked);

        var figure = Templates.Make(PupilPose.In(lesson).Template);
        figure.Name = $"Me_Class_AI_{lesson.Studio.Name}/{lesson.PupilKey}";
        figure.Mirrored = lesson == Lesson.Composing;
        lesson.Figure = place.Add(figure).Get<TrainMeImage>();
        rooms.Start(lesson);
        TrainBtnSelected();
    }

    /// <summary>The idol has left for the room: nobody is picked, and all that was offered goes.</summary>
    public static void TrainBtnSelected()
    {
        Main_controll.SetFalse_Train_Btn();
        HideSelectedIdolInOriginalPlace();
    }

    public static void HideSelectedIdolInOriginalPlace() => training_controll.Rooms?.HideLearners();

    public static void DestroyBtns() => Main_controll.OFFICE_OBj?.Find("Train_Btns")?.Clear();
}
