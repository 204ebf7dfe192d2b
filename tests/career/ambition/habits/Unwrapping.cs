namespace Lumora.Career;

/// <summary>Takes what the house gives: boosts, trees, starter packs, costumes, new looks.</summary>
sealed class Unwrapping(Player player) : Habit(player)
{
    /// <summary>By the names of their buttons. The packs of three and of five hold nothing that does not come alone.</summary>
    static IEnumerable<string> Boosts =>
        BoostPack
            .All.Index()
            .Where(pack => pack.Item is { MayBeTaken: true, Boosts.Length: 1 })
            .Select(pack => $"buff_btn[{pack.Index + 1}]");

    static IEnumerable<string> StarterPacks =>
        StarterPack.All.Index().Where(pack => IsOpen(pack.Item.Name)).Select(pack => $"_packButtons[{pack.Index}]");

    static IEnumerable<string> Costumes =>
        ColourPack.All.Where(pack => IsOpen(pack.Name)).Select(pack => $"{pack.Colour}_{pack.Edition}_btn");

    static bool NewLooks => IsOpen(cash_sell_itempackage.Pack);

    public override bool IsDue => Boosts.Any() || StarterPacks.Any() || Costumes.Any() || NewLooks;

    public override void Do()
    {
        foreach (var button in Boosts.ToArray())
            Take(button, "btn_buff");

        if (Roster.HasRoomFor(StarterPacks.Count()))
        {
            foreach (var button in StarterPacks.ToArray())
                Take(button, "btn_buff");
        }

        foreach (var button in Costumes.ToArray())
            Take(button, "btn_fancy");

        if (NewLooks)
            Hands.Tap("open_cashshop_gamstone", "new_looks_btn", "Take");
    }

    static bool IsOpen(string pack) => Storefront.MayTake(pack);

    void Take(string button, string page)
    {
        Hands.Tap("open_shop_2");
        Hands.TapObject(page);
        Hands.TapObject(button);
        CloseEverything();
    }
}
