namespace Lumora;

/// <summary>Guides a new player step by step: says what to do, shows where, and can be left at any moment.</summary>
public partial class TUTORIAL : Component
{
    /// <summary>The question whether to leave has other words once the casting is over.</summary>
    const string LeaveEarlyRow = "1370";
    const string LeaveRow = "1286";

    /// <summary>So often it looks what the player has done.</summary>
    const float LookSeconds = .1f;

    /// <summary>The current step, 0 to <see cref="GuideStep.Last"/>.</summary>
    public static int Tuto_Step_N;

    /// <summary>What points at the next button.</summary>
    public static Node? TutorialArrow;

    /// <summary>The template of that pointer.</summary>
    public static string TutorialArrow_r = "";

    /// <summary>The guide with the words.</summary>
    public static Node? TUTO_OBJ;

    /// <summary>Dims what the step does not need. Panels put it beneath the window that stays bright.</summary>
    public Node? Gray_panel;

    Node Dark;
    Node Guide;
    Node Speaker;
    Node Line;
    Node Next_btn;
    Node Skip_btn;
    Node company_name;

    /// <summary>The manager's question whether to leave, while it is open.</summary>
    Node? _question;

    /// <summary>What single steps show besides the words, each named "step_" and the number.</summary>
    Node[] Page = [];
    Node[] language = [];

    /// <summary>The player's own idols, who see the guide off.</summary>
    Node[] Idols = [];

    protected override void Created()
    {
        Tutorial_controll.TutorialObj = this;
        Dark.View = new Spotlight(Styles.Colour("tutorial-veil"), () => Light);
    }

    protected override void FirstFrame()
    {
        InstantBlueArrow();
        SetPrafab();
    }

    protected override void Removed()
    {
        if (Tutorial_controll.TutorialObj == this)
            Tutorial_controll.TutorialObj = null;
    }

    // ---------------------------------------------------------------- steps

    /// <summary>On to the next step.</summary>
    public void NextBtn()
    {
        audio_controll.btn_1();
        Tuto_Step_N++;
        SetPrafab();
    }

    /// <summary>Shows the current step, or the next one that has something to do.</summary>
    public void SetPrafab()
    {
        _step = Step.From(Tuto_Step_N);
        Tuto_Step_N = _step.Number;
        _step.Prepare?.Invoke();
        BeginStep();
        GoOnInTime();
        LookFromNowOn();

        if (_step.Number == GuideStep.Last)
        {
            LastPresent();
            return;
        }

        ShowLine();
        ShowPage();
    }

    /// <summary>The next look comes at once, since a tap that leads on often closes a panel after it.</summary>
    void LookFromNowOn()
    {
        Cancel(Look);
        Every(LookSeconds, Look, 0);
    }

    /// <summary>A step without a tap goes on by itself.</summary>
    void GoOnInTime()
    {
        Cancel(GoOn);
        if (_step.Seconds > 0)
            After(_step.Seconds, GoOn);
    }

    /// <summary>The game may have turned to another step meanwhile.</summary>
    void GoOn()
    {
        if (Tuto_Step_N == _step.Number)
            NextBtn();
    }

    void ShowLine()
    {
        Line.Row = _step.Row;
        Line.On = _step.WaitsForNext;
        Next_btn.Active = _step.WaitsForNext;
        TUTO_OBJ!.Active = Line.Text != "";
        TUTO_OBJ.At = new(0, GuideHeight.Usual);

        Cancel(FallSilent);
        if (_step.WordsFor > 0)
            After(_step.WordsFor, FallSilent);
    }

    void FallSilent() => TUTO_OBJ!.Active = false;

    void ShowPage()
    {
        foreach (var page in Page)
            page.Active = page.Name == "step_" + Tuto_Step_N;

        if (company_name.Shown)
            company_name.Get<Entry>()!.Focus();

        ShowLanguage();
        if (Idols.Any(figure => figure.Parent!.Active))
            LineUp.Show(Idols, Group.First.Members);
    }

    /// <summary>A new pointer; whoever asks for it says where it stands.</summary>
    public static void InstantBlueArrow()
    {
        TutorialArrow_r = "Prefab/TUTORIAL/Tuto_arrow";
        TutorialArrow = Templates.Place(TutorialArrow_r, "Money_panel");
    }

    // ---------------------------------------------------------------- the beginning: language and name

    /// <summary>The name of a language's button ends with its code.</summary>
    void Speak()
    {
        setting_controll.Speak(Touch.Last!.Name[^1..]);
        ShowLanguage();
    }

    void ShowLanguage()
    {
        foreach (var choice in language)
            choice.On = choice.Name == "language_" + setting_controll.lang_int;
    }

    /// <summary>Founds the agency.</summary>
    public void MakeCompanyName_Btn()
    {
        audio_controll.btn_1();
        var name = company_name.Text;
        if (Names.IsMissing(company_name) || Names.Refuses(name))
            return;

        Founding.Found(name);
        NextBtn();
        if (Scene.Find("bbtn_money") is { } purse)
            Movement.Fly("icon_14", Guide, purse);
    }

    // ---------------------------------------------------------------- the end

    /// <summary>The row that asks whether to leave.</summary>
    public static string LeaveQuestion => Tuto_Step_N <= GuideStep.SixTrainees ? LeaveEarlyRow : LeaveRow;

    /// <summary>The manager asks whether to leave the tutorial.</summary>
    public void notifi()
    {
        audio_controll.btn_1();
        GotoLiving.gift_int = (int)sche_notifi_controll.Matter.LeaveTutorial;
        _question = Main_controll.Open("Prefab/SCHE_NOTIFI", "Money_panel");
    }

    /// <summary>A present for who has come so far. Closing it ends the tutorial.</summary>
    public void LastPresent()
    {
        TUTO_OBJ!.Active = false;
        Main_controll.LastPresent();
    }

    /// <summary>Ends the tutorial. What it would still have founded is there, and all it opened is closed.</summary>
    public void TutorialQuitBtn()
    {
        var isEnding = Tutorial_controll.TutorialObj != this;
        if (isEnding)
            return;

        Scene.Get<shop_controll>()?.RealExit();
        foreach (var open in Panels.All.ToArray())
        {
            if (open.Node.Above<IOutlastsTutorial>() is not { IsUnderWay: true })
                open.Node.Remove();
        }

        foreach (var arrow in Scene.FindAll("Tuto_arrow(Clone)").ToArray())
            arrow.Remove();

        CancelAll();
        RestoreCloseButtons();
        Node.Active = false;
        Tutorial_controll.TutorialObj = null;
        Founding.Complete(End);
    }

    void End()
    {
        Tuto_Step_N = GuideStep.Last;
        Tutorial_controll.Tutorial_N = Tutorial_controll.Finished;
        Gray_panel?.Remove();
        Node.Remove();

        setIdolsinOffice.OnView?.Refill();
        Main_controll.ResumeAlbumSale();
        Main_controll.open_notice();
    }
}
