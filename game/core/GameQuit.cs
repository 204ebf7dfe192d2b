namespace Lumora;

/// <summary>Asks before the game ends; an idol says goodbye.</summary>
public partial class GameQuit : Component
{
    /// <summary>Pages of the maker's other games, for Korean players and for all others; empty: there are none.</summary>
    public static string KoreanPage = "", WorldPage = "";

    Node Talk_t, Tear, More;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, ExitBtn, true);
        More.Active = Page != "";
        var members = Store.Int("NumofIdols_" + IdolGroup.NowGroup_N);
        var sad = Draw.Int(0, 2) == 1 && Tutorial_controll.Tutorial_N != 0 && members > 0;
        Tear.Active = sad;
        if (sad) SetIdolImg(members); else Talk_t.Row = new[] { "777", "778", "775" }[Draw.Int(0, 3)];
    }

    void SetIdolImg(int members)
    {
        var id = Store.Text($"Idol_Member_Numbers_{IdolGroup.NowGroup_N}_{Draw.Int(0, members)}");
        Talk_t.Row = new[] { "774", "775", "776" }[Draw.Int(0, 3)];
    }

    static string Page => Texts.Language == 1 ? KoreanPage : WorldPage;

    public void Ok_Btn() { audio_controll.btn_1(); Device.Now.Quit(); }
    public void ExitBtn() { audio_controll.btn_1(); Node.Remove(); }
    public void play_btn() => Device.Now.OpenWeb(Page);
}
