namespace Lumora;

/// <summary>The manager leads through the concert, one tap at a time: the act, its concept, the start.</summary>
public partial class allcon_2
{
    const string WelcomeRow = "2288";
    const string ReadyRow = "2295";
    const string LastStageOverRow = "2435";
    const string EncoreRow = "2436";
    const string GoodbyeRow = "2437";
    const string NextRow = "164";
    const string GoRow = "294";

    /// <summary>Introduces the first stage; the rows of the other three follow it.</summary>
    const int FirstIntroductionRow = 2289;
    const int ConceptRow = 2293;
    const int ConceptEndRow = 2294;
    const int ApplauseRow = 2301;

    /// <summary>The last of so many lots brings an encore.</summary>
    const int EncoreLots = 10;

    /// <summary>How strong the sign and name are on the tile of an act whose turn it is not.</summary>
    const float WaitingTileAlpha = .7f;

    static readonly Lines s_praiseRows = new(2296, Count: 5);

    /// <summary>What the next tap brings in the notice after a stage.</summary>
    enum NoticeStep
    {
        Applause,
        NextAct,
        Concept,
        Start,
    }

    NoticeStep _next;

    /// <summary>The concept that was drawn last.</summary>
    public string concep_allcon = "";

    Node manager_notifi_obj,
        notice_manager,
        manager_content_text,
        go_Text,
        manager_btn_1,
        manager_btn_2,
        manager_btn_3,
        manager_btn_4,
        manager_btn_5,
        btn_notifi_next,
        Inventory_concert;

    /// <summary>One for each stage.</summary>
    Node[] stage_img = [],
        concert_stage_img = [],
        concert_stage_text = [],
        concert_ending_text = [];

    static string ActTitle => Act.Current?.Title ?? "";

    /// <summary>Korean and Japanese name the thing first and then say what about it.</summary>
    static bool NamesFirst => Language.Current == Language.Korean || Language.Current == Language.Japanese;

    // ---------------------------------------------------------------- from the set-up to the stage

    public void nect_allcon_3()
    {
        if (select_int.Contains(Act.Free))
        {
            notification_controll.Show(Notice.SomethingMissing);
            return;
        }

        ClosePicker();
        allcon_obj_2.Active = false;
        all_con_obj_3.Active = true;
        Main_controll.Open("Prefab/black_panel2", "Money_panel");
        allconcert_3_open_setting();
        FillStadium();
    }

    public void allconcert_3_open_setting()
    {
        for (var stage = 0; stage < Act.Stages; stage++)
        {
            concert_stage_img[stage].Sprite = select_icon[stage].Sprite;
            concert_stage_text[stage].Text = title_group_text[stage].Text;
            concert_ending_text[stage].Text = title_group_text[stage].Text;
        }

        LightTile();
    }

    void LightTile()
    {
        foreach (var (stage, tile) in stage_img.Index())
        {
            tile.On = stage == stage_step - 1;
            concert_stage_img[stage].Alpha = tile.On ? 1 : WaitingTileAlpha;
            concert_stage_text[stage].Alpha = concert_stage_img[stage].Alpha;
        }
    }

    // ---------------------------------------------------------------- before the first stage

    public void manager_on()
    {
        TurnToNextStage();
        manager_notifi_obj.Active = true;
        manager_content_text.Row = WelcomeRow;
        manager_btn_5.Active = false;
        Offer(manager_btn_1);
    }

    public void next_1()
    {
        audio_controll.btn_1();
        IntroduceAct();
        Offer(manager_btn_2);
    }

    public void next_2()
    {
        audio_controll.btn_1();
        DrawConcept();
        Offer(manager_btn_3);
    }

    public void next_3()
    {
        audio_controll.btn_1();
        OfferStart();
    }

    // ---------------------------------------------------------------- after each stage

    public void next_step()
    {
        manager_notifi_obj.Active = true;
        manager_content_text.Text = s_praiseRows.Any();
        Offer(btn_notifi_next);
    }

    public void btn_next_step()
    {
        audio_controll.btn_1();
        switch (_next)
        {
            case NoticeStep.Applause:
                manager_content_text.Text = ActTitle + text_controll.data[ApplauseRow];
                _next = NoticeStep.NextAct;
                break;
            case NoticeStep.NextAct:
                TurnToNextStage();
                IntroduceAct();
                _next = NoticeStep.Concept;
                break;
            case NoticeStep.Concept when Act.Current == null:
                DrawEncore();
                break;
            case NoticeStep.Concept:
                DrawConcept();
                _next = NoticeStep.Start;
                break;
            case NoticeStep.Start when Act.Current == null:
                ancore_ending();
                _next = NoticeStep.Applause;
                break;
            default:
                OfferStart();
                _next = NoticeStep.Applause;
                break;
        }
    }

    void DrawEncore()
    {
        if (Dice.Int(0, EncoreLots) == EncoreLots - 1)
        {
            manager_content_text.Row = EncoreRow;
            _next = NoticeStep.Start;
            return;
        }

        manager_content_text.Row = GoodbyeRow;
        just_ending();
    }

    // ---------------------------------------------------------------- the steps

    void TurnToNextStage()
    {
        stage_step++;
        allcon_talkbox.talk_step = ChatPhase.BeforeStage;
        LightTile();

        // After the last stage there is nobody left to dress.
        if (Act.Current == null)
            manager_btn_5.Active = false;
    }

    void IntroduceAct()
    {
        if (Act.Current is not { } act)
        {
            manager_content_text.Row = LastStageOverRow;
            return;
        }

        var words = text_controll.data[FirstIntroductionRow + act.Stage];
        manager_content_text.Text = NamesFirst ? ActTitle + words : $"{words} {ActTitle}";
    }

    void DrawConcept()
    {
        concep_allcon = Album.NameOf(Stat.Concepts.PickOne());
        concpet_stage[stage_step - 1] = concep_allcon;

        var words = text_controll.data[ConceptRow];
        manager_content_text.Text = NamesFirst
            ? Joins.Tidy($"{words} {concep_allcon}{text_controll.data[ConceptEndRow]}")
            : $"{concep_allcon} {words}";
    }

    void OfferStart()
    {
        manager_content_text.Row = ReadyRow;
        manager_btn_5.Active = true;
        Offer(manager_btn_4);
        concept_setting();
    }

    /// <summary>The buttons that lead on lie in one place, under one label.</summary>
    void Offer(Node button)
    {
        Node[] all = [manager_btn_1, manager_btn_2, manager_btn_3, manager_btn_4, btn_notifi_next];
        foreach (var one in all)
            one.Active = one == button;

        go_Text.Row = button == manager_btn_4 ? GoRow : NextRow;
    }

    public void concept_setting()
    {
        if (Act.Current is not { Concept: { } concept } act)
            return;

        foreach (var idol in act.Idols)
            stage_con[act.Stage] = Stored.Sum(stage_con[act.Stage], idol[concept]);
    }

    public void OpenInventory()
    {
        audio_controll.btn_1();
        Inventory_concert.Active = true;
    }
}
