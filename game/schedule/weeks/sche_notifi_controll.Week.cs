namespace Lumora;

/// <summary>
/// After a week: its pay, the manager's remark, materials for the city, and a countdown to what follows.
/// </summary>
public partial class sche_notifi_controll : IHasSteps
{
    const int CountdownSteps = 4;
    const int OkRow = 103;

    // The manager's remarks: two usual ones, each for about half of a hundred lots, and a dream for the last lot.
    const int KeepGoingRow = 331;
    const int TakeABreakRow = 332;
    const int DreamRow = 333;
    const int RemarkLots = 100;

    /// <summary>
    /// The first manager finds one of three materials when one of the first of so many lots is drawn.
    /// </summary>
    const int MaterialLots = 30;
    const float SecondsBetweenMaterials = .5f;

    /// <summary>How the week went: 1 great success, 2 success, 3 failure; 0 while that is open.</summary>
    public static int suc_fail_N;

    public int count_down;

    Node payday,
        job_picture,
        job_title,
        outcome_t,
        pay_t,
        materials,
        get_iron,
        get_brick,
        get_apple;

    /// <summary>Takes the banner and its confetti away.</summary>
    public void great_suc_go() => Scene.Find(schedule_controll_2.BannerArea)?.Clear();

    /// <summary>The better the manager, the more materials come, one after the other.</summary>
    public void manager_iron_setting()
    {
        Action[] finds = manage_controll.manager_N switch
        {
            0 => LuckyFind(),
            1 => [apple_true],
            2 => [iron_true],
            3 => [brick_true],
            4 => [iron_true, apple_true],
            5 => [brick_true, apple_true],
            6 => [iron_true, brick_true],
            _ => [iron_true, brick_true, apple_true],
        };

        materials.Active = finds.Length > 0;
        finds.FirstOrDefault()?.Invoke();
        foreach (var (index, find) in finds.Index().Skip(1))
            After(schedule_controll.Hurried(index * SecondsBetweenMaterials), find);
    }

    public void iron_true() => get_iron.Active = true;

    public void brick_true() => get_brick.Active = true;

    public void apple_true() => get_apple.Active = true;

    /// <summary>The week's button has waited long enough not to be hit by a tap that was meant for a heart.</summary>
    public void btn_go_ok() => AllowGoing(true);

    public void btn_go_1() => GoOn(after: 1);

    public void btn_go_2() => GoOn(after: 2);

    public void btn_go_3() => GoOn(after: 3);

    public void btn_go_4() => GoOn(after: 4);

    public void fan_plus() => bad_controll.WinFans(Following.Now?.WeekFans.Roll());

    /// <summary>The week's pay joins the month's income. What was tapped is in it already.</summary>
    public void btn_reset()
    {
        if (Week.Running is { } week)
            income_controll.WeekIncome[week.Slot] = income_controll.in_sche_earn + income_controll.in_sche_click_earn;

        income_controll.income_long += income_controll.in_sche_earn;
        income_controll.living_repeat();
        income_controll.in_sche_earn = 0;
        income_controll.ForgetWeek();

        schedule_controll.now_sche_int = 0;
        talk_box_talk_controll.visible_talk_N = 0;
        talk_box_talk_controll.MC_N = 0;
    }

    /// <summary>The countdown and the speech are the same steps in every language.</summary>
    public Action? Step(string name) =>
        name.ToLowerInvariant() switch
        {
            "kor2" or "eng2" or "po2" => CountDown,
            "change_lang_kor" or "change_lang_eng" or "change_lang_po" or "change_lang_ch" => Speak,
            _ => null,
        };

    // ---------------------------------------------------------------- the opening

    void ReportWeek()
    {
        schedule_controll.buff_check();
        great_suc_go();
        Scene.Get<schedule_controll_2>()?.ClearScene();
        if (Week.Running is not { } week)
        {
            // Without a week there is nothing to count down to, and only the close button is left.
            Panels.Enter(Node, exitBtn);
            return;
        }

        ExitBtn.Active = false;
        manager_iron_setting();
        ShowPay(week);
        Speak();

        btn_week[week.Slot].Active = true;
        AllowGoing(false);
        After(schedule_controll.Hurried(1), btn_go_ok);

        count_down = CountdownSteps;
        CountDown();
    }

    Action[] LuckyFind()
    {
        Action[] finds = [apple_true, iron_true, brick_true];
        return [.. finds.Skip(Dice.Int(0, MaterialLots)).Take(1)];
    }

    void ShowPay(Week week)
    {
        payday.Active = true;
        job_picture.Sprite = week.Job?.PictureSprite;
        job_title.Text = $"{Texts.Get(week.NameRow)} · {week.Job?.Name}";
        pay_t.Count(0, income_controll.in_sche_earn + income_controll.in_sche_click_earn, sum => $"{sum:n0}");

        outcome_t.Active = WeekOutcome.Latest != null;
        if (WeekOutcome.Latest is not { } outcome)
            return;

        outcome_t.Row = outcome.Words;
        outcome_t.On = outcome.IsGood;
        Manager.Person.Face = outcome.Face;
        if (outcome.IsGood)
        {
            Manager.Animation = "still/cheer";
            Effects.Burst("coins", job_picture);
        }
    }

    void Speak()
    {
        var week = Week.Current;
        var remark = DrawRemark(week);
        talk2_text.Text = Speech(week, remark);
    }

    static bool SaysNoAmounts => Language.Chosen.IsChinese || Language.Chosen == Language.Thai;

    /// <summary>The row of what the manager adds.</summary>
    static int DrawRemark(Week week)
    {
        if (SaysNoAmounts || week == Week.Last)
            return week == Week.Last ? TakeABreakRow : KeepGoingRow;

        var lot = Dice.Int(0, RemarkLots);
        if (lot == RemarkLots - 1)
            return DreamRow;

        return lot < RemarkLots / 2 ? KeepGoingRow : TakeABreakRow;
    }

    static string Speech(Week week, int remark)
    {
        var words = text_controll.data[remark];
        if (SaysNoAmounts || remark == DreamRow)
            return words;

        return week == Week.Last
            ? Joins.Say("month_income", Pay, Tapped)
            : $"{Joins.Say("week_income", Pay, Tapped)}\n{Joins.Say("week_comment", week.Number + 1, words)}";
    }

    static string Pay => MoneyWords.InFull(income_controll.in_sche_earn);

    static string Tapped => MoneyWords.InFull(income_controll.in_sche_click_earn);

    // ---------------------------------------------------------------- going on

    void AllowGoing(bool allowed)
    {
        foreach (var button in btn_week.Take(Week.Count))
            button.CanTap = allowed;
    }

    void CountDown()
    {
        if (count_down == 0)
        {
            GoOn(after: schedule_controll.what_week_int);
            return;
        }

        count_down--;
        foreach (var button in btn_week.Take(Week.Count))
            button.Text = $"{text_controll.data[OkRow]}({count_down})";

        After(schedule_controll.Hurried(1), CountDown);
    }

    void GoOn(int after)
    {
        // A tap and the end of the countdown may fall into one frame.
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        fan_plus();
        if (after < Week.Count)
            Tutorial_controll.Advance();

        if (income_controll.income_long_text is { Shown: true } counter && pay_t.Shown)
            Movement.Fly("icon_14", pay_t, counter, wait: 0);

        suc_fail_N = 0;
        btn_reset();
        if (schedule_controll.what_week_int == after)
            OpenWhatFollows(after);

        Node.Remove();
    }

    static void OpenWhatFollows(int week)
    {
        if (week < Week.Count)
        {
            Week.Begin(week + 1);
            schedule_controll_2.what_week_controll();
        }
        else if (schedule_controll.IsDecember)
            schedule_controll_2.pre_award();
        else
        {
            Week.Begin(Week.AllOver);
            sche_result_controll.Open();
        }
    }
}
