namespace Lumora.Career;

/// <summary>Buys levels of the rooms, which let the building grow, and of the teachers.</summary>
sealed class Upgrading(Player player) : Habit(player)
{
    const int RoomShare = 6;
    const int TeacherShare = 40;

    /// <summary>A lesson takes as much strength as its teacher has levels.</summary>
    const int BestTeacher = 15;

    /// <summary>The shop lists the prices of six teachers and the van before those of the rooms.</summary>
    const int FirstRoomPrice = 7;

    /// <summary>How the shop's buttons name the rooms, in the order of its rows.</summary>
    static readonly string[] s_subjects = ["office", "vocl", "dance", "enter", "acting", "lyr", "com"];

    sealed record Offer(string Tab, string Button, long Price, Func<double> Level);

    IEnumerable<Offer> Offers
    {
        get
        {
            var prices = shop_controll.job_offer_money;
            foreach (var (row, room) in shop_controll.StudiosOnPage.Index())
            {
                var roomPrice = prices[FirstRoomPrice + row];
                if (!room.IsFull && CanSpare(roomPrice, RoomShare))
                    yield return new("btn_real", $"btn_{s_subjects[row]}R_upgade", roomPrice, () => room.Level);

                var wantsTeacher = room != Studio.Lobby && room.IsOpen && room.TeacherLevel < BestTeacher;
                if (wantsTeacher && CanSpare(prices[row - 1], TeacherShare))
                    yield return new(
                        "btn_job",
                        $"btn_{s_subjects[row]}_upgade",
                        prices[row - 1],
                        () => room.TeacherLevel
                    );
            }
        }
    }

    public override bool IsDue => Offers.Any();

    public override void Do()
    {
        Hands.Tap("open_shop_2");
        while (Offers.MinBy(offer => offer.Price) is { } cheapest)
        {
            Hands.TapObject(cheapest.Tab);
            Diary.Prove(Deed.Upgrade, cheapest.Level, () => Hands.Tap(cheapest.Button));
        }
    }
}
