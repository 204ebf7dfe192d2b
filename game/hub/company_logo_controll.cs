namespace Lumora;

/// <summary>The maker's sign: the first thing to see. The title follows.</summary>
public partial class company_logo_controll : Component
{
    Node? BG,
        main;

    protected override void Created() => main = Scene.Root.Find("MAIN");

    protected override void FirstFrame()
    {
        setting_controll.sound_int = Store.Int("sound_int");
        Panels.Enter(Node, null, true);
        var n = Draw.Int(1, 4);
        if (BG != null)
            BG.Sprite = "logo/BG_" + n;
        if (main != null)
            main.Active = false;
        After(3.2f, next_);
        if (setting_controll.sound_int == 0)
            After(2, sound_on);
        SetSound(setting_controll.sound_int);
    }

    /// <summary>0: all four sources can be heard, 1: none.</summary>
    public static void SetSound(int off)
    {
        if (off is 0 or 1)
            foreach (var source in Sound.All)
            {
                source.Volume = 1 - off;
                source.Mute = off == 1;
            }
    }

    void sound_on() => audio_controll.yeah();

    void next_()
    {
        if (main != null)
            main.Active = true;
        Node.Remove();
    }
}
