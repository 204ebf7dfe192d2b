namespace Lumora;

/// <summary>The tutorial's button for the first group.</summary>
public class FirstMakeBtn : Component
{
    const string ManagePanel = "MANAGE(Clone)";

    /// <summary>Its tap moves it directly under the panel.</summary>
    bool WasTapped => Node.Parent?.Name == ManagePanel;

    public void Click()
    {
        audio_controll.btn_1();
        if (WasTapped)
            return;

        Tutorial_controll.TutorialObj?.Gray_panel?.MoveTo(Main_controll.Main_Panel);
        if (Scene.Find(ManagePanel) is { } manage)
            Node.MoveTo(manage, keep: true);

        Main_controll.open_MakeGroup();
        Tutorial_controll.Advance();
    }
}
