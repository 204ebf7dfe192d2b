namespace Lumora;

/// <summary>The notice board: a greeting and what an agency can do. Opens by itself once a start, unless the player minds.</summary>
public partial class notice_controll : Component
{
    Node season, by_itself;

    protected override void FirstFrame()
    {
        Panels.Enter(Node, btn_exit, true);
        season.Sprite = Main_controll.SeasonIcon; by_itself.On = Store.Int("notice_int_72") == 1;
    }

    public void set_by_itself() { audio_controll.btn_1(); by_itself.On = !by_itself.On; Store.Set("notice_int_72", by_itself.On ? 1 : 0); }
    public void btn_exit() { audio_controll.btn_1(); Node.Remove(); }
}
