namespace Lumora;

/// <summary>The offer after the first meeting. With it the entrant is in the show for good.</summary>
public class pdu_event : ManagerOffer
{
    /// <summary>What the offer that was accepted in this episode costs. It is paid when the episode ends.</summary>
    public static long article_price;

    protected override long Price => Assessment.EarlyPrice;

    public static void PayOffer() => new Price(Currency.Money, article_price).Pay();

    public override void _Exit()
    {
        var wasSpecialIdol = Season.Entrant != null && Season.Entrant == Roster.SpecialIdol;
        if (wasSpecialIdol)
            Roster.SpecialIdol = null;

        CloseMonth(Season.CenterMonth);

        if (Programme.Survival.IsAffordable)
            CITY_controll.Give(Material.Apples, -Programme.Survival.Price);
        if (broadcasting.OnShow == Programme.Survival)
            Programme.Survival.CountVisit();
        if (wasSpecialIdol)
            setIdolsinOffice.OnView?.Refill();
    }
}

/// <summary>
/// The offer after the camera test. It leads on to the vote for the center, and is paid after the stage.
/// </summary>
public class pdu_event_2 : ManagerOffer
{
    const int TestOverRow = 1989,
        VoteNextRow = 1990,
        SnackTruckRow = 1991,
        CenterRow = 1992,
        VotersRow = 1993,
        PointsRow = 1994;

    protected override long Price => Assessment.EarlyPrice;

    protected override int OfferRow => SnackTruckRow;

    protected override int OfferStep => 4;

    public void next_1_5() => Answer($"{Rows[TestOverRow]} {Rows[VoteNextRow]}", button: 3);

    protected override void AfterDecision() => btn_opening_1();

    public void btn_opening_1()
    {
        Halt();
        Remark(null);
        React("idle", "calm");
        Tell(Rows[CenterRow], button: 5);
    }

    public void btn_opening_2() => Answer(Rows[VotersRow], button: 6);

    public void btn_opening_3() => Answer(Rows[PointsRow], button: 7);

    public override void _Exit()
    {
        audio_controll.btn_1();
        broadcasting.Close();
        HandOver("pdu_center_vote");
    }
}

/// <summary>The offer to an entrant who has survived the style battle.</summary>
public class pdu_event_3 : ManagerOffer
{
    protected override long Price => Assessment.StylePrice;

    protected override bool StartsPointsAnew => true;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Season.KeepPointsEarly();
    }

    public override void _Exit()
    {
        Season.KeepRanking(pdu_ranking.Pdu_Rank_Info);
        CloseMonth(Season.TeamMonth);
    }
}

/// <summary>The offer to an entrant who has reached the final.</summary>
public class pdu_event_4 : ManagerOffer
{
    protected override long Price => Assessment.TeamPrice;

    protected override bool StartsPointsAnew => true;

    public override void _Exit()
    {
        Season.KeepRanking(pdu_stage3.ResultPduData.Take(Season.Survivors(Season.TeamMonth)));
        CloseMonth(Season.FinalMonth);
    }
}
