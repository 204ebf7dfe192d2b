namespace Lumora.Career;

/// <summary>What an agency works towards, and the hour of play in which it got there.</summary>
sealed class Milestones(Func<bool> hasUnited)
{
    sealed record Milestone(string Name, Func<bool> IsReached);

    readonly Milestone[] _all =
    [
        .. new[] { 10, 20 }.Select(level => new Milestone($"level {level}", () => Company.Level >= level)),
        .. Enumerable.Range(1, 5).Select(stage => new Milestone($"office {stage}", () => Studio.Stage >= stage)),
        new("the first upgrade of the home", () => Estate.All.Any(estate => estate.Level > 1)),
        .. Venue
            .Halls.Skip(1)
            .Select(hall => new Milestone(
                $"hall {hall.Number}",
                () => concert_result_cont.all_sell_check >= hall.Number
            )),
        new("five groups", () => Group.Count == Group.MostGroups),
        new("the joint concert", hasUnited),
    ];

    readonly Dictionary<Milestone, double> _hours = [];

    public IEnumerable<string> Missing => _all.Where(one => !_hours.ContainsKey(one)).Select(one => one.Name);

    /// <summary>Gives what has been reached since the last look, as lines to print.</summary>
    public IEnumerable<string> Look(double hours)
    {
        foreach (var reached in _all.Where(one => !_hours.ContainsKey(one) && one.IsReached()).ToArray())
        {
            _hours[reached] = hours;
            yield return FormattableString.Invariant($"{hours, 6:0.0} h  {reached.Name}");
        }
    }
}
