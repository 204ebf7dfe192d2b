namespace Lumora.Tests;

public class SportsDayTest : GameTest
{
    static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    static void Begin() =>
        Follow(
            $$"""
            use {{Plays.File("00-ready.play")}}
            set Topic_{0..39} 1
            set month_0 2
            set year_0 1
            start
            enter
            tap sport[1]
            tap Athlete/1/31
            tap btn_go
            wait 1
            """
        );

    [Fact]
    public void A_tap_counts_while_a_thumb_rests_on_the_field()
    {
        Begin();
        Touch.Down(1, -700, 0);
        Wait(2);
        Follow("expect text try_dot[0] none");
        Touch.Down(2, 0, 0);
        Follow("expect text try_dot[0] 1");
    }

    [Fact]
    public void Who_taps_on_after_the_last_try_does_not_close_the_result_unseen()
    {
        Begin();
        var result = Scene.Get<AhYukDae>()!.Node.Find("RewardPanel")!;
        while (!result.Shown)
            TapOk();

        for (var i = 0; i < 10; i++)
            TapOk();
        Assert.True(result.Shown);

        Wait(.5);
        TapOk();
        Assert.False(result.Shown);

        void TapOk()
        {
            var ok = result.Find("btn_ok")!.Screen;
            Touch.Down(1, ok.X, ok.Y);
            Touch.Up(1, ok.X, ok.Y);
            Wait(.1);
        }
    }
}
