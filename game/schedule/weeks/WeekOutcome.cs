using System.Numerics;

namespace Lumora;

/// <summary>How a week went, and how it is told.</summary>
/// <param name="Number">What <see cref="sche_notifi_controll.suc_fail_N"/> calls it.</param>
/// <param name="Banner">The name of its template.</param>
/// <param name="Words">What the banner says.</param>
/// <param name="Face">How the manager looks afterwards.</param>
public sealed record WeekOutcome(int Number, string Banner, Vector2 Place, Action Sound, string Words, string Face)
{
    public static readonly WeekOutcome Great = new(
        1,
        "G_SUCCESS",
        new(65, -1046),
        audio_controll.yeah,
        "schedule.great",
        "laugh"
    );
    public static readonly WeekOutcome Success = new(
        2,
        "SUCCESS",
        new(65, -1100),
        audio_controll.success,
        "schedule.success",
        "happy"
    );
    public static readonly WeekOutcome Failure = new(
        3,
        "FAIL",
        new(65, -1100),
        audio_controll.fail,
        "schedule.failure",
        "sad"
    );

    /// <summary>That of the week which has just ended, or null.</summary>
    public static WeekOutcome? Latest =>
        new[] { Great, Success, Failure }.FirstOrDefault(outcome => outcome.Number == sche_notifi_controll.suc_fail_N);

    public bool IsGood => this != Failure;
}
