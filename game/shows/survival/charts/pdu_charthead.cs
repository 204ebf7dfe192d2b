namespace Lumora;

/// <summary>A contestant on the chart of the grades. Its object is named with the contestant's entry.</summary>
public class pdu_charthead : Component
{
    const float UpsideDown = 180;

    Node badge,
        Name_t,
        Arrow;

    Contestant? Contestant => Contestant.Parse(Node.Name);

    protected override void FirstFrame()
    {
        if (Contestant is not { } contestant)
            return;

        ShowFigure.Dress(badge, contestant);
        Name_t.Text = contestant.ShownName;
    }

    public void Point(int arrow)
    {
        Arrow.Active = arrow is pdu_RankChart.Up or pdu_RankChart.Down;
        if (!Arrow.Active)
            return;

        var hasRisen = arrow == pdu_RankChart.Up;
        Arrow.Turn = hasRisen ? 0 : UpsideDown;
        Arrow.Tint = Styles.Colour(hasRisen ? "rank-risen" : "rank-fallen");
        Arrow.PlayState(hasRisen ? "Pdu_Arrow_Up" : "Pdu_Arrow_Down");
    }

    public void Uncover()
    {
        badge.PlayState("uncovered");
        audio_controll.btn_2();
        if (Contestant is not { IsEntrant: true })
            return;

        audio_controll.success();
        Effects.Burst("stars", Node);
    }
}
