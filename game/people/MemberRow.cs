using System.Numerics;

namespace Lumora;

/// <summary>
/// The controller of a "person" card that can be ticked. Its object's name ends with the id: "IdolMember/2/46".
/// </summary>
public abstract class MemberCard : Component, ISpeaks
{
    public Character? Idol => Node.NamedCharacter;

    public bool Picked { get; private set; }

    string Caption => Idol?.Name ?? "";

    protected override void FirstFrame()
    {
        SetImage();
        Tick(Picked);
    }

    /// <summary>Shows the member as dressed now.</summary>
    public void SetImage() => PersonCard.Show(Node, Idol, Caption);

    /// <summary>The figure alone, after a change of clothes.</summary>
    public void SetIdolImg() => PersonCard.Figure(Node, Idol);

    public void change_lang() => Node.Text = Caption;

    /// <summary>Only how it looks; its <see cref="MemberRow{TCard}"/> decides.</summary>
    public void Tick(bool picked)
    {
        Picked = picked;
        Part("frame").Active = picked;
        Part("tick").Sprite = TickBox.Picture(picked);
    }

    /// <summary>By its name in the kit, whatever name the template has given it.</summary>
    Node Part(string role) => Node.Family().First(node => node.Proto?["as"] == role);
}

/// <summary>The cards from which the player picks members, be it one of them or several.</summary>
public sealed class MemberRow<TCard>
    where TCard : MemberCard
{
    readonly List<TCard> _cards = [];
    readonly List<TCard> _picked = [];

    /// <summary>Deals a card for each member, nobody ticked, in place of what the parent held.</summary>
    /// <param name="name">The cards are named by it, their place and the id: "IdolMember/2/46".</param>
    /// <param name="placeOf">Where the card with this number stands; without it the parent lines them up.</param>
    public void Deal(
        Node parent,
        string template,
        string name,
        IEnumerable<Character> members,
        Func<int, Vector2>? placeOf = null
    )
    {
        parent.Clear();
        _cards.Clear();
        _picked.Clear();
        foreach (var (place, member) in members.Index())
        {
            var card = Templates.Make(template);
            card.Name = $"{name}/{place}/{member}";
            if (placeOf != null)
                card.At = placeOf(place);

            parent.Add(card);
            _cards.Add(card.Get<TCard>()!);
        }
    }

    public IReadOnlyList<TCard> Cards => _cards;

    /// <summary>In the order in which they were ticked.</summary>
    public IReadOnlyList<Character> Picked => [.. _picked.Select(card => card.Idol).OfType<Character>()];

    public bool AllPicked => _cards.Count > 0 && _picked.Count == _cards.Count;

    /// <summary>Ticks a card, or takes its tick away.</summary>
    public void Toggle(TCard card)
    {
        if (!_picked.Remove(card))
            _picked.Add(card);

        card.Tick(_picked.Contains(card));
    }

    /// <summary>The same where only one can be picked.</summary>
    public void ToggleAlone(TCard card) => Pick(card.Picked ? [] : [card]);

    /// <summary>Ticks everybody; when everybody is ticked, nobody.</summary>
    public void ToggleAll() => Pick(AllPicked ? [] : _cards);

    /// <summary>These are ticked, and no others.</summary>
    public void Pick(IReadOnlyList<TCard> cards)
    {
        _picked.Clear();
        _picked.AddRange(cards);
        foreach (var card in _cards)
            card.Tick(_picked.Contains(card));
    }
}
