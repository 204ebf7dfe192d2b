namespace Lumora;

/// <summary>
/// The planner: four weeks are booked with the month's cards. Then it stays, as the frame of their scenes.
/// </summary>
public partial class schedule_controll : Component, ISpeaks, IEndsWithGroup
{
    /// <summary>A buff that shows its icon to those who own it.</summary>
    sealed record Boost(int Owned, string Icon);

    const int TitleRow = 5;
    const float RefreshSeconds = .1f;

    public int NumofIdols;

    Node schedule_text,
        btn_group,
        btn_solo,
        panel_group,
        panel_solo,
        trophy_iocn,
        month_t,
        more_solo,
        all_booked,
        planned_t;

    /// <summary>Each week's icon, and the ring behind it, in the view that is shown.</summary>
    Node[] week_img_array1 = [];
    Node[] week_img_array2 = [];
    Node[] buff_icon = [];

    Node booking_view,
        running_view;

    /// <summary>The pay of all booked weeks as its label says it.</summary>
    long _shownPay;

    public static bool IsDecember => date_controll.month == date_controll.December;

    /// <summary>The open planner, or null.</summary>
    public static schedule_controll? Planner => Scene.Get<schedule_controll>();

    protected override void FirstFrame()
    {
        if (Group.Current.Members.Count == 0)
        {
            Node.Remove();
            Main_controll.notifi_7();
            return;
        }

        Panels.Enter(Node, btn_exit, holds: true);
        audio_controll.pdu_song();
        text_controll.CustomProcess_2();
        Get_iron.BeginMonth();
        skip_btn_static = skip_btn;

        LoadWeeks();
        WeighGroup();
        LoadOffer();
        FindBestIdols();

        buff_icon_controll();
        ShowPage(panel_group);
        change_lang();
        if (IsDecember)
            ExpectAwards();

        Every(RefreshSeconds, update_class);
    }

    /// <summary>All other words follow the language by themselves.</summary>
    public void change_lang()
    {
        schedule_text.Row = $"{TitleRow}";
        date_controll.Write(month_t);
        planned_t.Text = MoneyWords.InFull(_shownPay);
    }

    public void buff_icon_controll()
    {
        Boost[] boosts =
        [
            new(shop_controll.BUFF_EXP, "icon_90"),
            new(shop_controll.BUFF_SPEED, "icon_89"),
            new(shop_controll.BUFF_PROFIT, "icon_92"),
        ];
        var owned = boosts.Where(boost => boost.Owned == 1).ToList();
        foreach (var (index, icon) in buff_icon.Index())
        {
            icon.Active = index < owned.Count;
            if (icon.Active)
                icon.Sprite = owned[index].Icon;
        }
    }

    void ExpectAwards()
    {
        talk_box_talk_controll.prize_get_int = 0;
        schedule_controll_2.award_check = AwardState.Invited;
        trophy_iocn.Active = true;
    }

    // ---------------------------------------------------------------- the four weeks

    /// <summary>Shows what the weeks have been booked with.</summary>
    public void update_class()
    {
        foreach (var week in Week.All)
        {
            if (week.Job is not { } job)
                continue;

            week_img_array1[week.Slot].Sprite = job.Icon;
            week_img_array2[week.Slot].Sprite = job.Ring;
            week_img_array1[week.Slot].Active = true;
            week_img_array2[week.Slot].Active = true;
        }

        var pay = Week.All.Where(week => !week.IsFree).Sum(week => save_week_money[week.Slot]);
        if (pay != _shownPay)
            planned_t.Count(_shownPay, pay, MoneyWords.InFull);

        _shownPay = pay;
        ShowNextStep();
    }

    /// <summary>A full month wants to begin; one that the group's cards cannot fill needs the other page.</summary>
    void ShowNextStep()
    {
        var isFull = Week.FirstFree == null;
        all_booked.Active = isFull;
        more_solo.Active = !isFull && btn_group.On && Group_list.Below<JobCard>().All(card => card.IsBooked);
    }

    /// <summary>The job flies from its card into its week.</summary>
    public void Receive(Week week, Node from)
    {
        var slot = week_img_array1[week.Slot].Parent!;
        Movement.Fly(week.Job!.Icon, from, slot, size: slot.Size.X, wait: 0);
    }

    /// <summary>Takes all cards back.</summary>
    public void undo()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        foreach (var image in week_img_array1.Concat(week_img_array2))
            image.Active = false;

        FreeWeeks();
    }

    // ---------------------------------------------------------------- pages, help and the way out

    public void btn_group_controll()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || btn_group.On)
            return;

        ShowPage(panel_group);
        LayDown(Group_list, "spread");
    }

    public void btn_solo_controll()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.SoloTab) || btn_solo.On)
            return;

        Tutorial_controll.Advance();
        ShowPage(panel_solo);
        solo_position_controll();
    }

    void ShowPage(Node page)
    {
        btn_group.On = page == panel_group;
        btn_solo.On = page == panel_solo;
        page.ToFront();
    }

    public void InstantHelp()
    {
        HELP.Help_N = HELP.ForSchedule;
        Main_controll.Open("Prefab/HELP", "Money_panel");
    }

    /// <summary>A month that had begun is given up.</summary>
    void IEndsWithGroup.GroupEnds()
    {
        if (IsRunning)
        {
            sche_result_controll.ForgetMonth();
            Week.Begin(0);
        }

        btn_exit();
    }

    public void btn_exit()
    {
        // The guide knows no way back into a planner that was closed half way.
        if (Tutorial_controll.TutorialObj != null)
        {
            Movement.Refuse(btn_sche_exit);
            return;
        }

        audio_controll.main_song();
        audio_controll.btn_1();
        Event_controller.NoEventFalse();

        FreeWeeks();
        ForgetStoredWeeks();
        foreach (var pay in GroupKeys.WeekPay)
            Group.Current[pay] = "0";

        what_week_int = 0;
        Node.Remove();
    }
}
