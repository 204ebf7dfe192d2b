using System.Numerics;

namespace Lumora;

/// <summary>
/// The month's report: what it earned and cost, its fans, and the fans' gifts. Closing it pays it out.
/// </summary>
public partial class sche_result_controll : Component, IEndsWithGroup
{
    const long UpkeepPerLevel = 100_000;

    /// <summary>The profit buff adds so many tenths.</summary>
    const int BuffedTenths = 3;

    /// <summary>The experience buff is shown as this factor; what it really gives is more.</summary>
    const int ShownExpFactor = 2;

    const int GiftLots = 10;
    const int MembersRow = 1439;
    const float GuideSeconds = 3.5f;

    static readonly Vector2 s_firstGift = new(0, -111);
    static readonly Vector2 s_secondGift = new(0, -515.6531f);
    static readonly Vector2 s_drawerShut = new(0, -288.24f);
    static readonly Vector2 s_drawerOpen = new(0, -563);
    static readonly Vector2 s_exitPointer = new(663, 1014);

    /// <summary>Every scene adds its performers; each of them costs.</summary>
    public static int sche_member_N;

    /// <summary>The trophies of this month's awards, until they are put on the shelf.</summary>
    public static readonly List<string> PrizeInfo = [];

    /// <summary>The agency's upkeep, what one performer costs for a week, and all costs together.</summary>
    public long operating_long,
        rank_spending_money,
        spending_long;

    /// <summary>Income less costs, and the same with the profit buff: that is what is paid.</summary>
    public long realreal_profit,
        realreal_profit_2;

    /// <summary>The new fans of each member.</summary>
    public int test2;

    Node incomeT_text,
        spendingT_text,
        oper_T,
        act_T,
        act_member_T,
        total_profitT_text,
        total_profit_buff,
        plus_fanT_text,
        fan_buff_img,
        fan_buff_text,
        total_exp_text,
        total_exp_buff,
        iron_t,
        brick_t,
        apple_t,
        month_t,
        panel_2,
        gains,
        finds,
        gitf_window,
        sheet,
        streamers;

    /// <summary>The buttons that open and shut the drawer with the four weeks.</summary>
    Node[] panel_open = [];
    Node[] week_icon = [];
    Node[] week_income = [];
    Node[] Idols = [];

    static float Experience => schedule_controll.save_week_exp.Sum();

    static bool HasProfitBuff => shop_controll.BUFF_PROFIT == 1;

    public static void Open() => Main_controll.Open("Prefab/SCHE_RESULT");

    protected override void FirstFrame()
    {
        Scene.Background = Styles.Colour("house-ground");
        Panels.Enter(Node, btn_exit, holds: true);
        text_controll.CustomProcess_2();
        if (Tutorial_controll.Runs)
        {
            Tutorial_controll.Advance();
            Tutorial_controll.ShowArrow(false);
            After(GuideSeconds, TutorialArrowSet);
        }

        RemoveBanner();
        schedule_controll.test_tatal_rank = Stored.Parse(Group.Current[GroupKeys.ShownAverageFans]);
        DrawGifts();

        AddUp();
        ShowMoney();
        ShowFans();
        ShowExperience();
        iron_result();
        ShowWeeks();
        ShowGroup();
    }

    public void iron_result()
    {
        iron_t.Text = $"{Get_iron.sche_iron}";
        brick_t.Text = $"{Get_iron.sche_brick}";
        apple_t.Text = $"{Get_iron.sche_apple}";
    }

    public void great_suc_go() => RemoveAll("Confetti(Clone)", "G_SUCCESS(Clone)");

    public void suc_go() => RemoveAll("Confetti(Clone)", "SUCCESS(Clone)");

    public void fail_go() => RemoveAll("FAIL(Clone)");

    public void money_text() => total_profitT_text.Text = MoneyWords.Price(realreal_profit);

    public void money_text_2() => total_profitT_text.Text = MoneyWords.Price(realreal_profit_2);

    public void fan_gift() => Main_controll.Open("Prefab/gift_pref", gitf_window.Name).At = s_firstGift;

    public void fan_gift_2() => Main_controll.Open("Prefab/gift_pref", gitf_window.Name).At = s_secondGift;

    public void panel_2_open() => PullDrawer(open: true);

    public void panel_2_close() => PullDrawer(open: false);

    /// <summary>The player has had time to read; now the guide shows the way out.</summary>
    public void TutorialArrowSet()
    {
        Tutorial_controll.PointAt(s_exitPointer);
        Tutorial_controll.ShowArrow(true);
    }

    /// <summary>The opening's animation has reached the profit: it runs up like a till.</summary>
    public void RingUp()
    {
        total_profitT_text.Count(0, realreal_profit_2, MoneyWords.Price);
        if (realreal_profit_2 <= 0)
            return;

        audio_controll.cha_ching();
        Effects.Burst("coins", total_profitT_text);
    }

    /// <summary>It is still there when no notice has come between the last scene and the report.</summary>
    void RemoveBanner()
    {
        if (WeekOutcome.Latest == WeekOutcome.Great)
            great_suc_go();
        else if (WeekOutcome.Latest == WeekOutcome.Success)
            suc_go();
        else if (WeekOutcome.Latest == WeekOutcome.Failure)
            fail_go();
    }

    static void RemoveAll(params string[] names)
    {
        foreach (var leftOver in names.SelectMany(Scene.FindAll).ToList())
            leftOver.Remove();
    }

    void DrawGifts()
    {
        if (Following.Now is not { } following || Dice.Int(0, GiftLots) >= following.GiftChance)
            return;

        var isDouble = following.SecondGiftChance > 0 && Dice.Int(0, GiftLots) < following.SecondGiftChance;
        if (isDouble)
            fan_gift_2();

        fan_gift();
        sheet.On = isDouble;
    }

    void AddUp()
    {
        rank_spending_money = Following.Now?.MemberCost ?? 0;
        operating_long = Company.Level * UpkeepPerLevel;
        spending_long = operating_long + rank_spending_money * sche_member_N;

        realreal_profit = income_controll.income_long - spending_long;
        realreal_profit_2 = realreal_profit;
        if (HasProfitBuff && realreal_profit > 0)
            realreal_profit_2 += realreal_profit * BuffedTenths / 10;

        test2 = bad_controll.fan_N;
        if (test2 > 0)
            test2 += (int)(test2 * (double)schedule_controll.total_fan_buff / 100);

        bad_controll.fan_N = 0;
    }

    void ShowMoney()
    {
        incomeT_text.Count(0, income_controll.income_long, MoneyWords.InFull);
        spendingT_text.Text = MoneyWords.InFull(spending_long);
        oper_T.Text = "-" + MoneyWords.InFull(operating_long);
        act_T.Text = "-" + MoneyWords.InFull(rank_spending_money * sche_member_N);
        act_member_T.Text = $"({text_controll.data[MembersRow]}) X{sche_member_N:n0}";

        total_profit_buff.Active = HasProfitBuff && realreal_profit >= 0;
        total_profitT_text.TextColour = realreal_profit < 0 ? Styles.Colour("bad") : null;

        if (total_profit_buff.Active)
            money_text_2();
        else
            money_text();
    }

    void ShowFans()
    {
        plus_fanT_text.Text = $"{test2:n0}";
        plus_fanT_text.TextColour = test2 < 1 ? Styles.Colour("bad") : null;
        fan_buff_img.Active = schedule_controll.total_fan_buff > 0;
        fan_buff_text.Text = $"+{schedule_controll.total_fan_buff}%";
    }

    void ShowExperience()
    {
        total_exp_buff.Active = shop_controll.BUFF_EXP == 1;
        total_exp_text.Text = $"{Experience * (total_exp_buff.Active ? ShownExpFactor : 1)}";
    }

    void ShowWeeks()
    {
        foreach (var week in Week.All)
        {
            week_icon[week.Slot].Sprite = week.PlayedJob?.Icon;
            week_income[week.Slot].Text = MoneyWords.InFull(income_controll.WeekIncome[week.Slot]);
        }
    }

    void ShowGroup()
    {
        date_controll.Write(month_t);

        var centre = Group.Current.Center;
        var members = Group.Current.Members.OrderByDescending(member => member == centre).ToList();
        streamers.Active = realreal_profit >= 0;
        GroupPhoto.Take(Idols, members, isGlad: realreal_profit >= 0);
    }

    void PullDrawer(bool open)
    {
        audio_controll.btn_1();
        panel_2.At = open ? s_drawerOpen : s_drawerShut;
        panel_2.PlayState(open ? "open" : "shut");
        gains.Active = !open;
        finds.Active = !open;
        panel_open[0].Active = !open;
        panel_open[1].Active = open;
    }
}
