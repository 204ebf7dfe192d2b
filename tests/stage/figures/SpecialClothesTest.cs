using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Tests;

/// <summary>The layers of a special item say what is in front; they have to agree with the game's list.</summary>
public class SpecialClothesTest : GameTest
{
    const float Scale = .5f;

    /// <summary>
    /// What is behind shows its straps on the chest; what is in front is partly under the arms that hold it.
    /// </summary>
    const double LeastInFront = .3;

    static readonly SKImageInfo s_size = new(400, 400);

    /// <summary>Some items fly around their wearer, so several moments count.</summary>
    static readonly float[] s_moments = [.1f, .4f, .7f, 1, 1.3f];

    [Fact]
    public void The_listed_ones_are_drawn_in_front_of_their_wearer_and_all_others_behind()
    {
        var items = Figures.Wardrobe.Names().Where(name => name.StartsWith("Sc_")).ToList();

        var inFront = items.Where(item => ShareInFront(item) > LeastInFront);

        Assert.Equal(Main_controll.SpcloFrontN.Order(), inFront.Order());
    }

    /// <summary>Where the item and its wearer meet: how much of that shows the item.</summary>
    static double ShareInFront(string item)
    {
        const string who = "0"; // short hair: long hair falls behind wings
        var plain = Figures.Wardrobe.Person(who)!;
        var dressed = Figures.Wardrobe.Person(who, null, null, null, item)!;
        var alone = new Look
        {
            Sex = plain.Sex,
            Bare = true,
            Extras = [.. dressed.Extras.Except(plain.Extras)],
        };

        var wearerPixels = Pixels(plain);
        var itemPixels = Pixels(alone);
        var bothPixels = Pixels(dressed);
        var meeting = Enumerable
            .Range(0, bothPixels.Length)
            .Where(i => IsSolid(wearerPixels[i]) && IsSolid(itemPixels[i]))
            .ToList();

        Assert.NotEmpty(meeting);
        var shown = meeting.Count(i =>
            Distance(bothPixels[i], itemPixels[i]) < Distance(bothPixels[i], wearerPixels[i])
        );
        return (double)shown / meeting.Count;
    }

    static SKColor[] Pixels(Look look) => [.. s_moments.SelectMany(moment => Pixels(look, moment))];

    static SKColor[] Pixels(Look look, float moment)
    {
        using var map = new SKBitmap(s_size);
        using var surface = SKSurface.Create(map.Info, map.GetPixels(), map.RowBytes);
        surface.Canvas.Clear();
        var pose = new Pose { Time = moment };
        Figures.Of(look).Draw(surface.Canvas, s_size.Width / 2, s_size.Height * .9f, Scale, pose, shadow: false);
        return map.Pixels;
    }

    static bool IsSolid(SKColor pixel) => pixel.Alpha > 200;

    static int Distance(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
