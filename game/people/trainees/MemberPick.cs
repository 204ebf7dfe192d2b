namespace Lumora;

/// <summary>
/// The window in which the player chooses who gets a trainee's abilities. The roster has one, and so has a trainee's
/// profile.
/// </summary>
public partial class MemberPick : Component
{
    /// <summary>How far left of the row's middle the first card stands.</summary>
    const float FirstCard = 1467;
    const float Across = 305;

    /// <summary>A row with more steps than this does not fit: it begins at the left, not around the middle.</summary>
    const float StepsInSight = 3.35f;

    Node IdolParent;
    Action? _close;

    public IEnumerable<AbilityIdol_member> Cards => IdolParent.Below<AbilityIdol_member>();

    /// <summary>The ticked member, or null.</summary>
    public Character? Picked => Cards.FirstOrDefault(card => card.Picked)?.Idol;

    /// <summary>Shows the members of the current group, nobody ticked.</summary>
    /// <param name="name">What the window is called among the open panels.</param>
    public void Open(Action close, string? name = null)
    {
        _close = close;
        IdolParent.Clear();

        var members = Group.Current.Members;
        foreach (var (place, member) in members.Index())
        {
            var card = Templates.Make("Prefab/MANAGE/AbilityIdol_member");
            card.Name = $"AbilityIdol/{place}/{member}";
            card.At = new(Across * place - FirstCard, 0);
            IdolParent.Add(card);
        }

        IdolParent.X = FirstCard - Across / 2 * Math.Min(members.Count - 1, StepsInSight);
        Node.Active = true;
        Panels.Enter(Node, close, true, name);
    }

    public void Close() => _close?.Invoke();
}
