namespace Lumora;

/// <summary>Help for the three planners.</summary>
public class HELP : Component
{
    public const int ForAlbum = 0;
    public const int ForSchedule = 1;
    public const int ForConcert = 2;

    /// <summary>Has a picture, and no advice.</summary>
    const int ForAnythingElse = 3;

    /// <summary>What the next popup helps with.</summary>
    public static int Help_N;

    Node Icon,
        Advice,
        Title_t,
        TitleInfo_t,
        Info_t;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, Exit_btn);
        SetInfo();
        SayTitle();
    }

    /// <summary>The picture needs no words over it.</summary>
    void SayTitle()
    {
        Title_t.Spell(Title_t.Text, Texts.Get("core.help"));
        foreach (var label in new[] { TitleInfo_t, Info_t })
            label.Spell(label.Text, "");
    }

    void SetInfo()
    {
        Icon.Sprite = "ui/help_" + Math.Clamp(Help_N, ForAlbum, ForAnythingElse);
        Advice.Active = Help_N is ForAlbum or ForSchedule or ForConcert;
        if (Advice.Active)
            Advice.Row = "core.help_" + Help_N;
    }

    public void Exit_btn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}
