namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public static partial class PersonCard
{
    /// <summary>A small picture at the top: the centre's crown, the special idol's star; "" takes it away.</summary>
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
