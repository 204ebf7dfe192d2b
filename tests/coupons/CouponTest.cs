namespace Lumora.Tests;

public class CouponTest : GameTest
{
    readonly Play _play = new();

    /// <summary>For each kind of grant, what a row of it must have changed.</summary>
    static readonly Dictionary<string, Func<object>> s_effects = new()
    {
        ["gems"] = () => Store.Int("alone"),
        ["money"] = () => Store.Text("living_text"),
        ["balance"] = () => Store.Text("living_text"),
        ["emeralds"] = () => Store.Int("x_mas_point"),
        ["materials"] = () => Material.All.Sum(material => material.Stock),
        ["things"] = () => Catalogue.All.Sum(kind => kind.OwnedCount),
        ["hair-card"] = () => Catalogue.SpHair.OwnedCount,
        ["skin"] = () => Enumerable.Range(20, 4).Sum(skin => Store.Int("BoughtSkin_" + skin)),
        ["trainee"] = () => Roster.Count,
        ["trainee-card"] = () => Roster.Count,
        ["casting"] = () => Quest.Trainees.Progress,
        ["friendship"] = () => new Character(31).Friendship,
        ["all-topics"] = () => Topics.Count,
        ["tree"] = () => Store.Int("apple_tree_int") + Store.Int("em_tree_int"),
    };

    static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    static void Open(string before = "", string play = "00-ready.play") =>
        Follow($"use {Plays.File(play)}\n{before}\nstart\nenter\ntap setting_btn\ntap coupon");

    /// <summary>Gives the message that answered, and closes whatever has opened.</summary>
    Notice? Redeem(string code)
    {
        if (Scene.Find("COUPON(Clone)") == null)
            _play.Tap("coupon");

        _play.Type("code_input", code).Tap("COUPON(Clone)/ok_btn");
        Notice? answer = Panels.TopName == "NOTIFICATION(Clone)" ? (Notice)notification_controll.notifi_N : null;
        _play.Wait(answer == null ? 4 : 0).Back();
        return answer;
    }

    [Fact]
    public void Every_row_of_the_table_grants_once()
    {
        Open();
        foreach (var coupon in Coupon.Table)
        {
            var effect = s_effects.GetValueOrDefault(coupon.Grant);
            var before = effect?.Invoke();

            var showsCard = CouponGrant.Of(coupon).Card != "";
            Assert.Equal((coupon.Code, showsCard ? null : Notice.CouponAccepted), (coupon.Code, Redeem(coupon.Code)));
            var after = effect?.Invoke();
            Assert.True(effect == null || !Equals(before, after), coupon.Code + " gave nothing");
            Assert.Equal(1, Store.Int(coupon.Flag));
            if (coupon.Grant == "boosts")
                Assert.All(coupon.What, key => Assert.Equal(1, Store.Int(key)));

            Assert.Equal(Notice.CouponUsed, Redeem(coupon.Code));
            Assert.Equal(after, effect?.Invoke());
        }

        Assert.Equal((107_700, 100_000_000L), (Money_controll.alone, Money_controll.living));
        Assert.Equal(Enum.GetValues<Topic>(), Topics.Found);
        Assert.True(Catalogue.SpHair[95].IsOwned && Catalogue.Clo[1137].IsOwned);
        Assert.Empty(Books.Faults());
        NoErrors();
    }

    [Fact]
    public void The_boards_code_gives_gems_in_its_month_once_a_year()
    {
        Open();
        Assert.Equal(Notice.CouponUnknown, Redeem("PETALPOP"));
        Assert.Equal("PETALPOP", Scene.Find("code_input")!.Text);
        Assert.Equal(Notice.CouponUnknown, Redeem(""));
        Assert.Equal(Notice.CouponAccepted, Redeem(" firstNote "));
        Assert.Equal(Notice.CouponUsed, Redeem("FIRSTNOTE"));
        Follow(
            """
            back
            tap news
            expect text month_code "FIRSTNOTE"
            expect hidden bonus_code
            quit
            device clock 2027-03-30T10:00
            set Operate_year 1
            set notice_int_72 0
            start
            enter
            expect text bonus_code "SPHAIRA"
            back
            tap setting_btn
            """
        );
        Assert.Equal(Notice.CouponAccepted, Redeem("FIRSTNOTE"));
        Assert.Equal((200, 2027), (Money_controll.alone, Store.Int("MonthCoupon_3")));
    }

    [Fact]
    public void A_trainees_code_waits_for_room()
    {
        Open("set NumofTrainees 30\nset Trainee_Numbers_{0..29} \"{100..129}\"");
        Assert.Equal(Notice.RosterFull, Redeem("SETTRAINEE1"));
        Assert.Equal(0, Store.Int("used_set_trainee_1"));
    }

    [Fact]
    public void Support_commands_wait_for_their_code()
    {
        Open("set BUFF_HP 1\nset BUFF_SPEED 1\nset RoomMate00_0 20\nset CompanyHistory_st \"first\\nsecond\"");
        Assert.Equal(Notice.CouponUnknown, Redeem("TENMEMBERS"));
        Redeem("DEVELOPER");
        foreach (var wrong in new[] { "LEVEL", "LEVEL x", "LEVEL -3", "LEVEL 99999999999", "TENMEMBERS 3" })
            Assert.Equal(Notice.CouponUnknown, Redeem(wrong));

        string[] commands =
        [
            "TENMEMBERS",
            "GROUPS 0",
            "NOBUFFS",
            "CUTHISTORY",
            "EMPTYROOMS",
            "EMPTYSUPPORT",
            "SEASON 600",
            "COSTUME 70",
            "CHAINEND",
            "FIXALBUM",
            "level 12",
        ];
        Assert.All(commands, command => Assert.Equal(Notice.CouponAccepted, Redeem(command)));
        Assert.Equal(Notice.OnlyGroup, Redeem("DISBAND"));
        Assert.Equal(Notice.CastingList, Redeem("CASTLIST"));

        Assert.Equal((10, 1, 12), (Group.First.MemberLimit, Group.Limit, Company.Level));
        Assert.Equal((0, 0, "first"), (shop_controll.BUFF_HP, Store.Int("BUFF_SPEED"), Company.History));
        Assert.Equal((600, 70), (Store.Int("spring_point"), Store.Int("evnet_getclo_int")));
        Assert.All(GroupKeys.Beds, bed => Assert.Equal(GroupKeys.Nobody, Group.First[bed]));
        NoErrors();
    }
}
