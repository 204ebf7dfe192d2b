namespace Lumora;

/// <summary>When the building grows by a stage, and what the levels of its rooms are good for.</summary>
public static class Ladder
{
    const int CompanyLevelsPerStage = 10;

    /// <summary>The last step asks no more of the company than the one before it, but waits for the city.</summary>
    const int HighestCompanyLevel = 40;
    const int FinishedInCity = 4;

    public const float RecoveryPerLobbyLevel = .1f;
    const float FullLessonSeconds = 5;
    const float Percent = 100;

    /// <summary>What the next step may be waiting for.</summary>
    public enum Need
    {
        Nothing,
        CompanyLevel,
        Studios,
        City,
    }

    /// <summary>The company's level for the step to this stage.</summary>
    public static int CompanyLevelFor(int stage) => Math.Min(CompanyLevelsPerStage * stage, HighestCompanyLevel);

    /// <summary>The level of a room for the step to this stage.</summary>
    public static int LevelFor(Studio studio, int stage) => Studio.LevelsPerStage * (stage - studio.FromStage);

    /// <summary>The first thing that is missing.</summary>
    public static Need Missing
    {
        get
        {
            var next = Studio.Stage + 1;
            if (Company.Level < CompanyLevelFor(next))
                return Need.CompanyLevel;

            if (!Studio.Open.All(studio => studio.IsFull))
                return Need.Studios;

            return next == Studio.LastStage && CITY_controll.up_step != FinishedInCity ? Need.City : Need.Nothing;
        }
    }

    /// <summary>Takes every step that is possible, and gives their number.</summary>
    public static int Climb()
    {
        var steps = 0;
        while (Studio.Stage < Studio.LastStage && Missing == Need.Nothing)
        {
            Step();
            steps++;
        }

        if (steps > 0)
        {
            ApplyLevels();
            Scene.Get<shop_controll>()?.money_text();
        }

        return steps;
    }

    static void Step()
    {
        foreach (var studio in Studio.Open)
        {
            studio.Look = 1;
            studio.Level++;
        }

        Studio.Stage++;
        Studio.All.FirstOrDefault(studio => studio.FromStage == Studio.Stage)?.Unlock();
    }

    /// <summary>Recovery and the length of the lessons follow the rooms' levels.</summary>
    public static void ApplyLevels()
    {
        Studio.LobbyRecovery = RecoveryPerLobbyLevel * Studio.Lobby.Level;
        foreach (var studio in Studio.Lessons)
            studio.LessonSeconds = FullLessonSeconds - studio.EffectiveLevel * FullLessonSeconds / Percent;

        MainPlayerprefs.LoadLessonTimes();
    }
}
