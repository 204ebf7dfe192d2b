using System.Globalization;

namespace Lumora;

/// <summary>
/// Commands that mend a stuck game and help testers. The coupon window takes them after the code DEVELOPER.
/// </summary>
static class SupportCommands
{
    const int HighestNumber = 1_000_000;

    /// <summary>Each gives the message that answers it, or none when it opens something itself.</summary>
    static readonly Dictionary<string, Func<Notice?>> s_plain = new()
    {
        ["FIXCONCERT"] = () => Accept(Disbanding.StopBusiness),
        ["FIXALBUM"] = () => Accept(Disbanding.StopBusiness),
        ["ALBUMRESULT"] = OpenAlbumResult,
        ["CUTHISTORY"] = () => Accept(CutHistory),
        ["DISBAND"] = () => Group.Count > 1 ? Accept(coupon_controll.Expulsion) : Notice.OnlyGroup,
        ["EMPTYROOMS"] = () => Accept(EmptyRooms),
        ["EMPTYSUPPORT"] = () => Accept(coupon_controll.RESET_support),
        ["TENMEMBERS"] = () => Accept(() => Group.Current.MemberLimit = Group.MostMembers),
        ["NOBUFFS"] = () => Accept(TakeBoosts),
        ["CASTLIST"] = ListCastings,
        ["CHAINEND"] = () => Accept(() => Scene.Get<event_time_quest>()?._chan()),
    };

    /// <summary>These are followed by a number: "LEVEL 12".</summary>
    static readonly Dictionary<string, Action<int>> s_withNumber = new()
    {
        ["LEVEL"] = SetLevel,
        ["GROUPS"] = limit => Group.Limit = Math.Max(Group.Count, Math.Clamp(limit, 1, Group.MostGroups)),
        ["SEASON"] = points => event_get_gem_3.AddPoints(points),
        ["COSTUME"] = points => evnet_getclo.AddPoints(points),
    };

    static bool AreOn => Store.Int("used_developer") == 1;

    /// <summary>Null when that is no command, or none is accepted yet.</summary>
    public static Func<Notice?>? Find(string code)
    {
        if (!AreOn)
            return null;

        if (code.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var word, var digits])
            return s_plain.GetValueOrDefault(code);

        var isNumber = int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out var number);
        if (!isNumber || number > HighestNumber || !s_withNumber.TryGetValue(word, out var command))
            return null;

        return () => Accept(() => command(number));
    }

    static Notice? Accept(Action command)
    {
        command();
        return Notice.CouponAccepted;
    }

    /// <summary>The result lies beneath the settings, so they close. An album is settled only once.</summary>
    static Notice? OpenAlbumResult()
    {
        if (AlbumSale.Phase == SalePhase.None)
            return Notice.SomethingMissing;

        Scene.Get<setting_controll>()?.btn_exit();
        Main_controll.Open("Prefab/PRODU_RESULT");
        return null;
    }

    static void CutHistory() => Company.History = Company.History.Split('\n')[0];

    static void EmptyRooms()
    {
        foreach (var bed in GroupKeys.Beds)
            Group.Current[bed] = GroupKeys.Nobody;

        Scene.Get<IDOLHOME>()?.SetRoomMateThumnails_1();
    }

    /// <summary>They can be taken again afterwards.</summary>
    static void TakeBoosts()
    {
        Boost[] taken = [.. BoostPack.Five.Boosts, Boost.Bodyguard];
        foreach (var boost in taken)
            boost.Revoke();

        foreach (var pack in BoostPack.All.Where(pack => pack.Boosts.All(taken.Contains)))
            Storefront.MarkGivenBack(pack.Name);

        MainPlayerprefs.GetGameDate();
        canvas_controll.canvas_Controll_?.ScreenSetting();
    }

    static Notice? ListCastings()
    {
        var names = gacha_controll.CastSoFar.Select(who => who.RealName);
        coupon_controll.CastingList = string.Join(", ", names);
        return Notice.CastingList;
    }

    static void SetLevel(int level)
    {
        Company.Level = Math.Max(1, level);
        canvas_controll._info_check();
    }
}
