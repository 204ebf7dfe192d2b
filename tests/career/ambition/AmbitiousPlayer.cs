namespace Lumora.Career;

/// <summary>
/// Somebody who wants to see everything: takes every gift and every fan cam, casts for the best, and puts money by for
/// the next hall.
/// </summary>
sealed class AmbitiousPlayer : Player
{
    const int Groups = 5;

    /// <summary>Rent, and something for the way there.</summary>
    const double Reserve = 1.1;

    readonly Uniting _jointConcert;

    public AmbitiousPlayer()
    {
        _jointConcert = new(this);
        Milestones = new(() => HasUnited);
    }

    public Milestones Milestones { get; }

    public bool HasUnited => _jointConcert.IsDone;

    /// <summary>The rent of the next concert is not to be touched.</summary>
    public override long Spare => Money_controll.living - (long)(Reserve * (Headlining.BestHall?.Rent ?? 0));

    protected override IEnumerable<Habit> Habits =>
        [
            new Claiming(this),
            new Unwrapping(this),
            new Starring(this),
            new Releasing(this),
            new Scouting(this),
            new LiningUp(this),
            new Founding(this, Groups),
            new Recording(this),
            new Upgrading(this),
            new Feeding(this),
            new Collecting(this),
            new Dressing(this),
            new Furnishing(this),
            new Building(this),
            new Training(this),
        ];

    protected override IEnumerable<Habit> Work => [_jointConcert, new Headlining(this), new Working(this)];
}
