using System.Numerics;

namespace Lumora.Tests;

public class LayoutTest : GameTest
{
    static Node Make(string inside, string way = "<panel size=\"1000 600\">") =>
        Scene.Root.Add(Templates.Make(Templates.Parse(way + inside + "</" + way[1..way.IndexOf(' ')] + ">", "test")));

    static string Where(Node n) =>
        FormattableString.Invariant(
            $"{MathF.Round(n.X, 1)} {MathF.Round(n.Y, 1)} {MathF.Round(n.Size.X, 1)} {MathF.Round(n.Size.Y, 1)}"
        );

    const string Row = "<row size=\"1000 200\" gap=\"20\" ",
        Column = "<column size=\"400 1000\" gap=\"20\" ",
        A = "<panel name=\"a\" size=\"100\"/>",
        B = "<panel name=\"b\" size=\"200 50\"/>";

    [Theory] // place seen from the middle of the parent, y up; then width and height
    // in a panel: from the middle, or from the edges
    [InlineData("<panel name=\"a\" size=\"100 40\" at=\"-30 50\"/>", "-30 50 100 40")]
    [InlineData("<panel name=\"a\" size=\"100\" left=\"10\" top=\"20\"/>", "-440 230 100 100")]
    [InlineData("<panel name=\"a\" left=\"100\" right=\"200\" bottom=\"0\" size=\"- 60\"/>", "-50 -270 700 60")]
    [InlineData("<panel name=\"a\" size=\"50% *\" nudge=\"5 -10\"/>", "5 -10 500 600")]
    [InlineData("<panel name=\"a\" pad=\"10 20\"><panel size=\"100 30\"/></panel>", "0 0 120 70")]
    [InlineData("<picture name=\"a\" sprite=\"ui/panel\" size=\"140\"/>", "0 0 140 140")]
    [InlineData("<figure name=\"a\" tall=\"500\" at=\"100 -200\"/>", "100 -200 260 500")] // stands on its place
    // in a row
    [InlineData(Row + ">" + A + B + "</row>", "-450 0 100 100", "-280 0 200 50")]
    [InlineData(Row + "spread=\"end\" align=\"end\">" + A + B + "</row>", "230 -50 100 100", "400 -75 200 50")]
    [InlineData(
        Row + "spread=\"between\" align=\"stretch\">" + A + "<panel name=\"b\" size=\"200 -\"/></row>",
        "-450 50 100 100",
        "400 0 200 200"
    )]
    [InlineData(
        Row
            + "pad=\"50 0\"><panel name=\"a\" size=\"* 100\" grow=\"1\"/><panel name=\"b\" size=\"* 100\" grow=\"3\"/></row>",
        "-340 0 220 100",
        "120 0 660 100"
    )]
    [InlineData(Row + "align=\"stretch\"><panel name=\"a\" size=\"100 50%\"/></row>", "-450 50 100 100")]
    // what is hidden, free or left out takes no room
    [InlineData(
        Row + "><panel size=\"300\" hidden=\"1\"/>" + A + "<panel size=\"300\" free=\"1\"/>" + B + "</row>",
        "-450 0 100 100",
        "-280 0 200 50"
    )]
    [InlineData(Row + "><panel size=\"300\" hidden=\"1\" keep=\"1\"/>" + A + "</row>", "-130 0 100 100")]
    [InlineData(Row + "><panel size=\"300\" if=\"0\"/>" + A + "</row>", "-450 0 100 100")]
    // in a column and a grid
    [InlineData(Column + "align=\"middle\">" + A + B + "</column>", "0 450 100 100", "0 355 200 50")]
    [InlineData(
        "<grid columns=\"3\" gap=\"50 10\" cell=\"80\" size=\"1000 600\"><panel/><panel/><panel name=\"a\"/><panel name=\"b\" size=\"100 20\"/></grid>",
        "350 260 300 80",
        "-350 170 100 20"
    )]
    public void Templates_say_where_things_are(string inside, params string[] wanted)
    {
        var all = Make(inside);
        Assert.Equal(wanted[0], Where(all.Find("a")!));
        if (wanted.Length > 1)
            Assert.Equal(wanted[1], Where(all.Find("b")!));
    }

    [Fact]
    public void Places_follow_a_change_at_once_and_the_game_has_the_last_word()
    {
        var row = Make(Row + "spread=\"middle\">" + A + "<label name=\"words\" text=\"a\"/>" + B + "</row>")
            .Find("a")!
            .Parent!;
        var (a, words, b) = (row[0], row[1], row[2]);
        var before = b.X;
        words.Text = "a much longer text";
        Assert.True(b.X > before + 100);
        Assert.Equal(words.X + words.Size.X / 2 + 120, b.X, .1);
        words.Active = false;
        Assert.Equal("-110 0 100 100", Where(a));
        Assert.Equal("60 0 200 50", Where(b));
        a.At = new(7, 8);
        a.Size = new(300, 10);
        Scene.Advance(.02f);
        Assert.Equal("7 8 300 10", Where(a));
        Assert.Equal("160 0 200 50", Where(b)); // it keeps its room in the row
    }

    [Fact]
    public void Hidden_things_have_their_place_before_they_are_seen()
    {
        var panel = Make(
            "<panel name=\"box\" hidden=\"1\" size=\"500\"><column size=\"500\" gap=\"0\"><panel size=\"100\"/><panel name=\"a\" size=\"100\"/></column></panel>"
        );
        Scene.Advance(.02f);
        Assert.Equal("-200 -50 100 100", Where(panel.Find("a")!));
        panel.Find("box")!.Active = true;
        Scene.Advance(.02f);
        Assert.Equal("-200 -50 100 100", Where(panel.Find("a")!));
        var free = Templates.Make(
            Templates.Parse("<panel size=\"400\"><panel name=\"a\" size=\"100\" left=\"0\"/></panel>", "test")
        );
        Assert.Equal(-150, free.Find("a")!.X); // even before it is in the scene
    }

    [Fact]
    public void Objects_made_by_code_lie_where_they_are_put()
    {
        var n = Scene.Root.Add(new Node("plain") { Sprite = "ui/panel" });
        Assert.Equal("0 0 280 280", Where(n)); // as large as its picture
        n.Size = new(50, 60);
        n.X = 70;
        Scene.Advance(.02f);
        Assert.Equal("70 0 50 60", Where(n));
        n.NativeSize();
        Assert.Equal(new Vector2(280, 280), n.Size);
        var child = n.Add(new Node { At = new(5, 5) });
        Assert.Equal(new Vector2(75, 5), child.Screen);
    }

    [Fact]
    public void Words_in_a_row_at_a_point_keep_their_size()
    {
        var point = Make(
            "<panel size=\"0 0\"><row><picture sprite=\"icon_12\" size=\"75\"/><label text=\"+861\"/></row></panel>"
        )[0];
        Scene.Advance(.02f);
        var words = point[0][1];
        Assert.Equal(words.Style.Size, words.Words!.Size);
    }

    [Fact]
    public void Only_what_changed_is_arranged_anew()
    {
        var list = Make(
            "<column size=\"1000 -\" gap=\"5\">"
                + string.Concat(
                    Enumerable.Repeat(
                        "<row gap=\"9\"><picture sprite=\"ui/panel\" size=\"90\"/><label text=\"name\"/><label text=\"12\"/></row>",
                        500
                    )
                )
                + "</column>"
        )[0];
        Scene.Advance(.02f);
        // The quickest of many, since other programs may hold up any of them.
        double Time(Action<int> change) =>
            Enumerable
                .Range(0, 20)
                .Min(i =>
                {
                    var clock = System.Diagnostics.Stopwatch.StartNew();
                    change(i);
                    Layout.Update();
                    return clock.Elapsed.TotalMilliseconds;
                });

        double all = Time(_ =>
            {
                foreach (var n in list.Family())
                    n.Changed(true);
            }),
            one = Time(i => list[250][1].Text = "name " + i);
        Assert.InRange(one, 0, all / 3);
    }

    [Theory] // where the owner of the words stands, and the middle of the words then, both on the screen
    [InlineData(0, 0)]
    [InlineData(800, 654.5)]
    [InlineData(-800, -654.5)]
    [InlineData(1300, 1088)] // gone, and the words with it
    [InlineData(450, 288, "size=\"1000 600\" clip=\"0\"")]
    [InlineData(800, 654.5, "size=\"0 0\" scale=\"-1 1\"")]
    public void Words_go_aside_where_the_edge_would_cut_them_off(
        float owner,
        float wanted,
        string frame = "size=\"0 0\""
    )
    {
        var words = Make("<panel name=\"words\" size=\"400 100\" in-sight=\"1\"/>", $"<panel {frame}>").Find("words")!;
        var runner = words.Parent!.Add(new Node());
        words.MoveTo(runner);
        runner.Scale = default; // it grows out of nothing
        Wait(.02);
        runner.Scale = Vector2.One;
        foreach (var (at, seen) in new[] { (owner, wanted), (0, 0), (owner, wanted) })
        {
            runner.Screen = new(at, 0);
            Wait(.02);
            Assert.Equal(seen, words.Screen.X, .1f);
        }
    }
}
