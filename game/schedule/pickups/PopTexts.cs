namespace Lumora;

/// <summary>What a counter has just won or lost: it rises beside the sum and fades.</summary>
public abstract class PopText(float seconds) : Component
{
    protected Node plus_text;

    protected static void Pop(string template, string place) =>
        Main_controll.Open("schedule/prefab/" + template, place);

    protected override void Created() => After(seconds, Node.Remove);
}

/// <summary>The fans that were just won or lost.</summary>
public class plus_bad_controll() : PopText(seconds: 1)
{
    public static void Pop() => Pop("Plus_fan", "fan_gains");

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
    public static void Pop() => Pop("Plus_money", "money_gains");

    protected override void FirstFrame() => plus_text.Text = "+" + MoneyWords.InFull(love_controll.click_income_money);
}

/// <summary>The viewers who join a live stream: the more hearts it has had, the more of them.</summary>
public class destroy_controll() : PopText(seconds: 3)
{
    public static void Pop() => Pop("plus_font", "viewer_gains");

    protected override void FirstFrame()
    {
        if (Following.Now is not { } following)
            return;

        var viewers = following.Viewers.Roll() * love_controll.love_check;
        viewer_controll.viewer_N += viewers;
        plus_text.Text = $"+{viewers:n0}";
    }
}
