namespace Lumora;

/// <summary>
/// Fills the cards on which people are shown: the part "person" of the kit and whatever is built like it.
/// </summary>
public static partial class PersonCard
{
    /// <summary>Who it is, as dressed now, with this name, on the background of the fans.</summary>
    public static void Show(Node card, Character? who, string name)
    {
        Figure(card, who);
        card.Text = name;
        Fans(card, who);
    }

    /// <summary>The background and the letter that so many fans earn.</summary>
    public static void Fans(Node card, Character? who)
    {
        Grade.Back(card, Math.Max(0, who?.RoundedFans ?? 0));
        Rank(card, who);
    }

    /// <summary>The letter that the card's colour stands for.</summary>
    public static void Rank(Node card, Character? who)
    {
        if (card.Children.FirstOrDefault(part => part.Proto?["as"] == "rank") is not { } pill)
            return;

        pill.Active = who != null;
        Grade.Pill(pill, Math.Max(0, who?.RoundedFans ?? 0));
    }

    /// <summary>Only the person, or nobody.</summary>
    public static void Figure(Node card, Character? who)
    {
        if (card.Family().FirstOrDefault(node => node.View is Person) is { } figure)
            figure.Active = who != null;

        if (who != null)
            Wardrobe.Dress(card, who);
    }
}
