/*
 * Carries out the player's answer to the question that Ask opened. A yes enters through OK_Btn, or
 * through DisbandOK_Btn, which takes the gems first; the words are swapped, then Asked picks the
 * method that does the deed. A no goes through no_btn. Close takes the dialog away, reached
 * through Exit_Btn, the tutorial's own endings or GroupEnds, and resets the static fields that
 * tell what was asked and who goes.
 */
using System.Numerics;

namespace Lumora;

/// <summary>What follows a yes or a no.</summary>
public partial class ReallyExpulsion
{
    /// <summary>In gems.</summary>
    const int DisbandPrice = 1000;

    const string AgreedRow = "407";
    const string DeclinedRow = "410";
    const string TransferredRow = "439";

    /// <summary>How long the person's reaction is seen.</summary>
    const float ReactionSeconds = 3;
    const float TransferSeconds = 5;
    const float ConfettiSeconds = 1;

    const float AnswerLetters = 84;
    static readonly Vector2 s_answerSize = new(1260, 500);
    static readonly Vector2 s_sparkleAt = new(-531, -103);
    static readonly Vector2 s_arrowAtFirstTrainee = new(-634, 566);

    static Node? Manage => Scene.Find("MANAGE(Clone)");
    static Trainee_window? Profile => Scene.Find<Trainee_window>("Trainee_window(Clone)");

    // ---------------------------------------------------------------- yes

    /// <summary>Disbanding a group costs gems.</summary>
    public void DisbandOK_Btn()
    {
        if (!DisbandBtn.Active)
            return;

        // Exactly 1000 gems are enough; with 999 nothing is paid and the question stays
        // unanswered.
        if (Money_controll.alone < DisbandPrice)
        {
            notification_controll.Show(Notice.NotEnoughGems);
            return;
        }

        // OK_Btn hides DisbandBtn, so a second tap stops at the check above and does not pay
        // again.
        new Price(Currency.Gems, DisbandPrice).Pay();
        OK_Btn();
        audio_controll.cha_ching();
    }

    public void OK_Btn()
    {
        // The dialog stays for seconds after a yes, and a second one would do the deed twice.
        if (IsAnswered)
            return;

        audio_controll.btn_1();
        ShowAnswer(AgreedRow);
        Say(FarewellRows);
        // Lets the player leave before the timer. TransferPicked sets no timer, so there it is the
        // way out.
        btn_exit_EX.Active = true;

        // The deed comes after ShowAnswer because a transfer replaces row 407 with 439; the other
        // way round, 407 would win.
        Action? deed = Asked switch
        {
            About.Member => ReleaseMember,
            About.Trainee => ReleaseTrainee,
            About.Disband => Disband,
            About.Transfer => Transfer,
            About.History => DeleteHistory,
            About.TransferPicked => TransferPicked,
            About.Trophy => DeleteTrophy,
            About.Picked => ReleasePicked,
            _ => null,
        };
        deed?.Invoke();
    }

    void ReleaseMember()
    {
        After(ReactionSeconds, Exit_Btn);
        Manage?.Get<manage_Group>()?.Expulsion();
    }

    void ReleaseTrainee()
    {
        // The ending is chosen now, before LeadOn moves the tutorial on. Exit_Btn does not close
        // while the tutorial runs, so the tutorial needs an ending that calls Close itself.
        After(ReactionSeconds, Tutorial_controll.Runs ? Tuto_TraineeExpulsion : Exit_Btn);
        Profile?.Expulsion();
        LeadOn();
    }

    void Disband()
    {
        After(ReactionSeconds, Exit_Btn);
        Manage?.Get<manage_company>()?.Expulsion();
    }

    void Transfer()
    {
        // The confetti comes after 1 second and the end after 5, which leaves 4 seconds to see it.
        // In the tutorial a transfer calls Advance twice, in LeadOn and in Tuto_PlusAbility; a
        // release calls it once.
        After(TransferSeconds, Tutorial_controll.Runs ? Tuto_PlusAbility : Exit_Btn);
        After(ConfettiSeconds, confetti);
        Profile?.PlusAbility();
        Transferred();
        LeadOn();
        Smile();
    }

    /// <summary>The dialog stays until the player closes it.</summary>
    void TransferPicked()
    {
        Manage?.Get<manage_Trainee>()?.SelectExpulsion_go();
        Transferred();
        Log.Write(nameof(ReallyExpulsion), "ABILITY TRANSFER");
    }

    /// <summary>The members' abilities count for the month's offers, which are dealt anew.</summary>
    void Transferred()
    {
        Group.Current.ForgetOffer();
        Main_t.Row = TransferredRow;
    }

    void DeleteHistory()
    {
        Manage?.Get<manage_company>()?.DestoryHistory();
        Exit_Btn();
    }

    void DeleteTrophy()
    {
        TrophyDeleteObj?.Get<Trophy>()?.DeleteThisTrophy();
        // Written with either choice: 1 gives true, 0 gives false and the questions go on.
        TrophyRecord.GoesUnasked = TrophyDeleteAsk_i == 1;
        Exit_Btn();
    }

    void ReleasePicked()
    {
        Manage?.Get<manage_Trainee>()?.SelectExpulsionGO();
        Exit_Btn();
    }

    /// <summary>Trophies are deleted without a question from the next confirmation on.</summary>
    public void TrophyDelte_i_btn()
    {
        audio_controll.btn_1();
        TrophyDeleteAsk_i = 1;
        TrophyDeleteAsk_obj.On = true;
    }

    // ---------------------------------------------------------------- the reaction

    /// <summary>The words take the room of the buttons.</summary>
    void ShowAnswer(string row)
    {
        // Hiding Cancle_btn_EX is what turns IsAnswered true. That blocks further answers and
        // keeps ISpeaks.change_lang from putting the question back over the answer.
        foreach (var button in new[] { NormalOK_btn, DisbandBtn, Cancle_btn_EX, Answers })
            button.Active = false;

        Main_t.Row = row;
        Main_t.Size = s_answerSize;
        Main_t.LetterSize = AnswerLetters;
    }

    void Smile()
    {
        tears.Active = false;
        _motion.Animation = "Animation/for_ani_folder";
    }

    public void confetti()
    {
        Templates.Place("Prefab/Confetti/Confetti", Node);
        Templates.Place("Prefab/effect_2", Node).At = s_sparkleAt;
    }

    // ---------------------------------------------------------------- no, and the end

    public void no_btn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || IsAnswered)
            return;

        // With nobody on the stage there is no relief to show, so history, trophies and picked
        // trainees close at once.
        if (!IsAboutPerson)
        {
            Exit_Btn();
            return;
        }

        ShowAnswer(DeclinedRow);
        Smile();
        Say(ReliefRows);
        After(ReactionSeconds, Exit_Btn);
    }

    public void Exit_Btn()
    {
        // A timer may come after the player has closed the dialog by hand. Without this check the
        // click would sound again, and Close would wipe what a newly opened question has set.
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            Close();
    }

    /// <summary>
    /// Unlike Exit_Btn this makes no click and closes even while the tutorial runs.
    /// </summary>
    void IEndsWithGroup.GroupEnds() => Close();

    void Close()
    {
        // Selected_Idol_Number_2 keeps its value here; Ask sets all three anew.
        Expulsion_N = (int)About.Nothing;
        Selected_Idol_Number = "";
        Node.Remove();
    }

    // ---------------------------------------------------------------- in the tutorial

    static void LeadOn()
    {
        Tutorial_controll.ShowArrow(false);
        Tutorial_controll.Advance();
    }

    public void Tuto_TraineeExpulsion()
    {
        Tutorial_controll.ShowArrow(true);
        Tutorial_controll.PointAt(s_arrowAtFirstTrainee);
        Tutorial_controll.PutVeilAway();
        Close();
    }

    public void Tuto_PlusAbility()
    {
        Tutorial_controll.Advance();
        Tuto_TraineeExpulsion();
    }
}
