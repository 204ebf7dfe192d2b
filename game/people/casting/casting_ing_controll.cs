namespace Lumora;

/// <summary>
/// Somebody is being looked for: a scene that fits the method, and the seconds that are left. Nothing leads out of it.
/// </summary>
public partial class casting_ing_controll : Component
{
    const int CountdownRow = 2,
        LookingRow = 366;

    /// <summary>Somebody found again so often gives the idea for an album topic.</summary>
    const int FindsForTwins = 3;

    /// <summary>The last seconds, in which something begins to shine.</summary>
    const int TenseSeconds = 3;

    /// <summary>The bell's pitch would be this with no second left, and is lower for each one that is.</summary>
    const float HighestPitch = 1.4f,
        PitchPerSecond = 1 / 15f;

    const float HeadSeconds = 3;
    const float DotSeconds = .4f;

    /// <summary>How many people were looked for in domestic auditions.</summary>
    public static int audition_1
    {
        get => Store.Int("audition_1");
        set => Store.Set("audition_1", value);
    }

    /// <summary>How many people were looked for in overseas auditions.</summary>
    public static int audition_2
    {
        get => Store.Int("audition_2");
        set => Store.Set("audition_2", value);
    }

    Node casting_text,
        casting_ing_text,
        audition_text,
        trainee_head,
        trainee_head_1,
        hall,
        ring,
        mystery;
    Node[] scenes;

    /// <summary>The seconds that are left.</summary>
    public int Timer_i;

    int _seconds;
    double _endsAt;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, null);
        text_controll.CustomProcess();
        audio_controll.Increase_bell_1();

        var method = CastingMethod.Paid.FirstOrDefault(paid => paid.Number == casting_controll.casting_N);
        ShowScene(method ?? CastingMethod.Internet);
        ShowDots("", then: plus_dot_1);
        BeginCountdown();
    }

    protected override void EveryFrame() => ring.Fill = (float)(_endsAt - Scene.Time) / _seconds;

    void ShowScene(CastingMethod method)
    {
        street_N = method.Where == CastingMethod.Place.Street;
        audition_text.Row = $"{method.TitleRow}";
        hall.Sprite = method.Hall;
        for (var i = 0; i < scenes.Length; i++)
            scenes[i].Active = i == (int)method.Where;

        if (method.Where != CastingMethod.Place.Desk)
            return;

        inside_casting();
        inside_casting_1();
        Every(HeadSeconds, inside_casting);
        Every(HeadSeconds, inside_casting_1);
    }

    void inside_casting() => trainee_head.Sprite = RandomHead.Any().Picture("_b");

    void inside_casting_1() => trainee_head_1.Sprite = RandomHead.Any().Picture("_b");

    // ---------------------------------------------------------------- "Looking for talent..."

    void plus_dot_1() => ShowDots(".", then: plus_dot_2);

    void plus_dot_2() => ShowDots("..", then: plus_dot_3);

    void plus_dot_3() => ShowDots("...", then: change_lang_KOR);

    /// <summary>The three dots stand twice as long.</summary>
    void change_lang_KOR() => After(DotSeconds, plus_dot_1);

    void ShowDots(string dots, Action then)
    {
        casting_ing_text.Text = text_controll.data[LookingRow] + dots;
        After(DotSeconds, then);
    }

    // ---------------------------------------------------------------- the wait

    void BeginCountdown()
    {
        _seconds = casting_controll.Seconds;
        if (casting_controll.CastsSix && casting_controll.IsBoosted)
            _seconds++; // the result is there a second before the scene ends

        Timer_i = _seconds;
        _endsAt = Scene.Time + _seconds;
        After(_seconds, End);
        SetText();
        Every(1, SetText);
    }

    /// <summary>One second less. Towards the end the bell rings higher and higher.</summary>
    void SetText()
    {
        casting_text.Text = $"{text_controll.data[CountdownRow]} [{Timer_i}]";
        ring.Text = Timer_i.ToString();
        if (Timer_i == TenseSeconds)
            mystery.Active = true;

        var bellIsDue = Timer_i is TenseSeconds or 2 * TenseSeconds;
        if (bellIsDue && Timer_i < _seconds)
        {
            audio_controll.Effect_Sound.Pitch = HighestPitch - Timer_i * PitchPerSecond;
            audio_controll.Increase_bell_1();
        }

        Timer_i = Math.Max(0, Timer_i - 1);
        if (Timer_i == 0)
            Cancel(SetText);
    }

    void End()
    {
        if (Tutorial_controll.Runs)
        {
            Tuto_ResultCard_trainee.Open();
            Tutorial_controll.Advance();
        }
        else
        {
            FindTopics();
        }

        // Whoever was found is seen already: nothing fades over them.
        Node.Alpha = 0;
        Node.Remove();
    }

    static void FindTopics()
    {
        if (gacha_controll.Found.BaseAge == Character.YoungestAge)
            NewTopic.Find(Topic.YoungHearts);

        if (gacha_controll.HowManySame >= FindsForTwins)
            NewTopic.Find(Topic.Twins);
    }

    protected override void Removed()
    {
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.Effect_Sound.Pitch = 1;
    }
}
