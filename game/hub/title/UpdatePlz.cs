namespace Lumora;

/// <summary>Asks the player to get the new version, and tells how.</summary>
public class UpdatePlz : Component
{
    /// <summary>The two explanations of how to update; only the second applies here.</summary>
    Node iphone,
        and;

    protected override void FirstFrame()
    {
        if (Language.Chosen.IsChinese)
        {
            Node.Remove();
            return;
        }

        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit);
        iphone.Active = false;
        and.Active = true;
    }

    public void UpdateBtn()
    {
        audio_controll.btn_1();
        Device.Now.OpenWeb(Addresses.Store);
    }

    public void btn_tiw()
    {
        audio_controll.btn_1();
        Device.Now.OpenWeb(Addresses.Post);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
