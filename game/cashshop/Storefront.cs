namespace Lumora;

/// <summary>Who decides about packs that cost nothing of the game's own money.</summary>
public interface IStorefront
{
    bool MayTake(string pack);
    void Took(string pack);

    /// <summary>It is no longer the player's, and can be taken again.</summary>
    void GaveBack(string pack);

    /// <summary>The company level that opens a pack.</summary>
    int FromLevel(string pack) => 0;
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
        Mark(button, pack, isLeft: !IsTaken(pack), isOwned: IsTaken(pack), row);

    /// <summary>
    /// The same for what the player may also have come by in another way. What is neither left nor owned has a part
    /// that is the player's.
    /// </summary>
    public static void Mark(Node button, string pack, bool isLeft, bool isOwned, string row)
    {
        button.CanTap = isLeft && Now.MayTake(pack);
        if (button.CanTap)
            button.Row = row;
        else if (isOwned)
            button.Row = TakenRow;
        else if (isLeft && Company.Level < Now.FromLevel(pack))
            button.Text = $"LV.{Now.FromLevel(pack)}";
        else
            button.Row = ClosedRow;
    }

    internal static bool IsTaken(string pack) => Store.Int("Got_" + pack) != 0;

    internal static void MarkTaken(string pack, bool isTaken = true) => Store.Set("Got_" + pack, isTaken ? 1 : 0);
}

/// <summary>Nothing is sold. A gift can be taken once a game; everything else is closed.</summary>
public sealed class HouseStorefront : IStorefront
{
    /// <summary>The company level from which each gift can be taken.</summary>
    static readonly Dictionary<string, int> s_gifts = new(ShopGifts)
    {
        [cash_sell_itempackage.Pack] = cash_sell_itempackage.FromLevel,
    };

    static IEnumerable<KeyValuePair<string, int>> ShopGifts =>
        BoostPack
            .All.Select(pack => KeyValuePair.Create(pack.Name, pack.FromLevel))
            .Concat(ColourPack.All.Select(pack => KeyValuePair.Create(pack.Name, pack.FromLevel)))
            .Concat(StarterPack.All.Select(pack => KeyValuePair.Create(pack.Name, pack.FromLevel)));

    public int FromLevel(string pack) => s_gifts.GetValueOrDefault(pack);

    public bool MayTake(string pack) =>
        s_gifts.TryGetValue(pack, out var level) && Company.Level >= level && !Storefront.IsTaken(pack);

    public void Took(string pack) => Storefront.MarkTaken(pack);

    public void GaveBack(string pack) => Storefront.MarkTaken(pack, isTaken: false);
}
