using SkiaSharp;

namespace Lumora.Tests;

public class SceneTest : GameTest
{
    [Fact]
    public void The_scene_stands_without_a_fault()
    {
        var faults = new List<string>();
        var told = Templates.Fault;
        Templates.Fault = faults.Add;
        try
        {
            Game.Boot();
            Scene.Advance(.02f);
        }
        finally
        {
            Templates.Fault = told;
        }
        Assert.Empty(faults);
        Assert.Equal(
            [
                "Text_cont",
                "BGM_cont",
                "Effect_sound",
                "Extra_sound",
                "Extra_sound_2",
                "Main_panel",
                "Money_panel",
                "CallTime",
                "dress_room_panel",
                "Menu_top",
                "COMPANY_LOGO",
                "MAIN",
            ],
            Scene.Find("Canvas")!.Children.Select(c => c.Name)
        );
        Assert.NotNull(Scene.Find<Main_controll>("Main_panel"));
    }

    [Fact]
    public void No_fan_follows_the_player_from_the_title_into_the_game()
    {
        var play = Play.Start();
        int Fans() => Scene.Root.Family().Count(n => n.Name == "sche_fan_1_1(Clone)");
        for (var early = 0; early < 3; early++)
        {
            if (early > 0)
            {
                play.Quit();
                Play.Start();
            }
            var before = Fans();
            for (var i = 0; i < 60 && Fans() == before; i++)
                play.Wait(1 / 60f);
            play.Wait((11 - early) / 60f);
            play.Tap("MAIN/Plz_t");
            Assert.Equal(0, Fans()); // the next one would come just now
        }
    }

    [Theory]
    [InlineData("2")]
    [InlineData("7")] // its dates are the longest
    public void A_long_name_leaves_the_date_its_place(string language)
    {
        Assert.Empty(
            Play.Follow(
                $"""
                use {Plays.File("00-ready.play")}
                set lang_int "{language}"
                set GroupName_0 "{new string('W', 40)}"
                set year_0 25
                set month_0 11
                start
                enter
                """
            )
        );
        var date = WordsInSight.BoxOf(Scene.Find("date_text")!.Parent!.Parent!);
        Assert.True(date.Right < WordsInSight.BoxOf(Scene.Find("btn_interior")!).Left);
    }

    [Fact]
    public void No_mark_of_a_Thai_caption_stands_in_the_button_above_it()
    {
        Assert.Empty(Play.Follow($"use {Plays.File("00-ready.play")}\nset lang_int \"7\"\nstart\nenter"));
        const int rim = 2; // the picture's own, which is clear
        var captions = Scene.Find("main_buttons")!.Family().Where(node => node.IsLabel).ToList();
        var buttons = Scene.Find("main_buttons")!.Family().Where(node => node.Sprite?.StartsWith("ui/main_") == true);
        var boxes = buttons.Select(WordsInSight.BoxOf).ToList();
        Assert.NotEmpty(boxes);
        var withCaptions = Seen();
        captions.ForEach(caption => caption.Alpha = 0);
        Assert.Equal(withCaptions, Seen());

        SKColor[] Seen()
        {
            var file = Path.Combine(Device.Files.Folder, "seen.png");
            new Play().Shot(file);
            using var screen = SKBitmap.Decode(file);
            var dots = screen.Width / Scene.Width;
            var pixels =
                from box in boxes
                from y in Enumerable.Range((int)((box.Top + Scene.Height / 2) * dots), (int)(box.Height * dots) - rim)
                from x in Enumerable.Range((int)((box.Left + Scene.Width / 2) * dots), (int)(box.Width * dots))
                select screen.GetPixel(x, y);
            return [.. pixels];
        }
    }
}
