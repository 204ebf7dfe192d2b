namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class canvas_controll
{
    /// <summary>The main screen.</summary>
    Node? start_panel;

    public void artrium_time_repeat_1() => Count(Workbench.Iron);

    public void artrium_time_repeat_2() => Count(Workbench.Bricks);

    public void artrium_time_repeat_3() => Count(Workbench.Apples);

    public void screen_on() => start_panel?.Active = true;
}
