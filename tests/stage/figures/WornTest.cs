using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Tests;

/// <summary>Hair, hats, clothes and what is held stay together, from each side and in each movement.</summary>
public class WornTest : GameTest
{
    const float Scale = .4f;
    const int Soles = 260;
    static readonly SKImageInfo s_size = new(200, 280);

    static Look Woman(string hair, string? clothes = null, string? special = null, string? held = null) =>
        Figures.Wardrobe.Person("19", hair + ":brown", clothes, special, held)!;

    static Look Man(string hair, string? special = null) =>
        Figures.Wardrobe.Person("0", hair + ":brown", null, special)!;

    static SKColor[] Draw(Look look, Pose pose, Facing facing = Facing.Front, Show show = Show.All)
    {
        using var map = new SKBitmap(s_size);
        using var surface = SKSurface.Create(map.Info, map.GetPixels(), map.RowBytes);
        surface.Canvas.Clear();
        Figures.Of(look).Draw(surface.Canvas, s_size.Width / 2, Soles, Scale, pose, facing, shadow: false, show: show);
        return map.Pixels;
    }

    static int Row(float y) => Soles - (int)((Figure.Ground - y) * Scale);

    static bool IsSolid(SKColor pixel) => pixel.Alpha > 128;

    /// <summary>Braids, tall hair, halos and bows are as large from behind as from the front.</summary>
    [Theory]
    [InlineData("f-braid", null)]
    [InlineData("m-quiff", null)]
    [InlineData("m-fade", null)]
    [InlineData("f-pixie", "Sh_p_4")]
    [InlineData("f-pixie", "Sh_p_24")]
    [InlineData("f-pixie", "Sh_ct_5")]
    [InlineData("f-pixie", "Sh_p_9")]
    [InlineData("f-pixie", "Sh_s_7")]
    public void A_head_has_the_same_outline_from_behind(string hair, string? special)
    {
        var look = hair[0] == 'm' ? Man(hair, special) : Woman(hair, special: special);

        var front = Draw(look, new(), show: Show.Head).Chunk(s_size.Width);
        var back = Draw(look, new(), Facing.Back, Show.Head).Chunk(s_size.Width);

        var different = front.Zip(back, (a, b) => a.Zip(b.Reverse()).Count(p => IsSolid(p.First) != IsSolid(p.Second)));
        const int lockOfHair = 360;
        Assert.InRange(different.Sum(), 0, lockOfHair);
    }

    /// <summary>A hat or a hood has the same outline on everybody: what sticks out elsewhere does not grow through it.</summary>
    [Theory]
    [InlineData(Facing.Front)]
    [InlineData(Facing.Left)]
    [InlineData(Facing.Back)]
    public void No_hair_grows_through_a_hat(Facing facing)
    {
        string[] women = ["f-updo", "f-buns", "f-puffs", "f-ponytail", "f-twintails", "f-curls", "f-straight"];
        string[] men = ["m-bun", "m-quiff", "m-spikes", "m-twist", "m-long"];
        var hats = Figures
            .Wardrobe.Names("Sh_")
            .Select(name => (name, Room: Room(name)))
            .Where(hat => hat.Room != null);
        const int roughEdge = 60;
        const int crown = 90;
        var faults = new List<string>();
        foreach (var (hat, room) in hats)
        {
            var brim = Row(room == "skull" ? Figure.Ground : crown);
            bool[] Outline(Look look) =>
                [.. Draw(look, new(), facing, Show.Head).Take(brim * s_size.Width).Select(IsSolid)];

            var onFlatHair = Outline(Woman("f-pixie", special: hat));
            var onMan = Outline(Man("m-crop", hat));
            foreach (var hair in women)
                Compare(hair, onFlatHair, Outline(Woman(hair, special: hat)));
            foreach (var hair in men)
                Compare(hair, onMan, Outline(Man(hair, hat)));

            void Compare(string hair, bool[] flat, bool[] tall)
            {
                if (flat.Zip(tall).Count(pixel => pixel.First != pixel.Second) is > roughEdge and var different)
                    faults.Add($"{hair} in {hat}: {different}");
            }
        }

        Assert.Empty(faults);

        static string? Room(string hat) =>
            Woman("f-pixie", special: hat)
                .Extras.Select(extra => Figures.Parts.Note(Doll.Part(extra), "room"))
                .FirstOrDefault(room => room != null);
    }

    /// <summary>Gold fringes, tails and cuffs go with the arm or the back that they belong to.</summary>
    [Fact]
    public void Nothing_floats_beside_whoever_raises_the_arms()
    {
        var pose = Figures.Moves["jump"].At(.25f);
        var clothes = Figures
            .Wardrobe.Names("set/")
            .Select(set => set["set/".Length..])
            .Where(set => !set.Contains("basic"));

        var scattered = clothes.Where(shape => Patches(Draw(Dressed(shape), pose), IsSolid) != 1);

        Assert.Empty(scattered);

        static Look Dressed(string shape) =>
            Figures.Wardrobe.Person(shape[0] == 'm' ? "0" : "19", null, shape + ":cute-sky:plain:none")!;
    }

    [Theory]
    [InlineData("fc_ct_162")]
    [InlineData("mc_ct_140")]
    public void A_fox_has_one_tail(string costume)
    {
        var fromBehind = Draw(Figures.Wardrobe.Person(costume)!, new(), Facing.Back);

        var tips = Patches(fromBehind, pixel => pixel is { Red: > 250, Green: > 250, Blue: > 250, Alpha: 255 });

        Assert.Equal(1, tips);
    }

    /// <summary>How many separate areas these pixels make; single ones are not counted.</summary>
    static int Patches(SKColor[] picture, Func<SKColor, bool> belongs)
    {
        const int smallest = 3;
        var left = Enumerable.Range(0, picture.Length).Where(i => belongs(picture[i])).ToHashSet();
        var count = 0;
        while (left.Count > 0)
        {
            var area = new Stack<int>([left.First()]);
            var size = 0;
            while (area.TryPop(out var at))
            {
                if (!left.Remove(at))
                    continue;
                size++;
                foreach (var step in new[] { 1, -1, s_size.Width, -s_size.Width })
                    area.Push(at + step);
            }
            if (size >= smallest)
                count++;
        }

        return count;
    }

    /// <summary>Tears stay on the cheeks, also of somebody whom a frame makes smaller because of a tall hat.</summary>
    [Theory]
    [InlineData("19", "", "still/stand")]
    [InlineData("19", "Sh_s_11", "still/stand")]
    [InlineData("19", "Sh_s_11", "cry")]
    [InlineData("0", "Sh_s_11", "jump")]
    public void What_lies_over_a_face_goes_with_it(string who, string hat, string move)
    {
        var card = Templates.Make(
            Templates.Parse(
                $"""
                <panel size="400 600" clip="36"><figure who="{who}" sh="{hat}" move="{move}" time=".3" tall="560" bottom="15" ground="0">
                  <over-face><panel size="9" fill="#00FF00"/></over-face>
                </figure></panel>
                """,
                ""
            )
        );
        var marked = Seen();
        card.Children[0].Children[0].Active = false;
        var face = Seen();

        var covered = face.Zip(marked).Where(dot => dot.First != dot.Second).ToList();
        var colours = new Colours();
        Figures.Parts.Fill(colours, "skin", Figures.Wardrobe.Person(who)!.Skin);
        const double shine = 20;
        Assert.Equal(SKColor.Parse(colours["skin"]).Green, covered.Average(dot => dot.First.Green), shine);

        SKColor[] Seen()
        {
            using var map = new SKBitmap(400, 600);
            using var canvas = new SKCanvas(map);
            canvas.Translate(200, 300);
            Pictures.Exact = true;
            Painter.Draw(canvas, card);
            Pictures.Exact = false;
            return map.Pixels;
        }
    }

    /// <summary>Whatever is danced, both hands stay where they hold it.</summary>
    [Theory]
    [InlineData("Sc_ct_2")]
    [InlineData("Sc_p_6")]
    public void Nobody_lets_go_of_what_is_held(string held)
    {
        var look = Woman("f-pixie", held: held);
        Draw(look, new());
        var figure = Figures.Of(look);
        SKPoint Hand(Pose pose) => figure.InHand(0, 0, 1, pose).At;

        var atRest = Hand(new());

        const int jump = 90;
        Assert.All(
            Figures.Moves.Names.SelectMany(Moments),
            pose => Assert.InRange(SKPoint.Distance(Hand(pose), atRest), 0, jump)
        );
    }

    static IEnumerable<Pose> Moments(string movement)
    {
        var move = Figures.Moves[movement];
        for (var time = 0f; time < move.Seconds; time += .25f)
            yield return move.At(time);
    }

    /// <summary>However somebody kicks or sways in a long skirt, no leg comes out beside it.</summary>
    [Theory]
    [InlineData("f-gown", 570)]
    [InlineData("f-column", 570)]
    [InlineData("f-robe", 480)]
    public void Legs_stay_in_a_long_skirt(string clothes, int hem)
    {
        var look = Woman("f-pixie", clothes + ":cute-sky:plain:none");
        string[] dances = ["schedule/Animation/sche_idol_7", "schedule/Animation/sche_idol_12"];

        var beside = dances.SelectMany(Moments).Max(LegsAboveHem);

        Assert.InRange(beside, 0, 20);

        int LegsAboveHem(Pose pose)
        {
            var above = Row(hem + Math.Min(pose.Y, 0)) * s_size.Width;
            var whole = Draw(look, pose).Take(above);
            var legless = Draw(look, pose, show: Show.Head | Show.Body);
            return whole.Zip(legless).Count(pixel => IsSolid(pixel.First) != IsSolid(pixel.Second));
        }
    }
}
