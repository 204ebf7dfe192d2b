using System.Numerics;

namespace Lumora;

/// <summary>The fourteen picks: the steps team_select_1 to team_select_14.</summary>
public partial class pdu_get_team
{
    const int Picks = 14;
    const float PickSeconds = 2;
    const float WalkSeconds = .55f;
    const float ArrowX = -757;
    const float ArrowY = 479;

    /// <summary>Where a leader's first and second pick stand, each in a row of its own.</summary>
    static readonly float[] s_pickedY = [203, 403];
    static readonly Vector2 s_hostAtTheEnd = new(-16, -549);
    static readonly int[] s_thanksRows = [319, 318, 1088, 1553, 1566, 1958, 1952, 1998];

    /// <summary>The column of the leader who picks, from 1.</summary>
    public int turn_int;

    /// <summary>The number of the pick, 1 to 14.</summary>
    public int real_turn;

    Node[] o_trainee_btn = [],
        pick_rows = [],
        lane = [];
    Node arrow,
        host,
        select_panel;

    /// <summary>Covers the buttons while it is not the player's turn.</summary>
    Node de_panel;

    /// <summary>The place of the player's trainee, from 1; 0 without her.</summary>
    public int my_turn => Pdu_Rank_Info.FindIndex(contestant => contestant.IsEntrant) + 1;

    List<Contestant> PickingTeam => Teams[turn_int - 1];

    protected override void Created()
    {
        base.Created();
        foreach (var (other, button) in o_trainee_btn.Index())
            button.Tapped = () => PickByPlayer(other);
    }

    public Action? Step(string name) =>
        name.Split('_') switch
        {
            ["team", "select", var text] when int.TryParse(text, out var pick) && pick is >= 1 and <= Picks => () =>
                TakeTurn(pick),
            ["select", "trainee", "array", var text] when int.TryParse(text, out var other) && other < Picks => () =>
                PickByPlayer(other),
            _ => null,
        };

    void TakeTurn(int pick)
    {
        if (pick > Picks)
        {
            team_select_15();
            return;
        }

        if (pick == 1)
            Caption.Hide();

        real_turn = pick;
        turn_int = (pick - 1) % TeamCount + 1;
        ShowWhoseTurn();
        if (my_turn == turn_int)
            WaitForPlayer();
        else
            PickByChance();
    }

    /// <summary>The host comes once the place is free on which the last of the others has stood.</summary>
    void EndPicking()
    {
        arrow.Active = false;
        host.Active = true;
        host.At = s_hostAtTheEnd;
    }

    void ShowWhoseTurn()
    {
        var isMine = my_turn == turn_int;
        Camera.Wide();
        de_panel.Active = !isMine;
        select_panel.Active = isMine;
        arrow.Active = true;
        Movement.Glide(arrow, new(ArrowX + ColumnWidth * (turn_int - 1), ArrowY));
        foreach (var (column, each) in lane.Index())
            each.On = column == turn_int - 1;
    }

    void WaitForPlayer()
    {
        Halt();
        audio_controll.notifi();
    }

    void PickByChance()
    {
        if (o_trainee_btn.Any(button => button.Active))
        {
            var other = Dice.Int(0, Picks);
            while (!o_trainee_btn[other].Active)
                other = Dice.Int(0, Picks);

            Pick(other);
            audio_controll.btn_2();
        }

        EnableButtons(true);
        GoOnAfter(real_turn == Picks ? LineSeconds : PickSeconds);
    }

    void PickByPlayer(int other)
    {
        if (!select_panel.Active || !o_trainee_btn[other].Active)
            return;

        selected_N = other;
        select_panel.Active = false;
        audio_controll.btn_1();
        var picked = Pick(other);
        EnableButtons(false);

        Camera.CutTo(o_trainee_obj[other], TeamZoom);
        Caption.Say(Voice.Of(picked), s_thanksRows.PickOne());
        After(LineSeconds, thank_you_Invoke);
        GoOnAfter(LineSeconds);
    }

    public void thank_you_Invoke() => Caption.Hide();

    void GoOnAfter(float seconds)
    {
        if (real_turn == Picks)
            EndPicking();

        Then(() => TakeTurn(real_turn + 1), seconds);
    }

    void EnableButtons(bool on)
    {
        foreach (var button in o_trainee_btn)
            button.CanTap = on;
    }

    /// <summary>One of the others joins the picking leader, and goes up into that column.</summary>
    Contestant Pick(int other)
    {
        var picked = Pdu_Rank_Info[TeamCount + other];
        var round = Math.Min(PickingTeam.Count, s_pickedY.Length) - 1;
        PickingTeam.Add(picked);
        o_trainee_btn[other].Active = false;
        o_trainee_name[other].Text = "";
        panel_rank_text[TeamCount + other].Active = false;

        var figure = o_trainee_obj[other];
        var leader = tc_trainee_obj[turn_int - 1];
        figure.MoveTo(pick_rows[round], keep: true);
        Movement.Glide(figure, new(leader.X, s_pickedY[round]), WalkSeconds);
        figure.Animation = "wave";
        figure.Person.Face = "happy";
        leader.Animation = "clap";
        if (picked.IsEntrant)
        {
            FilmEntrant();
            audio_controll.yeah();
        }

        return picked;
    }
}
