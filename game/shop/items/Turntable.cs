namespace Lumora;

/// <summary>Shows something from the front, the right, behind and the left, round and round while it is seen.</summary>
public abstract partial class Turntable : Component
{
    const float SecondsASide = .5f;

    static readonly Facing[] s_sides = [Facing.Front, Facing.Right, Facing.Back, Facing.Left];

    /// <summary>Null until there is something to show.</summary>
    int? _side;

    public abstract void SetDirectionSprite(Facing facing);

    /// <summary>Begins again from the front.</summary>
    public void MakeAnim_0() => TurnTo(0);

    /// <summary>Stands still until it is started again.</summary>
    public void CancelInvokeAnim() => Cancel(Turn);

    protected override void Shown()
    {
        if (_side != null)
            MakeAnim_0();
    }

    protected override void Hidden() => CancelInvokeAnim();

    void Turn() => TurnTo(((_side ?? 0) + 1) % s_sides.Length);

    void TurnTo(int side)
    {
        _side = side;
        SetDirectionSprite(s_sides[side]);
        CancelInvokeAnim();
        if (Node.Shown)
            After(SecondsASide, Turn);
    }
}
