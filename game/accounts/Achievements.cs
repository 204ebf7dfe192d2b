namespace Lumora;

/// <summary>Whoever keeps the player's achievements.</summary>
public interface IAchievements
{
    /// <summary>Calls back once it has been taken. A report that fails calls nothing, and comes again.</summary>
    void Report(string id, Action done);
}

/// <summary>On a desktop there is nobody to tell but the log.</summary>
public sealed class LoggedAchievements : IAchievements
{
    public void Report(string id, Action done)
    {
        Log.Write(nameof(GPGS_controll), "achieved: " + id);
        done();
    }
}

/// <summary>Something that is counted, with the counts that are worth an achievement.</summary>
sealed record AchievementLadder(int Number, string Name, int[] Steps)
{
    public static readonly AchievementLadder Castings = new(1, "casting", [10, 30, 60, 100, 145]);
    public static readonly AchievementLadder Months = new(2, "months", [10, 30, 60, 100]);
    public static readonly AchievementLadder Concerts = new(3, "concerts", [10, 30, 60, 100]);
    public static readonly AchievementLadder Topics = new(4, "topics", [10, 20, 30, 40]);
    public static readonly AchievementLadder Level = new(5, "level", [2, 5, 10, 25, 45, 70]);
    public static readonly AchievementLadder Releases = new(7, "releases", [10, 30, 60, 100]);
    public static readonly AchievementLadder Office = new(8, "office", [1, 2, 3, 4, 5]);

    /// <summary>Each ending is one of its own; nothing is counted.</summary>
    public static readonly AchievementLadder Endings = new(9, "ending", []);

    public int Count
    {
        get => Store.Int("GPGS_Achieve_" + Number);
        set => Store.Set("GPGS_Achieve_" + Number, value);
    }

    public void ReportReached()
    {
        for (var step = 0; step < Steps.Length && Count >= Steps[step]; step++)
            ReportOnce(step);
    }

    /// <summary>Steps are counted from 0 here, and from 1 in the store.</summary>
    public void ReportOnce(int step)
    {
        var flag = $"GPGS_{Number}_{step + 1}_b";
        if (Store.Int(flag) == 0)
            GPGS_controll.Achievements.Report($"{Name}_{step + 1}", () => Store.Set(flag, 1));
    }
}
