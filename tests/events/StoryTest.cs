using System.Text.RegularExpressions;

namespace Lumora.Tests;

public partial class StoryTest : EventsTest
{
    const long Fans = 10_001;
    const float Passion = 50;

    [GeneratedRegex(@"(?<who>Milo|Nova)'s (?<what>fan count|passion) \w+ : (?<amount>[+-]\d+)(?<percent>%?)")]
    private static partial Regex SummaryLine();

    static string Content => (Scene.Find("Content_t_3") ?? Scene.Find("EVENT(Clone)/Content_t"))!.Text;

    static void Answer(Event popup, Story story, bool refuses) =>
        Scene.Run(
            story.Answers switch
            {
                StoryAnswers.TakeGems => popup.Ok_Btn,
                StoryAnswers.Nod => popup.HP_OK_btn,
                _ => refuses ? popup.NO_Btn : popup.Yes_Btn,
            }
        );

    static void Close(Event popup)
    {
        Scene.Run(popup.ExitBtn);
        foreach (var topic in Scene.FindAll("NewTopic(Clone)").ToList())
            topic.Remove();
    }

    static void BeginAlike()
    {
        Members("20", "31", "46");
        Money_controll.alone = Gems;
        Money_controll.living = Money;
        foreach (var member in Group.Current.Members)
        {
            member.Fans = Fans;
            member.Passion = Passion;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_story_costs_what_it_shows_and_does_once_what_its_summary_says(bool refuses)
    {
        EnterRich();
        Assert.Equal(Enumerable.Range(0, 96), Stories.All.Select(story => story.Number));
        foreach (var story in Stories.All.Where(story => !refuses || story.Price != null))
        {
            BeginAlike();
            var popup = Tell(story.Number);
            var gemsAfter = Gems + (story.Answers == StoryAnswers.TakeGems ? 5 : 0) - (refuses ? 0 : popup.Price_alone);
            var moneyAfter = Money - (refuses ? 0 : popup.Price_living);
            Dice.Script(nameof(Change), [2, 2, 2]);

            Answer(popup, story, refuses);
            Answer(popup, story, !refuses);
            Scene.Run(popup.event_Yes_Result);

            Dice.Forget();
            Assert.Equal(
                (story.Number, gemsAfter, moneyAfter),
                (story.Number, Money_controll.alone, Money_controll.living)
            );
            Assert.Equal(refuses && story.Number <= 4 ? 2 : 3, Group.Current.MemberCount);
            AssertSummaryIsTrue(story.Number, new Character(20), isMilo: false);
            if (story.Number > 3)
                AssertSummaryIsTrue(story.Number, Milo, isMilo: true);

            Close(popup);
        }

        NoErrors();
    }

    static void AssertSummaryIsTrue(int story, Character member, bool isMilo)
    {
        var (fans, passion) = ((double)Fans, (double)Passion);
        foreach (var line in SummaryLine().Matches(Content).Where(line => isMilo || line.Groups["who"].Value == "Nova"))
        {
            var amount = int.Parse(line.Groups["amount"].Value);
            if (line.Groups["what"].Value == "fan count")
                fans *= 1 + amount / 100d;
            else
                passion += line.Groups["percent"].Value == "" ? amount : passion * amount / 100;
        }

        Assert.Equal((story, (long)fans, Math.Round(passion, 2)), (story, member.Fans, Math.Round(member.Passion, 2)));
    }

    [Fact]
    public void Every_story_has_the_pictures_that_it_names()
    {
        var settings = Stories.All.Select(story => story.Setting).ToList();
        var subjects = settings.Select(setting => setting.Subject).OfType<string>().Select(name => "event/" + name);
        var grounds = settings.Select(setting => setting.Backdrop.Sprite);
        Assert.All(subjects.Concat(grounds), path => Assert.True(Pictures.Has(path), path));
    }

    [Fact]
    public void Every_story_fits_its_popup_in_all_languages()
    {
        EnterRich();
        Group.Current.Name = Group.Current.FanClub = Milo.ChosenName = "Wonder Waves";
        Milo.Fans = 3_000_000_000;
        var cut = new List<string>();
        foreach (var language in Language.All)
        {
            setting_controll.lang_int = $"{language.Code}";
            foreach (var story in Stories.All)
            {
                Money_controll.alone = Gems;
                Money_controll.living = Money;
                var popup = Tell(story.Number);
                cut.AddRange(CutTexts(popup));
                Answer(popup, story, refuses: false);
                cut.AddRange(CutTexts(popup));
                Close(popup);
            }

            Scene.Advance(1); // the closed ones have left
        }

        Assert.Empty(cut);
    }

    static IEnumerable<string> CutTexts(Event popup)
    {
        Scene.Advance(0);
        return popup
            .Node.Family()
            .Where(node => node.Shown && node.IsLabel && node.Overflows)
            .Select(node => node.Text);
    }

    [Theory]
    [InlineData(11, false, 12_345, 12_715)]
    [InlineData(11, false, 123_456_789, 127_160_496)]
    [InlineData(21, false, 123_456_789, 127_160_495)]
    [InlineData(11, false, 880_000_000_000_000_000, 900_000_000_000_000_000)]
    [InlineData(11, false, -20_000, 0)]
    [InlineData(11, true, 123_456_789, 119_753_088)]
    public void Fans_are_counted_with_the_digits_of_a_float_and_stay_within_bounds(
        int story,
        bool refuses,
        long before,
        long after
    )
    {
        EnterRich();
        Milo.Fans = before;
        Answer(Tell(story), Stories.All[story], refuses);
        Assert.Equal(after, Milo.Fans);
    }

    [Theory]
    [InlineData(199_999, 1_030)]
    [InlineData(200_000, 1_100)]
    public void An_audition_goes_by_the_talent_for_acting(long acting, long fans)
    {
        EnterRich();
        Milo.Fans = 1_000;
        Milo[Stat.Act] = acting;
        Scene.Run(Tell(15).Yes_Btn);
        Assert.Equal(fans, Milo.Fans);
    }

    [Theory]
    [InlineData(2, true, Topic.Freedom)]
    [InlineData(2, false, null)]
    [InlineData(6, false, Topic.BestFriends)]
    [InlineData(6, true, null)]
    [InlineData(41, false, Topic.RainyNight)]
    [InlineData(64, false, Topic.Birthday)]
    [InlineData(72, false, Topic.HardWork)]
    [InlineData(73, false, null)]
    public void The_answer_decides_about_the_topic(int story, bool refuses, Topic? topic)
    {
        EnterRich();
        var known = Enum.GetValues<Topic>().Where(Topics.IsFound).ToList();
        var popup = Tell(story);
        Answer(popup, Stories.All[story], refuses);
        Close(popup);
        Assert.Equal(
            topic,
            Enum.GetValues<Topic>().Where(Topics.IsFound).Except(known).Cast<Topic?>().SingleOrDefault()
        );
    }

    [Theory]
    [InlineData(26, "event_26")]
    [InlineData(68, "reco100man_31")]
    [InlineData(78, "comp1man_31")]
    [InlineData(79, "Eventfestival_b0")]
    [InlineData(80, "EventVera_b0")]
    [InlineData(81, "EventVera_s_b31")]
    [InlineData(87, "EventHomMaster_b0")]
    public void What_happens_only_once_is_remembered(int story, string key)
    {
        EnterRich();
        Scene.Run(Tell(story).Ok_Btn);
        Assert.Equal(1, Store.Int(key));
    }

    [Fact]
    public void Who_leaves_takes_nobody_else_along()
    {
        EnterRich();
        Close(Refused(Tell(1)));
        Assert.Equal(["20", "46"], setIdolsinOffice.Idol_Numbers);
        Assert.Equal(2, setIdolsinOffice.OnView!.Figures.Count);

        Close(Refused(Tell(1)));
        Assert.Equal([new(20), new(46)], Group.Current.Members);

        static Event Refused(Event popup)
        {
            Scene.Run(popup.NO_Btn);
            return popup;
        }
    }

    [Fact]
    public void A_video_pays_for_its_own_question_only()
    {
        EnterRich();
        Money_controll.alone = 999;
        var first = Tell(0);
        Scene.Run(first.Yes_Btn);
        Scene.Run(Scene.Get<NOTIFICATION_AD>()!.AD_btn);
        Scene.Run(UnityAds_controller.GetReward);
        Assert.Equal((999, 10f), (Money_controll.alone, Milo.Passion));
        Close(first);

        var second = Tell(11);
        Scene.Run(second.Yes_Btn_Ad);
        Scene.Run(second.NO_Btn);
        Close(second);
        Tell(12);
        Scene.Run(UnityAds_controller.GetReward);
        Assert.Null(Scene.Find("EventResult"));
    }
}
