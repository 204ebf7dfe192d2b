namespace Lumora.Career;

/// <summary>Keeps the benches of the city's workshop busy, and builds the new office with what they make.</summary>
sealed class Building(Player player) : Habit(player)
{
    public override bool IsDue => Workbench.All.Any(bench => !bench.IsInUse || bench.IsFinished);

    public override void Do()
    {
        Hands.Tap("move_btn", "btn_city", "btn_atrium");
        foreach (var bench in Workbench.All.Where(bench => bench.IsFinished))
            Diary.Prove(Deed.Harvest, () => bench.Makes.Stock, () => Hands.Tap("btn_get"));

        foreach (var _ in Workbench.All.Where(bench => !bench.IsInUse))
            Hands.Tap("btn_start");

        Hands.Back();
        if (Play.Object("office_dot") is { Shown: true })
            Diary.Prove(Deed.Storey, () => CITY_controll.up_step, () => Hands.Tap("btn_office", "Pay"));
    }
}
