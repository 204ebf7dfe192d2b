using System.Numerics;

namespace Lumora.Tests;

/// <summary>Objects, finding, the life of components and time: what the whole game relies on.</summary>
public class CoreTest : GameTest
{
    static readonly List<string> s_told = [];

    static void Forget() => s_told.Clear();

    static string Told
    {
        get
        {
            var t = string.Join(' ', s_told);
            s_told.Clear();
            return t;
        }
    }

    class Teller : Component
    {
        public string Name => Node.Name;
        public Action? OnCreated,
            OnFirst,
            OnFrame,
            OnShown;

        protected internal override void Created()
        {
            s_told.Add("created:" + Name);
            OnCreated?.Invoke();
        }

        protected internal override void FirstFrame()
        {
            s_told.Add("first:" + Name);
            OnFirst?.Invoke();
        }

        protected internal override void Shown()
        {
            s_told.Add("shown:" + Name);
            OnShown?.Invoke();
        }

        protected internal override void Hidden() => s_told.Add("hidden:" + Name);

        protected internal override void Removed() => s_told.Add("removed:" + Name);

        public new void After(float seconds, Action call) => base.After(seconds, call);

        public new void Every(float seconds, Action call, float first = -1) => base.Every(seconds, call, first);

        public new void Cancel(Action call) => base.Cancel(call);

        public new void CancelAll() => base.CancelAll();

        public void One() => s_told.Add("one");

        public void Two() => s_told.Add("two");

        public void Three() => s_told.Add("three");
    }

    sealed class Runner : Teller
    {
        public int Frames,
            Steps;

        protected internal override void EveryFrame()
        {
            Frames++;
            OnFrame?.Invoke();
        }

        protected internal override void FixedStep() => Steps++;
    }

    static Node Add(string name, Node? parent = null) => (parent ?? Scene.Root).Add(new Node(name));

    static void Frame(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Scene.Advance(1 / 60f);
    }

    // ---------------------------------------------------------------- finding

    [Fact]
    public void Objects_are_found_by_their_exact_name_while_they_are_shown()
    {
        var photo = Add("pre_photo_shoot (Clone)");
        var data = Add("sche_idol_1/57");
        var first = Add("panel");
        var second = Add("panel");
        Assert.Same(photo, Scene.Find("pre_photo_shoot (Clone)"));
        Assert.Null(Scene.Find("pre_photo_shoot(Clone)"));
        Assert.Null(Scene.Find("PANEL"));
        Assert.Same(data, Scene.Find("sche_idol_1/57"));
        Assert.Same(second, Scene.Find("panel"));
        second.Active = false;
        Assert.Same(first, Scene.Find("panel"));
        var inner = Add("inner", first);
        first.Active = false;
        Assert.Null(Scene.Find("inner"));
        Assert.True(inner.Active);
        first.Active = true;
        inner.Name = "renamed";
        Assert.Null(Scene.Find("inner"));
        Assert.Same(inner, Scene.Find("renamed"));
        first.Remove();
        Assert.Null(Scene.Find("renamed"));
        Assert.DoesNotContain(first, Scene.Root.Children);
        Assert.Null(Scene.Find("panel"));
    }

    [Fact]
    public void A_name_with_a_stroke_is_a_whole_name_first_and_then_a_way_down()
    {
        var a = Add("a");
        var deep = Add("c", Add("b", a));
        Assert.Same(deep, Scene.Find("a/c"));
        Assert.Same(deep, Scene.Find("a/b/c"));
        var ab = Add("a/b");
        Assert.Same(deep, Scene.Find("a/b/c")); // nothing of that name lies below the longer piece
        var c = Add("c", ab);
        Assert.Same(c, Scene.Find("a/b/c"));
        var whole = Add("a/b/c");
        Assert.Same(whole, Scene.Find("a/b/c"));
        Assert.Null(Scene.Find("b/a"));
        Assert.Null(Scene.Find("/c"));
        Assert.Null(Scene.Find("a/"));
    }

    [Fact]
    public void The_newest_shown_component_of_a_kind_is_found()
    {
        var old = Add("old").Add<Runner>();
        var young = Add("young").Add<Runner>();
        Assert.Same(young, Scene.Get<Runner>());
        Assert.Same(young, Scene.Get<Teller>());
        Assert.Same(old, Scene.Find<Runner>("old"));
        young.Node.Active = false;
        Assert.Same(old, Scene.Get<Runner>());
        old.Node.Remove();
        Assert.Null(Scene.Get<Runner>());
        Assert.Null(Scene.Find<Runner>("old"));
    }

    // ---------------------------------------------------------------- life

    [Fact]
    public void Components_start_in_order_after_the_code_that_created_them()
    {
        Forget();
        Scene.Run(() =>
        {
            var a = Add("?").Add<Teller>();
            a.OnFirst = () =>
            {
                var c = Add("?").Add<Teller>();
                c.Node.Name = "c";
                s_told.Add("a-done");
            };
            Add("b").Add<Teller>();
            a.Node.Name = "a";
            s_told.Add("handler-done");
        });
        Assert.Equal(
            "created:? shown:? created:b shown:b handler-done first:a created:? shown:? a-done first:b first:c",
            Told
        );
    }

    [Fact]
    public void What_is_made_hidden_begins_when_it_is_first_shown()
    {
        var parent = Add("parent");
        parent.Active = false;
        Forget();
        var child = Add("child", parent).Add<Runner>();
        Frame();
        Assert.Equal("", Told);
        Scene.Run(() => parent.Active = true);
        Assert.Equal("created:child shown:child first:child", Told);
        parent.Active = false;
        parent.Active = true;
        Frame();
        Assert.Equal("hidden:child shown:child", Told);
        var off = Add("off").Add<Runner>();
        off.Enabled = false;
        Frame(2);
        Assert.Equal("created:off shown:off", Told);
        Assert.Equal(0, off.Frames);
        off.Enabled = true;
        Frame();
        Assert.Equal("first:off", Told);
        Assert.Equal(1, off.Frames);
        child.Node.Remove();
        Assert.Equal("hidden:child removed:child", Told);
        Assert.True(child.Node.Removed);
    }

    [Fact]
    public void Whoever_is_switched_while_a_parent_comes_or_goes_is_told_once()
    {
        var list = new Node("list") { Active = false };
        list.Add<Teller>();
        var panel = new Node("panel") { Active = false };
        panel.Add(new Node("page")).Add(list);
        panel.Add(
            new Switch
            {
                OnShown = () =>
                {
                    list.Active = true;
                    Add("made", panel).Add<Teller>();
                },
                OnHidden = () => list.Active = false,
            }
        );
        Scene.Root.Add(panel);
        Forget();
        panel.Active = true;
        Assert.Equal("created:list shown:list created:made shown:made", Told);
        panel.Active = false;
        Assert.Equal("hidden:list hidden:made", Told);
    }

    [Fact]
    public void Whoever_is_put_aside_while_its_panel_goes_is_told_and_comes_back()
    {
        var panel = new Node("panel");
        var aside = new Node("aside");
        var child = new Node("child");
        panel.Add(new Switch { OnShown = () => { }, OnHidden = () => aside.Add(child) });
        panel.Add(child).Add<Teller>();
        Scene.Root.Add(panel);
        Forget();
        panel.Active = false;
        Assert.Equal("hidden:child", Told);
        Scene.Root.Add(child);
        Assert.Equal("shown:child", Told);
    }

    sealed class Switch : Component
    {
        public required Action OnShown,
            OnHidden;

        protected internal override void Shown() => OnShown();

        protected internal override void Hidden() => OnHidden();
    }

    [Fact]
    public void Whatever_they_do_to_one_another_all_are_told_by_turns_that_they_come_and_go()
    {
        const int Rounds = 300;
        const int Objects = 6;
        var random = new Random(1);
        for (var round = 0; round < Rounds; round++)
        {
            var all = new List<Node> { Add("top") };
            for (var i = 1; i < Objects; i++)
            {
                var parent = all[random.Next(all.Count)];
                all.Add(parent.Add(new Node { Active = random.Next(3) > 0 }));
            }

            foreach (var node in all.ToArray())
            {
                node.Add(new Meddler(random, all));
                node.Add(new Meddler(random, all));
            }

            all[0].Active = false;
            all[0].Active = true;
            Assert.All(
                all.SelectMany(node => node.Components).Cast<Meddler>(),
                m => Assert.Equal(m.Node.Shown, m.Knows)
            );
        }

        NoErrors();
    }

    /// <summary>The first time that it is told something, it does something to somebody.</summary>
    sealed class Meddler(Random random, List<Node> all) : Component
    {
        bool _hasActed;

        public bool Knows { get; private set; }

        protected internal override void Shown() => Hear(true);

        protected internal override void Hidden() => Hear(false);

        protected internal override void Removed() => Assert.False(Knows);

        void Hear(bool isShown)
        {
            Assert.NotEqual(isShown, Knows);
            Knows = isShown;
            if (_hasActed)
                return;

            _hasActed = true;
            var who = all[random.Next(all.Count)];
            var other = all[random.Next(all.Count)];
            switch (random.Next(6))
            {
                case 0:
                    who.Active = !who.Active;
                    who.Active = !who.Active;
                    break;
                case 1 when who != all[0]:
                    who.Remove();
                    break;
                case 2 when !other.IsIn(who):
                    who.MoveTo(other);
                    break;
                case 3:
                    who.Add(new Meddler(random, all));
                    break;
                default:
                    who.Active = !who.Active;
                    break;
            }
        }
    }

    [Fact]
    public void Whoever_goes_while_a_frame_runs_takes_nobody_else_along()
    {
        var all = Enumerable.Range(0, 6).Select(i => Add("n" + i).Add<Runner>()).ToList();
        Frame();
        all[3].OnFrame = () =>
        {
            all[0].Node.Remove();
            all[1].Node.Remove();
            all[3].Node.Remove();
        };
        Frame();
        Frame();
        Assert.Equal([2, 2, 3, 2, 3, 3], all.Select(r => r.Frames));
        Add("shy").Add(new Teller { OnCreated = () => Scene.Find("shy")!.Remove() }).Node.Add<Teller>();
        Frame();
        NoErrors();
        Forget();
        Add("broken").Add(new Teller { OnFirst = () => throw new InvalidOperationException("no") });
        Frame(2);
        Assert.Single(Lines, l => l.StartsWith("ERROR [Teller]"));
        Add("always").Add(new Runner { OnFrame = () => throw new InvalidOperationException("never") });
        Frame(100);
        Assert.Equal(20, Lines.Count(l => l.Contains("never"))); // and no full disk
    }

    // ---------------------------------------------------------------- place

    [Fact]
    public void Brothers_are_drawn_in_their_order_which_may_change()
    {
        Node a = Add("a"),
            b = Add("b"),
            c = Add("c");
        string Order() => string.Concat(Scene.Root.Children.Select(n => n.Name));
        a.ToFront();
        Assert.Equal("bca", Order());
        a.ToBack();
        Assert.Equal("abc", Order());
        a.Index = 1;
        Assert.Equal("bac", Order());
        b.MoveTo(c);
        Assert.Equal("ac", Order());
        Assert.Throws<InvalidOperationException>(() => c.MoveTo(b));
        Assert.Equal("ac", Order());
    }

    [Fact]
    public void A_new_parent_keeps_the_place_on_the_screen_if_asked()
    {
        var from = Add("from");
        from.At = new(100, 50);
        from.Scale = new(2, 2);
        from.Mirrored = true;
        var to = Add("to");
        to.At = new(-300, 20);
        to.Turn = 90;
        to.Scale = new(.5f, .5f);
        var n = Add("n", from);
        n.At = new(10, 20);
        n.Turn = 30;
        Assert.Equal(new Vector2(80, 90), n.Screen);
        var matrix = n.Matrix;
        n.MoveTo(to, true);
        Assert.Equal(80, n.Screen.X, .01f);
        Assert.Equal(90, n.Screen.Y, .01f);
        Assert.True(n.Mirrored);
        Assert.True(
            Vector2.Distance(Vector2.TransformNormal(new(1, 2), matrix), Vector2.TransformNormal(new(1, 2), n.Matrix))
                < 1e-4
        );
        n.MoveTo(from);
        Assert.Equal(new Vector2(100, 50) + new Vector2(-2 * n.X, 2 * n.Y), n.Screen);
    }

    [Fact]
    public void Places_are_exact_also_in_world_units_and_far_away()
    {
        var n = Add("n", Add("parent"));
        n.Parent!.At = new(331.7f, -1204.3f);
        foreach (var goal in new Vector2[] { new(0, 5), new(-3.3f, 1.1f), new(40, -25) })
        {
            n.World = goal;
            Assert.True(Vector2.Distance(goal, n.World) < 1e-5, $"{goal} is {n.World}");
        }
        n.World = new(0, 5);
        Assert.Equal(Scene.Height / 2, n.Screen.Y, .001f);
    }

    // ---------------------------------------------------------------- time

    [Fact]
    public void Calls_due_at_one_moment_run_in_the_order_they_were_armed()
    {
        var t = Add("t").Add<Teller>();
        Frame();
        Forget();
        t.After(.3f, t.Three);
        t.Every(.1f, t.One);
        t.After(.3f, t.Two);
        t.After(.3f, t.Two);
        Wait(.25);
        Assert.Equal("one one", Told);
        Wait(.1);
        Assert.Equal("three two two one", Told); // the repeating one was armed anew at .2
        t.Node.Active = false;
        Forget();
        Wait(.1);
        Assert.Equal("one", Told);
        t.Cancel(t.One);
        Wait(.3);
        Assert.Equal("", Told);
        t.Every(1, t.One, 0);
        t.After(.5f, t.Two);
        t.After(.5f, t.Three);
        Frame();
        Assert.Equal("one", Told);
        t.Cancel(t.Two);
        Wait(.6);
        Assert.Equal("three", Told);
        t.CancelAll();
        Wait(2);
        Assert.Equal("", Told);
    }

    [Fact]
    public void Calls_of_something_removed_end_with_the_frame_but_those_of_the_scene_go_on()
    {
        var t = Add("t").Add<Teller>();
        Frame();
        Forget();
        t.After(.1f, t.One);
        t.After(.12f, t.Two);
        Scene.After(.2f, t.Three);
        while (Scene.Time < .1)
            Frame(); // the next frame is the one
        Assert.Equal("", Told);
        t.Node.Remove();
        Forget();
        Frame();
        Assert.Equal("one", Told);
        Wait(.2);
        Assert.Equal("three", Told);
    }

    [Fact]
    public void What_others_answer_comes_with_the_next_frame_one_round_at_a_time()
    {
        var asked = 0;
        void Ask()
        {
            asked++;
            Scene.Later(Ask);
        }
        var other = new Thread(() => Scene.Later(Ask));
        other.Start();
        other.Join();
        Assert.Equal(0, asked);
        Frame(3);
        Assert.Equal(3, asked);
    }

    [Fact]
    public void Fifty_fixed_steps_a_second_whatever_the_frames_are()
    {
        var r = Add("r").Add<Runner>();
        for (var i = 0; i < 30; i++)
            Scene.Advance(.1f);
        Assert.Equal((30, 150), (r.Frames, r.Steps));
        Frame(120);
        Assert.Equal((150, 250), (r.Frames, r.Steps));
        r.Enabled = false;
        Frame(10);
        r.Enabled = true;
        r.Node.Active = false;
        Frame(10);
        Assert.Equal((150, 250), (r.Frames, r.Steps));
    }

    // ---------------------------------------------------------------- panels, draws and sounds

    [Fact]
    public void A_source_plays_one_clip_at_a_time()
    {
        var s = Sound.Effect;
        var started = new List<string>();
        Sound.Started += started.Add;
        s.Play();
        Assert.False(s.IsPlaying);
        s.Clip = "a";
        Assert.False(s.IsPlaying);
        s.Play();
        s.Play();
        Assert.True(s.IsPlaying);
        var version = s.Version;
        s.Clip = "b";
        s.Ended(version);
        Assert.Equal(("b", false), (s.Clip, s.IsPlaying));
        s.Play();
        s.Ended(version);
        Assert.True(s.IsPlaying);
        s.Ended(s.Version);
        Assert.False(s.IsPlaying);
        Assert.Equal(["a", "a", "b"], started);
        Sound.Started -= started.Add;
    }

    [Fact]
    public void The_back_key_belongs_to_the_panel_on_top_that_is_really_there()
    {
        Node a = Add("a"),
            b = Add("b"),
            c = Add("c");
        Panels.Enter(a, () => s_told.Add("a"));
        Panels.Enter(b, null, true);
        Panels.Enter(c, () => c.Remove());
        Forget();
        Assert.Equal("c", Panels.TopName);
        Assert.True(Panels.HoldEvents);
        App.Back();
        Assert.Equal("b", Panels.TopName);
        App.Back();
        Assert.Equal("", Told);
        b.Active = false;
        Assert.False(Panels.HoldEvents);
        App.Back();
        Assert.Equal("a", Told);
        Panels.Enter(b, null);
        Panels.Leave(b);
        Panels.Leave(a);
        Assert.Null(Panels.Top);
        var gone = Opened();
        c = Add("c");
        Panels.Enter(c, null);
        GC.Collect();
        Assert.False(gone.IsAlive); // though nobody asked what is open

        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static WeakReference Opened()
        {
            var n = Add("gone");
            Panels.Enter(n, null);
            n.Remove();
            return new(n);
        }
    }

    [Fact]
    public void Draws_keep_their_bounds_in_any_order()
    {
        HashSet<int> up = [],
            down = [],
            near = [];
        HashSet<float> part = [];
        for (var i = 0; i < 2000; i++)
        {
            up.Add(Dice.Int(-2, 3));
            down.Add(Dice.Int(3, -2));
            near.Add(Dice.Int(4, 4));
            var f = Dice.Float(2, -1);
            Assert.InRange(f, -1, 2);
            part.Add(f);
        }
        Assert.Equal([-2, -1, 0, 1, 2], up.Order());
        Assert.Equal([-1, 0, 1, 2, 3], down.Order());
        Assert.Equal([4], near);
        Assert.True(part.Count > 1900);
        _ = Dice.Int(int.MinValue, int.MaxValue);
        Dice.Seed(7);
        var first = Dice.Int(0, 1000000);
        Dice.Seed(7);
        Assert.Equal(first, Dice.Int(0, 1000000));
    }
}
