namespace Lumora;

/// <summary>An idol seen from behind, like those on the near side of a radio's table.</summary>
public partial class idol_controll_2 : SceneIdol
{
    protected override void Created()
    {
        Hurry();
        schedule_controll.what_week_int = Week.Stored;
        Move(PerformanceScene.Running?.MovementFromBehind ?? StageMovement.AsPlaced);
    }

    protected override void FirstFrame() => setImg();

    public void setImg() => Dress(Performer, Facing.Back);

    public override void dance_1() => idol_motion.Animation = idol_controll.Dance("COOL");
}
