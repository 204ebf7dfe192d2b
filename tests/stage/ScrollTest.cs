using System.Numerics;
using SkiaSharp;

namespace Lumora.Tests;

public class ScrollTest : GameTest
{
    readonly Node _list,
        _content;
    readonly Scroll _scroll;
    readonly List<string> _done = [];

    public ScrollTest()
    {
        _list = Scene.Root.Add(new Node("list") { Size = new(1000, 1000), Solid = true });
        _scroll = _list.Add<Scroll>();
        _content = _list.Add(new Node("content") { Size = new(1000, 3000), At = new(0, -1000) }); // its top at the list's top
        for (var i = 0; i < 10; i++)
        {
            var n = i;
            _content.Add(
                new Node("cell" + i)
                {
                    Size = new(900, 280),
                    At = new(0, 1350 - 300 * i),
                    Tapped = () => _done.Add("cell" + n),
                }
            );
        }
        Scene.Advance(.01f);
    }

    void Flick(Vector2 by, int frames = 10)
    {
        Touch.Down(1, 0, 0);
        for (var i = 1; i <= frames; i++)
        {
            Touch.Move(1, by.X * i / frames, by.Y * i / frames);
            Scene.Advance(.01f);
        }
        Touch.Up(1, by.X, by.Y);
    }

    [Fact]
    public void It_follows_the_finger_one_to_one_and_a_press_that_moves_is_no_tap()
    {
        Touch.Down(1, 0, 0);
        Touch.Move(1, 0, 20);
        Assert.Equal(0, _scroll.Position.Y); // still a press
        Touch.Move(1, 0, 40);
        Touch.Move(1, 0, 240);
        Assert.Equal(200, _scroll.Position.Y, 2);
        Touch.Move(1, 0, 140);
        Assert.Equal(100, _scroll.Position.Y, 2);
        Wait(.5f);
        Touch.Up(1, 0, 140);
        Wait(1);
        Assert.Equal(100, _scroll.Position.Y, 2);
        Assert.Empty(_done); // let go at rest, it stays
        Touch.Tap(0, 450);
        Assert.Equal(["cell0"], _done);
        Touch.Tap(0, 200);
        Assert.Equal("cell1", _done[^1]); // touched where they are seen
    }

    [Fact]
    public void It_coasts_slows_down_and_a_touch_catches_it()
    {
        Flick(new(0, 200));
        var at = _scroll.Position.Y;
        Wait(.2f);
        var first = _scroll.Position.Y - at;
        at = _scroll.Position.Y;
        Wait(.2f);
        var second = _scroll.Position.Y - at;
        Assert.InRange(first, 200, 500);
        Assert.InRange(second, 50, first - 20);
        Touch.Tap(0, 0);
        Assert.Empty(_done);
        at = _scroll.Position.Y;
        Wait(.3f);
        Assert.Equal(at, _scroll.Position.Y);
        Touch.Tap(0, 0);
        Assert.Single(_done);
        Wait(.3f);
        Scene.Redraw = false;
        Scene.Advance(.01f);
        Assert.False(Scene.Redraw);
    }

    [Fact]
    public void Cells_may_be_placed_by_numbers_around_a_point()
    {
        var row = Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    """<scroll size="1600 420" way="x"><panel name="cards" left="0" size="0 0"/></scroll>""",
                    ""
                )
            )
        );
        for (var i = 0; i < 5; i++)
            row.Find("cards")!.Add(new Node("card" + i) { Size = new(600, 420), At = new(325 + 618 * i, 0) });
        Scene.Advance(.01f);
        Assert.Equal(325 - 800, row.Find("card0")!.Screen.X);
        Assert.Equal(25 + 600 + 4 * 618 + 25 - 1600, row.Get<Scroll>()!.Range.X);
        row.Get<Scroll>()!.Position = new(9999, 0);
        Scene.Advance(.01f);
        Assert.Equal(800 - 25 - 300, row.Find("card4")!.Screen.X);
    }

    [Fact]
    public void It_gives_way_at_its_ends_and_comes_softly_back()
    {
        Flick(new(0, -400), 40);
        Assert.InRange(_scroll.Position.Y, -180, -40);
        Wait(1);
        Assert.Equal(0, _scroll.Position.Y);
        _scroll.Position = new(0, 1900);
        for (var i = 0; i < 3; i++)
            Flick(new(0, 300));
        var most = 0f;
        for (var i = 0; i < 300; i++)
        {
            Scene.Advance(.01f);
            most = MathF.Max(most, _scroll.Position.Y);
        }
        Assert.InRange(most, 2010, 2400);
        Assert.Equal(2000, _scroll.Position.Y);
        Assert.False(_scroll.Moves);
    }

    [Fact]
    public void Position_and_content_belong_to_the_game()
    {
        Assert.Equal(new(0, 2000), _scroll.Range);
        _scroll.Position = new(0, 99999);
        Scene.Advance(.01f);
        Assert.Equal(2000, _scroll.Position.Y);
        Assert.Equal(2000, _content.Screen.Y - _content.At.Y);
        _content.Size = new(1000, 1500);
        _content.At = new(0, -250);
        Scene.Advance(.01f);
        Assert.Equal(500, _scroll.Position.Y); // it shrank
        _content.Size = new(1000, 800);
        _content.At = new(0, 100);
        Scene.Advance(.01f);
        Assert.Equal(0, _scroll.Position.Y);
        Flick(new(0, 300));
        Assert.Equal(0, _scroll.Position.Y); // nothing to scroll
        _content.Size = new(1000, 3000);
        _content.At = default;
        Scene.Advance(.01f); // laid out from its middle, it still begins at its top
        Assert.Equal(500 - 1500, _content.Screen.Y);
        Scroll.Show(_content.Children[9]);
        Assert.Same(_content.Children[9], Touch.At(_content.Children[9]));
        _scroll.Enabled = false;
        var at = _scroll.Position;
        Flick(new(0, -300));
        Assert.Equal(at, _scroll.Position);
    }

    [Fact]
    public void A_row_inside_a_list_goes_sideways_and_hands_on_what_is_not_for_it()
    {
        var row = _content.Add(
            new Node("row")
            {
                Size = new(900, 280),
                At = new(0, 1050),
                Solid = true,
            }
        );
        var inner = row.Add<Scroll>();
        inner.Across = true;
        inner.Down = false;
        row.Add(new Node("long") { Size = new(2000, 280) });
        Scene.Advance(.01f);
        Touch.Down(1, 0, 50);
        Touch.Move(1, -50, 50);
        Touch.Move(1, -150, 60);
        Touch.Up(1, -150, 60);
        Assert.Equal(100, inner.Position.X);
        Assert.Equal(0, _scroll.Position.Y);
        Touch.Down(1, 0, 50);
        Touch.Move(1, 5, 90);
        Touch.Move(1, 5, 190);
        Touch.Up(1, 5, 190);
        Assert.Equal(100, inner.Position.X);
        Assert.Equal(100, _scroll.Position.Y);
        Touch.Wheel(0, 150, 0, -300);
        Wait(1);
        Assert.Equal(400, _scroll.Position.Y);
        Touch.Wheel(0, 450, 0, 900);
        Wait(1);
        Assert.Equal(0, _scroll.Position.Y);
    }

    [Fact]
    public void The_wheel_moves_a_list_that_only_goes_sideways()
    {
        const string row = "<scroll size='1600 400' way='x'><panel left='0' size='4000 400' solid='1'/></scroll>";
        var list = Scene.Root.Add(Templates.Make(Templates.Parse(row, ""))).Get<Scroll>()!;
        Wait(.05);

        Touch.Wheel(0, 0, 0, -300);
        Wait(1);

        Assert.Equal(300, list.Position.X);
    }

    [Fact]
    public void A_map_goes_in_both_directions_with_people_to_tap_on_it()
    {
        var map = Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    """<scroll size="1600 1600" way="xy"><panel size="4000 4000"><figure name="fan" who="3" tall="500" at="-1000 900"/></panel></scroll>""",
                    ""
                )
            )
        );
        var fan = map.Find("fan")!;
        fan.Tapped = () => _done.Add("fan");
        Scene.Advance(.01f);
        var at = fan.Screen;
        Touch.Tap(at.X, at.Y + 200);
        Assert.Equal(["fan"], _done);
        Touch.Down(1, at.X, at.Y + 200);
        Touch.Move(1, at.X - 31, at.Y + 200);
        Touch.Move(1, at.X - 331, at.Y + 400);
        Touch.Up(1, at.X - 331, at.Y + 400);
        Assert.Single(_done);
        Assert.Equal(at + new Vector2(-300, 200), fan.Screen);
        Scroll.Show(fan);
        Touch.Tap(fan.Screen.X, fan.Screen.Y + 200);
        Assert.Equal(2, _done.Count);
    }

    sealed class Counting : View
    {
        public int Drawn;
        public override bool Moves => true;

        public override void Draw(SKCanvas canvas, Node node) => Drawn++;
    }

    [Fact]
    public void What_is_out_of_sight_rests_and_a_resting_screen_makes_no_garbage()
    {
        _content.Clear();
        _content.Size = new(1000, 60000);
        _content.At = new(0, -29500);
        var dancers = new List<Counting>();
        for (var i = 0; i < 500; i++)
        {
            var cell = _content.Add(
                new Node { Size = new(180, 180), At = new(-400 + i % 5 * 200, 29900 - i / 5 * 200) }
            );
            var d = new Counting();
            dancers.Add(d);
            for (var k = 0; k < 10; k++)
                cell.Add(new Node { Size = new(20, 20) });
            cell.Add(new Node { Size = new(100, 100), View = d });
        }
        using var map = new SKBitmap(160, 340);
        using var c = new SKCanvas(map);
        c.Translate(80, 170);
        c.Scale(.09f);
        Scene.Advance(.01f);
        Painter.Draw(c, Scene.Root);
        Assert.InRange(dancers.Count(d => d.Drawn > 0), 25, 40);
        _scroll.Position = new(0, 5000);
        Scene.Advance(.01f);
        Painter.Draw(c, Scene.Root);
        Assert.Equal(1, dancers[0].Drawn);
        Assert.InRange(dancers.Count(d => d.Drawn > 0), 50, 80);
        _content.Clear();
        Painter.Draw(c, Scene.Root);
        for (var i = 0; i < 50; i++)
            Scene.Advance(.01f);
        Scene.Redraw = false;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Scene.Advance(.01f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.False(Scene.Redraw);
    }
}
