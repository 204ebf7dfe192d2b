namespace Lumora;

/// <summary>
/// Asks a happy player to tell a friend: after a month with a great success, and never again once there was an answer.
/// </summary>
public class Review : Component
{
    /// <summary>This month had a great success.</summary>
    public static bool HasCause;

    /// <summary>1: asked today.</summary>
    public static int TodayReview
    {
        get => Store.Int("TodayReview");
        set => Store.Set("TodayReview", value);
    }

    public static bool WasShared
    {
        get => Store.Int("Review_i") != 0;
        private set => Store.Set("Review_i", value ? 1 : 0);
    }

    /// <summary>"Later" is an answer for good: the settings can always be asked.</summary>
    static bool WasDeclined
    {
        get => Store.Int("ReviewDeclined") != 0;
        set => Store.Set("ReviewDeclined", value ? 1 : 0);
    }

    Node[] Idols = [];

    /// <summary>
    /// The question waits for nobody: if something else has the player's attention, it does not come in this month.
    /// </summary>
    public static void AskIfCalm()
    {
        var mayAsk = HasCause && !WasShared && !WasDeclined && TodayReview == 0 && !Tutorial_controll.Runs;
        HasCause = false;
        if (mayAsk && !Event_controller.NowEvent && Panels.Top == null)
            Main_controll.Open("Prefab/Review", "Money_panel");
    }

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, holds: true);
        audio_controll.notifi();
        TodayReview = 1;
        LineUp.Show(Idols, Group.Current.Members);
    }

    public void btn_share()
    {
        audio_controll.btn_1();
        UIManager.Share();
        WasShared = true;
        Node.Remove();
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        WasDeclined = true;
        Node.Remove();
    }
}
