using System.Numerics;

namespace Lumora;

/// <summary>
/// The joint concert: four stages, each held by a group or a unit. This file opens its set-up with the groups and
/// their shares of the hall, and leaves it again.
/// </summary>
public partial class allcon_2 : Component, ISpeaks
{
    /// <summary>The name of its object.</summary>
    public const string PanelName = "MAIN_PANEL_3";

    const float FirstNoticeSeconds = 10;

    /// <summary>The whole hall, in percent; and what even a group without fans gets of it.</summary>
    const int WholeHall = 100;
    const int LeastShare = 1;

    const string ChosenTab = "_60";
    const string OtherTab = "_61";

    /// <summary>A card has room for so many figures.</summary>
    const int CardFigures = 3;
    const float CardFiguresY = 62;

    /// <summary>Where they stand when there are none, one, two or three.</summary>
    static readonly float[][] s_cardFiguresX =
    [
        [],
        [-5],
        [102, -103],
        [-5, -169, 158],
    ];

    /// <summary>Where the rings of the shares are centred, by the number of groups.</summary>
    static readonly Dictionary<int, Vector2> s_sharesAt = new()
    {
        [3] = new(345, 4),
        [4] = new(177, 4),
        [5] = new(17, 4),
    };

    public int NumofGroup;
    public readonly long[] AllFan = new long[Group.MostGroups];
    public readonly long[] AllFanAverage = new long[Group.MostGroups];

    Node allcon_obj_2,
        all_con_obj_3;
    Node m_hair,
        m_clo,
        m_leg1,
        m_leg2;
    Node stage_1text,
        stage_2text,
        stage_3text,
        stage_4text;
    Node dace_text,
        vocal_text,
        hiphap_text,
        talk_text,
        game_text;
    Node ratio_obj,
        group_btn,
        unit_btn,
        group_scroll,
        unit_scoll;

    /// <summary>One for each group slot.</summary>
    Node[] sub_select_icon = [],
        sub_group_text = [],
        content_group_text = [],
        group_fans_text = [],
        group_BG = [],
        rank_img = [],
        select_btn = [],
        _ratio_img = [],
        _ratio_text = [];
    Node[] group_1_idol = [],
        group_2_idol = [],
        group_3_idol = [],
        group_4_idol = [],
        group_5_idol = [];

    Node[][] GroupFigures => [group_1_idol, group_2_idol, group_3_idol, group_4_idol, group_5_idol];

    protected override void Shown()
    {
        stage_step = 0;
        allcon_talkbox.talk_step = ChatPhase.BeforeStage;
    }

    protected override void FirstFrame()
    {
        Reset();
        After(FirstNoticeSeconds, manager_on);
        text_controll.CustomProcess_2();
        DressManager();
        change_lang();
        ReadGroups();
        my_gruop_cont();
        setImg();
        _ratio();
        ShowWhatCanBePlaced();
        group_btn_on();
    }

    public void change_lang()
    {
        Node[] stages = [stage_1text, stage_2text, stage_3text, stage_4text];
        foreach (var (i, label) in stages.Index())
            label.Text = $"{text_controll.data[Act.StageRow]}{i + 1}";

        Node[] units = [dace_text, vocal_text, hiphap_text, talk_text, game_text];
        foreach (var unit in Unit.All)
            units[unit.Index].Text = unit.Title;
    }

    void DressManager()
    {
        Wardrobe.DressManager(m_hair, m_clo, m_leg1, m_leg2);
        notice_manager.Person.Who = "manager/" + manage_controll.manager_N;
    }

    // ---------------------------------------------------------------- the groups

    void ReadGroups()
    {
        NumofGroup = Group.All.Count;
        ratio_obj.At = s_sharesAt.GetValueOrDefault(NumofGroup, ratio_obj.At);
        foreach (var group in Group.All)
        {
            nowgroup_n_list[group.Slot] = group.Members.Count;
            origin_idol_n_list.AddRange(group.Members.Select(member => member.Id));
            sub_select_icon[group.Slot].Active = true;
            _ratio_img[group.Slot].Active = true;
            sub_group_text[group.Slot].Text = group.Name;
            content_group_text[group.Slot].Text = group.Name;
        }
    }

    public void my_gruop_cont()
    {
        foreach (var group in Group.All)
        {
            AllFan[group.Slot] = group.TotalFans;
            AllFanAverage[group.Slot] = group.AverageFans;
            group_fans_text[group.Slot].Text = $"{group.AverageFans:n0}";
        }

        SetRankImg();
    }

    public void SetRankImg()
    {
        for (var slot = 0; slot < NumofGroup; slot++)
            FanRank.Of(AllFanAverage[slot])?.Show(group_BG[slot], rank_img[slot]);
    }

    public void setImg()
    {
        foreach (var group in Group.All)
            ShowOnCard(GroupFigures[group.Slot], group.Members);
    }

    static void ShowOnCard(Node[] figures, IReadOnlyList<Character> idols)
    {
        var places = s_cardFiguresX[Math.Min(idols.Count, CardFigures)];
        foreach (var (i, figure) in figures.Index())
        {
            figure.Active = i < places.Length;
            if (!figure.Active)
                continue;

            figure.At = new(places[i], CardFiguresY);
            Wardrobe.Dress(figure, idols[i]);
        }

        // The first one stands in front of the others.
        figures[0].ToFront();
    }

    /// <summary>Shares the hall by the groups' average fans. The first group gets what rounding leaves over.</summary>
    public void _ratio()
    {
        var total = AllFanAverage.Sum(average => (double)average);
        for (var slot = 0; slot < NumofGroup; slot++)
        {
            _ratio_long[slot] = total == 0 ? 0 : (long)(AllFanAverage[slot] / total * WholeHall);
            _ratio_img[slot].Fill = Math.Max(_ratio_long[slot], LeastShare) / (float)WholeHall;
        }

        last_ratio = _ratio_long.Sum();
        _ratio_long[0] += WholeHall - last_ratio;

        group_list.Clear();
        for (var slot = 0; slot < NumofGroup; slot++)
        {
            _ratio_long[slot] = Math.Max(_ratio_long[slot], LeastShare);
            _ratio_text[slot].Text = _ratio_long[slot] == LeastShare ? "" : $"{_ratio_long[slot]}%";
            group_list.Add(group_list.LastOrDefault() + (int)_ratio_long[slot]);
        }
    }

    // ---------------------------------------------------------------- the tabs

    public void group_btn_on()
    {
        audio_controll.btn_1();
        LeavePlace();
        ShowTab(groups: true);
        ClosePicker();
    }

    public void unit_btn_on()
    {
        audio_controll.btn_1();
        ShowTab(groups: false);
        btn_unit_select_btn();
    }

    void ShowTab(bool groups)
    {
        group_btn.On = groups;
        group_btn.Sprite = groups ? ChosenTab : OtherTab;
        unit_btn.On = !groups;
        unit_btn.Sprite = groups ? OtherTab : ChosenTab;
        group_scroll.Active = groups;
        unit_scoll.Active = !groups;
    }

    /// <summary>Nothing goes on in the dorm or the cafeteria meanwhile, and the office rests unseen.</summary>
    static void LeavePlace()
    {
        Scene.Find("MOVE_NOTIFI(Clone)")?.Remove();
        if (Places.OnView is { } place && place != Main_controll.OFFICE_OBj)
            Places.GoToOffice();

        Places.Hide();
    }

    // ---------------------------------------------------------------- leaving

    /// <summary>The close button of the set-up: there will be no concert.</summary>
    void Leave()
    {
        idol_select_exit();
        Node.Above<concert_controll>()?._3_undo();
    }

    public void idol_select_exit()
    {
        audio_controll.btn_1();
        ClosePicker();
        Reset();
    }

    /// <summary>However a joint concert ends, it leaves nothing behind, and the way leads back to the office.</summary>
    public static void Undo()
    {
        Reset();
        concert_controll.avenu_check = 0; // or the next plan would begin with this hall
        allcon_endingidol.Appear_idol = 0;
        allcon_endingidol.group_N = 0;
        UncoverPurse();
        Places.GoToOffice();
    }

    static void UncoverPurse() => Scene.Find("black_panel2(Clone)")?.Remove();
}
