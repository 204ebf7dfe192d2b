using System.Numerics;

namespace Lumora;

/// <summary>
/// A round handle at the left edge of the main screen, which pulls a drawer in. The kit has its part.
/// </summary>
public abstract class SlidingTab : Component
{
    const string GetLit = "_22_4";
    const string GetDark = "_22_6";

    Node btn_open,
        btn_cloes,
        handle;

    /// <summary>Where the handle of the closed tab is, seen from its drawer.</summary>
    Vector2 _handleRestsAt;

    /// <summary>What had been tapped last when the drawer was pulled in.</summary>
    Node? _tappedBefore;

    /// <summary>
    /// What not every tab has: the bubble that calls for attention, the drawer's face, a reward's button.
    /// </summary>
    protected Node? evnet_popup,
        popup_text,
        panel,
        btn_get;

    protected abstract Vector2 ClosedAt { get; }
    protected abstract Vector2 OpenAt { get; }

    /// <summary>A drawer is pulled in, and lies where the idols' words would be.</summary>
    public static bool IsAnyOpen => Opened.Any();

    static IEnumerable<SlidingTab> Opened => Scene.Root.Below<SlidingTab>().Where(tab => tab.Node.Shown && tab.IsOpen);

    protected bool IsOpen => btn_cloes.Active;

    protected override void FirstFrame()
    {
        Node.At = ClosedAt;
        _handleRestsAt = handle.At;
        ShowHandle(isOpen: false);
        Announce("tab_event");
    }

    public virtual void open()
    {
        audio_controll.btn_1();
        Slide(OpenAt, isOpen: true);
        _tappedBefore = Touch.Last;
        Talkbox_controll.Bubble.FallSilent();
        if (popup_text != null)
            evnet_popup?.Active = false;
    }

    public void close()
    {
        audio_controll.btn_1();
        Fold();
    }

    /// <summary>Somebody comes who would wait unseen behind a drawer.</summary>
    public static void FoldAll()
    {
        foreach (var tab in Opened.ToList())
            tab.Fold();
    }

    protected virtual void Fold() => Slide(ClosedAt, isOpen: false);

    /// <summary>
    /// Who taps something else on the main screen has done with the drawer, which covers idols and visitors. What it has
    /// opened itself lies elsewhere.
    /// </summary>
    protected override void EveryFrame()
    {
        if (!IsOpen || Touch.Last is not { } tapped || tapped == _tappedBefore)
            return;

        if (tapped.IsIn(Main_controll.Main_Panel) && !tapped.IsIn(Node))
            Fold();
    }

    protected void Slide(Vector2 to, bool isOpen)
    {
        Movement.Glide(Node, to);
        Movement.Glide(handle, isOpen ? Vector2.Zero : _handleRestsAt);
        ShowHandle(isOpen);
    }

    void ShowHandle(bool isOpen)
    {
        btn_open.Active = !isOpen;
        btn_cloes.Active = isOpen;
    }

    protected void Announce(string word)
    {
        popup_text?.Row = "events." + word;
        evnet_popup?.Active = true;
    }

    /// <summary>The bubble begins to hop when there is something to take.</summary>
    protected void AnnounceReward()
    {
        Announce("tab_gift");
        evnet_popup?.On = true;
        evnet_popup?.Animation = "Animation/tab_calls";
    }

    protected void LightButton(bool isLit)
    {
        btn_get?.Sprite = isLit ? GetLit : GetDark;
        btn_get?.CanTap = isLit;
    }
}
