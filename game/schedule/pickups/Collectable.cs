namespace Lumora;

/// <summary>
/// Floats for a moment. A tap collects it, and so does the automatic-play buff at the end; otherwise it is lost.
/// </summary>
[OwnDraws]
public abstract class Collectable : Component
{
    /// <summary>Invites the very first tap.</summary>
    Node? click_text;

    bool _isCollected;

    /// <summary>1 once the player has understood that these can be tapped.</summary>
    public static int emotion_int
    {
        get => Store.Int("emotion_int");
        set => Store.Set("emotion_int", value);
    }

    /// <summary>How long it waits for a tap.</summary>
    protected virtual float Seconds => 2;

    protected virtual bool CollectsItself => shop_controll.BUFF_AUTO == 1;

    /// <summary>The picture of what flies apart when it pops.</summary>
    protected virtual string Shards => "ui/sparkle";

    /// <summary>
    /// They outlive it, and fly over its whole screen unless a show draws a curtain. What opens above covers them.
    /// </summary>
    protected virtual Node ShardsOver => Panels.Front(open => Node.IsIn(open.Node))?.Node ?? Node.Parent!;

    protected override void FirstFrame()
    {
        click_text?.Active = emotion_int < 1;
        After(Seconds, CollectsItself ? btn_love : _destroy);
    }

    public void btn_love()
    {
        if (_isCollected)
            return;

        _isCollected = true;
        Collect();
        if (Node.Shown)
            Effects.Burst("stars", Node, Shards).MoveTo(ShardsOver, keep: true);

        _destroy();
    }

    public void _destroy() => Node.Remove();

    /// <summary>Gives what it holds.</summary>
    protected abstract void Collect();
}
