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
}
