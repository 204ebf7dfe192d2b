using System.Numerics;

namespace Lumora;

/// <summary>
/// The seven best of the 21 become leaders, and in two rounds each picks a team of three from the others.
/// </summary>
public partial class pdu_get_team : Episode, IHasSteps
{
    public const int TeamCount = 7;

    const int WelcomeRow = 2062;
    const int NextStageRow = 2063;
    const int LeadersRow = 2064;
    const int ChooseWiselyRow = 2065;
    const int BeginRow = 2070;
    const int AllSetRow = 2071;

    const float FirstLineAfter = 3;
    const float CutSeconds = 4;
    const float FadeSeconds = 3;
    const float TeamZoom = 2;

    /// <summary>Who stands further in front of somebody than this leaves the face free.</summary>
    const float StepForward = 60;

    const float FirstColumnX = -750;
    const float ColumnWidth = 245;

    /// <summary>The leaders' row, then the two rows of the others.</summary>
    static readonly float[] s_rowsY = [-48, -679, -1069];

    static readonly DiceRange s_murmurRows = new(493, 498);

    /// <summary>
    /// Each with its leader first, then its two picks. The dress room and the stage add their points.
    /// </summary>
    public static readonly List<Contestant>[] Teams =
    [
        .. Enumerable.Range(0, TeamCount).Select(_ => new List<Contestant>()),
    ];

    /// <summary>The team of the player's trainee, from 0.</summary>
    public static int MyTeamN;

    /// <summary>The 21 by their places.</summary>
    public List<Contestant> Pdu_Rank_Info = [];

    /// <summary>The leaders.</summary>
    Node[] tc_trainee_obj = [],
        tc_trainee_name = [];

    /// <summary>The others, from place 8 on.</summary>
    Node[] o_trainee_obj = [],
        o_trainee_name = [];

    Node[] clo = [],
        panel_rank_text = [],
        talk_box2_text = [];

    /// <summary>The set of the host's welcome, and that of the picking.</summary>
    Node Panel,
        lanes;
    Node welcoming_host,
        panel_2,
        talk_box_2;

    public static List<Contestant> MyTeam => Teams[MyTeamN];

    /// <summary>By places.</summary>
    Node[] Figures => [.. tc_trainee_obj, .. o_trainee_obj];
    Node[] NameTags => [.. tc_trainee_name, .. o_trainee_name];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        audio_controll.shop_song();

        Pdu_Rank_Info = Season.Ranking(Figures.Length).ConvertAll(contestant => contestant with { Points = null });
        foreach (var (team, leader) in Teams.Zip(Pdu_Rank_Info))
        {
            team.Clear();
            team.Add(leader);
        }

        ShowContestants();
        Then(talk_box_1, FirstLineAfter);
    }

    void ShowContestants()
    {
        foreach (var (place, contestant) in Pdu_Rank_Info.Index())
        {
            ShowFigure.Dress(Figures[place], contestant);
            clo[place].Sprite = Season.Art("pdu_20_1_");
            NameTags[place].Text = contestant.Label;
            NameTags[place].On = contestant.IsEntrant;
            panel_rank_text[place].Text = Joins.Place(place + 1);
        }

        foreach (
            var leg in Figures.SelectMany(figure => figure.Children).Where(layer => layer.Name is "Leg1" or "Leg2")
        )
            leg.Sprite = "broadcasting/pdu_21";

        ShowFigure.DrawBackToFront(Figures);
        ShowEntrantsFace();
    }

    /// <summary>Nobody who stands next to the player's trainee hides her from the camera.</summary>
    void ShowEntrantsFace()
    {
        if (my_turn == 0)
            return;

        var entrant = Figures[my_turn - 1];
        entrant.ToFront();
        ShowFigure.DrawBackToFront(Figures.Where(figure => figure.Y < entrant.Y - StepForward));
    }

    // ---------------------------------------------------------------- the host's welcome

    public void talk_box_1()
    {
        Camera.CutTo(welcoming_host);
        Say(Voice.Host, WelcomeRow, talk_box_2_);
    }

    public void talk_box_2_()
    {
        FilmEntrant();
        Say(Voice.Host, NextStageRow, talk_box_3);
    }

    void FilmEntrant()
    {
        if (my_turn > 0)
            Camera.CutTo(Figures[my_turn - 1], TeamZoom);
    }

    public void talk_box_3()
    {
        Camera.Wide();
        talk_box_2.Active = true;
        foreach (var bubble in talk_box2_text)
            bubble.Text = text_controll.data[s_murmurRows.Roll()];

        SetFaces("surprised");
        audio_controll.woop();
        Say(Voice.Host, LeadersRow, talk_box_4);
    }

    public void talk_box_4() => Say(Voice.Host, ChooseWiselyRow, talk_box_5);

    public void talk_box_5()
    {
        Caption.Hide();
        panel_2.Active = true;
        Then(talk_box_6, CutSeconds);
    }

    public void talk_box_6()
    {
        panel_2.Active = false;
        Panel.Active = false;
        talk_box_2.Active = false;
        LineUp();
        Camera.Wide();
        Say(Voice.Host, BeginRow, () => TakeTurn(1));
    }

    void LineUp()
    {
        foreach (var (place, figure) in Figures.Index())
        {
            var (row, column) = Math.DivRem(place, TeamCount);
            figure.At = new Vector2(FirstColumnX + ColumnWidth * column, s_rowsY[row]);
        }

        foreach (var shown in NameTags.Concat(panel_rank_text).Concat(o_trainee_btn).Concat([lanes, arrow, de_panel]))
            shown.Active = true;

        SetFaces(null);
        ShowFigure.DrawBackToFront(Figures);
    }

    void SetFaces(string? face)
    {
        foreach (var figure in Figures)
            figure.Person.Face = face;
    }

    // ---------------------------------------------------------------- the end

    public void team_select_15()
    {
        FilmEntrant();
        Say(Voice.Host, AllSetRow, team_select_16);
    }

    public void team_select_16()
    {
        var mine = Array.FindLastIndex(Teams, team => team.Exists(member => member.IsEntrant));
        if (mine >= 0)
        {
            MyTeamN = mine;
            Season.MyTeam = MyTeam;
        }

        panel_2.Active = true;
        Caption.Hide();
        Then(GotoDressRoom, FadeSeconds);
    }

    public void GotoDressRoom() => HandOver(nameof(pdu_dressroom), name: nameof(pdu_dressroom));
}
