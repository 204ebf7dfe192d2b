namespace Lumora;

/// <summary>Whether a lesson runs, and the end of a refusal, under a name for each room.</summary>
public partial class Train_Btn
{
    public void SetPracTrue() => Offer(Lesson.Dance);

    public void SetRecoTrue() => Offer(Lesson.Vocal);

    public void SetVeraTrue() => Offer(Lesson.Variety);

    public void SetActTrue() => Offer(Lesson.Acting);

    public void SetWriteTrue() => Offer(Lesson.Lyrics);

    public void SetCompTrue() => Offer(Lesson.Composing);
}
