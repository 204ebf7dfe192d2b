namespace Lumora.Tests;

public class FeedbackTest : GameTest
{
    static Node Label()
    {
        var n = Templates.Place("Prefab/PlusTrainPoint", Scene.Root);
        Scene.Settle();
        return n;
    }

    [Fact]
    public void A_scrolling_area_gets_its_fixed_length_and_a_misplaced_controller_says_so()
    {
        var area = Scene.Root.Add(new Node("list") { Size = new(100, 1_000) });
        var content = area.Add(new Node("content") { Size = new(100, 1_000) });
        var scroll = area.Add<Scroll>();
        area.Add<scroll_controll>();
        content.Add<SettingIdolImg_controll>();
        Scene.Settle();
        Assert.Equal((100, 10_000, 9_000), (content.Size.X, content.Size.Y, scroll.Range.Y));
        NoErrors();

        content.Add<scroll_controll>();
        Scene.Settle();
        Assert.Contains(Lines, line => line.StartsWith("ERROR [scroll_controll]"));
    }

    [Theory]
    [InlineData(0, "1")]
    [InlineData(999, "+999")]
    [InlineData(1_000, "+1K")]
    [InlineData(999_999, "+999K")]
    [InlineData(1_500_000_000, "+1B")]
    [InlineData(5_000_000_000_000, "+5,000B")]
    public void A_gain_rises_for_a_second(long gain, string text)
    {
        (PlusTrainPoint.Icon_N, PlusTrainPoint.PlusPoint) = (3, gain);
        var label = Label();
        Assert.Equal((text, "BGM/effect/levelup"), (label.Text, Sound.Extra.Clip));
        Wait(.9);
        Assert.True(label.Shown);
        Wait(.2);
        Assert.True(label.Removed);
        NoErrors();
    }

    [Fact]
    public void A_lesson_tells_its_gain_in_its_last_second()
    {
        Scene.Root.Add(new Node("SCHEDULE(Clone)"));
        (
            PlusTrainPoint.Icon_N,
            PlusTrainPoint.TrainingNow,
            training_controll.VeraTrain_time,
            training_controll.Plus_Vera_T_pt
        ) = (3, true, 60, 12);
        var label = Label();
        PlusTrainPoint.Icon_N = 0;
        Scene.Root.Add(new Node("later"));
        Wait(58.9);
        Assert.Equal(0, label.Alpha);
        Wait(.2);
        Assert.Equal((1, "+12", 2), (label.Alpha, label.Text, label.Index));
        Assert.Null(Sound.Extra.Clip);
    }

    [Fact]
    public void Until_the_tap_on_the_title_only_music_is_heard()
    {
        static Sound[] Heard() => [.. Sound.All.Where(source => source.IsPlaying)];

        var title = Play.Start();
        Label();
        Assert.Equal([Sound.Music], Heard());

        title.Enter();
        Assert.Equal([Sound.Music, Sound.Buttons], Heard());
        Label();
        Assert.Contains(Sound.Extra, Heard());
    }

    [Fact]
    public void Strength_is_green_when_it_grows_and_red_when_it_falls()
    {
        PlusTrainPoint.PlusPoint_HP = -2.5f;
        var less = Label();
        PlusTrainPoint.PlusPoint_HP = 1 + 1.3000002f;
        var more = Label();
        PlusTrainPoint.PlusPoint_HP = 0;
        var same = Label();
        PlusTrainPoint.Icon_N = 7;
        var full = Label();
        Assert.Equal(["-2.5", "+2.3", "+0", "+FULL"], new[] { less, more, same, full }.Select(n => n.Text));
        Assert.Equal(
            ["#ffff0000", "#ff00c111", "#ff00c111", "#ff00c111"],
            new[] { less, more, same, full }.Select(n => n.Find("PlusPoint_t")!.TextColour.ToString())
        );
    }

    [Fact]
    public void Effects_end_by_their_names()
    {
        var nodes = new[] { "gift_2", "gem_ani(Clone)", "con_sold_out(Clone)", "something" }
            .Select(name =>
            {
                var n = Scene.Root.Add(new Node(name));
                n.Add<real_destory>();
                return n;
            })
            .ToArray();
        var gone = new List<string>();
        foreach (var seconds in new[] { .45, 2.6, 1, 20 })
        {
            Wait(seconds);
            gone.Add(string.Join(' ', nodes.Where(n => n.Removed).Select(n => n.Name)));
        }
        Assert.Equal(
            [
                "gem_ani(Clone)",
                "gift_2 gem_ani(Clone)",
                "gift_2 gem_ani(Clone) con_sold_out(Clone)",
                "gift_2 gem_ani(Clone) con_sold_out(Clone)",
            ],
            gone
        );
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData("BGM/effect/coin", false)]
    [InlineData("BGM/song/Main_song", true)]
    public void A_button_clicks_by_itself_unless_the_game_answers_with_an_effect(string? answer, bool clicks)
    {
        Sound.ClickClip = audio_controll.ClickClip;
        var button = Scene.Root.Add(new Node("button") { Size = new(200, 200) });
        button.Tapped = answer switch
        {
            null => () => { },
            "BGM/effect/coin" => audio_controll.coin,
            _ => audio_controll.main_song,
        };
        audio_controll.levelup();

        Touch.Tap(0, 0);

        Assert.Equal(clicks, Sound.Buttons.IsPlaying);
        Assert.True(Sound.Extra.IsPlaying);
        Assert.Equal(clicks ? "BGM/effect/levelup" : answer, Sound.Extra.Clip);

        Sound.Buttons.Clip = null;
        button.CanTap = false;
        Touch.Tap(0, 0);
        Assert.False(Sound.Buttons.IsPlaying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_back_key_clicks_when_it_closes_something(bool closes)
    {
        Sound.ClickClip = audio_controll.ClickClip;
        var panel = Scene.Root.Add(new Node("panel"));
        Panels.Enter(panel, closes ? panel.Remove : () => { });

        App.Back();

        Assert.Equal(closes, Sound.Buttons.IsPlaying);
    }

    [Fact]
    public void Only_music_begins_again_at_its_end()
    {
        Scene.Root.Add(new Node("COMPANY_LOGO"));
        (Action Play, bool Loops)[] clips =
        [
            (audio_controll.yeah, false),
            (audio_controll.main_song, true),
            (audio_controll.award, true),
            (audio_controll.award_drum, false),
            (audio_controll.bbangbba, false),
            (audio_controll.award_3, false),
            (audio_controll.CoolSong, true),
        ];

        foreach (var (play, loops) in clips)
        {
            play();
            Assert.Equal((Sound.Music.Clip, loops), (Sound.Music.Clip, Sound.Music.Loops));
        }
    }

    [Fact]
    public void Effects_that_come_together_are_all_heard()
    {
        Action[][] moments =
        [
            [audio_controll.heartbeat, audio_controll.yeah, audio_controll.fanfare], // a place is called
            [audio_controll.heartbeat, audio_controll.success], // the trainee is among the seven
            [audio_controll.cheering, audio_controll.fail], // the top two come, and she is passed over
        ];

        foreach (var sounds in moments)
        {
            foreach (var source in Sound.All)
                source.Clip = null;
            foreach (var play in sounds)
                play();

            Assert.Equal(sounds.Length, Sound.All.Count(source => source.IsPlaying));
        }
    }

    [Fact]
    public void Music_goes_on_when_the_next_screen_has_the_same()
    {
        var started = new List<string>();
        Sound.Started += started.Add;
        try
        {
            audio_controll.shop_song();
            audio_controll.shop_song();
            audio_controll.main_song();
            audio_controll.main_song();
            Scene.Root.Add(new Node("ENDING(Clone)"));
            audio_controll.title_sound();
            Assert.Equal(.8f, Sound.Music.Pitch);
            Store.Set("concetp_string", "PRETTY");
            audio_controll.concept_song();
            audio_controll.yeah();
            Scene.Root.Add(new Node("COMPANY_LOGO"));
            audio_controll.yeah();
        }
        finally
        {
            Sound.Started -= started.Add;
        }
        Assert.Equal(
            [
                "song/shop_song",
                "song/Main_song",
                "song/Main_song",
                "song/Title_song",
                "song/pretty_song",
                "effect/yeah",
                "effect/yeah",
            ],
            started.Select(s => s[4..])
        );
        Assert.Equal(("BGM/effect/yeah", "BGM/effect/yeah"), (Sound.Extra2.Clip, Sound.Music.Clip));
        foreach (var m in typeof(audio_controll).GetMethods().Where(m => m.IsStatic && m.GetParameters().Length == 0))
            m.Invoke(null, null);
        Assert.All(
            started.Concat([Sound.Music.Clip, Sound.Extra2.Clip, Sound.Effect.Clip]),
            clip => Assert.NotNull(Resources.Find(clip!, ".ogg"))
        );
    }
}
