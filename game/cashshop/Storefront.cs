namespace Lumora;

/// <summary>
/// The packs that cost none of the game's money. Nothing is sold: a gift can be taken once a game, all else is closed.
/// </summary>
public static class Storefront
{
    /// <summary>What stands on the button of a gift: "Get".</summary>
    public const string TakeRow = "120";

    const string ClosedRow = "1497";
    const string TakenRow = "1498";

    static readonly HashSet<string> s_gifts =
    [
        .. BoostPack.All.Select(pack => pack.Name),
        .. ColourPack.All.Select(pack => pack.Name),
        cash_sell_itempackage.Pack,
    ];

    public static bool MayTake(string pack) => IsOpen(pack) && !IsTaken(pack);

    /// <summary>Only the starter packs wait for a level of the company.</summary>
    static bool IsOpen(string pack) =>
        s_gifts.Contains(pack) || StarterPack.All.Any(starter => starter.Name == pack && starter.IsOpen);

    static bool IsTaken(string pack) => Store.Int("Got_" + pack) != 0;

    public static void MarkTaken(string pack) => Store.Set("Got_" + pack, 1);

    /// <summary>It is no longer the player's, and can be taken again.</summary>
    public static void MarkGivenBack(string pack) => Store.Set("Got_" + pack, 0);

    /// <summary>Tells on its button whether a pack can be taken; a grey one says why not.</summary>
    public static void ShowOn(Node button, string pack, string row = TakeRow) =>
        ShowOn(button, MayTake(pack), IsTaken(pack), row);

    /// <summary>The same for what the player may also have come by in another way.</summary>
    public static void ShowOn(Node button, bool mayTake, bool isOwned, string row = TakeRow)
    {
        button.CanTap = mayTake;
        if (mayTake)
            button.Row = row;
        else
            button.Row = isOwned ? TakenRow : ClosedRow;
    }
}
