namespace Lumora;

/// <summary>One step of a told scene: a line, and whatever happens on the stage with it.</summary>
/// <param name="Number">By which the scene remembers where it is; steps in between have fractions.</param>
public sealed record Beat<TTeller>(float Number, Action<TTeller> Play)
{
    /// <summary>How long it stands in a scene that goes on by itself.</summary>
    public float Seconds { get; init; }

    /// <summary>Asked when the step before it has been played: without it, it is passed over.</summary>
    public Func<bool> When { get; init; } = () => true;
}

/// <summary>
/// A scene that is told: say a line, wait, go on. The script knows the order; whoever tells it keeps the number of the
/// next step and sets the pace, be it with a tap, a speech bubble or the clock of <see cref="ToldScene{TSelf}"/>.
/// </summary>
public sealed class Script<TTeller>(IReadOnlyList<Beat<TTeller>> beats)
{
    public float First => beats[0].Number;

    /// <summary>The number after the last step.</summary>
    public float End => MathF.Floor(beats[^1].Number) + 1;

    /// <summary>The step of this number, or null.</summary>
    public Beat<TTeller>? this[float number] => beats.FirstOrDefault(beat => beat.Number == number);

    /// <summary>Plays a step and gives the number of the next one. A number that is no step changes nothing.</summary>
    public float Play(TTeller teller, float number)
    {
        if (this[number] is not { } beat)
            return number;

        beat.Play(teller);
        return beats.FirstOrDefault(later => later.Number > number && later.When())?.Number ?? End;
    }
}

/// <summary>
/// A panel that tells a scene by the clock. Only one step waits at a time, however the last one was reached.
/// </summary>
public abstract class ToldScene : Component
{
    Action? _waiting;

    /// <summary>The next step, in place of the one that was waiting.</summary>
    protected void Then(Action step, float seconds)
    {
        Halt();
        _waiting = step;
        After(seconds, TakeStep);
    }

    /// <summary>No step follows by itself: the scene waits for the player.</summary>
    protected void Halt() => Cancel(TakeStep);

    void TakeStep() => _waiting!();
}

/// <summary>A told scene whose steps stand in a script.</summary>
public abstract class ToldScene<TSelf> : ToldScene
    where TSelf : ToldScene<TSelf>
{
    float _next;

    protected abstract Script<TSelf> Script { get; }

    /// <summary>Tells the script from its first step on.</summary>
    protected void Tell()
    {
        _next = Script.First;
        GoOn();
    }

    /// <summary>The next step now, without waiting any longer.</summary>
    protected void GoOn()
    {
        Halt();
        if (Script[_next] is not { } beat)
            return;

        _next = Script.Play((TSelf)this, _next);
        Then(GoOn, beat.Seconds);
    }
}
