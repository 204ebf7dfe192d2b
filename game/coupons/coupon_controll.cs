namespace Lumora;

/// <summary>The coupon window.</summary>
public partial class coupon_controll : Component
{
    /// <summary>What the support codes found out about the casting.</summary>
    public static string CastingList = "";

    Node code_input;
    string _layer = "";

    /// <summary>1 once the apple tree is owned.</summary>
    public static int apple_tree_int
    {
        get => Boost.AppleTree.Flag;
        set => Boost.AppleTree.Flag = value;
    }

    protected override void FirstFrame()
    {
        // Answers and cards lie beside the window, which some of them remove.
        _layer = Node.Parent!.Name;
        Panels.Enter(Node, btn_exit, holds: true);
    }

    public void btn_okey()
    {
        audio_controll.btn_1();
        if (Answer(Coupon.Plain(code_input.Text)) is { } message)
            notification_controll.Show(message, _layer);
    }

    /// <summary>The message for the player; none when something else has opened.</summary>
    Notice? Answer(string code)
    {
        if (SupportCommands.Find(code) is { } command)
        {
            code_input.Text = "";
            return command();
        }

        if (Coupon.Find(code) is not { } coupon)
            return Notice.CouponUnknown;

        return coupon.IsUsed ? Notice.CouponUsed : Redeem(coupon);
    }

    Notice? Redeem(Coupon coupon)
    {
        var grant = CouponGrant.Of(coupon);
        if (grant.NeedsRoom && !Roster.HasRoomFor(1))
            return Notice.RosterFull;

        coupon.MarkUsed();
        grant.Give(coupon);
        code_input.Text = "";
        if (grant.Card == "")
            return Notice.CouponAccepted;

        Main_controll.Open(grant.Card, _layer);
        if (grant.Card == CouponGrant.HairCard)
            Node.Remove();

        return null;
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    // ---------------------------------------------------------------- what codes ask of other features

    public static void QuestCheck() => gacha_controll.QuestCheck();

    public static void GotoOffice() => Places.GoToOffice();

    public static void Expulsion() => Disbanding.Run();

    /// <summary>No support item is owned, and none stands in the current group's bedrooms.</summary>
    public static void RESET_support()
    {
        foreach (var room in GroupKeys.BedroomSupport)
            Group.Current[room] = "";

        SupportItem.ForgetAll();
    }
}
