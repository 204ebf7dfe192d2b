namespace Lumora;

/// <summary>An idol seen from behind, like those on the near side of a radio's table.</summary>
public partial class idol_controll_2 : SceneIdol
{
    static readonly Job[] s_dances = [Jobs.SmallFestival, Jobs.FanMeeting, Jobs.Countdown, Jobs.SoloFanMeeting];
    static readonly Job[] s_talks =
    [
        Jobs.LiveStream,
        Jobs.Autographs,
        Jobs.FilmedRadio,
        Jobs.SoloLiveStream,
        Jobs.SoloAutographs,
        Jobs.SoloFilmedRadio,
    ];

    protected override void Created()
    {
        Hurry();
        schedule_controll.what_week_int = Week.Stored;

        var job = Week.Running?.Job;
        if (s_dances.Contains(job))
            dance_1();
        else if (s_talks.Contains(job))
            motion_1();
    }

    protected override void FirstFrame() => setImg();

    public void setImg() => Dress(Performer, Facing.Back);

    public void dance_1() => idol_motion.Animation = idol_controll.Dance("COOL");
}
