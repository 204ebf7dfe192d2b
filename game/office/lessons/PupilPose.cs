namespace Lumora;

/// <summary>How the pupil of a lesson is seen, which follows the furniture of the room.</summary>
/// <param name="InArmchair">Only the head shows, above the back of a chair.</param>
sealed record PupilPose(Facing Facing, bool Seated = false, bool InArmchair = false)
{
    static readonly PupilPose s_standing = new(Facing.Front);
    static readonly PupilPose s_turnedAway = new(Facing.Back);
    static readonly PupilPose s_onStool = new(Facing.Right, Seated: true);
    static readonly PupilPose s_inArmchair = new(Facing.Back, InArmchair: true);

    public string Template => Seated ? "Character/Teachers/Me_Class_AI_sit" : "Character/Teachers/Me_Class_AI";

    public static PupilPose In(Lesson lesson) =>
        (lesson.Kind, Studio.Stage, HasFirstLook: lesson.Studio.Look == 1) switch
        {
            (Gain.Variety, 2 or 3, HasFirstLook: false) => s_inArmchair,
            (Gain.Variety, 3, HasFirstLook: true) => s_turnedAway,
            (Gain.Variety, 4, HasFirstLook: true) => s_inArmchair,
            (Gain.Acting, 2, HasFirstLook: false) => s_onStool,
            (Gain.Acting, 3 or 4, _) => s_onStool,
            (Gain.Writing, _, _) => s_inArmchair,
            (Gain.Composing, _, _) => s_onStool,
            _ => s_standing,
        };
}
