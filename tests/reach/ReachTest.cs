namespace Lumora.Tests;

/// <summary>
/// A test that something can really come to a player. It sets the scene and the luck; then only taps and time act.
/// </summary>
public abstract class ReachTest : EventsTest
{
    /// <summary>Long waits pass in long frames.</summary>
    const float LongFrame = .25f;
    const double LongestWait = 320;

    /// <summary>Neither it nor the next month has a visitor.</summary>
    protected const int March = 3;

    protected static readonly Character Leader = new(20);

    /// <summary>Only a real first start gives the first topics and the times of the lessons.</summary>
    protected ReachTest()
    {
        Store.DeleteAll();
        Use("00-ready");
        Store.Set("FirstOnce", 1);
    }

    /// <summary>The main screen of a rich agency, after a start with these lines of a play.</summary>
    protected void Begin(string before = "")
    {
        Follow(
            $"""
            set month_0 {March}
            {before}
            start
            enter
            wait .2
            """
        );
        MakeRich();
    }

    protected static void Follow(string lines)
    {
        var faults = Play.Follow(lines);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    protected static void Use(string play) => Follow("use " + Plays.File(play + ".play"));

    protected static void Tap(string name) => Follow($"tap \"{name}\"");

    /// <summary>Taps the shown button that calls this method.</summary>
    protected static void TapFor(string method)
    {
        var button = Scene.Root.Family().Last(node => node.Shown && node.Tapped?.Method.Name == method);
        button.Name = "button for " + method;
        Tap(button.Name);
    }

    protected static bool IsShown(string name) => Scene.Find(name) is { Shown: true };

    protected static void WaitUntil(Func<bool> happened)
    {
        var end = Scene.Time + LongestWait;
        while (!happened())
        {
            Assert.True(Scene.Time < end, $"it never happened; on top is '{Panels.TopName}'");
            Scene.Advance(LongFrame);
        }
    }

    protected static void WaitFor(string name) => WaitUntil(() => IsShown(name));

    protected static void Pass(double seconds)
    {
        var end = Scene.Time + seconds;
        WaitUntil(() => Scene.Time >= end);
    }

    /// <summary>From the planner to the report, without its four weeks.</summary>
    protected static void EndMonth() => Use("events/00-month-end");

    /// <summary>Plays four weeks of one job, and closes the report. Solo weeks are Milo's.</summary>
    protected static void WorkAMonth(Job job, params double[] lots)
    {
        Tap("schedulebtnbtn");
        Array.Fill(schedule_controll.choice_N, job.Id);
        Array.Fill(schedule_controll.choice_N_Idol_N, Milo.Id);
        Tap("btn_go");
        for (var week = 0; week < Week.Count - 1; week++)
        {
            WaitFor("SCHE_NOTIFI(Clone)");
            Pass(seconds: 1.2);
            Tap($"btn_week[{week}]");
        }

        Follow("draws sche_result_controll 9 99");
        WaitFor("SCHE_RESULT(Clone)");
        Draws(lots);
        Tap("btn_exitscheresult");
    }

    /// <summary>Opens and closes the panel of an album that is ready.</summary>
    protected void FinishAlbum(Topic topic, params double[] lots)
    {
        Album.State = AlbumState.Ready;
        Begin($"set topic_select_N {(int)topic}\nset concetp_string \"CUTE\"");
        Tap("ProducingBtn");
        Draws(lots);
        Follow("back");
    }

    /// <summary>The card names the topic, and from then on albums can be about it.</summary>
    protected static void TakeTopic(Topic topic)
    {
        WaitFor("NewTopic(Clone)");
        Assert.Equal(text_controll.data[int.Parse(NewTopic.TitleRow(topic))], TextOf("NewTopic_t"));
        Tap("NewTopic(Clone)/ExitBtn");
        Assert.Single(Topics.Found, topic);
    }
}
