namespace Lumora;

/// <summary>
/// Lets speech bubbles follow each other over a stage, and gives the manager the last word of a week.
/// </summary>
public partial class talk_box_controll : Component
{
    const float BubblePeriod = 3.4f;
    const float CheckPeriod = .5f;

    static readonly WeekOutcome[] s_outcomes = [WeekOutcome.Great, WeekOutcome.Success, WeekOutcome.Failure];

    /// <summary>The outcome that the manager talks about; 0: none.</summary>
    public static int result_talk_N;

    /// <summary>The outcome whose banner is up; 0: none.</summary>
    static int Announced => Array.Find(s_outcomes, outcome => Scene.ShowsAny(outcome.Banner + "(Clone)"))?.Number ?? 0;

    /// <summary>Bubbles until a banner comes.</summary>
    public void start_2()
    {
        start_3();
        Every(CheckPeriod, check_reprefab, first: 0);
    }

    /// <summary>Bubbles without a word from the manager.</summary>
    public void start_3()
    {
        CancelAll();
        Every(BubblePeriod, re_prefab, first: 0);
    }

    /// <summary>No more bubbles.</summary>
    public void start_4() => Cancel(re_prefab);

    public void re_prefab()
    {
        if (Announced == 0)
            Templates.Place("schedule/prefab/talk_box_text", Node);
    }

    /// <summary>While a banner is up the manager has the word, again and again.</summary>
    public void check_reprefab()
    {
        if (Scene.ShowsAny("CONCERT(Clone)", "pre_award(Clone)"))
        {
            Cancel(check_reprefab);
            return;
        }

        if (Announced == 0 || Scene.Find(talk_box_talk_controll.ResultBubble) != null)
            return;

        result_talk_N = Announced;
        Node.Clear();
        Templates.Place("schedule/prefab/talk_box_text_2", Node);
        start_4();
    }
}
