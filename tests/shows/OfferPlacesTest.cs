namespace Lumora.Tests;

/// <summary>Who taps on through the manager's words must not pay with the same finger.</summary>
public class OfferPlacesTest : GameTest
{
    [Theory]
    [InlineData("pdu_event")]
    [InlineData("pdu_event_2")]
    [InlineData("pdu_event_3")]
    [InlineData("pdu_event_4")]
    public void No_purchase_lies_where_the_button_before_it_lay(string panel)
    {
        var scene = Scene.Root.Add(Templates.Make("Prefab/" + panel));
        foreach (var node in scene.Family())
            node.Active = true;
        Wait(.1);

        var price = WordsInSight.BoxOf(scene.Find("btn_yes")!);
        var others = scene
            .Family()
            .Where(node => node.Name is ['b', 't', 'n', '_', >= '0' and <= '9'] && node.Tapped != null);
        Assert.All(others, next => Assert.False(WordsInSight.BoxOf(next).Overlaps(price)));
        Assert.NotEmpty(others);
    }
}
