/*
 * Plays the tutorial to its last step: wait, look up what it means now, then type into a field or
 * press anything else.
 */
namespace Lumora.Career;

/// <summary>Reads every line of the tutorial, and taps what it points at.</summary>
sealed class Newcomer(Hands hands)
{
    const float Reading = 2.5f;
    const int MostLooks = 600;

    public void FollowThePointer()
    {
        // Nothing meant yet also uses up a look, so 600 looks of 2.5 seconds give up after about
        // 1,500.
        for (var looks = 0; TUTORIAL.Tuto_Step_N < GuideStep.Last; looks++)
        {
            if (looks > MostLooks)
                throw Hands.Stuck($"no way on from step {TUTORIAL.Tuto_Step_N} of the tutorial");

            hands.Wait(Reading);

            if (Tutorial_controll.TutorialObj?.Meant is not { } meant)
                continue;
            if (meant.Get<Entry>() != null)
                hands.Type("Luna");
            else
                Play.Press(meant);
        }

        hands.TapObject("LuckyResultCard(Clone)/ExitBtn");
    }
}
