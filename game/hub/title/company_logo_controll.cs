namespace Lumora;

/// <summary>The maker's sign: the first thing to see. The title follows.</summary>
public class company_logo_controll : Component
{
    const int Backgrounds = 3;
    const float SecondsUntilCheer = 2;
    const float SecondsUntilTitle = 3.2f;

    /// <summary>The values of setting_controll.sound_int.</summary>
    const int SoundOn = 0;
    const int SoundOff = 1;

    Node? BG;

    /// <summary>The title.</summary>
    Node? main;

    protected override void Created()
    {
        main = Scene.Root.Find("MAIN");
        audio_controll.SwitchEffects(false);
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, back: null, holds: true);

        var background = Dice.Int(1, Backgrounds + 1);
        BG?.Sprite = "logo/BG_" + background;
        main?.Active = false;
        After(SecondsUntilTitle, next_);

        if (setting_controll.sound_int == SoundOn)
            After(SecondsUntilCheer, sound_on);

        SetSound(setting_controll.sound_int);
    }

    /// <summary>0: all sources can be heard, 1: none.</summary>
    public static void SetSound(int setting)
    {
        if (setting is not (SoundOn or SoundOff))
            return;

        foreach (var source in Sound.All)
        {
            source.Volume = setting == SoundOn ? 1 : 0;
            source.Mute = setting == SoundOff;
        }
    }

    void sound_on() => audio_controll.yeah();

    void next_()
    {
        main?.Active = true;
        Node.Remove();
    }
}
