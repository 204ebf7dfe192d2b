using System.Numerics;

namespace Lumora;

/// <summary>
/// A round handle at the left edge of the main screen, which pulls a drawer in. The kit has its part.
/// </summary>
public abstract class SlidingTab : Component
{
    const string GetLit = "_22_4";
    const string GetDark = "_22_6";
    const float Rim = 12;

    Node btn_open,
        btn_cloes,
        drawer,
        handle;

    /// <summary>Where the handle of the closed tab is, seen from its drawer.</summary>
    Vector2 _handleRestsAt;

    /// <summary>
    /// What not every tab has: the bubble that calls for attention, the drawer's face, a reward's button.
    /// </summary>
    protected Node? evnet_popup,
        popup_text,
        panel,
        btn_get;

    protected abstract Vector2 ClosedAt { get; }
    protected abstract Vector2 OpenAt { get; }

    protected override void FirstFrame()
    {
        Node.At = ClosedAt;
        _handleRestsAt = handle.At;
        ShowHandle(isOpen: false);
        Announce("EVENT");
    }

    public virtual void open()
    {
        Slide(OpenAt, isOpen: true);
        if (popup_text != null)
            evnet_popup?.Active = false;
    }

    public virtual void close() => Slide(ClosedAt, isOpen: false);

    protected void Slide(Vector2 to, bool isOpen)
    {
        audio_controll.btn_1();
        Movement.Glide(Node, to);
        Movement.Glide(handle, isOpen ? Vector2.Zero : _handleRestsAt);
        ShowHandle(isOpen);
        canvas_controll.canvas_Controll_?.PlaceTalk();
    }

    /// <summary>Its drawer is out and lies over something else of that height, by more than the rims.</summary>
    public bool IsOpenBeside(Node other)
    {
        var face = drawer.Children[0];
        var reach = (face.Size.Y * face.ScreenScale.Y + other.Size.Y) / 2 - Rim;
        return btn_cloes.Active && MathF.Abs(face.Screen.Y - other.Screen.Y) < reach;
    }

    void ShowHandle(bool isOpen)
    {
        btn_open.Active = !isOpen;
        btn_cloes.Active = isOpen;
    }

    protected void Announce(string word)
    {
        popup_text?.Text = word;
        evnet_popup?.Active = true;
    }

    /// <summary>The bubble begins to hop when there is something to take.</summary>
    protected void AnnounceReward()
    {
        Announce("GET");
        evnet_popup?.On = true;
        evnet_popup?.Animation = "Animation/tab_calls";
    }

    protected void LightButton(bool isLit)
    {
        btn_get?.Sprite = isLit ? GetLit : GetDark;
        btn_get?.CanTap = isLit;
    }
}
