using System.Numerics;

namespace Lumora.Tests;

public class TouchTest : GameTest
{
    readonly List<string> _done = [];

    Node Button(string name, Node parent, float x = 0, float y = 0, float size = 200)
    {
        var n = new Node(name) { At = new(x, y), Size = new(size, size) };
        n.Tapped = () => _done.Add(name);
        return parent.Add(n);
    }

    [Fact]
    public void The_topmost_thing_that_answers_gets_the_tap()
    {
        var low = Button("low", Scene.Root);
        var high = Button("high", Scene.Root);
        Scene.Root.Add(new Node("picture") { Size = new(900, 900) });
        string Tap()
        {
            _done.Clear();
            Touch.Tap(0, 0);
            return string.Join(' ', _done);
        }
        Assert.Equal("high", Tap());
        Assert.Same(high, Touch.Last);
        high.Alpha = 0;
        Assert.Equal("low", Tap());
        high.Alpha = 1;
        high.Active = false;
        Assert.Equal("low", Tap());
        high.Active = true;
        low.ToFront();
        Assert.Equal("low", Tap());
        var veil = Scene.Root.Add(new Node("veil") { Size = new(1733, 3750), Solid = true });
        Assert.Equal("", Tap());
        Assert.Same(veil, Touch.At(low));
        veil.Remove();
        low.CanTap = false;
        Assert.Equal("", Tap());
    }

    [Fact]
    public void Turned_scaled_mirrored_and_cut_objects_are_touched_where_they_are_seen()
    {
        var box = Scene.Root.Add(
            new Node("box")
            {
                At = new(300, 400),
                Scale = new(2, 2),
                Turn = 90,
                Mirrored = true,
                Size = new(100, 100),
            }
        );
        var b = Button("b", box, 40, 0, 140); // mirrored to -40, turned to -40 below, twice as large
        Assert.Equal(300, b.Screen.X, 3);
        Assert.Equal(320, b.Screen.Y, 3);
        Assert.Same(b, Touch.At(300, 320));
        Assert.Same(b, Touch.At(438, 458));
        Assert.Null(Touch.At(442, 320));
        Assert.Null(Touch.At(300, 480));
        b.X = 60;
        Assert.Same(b, Touch.At(b));
        box.Add(new Scroll());
        Assert.Null(Touch.At(b)); // now its outer part is cut off
        Button("outside", Scene.Root, 1000, 0);
        Assert.Null(Touch.At(940, 0));
    }

    [Fact]
    public void A_small_button_is_as_easy_to_hit_as_a_thumb_needs()
    {
        var large = Button("large", Scene.Root, 100);
        var small = Button("small", Scene.Root, 0, 0, 60);
        Assert.Same(small, Touch.At(60, 0));
        Assert.Same(large, Touch.At(66, 0));
        Assert.Null(Touch.At(-66, 0));
    }

    [Fact]
    public void A_button_acts_when_it_is_let_go_on_it_and_nothing_has_come_between()
    {
        var b = Button("b", Scene.Root);
        Touch.Down(1, 0, 0);
        Assert.Empty(_done);
        Touch.Move(1, 400, 0);
        Touch.Up(1, 400, 0);
        Assert.Empty(_done);
        Touch.Down(1, 0, 0);
        Touch.Move(1, 400, 0);
        Touch.Up(1, 110, 0);
        Assert.Single(_done); // slipped off by a hair
        Touch.Down(1, 0, 0);
        Touch.Cancel(1);
        Touch.Up(1, 0, 0);
        Assert.Single(_done);
        Touch.Down(1, 0, 0);
        var dialog = Scene.Root.Add(new Node("dialog") { Size = new(900, 900), Solid = true });
        Touch.Up(1, 0, 0);
        Assert.Single(_done);
        dialog.Remove();
        Touch.Down(1, 0, 0);
        b.Remove();
        Touch.Up(1, 0, 0);
        Assert.Single(_done);
    }

    [Theory]
    [InlineData("turns over", 0, true)]
    [InlineData("turns over", 20, true)]
    [InlineData("has always shown its own button", 60, false)] // the finger has slid there
    [InlineData("is locked", 0, false)]
    public void A_card_takes_the_click_that_began_on_it_though_it(string what, float slides, bool counts)
    {
        var card = Button("card", Scene.Root, size: 600);
        if (what == "has always shown its own button")
            Button("choose", card, 100);
        Touch.Down(1, -40, 0);
        if (what == "turns over")
            Button("choose", card);
        if (what == "is locked")
            card.Add(new Node("lock") { Size = card.Size, Solid = true });
        Touch.Up(1, slides - 40, 0);
        Assert.Equal(counts ? ["card"] : [], _done);
    }

    [Theory]
    [InlineData("the same button", true)]
    [InlineData("the next one in its panel", true)]
    [InlineData("one in a panel that it opens", false)]
    [InlineData("one in a place that it leads to", false)]
    [InlineData("one beneath the panel that it closes", false)]
    public void The_second_half_of_a_double_click_stays_in_the_panel_of_the_first(string second, bool counts)
    {
        static Node Screen() =>
            Scene.Root.Add(
                Templates.Make(Templates.Parse("<panel opens='screen' size='1733 3750' solid='1'/>", "test"))
            );

        void Click()
        {
            Touch.Down(1, 0, 0);
            Touch.Up(1, 0, 0);
            Wait(.2);
        }

        Button("beneath", Scene.Root);
        var panel = Screen();
        Panels.Enter(panel, null);
        var first = Button("first", panel);
        first.Tapped = () =>
        {
            _done.Add("first");
            switch (second)
            {
                case "the next one in its panel":
                    first.Remove();
                    Button("next", panel);
                    break;
                case "one in a panel that it opens":
                    var dialog = Scene.Root.Add(new Node("dialog") { Size = new(900, 900), Solid = true });
                    Button("pay", dialog);
                    Panels.Enter(dialog, null);
                    break;
                case "one in a place that it leads to":
                    Button("back", Screen());
                    break;
                case "one beneath the panel that it closes":
                    panel.Remove();
                    break;
            }
        };

        Click();
        Click();
        Assert.Equal(counts ? 2 : 1, _done.Count);

        Click(); // by now the player has seen what lies there
        Assert.Equal(counts ? 3 : 2, _done.Count);
    }

    [Fact]
    public void Two_fingers_press_two_buttons_and_a_failing_one_hurts_nobody()
    {
        Button("a", Scene.Root, -300).Tapped = () => throw new InvalidOperationException("broken");
        Button("b", Scene.Root, 300);
        var errors = Log.Errors;
        Touch.Down(1, -300, 0);
        Touch.Down(2, 300, 0);
        Touch.Up(1, -300, 0);
        Touch.Up(2, 300, 0);
        Assert.Equal(["b"], _done);
        Assert.Equal(errors + 1, Log.Errors);
    }

    [Fact]
    public void Press_and_refusal_are_seen_but_change_no_place_and_then_the_scene_rests()
    {
        var b = Button("b", Scene.Root);
        Touch.Down(1, 0, 0);
        for (var i = 0; i < 6; i++)
            Scene.Advance(.02f);
        Assert.Equal(.96f, b.Sway!.Scale.X, 3);
        Assert.Equal(-6, b.Sway.By.Y, 3);
        Assert.Equal(Vector2.Zero, b.At);
        Assert.Equal(Vector2.One, b.Scale);
        Scene.Redraw = false;
        Scene.Advance(.02f);
        Assert.False(Scene.Redraw); // held still
        Touch.Up(1, 0, 0);
        var most = 0f;
        for (var i = 0; i < 10; i++)
        {
            Scene.Advance(.02f);
            most = MathF.Max(most, b.Sway?.Scale.X ?? 1);
        }
        Assert.InRange(most, 1.02f, 1.035f);
        Assert.Null(b.Sway);
        b.CanTap = false;
        Touch.Tap(0, 0);
        Scene.Advance(.02f);
        Scene.Advance(.02f);
        Assert.NotEqual(0, b.Sway!.By.X);
        Assert.Single(_done);
        for (var i = 0; i < 15; i++)
            Scene.Advance(.02f);
        Scene.Redraw = false;
        Scene.Advance(.02f);
        Assert.False(Scene.Redraw);
        Assert.Null(b.Sway);
    }
}
