namespace Lumora;

/// <summary>
/// The title song's stage: everybody stands in the order of the vote, the center in front. It ends the month.
/// </summary>
public partial class pdu_stage : Episode
{
    const int CenterBonus = 50_000;
    const int TitleDance = 12;

    const float BonusSeconds = 1;
    const float FirstLineSeconds = 3;
    const float ExitSeconds = 13;
    const float FlowerSeconds = 15;

    const int CenterRow = 474,
        VoteOverRow = 2024,
        WelcomeCenterRow = 2025;

    /// <summary>The result of the vote, the center first.</summary>
    public static readonly List<Contestant> HigherRanking = [];

    /// <summary>The entrant's place in it, from 0.</summary>
    int myRan;

    Node[] figures;

    Node stage_obj,
        host,
        panel_1,
        panle_2,
        exit_panel,
        flower_1,
        flower_2,
        center_name,
        points,
        BonusPoint_obj,
        BonusPoint_effect,
        bonus_point_text,
        Bonus_info_t,
        Bonus50000T;

    bool EntrantIsCenter => myRan == 0;

    protected override void FirstFrame()
    {
        audio_controll.title_sound();
        bonus_point_text.Text = $"{Season.Points:n0}";
        Bonus_info_t.Text = $"{text_controll.data[CenterRow]}BONUS +{CenterBonus:n0}";

        SetPduRankOrder();
        After(ExitSeconds, panel_on);
        After(FlowerSeconds, flower_on);
        Then(_1, FirstLineSeconds);
    }

    void SetPduRankOrder()
    {
        myRan = HigherRanking.FindIndex(contestant => contestant.IsEntrant);
        Season.KeepRanking(HigherRanking);
        if (HigherRanking is [{ IsEntrant: false } center, ..])
            Season.OtherCenter = center.Seat;

        if (EntrantIsCenter)
        {
            BonusPoint_obj.Animation = "Animation/show_points";
            BonusPoint_effect.Active = true;
            After(BonusSeconds, Set_Center_Bounus);
        }

        SetImage();
    }

    void SetImage()
    {
        center_name.Text = HigherRanking.FirstOrDefault()?.ShownName ?? "";
        foreach (var (figure, contestant) in figures.Zip(HigherRanking))
            ShowFigure.Dress(figure, contestant, ShowFigure.StageUniform);
    }

    void Set_Center_Bounus()
    {
        Season.AddPoints(CenterBonus);
        bonus_point_text.Text = $"{Season.Points:n0}";
    }

    // ---------------------------------------------------------------- the host, then the stage

    public void _1() => Say(Voice.Host, VoteOverRow, then: _2);

    public void _2()
    {
        Camera.CutTo(host);
        Say(Voice.Host, WelcomeCenterRow, then: _3);
    }

    public void _3()
    {
        Caption.Hide();
        panle_2.Active = true;
        Next(_4);
    }

    /// <summary>The center is seen alone for a moment.</summary>
    public void _4()
    {
        panle_2.Active = false;
        host.Active = false;
        stage_obj.Active = true;
        points.Active = true;
        center_name.Active = true;
        Bonus50000T.Active = EntrantIsCenter;

        figures[0].Animation = "wave";
        figures[0].Person.Face = "laugh";
        Camera.CutTo(figures[0]);
        audio_controll.fanfare();
    }

    void panel_on()
    {
        panel_1.Active = false;
        exit_panel.Active = true;
    }

    void flower_on()
    {
        (Season.HasBoysLook ? flower_2 : flower_1).Active = true;
        Camera.Wide();
        audio_controll.yeah();

        figures[0].Person.Face = null;
        foreach (var figure in figures)
            figure.Animation = ShowDraws.Move(TitleDance);
    }

    public void _Exit()
    {
        audio_controll.btn_1();
        CloseMonth(Season.StyleMonth);
    }
}
