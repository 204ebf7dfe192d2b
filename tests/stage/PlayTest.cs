namespace Lumora.Tests;

#pragma warning disable CS0414, IDE0044, IDE0051 // the plays look at these fields

/// <summary>A very small game: a logo, a title, and a kiosk that sells balloons.</summary>
public class kiosk_controll : Component
{
    public static int balloons = 3;
    public static long money = 5_000_000_000;
    public static float price = 12.345f;
    public static bool open_today = true;
    public static readonly List<string> colours = ["red", "blue"];
    public static Node? note;
    static string Sign { get; set; } = "Open\u00A0daily";

    Node sold_t;
    Node[] balloon = [];
    int sold;

    protected internal override void Created() => Panels.Enter(Node, close);

    public void buy()
    {
        if (balloons == 0)
        {
            Log.Error("kiosk", "no balloons");
            return;
        }
        Sound.Effect.Clip = "BGM/effect/pop";
        Sound.Effect.Play();
        balloons--;
        balloon[balloons].Active = false;
        sold_t.Text = $"{++sold} sold\nto {Dice.Int(0, 100)}";
        Store.Set("sold", sold);
        Store.Set("sold_part", sold / 3f);
        After(1, () => Store.Set("paid", "yes"));
    }

    public void close() => Node.Remove();

    public static void restock(int more = 3) => balloons = more;

    public void draw_dice() => Store.Set("dice", Dice.Int(1, 7));
}

public class kiosk_title : Component
{
    protected internal override void Created()
    {
        Store.Set("starts", Store.Int("starts") + 1);
        Store.Set(
            "clock",
            Device.Now.Clock.ToString("M/d/yyyy h:mm:ss tt", System.Globalization.CultureInfo.GetCultureInfo("en-US"))
        );
        Store.Set("lang", Device.Now.Language);
        Store.Set("online", Device.Now.Online ? 1 : 0);
    }

    void enter() => Node.Remove();
}

public class PlayTest : GameTest
{
    public PlayTest()
    {
        Templates.Define(
            "Prefab/KIOSK",
            """
            <panel controller="kiosk_controll" size="1000 1200" solid="1">
              <label name="sold_t" text="none" size="600 200" at="0 400"/>
              <picture name="balloon" sprite="icon_1" size="100" at="-200 0"/><picture name="balloon" sprite="icon_2" size="100"/><picture name="balloon" sprite="icon_3" size="100" at="200 0"/>
              <panel name="buy_btn" size="300 100" at="0 -200" tap="buy"/>
              <panel name="hidden_btn" size="300 100" at="0 -200" hidden="1" tap="buy"/>
              <input name="name_input" size="600 100" at="0 -400"/>
              <scroll name="list" size="600 200" at="0 -520"><column gap="10"><panel name="row_1" size="500 150"/><panel name="row_2" size="500 150"/><panel name="row_3" size="500 150"/><panel name="row_4" size="500 150" tap="draw_dice"/></column></scroll>
            </panel>
            """
        );
        App.Boot = () =>
        {
            Scene.Root.Add(new Node("Main_panel") { Size = new(1733, 3750) });
            var title = Scene.Root.Add(
                Templates.Make(
                    Templates.Parse(
                        """<panel name="MAIN" size="1733 3750" solid="1" hidden="1" controller="kiosk_title"><panel size="600 200" tap="enter"><label name="Plz_t" text="Tap" size="600 100"/></panel></panel>""",
                        "title"
                    )
                )
            );
            var logo = Scene.Root.Add(new Node("COMPANY_LOGO"));
            Scene.After(
                1,
                () =>
                {
                    logo.Remove();
                    title.Active = true;
                }
            );
            App.Closing = () =>
            {
                if (kiosk_controll.note != null)
                    return true;
                var ask = Scene.Root.Add(new Node("ask"));
                kiosk_controll.note = ask;
                ask.Add(new Node("yes") { Size = new(200, 200), Tapped = ok });
                Panels.Enter(ask, null);
                return false;
            };
        };
    }

    static void ok() => Stage.Device.Now.Quit();

    [Fact]
    public void Every_line_of_the_language_works() =>
        Assert.Empty(
            Play.Follow(
                """
                # the device, before the game is there
                device lang ko-KR
                device clock 2026-03-05T10:00     # a comment
                device online no
                set whole 12
                set part 12.5
                set also_part 12f
                set word "12"
                set gone 1
                set gone none
                set slot_{0..2} "{60..62}"
                file trainee.xml "<a>\n</a>"

                start 0.5
                expect shown COMPANY_LOGO
                expect hidden "MAIN"
                start
                expect hidden "COMPANY_LOGO"
                expect text "Plz_t" "Tap"
                expect store starts 1
                expect store lang "ko-KR"
                expect store online 0
                expect store clock "3/5/2026 10:00:01 AM"
                enter
                expect hidden "MAIN"

                expect store whole 12
                expect store part 12.5
                expect store part 13f                      # rounds to it
                expect store also_part 12.0
                expect store word "12"
                expect store gone none
                expect store gone 0
                expect store gone ""
                expect store slot_{0..2} "{60..62}"
                expect file trainee.xml "<a>\n"
                expect file trainee.xml
                expect file other.xml none

                open "Prefab/KIOSK"
                expect shown "KIOSK(Clone)"
                expect picture "balloon[1]" "icon_2"
                expect count "balloon" 3
                expect at "balloon[2]" 200 0
                expect at "KIOSK(Clone)/buy_btn" 0 -200.0
                draws 7 7
                draws kiosk_controll 42
                tap "buy_btn"
                expect sound "BGM/effect/pop"
                expect text "sold_t" "1 sold\nto 42"
                expect text "KIOSK(Clone)/sold_t" " 1  sold \nto 42 "   # blanks that nobody sees
                expect store paid none
                expect store sold_part 0.33
                wait 1
                expect sound "bgm/effect/POP"
                expect store paid "yes"
                expect hidden "balloon[2]"
                expect count "balloon" 2
                expect field kiosk_controll.sold 1
                expect field kiosk_controll.balloons 2
                expect field kiosk_controll.balloon[1] "balloon"
                expect field kiosk_controll.money 5000000000
                expect field kiosk_controll.price 12.3
                expect field kiosk_controll.price 12.35
                expect field kiosk_controll.open_today yes
                expect field kiosk_controll.note none
                expect field kiosk_controll.Sign "Open daily"
                expect field kiosk_controll.colours[1] "blue"
                expect field kiosk_controll.colours.Count 2

                call kiosk_controll.buy
                call kiosk_controll.reStock
                expect sound none
                expect field kiosk_controll.balloons 3
                put kiosk_controll.money 7
                put kiosk_controll.open_today no
                put kiosk_controll.colours[0] "green"
                put kiosk_controll.price 1.5
                expect field kiosk_controll.money 7
                expect field kiosk_controll.open_today no
                expect field kiosk_controll.colours[0] "green"
                type "name_input" "Luna"
                type "name_input" "Or bit"
                expect text "name_input" "Or bit"
                tap "row_4"                                # scrolls there; buying took one 7, this takes the other
                expect store dice 7
                set whole 13
                expect store whole 13
                back
                expect hidden "KIOSK(Clone)"

                quit
                expect store sold 2
                expect field kiosk_controll.money 5000000000
                expect field kiosk_controll.colours[0] "red"
                device lang en-US
                start 0
                expect store starts 1
                start
                expect store starts 2
                expect store lang "en-US"
                """
            )
        );

    [Theory]
    [InlineData("expect store whole 11", "found 12")]
    [InlineData("expect store whole 12f", "found 12")]
    [InlineData("expect store whole \"12\"", "found 12")]
    [InlineData("expect store whole none", "found 12")]
    [InlineData("expect text \"sold_t\" \"none.\"", "found \"none\"")]
    [InlineData("expect hidden \"sold_t\"", "found it is shown")]
    [InlineData("expect shown \"nothing\"", "found no such object")]
    [InlineData("expect shown \"hidden_btn\"", "found no such object")]
    [InlineData("expect shown \"balloon[3]\"", "found no such object")]
    [InlineData("expect at \"balloon[0]\" -200.1 0", "found -200 0")]
    [InlineData("expect count \"balloon\" 2", "found 3")]
    [InlineData("expect picture \"balloon[0]\" \"icon_2\"", "found \"icon_1\"")]
    [InlineData("expect sound \"BGM/x\"", "found nothing")]
    [InlineData("expect file save.xml \"x\"", "found no such file")]
    [InlineData("expect field kiosk_controll.price 12.3456", "found 12.345f")]
    [InlineData("expect field kiosk_controll.prize 1", "kiosk_controll has no field prize")]
    [InlineData("expect field kiosk_title.x 1", "kiosk_title has no field x")]
    [InlineData("tap \"hidden_btn\"\nexpect store whole 1", "there is no hidden_btn\n    the rest was not played")]
    [InlineData("tap \"sold_t\"", null)]
    [InlineData(
        "set whole 5000000000",
        "5000000000 is no value: 12 is a whole number, 12.5 or 12f a float, \"12\" a text, none removes the key\n    the rest was not played"
    )]
    [InlineData(
        "put kiosk_controll.balloons 0\ncall kiosk_controll.buy",
        "the log tells an error: [kiosk] no balloons"
    )]
    [InlineData("open \"Prefab/NONE\"", "there is no template Prefab/NONE\n    the rest was not played")]
    [InlineData("call kiosk_title.enter", "no kiosk_title is shown\n    the rest was not played")]
    [InlineData("type \"balloon[0]\" \"x\"", "balloon[0] is no field to type in\n    the rest was not played")]
    public void What_is_wrong_is_told_with_its_line(string lines, string? told)
    {
        Assert.Empty(Play.Follow("set whole 12\nstart\nenter\nopen \"Prefab/KIOSK\""));
        var count = lines.Split('\n').Length;
        var wrong = string.Join("\n", Play.Follow("\n" + lines));
        Assert.Equal(
            told == null
                ? ""
                : $"play:{(told.Contains("rest") ? 2 : count + 1)}: {lines.Split('\n')[told.Contains("rest") ? 0 : ^1]}\n    {told}",
            wrong
        );
    }

    [
        Theory,
        InlineData("dance"),
        InlineData("tap"),
        InlineData("expect store x"),
        InlineData("expect at x 1"),
        InlineData("expect shown x y"),
        InlineData("expect colour x"),
        InlineData("tap \"x"),
        InlineData("use nowhere.play"),
        InlineData("set a_{0..2} {0..3}")
    ]
    public void A_play_that_cannot_be_read_is_not_begun(string line) =>
        Assert.StartsWith("play:1: ", Assert.Throws<PlayFailed>(() => Play.Follow(line + "\nstart")).Message);

    [Fact]
    public void Fields_are_set_and_time_passes_while_the_game_is_closed()
    {
        foreach (var n in new[] { 1, 2 })
            Device.Files.Write($"part_{n}.play", $"set part_{n} {n}");
        Device.Files.Write(
            "whole.play",
            """
            use part_{1..2}.play
            put kiosk_controll.balloons 9
            put kiosk_controll.open_today false
            call kiosk_controll.restock
            wait 3600
            start
            expect store part_{1..2} {1..2}
            expect store clock "3/5/2026 11:00:01 AM"
            expect field kiosk_controll.balloons 3
            expect field kiosk_controll.open_today no
            """
        );
        Assert.Empty(Play.Run(Device.Files.Place("whole.play")));
    }

    [Fact]
    public void A_covered_object_cannot_be_tapped_until_it_is_free()
    {
        var play = Play.Start().Enter().Open("Prefab/KIOSK");
        var veil = Scene.Root.Add(new Node("veil") { Size = new(1733, 3750), Solid = true });
        Assert.Equal("buy_btn is covered by veil", Assert.Throws<PlayFailed>(() => play.Tap("buy_btn")).Message);
        Scene.After(.5f, veil.Remove);
        play.Tap("buy_btn");
        Assert.Equal(1, Store.Int("sold"));
    }

    [Fact]
    public void A_thing_far_down_a_list_is_tapped_like_the_first()
    {
        App.Boot = Game.Boot;
        Assert.Empty(Play.Follow($"use {Plays.File("foundation/00-full.play")}\nstart\nenter\ntap inven_btn"));
        var last = Scene.Get<CellList>()!.Node.Children[^1];
        Assert.Empty(last.Children);

        Assert.Empty(Play.Follow($"tap \"{last.Name}\"\nexpect shown \"Inven_SelectIdol_Panel\""));
    }

    [
        Theory,
        InlineData("expect store lang_int \"2\"", 0, "everything is as expected"),
        InlineData("expect store lang_int \"3\"", 1, ":3: expect store lang_int \"3\"\n    found \"2\""),
        InlineData("dance", 1, "there is no such line")
    ]
    public void The_command_plays_a_file_and_tells_what_was_wrong_with_its_exit_code(string line, int code, string said)
    {
        var file = Path.Combine(Device.Files.Folder, "one.play");
        File.WriteAllText(file, "# one\nstart 0\n" + line);
        var info = new System.Diagnostics.ProcessStartInfo(
            "dotnet",
            [typeof(Lumora.Desktop.Window).Assembly.Location, "play", file]
        )
        {
            RedirectStandardOutput = true,
        };
        using var game = System.Diagnostics.Process.Start(info)!;
        var told = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        Assert.Contains(said, told.Replace("\r", ""));
        Assert.Equal(code, game.ExitCode);
    }
}
