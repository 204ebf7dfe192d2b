using SkiaSharp;

namespace Lumora.Tests;

public class MovementTest : GameTest
{
    const string Question =
        "<panel name=\"ask\" size=\"1733 3750\"><veil/><dialog name=\"box\" title=\"99\"><panel size=\"900 900\" fill=\"#FF0000\"/></dialog></panel>";

    static Node Open() => Scene.Root.Add(Templates.Make(Templates.Parse(Question, "test")));

    /// <summary>What is seen in the middle of the screen.</summary>
    static SKColor Middle()
    {
        using var map = new SKBitmap(9, 9);
        using var c = new SKCanvas(map);
        c.Clear(SKColors.White);
        c.Translate(4.5f, 4.5f);
        c.Scale(.05f);
        Painter.Draw(c, Scene.Root);
        return map.GetPixel(4, 4);
    }

    /// <summary>Nothing else flashes up there for half a second.</summary>
    static void MiddleStays(SKColor colour)
    {
        for (var frame = 0; frame < 30; frame++)
        {
            Scene.Advance(1 / 60f);
            Assert.Equal(colour, Middle());
        }
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void A_panel_that_follows_another_never_shows_what_lies_beneath_both(bool oldGoesFirst, bool lieApart)
    {
        static Node Screen(string name) =>
            Templates.Make(
                Templates.Parse($"<panel name='{name}' opens='screen' size='1733 3750' fill='#000000'/>", "")
            );

        var place = Scene.Root.Add(new Node("Main_panel"));
        var placeInFront = Scene.Root.Add(new Node("dress_room_panel"));
        var old = place.Add(Screen("old"));
        Wait(.5);
        if (oldGoesFirst)
            old.Remove();

        (lieApart ? placeInFront : place).Add(Screen("new"));
        old.Remove();

        MiddleStays(SKColors.Black);
    }

    [Theory]
    [InlineData(9, 19)]
    [InlineData(18, 38)] // the window becomes larger meanwhile
    public void A_still_screen_fades_as_it_was_last_seen(int width, int height)
    {
        Add("<panel size='1733 3750' fill='#000000'/>");
        var title = Add("<panel opens='still' size='1733 3750'><panel size='1733 3750' fill='#FF0000'/></panel>");
        using var before = SKSurface.Create(new SKImageInfo(9, 19));
        using var after = SKSurface.Create(new SKImageInfo(width, height));
        Assert.Equal(255, Red(before));

        title.Remove();
        Assert.InRange(Red(before), 250, 255);

        title.Children[0].Active = false;
        Wait(.08);
        Assert.InRange(Red(after), 100, 250);

        Wait(.2);
        Assert.Equal(0, Red(after));
    }

    /// <summary>How red the middle of a canvas is after the next frame.</summary>
    static int Red(SKSurface surface)
    {
        Scene.Advance(1 / 60f);
        var size = surface.Canvas.DeviceClipBounds;
        App.Draw(surface.Canvas, size.Width, size.Height);
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelColor(size.MidX, size.MidY).Red;
    }

    [Fact]
    public void A_panel_fades_over_the_hidden_one_that_follows_it()
    {
        var old = Add("<panel opens='screen' size='1733 3750' fill='#FF0000'/>");
        var next = Add("<panel opens='screen' size='1733 3750' fill='#000000' hidden='1'/>");
        Wait(.5);
        old.Active = false;
        next.Active = true;
        Wait(.03);
        Assert.InRange(Middle().Red, 200, 255);
    }

    static Node Add(string element) => Scene.Root.Add(Templates.Make(Templates.Parse(element, "test")));

    /// <summary>Which of them go one after the other, in one frame.</summary>
    [Theory]
    [InlineData("lower")]
    [InlineData("lower", "upper")]
    [InlineData("upper", "lower")]
    [InlineData("lower", "middle", "upper")]
    [InlineData("middle", "lower", "upper")]
    [InlineData("upper", "middle", "lower")]
    public void What_fades_away_stays_beneath_what_lay_over_it(params string[] gone)
    {
        foreach (var remove in new[] { true, false })
        {
            Scene.Clear();
            Add("<panel name='lower' opens='dialog' size='1733 3750' fill='#FF0000'/>");
            Add("<panel name='middle' opens='dialog' size='1733 3750' fill='#FF0000'/>");
            Add("<panel name='upper' opens='dialog' size='1733 3750' fill='#000000'/>");
            Wait(.5);
            foreach (var window in gone.Select(name => Scene.Find(name)!))
            {
                if (remove)
                    window.Remove();
                else
                    window.Active = false;
            }

            Wait(.03);
            Assert.InRange(Middle().Red, 0, 30);
        }
    }

    [Fact]
    public void What_has_just_closed_in_a_window_fades_on_when_that_goes_too()
    {
        var window = Add("<panel size='9' at='0 900'><panel opens='dialog' size='1733 3750' fill='#FF0000'/></panel>");
        Wait(.5);
        window[0].Remove();
        Wait(.02);
        window.Remove();
        Wait(.03);
        Assert.InRange(Middle().Green, 1, 200);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 0)]
    [InlineData(false, .02)]
    public void A_question_that_follows_another_neither_dims_nor_brightens_what_lies_behind(bool newComes, double later)
    {
        var first = Add("<panel name='first'><veil/></panel>");
        Wait(.5);
        var dimmed = Middle();
        if (newComes)
            Add("<panel name='second'><veil/></panel>");
        first.Remove();
        Wait(later);
        if (!newComes)
            Add("<panel name='second'><veil/></panel>");

        MiddleStays(dimmed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_veil_that_follows_another_takes_over_its_strength(bool liesOver)
    {
        var lower = Add("<panel size='1733 3750'><veil/></panel>")[0];
        var upper = Add("<panel size='1733 3750'><veil/></panel>")[0];
        var (old, next) = liesOver ? (lower, upper) : (upper, lower);
        next.Active = false;
        Wait(.5);
        var dimmed = Middle().Green;
        old.Active = false;
        next.Active = true;
        Assert.All(Film(), light => Assert.Equal(dimmed, light, tolerance: 5f));
    }

    /// <summary>How bright the middle is in each frame of half a second.</summary>
    static List<float> Film()
    {
        var frames = new List<float>();
        for (var frame = 0; frame < 30; frame++)
        {
            Scene.Advance(1 / 60f);
            frames.Add(Middle().Green);
        }
        return frames;
    }

    [Theory]
    [InlineData("screen")]
    [InlineData("dialog")]
    [InlineData("veil")]
    [InlineData("toast")]
    [InlineData("reward")]
    public void What_closes_while_it_opens_does_not_flash(string opens)
    {
        var panel = Add($"<panel opens='{opens}' size='1733 3750' fill='#FF0000'/>");
        Wait(.05);
        var seen = Middle().Green;
        Assert.InRange(seen, 1, 254);
        panel.Remove();
        var frames = Film();
        Assert.InRange(frames[0], seen - 1, seen + 20);
        Assert.Equal(frames.Order(), frames);
    }

    [Theory]
    [InlineData("lower")]
    [InlineData("upper")]
    public void Of_two_veils_that_were_seen_together_one_fades_softly(string gone)
    {
        Add("<panel name='lower' size='1733 3750'><veil/></panel>");
        Wait(.5);
        Add("<panel name='upper' size='1733 3750'><veil/></panel>");
        Wait(.1);
        List<float> frames = [Middle().Green];
        Scene.Find(gone)!.Remove();
        frames.AddRange(Film());
        Assert.All(frames.Zip(frames.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, -5, 20));
    }

    [Fact]
    public void What_goes_and_comes_back_in_one_moment_is_simply_there()
    {
        var panel = Add("<panel opens='screen'><panel opens='screen' size='1733 3750' fill='#000000'/></panel>");
        Wait(.5);
        panel[0].Active = false;
        panel.Active = false;
        panel[0].Active = true;
        panel.Active = true;
        MiddleStays(SKColors.Black);
    }

    [Fact]
    public void What_stands_beside_a_counting_number_does_not_tremble()
    {
        var row = Add("<row gap='10'><label name='sum' text='0'/><panel name='beside' size='90'/></row>");
        Wait(.1);
        row.Find("sum")!.Count(0, 1_111_111, sum => $"{sum:n0}");

        var places = new List<float>();
        for (var frame = 0; frame < 25; frame++)
        {
            Scene.Advance(1 / 60f);
            places.Add(row.Find("beside")!.X);
        }

        Assert.Equal(places.Order(), places);
        Assert.True(places[^1] > places[0]);
    }

    [Fact]
    public void A_closed_dialog_is_gone_at_once_but_its_picture_fades()
    {
        var ask = Open();
        Assert.Equal(ask.Find("box"), Touch.At(0, 0));
        Wait(.5);
        var red = Middle();
        Assert.True(red is { Red: > 240, Green: < 20 });
        ask.Remove();
        Assert.Null(Scene.Find("box"));
        Assert.Null(Touch.At(0, 0));
        Assert.Empty(Scene.Root.Children);
        Wait(.08);
        Assert.InRange(Middle().Green, 30, 220);
        Wait(.1);
        Assert.Equal(SKColors.White, Middle());
        FinishPictures();
        Scene.Redraw = false;
        Wait(.05);
        Assert.False(Scene.Redraw);
        ask = Open();
        Wait(.5);
        ask.Active = false;
        Wait(.08);
        Assert.InRange(Middle().Green, 30, 220);
        ask.Active = true;
        Wait(.02);
        Assert.Equal(red, Middle()); // opened again at once
        ask.Remove();
        Open();
        Wait(.02);
        Assert.Equal(red, Middle()); // what replaces itself does not flicker
    }

    [Fact]
    public void What_goes_before_anybody_has_seen_it_does_not_fade()
    {
        var ask = Open();
        Assert.Equal(ask.Find("box"), Touch.At(0, 0)); // it has its place, without which nothing of it could be drawn
        ask.Active = false;
        MiddleStays(SKColors.White);

        ask.Active = true;
        Wait(.5);
        ask.Active = false;
        Wait(.08);
        Assert.InRange(Middle().Green, 30, 220);
    }

    [Fact]
    public void The_first_value_of_a_bar_is_there_at_once()
    {
        const string element = "<bar size='2000 100'/>";
        var earlier = Add(element);
        Middle();
        FinishPictures();
        earlier.Remove();

        var bar = Add(element);
        bar.Fill = .4f;
        Wait(.02);
        var empty = Middle();
        bar.Fill = 1;
        Wait(.6);
        Assert.NotEqual(empty, Middle());

        bar.Fill = .4f;
        Wait(.05);
        Assert.NotEqual(empty, Middle());
    }

    [Fact]
    public void Numbers_and_bars_say_the_new_value_at_once_and_show_it_soon()
    {
        var n = Scene.Root.Add(Templates.Make(Templates.Parse("<label text=\"0\"/>", "test")));
        var bar = Scene.Root.Add(
            Templates.Make(
                Templates.Parse("<panel size=\"2000 100\" sprite=\"ui/bar_pink\" meter=\"bar\" full=\"0\"/>", "test")
            )
        );
        n.Count(0, 1000, v => v + " won");
        bar.Fill = 1;
        Assert.Equal("1000 won", n.Text);
        Assert.Equal(1, bar.Fill);
        Wait(.1);
        Assert.Equal(SKColors.White, Middle());
        Wait(.5);
        Assert.NotEqual(SKColors.White, Middle());
        Assert.Null(bar.Sway);
        Assert.Null(n.Sway);
        n.Count(1000, 2000, v => v + " won");
        Wait(.1);
        n.Text = "none";
        Wait(1);
        Assert.Equal("none", n.Text);
    }

    [Fact]
    public void Tabs_slide_from_their_side_and_what_waits_breathes_only_while_it_is_seen()
    {
        var tabs = Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    "<panel size=\"1000\"><panel name=\"a\" opens=\"page\"/><panel name=\"b\" hidden=\"1\" opens=\"page\"/><panel name=\"dot\" size=\"60\" waits=\"breathe\"/></panel>",
                    "test"
                )
            )
        );
        var (a, b, dot) = (tabs[0], tabs[1], tabs[2]);
        Wait(.1);
        Assert.Null(a.Sway);
        b.Active = true;
        a.Active = false;
        Scene.Advance(.01f);
        Assert.InRange(b.Sway!.By.X, 20, 45);
        Wait(.3);
        b.Active = false;
        a.Active = true;
        Scene.Advance(.01f);
        Assert.InRange(a.Sway!.By.X, -45, -20);
        Wait(.3);
        Middle();
        Scene.Redraw = false;
        Wait(.05);
        Assert.True(Scene.Redraw);
        Assert.InRange(dot.Sway!.Scale.X, 1.01f, 1.08f);
        Wait(1.2); // and in the next round
        Assert.InRange(dot.Sway.Scale.X, 1.01f, 1.08f);
        dot.X = 5000;
        Middle();
        Scene.Redraw = false;
        Wait(.05);
        Assert.True(Scene.Redraw || !Painter.Moves);
        dot.Active = false;
        Middle();
        Scene.Redraw = false;
        Wait(.05);
        Assert.False(Scene.Redraw);
    }

    [Fact]
    public void A_reward_flies_to_its_purse()
    {
        var purse = Scene.Root.Add(new Node("purse") { At = new(500, 1700) });
        Movement.Fly("icon_12", from: Scene.Root, purse);
        Wait(.9);
        Assert.Equal(2, Scene.Root.Children.Count);
        Wait(.2);
        Assert.Single(Scene.Root.Children);
        Assert.True(purse.Sway!.Scale.X > 1);
        Wait(.4);
        Assert.Null(purse.Sway);
    }
}
