namespace Lumora;

/// <summary>
/// A room of the agency's building, which the shop makes better: the lobby, or one of six for lessons.
/// </summary>
/// <param name="Name">As in "Prac_teacher", and in the keys of its look and its lessons.</param>
/// <param name="Prefix">The beginning of its room's name: "act" in "act_2_7".</param>
/// <param name="Subject">The beginning of the keys of its own level and its teacher's.</param>
/// <param name="FromStage">The stage of the building that brings it.</param>
public sealed record Studio(string Name, string Prefix, string Subject, int FromStage)
{
    /// <summary>Each stage of the building allows so many more levels, and a room has a look for each.</summary>
    public const int LevelsPerStage = 10;

    public const int LastStage = 5;

    public static readonly Studio Lobby = new("Off", "Off", "office", FromStage: 0);
    public static readonly Studio Dance = new("Prac", "Prac", "dance", FromStage: 0);
    public static readonly Studio Vocal = new("Reco", "Reco", "vocal", FromStage: 0);
    public static readonly Studio Variety = new("Vera", "Vera", "enter", FromStage: 1);
    public static readonly Studio Acting = new("Act", "act", "acting", FromStage: 2);
    public static readonly Studio Lyrics = new("Write", "write", "lyr", FromStage: 3);
    public static readonly Studio Composing = new("Comp", "comp", "com", FromStage: 4);

    /// <summary>In the order of the building.</summary>
    public static readonly IReadOnlyList<Studio> All = [Lobby, Dance, Vocal, Variety, Acting, Lyrics, Composing];

    /// <summary>Those that have a teacher.</summary>
    public static readonly IReadOnlyList<Studio> Lessons = [.. All.Skip(1)];

    /// <summary>The building's stage, 0 to 5.</summary>
    public static int Stage
    {
        get => Math.Clamp(Store.Int("Office_N"), 0, LastStage);
        set => Store.Set("Office_N", value);
    }

    /// <summary>The rooms that the building has by now.</summary>
    public static IEnumerable<Studio> Open => All.Where(studio => studio.IsOpen);

    public bool IsOpen => Stage >= FromStage;

    /// <summary>The shop has been told to sell its levels.</summary>
    public bool IsUnlocked => FromStage == 0 || Store.Int(LockKey) == 1;

    string LockKey => "Lock_" + Name.ToLowerInvariant();

    public void Unlock() => Store.Set(LockKey, 1);

    // ---------------------------------------------------------------- the room

    public string LevelKey => Subject + "S_lv";

    /// <summary>From 1, also while nothing is stored.</summary>
    public int Level
    {
        get => Math.Max(1, Store.Int(LevelKey));
        set => Store.Set(LevelKey, value);
    }

    /// <summary>A room that comes later begins where the first ones are by then.</summary>
    public int EffectiveLevel => Level + LevelsPerStage * FromStage;

    /// <summary>It has all the levels that the present building allows; so has a room that is not there yet.</summary>
    public bool IsFull => EffectiveLevel >= LevelsPerStage * (Stage + 1);

    /// <summary>It has all the levels there are.</summary>
    public bool IsAtTop => EffectiveLevel >= LevelsPerStage * (LastStage + 1);

    /// <summary>How it is furnished, 1 to 10; every stage begins with 1 again.</summary>
    public int Look
    {
        get => Math.Clamp(Store.Int(Name + "_N"), 1, LevelsPerStage);
        set => Store.Set(Name + "_N", value);
    }

    /// <summary>One level more, and the look that goes with it.</summary>
    public void Raise()
    {
        Level++;
        Look = EffectiveLevel - LevelsPerStage * Stage;
    }

    /// <summary>The HP that the lobby adds to every step of an idol's recovery.</summary>
    public static float LobbyRecovery
    {
        get => Store.Float("PlusOfficeS_hp");
        set => Store.Set("PlusOfficeS_hp", value);
    }

    // ---------------------------------------------------------------- its lessons

    public string TeacherKey => Subject + "T_lv";

    /// <summary>What the shop has sold, from 1.</summary>
    public int TeacherLevel
    {
        get => Math.Max(1, Store.Int(TeacherKey));
        set => Store.Set(TeacherKey, value);
    }

    /// <summary>The teacher's level as lessons count it: so many HP one costs.</summary>
    public int LessonLevel
    {
        get => Store.Int(Name + "_T_Lv", 1);
        set => Store.Set(Name + "_T_Lv", value);
    }

    /// <summary>The percent of an ability that one lesson adds.</summary>
    public float LessonPoints
    {
        get => Store.Float(Name + "_T_pt", 1);
        set => Store.Set(Name + "_T_pt", value);
    }

    /// <summary>How long a lesson takes before van and boost shorten it.</summary>
    public float LessonSeconds
    {
        get => Store.Float(Name + "Train_time");
        set => Store.Set(Name + "Train_time", value);
    }
}
