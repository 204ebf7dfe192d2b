namespace Lumora;

/// <summary>
/// Something that is counted towards a target. Total quests go on for ever, each claim moving the target; daily ones
/// begin anew every day.
/// </summary>
/// <param name="Key">How its keys begin.</param>
/// <param name="Row">What it is called.</param>
public sealed record Quest(string Key, int Row, float FirstTarget)
{
    public static readonly Quest TotalMain = new("TQ_0_main", 503, 10) { Step = 20 };
    public static readonly Quest Trainees = new("TQ_0_traineePick", 504, 10) { Step = 70 };
    public static readonly Quest Months = new("TQ_1_schedule", 505, 10) { Step = 30 };
    public static readonly Quest Concerts = new("TQ_2_concert", 506, 10) { Step = 30 };
    public static readonly Quest Albums = new("TQ_3_Album", 507, 10) { Step = 30 };

    /// <summary>Nothing counts for it, and it cannot be claimed.</summary>
    public static readonly Quest Training = new("TQ_4_Training", 508, 10);
    public static readonly Quest Fashion = new("TQ_5_Fancy", 509, 10) { Step = 30 };
    public static readonly Quest Level = new("TQ_6_companyLv", 510, 10) { Step = 5 };
    public static readonly Quest Profit = new("TQ_7_companyIncome", 511, 1_000_000) { Factor = 500 };
    public static readonly Quest Attendance = new("TQ_8_GameAcess", 512, 5) { Step = 5, FirstDot = 10 };
    public static readonly Quest Ads = new("TQ_9_adWatch", 513, 10) { Step = 20 };

    public static readonly Quest DailyMain = new("DQ_0_main", 518, 5);
    public static readonly Quest DailyMonths = new("DQ_0_schedule", 505, 5);
    public static readonly Quest DailyAds = new("DQ_1_adWatch", 513, 10);
    public static readonly Quest DailyBoxes = new("DQ_2_luckybox", 515, 3);
    public static readonly Quest DailyStarts = new("DQ_3_acess", 517, 3);
    public static readonly Quest DailyPlayTime = new("DQ_4_playtime", 516, 3600);
    public static readonly Quest DailyShare = new("DQ_5_Share", 1225, 1);

    /// <summary>In the order of the window's rows, without the main rewards.</summary>
    public static readonly IReadOnlyList<Quest> Total =
    [
        Trainees,
        Months,
        Concerts,
        Albums,
        Training,
        Fashion,
        Level,
        Profit,
        Attendance,
        Ads,
    ];

    public static readonly IReadOnlyList<Quest> Daily =
    [
        DailyMonths,
        DailyAds,
        DailyBoxes,
        DailyStarts,
        DailyPlayTime,
        DailyShare,
    ];

    /// <summary>No profit ever reaches a target beyond this.</summary>
    const float OutOfReach = 9e18f;

    /// <summary>A claim multiplies the target by the factor and adds the step.</summary>
    float Step { get; init; }
    float Factor { get; init; } = 1;

    /// <summary>Where the red dot comes until a claim has stored a target, if not at the first target.</summary>
    float? FirstDot { get; init; }

    public bool IsDaily => Key.StartsWith("DQ_");

    public float Progress
    {
        get => Store.Float(Key + "_pt");
        set => Store.Set(Key + "_pt", value);
    }

    public float Target => Store.Float(Key + "_max", FirstTarget);

    /// <summary>It has been counted far enough for the red dot on the main screen.</summary>
    public bool EarnsDot => Progress >= Store.Float(Key + "_max", FirstDot ?? FirstTarget);

    /// <summary>A daily quest has been claimed today.</summary>
    public bool IsClaimed
    {
        get => Store.Int(Key + "_i") == 1;
        set => Store.Set(Key + "_i", value ? 1 : 0);
    }

    /// <summary>Nothing is left to claim: today, or for good.</summary>
    public bool IsDone => IsClaimed || Target > OutOfReach;

    public void RaiseTarget() => Store.Set(Key + "_max", Target * Factor + Step);
}
