namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class week_event_controll
{
    public void time_check_4() => Scatter("Prefab/goast_text");

    public void time_check_3() => Drop("Prefab/event_new_year", new(1.199834f, Dice.Float(-863, 528)));
}
