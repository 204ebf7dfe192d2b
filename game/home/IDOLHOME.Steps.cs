/*
 * Finds a delayed step by its name, ignoring case, by building the names of all seats in turn; an
 * unknown name gives null, as the default tuple has no Run.
 */
namespace Lumora;

/// <summary>The three delayed steps of each seat under their established names, like "Table_Plus_CUTE_1".</summary>
public partial class IDOLHOME : IHasSteps
{
    public Action? Step(string name) =>
        Fixture
            .All.SelectMany(fixture =>
                Enumerable.Range(0, fixture.Seats.Length).SelectMany(seat => Steps(fixture, seat))
            )
            .FirstOrDefault(step => step.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            .Run;

    IEnumerable<(string Name, Action Run)> Steps(Fixture fixture, int seat)
    {
        // A single seat goes without a number, except in "_Use_0", which always carries it.
        var number = fixture.Seats.Length > 1 ? $"_{seat}" : "";
        yield return ($"{fixture.Name}_PlusPoint{number}", () => ShowResult(fixture, seat));
        yield return ($"{fixture.Name}_Use_{seat}", () => Release(fixture, seat));
        yield return ($"{fixture.Name}_Plus_{fixture.Concept.Key}{number}", () => Pay(fixture, seat));
    }
}
