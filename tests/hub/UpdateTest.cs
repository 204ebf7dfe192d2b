namespace Lumora.Tests;

public class UpdateTest : GameTest
{
    [Theory]
    [InlineData("1", "아직 업데이트가 안 보이나요?")]
    [InlineData("2", "Can't see the update yet?")]
    [InlineData("5", null)]
    [InlineData("6", null)]
    public void A_new_version_is_told_in_most_languages(string language, string? help)
    {
        Store.Set("lang_int", language);
        Addresses.Store = "https://store.example/lumora";
        Scene.Root.Add(new Node("Main_panel"));
        var popup = Templates.Place("Prefab/UpdatePlz", Scene.Root);
        Scene.Advance(.02f);
        Assert.Equal(help == null, popup.Removed);
        if (help == null)
            return;
        Assert.Equal(
            (help, null, true),
            (Scene.Find("how_to_5")!.Text, Scene.Find("iphone"), Scene.Find("and") != null)
        );
        Scene.Run(popup.Get<UpdatePlz>()!.UpdateBtn);
        Assert.Equal(["https://store.example/lumora"], Device.Opened);
        Assert.False(popup.Removed);
        Scene.Run(App.Back);
        Assert.True(popup.Removed);
    }
}
