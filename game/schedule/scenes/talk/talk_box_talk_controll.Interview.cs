namespace Lumora;

/// <summary>The shows where one bubble asks and the next one answers.</summary>
public partial class talk_box_talk_controll
{
    const string Host = "MC";

    static readonly string[] s_studioHosts =
    [
        Garments.Hair("fh_co_7"),
        Garments.Hair("fh_ct_16"),
        Garments.Hair("fh_co_21"),
        Garments.Hair("fh_p_14"),
    ];

    static readonly string[] s_outdoorHosts =
    [
        "Character/Teachers/teachers_hair/comp_th_4",
        "Character/Teachers/teachers_hair/vera_th_4",
        "Character/Teachers/teachers_hair/comp_th_6",
        "Character/Teachers/teachers_hair/vera_th_8",
    ];

    /// <summary>The question that waits for its answer; 0: the next bubble asks.</summary>
    public static int visible_talk_N;

    public string name_2 = "";

    /// <summary>"m" or "f": the member whom this bubble has drawn to go by.</summary>
    public string gender = "";

    internal void Interview()
    {
        if (visible_talk_N == Question.None)
        {
            pre_visible_radio();
            return;
        }

        RandomIdol();
        RandomIdol_2();
        pre_visible_radio_2();
    }

    /// <summary>Somebody asks.</summary>
    public void pre_visible_radio() => PerformanceScene.Running?.Talk.Ask?.Invoke(this);

    internal void ListenersAsk() => Ask("DJ_3", Texts.Get("scenes.dj"), DrawListenersQuestion());

    internal void HostAsks() => Ask(s_studioHosts.PickOne()!, Host, Question.OnTelevision.PickOne());

    internal void OutdoorHostAsks() => Ask(s_outdoorHosts.PickOne()!, Host, Question.OnTelevision.PickOne());

    internal void FanAsks()
    {
        var question = DrawListenersQuestion();
        DrawMemberGender();
        Ask(FanLook.For(gender).Head, Row(FanName), question);
    }

    int DrawListenersQuestion() => (NumofIdols == 1 ? Question.ForOne : Question.ForSeveral).PickOne();

    void DrawMemberGender()
    {
        Main_controll.SelectedN = Dice.Int(0, NumofIdols);
        Main_controll.CheckmemberGender();
        gender = Main_controll.memberGender;
    }

    void Ask(string head, string name, int number)
    {
        visible_talk_N = number;
        if (Question.Of(number) is { } question)
            Say(head, name, Row(question.Row));
        else
            talk_box_head.Sprite = head;
    }

    /// <summary>Draws until it is another member than the speaker; who is alone names herself.</summary>
    public void RandomIdol_2()
    {
        var members = Group.Current.Members;
        var hasColleagues = members.Any(member => member != _speaker);
        var other = _speaker;
        while (hasColleagues && other == _speaker)
            other = members.PickOne();

        TalkingIdol_Number_2 = other?.ToString() ?? "";
        name_2 = other?.Name ?? SpeakerName;
    }

    /// <summary>The speaker answers.</summary>
    public void pre_visible_radio_2()
    {
        if (Question.Of(visible_talk_N) is { } question)
            MemberSays(question.DrawAnswer(name_2));

        visible_talk_N = Question.None;
    }
}
