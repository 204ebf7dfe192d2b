namespace Lumora;

/// <summary>
/// Plans an album in four steps: what it is and who makes it, who coaches them, who writes it, and what they wear.
/// </summary>
public partial class Producing_controll
{
    /// <summary>What the panel is called among the open ones while the back key takes a step back.</summary>
    const string UndoName = "PRODUCING_Undo";

    const int IdeaStep = 1;
    const int CoachesStep = 2;
    const int WritersStep = 3;
    const int DressingStep = 4;

    Node panel_step1,
        panel_step2,
        panel_step3,
        panel_step4,
        btn_step1_next,
        btn_step2_next,
        btn_step3_next,
        btn_step4_next,
        btn_undo;

    Node[] step_mark,
        btn_concept,
        concept_check;

    /// <summary>The staff cards of the second, and of the third step, have been dealt.</summary>
    bool TeacherSelect_b_1,
        TeacherSelect_b_2;

    ProducingIdol_controll Members => Node.Get<ProducingIdol_controll>()!;

    protected override void FirstFrame() => Start();

    /// <summary>Back to the first step with all that has been chosen, and on to where the restart code says.</summary>
    public void Start()
    {
        audio_controll.pdu_song();
        abilty_sco_Controll();
        DashEmptyGrades();
        SaleBudget_b = false;
        Start2();
    }

    public void Start2()
    {
        ShowStep(IdeaStep);
        ShowConcept();

        if (produ_notifi_controll.reopen == produ_notifi_controll.AtCoaches)
        {
            produ_notifi_controll.reopen = 0;
            btn_next1_1_controll();
        }

        if (produ_notifi_controll.reopen == produ_notifi_controll.AtDressing)
            btn_next3_controll();
    }

    /// <summary>Until one is chosen all four invite a tap.</summary>
    void ShowConcept()
    {
        foreach (var (concept, button) in Stat.Concepts.Zip(btn_concept))
        {
            var isChosen = Album.Concept == Album.NameOf(concept);
            button.On = isChosen || Album.Concept == "";
            button.Find("tick")!.Active = isChosen;
        }
    }

    public void StartAgain()
    {
        Node.Get<producing_text>()!.Start_1();
        Start();
    }

    void ShowStep(int step)
    {
        step_int = step;
        Node[] pages = [panel_step1, panel_step2, panel_step3, panel_step4];
        Node[] buttons = [btn_step1_next, btn_step2_next, btn_step3_next, btn_step4_next];
        foreach (var (place, page) in pages.Index())
        {
            page.Active = place + 1 == step;
            buttons[place].Active = page.Active;
            step_mark[place].On = place < step;
        }

        foreach (var mark in concept_check)
            mark.Active = false;

        LayHeadAndFoot(inWardrobe: step == DressingStep);
        var isFirst = step == IdeaStep;
        btn_undo.Active = !isFirst;
        Panels.Enter(Node, isFirst ? btn_exit : btn_undo_controll, holds: true, isFirst ? null : UndoName);
    }

    // ---------------------------------------------------------------- the first step

    public void open_title()
    {
        Main_controll.open_producing_title();
        AlbumGuide.TitleOpened();
    }

    public void open_topic()
    {
        Main_controll.open_producing_topic();
        AlbumGuide.TopicsOpened();
    }

    public void btn_concept_COOL() => Choose(Stat.Cool);

    public void btn_concept_CUTE() => Choose(Stat.Cute);

    public void btn_concept_PRETTY() => Choose(Stat.Pretty);

    public void btn_concept_SEXY() => Choose(Stat.Sexy);

    void Choose(Stat concept)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && concept != Stat.Cool)
            return;

        Album.Concept = Album.NameOf(concept);
        StartAgain();
        AlbumGuide.ConceptChosen();
    }

    /// <summary>The album has its title, its topic and its concept.</summary>
    public static bool HasIdea =>
        album_title_controll.title_N != 0 && topic_pick_controll.TopicSelected && Album.Concept != "";

    public void btn_next1_controll()
    {
        audio_controll.btn_1();
        AlbumGuide.TakeHighlightsAway();
        if (!HasIdea || ProducingIdol_controll.NumofProduce < 1)
        {
            notification_controll.Show(Notice.SomethingMissing);
            return;
        }

        pro_buff = Album.RepeatsLast ? TopicFit.Flop : TopicFit.Of(Album.Topic).DrawBonus(Album.Concept);
        if (pro_buff == 0)
        {
            btn_next1_1_controll();
            return;
        }

        Main_controll.PRODU_NOTIFI();
        AlbumGuide.NoticeOpened();
    }

    // ---------------------------------------------------------------- the staff

    public void btn_next1_1_controll()
    {
        audio_controll.btn_1();
        ShowStep(CoachesStep);
        if (TeacherSelect_b_1)
            return;

        TeacherSelect_b_1 = true;
        Members.DealStaff(Craft.Vocal);
        Members.DealStaff(Craft.Dance);
    }

    public void btn_next2_controll()
    {
        audio_controll.btn_1();
        if (RefusesStaff(Craft.Vocal, Craft.Dance))
            return;

        Tutorial_controll.Advance();
        AlbumGuide.TakeHighlightsAway();
        ShowStep(WritersStep);
        if (TeacherSelect_b_2)
            return;

        TeacherSelect_b_2 = true;
        Members.DealStaff(Craft.Lyrics);
        Members.DealStaff(Craft.Composing);
    }

    public void btn_next3_controll()
    {
        audio_controll.btn_1();
        var isConfirmed = produ_notifi_controll.reopen == produ_notifi_controll.AtDressing;
        produ_notifi_controll.reopen = 0;
        ShowStep(WritersStep);
        if (RefusesStaff(Craft.Lyrics, Craft.Composing))
            return;

        if (isConfirmed)
        {
            ShowStep(DressingStep);
            return;
        }

        step_int = DressingStep;
        Main_controll.open_sub_concept_select();
        AlbumGuide.ConfirmationOpened();
    }

    /// <summary>Tells the player when the staff is too dear, or one of these crafts has nobody.</summary>
    static bool RefusesStaff(params Craft[] crafts)
    {
        if (!Tutorial_controll.Runs && IsTooDear)
        {
            notification_controll.Show(Notice.NotEnoughMoney);
            return true;
        }

        if (crafts.All(craft => Crew.Of(craft).Count > 0))
            return false;

        notification_controll.Show(Notice.SomethingMissing);
        return true;
    }

    // ---------------------------------------------------------------- the last step

    /// <summary>Marks the two concepts that count for this album.</summary>
    public void concept_check_controll()
    {
        foreach (var (place, concept) in Stat.Concepts.Index())
        {
            var name = Album.NameOf(concept);
            concept_check[place].Active = name == Album.Concept || name == Album.SubConcept;
        }
    }

    public void btn_next4_controll()
    {
        if (!Tutorial_controll.Allows(GuideStep.ProduceAlbum))
            return;

        Tutorial_controll.Advance();
        Realbtn_next4_controll();
    }

    /// <summary>The studio goes to work. Nothing is paid yet: the budget comes out of the sales.</summary>
    public void Realbtn_next4_controll()
    {
        audio_controll.btn_1();
        audio_controll.main_song();
        SavePlan(Members.Picked);
        Group.Current[GroupKeys.LastAlbumTitle] = Album.Title;

        Album.State = AlbumState.InProduction;
        Main_controll.Producing_Sec = Main_controll.ProductionSeconds;
        Main_controll._Main_controll2?.SetProducingNow();
        Node.Remove();
    }

    // ---------------------------------------------------------------- back and out

    public void btn_undo_controll()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || step_int == IdeaStep)
            return;

        ShowStep(step_int - 1);
        Members.Redraw();
        if (step_int == IdeaStep)
            pro_buff = 0;
    }

    /// <summary>The album is given up.</summary>
    public void btn_exit()
    {
        audio_controll.btn_1();
        audio_controll.main_song();
        if (Tutorial_controll.Runs)
            return;

        ForgetPlan();
        ProducingIdol_controll.OpenProduce = false;
        Node.Remove();
    }

    void IEndsWithGroup.GroupEnds() => btn_exit();

    public void InstantHelp()
    {
        HELP.Help_N = HELP.ForAlbum;
        Main_controll.Open("Prefab/HELP", "Money_panel");
    }
}
