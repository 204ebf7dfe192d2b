using System.Runtime.CompilerServices;

namespace Lumora.Stage;

/// <summary>
/// The life of an object: a controller of a panel, or a figure that walks. Its fields are filled by the template.
/// </summary>
public abstract class Component
{
    /// <summary>The object that it belongs to.</summary>
    public Node Node { get; internal set; }
    internal bool IsCreated;

    /// <summary>What it has been told last.</summary>
    internal bool KnowsShown;

    /// <summary>Switched off it neither starts nor runs every frame.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>At once, or when its object is first shown.</summary>
    protected internal virtual void Created() { }

    /// <summary>Before its first frame, when the code that created it has finished.</summary>
    protected internal virtual void FirstFrame() { }

    /// <summary>While its object is shown.</summary>
    protected internal virtual void EveryFrame() { }

    /// <summary>Fifty times a second.</summary>
    protected internal virtual void FixedStep() { }

    /// <summary>Each time its object appears, the first time included.</summary>
    protected internal virtual void Shown() { }

    /// <summary>Each time its object disappears, also before it is removed.</summary>
    protected internal virtual void Hidden() { }

    /// <summary>Its object has gone; fields can still be read.</summary>
    protected internal virtual void Removed() { }

    /// <summary>Calls once after so many seconds, also while hidden.</summary>
    protected void After(float seconds, Action call) => Calls.Arm(this, call, seconds, 0);

    /// <summary>Calls again and again, first after one interval or after a time of its own.</summary>
    protected void Every(float seconds, Action call, float first = -1) =>
        Calls.Arm(this, call, first < 0 ? seconds : first, seconds);

    /// <summary>Forgets all pending calls of this method.</summary>
    protected void Cancel(Action call) => Calls.Cancel(this, call);

    /// <summary>Forgets all its pending calls.</summary>
    protected void CancelAll() => Calls.Cancel(this, null);

    /// <summary>Whether a call of this method is pending.</summary>
    protected bool IsArmed(Action call) => Calls.Waits(this, call);

    /// <summary>
    /// Runs a step of its life, or one of several that all have to be done; a failure is told and the game goes on.
    /// </summary>
    protected internal void Guard(Action step, [CallerArgumentExpression(nameof(step))] string what = "")
    {
        try
        {
            using var turn = new Turn(this);
            step();
        }
        catch (Exception e)
        {
            Log.Error(GetType().Name, $"{what}: {e}");
        }
    }
}
