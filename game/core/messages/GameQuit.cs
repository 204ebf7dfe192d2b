namespace Lumora;

/// <summary>Asks before the game ends; an idol says goodbye.</summary>
public class GameQuit : Component
{
    const string QuitRow = "780";
    const string QuestionRow = "779";
    const string StartsOverRow = "tutorial.starts_over";
    const string NotSavedRow = "1618";

    static readonly string[] s_idolGoodbyeRows = ["774", "775", "776"];
    static readonly string[] s_plainGoodbyeRows = ["777", "778", "775"];

    Node Friend,
        Talk_t,
        Head,
        Clo,
        Leg1,
        Leg2,
        Tear,
        More,
        Content_t,
        btn_text_1,
        btn_text_2;

    /// <summary>Where another game of the house is found.</summary>
    static string Page => Language.Current == Language.Korean ? Addresses.KoreanGame : Addresses.OtherGame;

    static bool IsSaved => Store.Trouble == null;

    /// <summary>
    /// A closed game forgets the month, the concert or the tutorial that runs, and all that the disk has not taken.
    /// </summary>
    static bool WouldLose => Tutorial_controll.HasAgencyToLose || MonthRuns || concert_notifi.IsUnderWay || !IsSaved;

    /// <summary>
    /// Both are asked: the title's figures still know the week of a month that was given up, and the planner stays open
    /// beneath the report.
    /// </summary>
    static bool MonthRuns => schedule_controll.Planner is { IsRunning: true } && Week.Running != null;

    /// <summary>Who closes the window is asked once, if something would be lost. On the title nothing is.</summary>
    public static bool MayClose()
    {
        Store.Flush(); // or nobody would know yet that the disk does not take the last moments
        if (!WouldLose || Scene.Root.Find("MAIN") != null || Scene.Find("GameQuit(Clone)") != null)
            return true;

        Main_controll.AskBeforeClosing();
        return false;
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, ExitBtn, holds: true);
        More.Active = Page != "";
        if (Tutorial_controll.HasAgencyToLose)
            NameAnswers();

        Every(1, Question, first: 0);

        var idol = DrawIdol();
        Tear.Active = idol != null;
        if (idol != null)
            SetIdolImg(idol);

        var goodbyes = idol != null ? s_idolGoodbyeRows : s_plainGoodbyeRows;
        Talk_t.Row = goodbyes[Dice.Int(0, goodbyes.Length)];
    }

    /// <summary>The disk may fail, or be well again, while the player thinks.</summary>
    void Question()
    {
        if (!IsSaved)
            Content_t.Row = NotSavedRow;
        else
            Content_t.Row = Tutorial_controll.HasAgencyToLose ? StartsOverRow : QuestionRow;
    }

    void NameAnswers()
    {
        btn_text_1.Row = QuitRow;
        btn_text_2.Row = "tutorial.keep_playing";
    }

    /// <summary>Every other time it is one of the group who says goodbye, if there is one.</summary>
    static Character? DrawIdol()
    {
        var comes = Dice.Int(0, 2) == 1;
        var group = Group.Current;
        if (!comes || Tutorial_controll.Runs || group.MemberCount == 0)
            return null;

        return group.MemberAt(Dice.Int(0, group.MemberCount));
    }

    void SetIdolImg(Character idol)
    {
        // The face and what is special; the pictures of hair and clothes follow.
        Wardrobe.Dress(Friend, idol);

        var hair = idol.Worn(Catalogue.Hair);
        var hairPicture =
            hair.Picture == idol.BaseHair
                ? "Character/Trains/Train_hair/" + idol.BaseHair
                : "Character/Idols/Idol_Hair/" + hair.BoughtPicture;
        Head.Sprite = hairPicture + "_b";

        var clothes = idol.Worn(Catalogue.Clo);
        var clothesPicture =
            clothes.Picture == idol.BaseClothes
                ? "Character/Trains/Train_clo/" + idol.BaseClothes
                : "Character/Idols/Idol_Clo/" + clothes.BoughtPicture;
        Friend.Person.Face = "sad";
        Clo.Sprite = clothesPicture + "_a";
        Leg1.Sprite = clothesPicture + "_d";
        Leg2.Sprite = clothesPicture + "_d";
    }

    public void Ok_Btn()
    {
        audio_controll.btn_1();
        Device.Now.Quit();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    public void play_btn() => Device.Now.OpenWeb(Page);
}
