namespace Lumora;

/// <summary>The movements that the scenes give to their people.</summary>
public static class Gestures
{
    public const string Bow = "schedule/Animation/sche_idol_6";
    public const string Cheer = "schedule/Animation/sche_fan_1";
    public const string WaveStick = "schedule/Animation/sche_fan_1_1";
    public const string Droop = "schedule/Animation/sche_fan_3";
    public const string Pitch = "schedule/Animation/sche_idol_8";
    public const string Run = "sport/run";

    /// <summary>Swaying, clapping, waving, nodding and hopping.</summary>
    const int LightMotions = 5;

    /// <summary>What onlookers do when a week has ended so.</summary>
    public static string After(WeekOutcome outcome) => outcome.IsGood ? Cheer : Droop;

    public static string AnyLightMotion() => "schedule/Animation/sche_idol_" + (1 + Dice.Int(0, LightMotions));
}
