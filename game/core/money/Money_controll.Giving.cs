namespace Lumora;

/// <summary>
/// Rewards. They belong to the player at once; when they come from somewhere, they fly from there into their purse.
/// What is taken from the player is a <see cref="Price"/>.
/// </summary>
public partial class Money_controll
{
    /// <summary>Less than nothing is a loss, and may end in debt.</summary>
    public static void GiveMoney(long money)
    {
        living = Stored.Sum(living, money, long.MaxValue);
        G_controll();
    }

    public static void GiveGems(int gems, Node? from = null)
    {
        alone = Plus(alone, gems);
        G_controll();
        if (from != null && Scene.Find("bbtn_gam") is { } purse)
            Movement.Fly("icon_12", from, purse);
    }

    public static void GiveLoveGems(int loveGems, Node? from = null)
    {
        idol = Plus(idol, loveGems);
        G_controll();
        if (from != null && Scene.Find("bbtn_pinkgam") is { } purse)
            Movement.Fly("icon_170_", from, purse);
    }

    /// <summary>Emeralds are not on the bar: their tab and their shop show them.</summary>
    public static void GiveEmeralds(int emeralds, Node? from = null)
    {
        event_x_mas.x_mas_point = Plus(event_x_mas.x_mas_point, emeralds);
        var tab = Scene.Get<cash_sell_itempakage_2>();
        tab?.x_mas_point_renew();
        Scene.Get<HAIR_CLO_PAC_2>()?.x_mas_point_renew();
        if (from != null && tab != null)
            Movement.Fly("icon_184", from, tab.Node, wait: 0);
    }

    /// <summary>Earned, but not yet handed over. A game that is closed meanwhile pays them at its next start.</summary>
    public static int EmeraldsDue
    {
        get => Store.Int("EmeraldsDue");
        set => Store.Set("EmeraldsDue", value);
    }

    public static void GiveEmeraldsDue()
    {
        if (EmeraldsDue <= 0)
            return;

        GiveEmeralds(EmeraldsDue);
        EmeraldsDue = 0;
    }

    static int Plus(int balance, int more) => int.CreateSaturating((long)balance + more);
}
