using System.Numerics;

namespace Lumora;

/// <summary>A buyer on the far lane, who walks up to the stall and orders or buys the album.</summary>
public class sell_motion_controll : AlbumBuyer
{
    const float LookSeconds = .1f;
    const float Stall = 1797;

    /// <summary>So long the seller thanks, and the buyer rejoices.</summary>
    const float ThanksSeconds = 1;
    const float JoySeconds = 3;

    /// <summary>The till is heard while the street stands here.</summary>
    static readonly Vector2 s_streetInSight = new(0, 629.5f);

    Node sell_num;
    bool _hasArrived;

    static long Score => album_completion_controll.journal_long;

    protected override void FirstFrame()
    {
        DrawFire();
        Every(LookSeconds, _move);
        if (sell_motion_controll_2.sell_motion_int > 0)
            Wear(FirstLook + sell_motion_controll_2.sell_motion_int - 1);
    }

    protected override void FixedStep()
    {
        if (!_hasArrived)
            Walk(Speed);
    }

    /// <summary>Who comes too late walks past.</summary>
    public void _move()
    {
        if (Node.X < Stall || AlbumSale.Phase is not (SalePhase.PreOrder or SalePhase.Selling))
            return;

        _hasArrived = true;
        Cancel(_move);
        if (Scene.Find("aBG")?.At == s_streetInSight)
            audio_controll.cha_ching();

        Node.PlayState("sell_motion_2");
        Scene.Find("sell_man")?.PlayState("sell_motion_4");
        Flare();
        After(ThanksSeconds, sell_man_motion);
        After(JoySeconds, _destroy);

        if (AlbumSale.Phase == SalePhase.PreOrder)
            get_pre_order();
        else
            get_pre_order_2();
    }

    public void sell_man_motion() => Scene.Find("sell_man")?.PlayState("sell_motion_3");

    public void _destroy() => Node.Remove();

    public void get_pre_order()
    {
        if (Score < 0)
            return;

        var grade = SalesGrade.Of(Score);
        album_sell_controll.AlbumRank = grade.Letter;
        if (AlbumSale.Phase == SalePhase.PreOrder)
            album_sell_controll.pre_record_sales_text_long += Buy(grade.PreOrders);
    }

    public void get_pre_order_2()
    {
        var isInAWeek = album_sell_controll.test_time_2 is >= 0 and <= album_sell_controll.SaleTicks;
        if (Score >= 0 && AlbumSale.Phase == SalePhase.Selling && isInAWeek)
            album_sell_controll.AddRecords(Buy(SalesGrade.Of(Score).Records[album_sell_controll.Week]));
    }

    /// <summary>Draws how many, and shows it.</summary>
    long Buy(DiceRange lots)
    {
        var drawn = lots.Roll();
        var copies = Factor * drawn + album_sell_controll.Bonus(drawn);
        sell_num.Text = $"+{copies}";
        foreach (var older in Scene.FindAll(sell_num.Name).ToList())
            older.Active = false;

        sell_num.Active = true;
        Movement.Jump(sell_num);
        return copies;
    }
}
