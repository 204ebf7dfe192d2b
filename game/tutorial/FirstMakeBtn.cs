namespace Lumora;

/// <summary>The tutorial's button for the first group.</summary>
public partial class FirstMakeBtn : Component
{
    public void Click()
    {
        audio_controll.btn_1();
        if (Node.Parent?.Name == "MANAGE(Clone)")
            return; // once is enough
        if (Tutorial_controll.TutorialObj?.Gray_panel is { } veil)
            veil.MoveTo(Main_controll.Main_Panel);
        if (Scene.Find("MANAGE(Clone)") is { } manage)
            Node.MoveTo(manage, keep: true);
        Main_controll.open_MakeGroup();
        Tutorial_controll.TutorialObj?.NextBtn();
    }
}
