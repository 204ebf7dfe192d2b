namespace Lumora.Career;

/// <summary>Has an idol dance for all that costs no more than that: gems, a trainee, hair and clothes.</summary>
sealed class Starring(Player player) : Habit(player)
{
    static IEnumerable<GemOffer> Gifts => GemOffer.All.Where(offer => !offer.IsResting);

    public override bool IsDue => Device.Now.Online;

    public override void Do()
    {
        if (Gifts.Any())
        {
            Hands.Tap("open_cashshop_gamstone");
            foreach (var offer in Gifts.ToArray())
                Dance($"btn_ads_{offer.Number}");

            CloseEverything();
        }

        if (Roster.HasRoomFor(1))
        {
            Hands.Tap("open_casting");
            Dance("CastingByAds");
            CloseEverything();
        }

        Draw("Hair_0");
        Draw("Clo_0");
    }

    void Draw(string button)
    {
        Hands.Tap("open_shop_2");
        Dance(button);
        CloseEverything();
    }

    void Dance(string button)
    {
        Hands.Tap(button);
        Hands.Until(() => Scene.Get<HouseCard>() == null, "the end of the dance");
    }
}
