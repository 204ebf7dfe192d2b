namespace Lumora;

/// <summary>Who decides about packs that cost nothing of the game's own money.</summary>
public interface IStorefront
{
    bool MayTake(string pack);
    void Took(string pack);

    /// <summary>It is no longer the player's, and can be taken again.</summary>
    void GaveBack(string pack);
}

public static class Storefront
{
    /// <summary>What stands on the button of a gift: "Get".</summary>
    public const string TakeRow = "120";

    const string ClosedRow = "1497";
    const string TakenRow = "1498";

    public static IStorefront Now = new HouseStorefront();

    /// <summary>Shows on its button whether a pack can be taken; a grey one says why not.</summary>
    public static void Mark(Node button, string pack, string row = TakeRow) =>
        Mark(button, Now.MayTake(pack), IsTaken(pack), row);

    /// <summary>The same for what the player may also have come by in another way.</summary>
    public static void Mark(Node button, bool mayTake, bool isOwned, string row = TakeRow)
    {
        button.CanTap = mayTake;
        if (mayTake)
            button.Row = row;
        else
            button.Row = isOwned ? TakenRow : ClosedRow;
    }

    internal static bool IsTaken(string pack) => Store.Int("Got_" + pack) != 0;

    internal static void MarkTaken(string pack, bool isTaken = true) => Store.Set("Got_" + pack, isTaken ? 1 : 0);
}

/// <summary>Nothing is sold. A gift can be taken once a game; everything else is closed.</summary>
public sealed class HouseStorefront : IStorefront
{
    static readonly HashSet<string> s_gifts =
    [
        .. BoostPack.All.Select(pack => pack.Name),
        .. ColourPack.All.Select(pack => pack.Name),
        cash_sell_itempackage.Pack,
    ];

    public bool MayTake(string pack) => IsOpen(pack) && !Storefront.IsTaken(pack);

    /// <summary>Only the starter packs wait for a level of the company.</summary>
    static bool IsOpen(string pack) =>
        s_gifts.Contains(pack) || StarterPack.All.Any(starter => starter.Name == pack && starter.IsOpen);

    public void Took(string pack) => Storefront.MarkTaken(pack);

    public void GaveBack(string pack) => Storefront.MarkTaken(pack, isTaken: false);
}
