namespace Lumora.Career;

/// <summary>What an agency works towards. Each is told once, with the hour of play in which it was reached.</summary>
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

    readonly HashSet<Milestone> _told = [];

    /// <summary>What has been reached since the last look, as lines to print.</summary>
    public IReadOnlyList<string> Look(double hours) =>
        [
            .. _all.Where(one => one.IsReached() && _told.Add(one))
                .Select(one => FormattableString.Invariant($"{hours, 6:0.0} h  {one.Name}")),
        ];
}
