namespace Lumora;

/// <summary>Fills the cards on which people are shown: the part "person" of the kit and whatever is built like it.</summary>
public static class PersonCard
{
    /// <summary>Who it is, as dressed now, with this name, on the background of the fans. Marks are set with Mark, the red frame with On.</summary>
    public static void Show(Node card, string id, string name)
    {
        Figure(card, id);
        card.Text = name;
        Grade.Back(card, Math.Max(0, Stats.Fans(id)));
    }

    /// <summary>Only the person; nobody when the id is none.</summary>
    public static void Figure(Node card, string id)
    {
        var known = int.TryParse(id, out var number) && number >= 0;
        if (card.Family().FirstOrDefault(n => n.View is Person) is { } figure)
            figure.Active = known;
        if (known)
            Wardrobe.Dress(card, number);
    }

    /// <summary>A small picture in the corner: the centre's crown, the special idol's star; "" takes it away.</summary>
    public static void Mark(Node card, string picture)
    {
        if (card.Find("mark") is { } mark)
            mark.Sprite = picture;
    }

    /// <summary>The tick of somebody who is picked.</summary>
    public static void Tick(Node card, bool picked)
    {
        if (card.Find("tick") is { } tick)
            tick.Active = picked;
    }
}
