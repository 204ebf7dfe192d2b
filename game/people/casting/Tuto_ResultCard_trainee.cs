using System.Numerics;

namespace Lumora;

/// <summary>
/// Shows six who were cast at once, and the six with whom a game begins. The cards turn over one after the other.
/// </summary>
public partial class Tuto_ResultCard_trainee : Component, ISpeaks
{
    const string WelcomeRow = "369";

    const float SecondsUntilFirstCard = .5f,
        PlainCardSeconds = .2f,
        RareCardSeconds = 1.2f,
        SecondsUntilFanfare = .95f;

    static readonly Vector2 s_arrowAt = new(778, 326);

    /// <summary>1: this one was here already.</summary>
    public static int[] New_I = new int[casting_controll.Six];

    Node content_text;
    Node[] Slots,
        Dolls,
        Name_t,
        Rank_t,
        Rank_img,
        New_Obj;

    readonly bool[] _isRare = new bool[casting_controll.Six];
    int _turned;

    public static void Open() => Main_controll.Open("Prefab/TUTORIAL/Tuto_ResultCard_trainee");

    protected override void FirstFrame()
    {
        Panels.Enter(Node, null, holds: true);
        audio_controll.yeah();
        text_controll.CustomProcess();

        content_text.Row = WelcomeRow;
        change_lang();
        if (Tutorial_controll.Runs)
            SetExitBtn();

        After(SecondsUntilFirstCard, Turn);
    }

    public void change_lang()
    {
        for (var place = 0; place < casting_controll.Six; place++)
            SetIdol(place);
    }

    void SetIdol(int place)
    {
        var who = new Character(gacha_controll.TutoTrainee[place]);
        if (Tutorial_controll.Runs)
            ShowAsOnFirstDay(place, who);
        else
            ShowAsToday(place, who);
    }

    void ShowAsOnFirstDay(int place, Character who)
    {
        Wardrobe.Undress(Dolls[place], who);
        Name_t[place].Text = MainPlayerprefs.Profile(who.Id, ProfileText.Name);
        New_Obj[place].Active = true;
        ShowGrade(place, Grade.Least(gacha_controll.TutoIdolRank[place]));
    }

    void ShowAsToday(int place, Character who)
    {
        Wardrobe.Dress(Dolls[place], who);
        Name_t[place].Text = who.Name;
        New_Obj[place].Active = New_I[place] != 1;
        ShowGrade(place, who.RoundedFans);
    }

    void ShowGrade(int place, long fans)
    {
        _isRare[place] = Grade.Letter(fans) >= Grade.S;
        Grade.Rank(Rank_t[place], fans);
        Grade.Back(Rank_img[place], Math.Max(0, fans));
    }

    /// <summary>The next card. The better it is, the longer it keeps the secret.</summary>
    void Turn()
    {
        var isRare = _isRare[_turned];
        Slots[_turned].PlayState(isRare ? "rare" : "plain");
        if (isRare)
            After(SecondsUntilFanfare, audio_controll.fanfare);

        _turned++;
        if (_turned < casting_controll.Six)
            After(isRare ? RareCardSeconds : PlainCardSeconds, Turn);
    }

    /// <summary>The arrow shows the way on.</summary>
    static void SetExitBtn()
    {
        if (TUTORIAL.TutorialArrow is not { } arrow)
            return;

        arrow.Active = true;
        arrow.At = s_arrowAt;
    }

    public void Exit_Btn()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        if (Tutorial_controll.Runs && Tutorial_controll.TutorialObj is { } tutorial)
            LeaveCasting(tutorial);

        Node.Remove();
    }

    /// <summary>The tutorial goes on outside the casting panel, and takes its veil along.</summary>
    static void LeaveCasting(TUTORIAL tutorial)
    {
        tutorial.NextBtn();
        Scene.Find("CASTING(Clone)")?.Remove();
        if (Scene.Find("TUTORIAL(Clone)") is { } panel)
            tutorial.Gray_panel?.MoveTo(panel, index: 0);
    }
}
