using System.Numerics;
using SkiaSharp;

namespace Lumora.Tests;

/// <summary>Nothing lies over what the player looks at, and no frame cuts it off.</summary>
public class InSightTest : GameTest
{
    const int TallestHatsWearer = 31;

    static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    /// <summary>The screen at this moment.</summary>
    SKBitmap Seen()
    {
        var file = Path.Combine(Device.Files.Folder, "seen.png");
        new Play().Shot(file);
        return SKBitmap.Decode(file);
    }

    /// <summary>The colours in a part of the screen, which is given in the units of the scene.</summary>
    static SKColor[] Part(SKBitmap screen, Vector2 middle, Vector2 size)
    {
        var dots = screen.Width / Scene.Width;
        var left = (int)((middle.X + (Scene.Width - size.X) / 2) * dots);
        var top = (int)((-middle.Y + (Scene.Height - size.Y) / 2) * dots);
        var colours =
            from y in Enumerable.Range(top, (int)(size.Y * dots))
            from x in Enumerable.Range(left, (int)(size.X * dots))
            select screen.GetPixel(x, y);
        return [.. colours];
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(7)]
    [InlineData(14)]
    public void Nobody_hides_the_players_trainee_when_the_show_films_her(int place)
    {
        const int leaders = pdu_get_team.TeamCount;
        const float eyesHeight = .75f;
        const float faceWidth = 100;
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            use {Plays.File("survival/00-season.play")}
            use {Plays.File("survival/00-top-21.play")}
            set Pdu_Rank_Info_1 "2/0/N0/268000"
            set Pdu_Rank_Info_{place - 1} "6/20//530000"
            start
            enter
            open "Prefab/pdu_get_team"
            wait 8
            """
        );
        var filmed = Seen();

        var trainee = Play.Object(
            place <= leaders ? $"tc_trainee_obj[{place - 1}]" : $"o_trainee_obj[{place - leaders - 1}]"
        )!;
        foreach (var other in trainee.Parent!.Children.Where(figure => figure != trainee))
            other.Active = false;

        var face = trainee.Screen + new Vector2(0, trainee.Person.Tall * eyesHeight) * trainee.ScreenScale;
        var size = new Vector2(faceWidth) * trainee.ScreenScale;

        const int rounding = 16;
        Assert.DoesNotContain(
            Part(Seen(), face, size).Zip(Part(filmed, face, size)),
            pixel => Math.Abs(pixel.First.Red - pixel.Second.Red) > rounding
        );
    }

    /// <summary>In whatever frame of whatever template somebody stands. A round one shows a face alone.</summary>
    [Theory, MemberData(nameof(TemplateTest.All), MemberType = typeof(TemplateTest))]
    public void A_tall_hat_ends_below_the_frames_edge(string path)
    {
        var window = Templates.Make(path);
        foreach (var node in window.Family())
            node.Active = true;

        foreach (var people in window.Family().Where(node => node.View is Person).GroupBy(FrameAround))
        {
            if (people.Key is not { } frame || frame.Proto!.Coat.Clip * 2 >= frame.Size.Y)
                continue;

            var bare = EdgeWith("");
            Assert.Equal(bare, EdgeWith("Sh_ct_10"), IsAlike);
            Assert.Equal(bare, EdgeWith("Sh_s_11"), IsAlike);

            byte[] EdgeWith(string worn)
            {
                Store.Set("IdolSpHair" + TallestHatsWearer, worn);
                foreach (var figure in people)
                    Wardrobe.Dress(figure, new Character(TallestHatsWearer));
                return Edge(frame, s_up);
            }
        }
    }

    [Fact]
    public void The_costume_shop_stays_until_its_list_lies_over_it()
    {
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            set evnet_getclo_int 1200
            start
            enter
            tap "event_getclo(Clone)"
            wait 1
            """
        );
        var before = Brightness();
        Touch.Tap(Play.Object("btn_haed")!.Screen.X, Play.Object("btn_haed")!.Screen.Y);
        for (var frame = 0; frame < 20; frame++)
        {
            Scene.Advance(1 / 60f);
            Assert.InRange(Brightness(), .8 * before, 1.2 * before);
        }

        double Brightness() => Part(Seen(), default, new(1400, 2000)).Average(dot => dot.Red + dot.Green + dot.Blue);
    }

    /// <summary>With each hat a person is printed anew, and the rims of trousers may turn out a trace softer.</summary>
    static bool IsAlike(byte one, byte other) => Math.Abs(one - other) < 128;

    static Node? FrameAround(Node person)
    {
        var frame = person.Parent;
        while (frame != null && !(frame.Proto?.Coat.Clip > 0))
            frame = frame.Parent;
        return frame;
    }

    static readonly Vector2 s_up = Vector2.UnitY;
    static readonly Vector2 s_right = Vector2.UnitX;

    /// <summary>The colours of a strip inside a frame, along one of its edges and between the round corners.</summary>
    static byte[] Edge(Node frame, Vector2 side)
    {
        var strip = MathF.Min(12, frame.Size.Y / 60);
        var across = Vector2.Abs(side);
        var size = (Vector2.One - across) * frame.Size * .8f + across * strip;
        var middle = side * (frame.Size / 2 - new Vector2(strip));
        using var seen = new SKBitmap((int)size.X, (int)size.Y);
        using var canvas = new SKCanvas(seen);
        canvas.Translate(size.X / 2 - middle.X, size.Y / 2 + middle.Y);
        Pictures.Exact = true;
        Painter.Draw(canvas, frame);
        Pictures.Exact = false;
        return seen.Bytes;
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(10)]
    public void The_months_picture_shows_all_hair_of_everybody(int members)
    {
        const int widestHairsWearer = 46;
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            set NumofIdols_0 {members}
            {string.Join('\n', Enumerable.Range(0, members).Select(i => $"set Idol_Member_Numbers_0_{i} \"{i}\""))}
            start
            enter
            open "Prefab/SCHE_RESULT"
            wait 1
            """
        );
        var people = Scene.Find("posing")!.Children.Where(figure => figure.Active).ToList();
        Assert.Equal(members, people.Count);
        Store.Set("IdolSpHair" + widestHairsWearer, "Sh_s_11");
        people.ForEach(figure => Wardrobe.Dress(figure, new Character(widestHairsWearer)));

        var frame = FrameAround(people[0])!;
        Vector2[] sides = [s_up, s_right, -s_right];
        var seen = sides.Select(side => Edge(frame, side)).ToList();
        people.ForEach(figure => figure.Active = false);
        Assert.Equal(sides.Select(side => Edge(frame, side)), seen);
    }

    /// <summary>What runs, what the player opens over it, when something is won, and the name or picture of that.</summary>
    public static TheoryData<string, string, double, string> WonBeneathWindows
    {
        get
        {
            var month = $"""
                {Begun()}
                use {Plays.File("schedule/00-month.play")}
                await "SCHE_NOTIFI(Clone)"
                """;
            var autographs = $"""
                {month}
                wait 1
                call sche_notifi_controll.btn_go_1
                wait 3
                put shop_controll.BUFF_AUTO 1
                """;
            var hearts = $"""
                {autographs}
                draws fan_controll 49 99 5999
                call fan_controll.love_get
                wait 0.9
                """;
            var gem = $"""
                {autographs}
                draws fan_controll 125 125 125
                call fan_controll.love_get
                wait 0.4
                """;
            var flyingGem = $"""
                {gem}
                wait 1.7
                """;
            var awards = $"""
                {Begun("schedule/00-december.play")}
                use {Plays.File("schedule/00-month.play")}
                use {Plays.File("schedule/00-last-week.play")}
                call sche_notifi_controll.btn_go_4
                tap "go_btn1"
                wait 7.2
                tap "go_btn2"
                wait 8
                put talk_box_talk_controll.award_select 3
                """;
            var concert = $"""
                {Begun("concert/00-concert.play")}
                use {Plays.File("concert/00-plan.play")}
                use {Plays.File("concert/00-sale.play")}
                wait 19.5
                call concert_sell.concert_go
                wait 3
                """;

            const string vault = "tap \"bbtn_money\"";
            const string question = $"""
                {vault}
                wait 0.3
                call cashshop_controll.btn_money_1
                """;
            const string closing = "call GameQuit.MayClose";
            return new()
            {
                { hearts, vault, 1.2, "Plus_money(Clone)" },
                { hearts, question, .9, "Plus_money(Clone)" },
                { hearts, closing, 1.2, "Plus_fan(Clone)" },
                { hearts, "open \"Prefab/NOTIFICATION\"", 1.2, "Plus_money(Clone)" },
                { hearts, "call Main_controll.open_quest", 1.2, "Plus_money(Clone)" },
                { hearts, "call Main_controll.open_setting", 1.2, "Plus_money(Clone)" },
                { gem, question, 1.5, "icon_12" },
                { gem, closing, 1.8, "icon_12" },
                { flyingGem, vault, .4, "icon_12" },
                { month, closing, 4.1, "icon_14" },
                { awards, question, 28, "award_get_gem(Clone)" },
                { concert, vault, 32, "con_sold_out(Clone)" },
            };
        }
    }

    static string Begun(string play = "00-ready.play") =>
        $"""
            use {Plays.File("00-ready.play")}
            use {Plays.File(play)}
            set alone 1000
            start
            enter
            """;

    [Theory, MemberData(nameof(WonBeneathWindows))]
    public void What_a_show_lets_fly_stays_beneath_windows(string show, string windows, double seconds, string won)
    {
        Follow(show);
        var alreadyOpen = Panels.All.Select(open => open.Node).ToList();
        Follow(windows);
        Wait(seconds);
        Assert.Contains(
            Scene.Root.Family(),
            node => node.Shown && (node.Name == won || node.Sprite == won && node.Sway != null)
        );

        // The purse alone may lie over what the player has opened.
        Scene.Find("purse_bar")!.Active = false;
        var seen = Seen();
        foreach (var window in Panels.All.Select(open => open.Node).Except(alreadyOpen).ToList())
            window.MoveTo(Scene.Root);
        Assert.Equal(seen.Pixels, Seen().Pixels);
    }
}
