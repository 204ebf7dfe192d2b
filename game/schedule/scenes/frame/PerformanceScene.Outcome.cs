namespace Lumora;

/// <summary>The end of the show: the bow, the roll, the banner and the pay.</summary>
public abstract partial class PerformanceScene
{
    static readonly Delay s_handOver = 7;

    /// <summary>The week fails without a roll.</summary>
    protected virtual bool FailsOfExhaustion => IsOutOfStrength;

    /// <summary>Ends the show and decides the week.</summary>
    public void paper_destory()
    {
        StopWaves();
        Cancel(paper_destory);
        schedule_controll.paper_destory_int = 1;

        var isExhausted = FailsOfExhaustion;
        CloseShow(isExhausted);
        var outcome = isExhausted ? WeekOutcome.Failure : Settings.Odds.Roll(schedule_controll.sche_average_passion);
        Report(outcome);
        React(outcome, isExhausted);
        ShowFeelings(outcome);
        AfterScaled(s_handOver, next_sche);
    }

    /// <summary>The banner that follows the decorations of a great success.</summary>
    public void jogong_go() => schedule_controll_2.big_hit_N_B_jogong();

    /// <summary>What happens on the stage before the roll: the performers bow.</summary>
    protected virtual void CloseShow(bool isExhausted) =>
        Node.Animate(Settings.Bowing ?? Settings.Seating.Rows, Gestures.Bow);

    /// <summary>Fans, crew and hosts take the outcome in.</summary>
    protected virtual void React(WeekOutcome outcome, bool isExhausted) =>
        Node.Animate(Settings.Audience.Folders.Concat(Settings.Reacting), Gestures.After(outcome));

    /// <summary>A plain success leaves the performers the smile of their bow.</summary>
    void ShowFeelings(WeekOutcome outcome)
    {
        if (outcome == WeekOutcome.Success)
            return;

        foreach (var idol in Node.Below<SceneIdol>())
            idol.Feel(outcome.Face);
    }

    void Report(WeekOutcome outcome)
    {
        sche_notifi_controll.suc_fail_N = outcome.Number;
        if (outcome == WeekOutcome.Great)
        {
            AnnounceGreatSuccess();
            schedule_controll_2.earn_money_controll_great_suc();
        }
        else if (outcome == WeekOutcome.Success)
        {
            schedule_controll_2.success_B();
            schedule_controll_2.earn_money_controll_suc();
        }
        else
        {
            schedule_controll_2.fail_B();
            schedule_controll_2.earn_money_controll_fail();
        }
    }

    void AnnounceGreatSuccess()
    {
        if (Settings.BannerAfterDecorations is not { } delay)
        {
            schedule_controll_2.big_hit_N_B();
            return;
        }

        foreach (var decoration in jogong)
            decoration.Active = true;

        AfterScaled(delay, jogong_go);
    }
}
