using SkiaSharp;

namespace Lumora.Tests;

public class CoverTest : GameTest
{
    sealed class Probe : View
    {
        public int Drawn;
        public override bool Moves => true;

        public override void Draw(SKCanvas canvas, Node node) => Drawn++;
    }

    readonly Probe _under = new(),
        _over = new();

    /// <summary>Whether what lies beneath and what stands on a panel is drawn.</summary>
    (bool Under, bool Over) Seen(string panel, Action<Node>? change = null)
    {
        Scene.Clear();
        Scene.Root.Add(new Node("below")).Add(new Node { Size = new(100, 100), View = _under });
        var page = Scene.Root.Add(new Node("layer")).Add(Templates.Make(Templates.Parse(panel, "test")));
        page.Add(new Node { Size = new(100, 100), View = _over });
        change?.Invoke(page);
        using var surface = SKSurface.Create(new SKImageInfo(54, 117));
        _under.Drawn = _over.Drawn = 0;
        Scene.Advance(.01f);
        App.Draw(surface.Canvas, 54, 117);
        return (_under.Drawn > 0, _over.Drawn > 0);
    }

    [Fact]
    public void What_lies_under_a_solid_ground_rests()
    {
        const string page = "<panel size=\"1733 3750\" fill=\"#FFFFFF #EEEEEE\"/>",
            picture = "<picture sprite=\"{0}\" size=\"1733 3750\" fit=\"stretch\"/>";
        Assert.Equal((false, true), Seen(page));
        Assert.Equal((false, true), Seen(string.Format(picture, "logo/BG_1")));
        foreach (
            var open in new[]
            {
                "<panel size=\"1733 3750\" fill=\"#FFFFFF@.9\"/>",
                "<panel size=\"1733 3700\" fill=\"#FFFFFF\"/>",
                "<panel size=\"1733 3750\" fill=\"#FFFFFF\" radius=\"60\"/>",
                string.Format(picture, "ui/burst"),
            }
        )
            Assert.Equal((true, true), Seen(open));
        Assert.Equal((true, true), Seen(page, n => n.Alpha = .5f));
        Assert.Equal((true, true), Seen(page, n => n.Y = 90));
        Assert.Equal((true, true), Seen(page, n => n.Parent!.Scale = new(.9f, .9f)));
        Assert.Equal((true, false), Seen(page, n => n.Active = false));
        Assert.Equal((true, false), Seen(page, n => n.Covered = true));
    }

    /// <summary>How many frames of these seconds a window would draw.</summary>
    static int Drawings(float seconds)
    {
        using var surface = SKSurface.Create(new SKImageInfo(54, 117));
        var drawings = 0;
        for (var end = Scene.Time + seconds; Scene.Time < end; )
        {
            App.Frame(1 / 60f);
            if (!Scene.Redraw)
                continue;
            Pictures.Exact = true; // or a late worker would ask for a drawing
            App.Draw(surface.Canvas, 54, 117);
            Pictures.Exact = false;
            drawings++;
        }
        return drawings;
    }

    [Fact]
    public void Idols_who_walk_beneath_a_still_page_ask_for_no_drawing()
    {
        Assert.Empty(Play.Follow($"use {Plays.File("foundation/00-home.play")}"));
        Assert.Empty(Play.Follow("open Prefab/MANAGE\nwait 1\ntap btn_company"));
        Drawings(10);

        Assert.Equal(0, Drawings(10));

        App.Back();
        Drawings(1);
        Assert.True(Drawings(1) > 50, "the office is seen again");
    }

    [Fact]
    public void Only_changes_that_can_be_seen_ask_for_a_drawing()
    {
        const string scene = """
            <panel size="1733 3750">
              <panel name="room"><label name="beneath" text="a"/></panel>
              <panel name="ground" size="1733 3750" fill="#FFFFFF"><label name="upon" text="a"/></panel>
              <panel hidden="1"><label name="put_away" text="a"/></panel>
              <label name="above" text="a"/>
            </panel>
            """;
        (string What, Action<Node> Change, bool IsSeen)[] cases =
        [
            ("words beneath", all => all.Find("beneath")!.Text = "b", false),
            ("a jump beneath", all => Movement.Jump(all.Find("beneath")!), false),
            ("somebody beneath", all => all.Find("beneath")!.Person.Face = "wink", false),
            ("words in what is hidden", all => all.Find("put_away")!.Text = "b", false),
            ("words upon it", all => all.Find("upon")!.Text = "b", true),
            ("words above", all => all.Find("above")!.Text = "b", true),
            ("something above is hidden", all => all.Find("above")!.Active = false, true),
            ("the ground moves", all => all.Find("ground")!.Y = 90, true),
            ("the ground is hidden", all => all.Find("ground")!.Active = false, true),
            ("the ground goes", all => all.Find("ground")!.Remove(), true),
            ("something comes up", all => all.Add(all.Find("beneath")!), true),
        ];
        foreach (var (what, change, isSeen) in cases)
        {
            Scene.Clear();
            var all = Scene.Root.Add(Templates.Make(Templates.Parse(scene, "test")));
            Movement.Jump(all.Find("above")!); // the ground settles meanwhile
            Drawings(1);

            change(all);

            Assert.True(isSeen == Drawings(1) > 0, what);
        }
    }
}
