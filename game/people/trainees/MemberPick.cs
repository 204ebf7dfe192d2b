namespace Lumora;

/// <summary>
/// The window in which the player chooses who gets a trainee's abilities. The roster has one, and so has a trainee's
/// profile.
/// </summary>
public class MemberPick : Component
{
    const string Card = "Prefab/MANAGE/AbilityIdol_member";

    /// <summary>How far left of the row's middle the first card stands.</summary>
    const float FirstCard = 1467;
    const float Across = 305;

    /// <summary>A row with more steps than this does not fit: it begins at the left, not around the middle.</summary>
    const float StepsInSight = 3.35f;

    Node IdolParent;
    Action? _close;

    public MemberRow<AbilityIdol_member> Row { get; } = new();

    /// <summary>The ticked member, or null.</summary>
    public Character? Picked => Row.Picked.FirstOrDefault();

    /// <summary>Shows the members of the current group, nobody ticked.</summary>
    /// <param name="name">What the window is called among the open panels.</param>
    public void Open(Action close, string? name = null)
    {
        _close = close;
        var members = Group.Current.Members;
        Row.Deal(IdolParent, Card, "AbilityIdol", members, place => new(Across * place - FirstCard, 0));
        IdolParent.X = FirstCard - Across / 2 * Math.Min(members.Count - 1, StepsInSight);
        Node.Active = true;
        Panels.Enter(Node, close, true, name);
    }

    public void Close() => _close?.Invoke();
}
