namespace Lumora;

/// <summary>The manager leads through the year-end awards: invites, calls into the hall, and looks back.</summary>
public class award_notifi_controll : Component
{
    const string Calm = "schedule/Animation/sche_fan_3";
    const string Glad = "schedule/Animation/sche_idol_1";

    /// <summary>From so many fans on the red carpet is loud.</summary>
    const long FamousFans = 200_000;

    /// <summary>So long the manager is speechless when the invitation is declined.</summary>
    const float SpeechlessSeconds = 2;

    const int InvitationRow = 782;
    const int LoudCarpetRow = 783;
    const int QuietCarpetRow = 784;
    const int WonRow = 825;
    const int ProudRow = 826;
    const int ThanksRow = 827;
    const int NextYearRow = 828;
    const int NoPrizeRow = 829;

    Node content_text,
        manager,
        m_hair,
        m_clo,
        m_leg,
        dont_go,
        go_btn1,
        go_btn2,
        go_btn2_5,
        go_btn3;

    /// <summary>Only some of the prizes count as trophies; the others bring emeralds.</summary>
    static bool HasWon => talk_box_talk_controll.trophy_get_int >= 1 || talk_box_talk_controll.x_mas_point_award >= 1;

    protected override void FirstFrame()
    {
        Scene.Background = Styles.Colour("black");
        text_controll.CustomProcess_2();
        Wardrobe.DressManager(m_hair, m_clo, m_leg);
        manager.Animation = Calm;

        switch (schedule_controll_2.award_check)
        {
            case AwardState.RedCarpet:
                go_btn2.Active = true;
                motion_check();
                break;
            case AwardState.Ceremony:
                LookBack();
                break;
            default:
                Say(InvitationRow);
                dont_go.Active = true;
                go_btn1.Active = true;
                break;
        }
    }

    public void motion_check()
    {
        var isFamous = schedule_controll.test_tatal_rank >= FamousFans;
        manager.Animation = isFamous ? Glad : Calm;
        Say(isFamous ? LoudCarpetRow : QuietCarpetRow);
    }

    /// <summary>The invitation is accepted.</summary>
    public void btn_go()
    {
        audio_controll.award();
        audio_controll.btn_1();

        var week = Week.Running ?? Week.Last;
        schedule_controll.JobBeforeAwards = week.Job;
        schedule_controll.choice_N[week.Slot] = Jobs.AwardHost.Id;
        sche_notifi_controll.suc_fail_N = 0;
        talk_box_controll.result_talk_N = 0;

        schedule_controll_2.award_check = AwardState.RedCarpet;
        schedule_controll_2.pre_award_2();
        Node.Remove();
    }

    public void btn_dont_go()
    {
        content_text.Text = "..........";
        manager.Person.Face = "sad";
        go_btn1.CanTap = false;
        dont_go.CanTap = false;
        After(SpeechlessSeconds, btn_dont_go_2);
    }

    public void btn_dont_go_2()
    {
        sche_result_controll.Open();
        schedule_controll.Planner?.Node.Remove();
        Node.Remove();
    }

    /// <summary>From the red carpet into the hall.</summary>
    public void btn_go2()
    {
        audio_controll.btn_1();
        schedule_controll_2.award_check = AwardState.Ceremony;
        Scene.Find<pre_award>("pre_award(Clone)")?.SetUp();
        Node.Remove();
    }

    public void BTN_go_btn2_5()
    {
        audio_controll.btn_1();
        content_text.Text = $"{text_controll.data[ThanksRow]}\n{Group.Current.Name}{text_controll.data[NextYearRow]}";
        go_btn2_5.Active = false;
        go_btn3.Active = true;
    }

    /// <summary>Home, to the month's report.</summary>
    public void btn_go3()
    {
        audio_controll.btn_1();
        if (Week.Last.PlayedJob == Jobs.AwardHost)
            PayHost();

        Week.Begin(Week.AllOver);
        Album.SpendAwardRank();
        sche_result_controll.KeepTrophies();
        sche_result_controll.Open();

        Money_controll.GiveEmeralds(talk_box_talk_controll.x_mas_point_award);
        talk_box_talk_controll.x_mas_point_award = 0;
        talk_box_talk_controll.trophy_get_int = 0;

        Scene.Find("black_panel(Clone)")?.Remove();
        Node.Remove();
    }

    /// <summary>The card for hosting the awards has no week's notice that could pay it.</summary>
    static void PayHost()
    {
        var pay = schedule_controll.save_week_money[Week.Last.Slot];
        income_controll.WeekIncome[Week.Last.Slot] = pay;
        income_controll.income_long += pay;
    }

    void LookBack()
    {
        go_btn2_5.Active = true;
        if (!HasWon)
        {
            Say(NoPrizeRow);
            return;
        }

        content_text.Text = $"{text_controll.data[WonRow]}\n{text_controll.data[ProudRow]}";
        manager.Person.Face = "laugh";
    }

    void Say(int row) => content_text.Row = $"{row}";
}
