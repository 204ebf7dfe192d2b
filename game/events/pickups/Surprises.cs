using System.Numerics;

namespace Lumora;

/// <summary>A pickup that opens when it is tapped, and shows for a moment what was in it.</summary>
[OwnDraws]
public abstract class Surprise : Component
{
    const float WaitSeconds = 5;
    const float OpenSeconds = 1;

    bool _isOpen;

    protected override void FirstFrame() => After(WaitSeconds, destroy_click);

    public void destroy_click() => Node.Remove();

    protected abstract void Give();

    protected void Open()
    {
        if (_isOpen)
            return;

        _isOpen = true;
        Node.Tapped = null;
        Node.Animation = null;
        audio_controll.cha_ching();
        Give();

        Cancel(destroy_click);
        After(OpenSeconds, destroy_click);
    }
}

/// <summary>A gift box: a few gems, and one of fifty for the tab that has sent it.</summary>
public class click_event : Surprise
{
    const int Gems = 5;
    const int Looks = 3;

    /// <summary>Its look, from 1.</summary>
    public int ran;

    Node _img;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        ran = Dice.Int(1, Looks + 1);
        _img.Sprite = "event_" + ran;
    }

    public void _click() => Open();

    protected override void Give()
    {
        Money_controll.GiveGems(Gems, Node);
        _img.Sprite = $"event_{ran}_1";
        Scene.Get<event_get_gem_2>()?.plus_click();
    }
}

/// <summary>The lucky ghost, who leaves one of four small things behind.</summary>
public class Click_goast2 : Surprise
{
    const int Looks = 3;

    sealed record Luck(int Amount, string Icon, Vector2 At, Action<int> Give);

    static readonly Luck[] s_luck =
    [
        new(1, "icon_184", new(0, 108), emeralds => Money_controll.GiveEmeralds(emeralds)),
        new(10, "icon_12_1", new(0, 108), gems => Money_controll.GiveGems(gems)),
        new(15, "icon_170_", new(0, 108), loveGems => Money_controll.GiveLoveGems(loveGems)),
        new(10, "_1_2_3", new(24, 96), apples => CITY_controll.Give(Material.Apples, apples)),
    ];

    Node goast_text,
        Real_goast;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Real_goast.Sprite = "event_x_mas_" + Dice.Int(0, Looks);
    }

    public void goast_click() => Open();

    protected override void Give()
    {
        var luck = s_luck.PickOne()!;
        goast_text.Active = true;
        goast_text.Text = $"+{luck.Amount:n0}";
        Real_goast.Sprite = luck.Icon;
        Real_goast.At = luck.At;

        luck.Give(luck.Amount);
    }
}
