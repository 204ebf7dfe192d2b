namespace Lumora.Tests;

public class ResumedShowTest : GameTest
{
    [Theory]
    [InlineData(0, "broa_opening(Clone)/card")]
    [InlineData(27, "pdu_event_end(Clone)")]
    public void After_the_title_the_show_hides_the_empty_main_screen_at_once(int finalPlace, string panel)
    {
        Play.Start(0).Quit();
        Store.Set("Tutorial_N", 1);
        Store.Set("MadeFirstGroup", 2);
        Season.Month = Season.StyleMonth;
        Season.FinalPlace = finalPlace;
        Season.IsOnAir = true;

        Play.Start().Enter();

        Assert.False(Movement.IsOpening(Scene.Find(panel)!));
    }
}
