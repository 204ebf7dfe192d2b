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

    /// <summary>The company's level for the step to this stage.</summary>
    public static int CompanyLevelFor(int stage) => Math.Min(CompanyLevelsPerStage * stage, HighestCompanyLevel);

    /// <summary>The level of a room for the step to this stage.</summary>
    public static int LevelFor(Studio studio, int stage) => Studio.LevelsPerStage * (stage - studio.FromStage);

    /// <summary>The city has built all that the last step asks for.</summary>
    public static bool IsCityReady => CITY_controll.up_step == FinishedInCity;

    static bool MayStep
    {
        get
        {
            var next = Studio.Stage + 1;
            return next <= Studio.LastStage
                && Company.Level >= CompanyLevelFor(next)
                && Studio.Open.All(studio => studio.IsFull)
                && (next < Studio.LastStage || IsCityReady);
        }
    }

    /// <summary>Takes every step that is possible, and gives their number.</summary>
    public static int Climb()
    {
        var steps = 0;
        while (MayStep)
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
