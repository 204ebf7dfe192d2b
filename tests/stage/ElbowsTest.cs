namespace Lumora.Tests;

public class ElbowsTest : GameTest
{
    static Node Put(string apart, string at, string size = "300 100") =>
        Scene.Root.Add(
            Templates.Make(Templates.Parse($"<panel apart='{apart}' fill='#000000' size='{size}' at='{at}'/>", ""))
        );

    static bool Touch(Node one, Node other) => WordsInSight.BoxOf(one).Overlaps(WordsInSight.BoxOf(other));

    static void Frame() => Scene.Advance(1 / 60f);

    [Fact]
    public void What_pops_up_in_one_place_stacks_upwards_and_the_next_one_takes_the_place_that_is_free_again()
    {
        var first = Put("leads", "0 0");
        Frame();
        var second = Put("leads", "0 0");
        Frame();
        Assert.Equal(0, first.Y);
        Assert.Equal(0, second.X);
        Assert.False(Touch(first, second));

        first.Remove();
        var third = Put("leads", "0 0");
        Frame();
        Assert.Equal(default, third.At);
    }

    [Theory]
    [InlineData("yields", "leads")]
    [InlineData("yields", "stays")]
    [InlineData("leads", "stays")]
    public void The_lower_one_moves_whoever_of_both_was_there_first(string lower, string higher)
    {
        foreach (var isLowerFirst in (bool[])[true, false])
        {
            var one = Put(isLowerFirst ? lower : higher, "0 0");
            Frame();
            var two = Put(isLowerFirst ? higher : lower, "0 0");
            Frame();

            Assert.False(Touch(one, two));
            Assert.Equal(default, (isLowerFirst ? two : one).At);
            one.Remove();
            two.Remove();
        }
    }

    [Fact]
    public void It_stays_on_the_screen_and_where_there_is_no_room_in_its_place()
    {
        var banner = Put("stays", "0 1500", "1733 700");
        var low = Put("yields", "600 1700");
        Frame();
        Assert.False(Touch(banner, low));
        Assert.True(low.Y < 1150);

        Put("stays", "0 0", "1733 3750");
        var lost = Put("yields", "20 30");
        Frame();
        Assert.Equal(new(20, 30), lost.At);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_appears_beyond_an_edge_comes_back_to_it_also_in_a_mirrored_street(bool isMirrored)
    {
        var street = Put("stays", "0 -900", "10 10");
        street.Mirrored = isMirrored;
        var bubble = Templates.Make(Templates.Parse("<panel apart='yields' fill='#000000' size='300 100'/>", ""));
        bubble.At = new(isMirrored ? -1000 : 1000, 500);
        street.Add(bubble);
        Frame();

        var box = WordsInSight.BoxOf(bubble);
        Assert.Equal(Scene.Width / 2, box.Right, tolerance: 1);
        Assert.Equal(300, box.Width, tolerance: 1);
    }
}
