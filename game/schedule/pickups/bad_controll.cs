namespace Lumora;

/// <summary>A bad mood, best left alone: a tap costs fans.</summary>
public class bad_controll : Collectable
{
    /// <summary>The fans that each member has won in this month so far.</summary>
    public static int fan_N;

    /// <summary>The last fans that were won or lost.</summary>
    public static int random_minus_fan;

    protected override string Shards => "ui/tear";

    protected override bool CollectsItself => false;

    /// <summary>New fans for the month.</summary>
    public static void WinFans(int? fans)
    {
        Pop(fans);
        fan_N += random_minus_fan;
        income_controll.fan_N_repeat();
    }

    protected override void Collect()
    {
        audio_controll.btn_2();
        emotion_int = 1;
        Pop(Following.Now?.BadMoodFans.Roll());
        if (fan_N >= 1)
            fan_N += random_minus_fan;

        income_controll.fan_N_repeat();
    }

    static void Pop(int? fans)
    {
        random_minus_fan = fans ?? random_minus_fan;
        plus_bad_controll.Pop();
    }
}
