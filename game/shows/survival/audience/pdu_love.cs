namespace Lumora;

/// <summary>A golden heart: show points, but no votes.</summary>
public class pdu_love : Component
{
    const float Seconds = 3;
    const int ShowPoints = 100;

    protected override void FirstFrame() => After(Seconds, destroy);

    public void btn_click()
    {
        audio_controll.cha_ching();
        Season.AddPoints(ShowPoints);
        pdu_stage2.check_point_sta();
        destroy();
    }

    public void destroy() => Node.Remove();
}
