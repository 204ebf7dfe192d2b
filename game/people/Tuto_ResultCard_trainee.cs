namespace Lumora;

/// <summary>Shows six who were cast at once, and the six with whom a game begins. The cards turn over one after the other.</summary>
public partial class Tuto_ResultCard_trainee : Component, ISpeaks
{
    /// <summary>1: this one was here already.</summary>
    public static int[] New_I = new int[6];

    Node content_text;
    Node[] Slots,
        Dolls,
        Name_t,
        Rank_t,
        Rank_img,
        New_Obj;

    /// <summary>What the six of them wear.</summary>
    public Node[] Head,
        Clo,
        Leg1,
        Leg2,
        SpHair,
        SpClo;
    readonly int[] _letters = new int[6];
    int _turned;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, null, true);
        audio_controll.yeah();
        text_controll.CustomProcess();
        content_text.Row = "369";
        change_lang();
        if (Tutorial_controll.Runs)
            SetExitBtn();
        After(.5f, Turn);
    }

    public void change_lang()
    {
        for (var i = 0; i < 6; i++)
            SetIdol(i);
    }

    /// <summary>The first six are seen as on the first day; all others as they are now.</summary>
    void SetIdol(int i)
    {
        var id = gacha_controll.TutoTrainee[i];
        var fans = Tutorial_controll.Runs ? Grade.Least(gacha_controll.TutoIdolRank[i]) : Stats.Fans(id.ToString());
        if (Tutorial_controll.Runs)
            Wardrobe.Undress(Dolls[i], id);
        else
            Wardrobe.Dress(Dolls[i], id);
        Name_t[i].Text = Tutorial_controll.Runs
            ? MainPlayerprefs.Profile(id, ProfileText.Name)
            : StageName.Of(id.ToString());
        New_Obj[i].Active = Tutorial_controll.Runs || New_I[i] != 1;
        _letters[i] = Grade.Letter(fans, "P");
        Grade.Rank(Rank_t[i], fans);
        Grade.Back(Rank_img[i], Math.Max(0, fans));
    }

    /// <summary>The next card. The better it is, the longer it keeps the secret.</summary>
    void Turn()
    {
        var rare = _letters[_turned] >= 5;
        Slots[_turned].PlayState(rare ? "rare" : "plain");
        if (rare)
            After(.95f, audio_controll.fanfare);
        if (++_turned < 6)
            After(rare ? 1.2f : .2f, Turn);
    }

    /// <summary>The arrow shows the way on.</summary>
    static void SetExitBtn()
    {
        if (TUTORIAL.TutorialArrow is { } arrow)
        {
            arrow.Active = true;
            arrow.At = new(778, 326);
        }
    }

    public void Exit_Btn()
    {
        if (Node.Removed)
            return;
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && Tutorial_controll.TutorialObj is { } tutorial)
        {
            tutorial.NextBtn();
            Scene.Find("CASTING(Clone)")?.Remove();
            if (Scene.Find("TUTORIAL(Clone)") is { } panel)
                tutorial.Gray_panel?.MoveTo(panel, index: 0);
        }
        Node.Remove();
    }
}
