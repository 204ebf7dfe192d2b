namespace Lumora;

/// <summary>The banner that ends a week. Beneath its word the week's pay runs up, or down.</summary>
public class WeekBanner : Component
{
    Node earned,
        earned_t;

    protected override void FirstFrame()
    {
        earned.Active = income_controll.in_sche_earn > 0;
        earned_t.Text = Told(schedule_controll_2.BookedPay);
    }

    /// <summary>Its animation has unfurled it: what the card promised becomes what was earned.</summary>
    public void RingUp() => earned_t.Count(schedule_controll_2.BookedPay, income_controll.in_sche_earn, Told);

    static string Told(long pay) => "+" + MoneyWords.InFull(pay);
}
