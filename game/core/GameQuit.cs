/*
 * Sets up the farewell window in its first frame, then waits for an answer: quit, stay, or open
 * the game's web page. While the tutorial runs, the window has texts of its own and no idol
 * appears. Otherwise a draw decides whether SetIdolImg is tried, which dresses a random member of
 * the current group from stored data. If no idol comes, a line from another set is spoken.
 */
namespace Lumora;

/// <summary>Asks before the game ends; an idol says goodbye.</summary>
public partial class GameQuit : Component
{
    Node Friend,
        Talk_t,
        Head,
        Clo,
        Leg1,
        Leg2,
        Tear,
        More,
        Content_t,
        btn_text_1,
        btn_text_2;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, ExitBtn, true);
        More.Active = Page != "";
        if (Tutorial_controll.Runs)
        {
            Content_t.Row = "tutorial.starts_over";
            btn_text_1.Row = "780";
            btn_text_2.Row = "tutorial.keep_playing";
        }
        // The order matters: SetIdolImg changes pictures and text, so it may run only after the
        // draw and the tutorial have allowed it.
        Tear.Active = Draw.Int(0, 2) == 1 && !Tutorial_controll.Runs && SetIdolImg();
        if (!Tear.Active)
            Talk_t.Row = new[] { "777", "778", "775" }[Draw.Int(0, 3)];
    }

    /// <summary>One of the group says goodbye, if there is one.</summary>
    bool SetIdolImg()
    {
        var members = Store.Int("NumofIdols_" + IdolGroup.NowGroup_N);
        if (members == 0)
            return false;
        var id = Store.Text($"Idol_Member_Numbers_{IdolGroup.NowGroup_N}_{Draw.Int(0, members)}");
        // An id that is empty, no number or beyond the table of basic hair is turned down here,
        // before it can index the arrays.
        if (!int.TryParse(id, out var number) || number < 0 || number >= MainPlayerprefs.BCD_Basic_Hair.Length)
            return false;
        string hair = MainPlayerprefs.BCD_Basic_Hair[number],
            clothes = MainPlayerprefs.BCD_Basic_Clo[number];
        // Hair that still equals the member's basic one is taken from the trainee pictures, any
        // other from the idol pictures by its NewHair entry.
        Head.Sprite =
            Store.Text("IdolHair" + id) == hair
                ? $"Character/Trains/Train_hair/{hair}_b"
                : $"Character/Idols/Idol_Hair/{Store.Text("NewHair" + id)}_b";
        var worn =
            Store.Text("IdolClo" + id) == clothes
                ? "Character/Trains/Train_clo/" + clothes
                : "Character/Idols/Idol_Clo/" + Store.Text("NewClo" + id);
        Friend.Person.Face = "sad";
        Clo.Sprite = worn + "_a";
        Leg1.Sprite = Leg2.Sprite = worn + "_d";
        Talk_t.Row = new[] { "774", "775", "776" }[Draw.Int(0, 3)];
        return true;
    }

    static string Page => Texts.Language == 1 ? Addresses.KoreanGame : Addresses.OtherGame;

    public void Ok_Btn()
    {
        audio_controll.btn_1();
        Device.Now.Quit();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    public void play_btn() => Device.Now.OpenWeb(Page);
}
