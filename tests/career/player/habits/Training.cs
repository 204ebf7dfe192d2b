namespace Lumora.Career;

/// <summary>Keeps all rooms busy for a few rounds of lessons, with drinks for whoever gets tired.</summary>
sealed class Training(Player player) : Habit(player)
{
    const int Rounds = 8;

    /// <summary>Who has less of the bar left gets a drink first.</summary>
    const float LeastStrength = .5f;

    static List<Lesson> Taught => Lesson.All.FindAll(lesson => lesson.Studio.IsOpen);

    static long AllAbilities => Members.Sum(member => Stat.Abilities.Sum(ability => member[ability]));

    public override bool IsDue => true;

    public override void Do()
    {
        for (var round = 0; round < Rounds; round++)
        {
            foreach (var lesson in Taught)
                SendTo(lesson);

            if (Taught.Exists(lesson => lesson.IsBusy))
                Diary.Prove(Deed.Lesson, () => AllAbilities, WaitForTheBell);
        }
    }

    /// <summary>The weakest goes, of those who are in the lobby and not hidden behind somebody else.</summary>
    void SendTo(Lesson lesson)
    {
        foreach (var pupil in Members.OrderBy(member => member[Subject(lesson)]))
        {
            if (!Pick(pupil))
                continue;
            if (pupil.HPShare < LeastStrength && Hands.TryTap("All_HPBtn"))
                Diary.Note(Deed.Drinks);

            Hands.TryTap(lesson.Studio.Name + "_Btn");
            return;
        }
    }

    static Stat Subject(Lesson lesson) =>
        lesson.Kind switch
        {
            Gain.Practice => Stat.Dance,
            Gain.Recording => Stat.Sing,
            Gain.Variety => Stat.Variety,
            Gain.Acting => Stat.Act,
            Gain.Writing => Stat.Write,
            _ => Stat.Comp,
        };

    bool Pick(Character pupil) =>
        setIdolsinOffice.OnView?.FigureOf(pupil) is { } figure && Hands.TryTap(Hands.Buttons(figure.Node, "SelectBtn"));

    void WaitForTheBell() => Hands.Until(() => !Taught.Exists(lesson => lesson.IsBusy), "the end of the lessons");
}
