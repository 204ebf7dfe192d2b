namespace Lumora;

/// <summary>What the agency has to do before a pet comes to stay.</summary>
/// <param name="Kind">The pet, 0 to 10.</param>
/// <param name="Row">The text that says what is counted.</param>
public sealed record PetGoal(int Kind, string Row, int Needed, Func<int> Count)
{
    const string MonthsKey = "PetPoint_1";
    const string ConcertsKey = "PetPoint_2";
    const string AlbumsKey = "PetPoint_3";
    const string LessonsKey = "PetPoint_4";
    const string HomeActionsKey = "PetPoint_5";
    const string GiftsUsedKey = "PetPoint_6";
    const int SecondsInAnHour = 3600;

    public static readonly IReadOnlyList<PetGoal> All =
    [
        new(1, "1520", Needed: 60, () => Store.Int(MonthsKey)),
        new(2, "1521", Needed: 50, () => Store.Int(ConcertsKey)),
        new(3, "home.goal_albums", Needed: 100, () => Store.Int(AlbumsKey)),
        new(4, "home.goal_lessons", Needed: 1000, () => Store.Int(LessonsKey)),
        new(5, "home.goal_furniture", Needed: 2000, () => Store.Int(HomeActionsKey)),
        new(6, "home.goal_gifts_used", Needed: 500, () => Store.Int(GiftsUsedKey)),
        new(7, "home.goal_gifts", Needed: 12, () => SupportItem.OwnedCount),
        new(8, "home.goal_house", Needed: 50, () => Estate.House.Level),
        new(9, "home.goal_hours", Needed: 100, () => SecondsPlayed / SecondsInAnHour),
        new(10, "1523", Needed: 50, () => Company.Level),
        new(0, "home.goal_house", Needed: Estate.TopLevel, () => Estate.House.Level),
    ];

    public int Progress => Math.Clamp(Count(), 0, Needed);

    public bool IsReached => Progress == Needed;

    /// <summary>As last saved; the main screen's clock runs a little ahead.</summary>
    public static int SecondsPlayed
    {
        get => Store.Int("PetPoint_9");
        set => Store.Set("PetPoint_9", value);
    }

    public static void CountMonth() => Stored.Count(MonthsKey);

    public static void CountConcert() => Stored.Count(ConcertsKey);

    public static void CountAlbum() => Stored.Count(AlbumsKey);

    public static void CountLesson() => Stored.Count(LessonsKey);

    public static void CountHomeAction() => Stored.Count(HomeActionsKey);

    public static void CountGiftUsed() => Stored.Count(GiftsUsedKey);
}
