namespace Lumora.Tests;

/// <summary>The frame that two booths of a fair share. Every draw stands here.</summary>
public abstract class booth_frame : Component
{
    protected internal override void FirstFrame() => Roll("first");

    protected internal override void EveryFrame()
    {
        if (Store.Int("rolling") == 1)
            Roll("frame");
    }

    public void roll() => Roll("rolled");

    public void roll_later() => RollLater("later");

    void RollLater(string key) => After(1, () => Roll(key));

    void Roll(string key) => Store.Set($"{key}_{GetType().Name}", Dice.Int(0, 10));
}

public class darts_booth : booth_frame;

public class rings_booth : booth_frame;

public class fair_controll : Component
{
    public const int Booths = 2;
    public static readonly int Opened = 1990;
    public static string?[] winners = new string?[2];
    public static Dictionary<int, float> odds = [];

    public static int tickets
    {
        get => Store.Int("tickets");
        set => Store.Set("tickets", value);
    }

    /// <summary>Made anew for everybody who asks.</summary>
    public static int[] prices
    {
        get => [Store.Int("price_0"), Store.Int("price_1")];
        set
        {
            Store.Set("price_0", value[0]);
            Store.Set("price_1", value[1]);
        }
    }

    public static int[] doubled => [.. prices.Select(price => 2 * price)];
    public static IReadOnlyList<int> days { get; } = [6, 7];
    public static int takings => tickets * 5;
    public static Shelf prizes => new();

    public void visit() => Scene.Get<rings_booth>()!.roll();

    public class Shelf
    {
        public int this[int place]
        {
            get => Store.Int("prize_" + place);
            set => Store.Set("prize_" + place, value);
        }
    }
}

/// <summary>What "put" and "draws" reach.</summary>
public class PlayReachTest : GameTest
{
    public PlayReachTest()
    {
        // The rings are the newer booth: they must not be taken for the darts.
        Templates.Define(
            "Prefab/FAIR",
            """
            <panel controller="fair_controll" size="1000 1000">
              <panel name="darts" controller="darts_booth" size="300" at="-300 0" tap="roll"/>
              <panel name="rings" controller="rings_booth" size="300" at="300 0" tap="roll"/>
            </panel>
            """
        );
    }

    [Fact]
    public void Draws_in_a_base_class_go_to_the_component_that_runs()
    {
        Assert.Empty(Play.Follow("draws rings_booth 21 22 23\ndraws darts_booth 11 12 13 14 15"));
        Templates.Place("Prefab/FAIR", Scene.Root);

        Assert.Empty(
            Play.Follow(
                """
                wait 0.1
                expect store first_darts_booth 11
                expect store first_rings_booth 21
                tap "darts"
                expect store rolled_darts_booth 12
                call darts_booth.roll
                expect store rolled_darts_booth 13
                call darts_booth.roll_later
                wait 1.1
                expect store later_darts_booth 14
                call fair_controll.visit
                expect store rolled_rings_booth 22
                """
            )
        );

        Store.Set("rolling", 1);
        Scene.Advance(Scene.Step);
        Assert.Equal((15, 23), (Store.Int("frame_darts_booth"), Store.Int("frame_rings_booth")));
    }

    [Fact]
    public void Put_reaches_properties_and_their_elements() =>
        Assert.Empty(
            Play.Follow(
                """
                put fair_controll.tickets 4
                expect store tickets 4
                put fair_controll.prices[1] 30
                expect store price_1 30
                put fair_controll.prizes[3] 8
                expect store prize_3 8
                expect field fair_controll.prizes[3] 8
                put fair_controll.winners[1] 19
                expect field fair_controll.winners[1] "19"
                put fair_controll.odds[2] 0.5
                expect field fair_controll.odds[2] 0.5
                """
            )
        );

    [Theory]
    [InlineData("takings")]
    [InlineData("Booths")]
    [InlineData("Opened")]
    [InlineData("doubled[0]")]
    [InlineData("days[0]")]
    [InlineData("winners[2]")]
    [InlineData("tickets[0]")]
    public void What_cannot_be_set_fails_in_one_line(string member)
    {
        var path = "fair_controll." + member;
        Assert.Equal(
            [$"play:1: put {path} 1\n    {path} cannot be set", "    the rest was not played"],
            Play.Follow($"put {path} 1")
        );
    }
}
