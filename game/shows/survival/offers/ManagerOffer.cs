namespace Lumora;

/// <summary>The manager says how the entrant is doing, and offers to buy something that brings show points.</summary>
public abstract class ManagerOffer : ManagerTalk
{
    const int PointsBought = 10_000;
    const float ReplySeconds = 3;
    const float ShortageSeconds = 1.5f;

    const int EpisodeOverRow = 1896,
        ReportRow = 1899,
        BoughtRow = 1913,
        SavedRow = 1914,
        TalentRow = 1915;

    Node yes_Text,
        purse,
        need_money_obj;

    static int rank => Season.EnrolledGrade;

    /// <summary>One that the table does not know is treated like the nearest grade.</summary>
    protected static Assessment Assessment => Assessment.Of(rank);

    protected abstract long Price { get; }

    protected virtual int OfferRow => Assessment.OfferRow;

    /// <summary>The number of the step whose buttons are yes and no.</summary>
    protected virtual int OfferStep => 3;

    /// <summary>After a ranking the points begin again.</summary>
    protected virtual bool StartsPointsAnew => false;

    protected override string Greeting => $"{Rows[EpisodeOverRow]} {Rows[ReportRow]}";

    protected override void FirstFrame()
    {
        base.FirstFrame();
        audio_controll.shop_song();
        if (StartsPointsAnew)
            Season.Points = 0;
    }

    public void next_1()
    {
        Answer(AboutEntrant(Assessment.VerdictRow), button: 2);
        Remark(Assessment.RemarkRow);
        React(Assessment.Move, Assessment.Face);
    }

    public void next_2()
    {
        Answer(Rows[OfferRow], OfferStep);
        React("idle", "calm");
        pdu_event.article_price = Price;
        purse.Text = MoneyWords.InAllUnits(Money_controll.living);
        money_text_furni();
    }

    void money_text_furni() => yes_Text.Text = MoneyWords.Price(pdu_event.article_price);

    public void btn_yes()
    {
        if (Money_controll.living < pdu_event.article_price)
        {
            audio_controll.fail();
            need_money_obj.Active = true;
            Cancel(need_obj_false);
            After(ShortageSeconds, need_obj_false);
            return;
        }

        if (!StartsPointsAnew)
            Season.LoadPoints();

        Season.AddPoints(PointsBought);
        Tell(AboutEntrant(BoughtRow));
        React("jump", "laugh");
        audio_controll.cha_ching();
        Effects.Burst("stars", Node);
        Then(AfterDecision, ReplySeconds);
    }

    void need_obj_false() => need_money_obj.Active = false;

    public void btn_no()
    {
        pdu_event.article_price = 0;
        Answer($"{Rows[SavedRow]} {Rows[TalentRow]}");
        React("nod", "calm");
        Then(AfterDecision, ReplySeconds);
    }

    protected virtual void AfterDecision() => _Exit();

    public abstract void _Exit();
}
