namespace Lumora.Tests;

/// <summary>Whoever stands at the edge of the screen is still named, and heard to the end.</summary>
public class WordsAtTheEdgeTest : GameTest
{
    static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    static void AssertWhole(Node words)
    {
        var box = WordsInSight.BoxOf(words);
        Assert.InRange(box.Left, -Scene.Width / 2, Scene.Width / 2);
        Assert.InRange(box.Right, -Scene.Width / 2, Scene.Width / 2);
    }

    [Theory]
    [InlineData(4, "none")] // "フォックスグローブ"
    [InlineData(2, "\"Princess Strawberry!\"")]
    [InlineData(7, "\"คุณหนูดอกไม้แสนสวย\"")]
    public void The_athlete_is_named_from_the_start_until_behind_the_finish_line(int language, string name)
    {
        Follow(
            $$"""
            use {{Plays.File("00-ready.play")}}
            set lang_int "{{language}}"
            set Topic_{0..39} 1
            set Idol_Member_Numbers_0_1 "139"
            set Me_Idol_stagename139 {{name}}
            set month_0 2
            set year_0 1
            start
            enter
            tap sport[0]
            tap Athlete/1/139
            tap btn_go
            """
        );
        while (Scene.Find("RewardPanel") == null)
        {
            Wait(.1);
            AssertWhole(Scene.Find("name_t")!);
        }
    }

    [Fact]
    public void Every_fan_of_the_joint_concert_can_be_read()
    {
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            use {Plays.File("sale/00-three-groups.play")}
            use {Plays.File("sale/00-fourth-group.play")}
            start
            enter
            use {Plays.File("sale/00-joint-show.play")}
            """
        );
        var bubbles = Scene.Root.Below<AudienceFan>().Select(fan => fan.Node.Find("talk_box")!).ToList();
        bubbles.ForEach(bubble => bubble.Active = true);
        Wait(.1);
        bubbles.RemoveAll(bubble => !bubble.Shown);
        Assert.NotEmpty(bubbles);
        Assert.All(bubbles, AssertWhole);
    }
}
