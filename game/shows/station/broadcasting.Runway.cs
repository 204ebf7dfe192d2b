using System.Numerics;

namespace Lumora;

/// <summary>An idol walks the runway as a guest, and the writer thanks for it.</summary>
public partial class broadcasting
{
    const float WalkSeconds = 3.2f;
    const float FlashSeconds = .15f;

    /// <summary>The photographers stand on both sides of the carpet.</summary>
    const float NearestCamera = 430;
    const float FarthestCamera = 760;
    const float LowestCamera = -260;
    const float HighestCamera = 60;

    Node runway,
        guest,
        model,
        cameras;

    public void ShowWalk(Character idol)
    {
        audio_controll.yeah();
        Toast.Show("show.runway_thanks");
        Wardrobe.Dress(model, idol);
        runway.Active = true;
        guest.Animation = "Animation/runway";
        Every(FlashSeconds, Flash);
        After(WalkSeconds, EndWalk);
    }

    void Flash()
    {
        var side = Dice.Loose.Next(2) * 2 - 1;
        var x = float.Lerp(NearestCamera, FarthestCamera, Dice.Loose.NextSingle());
        var y = float.Lerp(LowestCamera, HighestCamera, Dice.Loose.NextSingle());
        Templates.Place("Prefab/flash_effect", cameras).At = new Vector2(side * x, y);
    }

    /// <summary>The heart is seen coming.</summary>
    public void EndWalk()
    {
        if (!runway.Active)
            return;

        Cancel(Flash);
        Cancel(EndWalk);
        runway.Active = false;

        var writer = Programme.Fashion.Number * Programme.Writers + Programme.Fashion.Writer;
        Movement.Fly("ui/gauge_heart_full", from: GoButton.Screen, hearts[writer], size: 240);
        Effects.Burst("hearts", hearts[writer]);
    }
}
