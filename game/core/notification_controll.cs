namespace Lumora;

/// <summary>The message box. notification_controll.Show(1) tells that there is not enough money.</summary>
public partial class notification_controll : Component
{
    /// <summary>The message that the next box shows.</summary>
    public static int notifi_N;

    /// <summary>Several boxes may be open, so each keeps its own number.</summary>
    readonly int _number = notifi_N;

    Node? notifi_T;

    /// <summary>Opens a box with this message.</summary>
    public static Node Show(int message, string parent = "Main_panel") { notifi_N = message; return Main_controll.Open("Prefab/NOTIFICATION", parent); }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, notifi_exit);
        if (notifi_T != null && _number is 1 or 2) notifi_T!.Row = (99 + _number).ToString();
        After(3, notifi_exit);
    }

    public void notifi_exit()
    {
        audio_controll.btn_1();
        if (notifi_N == _number) notifi_N = 0;
        Node.Remove();
    }
}
