/*
 * Fills one game with very long names and huge numbers, then walks through its screens looking for
 * labels that overflow. The play inside the test sets the stored values and enters the game. Then
 * each entry of steps goes on from the screen the previous one left, so their order matters. On
 * every stop the eight languages are spoken in turn, and IsSeen picks the labels worth measuring.
 * Overflows are gathered and reported together at the end, while a step that cannot be played
 * fails at once.
 */
namespace Lumora.Tests;

/// <summary>The fullest game, with the longest names and the largest numbers, in every language.</summary>
public class WordsTest : GameTest
{
    /// <summary>
    /// Walks from the node up to the root, because a label under a hidden, fully transparent or
    /// covered parent is itself unseen, whatever its own values are.
    /// </summary>
    static bool IsSeen(Node n)
    {
        for (var p = n; p != null; p = p.Parent!)
            if (!p.Active || p.Alpha <= 0 || p.Covered)
                return false;
        return true;
    }

    [Fact]
    public void All_words_fit_in_all_languages()
    {
        // Eighteen digits. Both this and the nineteen digits of living_text stay below the largest
        // long, 9,223,372,036,854,775,807.
        const string most = "900000000000000000";
        Assert.Empty(
            Play.Follow(
                $$"""
                use {{Plays.File("foundation/00-full.play")}}
                set living_text "7999999999999999999"
                set GroupName_0 "Wonderful Wednesdays"
                set FanClubName_0 "Wonderful Wednesdays"
                set Me_Idol_stagename20 "Wonderful Wednesday"
                set Char_N_20_fan "{{most}}"
                set Char_N_0_fan "{{most}}"
                set Char_N_20_cool "{{most}}"
                set Char_N_20_sing "99999999999"
                set Char_N_0_dance "99999999999"
                set all_RS_0 "{{most}}"
                set MyPostionN_20 7
                set CenterN_0 "20"
                set MyCharacerN0_20 12
                set MyCharacerN1_20 34
                set BEST_Rank_20 "12/35"
                set KingOfMask20 1234
                start
                enter
                """
            )
        );
        // A set, so the same fault on several like nodes is listed once, and sorted, so the list
        // reads the same on each run.
        var wrong = new SortedSet<string>();
        foreach (
            var steps in new[]
            {
                "wait 0.1",
                "tap \"setting_btn\"",
                "tap \"news\"",
                "call notice_controll.btn_learn_more",
                "back\nback\ntap \"credits\"",
                "back\ntap \"new_game\"",
                "back\nback\ntap \"bbtn_money\"",
                "tap \"bbtn_gam\"",
                "tap \"bbtn_pinkgam\"",
                "back\ntap \"casting_btn\"",
                "tap \"HelpBtn\"",
                "back\ntap \"Info_btn\"",
                "back\ntap \"SS_btn\"",
                "back\nback\ntap \"manage_btn\"",
                "tap \"PositionBtn\"",
                "back\ntap \"CharacterBtn\"",
                "back\ntap \"ExpulsionBtn\"",
                "call ReallyExpulsion.no_btn\nwait 3.5\ntap \"btn_LightStick\"",
                "back\ntap \"btn_Trainee\"",
                "tap \"TraineeBox/0/0\"",
                "back\ntap \"btn_company\"",
                "tap \"btn_group\"",
                "tap \"btn_manager\"",
                "back\nback",
            }
        )
        {
            Assert.Empty(Play.Follow(steps + "\nwait 0.1"));
            for (var language = 1; language <= 8; language++)
            {
                // A new language can change the texts on the open screen, so a short wait comes
                // before anything is measured.
                setting_controll.Speak($"{language}");
                Wait(.05);
                foreach (var n in Scene.Root.Family())
                    if (n.IsLabel && IsSeen(n) && n.Overflows)
                        wrong.Add($"{steps.Replace('\n', ' ')}, language {language}: {n.Proto?.Place} {n.Text}");
            }
            // The loop ends in language 8. Going back to 2 lets each later step start in the same
            // language.
            setting_controll.Speak("2");
            Wait(.05);
        }
        Assert.Empty(wrong);
        NoErrors();
    }
}
