namespace Lumora;

/// <summary>
/// A card with gems: the last present of the tutorial, or once a bonus for the quests of an older version.
/// </summary>
public partial class ResultCard_LuckyBox : Component
{
    const int TutorialGems = 1000;
    const int GemsForAnOldQuest = 100;
    const int GemsRow = 542;
    const int OldQuestsRow = 1221;

    Node content_text,
        Text_Gem,
        Image_Gem;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, ExitBtn, true);
        audio_controll.yeah();
        if (Tutorial_controll.Runs)
            Give(TutorialGems, "");
        else if (Store.Int("FirstOnce") == 0)
        {
            Give(Store.Int("Tq_main_reward_Times", 1) * GemsForAnOldQuest, text_controll.data[OldQuestsRow] + "\n");
            Store.Set("FirstOnce", 1);
        }
    }

    void Give(int gems, string why)
    {
        content_text.Text = why + Joins.Say("received", Joins.Count(gems, GemsRow));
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
