namespace Lumora;

/// <summary>
/// The pulse of the live vote and of the ceremony: a heartbeat, a glow at the edges of the picture, and the last
/// seconds in large.
/// </summary>
public class Suspense : Component
{
    /// <summary>From here on the heart beats every second, whatever the board says.</summary>
    const int LastStretch = 30;

    /// <summary>These are counted down in large, and the heart beats twice in each.</summary>
    public const int LastSeconds = 10;
    const float HalfSecond = .5f;

    /// <summary>Four beats to a line of the host.</summary>
    const float RacingSeconds = .875f;

    const float AboveTheFinalists = 1250;
    const float BelowTheFinalists = -20;

    Node pulse,
        large_number;

    /// <summary>One second of the vote. Before the last stretch the heart beats only while the race is close.</summary>
    public void Tick(Node clock, int secondsLeft, bool isClose)
    {
        clock.On = secondsLeft <= LastStretch;
        if (clock.On)
            Movement.Jump(clock);

        if (clock.On || isClose && secondsLeft % 2 == 0)
            Beat();

        if (secondsLeft > LastSeconds)
            return;

        Count(secondsLeft, BelowTheFinalists);
        After(HalfSecond, Beat);
    }

    /// <summary>One number of the host's count before the vote.</summary>
    public void CountIn(int number)
    {
        Count(number, AboveTheFinalists);
        Beat();
    }

    /// <summary>While the player waits for a name, the heart beats without a pause.</summary>
    public void Race(bool on)
    {
        Cancel(Beat);
        if (on)
            Every(RacingSeconds, Beat, first: 0);
    }

    void Beat()
    {
        pulse.Active = true;
        pulse.PlayState("beat");
        audio_controll.heartbeat();
    }

    void Count(int number, float height)
    {
        large_number.Y = height;
        large_number.Active = true;
        large_number.Text = $"{number}";
        large_number.PlayState("count");
    }
}
