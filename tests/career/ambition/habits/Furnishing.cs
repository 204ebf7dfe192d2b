namespace Lumora.Career;

/// <summary>Buys levels of the idols' house and its rooms, the cheapest first.</summary>
sealed class Furnishing(Player player) : Habit(player)
{
    const int Share = 3;
    const int MostAtOnce = 10;

    (int Slot, Estate Estate)? Next =>
        Estate
            .All.Index()
            .Where(estate => estate.Item.Level < Estate.TopLevel && estate.Item.FromHouseLevel <= Estate.House.Level)
            .Where(estate => CanSpare(estate.Item.Price, Share))
            .OrderBy(estate => estate.Item.Price)
            .Cast<(int, Estate)?>()
            .FirstOrDefault();

    public override bool IsDue => Company.MayDecorate && Next != null;

    public override void Do()
    {
        Hands.Tap("open_shop_2");
        Hands.TapObject("btn_furni");
        for (var bought = 0; bought < MostAtOnce && Next is { } next; bought++)
            Hands.TapObject($"btn_furni_up[{next.Slot}]");
    }
}
