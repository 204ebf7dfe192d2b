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

    [Theory]
    [InlineData("GameQuit", "Sh_ct_10")]
    [InlineData("PRODU_CONCEPT", "Sh_ct_10")]
    [InlineData("PRODU_RESULT", "Sh_ct_10")]
    [InlineData("GameQuit", "Sh_s_11")]
    [InlineData("PRODU_CONCEPT", "Sh_s_11")]
    [InlineData("PRODU_RESULT", "Sh_s_11")]
    public void A_tall_hat_ends_below_the_frames_edge(string window, string hat)
    {
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            start
            enter
            open "Prefab/{window}"
            wait 1
            """
        );
        var people = Panels.Top!.Node.Family().Where(node => node.View is Person).ToList();
        people.ForEach(figure => figure.Active = true);
        var frame = people[0];
        while (frame.Proto?["clip"] == null)
            frame = frame.Parent!;

        const float strip = 12;
        var edge = frame.Screen + new Vector2(0, frame.Size.Y / 2 - strip);
        var size = new Vector2(frame.Size.X * .8f, strip);
        var bare = EdgeWith("");
        Assert.Equal(bare, EdgeWith(hat));

        SKColor[] EdgeWith(string worn)
        {
            Store.Set("IdolSpHair" + TallestHatsWearer, worn);
            people.ForEach(figure => Wardrobe.Dress(figure, new Character(TallestHatsWearer)));
            return Part(Seen(), edge, size);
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

    [Fact]
    public void What_a_show_lets_fly_stays_beneath_the_vault()
    {
        Follow(
            $"""
            use {Plays.File("00-ready.play")}
            start
            enter
            use {Plays.File("schedule/00-month.play")}
            await "SCHE_NOTIFI(Clone)"
            wait 1
            call sche_notifi_controll.btn_go_1
            wait 3
            put shop_controll.BUFF_AUTO 1
            draws fan_controll 49 99 5999
            call fan_controll.love_get
            wait 1.5
            tap "bbtn_money"
            wait 0.4
            """
        );
        var vault = Seen();
        Follow(
            """
            wait 0.4
            expect shown "Plus_money(Clone)"
            """
        );
        Assert.Equal(vault.Pixels, Seen().Pixels);
    }
}
