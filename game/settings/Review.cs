namespace Lumora;

/// <summary>Asks a happy player to tell a friend, once a day at most and never again once it was done.</summary>
public class Review : Component
{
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

    Node[] Idols = [];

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
        Node.Remove();
    }
}
