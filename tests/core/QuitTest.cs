namespace Lumora.Tests;

/// <summary>Closing the window while the disk takes nothing: all that was played since then would be lost.</summary>
public sealed class QuitTest : GameTest
{
    const string Usual = "Do you want to quit the game?";
    const string NotSaved = "Your game could not be saved.";

    readonly Play _play = Play.Start(0).Quit();
    readonly string _blocked = Path.GetTempFileName(); // a file where the folder should be

    static string? Question => Scene.Find("Content_t")?.Text;

    public override void Dispose()
    {
        base.Dispose();
        File.Delete(_blocked);
    }

    static void Do(string lines) => Assert.Empty(Play.Follow(lines));

    [Fact]
    public void It_is_asked_as_long_as_nothing_can_be_saved()
    {
        Do($"use {Plays.File("00-ready.play")}\nstart");
        KeepGameIn(_blocked);
        Assert.True(App.Quit()); // from the title: nothing has been played

        Store.InMemory = true;
        Do($"use {Plays.File("00-ready.play")}\nstart\nenter\nback");
        Assert.Equal(Usual, Question);
        KeepGameIn(_blocked);
        Store.Flush();
        _play.Wait(1);
        Assert.Equal(NotSaved, Question);
        _play.Back().Back(); // the message that tells it once, then the question

        Assert.False(App.Quit());
        _play.Wait(.1f);
        Assert.Equal(NotSaved, Question);

        KeepGameIn(null);
        _play.Wait(1);
        Assert.Equal(Usual, Question);
        _play.Tap("btn_text_2");
        Assert.True(App.Quit());
    }

    [Theory, InlineData("the guide"), InlineData("a show")]
    public void It_is_asked_in_front_of_everything_and_taken_back_by_its_button_or_the_back_key(string what)
    {
        if (what == "a show")
            Do($"use {Plays.File("00-ready.play")}\nuse {Plays.File("survival/00-season.play")}");

        Do("start\nenter\nwait 1");
        if (what == "a show")
            Scene.Run(() => Episode.Open("pdu_opening"));

        _play.Wait(1);
        KeepGameIn(_blocked);
        foreach (var takeBack in new[] { "tap \"btn_text_2\"", "back" })
        {
            Assert.False(App.Quit());
            _play.Wait(.3f);
            Assert.Equal(NotSaved, Question);
            Do(takeBack);
            Assert.Null(Question);
        }
    }
}
