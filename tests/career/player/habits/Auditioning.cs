/*
 * Goes through the city to the broadcaster, picks the hopeful trainee by name and sees the opening
 * through, which has to move the season's month on.
 */
namespace Lumora.Career;

/// <summary>Sends a trainee to the survival show, in a January with apples enough.</summary>
sealed class Auditioning(Player player) : Habit(player)
{
    const int January = 1;

    /// <summary>
    /// With no trainee of the season's sex this is null, and the habit is not due.
    /// </summary>
    static Character? Hopeful =>
        Roster.Trainees.Where(trainee => trainee.Sex == (Season.IsForBoys ? "m" : "f")).MaxBy(trainee => trainee.Fans);

    public override bool IsDue =>
        Company.Month == January
        && Season.Month == Season.OpeningMonth
        && Programme.Survival.IsAffordable
        && Hopeful != null;

    public override void Do()
    {
        Hands.Tap("move_btn", "btn_city", "btn_broad", "Btn_Go");
        Hands.TapObject($"Broadcast_selectTrainee(Clone)/{Hopeful}");
        Diary.Prove(Deed.SurvivalSeason, () => Season.Month, WatchOpening);
    }

    void WatchOpening()
    {
        Hands.Tap("Btn_Ok");
        CloseEverything();
    }
}
