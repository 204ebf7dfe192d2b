namespace Lumora;

/// <summary>Somebody is being looked for: a scene that fits the method, and the seconds that are left. Nothing leads out of it.</summary>
public partial class casting_ing_controll : Component
{
    /// <summary>They are looked for in the street.</summary>
    public static bool street_N;

    /// <summary>How many people were looked for in local and in world auditions.</summary>
    public static int audition_1,
        audition_2;

    /// <summary>The last seconds, in which something begins to shine.</summary>
    const int Tension = 3;

    Node casting_text,
        casting_ing_text,
        audition_text,
        trainee_head,
        trainee_head_1,
        ring,
        mystery;
    Node[] scenes;
    public int Timer_i;
    double _end;
    int _length,
        _dots;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, null);
        text_controll.CustomProcess();
        audio_controll.Increase_bell_1();
        var method = casting_controll.casting_N;
        street_N = method == 2;
        (audition_1, audition_2) = (Store.Int("audition_1"), Store.Int("audition_2"));
        for (var i = 0; i < scenes.Length; i++)
            scenes[i].Active =
                i
                == (
                    method switch
                    {
                        2 => 1,
                        3 or 4 => 2,
                        _ => 0,
                    }
                );
        if (scenes[0].Active)
        {
            inside_casting();
            inside_casting_1();
            Every(3, inside_casting);
            Every(3, inside_casting_1);
        }
        audition_text.Row = (44 + Math.Clamp(method, 1, 5)).ToString();
        change_lang_KOR();
        _length = Timer_i =
            casting_controll.Seconds + (casting_controll._10continu == 1 && Store.Int("BUFF_SPEED") == 1 ? 1 : 0);
        _end = Scene.Time + _length;
        After(_length, End);
        SetText();
        Every(1, SetText);
    }

    protected override void EveryFrame() => ring.Fill = (float)(_end - Scene.Time) / _length;

    /// <summary>One second less. Towards the end the bell rings higher and higher.</summary>
    void SetText()
    {
        casting_text.Text = $"{text_controll.data[2]} [{Timer_i}]";
        ring.Text = Timer_i.ToString();
        if (Timer_i == Tension)
            mystery.Active = true;
        if (Timer_i is 3 or 6 && Timer_i < _length)
        {
            audio_controll.Effect_Sound.Pitch = 1.4f - Timer_i / 15f;
            audio_controll.Increase_bell_1();
        }
        if (--Timer_i <= 0)
        {
            Timer_i = 0;
            Cancel(SetText);
        }
    }

    /// <summary>"Looking for talent", then one, two and three dots.</summary>
    void change_lang_KOR()
    {
        casting_ing_text.Text = text_controll.data[366] + new string('.', _dots);
        After(_dots == 3 ? .8f : .4f, change_lang_KOR);
        _dots = _dots % 3 + 1;
    }

    void inside_casting() => trainee_head.Sprite = RandomHead.Any().Picture("_b");

    void inside_casting_1() => trainee_head_1.Sprite = RandomHead.Any().Picture("_b");

    void End()
    {
        if (Tutorial_controll.Runs)
        {
            Main_controll.Open("Prefab/TUTORIAL/Tuto_ResultCard_trainee");
            Tutorial_controll.TutorialObj?.NextBtn();
        }
        else
        {
            if (MainPlayerprefs.BCD_age[gacha_controll.Result_Numbers_i] == 15)
                date_controll.NewTopicOnce(7);
            if (gacha_controll.HowManySame > 2)
                date_controll.NewTopicOnce(25);
        }
        Node.Alpha = 0;
        Node.Remove(); // whoever was found is seen already: nothing fades over them
    }

    protected override void Removed()
    {
        audio_controll.Effect_Sound.Clip = null;
        audio_controll.Effect_Sound.Pitch = 1;
    }
}
