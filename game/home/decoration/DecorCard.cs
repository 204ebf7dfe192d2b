namespace Lumora;

/// <summary>How a card shows a picture: whole, as a piece that fills it, or only the top of a house.</summary>
public enum Framing
{
    Thing,
    Wall,
    Roof,
}

/// <summary>Something that can be chosen for the dorm.</summary>
/// <param name="Name">Of its card.</param>
public sealed record Decor(string Name, string Picture, Action Choose)
{
    public bool InUse { get; init; }

    /// <summary>It has to be bought first.</summary>
    public DecorOffer? Offer { get; init; }

    /// <summary>Shows it in the house without keeping it.</summary>
    public Action? TryOn { get; init; }

    /// <summary>The row of a word over its picture.</summary>
    public string? Caption { get; init; }

    /// <summary>What it gives, if it is a gift of the fans.</summary>
    public SupportItem? Gift { get; init; }

    public Framing Framing { get; init; }

    public bool IsOwned => Offer == null;
}

/// <summary>
/// The card of a <see cref="Decor"/>. A tap chooses it, or tries on what the player does not have yet.
/// </summary>
public class DecorCard : Component
{
    Decor? _decor;

    /// <summary>One for each <see cref="Framing"/>.</summary>
    Node[] pictures;

    Node caption,
        caption_t,
        strength,
        concept,
        strength_t,
        for_two,
        in_use,
        choose,
        buy_btn,
        gems,
        gems_t,
        love_gems,
        love_gems_t,
        tried;

    /// <summary>The parent gets one card for each; those that it has are used again.</summary>
    public static void Fill(Node parent, IReadOnlyList<Decor> choices)
    {
        while (parent.Children.Count < choices.Count)
            Templates.Place("Prefab/HOME/decor", parent);

        foreach (var (place, card) in parent.Children.Index())
        {
            card.Active = place < choices.Count;
            if (card.Active)
                card.Get<DecorCard>()!.Show(choices[place]);
        }
    }

    void Show(Decor decor)
    {
        _decor = decor;
        Node.Name = decor.Name;
        Node.On = decor.InUse;
        tried.Active = false;

        foreach (var (framing, picture) in pictures.Index())
            picture.Sprite = (Framing)framing == decor.Framing ? decor.Picture : null;

        caption.Active = decor.Caption != null;
        caption_t.Row = decor.Caption;
        ShowStrength(decor.Gift);

        in_use.Active = decor.InUse;
        choose.Active = !decor.InUse && decor.IsOwned;
        ShowPrice(decor.InUse ? null : decor.Offer?.Price);
    }

    void ShowStrength(SupportItem? gift)
    {
        strength.Active = gift != null;
        for_two.Active = gift?.Users > 1;
        if (gift == null)
            return;

        concept.Sprite = "ui/concept_" + gift.Concept.Key;
        strength_t.Text = "+" + gift.Strength;
    }

    void ShowPrice(Price? price)
    {
        buy_btn.Active = price != null;
        if (price == null)
            return;

        var isLoveGems = price.Currency == Currency.LoveGems;
        gems.Active = !isLoveGems;
        gems_t.Text = $"{price.Amount:n0}";
        love_gems.Active = isLoveGems || price.LoveGems > 0;
        love_gems_t.Text = $"{(isLoveGems ? price.Amount : price.LoveGems):n0}";
    }

    public void Tap()
    {
        audio_controll.btn_1();
        if (_decor is { IsOwned: true })
            _decor.Choose();
        else
            TryOn();
    }

    public void Buy()
    {
        audio_controll.btn_1();
        TryOn();
        _decor?.Offer?.Ask();
    }

    void TryOn()
    {
        _decor?.TryOn?.Invoke();
        foreach (var card in Node.Parent!.Below<DecorCard>())
            card.tried.Active = card == this;
    }
}
