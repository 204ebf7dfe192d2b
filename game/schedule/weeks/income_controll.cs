namespace Lumora;

/// <summary>Counts the month's money and fans under the scene. The report pays them out.</summary>
public class income_controll : Component
{
    /// <summary>What the month has earned so far, taps included.</summary>
    public static long income_long;

    /// <summary>The running week's pay, once it is decided, and what its hearts and notes have brought.</summary>
    public static long in_sche_earn,
        in_sche_click_earn;

    /// <summary>What each week has brought in the end, for the report.</summary>
    public static readonly long[] WeekIncome = new long[Week.Count];

    /// <summary>The labels of the month's money and fans.</summary>
    public static Node? income_long_text,
        fan_p_m_N_text;

    // What they say now, so that they can count on from there.
    static long s_shownMoney;
    static long s_shownFans;

    Node income_long_text_P,
        fan_p_m_N_text_P;

    protected override void FirstFrame()
    {
        income_long_text = income_long_text_P;
        fan_p_m_N_text = fan_p_m_N_text_P;
        income_long = 0;
        s_shownMoney = 0;
        s_shownFans = 0;
        Array.Clear(WeekIncome);
        living_repeat();
    }

    public static void living_repeat()
    {
        income_long_text?.Count(
            s_shownMoney,
            income_long,
            sum => sum < 0 ? MoneyWords.InFull(sum) : MoneyWords.Price(sum)
        );
        s_shownMoney = income_long;
    }

    public static void fan_N_repeat()
    {
        var fans = bad_controll.fan_N;
        fan_p_m_N_text?.Count(s_shownFans, fans, count => count < 0 ? $"{count:n0}" : $"+{count:n0}");
        fan_p_m_N_text?.TextColour = fans < 0 ? Styles.Colour("bad") : null;
        s_shownFans = fans;
    }

    /// <summary>Nothing of the finished week may reach into the next one.</summary>
    public static void ForgetWeek()
    {
        in_sche_click_earn = 0;
        love_controll.love_check = 0;
        pre_Autograph_session.gift_sco = 0;
        schedule_controll_2.solo_check = 0;
        schedule_controll.paper_destory_int = 0;
        talk_box_controll.result_talk_N = 0;
    }
}
