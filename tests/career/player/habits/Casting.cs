namespace Lumora.Career;

/// <summary>Looks for trainees until a few of each sex wait for their chance.</summary>
sealed class Casting(Player player) : Habit(player)
{
    const int WantedOfEachSex = 3;
    const int Share = 4;

    public override bool IsDue =>
        CanSpare(CastingMethod.Internet.Price, Share)
        && Roster.HasRoomFor(1)
        && Math.Min(TraineesOf("f"), TraineesOf("m")) < WantedOfEachSex;

    public override void Do()
    {
        var before = Roster.Count;
        Hands.Tap("open_casting", CanSpare(CastingMethod.Street.Price, Share) ? "StreetCasitng" : "InternetCasting");
        Hands.Until(() => Scene.Get<resultcard_trainee>() != null, "the trainee's card");

        // The search may also find somebody who is with the agency already.
        if (Roster.Count > before)
            Diary.Note(Deed.Casting);
    }

    static int TraineesOf(string sex) => Roster.Trainees.Count(trainee => trainee.Sex == sex);
}
