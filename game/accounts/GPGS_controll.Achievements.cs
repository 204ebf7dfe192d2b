namespace Lumora;

/// <summary>Achievements. Features raise a count and call its operation; each step is reported once.</summary>
public partial class GPGS_controll
{
    public static IAchievements Achievements = new LoggedAchievements();

    /// <summary>The title that a group has just earned, 0 to 21.</summary>
    public static int GPGS_Achieve_9;

    /// <summary>How many different people were ever cast.</summary>
    public static int GPGS_Achieve_1
    {
        get => AchievementLadder.Castings.Count;
        set => AchievementLadder.Castings.Count = value;
    }

    /// <summary>How many months were played.</summary>
    public static int GPGS_Achieve_2
    {
        get => AchievementLadder.Months.Count;
        set => AchievementLadder.Months.Count = value;
    }

    /// <summary>How many concerts were given.</summary>
    public static int GPGS_Achieve_3
    {
        get => AchievementLadder.Concerts.Count;
        set => AchievementLadder.Concerts.Count = value;
    }

    /// <summary>How many topics were found.</summary>
    public static int GPGS_Achieve_4
    {
        get => AchievementLadder.Topics.Count;
        set => AchievementLadder.Topics.Count = value;
    }

    /// <summary>The company's level as it was last seen.</summary>
    public static int GPGS_Achieve_5
    {
        get => AchievementLadder.Level.Count;
        set => AchievementLadder.Level.Count = value;
    }

    /// <summary>How many trainees have left the roster.</summary>
    public static int GPGS_Achieve_7
    {
        get => AchievementLadder.Releases.Count;
        set => AchievementLadder.Releases.Count = value;
    }

    /// <summary>The office's stage as it was last seen.</summary>
    public static int GPGS_Achieve_8
    {
        get => AchievementLadder.Office.Count;
        set => AchievementLadder.Office.Count = value;
    }

    public static void Achieve_casting() => AchievementLadder.Castings.ReportReached();

    public static void Achieve_schedule() => AchievementLadder.Months.ReportReached();

    public static void Achieve_concert() => AchievementLadder.Concerts.ReportReached();

    public static void Achieve_Topic() => AchievementLadder.Topics.ReportReached();

    public static void Achieve_CompanyLv() => AchievementLadder.Level.ReportReached();

    public static void Achieve_Expulsion() => AchievementLadder.Releases.ReportReached();

    public static void Achieve_Office() => AchievementLadder.Office.ReportReached();

    public static void Achieve_Ending() => AchievementLadder.Endings.ReportOnce(GPGS_Achieve_9);
}
