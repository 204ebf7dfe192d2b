using SkiaSharp;

namespace Lumora.Tests;

public class PicturesTest : GameTest
{
    /// <summary>The scene in as many pixels as units, 200 x 200 around the middle.</summary>
    static SKBitmap Shot()
    {
        Scene.Advance(.02f);
        var map = new SKBitmap(200, 200);
        using var c = new SKCanvas(map);
        c.Clear(SKColors.White);
        c.Translate(100, 100);
        Painter.Draw(c, Scene.Root);
        return map;
    }

    static Node Show(string element)
    {
        var n = Templates.Make(Templates.Parse(element, "test"));
        Scene.Root.Add(n);
        return n;
    }

    static SKColor At(SKBitmap map, int x, int y) => map.GetPixel(100 + x, 100 - y);

    /// <summary>A picture from code: left half red, right half blue, 100 x 100.</summary>
    public PicturesTest()
    {
        Pictures.Exact = true;
        if (Pictures.Has("test/halves"))
            return;
        Pictures.Sources.Add(path =>
            path != "test/halves"
                ? null
                : new(
                    new(100, 100),
                    c =>
                    {
                        using var p = new SKPaint { Color = SKColors.Red };
                        c.DrawRect(0, 0, 50, 100, p);
                        p.Color = SKColors.Blue;
                        c.DrawRect(50, 0, 50, 100, p);
                    }
                )
        );
    }

    public override void Dispose()
    {
        Pictures.Exact = false;
        base.Dispose();
    }

    [Fact]
    public void A_head_is_in_the_middle_of_its_picture()
    {
        Show("<picture sprite=\"Character/Idols/Idol_Hair/fh_ct_1_b\" size=\"150\"/>");
        using var map = Shot();
        var painted = Enumerable.Range(-100, 200).Where(x => At(map, x, 0) != SKColors.White).ToArray();
        Assert.InRange(painted[0] + painted[^1], -4, 4);
    }

    [Fact]
    public void Paths_ignore_case_and_a_missing_picture_is_told_once()
    {
        Assert.Same(Pictures.Find("ui/Panel")!.Path, Pictures.Find("UI/panel")!.Path);
        Assert.Null(Pictures.Find(""));
        Assert.Null(Pictures.Find(null));
        var n = Show("<picture sprite=\"ui/nothing_here\" size=\"100\"/>");
        using var a = Shot();
        using var b = Shot();
        Assert.NotEqual(SKColors.White, At(a, 0, 0));
        Assert.Single(Lines, l => l.Contains("ui/nothing_here"));
        Assert.Equal("ui/nothing_here", n.Sprite);
    }

    [Theory] // what is seen at the left and at the right edge
    [InlineData(null, .25f, "#FF0000", "#FFFFFF")]
    [InlineData("up", .3f, "#FFFFFF", "#FFFFFF")]
    [InlineData("bar", 1, "#FF0000", "#0000FF")]
    [InlineData(null, 0, "#FFFFFF", "#FFFFFF")]
    public void A_part_of_a_picture_shows(string? way, float fill, string left, string right)
    {
        var n = Show($"<panel sprite=\"test/halves\" size=\"100\" meter=\"{way}\"/>");
        n.Fill = fill;
        using var map = Shot();
        Assert.Equal(fill, n.Fill);
        Assert.Equal(SKColor.Parse(left), At(map, -40, 0));
        Assert.Equal(SKColor.Parse(right), At(map, 40, 0));
    }

    [Fact]
    public void A_tinted_head_keeps_the_hair_that_reaches_beyond_its_box()
    {
        const int besideTheBox = 53;
        var head = Show("<picture sprite=\"Character/Idols/Idol_Hair/fh_co_2_b\" size=\"100\"/>");
        head.Tint = Styles.Colour("black");

        using var map = Shot();

        Assert.Contains(Enumerable.Range(-50, 100), y => At(map, besideTheBox, y) == SKColors.Black);
    }

    [Fact]
    public void Tint_multiplies_and_saturates_and_strength_fades_the_whole()
    {
        var n = Show("<panel sprite=\"test/halves\" size=\"100\"/>");
        n.Tint = new(.5f, 1, 1, 1);
        using var a = Shot();
        Assert.InRange(At(a, -40, 0).Red, 126, 129);
        Assert.Equal(SKColors.Blue, At(a, 40, 0));
        n.Tint = new(3, 1, 1, 1);
        using var b = Shot();
        Assert.Equal(SKColors.Red, At(b, -40, 0));
        n.Tint = new(1, 1, 1, 1);
        n.Alpha = .5f;
        n.Add(new Node { Sprite = "test/halves", Size = new(100, 100) });
        using var c = Shot();
        Assert.InRange(At(c, -40, 0).Green, 125, 130); // not darker where two lie on each other
        n.Alpha = 1;
        n.Mirrored = true;
        using var d = Shot();
        Assert.Equal(SKColors.Blue, At(d, -40, 0));
    }

    [Fact]
    public void Corners_keep_their_shape_and_the_inside_is_cut()
    {
        Show("<panel sprite=\"ui/btn_lilac\" size=\"190 100\"/>");
        using var a = Shot();
        Assert.Equal(SKColors.White, At(a, -93, 47));
        Assert.NotEqual(SKColors.White, At(a, -70, 0));
        Scene.Clear();
        Show("<panel size=\"100\" clip=\"50\"><panel sprite=\"test/halves\" size=\"100\" at=\"30 0\"/></panel>");
        using var b = Shot();
        Assert.Equal(SKColors.White, At(b, 60, 0));
        Assert.Equal(SKColors.White, At(b, 45, 45));
        Assert.Equal(SKColors.Red, At(b, 10, 0));
    }

    [Fact]
    public void Images_stay_within_their_budget_and_come_back()
    {
        var (budget, paths) = (
            Pictures.Budget,
            Resources.Paths(".svg").Where(p => p.StartsWith("icon_")).Take(60).ToList()
        );
        Pictures.Budget = 400_000;
        try
        {
            var n = Show("<picture size=\"190\"/>");
            foreach (var p in paths)
            {
                n.Sprite = p;
                Shot().Dispose();
            }
            for (var i = 0; i < 5; i++)
                Shot().Dispose();
            Assert.InRange(Pictures.Bytes, 1, 400_000);
            n.Sprite = paths[0];
            using var again = Shot();
            Assert.Contains(again.Pixels, p => p != SKColors.White);
        }
        finally
        {
            Pictures.Budget = budget;
        }
    }

    [Fact]
    public void Workers_draw_when_many_are_new()
    {
        Pictures.Exact = false;
        Pictures.Budget = 0;
        Shot().Dispose();
        Shot().Dispose();
        Pictures.Budget = 64 << 20;
        var box = Scene.Root.Add(new Node());
        foreach (var p in Resources.Paths(".svg").Where(p => p.StartsWith("Food_") || p.StartsWith("icon_")))
            box.Add(new Node { Sprite = p, Size = new(150, 150) });
        Shot().Dispose();
        Assert.True(Pictures.Waiting);
        for (var i = 0; Pictures.Waiting && i < 500; i++)
        {
            Thread.Sleep(10);
            Shot().Dispose();
        }
        Assert.False(Pictures.Waiting);
        NoErrors();
    }

    [Fact]
    public void New_backdrops_are_seen_at_once_while_workers_draw_them()
    {
        static Drawing Filled(SKColor colour) =>
            new(
                new(1733, 3750),
                c =>
                {
                    Thread.Sleep(5); // longer than a frame has for new pictures
                    c.Clear(colour);
                }
            )
            {
                AnyThread = true,
            };

        Pictures.Exact = false;
        Pictures.Sources.Add(path =>
            path switch
            {
                "test/meadow" => Filled(SKColors.Green),
                "test/snow" => Filled(SKColors.Azure),
                _ => null,
            }
        );
        foreach (var season in new[] { "test/meadow", "test/snow" })
            Scene.Root.Add(new Node { Sprite = season, Size = new(1733, 3750) });
        using var first = Shot();
        Assert.True(Pictures.Waiting);
        Assert.Equal(SKColors.Azure, At(first, 0, 0));
    }

    [Fact]
    public void A_late_backdrop_leaves_its_ground_in_sight_until_it_is_there()
    {
        Pictures.Exact = false;
        const string page = """
            <panel size="1733 3750" fill="#00FF00">
              <picture sprite="ending/back_4" late="1" size="1733 3750" fit="stretch"/>
            </panel>
            """;
        Scene.Root.Add(Templates.Make(Templates.Parse(page, "test")));
        using var first = Shot();
        Assert.Equal(new SKColor(0, 255, 0), first.GetPixel(first.Width / 2, first.Height / 2));
    }
}
