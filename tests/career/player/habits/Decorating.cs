/*
 * Goes to the idols' home, puts up the wallpaper numbered one above the present one, and returns
 * to the office.
 */
namespace Lumora.Career;

/// <summary>Visits the idols' home once a year: new wallpaper for the living room.</summary>
sealed class Decorating(Player player) : Habit(player)
{
    /// <summary>
    /// Below year 0, so that even the first year allows a visit.
    /// </summary>
    int _yearOfLastVisit = -1;

    public override bool IsDue => Company.MayDecorate && Company.Year > _yearOfLastVisit;

    public override void Do()
    {
        _yearOfLastVisit = Company.Year;
        Hands.Tap("move_btn", "GotoIdolHome", "open_interior");
        Hands.TapObject("Tab_Wallpaper");
        var next = DormRoom.Living.Wallpaper + 1;
        Diary.Prove(Deed.Furniture, () => DormRoom.Living.Wallpaper, () => Hands.TapObject($"Wallpaper_{next}"));
        CloseEverything();
        Hands.Tap("move_btn", "GotoOffice");
    }
}
