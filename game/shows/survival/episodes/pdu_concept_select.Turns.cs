namespace Lumora;

/// <summary>The 35 turns.</summary>
public partial class pdu_concept_select
{
    const float TurnSeconds = 1;
    const float FadeSeconds = 2;
    const float FullNoticeSeconds = 2;

    /// <summary>The place in the ranking of the one who chooses.</summary>
    int Turn_N;

    /// <summary>The places on the four boards, team by team.</summary>
    Node[] slots;

    Node[] Buttons,
        team_sizes;

    Node walker,
        me_obj,
        me_head,
        select_panel,
        full_obj,
        Black;

    static bool EverybodyHasChosen => Stat.Concepts.Sum(concept => SizeOf(concept)) >= Season.Seats;

    Contestant Chooser => Pdu_Rank_Info[Math.Min(Turn_N, Pdu_Rank_Info.Count - 1)];

    static bool IsFull(Stat concept) => SizeOf(concept) >= Season.MostInStyleTeam;

    static int PlaceOf(Stat concept) => concept - Stat.Cool;

    public void talk_box_9()
    {
        Caption.Hide();
        Camera.Wide();
        me_obj.Active = true;
        if (Turn_N > 0)
        {
            Turn_N--;
            ShowFigure.Dress(me_obj, Chooser);
            me_obj.Animation = "idle";
            walker.PlayState("in");
            real_me_obj.Active = !Chooser.IsEntrant;
            extra_head_check2();
        }

        Then(talk_box_10, TurnSeconds);
    }

    public void talk_box_10()
    {
        if (Chooser.IsEntrant)
        {
            my_turn_1();
            return;
        }

        concept_board();
        EndTurn();
    }

    void concept_board()
    {
        if (EverybodyHasChosen)
            return;

        var concept = DrawConcept();
        while (IsFull(concept))
            concept = DrawConcept();

        Join(concept, Chooser);
    }

    static Stat DrawConcept()
    {
        audio_controll.btn_1();
        return Stat.Concepts[ShowDraws.Between(1, Stat.Concepts.Count) - 1];
    }

    void Join(Stat concept, Contestant member)
    {
        var place = SizeOf(concept)++;
        Season.JoinStyleTeam(concept, place, member);

        var slot = slots[PlaceOf(concept) * Season.MostInStyleTeam + place];
        ShowFigure.Dress(slot, member);
        slot.Text = member.Label;
        slot.Active = true;
        Movement.ComeFrom(slot, me_obj.Screen);

        team_sizes[PlaceOf(concept)].Text = $"{SizeOf(concept)}/{Season.MostInStyleTeam}";
        me_obj.Animation = "jump";
    }

    void EndTurn() => Then(Turn_N > 0 && !EverybodyHasChosen ? talk_box_9 : FadeOut, TurnSeconds);

    // ---------------------------------------------------------------- the player's choice

    public void my_turn_1()
    {
        Halt();
        Caption.Hide();
        audio_controll.notifi();
        select_panel.Active = true;
        AllowChoice(true);
    }

    void AllowChoice(bool isAllowed)
    {
        foreach (var button in Buttons)
            button.CanTap = isAllowed;
    }

    public void btn_cool() => Choose(Stat.Cool);

    public void btn_cute() => Choose(Stat.Cute);

    public void btn_pretty() => Choose(Stat.Pretty);

    public void btn_sexy() => Choose(Stat.Sexy);

    void Choose(Stat concept)
    {
        audio_controll.btn_1();
        if (IsFull(concept))
        {
            full_obj.Active = true;
            Cancel(full_off);
            After(FullNoticeSeconds, full_off);
            return;
        }

        AllowChoice(false);
        my_concept = PlaceOf(concept) + 1;
        Join(concept, Chooser.IsEntrant ? Chooser : Entrant);
        audio_controll.yeah();
        my_turn_2();
    }

    void full_off() => full_obj.Active = false;

    void my_turn_2()
    {
        select_panel.Active = false;
        me_obj.Active = false;
        real_me_obj.Active = true;
        EndTurn();
    }

    // ---------------------------------------------------------------- on to the battle

    public void FadeOut()
    {
        Black.Active = true;
        Black.PlayState("FadeOut");
        Then(_end, FadeSeconds);
    }

    public void _end()
    {
        foreach (var concept in Stat.Concepts)
            Season.SetStyleTeamSize(concept, SizeOf(concept));

        HandOver("pdu_stage2", name: "pdu_stage2");
    }
}
