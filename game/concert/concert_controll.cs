namespace Lumora;

/// <summary>The concert panel: first the plan, and after the ticket sale the show.</summary>
public partial class concert_controll : Component, ISpeaks, IOutlastsTutorial, IEndsWithGroup
{
    /// <summary>The panel goes by this name while the back key cannot close it.</summary>
    const string UnderWay = "NowConcert";

    const string ExpBoostIcon = "icon_90";
    const string ProfitBoostIcon = "icon_92";
    const string SpeedBoostIcon = "icon_89";

    const string AllOnOneStageRow = "2265";
    const string OneNightOnlyRow = "2448";
    const string JointConcertRow = "2266";

    Node top_bar,
        bnt_exit,
        panel_1,
        panel_2;

    /// <summary>The signs of the boosts, their row, and the place that it takes during the show.</summary>
    Node[] buff_icon = [];
    Node boosts,
        boosts_in_show;

    /// <summary>The joint concert: its opening with the labels, and its page.</summary>
    Node allcon_opening,
        all_title_text,
        all_content_text,
        main_3;

    static bool IsShow => concert_notifi.concert_chcek_int == concert_notifi.Showing;

    bool IOutlastsTutorial.IsUnderWay => IsShow;

    protected override void FirstFrame()
    {
        member_N = StoredConcert.MemberCount;
        spec_real_int = StoredConcert.Seats;
        panel_1.Active = !IsShow;
        top_bar.Active = !IsShow;
        bnt_exit.Active = !IsShow;
        panel_2.Active = IsShow;
        buff_icon_controll();
        if (IsShow)
            SetUpShow();
        else
            SetUpPlan();

        change_lang();
        money_text();
    }

    /// <summary>Leaves the plan without a concert.</summary>
    public void btn_exit()
    {
        // The tutorial opens the panel only once.
        if (Tutorial_controll.Runs)
            return;

        ForgetPlan();
        audio_controll.btn_1();
        Close();
    }

    void IEndsWithGroup.GroupEnds()
    {
        if (allcon_opening.Active || main_3.Active)
            _3_undo();
        else
            btn_exit();
    }

    /// <summary>However a concert ends, the next plan begins with nobody and nothing chosen.</summary>
    public static void ForgetPlan()
    {
        Concert.ClearSums();
        Concert.Dismiss();
        StoredConcert.ClearTotals();
        avenu_check = 0;
    }

    void Close()
    {
        audio_controll.main_song();
        Event_controller.NoEventFalse();
        Node.Remove();
    }

    // ---------------------------------------------------------------- the joint concert

    public void allcon_go()
    {
        if (avenu_check == 0)
        {
            notification_controll.Show(Notice.SomethingMissing);
            return;
        }

        Panels.Enter(Node, back: null, holds: true, UnderWay);
        allcon_opening.Active = true;
    }

    /// <summary>Its opening is over, and its page takes the place of the plan.</summary>
    public void main_3_cont()
    {
        top_bar.Active = false;
        panel_1.Active = false;
        main_3.Active = true;
    }

    /// <summary>Back from its page to the main screen.</summary>
    public void _3_undo()
    {
        allcon_2.Undo();
        Close();
    }

    // ---------------------------------------------------------------- labels

    /// <summary>Writes what is put together in code; all other labels follow their rows by themselves.</summary>
    public void change_lang()
    {
        money_text_2();
        all_content_text.Text = $"{Texts.Get(AllOnOneStageRow)}\n{Texts.Get(OneNightOnlyRow)}";
        all_title_text.Text = $"{Company.Name}\n{Texts.Get(JointConcertRow)}";
        NameVenues();
        ShowRatio();
        money_text_4();
    }

    public void buff_icon_controll()
    {
        string?[] icons =
        [
            shop_controll.BUFF_EXP == 1 ? ExpBoostIcon : null,
            shop_controll.BUFF_SPEED == 1 ? SpeedBoostIcon : null,
            shop_controll.BUFF_PROFIT == 1 ? ProfitBoostIcon : null,
        ];
        var owned = icons.OfType<string>().ToList();
        foreach (var (i, image) in buff_icon.Index())
        {
            image.Active = i < owned.Count;
            if (image.Active)
                image.Sprite = owned[i];
        }
    }
}
