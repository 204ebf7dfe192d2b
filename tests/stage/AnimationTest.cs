namespace Lumora.Tests;

public class AnimationTest : GameTest
{
    sealed class Heart : Component
    {
        public int Beats,
            Ends;

        void beat() => Beats++;

        void end()
        {
            Ends++;
            Node.Remove();
        }
    }

    readonly Node _n,
        _star;
    readonly Heart _heart;

    public AnimationTest()
    {
        _n = Scene.Root.Add(
            new Node("card")
            {
                At = new(100, 50),
                Scale = new(2, 2),
                Sprite = "plain",
            }
        );
        _heart = _n.Add<Heart>();
        _star = _n.Add(new Node("box")).Add(new Node("star"));
        Animations.Define(
            "test/card",
            """
            <animation>
              <state name="idle" loop="1"><key at="0" scale="1" ease="line"/><key at="1" scale="1.5"/><call at=".5" method="beat"/></state>
              <state name="fly" next="rest"><key at="0" move="0 0" alpha="1" ease="line" sprite="a"/><key at="2" move="0 100" alpha="0" sprite="b"/><part name="star"><key at="0" turn="0" ease="line"/><key at="2" turn="90"/></part></state>
              <state name="rest"><key at="0" alpha=".5"/></state>
              <state name="gone"><call at="1" method="end"/></state>
            </animation>
            """
        );
    }

    [Fact]
    public void The_first_state_loops_beside_what_the_game_sets_and_calls_at_its_keys()
    {
        _n.Animation = "test/card";
        Wait(.5);
        Assert.Equal(1.25f, _n.Played!.Scale.X, 2);
        Assert.Equal(new(2, 2), _n.Scale);
        _n.At = new(300, 50);
        Assert.Equal(300, _n.Screen.X);
        Wait(1.75);
        Assert.Equal(2, _heart.Beats);
        Assert.Equal(1.125f, _n.Played.Scale.X, 2);
        Scene.Advance(10);
        Assert.Equal(12, _heart.Beats); // a long frame leaves none out
        _n.AnimationSpeed = 2;
        Wait(2);
        Assert.Equal(16, _heart.Beats);
        _n.Active = false;
        Wait(3);
        Assert.Equal(16, _heart.Beats);
        _n.Active = true;
        Wait(.2);
        Assert.Equal(1.2f, _n.Played.Scale.X, 1); // begins anew
    }

    [Fact]
    public void A_state_is_played_from_its_start_moves_named_objects_below_and_hands_on_to_the_next()
    {
        _n.Animation = "test/card";
        Assert.True(_n.PlayState("fly"));
        Wait(1);
        Assert.Equal("a", _n.Shows);
        Assert.Equal(100, _n.Screen.Y, 0);
        Assert.Equal(45, _star.Played!.Turn, 0);
        Assert.Equal(.5f, _n.Played!.Alpha, 1);
        _n.PlayState("fly");
        Wait(.5);
        Assert.Equal(75, _n.Screen.Y, 0);
        Wait(1.6);
        Assert.Equal("plain", _n.Shows);
        Assert.Equal(.5f, _n.Played.Alpha);
        Assert.False(_n.Playing!.Moves);
        Assert.False(_n.PlayState("nothing"));
        Assert.Equal(.5f, _n.Played.Alpha);
        _n.Animated = false;
        Assert.Null(_n.Played);
        Assert.Null(_star.Played);
        Assert.Equal("test/card", _n.Animation);
        _n.Animated = true;
        Wait(.5);
        Assert.Equal(1, _heart.Beats);
        _n.Animation = null;
        Wait(1);
        Assert.Null(_n.Played);
        Assert.Equal(1, _heart.Beats);
    }

    [Fact]
    public void An_object_may_end_inside_its_own_animation()
    {
        _n.Animation = "test/card";
        _n.PlayState("gone");
        Wait(3);
        Assert.Equal(1, _heart.Ends);
        Assert.Null(Scene.Find("card"));
        NoErrors();
    }

    sealed class Dance(string path) : Playing
    {
        public string Path = path;
        public string? State;
        public float Time;

        public override bool Begin(string? state)
        {
            if (state == "no")
                return false;
            State = state;
            Time = 0;
            return true;
        }

        public override void Advance(float seconds) => Time += seconds;
    }

    [Fact]
    public void Peoples_movements_come_from_a_source()
    {
        Func<Node, string, Playing?> source = (_, path) => path.StartsWith("dance/") ? new Dance(path) : null;
        Animations.Sources.Add(source);
        _n.Animation = "dance/cute";
        _n.PlayState("jump");
        Wait(1);
        var d = (Dance)_n.Playing!;
        Assert.Equal("jump", d.State);
        Assert.Equal(1, d.Time, 1);
        Assert.False(_n.PlayState("no"));
        _n.Animation = "unknown";
        Assert.Null(_n.Playing);
        Assert.Contains(Lines, l => l.Contains("unknown"));
        Animations.Sources.Remove(source);
    }
}
