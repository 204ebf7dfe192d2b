using static Lumora.Event_controller;

namespace Lumora;

/// <summary>A story that the month's end may tell about somebody who was in a scene of its kind.</summary>
/// <param name="KeepIdol">Each kind remembers its own: the month's end has other people to talk about first.</param>
public sealed record SceneStory(Action RaiseFlag, Action<Character> KeepIdol)
{
    public static readonly SceneStory Shooting = new(() => Shooting_event = 1, idol => ShootingIdol = idol);
    public static readonly SceneStory Variety = new(() => Veriaty_event = 1, idol => VarietyIdol = idol);
    public static readonly SceneStory Countdown = new(() => Fcountdown_event = 1, idol => CountdownIdol = idol);
    public static readonly SceneStory Radio = new(() => Radio_event = 1, idol => RadioIdol = idol);
    public static readonly SceneStory FirstPitch = new(() => FirstPitch_event = 1, idol => FirstPitchIdol = idol);

    public void Raise(Character idol)
    {
        Event.EventIdol_Number = idol.Id;
        KeepIdol(idol);
        RaiseFlag();
    }
}
