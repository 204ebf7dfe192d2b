using SkiaSharp;

namespace Lumora.Tests;

public class PainterTest : GameTest
{
    sealed class Counter : View
    {
        public int Draws;

        public override void Draw(SKCanvas c, Node n) => Draws++;

        public override bool Moves => true;
    }

    static readonly SKSurface s_surface = SKSurface.Create(new SKImageInfo(540, 1168));

    static void Draw()
    {
        Scene.Advance(.02f);
        App.Draw(s_surface.Canvas, 540, 1168);
    }

    static SKBitmap Seen()
    {
        Draw();
        using var shot = s_surface.Snapshot();
        return SKBitmap.FromImage(shot);
    }

    static (Node, Counter) Dancer(Node parent)
    {
        var view = new Counter();
        return (parent.Add(new Node { Size = new(100, 100), View = view }), view);
    }

    static Node Add(string element) => Scene.Root.Add(Templates.Make(Templates.Parse(element, "test")));

    [Theory] // may something beneath be seen?
    [InlineData("<panel size=\"1733 3750\" fill=\"#FFF\"/>", false)]
    [InlineData("<panel size=\"1733 3750\"><panel size=\"1800 3800\" fill=\"#FFF #EEE\"/></panel>", false)]
    [InlineData("<picture size=\"1733 3750\" sprite=\"logo/title\" fit=\"stretch\"/>", false)]
    [InlineData("<panel size=\"1733 3750\" fill=\"#FFF@.9\"/>", true)]
    [InlineData("<panel size=\"1733 3750\" fill=\"#FFF\" radius=\"80\"/>", true)]
    [InlineData("<panel size=\"1733 3750\" fill=\"#FFF\" alpha=\".5\"/>", true)]
    [InlineData("<panel size=\"1733 3000\" fill=\"#FFF\"/>", true)]
    [InlineData("<panel size=\"1733 3750\" fill=\"#FFF\" hidden=\"1\"/>", true)]
    [InlineData("<veil/>", true)]
    public void What_is_covered_whole_rests(string over, bool seen)
    {
        Pictures.Exact = true;
        var (_, view) = Dancer(Scene.Root.Add(new Node()));
        Add(over);
        Draw();
        Draw();
        view.Draws = 0;
        Draw();
        Pictures.Exact = false;
        Assert.Equal(seen ? 1 : 0, view.Draws);
        Assert.Equal(seen, Painter.Moves);
    }

    [Fact]
    public void What_is_out_of_sight_rests()
    {
        var (node, view) = Dancer(Scene.Root);
        Draw();
        Assert.Equal(1, view.Draws);
        node.X = 3000;
        Draw();
        Assert.Equal(1, view.Draws);
        Assert.False(Painter.Moves);
        node.X = 850;
        Draw();
        Assert.Equal(2, view.Draws);
        var list = Add(
            "<scroll size=\"1000 1000\" fade=\"0\"><column gap=\"0\" top=\"0\">"
                + string.Concat(Enumerable.Repeat("<panel size=\"900 200\"/>", 500))
                + "</column></scroll>"
        );
        var cells = list[0].Children.Select(c => Dancer(c).Item2).ToList();
        Draw();
        Assert.InRange(cells.Sum(c => c.Draws), 5, 8);
    }

    [Fact]
    public void The_ground_has_the_colour_the_game_gives_it()
    {
        Draw();
        Scene.Redraw = false;
        Scene.Background = Colour.Of(SKColors.Teal);
        Assert.True(Scene.Redraw);
        using var seen = Seen();
        Assert.Equal(SKColors.Teal, seen.GetPixel(9, 9));
    }

    [Fact]
    public void Words_change_their_place_size_and_colour()
    {
        var n = Add("<label text=\"H\" size=\"1600 300\"/>");
        n.TextColour = Styles.Colour("red");
        n.LetterSize = 200;
        (int First, int Last) Red()
        {
            using var seen = Seen();
            var row = Enumerable.Range(0, 540).Where(x => seen.GetPixel(x, 584) is { Red: > 200 }).ToList();
            return (row[0], row[^1]);
        }
        n.Align = "left";
        var left = Red();
        n.Align = "right";
        var right = Red();
        n.Align = "middle";
        var middle = Red();
        n.LetterSize = 100;
        var small = Red();
        Assert.InRange(left.First, 20, 40);
        Assert.InRange(right.Last, 500, 520);
        Assert.Equal(270, (middle.First + middle.Last) / 2, 3f);
        Assert.Equal((middle.Last - middle.First) / 2, small.Last - small.First, 3f);
    }

    [Fact]
    public void A_window_of_next_to_nothing_does_no_harm()
    {
        Add(
            "<screen title=\"99\"><scroll size=\"1600 3000\"><figure who=\"3\" move=\"idle\" tall=\"900\"/><effect kind=\"confetti\"/><label text=\"Luna\"/></scroll></screen>"
        );
        Pictures.Exact = true;
        foreach (var (w, h) in new[] { (0, 0), (1, 1), (1, 400) })
        {
            Scene.Advance(.02f);
            App.Draw(s_surface.Canvas, w, h);
        }
        Draw();
        Pictures.Exact = false;
        NoErrors();
    }

    [Theory] // a bar of 1200 that reaches far out of its faint parent
    [InlineData("turn=\"45\"", 400, 400)]
    [InlineData("turn=\"-45\" at=\"0 -500\"", 400, -900)]
    [InlineData("turn=\"90\" scale=\"2\"", 0, 1150)]
    public void What_fades_as_a_whole_is_not_cut_off(string placed, int x, int y)
    {
        Add($"<panel size=\"100\" alpha=\".9\"><panel size=\"1200 100\" fill=\"#F00\" {placed}/></panel>");
        using var map = Seen();
        const float Dots = 540 / 1733f;
        var pixel = map.GetPixel(270 + (int)(x * Dots), 584 - (int)(y * Dots));
        Assert.True(pixel is { Red: > 200, Green: < 50 }, $"{pixel}");
    }

    /// <summary>An ease that swings past its end leads there.</summary>
    [Theory]
    [InlineData(1.07f, 1)]
    [InlineData(1, -.1f)]
    public void Nothing_loses_its_looks_beyond_the_end_of_a_fade(float alpha, float blue)
    {
        const string things = """
            <row gap="20">
              <panel size="200" fill="#F0F"/><panel size="200" fill="#F00 #00F" line="#0F0 20" shadow="30 90"/>
              <panel size="200" arc="1 33 #0FF"/><label text="H" style="hero" letters="200"/>
              <picture sprite="ui/close" size="200"/><figure who="3" tall="400"/>
              <panel size="200" fill="#F00"><panel size="90" fill="#00F"/></panel>
            </row>
            """;
        Pictures.Exact = true;
        var row = Add(things);
        Draw(); // makes the pictures
        var expected = Look(MathF.Min(1, alpha), MathF.Max(0, blue));
        var seen = Look(alpha, blue);
        Pictures.Exact = false;
        Assert.Equal(expected, seen);

        SKColor[] Look(float strength, float blueness)
        {
            foreach (var thing in row.Children)
            {
                thing.Alpha = strength;
                thing.Tint = new(1, 1, blueness);
            }

            using var map = Seen();
            return map.Pixels;
        }
    }

    [Theory]
    [InlineData("", 270, 400)]
    [InlineData("way=\"right\"", 86, 584)]
    public void A_ground_runs_from_its_first_colour_to_its_last(string way, int x, int y)
    {
        Add($"<panel size=\"1200\" fill=\"#F00 #00F\" {way}/>");
        using var map = Seen();
        Assert.True(map.GetPixel(x, y).Red > 240);
        Assert.True(map.GetPixel(540 - x, 1168 - y).Blue > 240);
    }

    [Fact]
    public void Only_the_edges_of_a_list_fade()
    {
        Add(
            "<scroll size=\"1600 3000\" fade=\"0 600\"><column top=\"0\"><panel size=\"1600 6000\" fill=\"#F00\"/></column></scroll>"
        );
        Draw();
        using var map = Seen();
        int At(int y) => map.GetPixel(270, 584 - (int)(y * 540 / 1733f)).Red; // from the middle, in units
        Assert.Equal(255, At(1400));
        Assert.Equal(255, At(-800));
        Assert.InRange(At(-1200), 110, 145);
        Assert.InRange(At(-1480), 0, 25);
    }
}
