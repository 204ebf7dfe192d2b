using System.Xml.Linq;
using SkiaSharp;

namespace Lumora.Tests;

public class EffectTest : GameTest
{
    static bool Draws()
    {
        using var map = new SKBitmap(160, 340);
        using var c = new SKCanvas(map);
        c.Clear(SKColors.Black);
        c.Translate(80, 170);
        c.Scale(.09f);
        Pictures.Exact = true;
        try
        {
            Painter.Draw(c, Scene.Root);
        }
        finally
        {
            Pictures.Exact = false;
        } // without waiting for workers
        return map.Pixels.Any(p => p != SKColors.Black);
    }

    [Fact]
    public void Every_kind_can_be_seen_and_a_short_one_lets_the_screen_rest()
    {
        foreach (var (name, kind) in Effects.Kinds)
        {
            var n = Scene.Root.Add(
                Templates.Make(Templates.Parse($"<effect kind=\"{name}\" size=\"1600 3600\" seed=\"5\"/>", "test"))
            );
            if (kind.Inside)
            {
                n.Remove();
                continue;
            }
            Wait(kind.Lasts > 0 ? kind.Lasts / 3 : 1);
            Assert.True(Draws(), name);
            Assert.True(Painter.Moves, name);
            if (kind.Lasts > 0) // and begins anew
            {
                Wait(kind.Lasts);
                Assert.False(Draws(), name);
                Assert.False(Painter.Moves, name);
                n.Active = false;
                n.Active = true;
                Wait(kind.Lasts / 3);
                Assert.True(Draws(), name);
            }
            n.Remove();
        }
        NoErrors();
    }

    [Fact]
    public void Bursts_and_flashes_leave_nothing_behind()
    {
        var n = Scene.Root.Add(new Node("gift"));
        foreach (var kind in new[] { "stars", "hearts" }) // hearts would rise for ever
            Effects.Burst(kind, n);
        Assert.Equal(2, n.Children.Count);
        Wait(2);
        Assert.Empty(n.Children);
        for (var i = 0; i < 10; i++)
        {
            Templates.Place("Prefab/flash_effect", n);
            Wait(.1);
        }
        Assert.InRange(n.Children.Count, 1, 4);
        Wait(.4);
        Assert.Empty(n.Children);
        Templates.Place("Prefab/Confetti/Confetti", n);
        Wait(9);
        Assert.NotNull(Scene.Find("Confetti(Clone)"));
    }

    [Fact]
    public void Confetti_keeps_off_the_words_of_a_card()
    {
        const float scale = .25f;
        const int faint = 40;
        var folder = Scene.Root.Add(new Node("Money_panel"));
        var words = Templates.Place("Prefab/NewTopic", folder);
        var confetti = Templates.Place("Prefab/Confetti/Confetti", folder);
        var everSeen = false;
        for (var look = 0; look < 12; look++)
        {
            Wait(.3);
            using var map = new SKBitmap((int)(Scene.Width * scale), (int)(Scene.Height * scale));
            using var c = new SKCanvas(map);
            c.Clear(SKColors.Black);
            c.Translate(map.Width / 2f, map.Height / 2f);
            c.Scale(scale);
            Pictures.Exact = true;
            Painter.Draw(c, confetti);
            Pictures.Exact = false;
            everSeen |= map.Pixels.Any(pixel => pixel != SKColors.Black);

            var box = WordsInSight.All().First(place => place.Label == words.Find("content_text")).Box;
            for (var x = box.Left; x < box.Right; x += 1 / scale)
            {
                var pixel = map.GetPixel((int)(map.Width / 2f + x * scale), (int)(map.Height / 2f + box.MidY * scale));
                Assert.InRange(Math.Max(pixel.Red, Math.Max(pixel.Green, pixel.Blue)), 0, faint);
            }
        }
        Assert.True(everSeen);
    }

    [Fact]
    public void A_frame_of_confetti_makes_no_garbage()
    {
        Templates.Place("Prefab/Confetti/Confetti", Scene.Root);
        using var map = new SKBitmap(160, 340);
        using var c = new SKCanvas(map);
        c.Scale(.09f);
        for (var i = 0; i < 30; i++)
            Frame();

        // The middle one of fifty frames: now and then a frame makes a picture that it keeps.
        var garbage = Enumerable.Range(0, 50).Select(_ => GarbageOfAFrame()).Order().ToArray();
        Assert.InRange(garbage[garbage.Length / 2], 0, 1000);

        long GarbageOfAFrame()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frame();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void Frame()
        {
            Scene.Advance(1 / 60f);
            Painter.Draw(c, Scene.Root);
        }
    }

    /// <summary>Everything an animation file names must exist, or a card would stay empty.</summary>
    [Fact]
    public void All_animation_files_are_sound()
    {
        var faults = new List<string>();
        var was = Templates.Fault;
        Templates.Fault = faults.Add;
        try
        {
            foreach (var path in Resources.Paths(".xml"))
            {
                var root = XDocument.Load(Resources.Find(path, ".xml")!).Root!;
                if (root.Name != "animation")
                    continue;
                var n = Scene.Root.Add(new Node("card"));
                n.Animation = path;
                if (n.Playing == null)
                    faults.Add(path + ": does not play");
                foreach (var s in root.Elements("state"))
                {
                    n.PlayState((string)s.Attribute("name")!);
                    Scene.Advance(.01f);
                    if (s.Attribute("effect") is { } e && !Effects.Kinds.ContainsKey(e.Value))
                        faults.Add($"{path}: no effect {e.Value}");
                }
                foreach (var k in root.Descendants("key"))
                    if (k.Attribute("sprite") is { } sprite && sprite.Value != "" && !Pictures.Has(sprite.Value))
                        faults.Add($"{path}: no picture {sprite.Value}");
                n.Remove();
            }
        }
        finally
        {
            Templates.Fault = was;
        }
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_grain_that_is_not_seen_hides_no_other_and_both_ways_of_drawing_agree(bool dense)
    {
        static void Place(ref Grain grain, in EffectKind.Field field, int i, float time)
        {
            grain.Alpha = i;
            grain.Size = 1500;
            grain.Y = -375;
            grain.Colour = SKColors.Red;
        }

        var kind = new EffectKind(["concert/far_fan"], Count: 2, Lasts: 0, Place) { Dense = dense };
        Scene.Root.Add(new Node("layer")).Add(new Node { Size = new(1733, 3750), View = new Effect(kind) });
        using var surface = SKSurface.Create(new SKImageInfo(54, 117));
        Scene.Advance(.01f);
        Pictures.Exact = true;
        App.Draw(surface.Canvas, 54, 117);
        Pictures.Exact = false;

        using var pixels = surface.PeekPixels();
        var head = pixels.GetPixelColor(27, 58);
        Assert.True(head is { Red: > 245, Green: < 10, Blue: < 10 }, $"{head}");
    }
}
