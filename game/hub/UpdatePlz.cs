namespace Lumora;

/// <summary>Asks the player to get the new version.</summary>
public partial class UpdatePlz : Component
{
    protected override void FirstFrame()
    {
        setting_controll.lang_int = Store.Text("lang_int");
        if (setting_controll.lang_int is "5" or "6") { Node.Remove(); return; }
        text_controll.CustomProcess_2(); Panels.Enter(Node, btn_exit);
    }

    public void UpdateBtn() => Device.Now.OpenWeb(Addresses.Store);
    public void btn_exit() { audio_controll.btn_1(); Node.Remove(); }
}
