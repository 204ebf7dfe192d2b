using System.Numerics;

namespace Lumora.Tests;

public class TalkTest : StageTest
{
    const string Speaker = nameof(talk_box_talk_controll);

    [Theory]
    [InlineData(3, "Idol16")]
    [InlineData(1, "Idol15")]
    public void An_answer_names_another_member_and_who_is_alone_names_herself(int members, string named)
    {
        Found(members);
        Perform(13);
        talk_box_talk_controll.visible_talk_N = 3;
        Dice.Script(Speaker, [0, 0]);
        Wait(3.4);
        Assert.Equal($"Idol15 : {named}!", Bubble);
        Assert.Equal(0, talk_box_talk_controll.visible_talk_N);
    }

    [Fact]
    public void A_fan_who_finds_no_words_leaves_nothing_to_answer()
    {
        Found();
        Dice.Script(Speaker, [10]);
        Perform(4);
        Assert.Equal("...", Bubble);
        Assert.Equal(0, talk_box_talk_controll.visible_talk_N);
    }

    [Theory]
    [InlineData("Stardust", "Idol15 : Stardust! Did you have a nice day?")]
    [InlineData("", "Idol15 : Did you have a nice day?")]
    public void A_broadcast_greets_the_fan_club_if_there_is_one(string fanClub, string line)
    {
        Found();
        Group.Current.FanClub = fanClub;
        Dice.Script(Speaker, [0, 0]);
        Perform(2);
        Assert.Equal(line, Bubble);
    }

    [Fact]
    public void A_caption_reads_by_its_place_and_a_correct_answer_gets_its_comment()
    {
        var show = Scene.Root.Add(new Node("show"));
        var captions = show.Add(new Node("chat_folder"));
        Dice.Script(null, [1, 6, 0]);
        var answer = enter_text_controll.Show(show, new(90, 415));
        var ready = enter_text_controll.Show(show, new(-29, 33));
        var stray = enter_text_controll.Show(show, new(10, 10));
        Wait(.5);
        Assert.Equal(text_controll.data[492], answer.Text);

        Wait(1);
        Assert.True(answer.Removed);
        Assert.Equal((new Vector2(319, 95), text_controll.data[493]), (captions[2].At, captions[2].Text));

        Wait(1);
        Assert.Equal(text_controll.data[500], ready.Text);

        Wait(2);
        Assert.Equal([stray], captions.Children);
    }

    [Fact]
    public void Every_rival_group_shows_all_five_looks()
    {
        for (var i = 0; i < 2; i++)
        {
            var group = Templates.Place("schedule/prefab/dummy_idol_9", Scene.Root);
            Wait(.1);
            Assert.Equal(
                5,
                group.Family().Where(layer => layer.Name == "hair").DistinctBy(hair => hair.Sprite).Count()
            );
        }
    }

    sealed class Greeting : ToldScene<Greeting>
    {
        public readonly List<string> Said = [];

        protected override Script<Greeting> Script { get; } =
            new([
                new(1, scene => scene.Said.Add("hello")) { Seconds = 2 },
                new(1.5f, scene => scene.Said.Add("never")) { When = () => false },
                new(2, scene => scene.Said.Add("well")) { Seconds = 60 },
                new(3, scene => scene.Said.Add("bye")),
            ]);

        protected internal override void FirstFrame() => Tell();

        public void Skip() => GoOn();
    }

    [Fact]
    public void A_told_scene_waits_passes_over_what_does_not_apply_and_can_be_hurried()
    {
        var scene = Scene.Root.Add(new Node()).Add<Greeting>();
        Wait(1.9);
        Assert.Equal(["hello"], scene.Said);

        Wait(.2);
        scene.Skip();
        Wait(61);
        Assert.Equal(["hello", "well", "bye"], scene.Said);
    }
}
