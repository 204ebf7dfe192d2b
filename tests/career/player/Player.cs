namespace Lumora.Career;

/// <summary>
/// Somebody who plays Lumora as it is meant, by taps and waiting alone. Records and screens are only read, to decide
/// what comes next. The test of a whole career and the bench share this player.
/// </summary>
class Player
{
    const int MonthsBetweenRestarts = 7;

    readonly Play _play;
    readonly double _began = Scene.Time;

    /// <summary>The log counts for the whole process, other tests included.</summary>
    readonly int _earlierErrors = Log.Errors;

    /// <summary>Starts the game, whose folder is empty.</summary>
    public Player()
    {
        _play = Play.Start().Enter();
        Hands = new(_play);
        Answers = new(Hands, Diary);
    }

    public Hands Hands { get; }
    public Answers Answers { get; }
    public Diary Diary { get; } = new();

    /// <summary>Off for whoever wants to see what a long session leaves behind.</summary>
    public bool TakesBreaks { get; init; } = true;

    /// <summary>What may go for this and that.</summary>
    public virtual long Spare => Money_controll.living;

    public double Hours => TimeSpan.FromSeconds(Scene.Time - _began).TotalHours;

    public int MonthsPlayed => Diary[Deed.Month] + Diary[Deed.Concert];

    public YearLine Standing =>
        new(
            Group.First.Year,
            Money_controll.living,
            Money_controll.alone,
            Group.First.TotalFans,
            Company.Level,
            Studio.Stage,
            Hours
        );

    /// <summary>Done before a month, in this order, each when it is due.</summary>
    protected virtual IEnumerable<Habit> Habits =>
        [
            new Claiming(this),
            new Releasing(this),
            new Casting(this),
            new Recruiting(this),
            new Founding(this),
            new Recording(this),
            new Upgrading(this),
            new Feeding(this),
            new Shopping(this),
            new Dressing(this),
            new Decorating(this),
            new Building(this),
            new Auditioning(this),
            new Training(this),
        ];

    /// <summary>The first that is due fills the month.</summary>
    protected virtual IEnumerable<Habit> Work => [new Touring(this), new Working(this)];

    /// <summary>Habits remember what they did, so they are acquired once.</summary>
    Habit[] OwnHabits => field ??= [.. Habits];
    Habit[] OwnWork => field ??= [.. Work];

    public void PlayTutorial()
    {
        new Newcomer(Hands).FollowThePointer();
        Hands.ClearTheWay = Answers.AnswerOne;
        Answers.CloseEverything();
    }

    public void PlayMonth()
    {
        foreach (var habit in OwnHabits.Where(habit => habit.IsDue))
            Follow(habit);

        Follow(OwnWork.First(work => work.IsDue));
        if (TakesBreaks && MonthsPlayed % MonthsBetweenRestarts == 0)
            Restart();
    }

    void Follow(Habit habit)
    {
        habit.Do();
        Answers.CloseEverything();
        if (Books.Faults().FirstOrDefault() is { } fault)
            throw Hands.Stuck($"after {habit.GetType().Name} the books are wrong: {fault}");
        if (Log.Errors > _earlierErrors)
            throw Hands.Stuck($"{habit.GetType().Name} met an error: {Log.LastError}");
    }

    void Restart()
    {
        // Fans also come by themselves, while the title is shown.
        var before = Standing with
        {
            Hours = 0,
            Fans = 0,
        };
        _play.Quit();
        Play.Start().Enter();
        var after = Standing with { Hours = 0, Fans = 0 };
        if (after != before)
            throw Hands.Stuck($"a restart has changed the agency from\n{before} to\n{after}");

        Diary.Note(Deed.Restart);
        Answers.CloseEverything();
    }
}
