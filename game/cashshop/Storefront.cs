namespace Lumora;

/// <summary>Who decides about packs that cost nothing of the game's own money.</summary>
public interface IStorefront
{
    bool MayTake(string pack);
    void Took(string pack);
}

public static class Storefront
{
    /// <summary>What the player says to a gift that waits: "Thank you!"</summary>
    public const string ThanksRow = "core.thank_you";

    const string ClosedRow = "1497";
    const string TakenRow = "1498";

    public static IStorefront Now = new HouseStorefront();

    /// <summary>Shows on its button whether a pack can be taken; a grey one says why not.</summary>
    public static void Mark(Node button, string pack, string row) =>
        Mark(button, Now.MayTake(pack), IsTaken(pack), row);

    /// <summary>The same for what the player may also have come by in another way.</summary>
    public static void Mark(Node button, bool mayTake, bool isOwned, string row)
    {
        button.CanTap = mayTake;
        if (button.CanTap)
            button.Row = row;
        else
            button.Row = isOwned ? TakenRow : ClosedRow;
    }

    internal static bool IsTaken(string pack) => Store.Int("Got_" + pack) != 0;

    internal static void MarkTaken(string pack) => Store.Set("Got_" + pack, 1);
}

/// <summary>Nothing is sold. A gift can be taken once a game; everything else is closed.</summary>
public sealed class HouseStorefront : IStorefront
{
    /// <summary>The company level from which each gift can be taken.</summary>
    static readonly Dictionary<string, int> s_gifts = new(ShopGifts) { [cash_sell_itempackage.Pack] = 0 };

    static IEnumerable<KeyValuePair<string, int>> ShopGifts =>
        BoostPack
            .All.Select(pack => KeyValuePair.Create(pack.Name, 0))
            .Concat(ColourPack.All.Select(pack => KeyValuePair.Create(pack.Name, 0)))
            .Concat(StarterPack.All.Select(pack => KeyValuePair.Create(pack.Name, pack.FromLevel)));

    public bool MayTake(string pack) =>
        s_gifts.TryGetValue(pack, out var level) && Company.Level >= level && !Storefront.IsTaken(pack);

    public void Took(string pack) => Storefront.MarkTaken(pack);
}
