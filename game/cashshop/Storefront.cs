namespace Lumora;

/// <summary>Who decides about packs that cost nothing of the game's own money.</summary>
public interface IStorefront
{
    bool MayTake(string pack);
    void Took(string pack);
}

public static class Storefront
{
    public static IStorefront Now = new HouseStorefront();

    /// <summary>Shows on its button whether a pack can be taken; a grey one says why not.</summary>
    public static void Mark(Node button, string pack, string row)
    {
        button.CanTap = Now.MayTake(pack);
        button.Row =
            button.CanTap ? row
            : Store.Int("Got_" + pack) == 1 ? "1498"
            : "1497";
    }
}

/// <summary>Nothing is sold. A gift can be taken once a game, some only from a company level on; everything else is closed.</summary>
public sealed class HouseStorefront : IStorefront
{
    static readonly Dictionary<string, int> s_gifts = new()
    {
        [cash_sell_itempackage.Pack] = 0,
        ["starter_1"] = 5,
        ["starter_2"] = 15,
        ["starter_3"] = 30,
    };

    public bool MayTake(string pack) =>
        s_gifts.TryGetValue(pack, out var level) && Store.Int("Company_Lv") >= level && Store.Int("Got_" + pack) == 0;

    public void Took(string pack) => Store.Set("Got_" + pack, 1);
}
