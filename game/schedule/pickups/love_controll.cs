namespace Lumora;

/// <summary>A heart: money, and new fans.</summary>
public class love_controll : Applause
{
    /// <summary>Hearts collected in this week.</summary>
    public static int love_check;

    /// <summary>What the last heart or note paid.</summary>
    public static long click_income_money;

    protected override string Shards => "ui/love_small";

    protected override void Collect()
    {
        love_check++;
        bad_controll.WinFans(Following.Now?.HeartFans.Roll());
        Earn(RoutineNow.Heart);
    }
}
