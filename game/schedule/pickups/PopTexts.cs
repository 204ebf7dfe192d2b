using System.Numerics;

namespace Lumora;

/// <summary>What was just won or lost: it rises over its counter and fades.</summary>
public abstract class PopText(float seconds) : Component
{
    protected Node plus_text;

    protected override void Created() => After(seconds, Node.Remove);
}

/// <summary>The fans that were just won or lost.</summary>
public class plus_bad_controll() : PopText(seconds: 1)
{
    static readonly Vector2 s_place = new(-129, -1311);

    public static void Pop() => Main_controll.Open("schedule/prefab/Plus_fan", "Money_panel").At = s_place;

    protected override void FirstFrame()
    {
        var fans = bad_controll.random_minus_fan;
        plus_text.Text = $"{fans:n0}";
        plus_text.On = fans >= 1;
    }
}

/// <summary>The money of the last heart or note.</summary>
public class plus_money_controll() : PopText(seconds: 1)
{
    static readonly Vector2 s_place = new(672, -1311);

    public static void Pop() => Main_controll.Open("schedule/prefab/Plus_money", "Money_panel").At = s_place;

    protected override void FirstFrame() => plus_text.Text = "+" + MoneyWords.InFull(love_controll.click_income_money);
}

/// <summary>The viewers who join a live stream: the more hearts it has had, the more of them.</summary>
public class destroy_controll() : PopText(seconds: 3)
{
    static readonly Vector2 s_place = new(194, -507);

    public static void Pop(Node stream) => Templates.Place("schedule/prefab/plus_font", stream).At = s_place;

    protected override void FirstFrame()
    {
        if (Following.Now is not { } following)
            return;

        var viewers = following.Viewers.Roll() * love_controll.love_check;
        viewer_controll.viewer_N += viewers;
        plus_text.Text = $"+{viewers:n0}";
    }
}
