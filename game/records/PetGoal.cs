/*
 * Measures each pet's goal against a live count: reading Progress runs the row's delegate, which
 * looks in the store or asks another type. No reached goal is remembered here, so IsReached
 * follows the count down as well as up.
 */
namespace Lumora;

/// <summary>What the agency has to do before a pet comes to stay.</summary>
/// <param name="Kind">The pet, 0 to 10.</param>
/// <param name="Row">The text that says what is counted.</param>
public sealed record PetGoal(int Kind, string Row, int Needed, Func<int> Count)
{
    const string HomeActionsKey = "PetPoint_5";
    const string GiftsUsedKey = "PetPoint_6";
    /// <summary>
    /// Whole division drops a started hour: 359,999 stored seconds read as 99.
    /// </summary>
    const int SecondsInAnHour = 3600;

    /// <summary>
    /// Pet 0 stands last, so a goal's place in the list is not its Kind.
    /// </summary>
    public static readonly IReadOnlyList<PetGoal> All =
    [
        new(1, "1520", Needed: 60, () => Store.Int("PetPoint_1")),
        new(2, "1521", Needed: 50, () => Store.Int("PetPoint_2")),
        new(3, "home.goal_albums", Needed: 100, () => Store.Int("PetPoint_3")),
        new(4, "home.goal_lessons", Needed: 1000, () => Store.Int("PetPoint_4")),
        new(5, "home.goal_furniture", Needed: 2000, () => Store.Int(HomeActionsKey)),
        new(6, "home.goal_gifts_used", Needed: 500, () => Store.Int(GiftsUsedKey)),
        new(7, "home.goal_gifts", Needed: 12, () => SupportItem.OwnedCount),
        new(8, "home.goal_house", Needed: 50, () => Estate.House.Level),
        new(9, "home.goal_hours", Needed: 100, () => Store.Int("PetPoint_9") / SecondsInAnHour),
        new(10, "1523", Needed: 50, () => Company.Level),
        new(0, "home.goal_house", Needed: Estate.TopLevel, () => Estate.House.Level),
    ];

    public int Progress => Math.Clamp(Count(), 0, Needed);

    /// <summary>
    /// Equality is enough because Progress stops at Needed: a count of 130 against 100 reads as
    /// 100.
    /// </summary>
    public bool IsReached => Progress == Needed;

    /// <summary>
    /// Feeds goal 5, and counts on past its 2000 up to int.MaxValue.
    /// </summary>
    public static void CountHomeAction() => Stored.Count(HomeActionsKey);

    public static void CountGiftUsed() => Stored.Count(GiftsUsedKey);
}
