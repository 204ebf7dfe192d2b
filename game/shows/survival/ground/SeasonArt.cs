namespace Lumora;

/// <summary>
/// Gives a piece of the set the boys' colours in their season: those that its template has with "on-".
/// </summary>
public class SeasonArt : Component
{
    protected override void Created() => Node.On = Season.HasBoysLook;
}
