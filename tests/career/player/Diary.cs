namespace Lumora.Career;

/// <summary>What a career is made of. Each is noted only when the records show that it has happened.</summary>
enum Deed
{
    Month,
    Lesson,
    Drinks,
    Upgrade,
    Meal,
    NewLook,
    Dressing,
    Album,
    Concert,
    Casting,
    NewMember,
    SecondGroup,
    Furniture,
    Harvest,
    Storey,
    Quest,
    SportsDay,
    Sponsor,
    Story,
    SurvivalSeason,
    Restart,
    Ending,
    NewContract,
}

/// <summary>How the agency stands when a year of its first group is over.</summary>
sealed record YearLine(int Year, long Money, int Gems, long Fans, int Level, int OfficeStage, double Hours)
{
    public const string Head = "year               money    gems           fans  level  office  hours";

    public override string ToString() =>
        FormattableString.Invariant(
            $"{Year, 4} {Money, 19:n0} {Gems, 7:n0} {Fans, 14:n0} {Level, 6} {OfficeStage, 7} {Hours, 6:0.0}"
        );
}

/// <summary>What the player has done so far.</summary>
sealed class Diary
{
    readonly Dictionary<Deed, int> _counts = [];

    public int this[Deed deed] => _counts.GetValueOrDefault(deed);

    public void Note(Deed deed) => _counts[deed] = this[deed] + 1;

    /// <summary>Does something that has to make a number greater.</summary>
    public void Prove(Deed deed, Func<double> number, Action act)
    {
        var before = number();
        act();
        if (number() <= before)
            throw Hands.Stuck($"{deed} has changed nothing: {before} became {number()}");

        Note(deed);
    }

    public override string ToString() =>
        string.Join(", ", Enum.GetValues<Deed>().Select(deed => $"{deed} {this[deed]}"));
}
