namespace Lumora;

/// <summary>Whether a lesson runs, and the end of a refusal, under a name for each room.</summary>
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

    public void SetPracTrue() => Offer(Lesson.Dance);

    public void SetRecoTrue() => Offer(Lesson.Vocal);

    public void SetVeraTrue() => Offer(Lesson.Variety);

    public void SetActTrue() => Offer(Lesson.Acting);

    public void SetWriteTrue() => Offer(Lesson.Lyrics);

    public void SetCompTrue() => Offer(Lesson.Composing);
}
