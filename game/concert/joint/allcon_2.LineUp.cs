using System.Numerics;

namespace Lumora;

/// <summary>Giving the four stages their acts, and picking the idols of a unit.</summary>
public partial class allcon_2
{
    const string GroupIcon = "icon_190_1";

    /// <summary>A button that cannot be used must not be the darkest thing on the page.</summary>
    const float UnofferedAlpha = .3f;

    const int CardsInRow = 5;
    const float CardListWidth = 1498;
    const float CardListRowHeight = 450;

    static readonly Vector2 s_firstCard = new(-603, -200);
    static readonly Vector2 s_cardStep = new(298, -420);

    /// <summary>One for each stage.</summary>
    Node[] select_icon = [],
        title_group_text = [];

    /// <summary>One for each kind of unit.</summary>
    Node[] unit_select_btn = [],
        unit_rank = [],
        unit_BG = [],
        unit_empty = [],
        unit_names_text = [];
    Node[] unit_1_idol = [],
        unit_2_idol = [],
        unit_3_idol = [],
        unit_4_idol = [],
        unit_5_idol = [];

    Node idol_select_window,
        idol_select_list,
        sroll_h,
        picked_text;

    Node[][] UnitFigures => [unit_1_idol, unit_2_idol, unit_3_idol, unit_4_idol, unit_5_idol];

    static Unit? UnitInPicker => Unit.All.FirstOrDefault(unit => unit.PickerCode == unit_stage_check);

    // ---------------------------------------------------------------- placing

    public void group_selec_1() => Place(new Group(0));

    public void group_selec_2() => Place(new Group(1));

    public void group_selec_3() => Place(new Group(2));

    public void group_selec_4() => Place(new Group(3));

    public void group_selec_5() => Place(new Group(4));

    public void btn_dance_select() => Place(Unit.Dance);

    public void btn_vocal_select() => Place(Unit.Vocal);

    public void btn_hiphap_select() => Place(Unit.HipHop);

    public void btn_talk_select() => Place(Unit.Talk);

    public void btn_game_select() => Place(Unit.Game);

    static bool CanPlace(Group group) => nowgroup_n_list[group.Slot] > 0 && !select_int.Contains(Act.CodeOf(group));

    static bool CanPlace(Unit unit) => unit.LineUp.Count > 0 && !unit.IsOnStage;

    void Place(Group group)
    {
        audio_controll.btn_1();
        if (!CanPlace(group) || TakeFreeStage(Act.CodeOf(group), GroupIcon) is not { } act)
            return;

        Count(act, AllFanAverage[group.Slot]);
        idol_rank_static[act.Stage] = act.Fans;
    }

    void Place(Unit unit)
    {
        audio_controll.btn_1();
        if (CanPlace(unit) && TakeFreeStage(unit.Code, unit.Icon) is { } act)
            Count(act, unit.AverageFans);
    }

    /// <summary>Null when all four are taken.</summary>
    Act? TakeFreeStage(int code, string icon)
    {
        if (Act.All.FirstOrDefault(act => act.Code == Act.Free) is not { } free)
            return null;

        select_int[free.Stage] = code;
        select_icon[free.Stage].Sprite = icon;
        select_icon[free.Stage].Active = true;
        title_group_text[free.Stage].Text = free.Title;
        ShowWhatCanBePlaced();
        return free;
    }

    static void Count(Act act, long averageFans)
    {
        select_int_idol_N[act.Stage] = act.Idols.Count;
        unit_fan_rate_save[act.Stage] = averageFans;
    }

    /// <summary>Frees all four stages. The units keep their idols.</summary>
    public void selet_reset()
    {
        audio_controll.btn_1();
        Array.Clear(select_int);
        Array.Clear(select_int_idol_N);
        foreach (var icon in select_icon)
            icon.Active = false;

        ShowWhatCanBePlaced();
    }

    public void btn_unit_select_btn()
    {
        audio_controll.btn_1();
        ShowWhatCanBePlaced();
    }

    void ShowWhatCanBePlaced()
    {
        foreach (var group in Group.All)
            OfferPlace(select_btn[group.Slot], CanPlace(group));

        foreach (var unit in Unit.All)
        {
            OfferPlace(unit_select_btn[unit.Index], CanPlace(unit));
            unit_rank[unit.Index].Active = unit.LineUp.Count > 0;
            unit_empty[unit.Index].Active = unit.LineUp.Count == 0;
        }
    }

    static void OfferPlace(Node button, bool isOffered)
    {
        Main_controll.SetButton(button, isOffered);
        button.Alpha = isOffered ? 1 : UnofferedAlpha;
    }

    // ---------------------------------------------------------------- the picker

    public void idol_select_btn_dance() => OpenPicker(Unit.Dance);

    public void idol_select_btn_VOCAL() => OpenPicker(Unit.Vocal);

    public void idol_select_btn_hiphap() => OpenPicker(Unit.HipHop);

    public void idol_select_btn_talk() => OpenPicker(Unit.Talk);

    public void idol_select_btn_game() => OpenPicker(Unit.Game);

    void OpenPicker(Unit unit)
    {
        audio_controll.btn_1();
        ClosePicker();
        unit_stage_check = unit.PickerCode;
        all_idol_n = origin_idol_n_list.Count;
        Picked.AddRange(unit.LineUp);

        idol_select_window.Active = true;
        Panels.Enter(idol_select_window, CancelPicker);
        DealCards();
        ShowPickedCount();
    }

    void DealCards()
    {
        idol_select_list.Clear(); // not when the window closes: its picture still fades
        for (var i = 0; i < all_idol_n; i++)
        {
            var cell = new Vector2(i % CardsInRow, i / CardsInRow);
            Main_controll.Open("Prefab/allcon_idol", idol_select_list.Name).At = s_firstCard + cell * s_cardStep;
        }

        var rows = (all_idol_n + CardsInRow - 1) / CardsInRow;
        sroll_h.Size = new(CardListWidth, rows * CardListRowHeight);
        sroll_h.Above<Scroll>()!.Position = Vector2.Zero;
    }

    public void ShowPickedCount() => picked_text.Text = $"{Picked.Count}/{Unit.MostMembers}";

    void CancelPicker()
    {
        audio_controll.btn_1();
        ClosePicker();
    }

    void ClosePicker()
    {
        idol_select_window.Active = false;
        ForgetPicker();
    }

    // ---------------------------------------------------------------- confirming a unit

    public void btn_setting_on()
    {
        if (UnitInPicker is { } unit)
            Confirm(unit);
    }

    void Confirm(Unit unit)
    {
        if (Picked.Count == 0)
        {
            Movement.Refuse(picked_text);
            return;
        }

        if (unit == Unit.Vocal)
            LogActs();

        unit.LineUp.Clear();
        unit.LineUp.AddRange(Picked);
        foreach (var act in Act.All.Where(act => act.Unit == unit))
            Count(act, unit.AverageFans);

        ClosePicker();
        ShowUnit(unit);
        ShowWhatCanBePlaced();
    }

    static void LogActs()
    {
        foreach (var act in Act.All)
            Log.Write(nameof(allcon_2), $"select_int[{act.Stage}] == {act.Code}");
    }

    void ShowUnit(Unit unit)
    {
        ShowOnCard(UnitFigures[unit.Index], unit.Members);
        FanRank.Of(unit.AverageFans)?.Show(unit_BG[unit.Index], unit_rank[unit.Index]);
        unit_names_text[unit.Index].Text = string.Join(", ", unit.Members.Select(idol => idol.Name));
    }
}
