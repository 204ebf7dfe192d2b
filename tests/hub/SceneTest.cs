namespace Lumora.Tests;

public class SceneTest : GameTest
{
    [Fact]
    public void The_scene_stands_without_a_fault()
    {
        var faults = new List<string>(); var told = Templates.Fault; Templates.Fault = faults.Add;
        try { Game.Boot(); Scene.Advance(.02f); } finally { Templates.Fault = told; }
        Assert.Empty(faults);
        Assert.Equal(["Text_cont", "BGM_cont", "Effect_sound", "Extra_sound", "Extra_sound_2", "Main_panel", "Money_panel", "CallTime", "dress_room_panel", "Menu_top", "COMPANY_LOGO", "MAIN"],
            Scene.Find("Canvas")!.Children.Select(c => c.Name));
        Assert.NotNull(Scene.Find<Main_controll>("Main_panel"));
    }
}
