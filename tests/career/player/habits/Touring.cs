namespace Lumora.Career;

/// <summary>Gives a concert in the largest hall that the fans could fill.</summary>
class Touring(Player player) : Habit(player)
{
    const float LongestWait = 180;

    int _monthsAtTheLast;

    protected virtual int MonthsBetweenConcerts => 4;

    protected virtual Venue? Hall =>
        OpenHalls.LastOrDefault(hall => hall.Rent <= Money && hall.Seats <= Group.Current.TotalFans);

    protected static IEnumerable<Venue> OpenHalls => Venue.Halls.Take(Math.Max(1, concert_result_cont.all_sell_check));

    /// <summary>December belongs to the awards.</summary>
    public override bool IsDue =>
        Diary[Deed.Month] - _monthsAtTheLast >= MonthsBetweenConcerts - 1
        && !schedule_controll.IsDecember
        && Hall != null
        && Hands.Sees("concert_open");

    public override void Do()
    {
        _monthsAtTheLast = Diary[Deed.Month];
        var group = Group.Current;
        Diary.Prove(Deed.Concert, () => group[GroupKeys.Concerts], Give);
    }

    void Give()
    {
        Hands.Tap("concert_open", "AllBtn", $"btn_{Hall!.Number}", "btn_next_go", "go_1", "go_2");
        Hands.Until(() => Hands.TryTap("concert_go"), "the end of the ticket sale", LongestWait);
        Hands.Until(Watch, "the concert's result", LongestWait);
        CloseEverything();
    }

    static bool Watch()
    {
        Hands.Snatch("btn_love");
        return Scene.Get<concert_result_cont>() != null;
    }
}
