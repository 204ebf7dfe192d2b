namespace Lumora;

/// <summary>
/// The two wreath stands of the autograph session. Each gift of the week is a wreath, left and right.
/// </summary>
public class rice_box_controll : Component
{
    const int MostWreaths = 20;
    const float LowestY = -99;
    const float WreathHeight = 60;

    /// <summary>
    /// Seconds to the first look at the gifts, between looks, and between them once there is a wreath.
    /// </summary>
    const float FirstLook = 1;
    const float SlowPeriod = .5f;
    const float QuickPeriod = .1f;

    Node rice_1,
        rice_2;

    int _wreaths;

    protected override void FirstFrame() => repeat();

    public void repeat() => Every(SlowPeriod, rice_plus, first: FirstLook);

    /// <summary>Places the wreaths that are missing.</summary>
    public void rice_plus()
    {
        var due = Math.Min(pre_Autograph_session.gift_sco, MostWreaths);
        if (_wreaths >= due)
            return;

        while (_wreaths < due)
        {
            if (_wreaths % 2 == 0)
                rice_position();
            else
                rice_position2();
        }

        Cancel(rice_plus);
        if (_wreaths < MostWreaths)
            Every(QuickPeriod, rice_plus);
    }

    public void rice_position() => Stack(rice_1);

    public void rice_position2() => Stack(rice_2);

    void Stack(Node stand)
    {
        var beneath = _wreaths / 2;
        Templates.Place("schedule/prefab/rice", stand).At = new(0, LowestY + beneath * WreathHeight);
        _wreaths++;
    }
}
