namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Train_Btn
{
    public static bool Prac_Btn_b
    {
        get => Lesson.Dance.IsBusy;
        set => Lesson.Dance.IsBusy = value;
    }

    public static bool Reco_Btn_b
    {
        get => Lesson.Vocal.IsBusy;
        set => Lesson.Vocal.IsBusy = value;
    }

    public static bool Vera_Btn_b
    {
        get => Lesson.Variety.IsBusy;
        set => Lesson.Variety.IsBusy = value;
    }

    public static bool Act_Btn_b
    {
        get => Lesson.Acting.IsBusy;
        set => Lesson.Acting.IsBusy = value;
    }

    public static bool Write_Btn_b
    {
        get => Lesson.Lyrics.IsBusy;
        set => Lesson.Lyrics.IsBusy = value;
    }

    public static bool Comp_Btn_b
    {
        get => Lesson.Composing.IsBusy;
        set => Lesson.Composing.IsBusy = value;
    }
}
