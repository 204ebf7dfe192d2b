using System.Collections.Concurrent;
using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Tests;

/// <summary>Everybody can be drawn in everything; layers make persons; movements lead them.</summary>
public class FiguresTest : GameTest
{
    static Look Look(string who) => Figures.Wardrobe.Person(who) ?? throw new ArgumentException(who);

    [Fact]
    public void Everything_in_the_wardrobe_can_be_drawn()
    {
        var names = Figures
            .Wardrobe.Names()
            .Where(n =>
                !n.StartsWith("set/") && !n.StartsWith("who/") && !n.StartsWith("alone/") && !n.StartsWith("drawings/")
            )
            .ToList();
        var faults = new ConcurrentBag<string>();
        Assert.Equal(152, names.Count(n => n.StartsWith("idol/")));
        Assert.Equal(4, new[] { "fh_co_", "mh_ct_", "fc_p_", "mc_s_" }.Count(f => names.Contains(f + "40")));
        Parallel.ForEach(
            names,
            name =>
            {
                foreach (var back in new[] { false, true })
                    try
                    {
                        using var doll = new Doll(Figures.Parts, Look(name), back, Faces.Of("calm"));
                        if (doll.Pieces.Count == 0 && !back)
                            faults.Add(name + ": empty");
                    }
                    catch (Exception e)
                    {
                        faults.Add($"{name}: {e.Message}");
                    }
            }
        );
        Assert.Empty(faults);
    }

    [Fact]
    public void Every_movement_plays_without_a_seam()
    {
        foreach (var name in Figures.Moves.Names)
        {
            var move = Figures.Moves[name];
            if (move.Item is { } item)
                Assert.True(Figures.Parts.Has(item), name);
            Assert.All(
                new[] { move.At(.3f).Face, move.At(.3f).Mouth },
                f => Assert.True(f == null || Figures.Parts.Has("face/" + f), $"{name}: {f}")
            );
            if (move.Once)
                continue;
            Assert.True(MathF.Abs(move.At(move.Seconds - .001f).Y - move.At(0).Y) < 3, name);
            const double weeks = 1e6;
            Assert.Equal(move.At(.3).Y, move.At(.3 + Math.Round(weeks / move.Seconds) * move.Seconds).Y, .01f);
        }
    }

    [Theory]
    [InlineData("happy", null, "happy")]
    [InlineData("happy", "sad", "sad")]
    [InlineData("singing", "sad", "singing")]
    public void A_mood_wins_over_the_smile_of_a_movement(string moving, string? mood, string mouth)
    {
        var pose = new Pose { Mouth = moving };
        var plan = Figures.Of(Look("19")).Arrange(1, 0, 0, 1, pose, Facing.Front, mood, true, Show.All, wait: true);
        Assert.Equal(mouth, plan!.Value.Mouth);
    }

    /// <summary>
    /// All paths under which the game asks for a part of somebody; {a,b} and {0-9} stand for several.
    /// </summary>
    [Theory]
    [InlineData("Character/Idols/Idol_Hair/{m,f}h_{co,ct,p,s}_{0-40}_{a,b,c,d}")]
    [InlineData("Character/Idols/Idol_Clo/{m,f}c_{co,ct,p,s}_{0-40}_{a,b,c,d}")]
    [InlineData("Character/Trains/Train_hair/{f0,f18,f29,d29,c29,b19,a19,s9,ss5}_{a,b,c,d}")]
    [InlineData("Character/Trains/Train_clo/basic_{f,d,c,b,a,s,ss}_{a,b,c,d}")]
    [InlineData("character/idols/sp_hair/Sh_{co_0,ct_1,p_1,s_1}_{b,c,d}")]
    [InlineData("Character/Idols/Sp_Clo/Sc_{co_1,ct_2,p_3,s_4}_{a,b,c}")]
    [InlineData("Character/Teachers/teachers_hair/{reco,prac,vera,act,write,comp}_th_{0-9}")]
    [InlineData("Character/Teachers/teachers_hair/reco_th_d_{0-9}")]
    [InlineData("Character/Teachers/teachers_clo/{reco,prac,vera,act,write,comp}_{tclo,leg}_{0-9}")]
    [InlineData("Character/Manager/manager_{hair,clo}_{0-9}")]
    [InlineData("Character/Manager/manager_clo_{0-9}_d")]
    [InlineData("Character/Manager/PD_hair_{0,1,3,4,6,7}")]
    [InlineData("broadcasting/pdu_hair/{w,m}_{0-35}")]
    [InlineData("broadcasting/{pdu_20_1_1,pdu_20_1_2,pdu_21}")]
    [InlineData("AhyukDae/{defalt_clo_a,clo_d}")]
    [InlineData("schedule/{camera_man_4_1,camera_man_clo_1,camera_man_clo_3}")]
    [InlineData("icon_{136,137,138,139,140}_{1,2,3,4,5,6}")]
    [InlineData("icon_{136,137,138,139,140}")]
    [InlineData("icon_{141,142,143,144}_{2,5}")]
    [InlineData("DJ_3")]
    public void Parts_of_people_are_pictures(string paths) =>
        Assert.All(Spread(paths), p => Assert.True(Pictures.Find(p)?.Size.Width > 20, p));

    static IEnumerable<string> Spread(string text)
    {
        var open = text.IndexOf('{');
        if (open < 0)
            return [text];
        var close = text.IndexOf('}');
        var inside = text[(open + 1)..close];
        var range = inside.Split('-');
        var all =
            range.Length == 2
                ? Enumerable
                    .Range(int.Parse(range[0]), int.Parse(range[1]) - int.Parse(range[0]) + 1)
                    .Select(n => n.ToString())
                : inside.Split(',');
        return all.SelectMany(one => Spread(text[..open] + one + text[(close + 1)..]));
    }

    // ---------------------------------------------------------------- on the stage

    static Node Place(string figure)
    {
        var n = Scene.Root.Add(Templates.Make(Templates.Parse(figure, "test")));
        Scene.Settle();
        return n;
    }

    /// <summary>The screen as the player sees it.</summary>
    static SKBitmap Shot()
    {
        var map = new SKBitmap(270, 584);
        using var surface = SKSurface.Create(map.Info, map.GetPixels(), map.RowBytes);
        var c = surface.Canvas;
        c.Clear(SKColors.White);
        c.Scale(270 / Scene.Width);
        c.Translate(Scene.Width / 2, Scene.Height / 2);
        Painter.Draw(c, Scene.Root);
        return map;
    }

    static int Painted(SKBitmap map) => map.Pixels.Count(p => p != SKColors.White);

    [Fact]
    public void Layers_make_one_person()
    {
        Store.Set("IdolHair19", "fh_co_15");
        Store.Set("NewHair19", "fh_co_15");
        Store.Set("IdolClo19", "basic_f");
        Store.Set("IdolSpHair19", "Sh_co_3");
        Store.Set("IdolSpClo19", "Sc_co_1");
        var n = Place("<figure tall=\"900\"><layers/></figure>");
        Wardrobe.Dress(n, new Character(19));
        Assert.Equal(
            [
                "Character/Idols/Idol_Hair/fh_co_15_b",
                "Character/Trains/Train_clo/basic_f_a",
                "Character/Trains/Train_clo/basic_f_d",
                "Character/Trains/Train_clo/basic_f_d",
            ],
            n.Children.Take(4).Select(c => c.Sprite)
        );
        Assert.Equal(
            ("Character/Idols/Sp_Hair/Anim/Sh_co_3", "Character/Idols/Sp_Clo/Sc_co_1_a"),
            (n[4].Animation, n[5].Sprite)
        );
        Shot();
        var own = n.Person.Shown!;
        Assert.Equal(Figures.Wardrobe.Person("19", "fh_co_15", null, "Sh_co_3", "Sc_co_1"), own);

        n[1].Sprite = "Character/Idols/Idol_Clo/fc_p_11_c";
        n[0].Sprite = "Character/Idols/Idol_Hair/fh_co_15_d";
        n[4].Animated = false;
        n[5].Active = false;
        Shot();
        Assert.Equal((own.Hair, own.Skin), (n.Person.Shown!.Hair, n.Person.Shown.Skin));
        Assert.NotEqual(own.Top, n.Person.Shown.Top);
        Assert.DoesNotContain(n.Person.Shown.Extras, e => e.StartsWith("sp/") || e.StartsWith("sc/"));

        // a whole other person's head brings its own face
        Assert.Equal(
            Look("manager/1"),
            Figures
                .Wardrobe.Compose(
                    "manager/0",
                    [
                        "Character/Manager/manager_hair_1",
                        "Character/Manager/manager_clo_1",
                        "Character/Manager/manager_clo_1_d",
                    ]
                )!
                .Look
        );
    }

    [Fact]
    public void People_are_printed_by_workers_and_fade_in()
    {
        var n = Place("<figure who=\"21\" tall=\"1500\" at=\"0 -700\" clothes=\"gown:sexy-ruby\"/>");
        Assert.Equal(0, Painted(Shot()));
        Figures.Wait();
        Scene.Advance(.01f);
        Shot();
        Scene.Advance(.05f);
        var soft = Shot();
        Scene.Advance(.5f);
        var solid = Shot();
        Assert.InRange(Painted(soft), 5000, Painted(solid));
        Assert.True(solid.GetPixel(135, 300).Green < soft.GetPixel(135, 300).Green);
        Assert.False(n.View!.Moves);
    }

    [Fact]
    public void Who_comes_back_as_somebody_else_is_never_seen_as_before()
    {
        var n = Place("<figure who=\"33\" tall=\"1500\" at=\"0 -700\"/>");
        Shot();
        Figures.Wait();
        Shot();
        Scene.Advance(1);
        Assert.NotEqual(0, Painted(Shot()));

        // Dressed anew in sight, the old look stays until the new one is printed.
        n.Person.Clothes = "idol:cute-candy";
        Assert.NotEqual(0, Painted(Shot()));

        n.Active = false;
        Shot();
        n.Person.Who = "77";
        n.Active = true;
        Assert.Equal(0, Painted(Shot()));

        Figures.Wait();
        Shot();
        Scene.Advance(1);
        Assert.NotEqual(0, Painted(Shot()));
    }

    /// <summary>
    /// Many are bent ahead by all processors; what is seen is the same as when each is drawn on its own, also in the
    /// frame in which the camera cuts to another place or a curtain has gone.
    /// </summary>
    [Fact]
    public void A_crowd_of_dancers_is_drawn_like_each_of_them()
    {
        var stage = Place("<panel size=\"1733 3750\"/>");
        for (var i = 0; i < 12; i++)
            Place(
                    $"<figure who=\"{i * 12}\" tall=\"700\" at=\"{i % 4 * 400 - 600} {i / 4 * 900 - 1500}\" animation=\"schedule/Animation/sche_idol_{(i % 2 == 0 ? 7 : 12)}\"/>"
                )
                .MoveTo(stage);
        Shot();
        Figures.Wait();
        Dance();
        DrawnLikeEach();

        Dance();
        stage.Scale = new(.9f);
        stage.Y += 200;
        var together = DrawnLikeEach();

        var curtain = Place("<panel size=\"1733 3750\" fill=\"black\"/>");
        Dance();
        curtain.Remove();
        stage.Children[3].X += 40;
        stage.Children[5].Remove();
        Assert.NotEqual(together, DrawnLikeEach());

        void Dance()
        {
            for (var i = 0; i < 40; i++)
            {
                Scene.Advance(1 / 60f);
                Shot();
            }
        }

        static SKColor[] DrawnLikeEach()
        {
            var together = Shot().Pixels;
            Pictures.Exact = true;
            try
            {
                Assert.Equal(Shot().Pixels, together);
                return together;
            }
            finally
            {
                Pictures.Exact = false;
            }
        }
    }

    [Theory]
    [InlineData(5)]
    [InlineData(60)]
    public void Who_walks_in_from_the_edge_is_seen_whole_and_in_place(int pixelsEachFrame)
    {
        var walkers = Enumerable
            .Range(0, 5)
            .Select(i => Place($"<figure who=\"{i}\" tall=\"700\" at=\"-900 {i * 700 - 1800}\"/>"))
            .ToList();
        Shot();
        Figures.Wait();
        Shot();
        Scene.Advance(1);
        Shot();

        foreach (var walker in walkers)
            walker.X += pixelsEachFrame * Scene.Width / 270;
        var walking = Shot().Pixels;
        var standing = Shot().Pixels;

        const int Rounding = 8;
        Assert.DoesNotContain(
            walking.Zip(standing),
            pixel => Math.Abs(pixel.First.Green - pixel.Second.Green) > Rounding
        );
    }

    [Fact]
    public void Movements_play_by_their_paths()
    {
        var n = Place("<figure who=\"30\" tall=\"1500\" at=\"0 -700\"/>");
        Pictures.Exact = true;
        try
        {
            n.Animation = "schedule/Animation/sche_idol_12";
            Wait(1);
            var once = Shot();
            n.AnimationSpeed = 0;
            Wait(1);
            Assert.Equal(once.Pixels, Shot().Pixels);
            n.AnimationSpeed = 1;
            Wait(.4);
            Assert.NotEqual(once.Pixels, Shot().Pixels);
            Assert.True(n.PlayState("jump"));
            Assert.False(n.PlayState("no such state"));
            n.Animated = false;
            var still = Shot();
            Wait(1);
            Assert.Equal(still.Pixels, Shot().Pixels);
        }
        finally
        {
            Pictures.Exact = false;
        }
    }

    [Fact]
    public void Whoever_stands_still_on_a_card_becomes_a_picture()
    {
        var card = Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    """<panel size="300 420" clip="36"><figure who="19" move="still/stand" tall="590" top="24" ground="0"/></panel>""",
                    ""
                )
            )
        );
        var person = card.Children[0].Person;
        using var map = new SKBitmap(160, 200);
        using var c = new SKCanvas(map);
        c.Translate(80, 100);
        c.Scale(.3f);
        SKColor[] Shot()
        {
            Scene.Advance(1 / 60f);
            c.Clear();
            Painter.Draw(c, Scene.Root);
            return map.Pixels;
        }
        Shot();
        Figures.Wait();
        for (var i = 0; i < 12; i++)
            Shot();
        var drawn = Shot();
        Assert.NotNull(person.Portrait);
        Pictures.Exact = true;
        try
        {
            var exact = Shot();
            Assert.InRange(drawn.Zip(exact).Count(p => Math.Abs(p.First.Red - p.Second.Red) > 40), 0, 200);
        }
        finally
        {
            Pictures.Exact = false;
        }
        person.Face = "laugh";
        Shot();
        Assert.Null(person.Portrait);
        card.Children[0].Animation = "wave";
        for (var i = 0; i < 12; i++)
            Shot();
        Assert.Null(person.Portrait);
    }

    /// <summary>The looks of fans are few, their drawings are not.</summary>
    [Fact]
    public void Fans_of_one_look_are_drawn_differently_and_stay_as_they_are()
    {
        const int fewestDrawings = 5;
        foreach (var number in Enumerable.Range(136, 5))
        {
            var look = FanLook.Numbered(number);
            var fans = Enumerable.Range(0, fewestDrawings).Select(_ => Place("<figure><layers/></figure>")).ToList();
            fans.ForEach(fan => fan[0].Sprite = look.Head);
            Shot();
            var shown = fans.Select(fan => fan.Person.Shown!).ToList();
            Assert.Equal(fewestDrawings, shown.Distinct().Count());

            fans[0][0].Sprite = look.FromBehind.Head;
            Shot();
            Assert.Equal(shown[0], fans[0].Person.Shown);
        }
    }
}
