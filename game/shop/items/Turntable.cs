namespace Lumora;

/// <summary>Shows something from the front, the right, behind and the left, round and round while it is seen.</summary>
public abstract partial class Turntable : Component
{
    const float SecondsASide = .5f;

    /// <summary>
    /// What begins in the same frame turns one after the other, like a wave: a whole page that turns at once looks like a
    /// flicker. A full turn later the wave is back at its beginning.
    /// </summary>
    const float WaveSeconds = .1f;
    const int WaveLength = 20;

    static readonly Facing[] s_sides = [Facing.Front, Facing.Right, Facing.Back, Facing.Left];

    /// <summary>Null until there is something to show.</summary>
    int? _side;

    static (long Frame, int Count) s_began;
    (long Frame, int Place) _began;

    public abstract void SetDirectionSprite(Facing facing);

    /// <summary>Begins again from the front.</summary>
    public void MakeAnim_0() => TurnTo(0, PlaceInWave() * WaveSeconds);

    int PlaceInWave()
    {
        if (s_began.Frame != Scene.Frame)
            s_began = (Scene.Frame, 0);

        if (_began.Frame != Scene.Frame)
            _began = (Scene.Frame, s_began.Count++ % WaveLength);

        return _began.Place;
    }

    /// <summary>Stands still until it is started again.</summary>
    public void CancelInvokeAnim() => Cancel(Turn);

    protected override void Shown()
    {
        if (_side != null)
            MakeAnim_0();
    }

    protected override void Hidden() => CancelInvokeAnim();

    void Turn() => TurnTo(((_side ?? 0) + 1) % s_sides.Length);

    void TurnTo(int side, float wait = 0)
    {
        _side = side;
        SetDirectionSprite(s_sides[side]);
        CancelInvokeAnim();
        if (Node.Shown)
            After(SecondsASide + wait, Turn);
    }
}
