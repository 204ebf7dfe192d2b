using System.Numerics;

namespace Lumora;

/// <summary>The show of a draw: a box shakes until it bursts, then the card lists what was in it.</summary>
public class FancyGacha_controll : Component
{
    const float ShowSeconds = 5.5f;
    const float ArrowSeconds = 1;

    static readonly Vector2 s_arrowAtExit = new(688, 432);

    Node show;

    protected override void FirstFrame()
    {
        audio_controll.Increase_bell_1();
        Panels.Enter(Node, back: null, holds: true);
        After(ShowSeconds, InstantCard);
    }

    public void InstantCard()
    {
        audio_controll.Effect_Sound.Clip = null;
        show.Active = false;
        Templates.Place("Prefab/SHOP/ResultCard", Node).At = PrizeCard.Place;
        if (Tutorial_controll.Runs)
            After(ArrowSeconds, TutoArrowSet);
    }

    public void TutoArrowSet()
    {
        Tutorial_controll.ShowArrow(true);
        TUTORIAL.TutorialArrow?.ToFront();
        Tutorial_controll.PointAt(s_arrowAtExit);
    }

    public void DestroyGacha() => Node.Remove();
}
