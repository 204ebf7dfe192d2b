namespace Lumora;

/// <summary>
/// The food brand Morvel makes the group its model, or renews the contract, and pays a few gems. The six months are
/// only talked of.
/// </summary>
public partial class morvel_contect : ToldScene<morvel_contect>
{
    const int DownPayment = 50;
    const float IntroSeconds = 23;

    /// <summary>The numbers are stored.</summary>
    enum Contract
    {
        Unheard = 0,
        Offered = 1,
        Signed = 2,
    }

    enum Screen
    {
        Intro,
        Talk,
        Renewal,
        Signing,
    }

    /// <summary>The manager watches television, the phone rings, and the news sinks in.</summary>
    static readonly Script<morvel_contect> s_intro = new([
        Line(0, seconds: 2.5f, Mood.Laughing),
        Line(1, seconds: 5, new("wink", "still/present")),
        Line(2, seconds: 2, Mood.Surprised),
        Line(3, seconds: 2.5f, Mood.Holding("calm")),
        Line(4, seconds: 3.5f, Mood.Holding("closed")),
        Line(5, seconds: 1.5f, Mood.Holding("calm")),
        Line(6, seconds: 2, Mood.Holding("happy")),
        Line(7, seconds: 4, Mood.Holding("surprised")),
    ]);

    const int RingingLine = 2;

    Node[] screen_morvel = [],
        intro_text = [],
        btn_next = [],
        managers = [];
    Node contract_text,
        notice_2,
        noti2_btn_0,
        noti2_btn_1,
        receiver;

    /// <summary>Each showing pays once.</summary>
    bool _isPaid;

    public static int morvel_intro_check
    {
        get => Store.Int("morvel_intro_check");
        set => Store.Set("morvel_intro_check", value);
    }

    static Contract State
    {
        get => (Contract)morvel_intro_check;
        set => morvel_intro_check = (int)value;
    }

    /// <summary>The agency is under contract, which never runs out.</summary>
    public static bool IsSigned => State == Contract.Signed;

    protected override Script<morvel_contect> Script => s_intro;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit);
        foreach (var manager in managers)
            manager.Person.Who = "manager/" + manage_controll.manager_N;

        ShowButton(0);
        if (State == Contract.Unheard)
        {
            Show(Screen.Intro);
            After(IntroSeconds, second_21);
            Tell();
            return;
        }

        Log.Write(nameof(morvel_contect), $"morvel_intro_check == {morvel_intro_check}");
        if (IsSigned)
            notifi2_first();
        else
            second_21();
    }

    void Show(Screen screen)
    {
        foreach (var (place, each) in screen_morvel.Index())
            each.Active = place == (int)screen;
    }

    // ---------------------------------------------------------------- the phone call

    static Beat<morvel_contect> Line(int number, float seconds, Mood mood) =>
        new(number, scene => scene.Say(number, mood)) { Seconds = seconds };

    void Say(int line, Mood mood)
    {
        foreach (var (number, words) in intro_text.Index())
            words.Parent!.Active = number == line;

        mood.Show(managers[0]);
        receiver.Active = line > RingingLine;
        if (line == RingingLine)
            audio_controll.door_bell();
    }

    public void btn_skip()
    {
        audio_controll.btn_1();
        if (State == Contract.Unheard)
            State = Contract.Offered;

        second_21();
    }

    // ---------------------------------------------------------------- the talk

    /// <summary>The intro is over, however far it has come.</summary>
    public void second_21()
    {
        CancelAll();
        Show(Screen.Talk);
        contract_text.Row = "events.sponsor_greeting";
    }

    void ShowButton(int shown)
    {
        foreach (var (place, button) in btn_next.Index())
            button.Active = place == shown;
    }

    /// <summary>Their compliment goes by the group's rank.</summary>
    public void btn_0()
    {
        audio_controll.btn_1();
        ShowButton(1);
        var rank = Grade.Letter(Stored.ParseRounded(Group.Current[GroupKeys.ShownAverageFans]), Grade.P);
        if (rank >= 0)
            contract_text.Text = AboutGroup("events.sponsor_rank_" + Grade.Letters[rank].ToLowerInvariant());
    }

    static string AboutGroup(string text) => string.Format(Texts.Get(text), Group.Current.Name);

    public void btn_1()
    {
        audio_controll.btn_1();
        ShowButton(2);
        contract_text.Row = "events.sponsor_payment";
    }

    public void btn_2() => Sign();

    // ---------------------------------------------------------------- the renewal

    public void notifi2_first()
    {
        Show(Screen.Renewal);
        noti2_btn_0.Active = true;
        noti2_btn_1.Active = false;
        notice_2.Row = "events.sponsor_renewal";
    }

    public void notifi2_btn_0()
    {
        audio_controll.btn_1();
        noti2_btn_0.Active = false;
        noti2_btn_1.Active = true;
        notice_2.Row = "events.sponsor_payment_again";
    }

    public void notifi2_btn_1() => Sign();

    void Sign()
    {
        if (_isPaid)
            return;

        _isPaid = true;
        State = Contract.Signed;
        Money_controll.GiveGems(DownPayment, Node);
        audio_controll.cha_ching();
        contrat_img();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
