using System.Numerics;

namespace Lumora;

/// <summary>Asks before something that cannot be undone. Whom it concerns stands there and speaks.</summary>
public partial class ReallyExpulsion : Component, ISpeaks, IEndsWithGroup
{
    static readonly Vector2 s_talkBesideTwo = new(-30, 270);
    static readonly Vector2 s_sighBesideTwo = new(15, 15);

    /// <summary>What can be asked.</summary>
    public enum About
    {
        Nothing = 0,

        /// <summary>Release a member of the current group.</summary>
        Member = 1,

        /// <summary>Release a trainee.</summary>
        Trainee = 2,

        /// <summary>Disband the current group.</summary>
        Disband = 3,

        /// <summary>Hand a trainee's abilities on to a member.</summary>
        Transfer = 4,

        /// <summary>Delete the agency's history.</summary>
        History = 5,

        /// <summary>Hand the picked trainees' abilities on to a member.</summary>
        TransferPicked = 6,

        /// <summary>Delete a trophy.</summary>
        Trophy = 7,

        /// <summary>Release the picked trainees.</summary>
        Picked = 8,
    }

    const string ReleaseTitleRow = "392";
    const string DisbandTitleRow = "395";
    const string TransferTitleRow = "433";
    const string HistoryTitleRow = "1380";
    const string PickedTitleRow = "1383";
    const string TrophyTitleRow = "1386";
    const string HistoryRow = "1379";
    const string TrophyRow = "1387";
    const string PickedRow = "1390";
    const string SighRow = "447";

    /// <summary>The first rows of what the person says: while asked, after a yes and after a no.</summary>
    const int PleaRows = 401;
    const int FarewellRows = 404;
    const int ReliefRows = 411;
    const int LinesOfAKind = 3;

    const float CheerSeconds = 1.5f;

    /// <summary>The number of what is asked, see <see cref="About"/>.</summary>
    public static int Expulsion_N;

    /// <summary>The id of who goes.</summary>
    public static string Selected_Idol_Number = "";

    /// <summary>The id of the member who gets the abilities.</summary>
    public static string Selected_Idol_Number_2 = "";

    public static Node? TrophyDeleteObj;

    /// <summary>1: the player wants no more questions about trophies. It is stored only with the next yes.</summary>
    public static int TrophyDeleteAsk_i;

    Node Title_t;
    Node Main_t;
    Node Thing;
    Node ThingImg;
    Node Crowd;
    Node[] Faces;
    Node More_t;
    Node Stage;

    /// <summary>The figure of who goes.</summary>
    Node _motion;

    /// <summary>The figure of the member who gets the abilities.</summary>
    Node Ability_idol;

    Node tears;
    Node Talk;
    Node Sigh;
    Node iodl_talk_text;
    Node iodl_talk_text_2;
    Node TrophyDeleteAsk_obj;
    Node Answers;
    Node NormalOK_btn;
    Node DisbandBtn;
    Node Cancle_btn_EX;
    Node btn_exit_EX;

    static About Asked => (About)Expulsion_N;
    static bool IsAboutPerson => Asked is About.Member or About.Trainee or About.Disband or About.Transfer;
    static Character? Leaver => Character.Parse(Selected_Idol_Number);
    static Character? Receiver => Character.Parse(Selected_Idol_Number_2);

    // The names in the question. A trainee has no stage name yet.
    static string Name => Leaver?.RealName ?? "";
    static string Stage_Name => Leaver?.Name ?? "";
    static string AbilityIdolName => Receiver?.Name ?? "";
    static string Group_Name => Group.Current.Name;

    bool IsAnswered => !Cancle_btn_EX.Active;

    /// <summary>Opens the question.</summary>
    public static Node Ask(About what, Character? who = null, Character? receiver = null)
    {
        Expulsion_N = (int)what;
        Selected_Idol_Number = who?.ToString() ?? "";
        Selected_Idol_Number_2 = receiver?.ToString() ?? "";
        return Main_controll.Open("Prefab/ReallyExpulsion");
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, Exit_Btn);
        After(CheerSeconds, sound);

        ShowButtons();
        ShowThing();
        ShowCrowd();
        ShowPeople();
        change_lang();
        Say(PleaRows);
    }

    public void sound() => audio_controll.yeah();

    // ---------------------------------------------------------------- what is seen

    void ShowButtons()
    {
        DisbandBtn.Active = Asked == About.Disband;
        NormalOK_btn.Active = !DisbandBtn.Active;
        btn_exit_EX.Active = false;
        TrophyDeleteAsk_obj.Active = Asked == About.Trophy;
    }

    void ShowThing()
    {
        Thing.Active = Asked is About.History or About.Trophy;
        ThingImg.Sprite = Asked == About.Trophy ? "ui/icon_award" : "ui/icon_contract";
    }

    /// <summary>The first of those who were picked, and how many more they are.</summary>
    void ShowCrowd()
    {
        var picked = Asked switch
        {
            About.Picked => manage_Trainee.SelectExpultsion_list,
            About.TransferPicked => manage_Trainee.SelectAbilityTransfer_list,
            _ => [],
        };
        var shown = picked.Count > Faces.Length ? Faces.Length - 1 : picked.Count;

        Crowd.Active = picked.Count > 0;
        foreach (var (trainee, face) in picked.Take(shown).Zip(Faces))
        {
            face.Active = true;
            PersonCard.Figure(face, trainee);
        }

        More_t.Active = picked.Count > shown;
        More_t.Text = $"+{picked.Count - shown}";
    }

    /// <summary>Who goes has taken off the special items; the member who stays wears everything.</summary>
    void ShowPeople()
    {
        Stage.Active = IsAboutPerson;
        if (IsAboutPerson && Leaver is { } leaver)
            Wardrobe.DressPlainly(_motion, leaver);

        Ability_idol.Active = Asked == About.Transfer;
        if (!Ability_idol.Active)
            return;

        if (Receiver is { } receiver)
            Wardrobe.Dress(Ability_idol, receiver);

        MakeRoomForTwo();
    }

    /// <summary>Two faces side by side, and the words over them.</summary>
    void MakeRoomForTwo()
    {
        const float fromMiddle = 400;
        const float leaverSinks = 240;
        const float receiverSinks = 210;

        _motion.At = new(-fromMiddle, _motion.Y - leaverSinks);
        Ability_idol.At = new(fromMiddle, Ability_idol.Y - receiverSinks);
        Talk.At = s_talkBesideTwo;
        Sigh.At = s_sighBesideTwo;
    }

    // ---------------------------------------------------------------- what is said

    /// <summary>An answer that has been given stays.</summary>
    void ISpeaks.change_lang()
    {
        if (!IsAnswered)
            change_lang();
    }

    void change_lang()
    {
        Title_t.Row = TitleRow();
        Main_t.Text = QuestionText();
    }

    static string TitleRow() =>
        Asked switch
        {
            About.Disband => DisbandTitleRow,
            About.Transfer or About.TransferPicked => TransferTitleRow,
            About.History => HistoryTitleRow,
            About.Trophy => TrophyTitleRow,
            About.Picked => PickedTitleRow,
            _ => ReleaseTitleRow,
        };

    static bool IsTheSpecialIdol => Leaver != null && Leaver == Roster.SpecialIdol;

    static string QuestionText()
    {
        return Asked switch
        {
            About.Member => Joins.Say("release_member", Stage_Name),
            About.Trainee => Joins.Say(IsTheSpecialIdol ? "release_special" : "release_trainee", Name),
            About.Disband => Joins.Say("disband", Group_Name),
            About.Transfer => Joins.Say("merge", Name, AbilityIdolName),
            About.TransferPicked => Joins.Say("merge_picked", AbilityIdolName),
            About.History => Texts.Get(HistoryRow),
            About.Trophy => Texts.Get(TrophyRow),
            _ => Texts.Get(PickedRow),
        };
    }

    void Say(int firstRow)
    {
        iodl_talk_text.Row = $"{firstRow + Dice.Int(0, LinesOfAKind)}";
        iodl_talk_text_2.Row = SighRow;
    }
}
