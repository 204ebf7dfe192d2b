namespace Lumora;

/// <summary>
/// The notice board: a greeting, what is on, and a small gift. Opens by itself once a start, unless the player minds.
/// </summary>
public class notice_controll : Component
{
    const string GiftCard = "Prefab/Sangin/SanginResultCard";

    /// <summary>How much of a used code is still seen.</summary>
    const float UsedCode = .35f;

    /// <summary>What the board opens lies over it.</summary>
    const string Layer = "Money_panel";

    Node board,
        greeter,
        greeting,
        by_itself,
        learn_more,
        gift,
        month_code,
        bonus_code;
    Node[] season = [];

    /// <summary>The player does not want the board to open by itself.</summary>
    static bool StaysClosed
    {
        get => Main_controll.notice_int == 1;
        set => Main_controll.notice_int = value ? 1 : 0;
    }

    static bool GiftIsTaken
    {
        get => Store.Int("mask_i") != 0;
        set => Store.Set("mask_i", value ? 1 : 0);
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, holds: true);
        Greet();

        by_itself.On = StaysClosed;
        gift.Active = !GiftIsTaken;
        bonus_code.Active = Company.Year >= 1;
        ShowCode(month_code, Coupon.OfThisMonth);
        ShowCode(bonus_code, Coupon.Find(Coupon.PigCode)!);
    }

    /// <summary>A used one stays to be read, but looks no longer like a gift.</summary>
    static void ShowCode(Node card, Coupon coupon)
    {
        card.Text = coupon.Code;
        card.Alpha = coupon.IsUsed ? UsedCode : 1;
    }

    /// <summary>With the words of the season in the garden, and by somebody of the current group if there is one.</summary>
    void Greet()
    {
        var now = YearSeason.Of(date_controll.month);
        for (var i = 0; i < season.Length; i++)
            season[i].Active = YearSeason.All[i] == now;

        greeting.Row = "settings." + now.Name;

        var members = Group.Current.Members;
        if (members.Count > 0)
            Wardrobe.Dress(greeter, members[Dice.Loose.Next(members.Count)]);
    }

    public void btn_3() => Open("Prefab/QUEST");

    public void btn_5() => Open("Prefab/HAIR_CLO_PAC_2");

    public void btn_event() => Open("Prefab/event_getclo2").At = new(2.4f, 409);

    static Node Open(string panel)
    {
        audio_controll.btn_1();
        return Main_controll.Open(panel, Layer);
    }

    /// <summary>The gift: a mask, once a game.</summary>
    public void btn_mask()
    {
        audio_controll.btn_1();
        if (GiftIsTaken)
            return;

        GiftIsTaken = true;
        gift.Active = false;
        audio_controll.yeah();

        LastGift.Give(Item.Mask);
        Main_controll.Open(GiftCard, Layer);
    }

    public void btn_learn_more()
    {
        audio_controll.btn_1();
        board.Active = false;
        learn_more.Active = true;
        Panels.Enter(learn_more, exit_learn_more, holds: true);
    }

    public void exit_learn_more()
    {
        audio_controll.btn_1();
        learn_more.Active = false;
        board.Active = true;
    }

    public void set_by_itself()
    {
        audio_controll.btn_1();
        by_itself.On = !by_itself.On;
        StaysClosed = by_itself.On;
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
