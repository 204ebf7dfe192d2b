namespace Lumora;

/// <summary>
/// A card with gems: the golden bird's present, the last one of the tutorial, or once a bonus for the quests of an
/// older version.
/// </summary>
public partial class ResultCard_LuckyBox : Component
{
    const int TutorialGems = 1000;
    const int GemsForAnOldQuest = 100;
    const int ReceivedRow = 352;
    const int OldQuestsRow = 1221;

    /// <summary>Once in a hundred the bird brings so many.</summary>
    const int Jackpot = 500;

    /// <summary>A roll of a hundred below this brings many gems, all others a few.</summary>
    const int RollsForMany = 20;
    const int LeastOfFew = 50;
    const int LeastOfMany = 100;
    const int BeyondMany = 300;

    Node content_text;
    Node Text_Gem;
    Node Image_Gem;

    /// <summary>The bonus for an older version's quests has been given, or none was owed.</summary>
    public static bool AreOldQuestsPaid
    {
        get => Store.Int("FirstOnce") != 0;
        set => Store.Set("FirstOnce", value ? 1 : 0);
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, holds: true);
        audio_controll.yeah();
        if (Tutorial_controll.Runs)
            TutorialResult();
        else if (!AreOldQuestsPaid)
            QuestBalanceReward();
        else if (LuckyBox.ran == LuckyBox.GemPresent)
            SetRandomGem();
    }

    void TutorialResult() => Give(TutorialGems);

    void QuestBalanceReward()
    {
        Give(QUEST.Tq_main_reward_Times * GemsForAnOldQuest);
        content_text.Text = Joins.Tidy($"{text_controll.data[OldQuestsRow]}\n{text_controll.data[ReceivedRow]}");
        AreOldQuestsPaid = true;
    }

    void SetRandomGem() =>
        Give(
            Dice.Int(0, 100) switch
            {
                0 => Jackpot,
                < RollsForMany => Dice.Int(LeastOfMany, BeyondMany),
                _ => Dice.Int(LeastOfFew, LeastOfMany),
            }
        );

    void Give(int gems)
    {
        PlusGem = gems;
        content_text.Text = Joins.Say("received_gems", gems);
        Text_Gem.Text = $"{gems:n0}";
        Money_controll.GiveGems(gems, Image_Gem);
    }

    public void ExitBtn()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        Main_controll._Main_controll2?.SetInvenNotice();
        Node.Remove();
        if (Tutorial_controll.Runs)
            Tutorial_controll.TutorialObj?.TutorialQuitBtn();
    }
}
