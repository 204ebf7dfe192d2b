using System.Numerics;

namespace Lumora.Tests;

public class OfficeLifeTest : GameTest
{
    static readonly Character s_first = new(55);

    static setIdolsinOffice Room => setIdolsinOffice.OnView!;

    void Enter(int members, int stage = 0)
    {
        Play.Start(0).Quit();
        Store.Set("Tutorial_N", 1);
        Store.Set("MadeFirstGroup", 2);
        Store.Set("notice_int_72", 1);
        Studio.Stage = stage;
        Group.Count = 1;
        Group.First.Members = [.. Enumerable.Range(s_first.Id, members).Select(id => new Character(id))];
        Play.Start().Enter();
    }

    // ---------------------------------------------------------------- walking

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(3, false)]
    [InlineData(4, false)]
    [InlineData(5, false)]
    [InlineData(5, true)]
    public void A_full_house_walks_about_and_nobody_is_in_a_wall_or_in_somebody_else(int stage, bool inCafeteria)
    {
        const float Head = 160;

        Enter(Group.MostMembers, stage);
        Roster.SpecialIdol = new(18);
        Store.Set("HavePet", 1);
        if (inCafeteria)
            Places.EnterCafeteria();
        Room.GetArray();
        Wait(4);

        var figures = Room.Figures.Select(figure => figure.Node).ToArray();
        var walked = new HashSet<Node>();
        for (var second = 0; second < 60; second++)
        {
            var before = figures.ToDictionary(figure => figure, figure => figure.At);
            Wait(1);
            walked.UnionWith(figures.Where(figure => figure.At != before[figure]));

            Assert.All(Room.Idol_obj_Parent.Children, walker => Assert.True(Room.Floor.Holds(walker.At), walker.Name));
            var gaps = figures.SelectMany(a => figures.Where(b => a != b).Select(b => Vector2.Abs(a.At - b.At)));
            Assert.DoesNotContain(gaps, gap => gap.X < Head && gap.Y < Head);
        }

        Assert.Equal(figures.Length, walked.Count);
    }

    // ---------------------------------------------------------------- resting

    [Theory]
    [InlineData(30, "ui/bar_mint")]
    [InlineData(29.9f, "ui/bar_coral")]
    public void The_bar_warns_only_below_thirty_percent(float hp, string bar)
    {
        Enter(members: 1);
        s_first.MaxHP = 100;
        s_first.HP = hp;

        Room.Figures[0].HPSetting();

        Assert.Equal(bar, Play.Object("HpBar_Img")!.Sprite);
    }

    // ---------------------------------------------------------------- learning

    [Theory]
    [InlineData(Gain.Practice, Stat.Dance, -5, -4)]
    [InlineData(Gain.Recording, Stat.Sing, 10, 11)]
    [InlineData(Gain.Variety, Stat.Variety, 500, 520)]
    [InlineData(Gain.Acting, Stat.Act, 1_000, 1_035)]
    [InlineData(Gain.Writing, Stat.Write, 3_000_000, 3_033_000)]
    [InlineData(Gain.Writing, Stat.Write, 100_000_000_000, 100_000_000_000)]
    [InlineData(Gain.Composing, Stat.Comp, 100_000_000_001, 100_000_000_001)]
    public void An_ability_grows_by_its_band_up_to_mastery(Gain gain, Stat stat, long before, long after)
    {
        Enter(members: 1);
        s_first[stat] = before;

        Room.Figures[0].PlusType_i = (int)gain;
        Room.Figures[0].AutoPlusAB();

        Assert.Equal(after, s_first[stat]);
    }

    [Fact]
    public void A_post_raises_a_style_beyond_32_bits()
    {
        Enter(members: 1);
        s_first[Stat.Cute] = 5_000_000_000;

        Dice.Script(null, [1, 1]);
        Room.Figures[0].Twi_Concept();

        Assert.Equal(5_000_000_001, s_first[Stat.Cute]);
    }

    // ---------------------------------------------------------------- the cafeteria

    [Fact]
    public void Who_finds_the_table_full_waits_at_the_buffet_and_a_refill_frees_all_seats()
    {
        Enter(members: 7, Studio.LastStage);
        Places.EnterCafeteria();
        for (var round = 1; round <= 2; round++)
        {
            Room.GetArray();
            foreach (var figure in Room.Figures)
                figure.Set_CAFE_position();

            Wait(15);
            Assert.Equal(
                6,
                Room.Figures.Where(figure => figure.NowEating).DistinctBy(figure => figure.Node.At).Count()
            );
        }

        Wait(12);
        Assert.All(Group.First.Members, member => Assert.Equal(101, member.MaxHP));
    }

    // ---------------------------------------------------------------- small talk

    static string Say(params double[] draws)
    {
        Dice.Script(nameof(Talkbox_controll), draws);
        Talkbox_controll.Bubble.SetData();
        return Scene.Find("Talk_t")!.Text;
    }

    static string Line(int row) => text_controll.data_talk[row];

    [Fact]
    public void Lines_suit_the_speakers_role_and_name_only_those_who_are_there()
    {
        Enter(members: 2);
        var group = Group.First;
        var second = group.Members[1];
        group.Gender = "x";
        group.Leader = s_first;
        group.Center = new(3);
        group[GroupKeys.Youngest] = second.ToString();

        Assert.Equal(s_first.Name + Line(7), Say(0, 0, 7, 0));
        Assert.Equal(second.Name, Scene.Find("TalkboxOBJ/Name")!.Text);
        Assert.Equal(["leader"], Talkbox_controll.Bubble.RandomNumberList);

        Assert.Equal(Line(20), Say(1, 0, 20));
        Assert.Equal(["youngest", "noleader"], Talkbox_controll.Bubble.RandomNumberList);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Every_trait_has_something_to_say_without_fan_club_or_leader(int members)
    {
        Enter(members);
        var namedRows = TraitTalk
            .NameFanClub.Concat([TraitTalk.NamesLeader, TraitTalk.NamesMember])
            .Select(Line)
            .ToList();
        foreach (var trait in TraitTalk.All.Keys)
        {
            foreach (var member in Group.First.Members)
                member.SetTrait(0, trait);

            for (var i = 0; i < 20; i++)
            {
                var line = Say();
                Assert.NotEmpty(line);
                Assert.DoesNotContain(line, namedRows);
            }
        }
    }

    [Fact]
    public void The_talk_waits_for_members_and_follows_its_switch()
    {
        static bool SpeaksWithin(int seconds)
        {
            for (var i = 0; i < seconds && Scene.Find("TalkboxOBJ") == null; i++)
                Wait(1);

            return Scene.Find("TalkboxOBJ") != null;
        }

        Enter(members: 0);
        Assert.False(SpeaksWithin(20));

        Group.First.Members = [s_first];
        Assert.True(SpeaksWithin(10));

        Talkbox_controll.Bubble.SetFalseTalkbox();
        Assert.False(SpeaksWithin(20));

        Talkbox_controll.Bubble.InvokeAgain();
        Assert.True(SpeaksWithin(10));
    }
}
