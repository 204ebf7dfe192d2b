namespace Lumora.Tests;

public class SportsDayTest : GameTest
{
    static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    [Fact]
    public void A_tap_counts_while_a_thumb_rests_on_the_field()
    {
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
        Touch.Down(1, -700, 0);
        Wait(2);
        Follow("expect text try_dot[0] none");
        Touch.Down(2, 0, 0);
        Follow("expect text try_dot[0] 1");
    }
}
