namespace Lumora.Tests;

/// <summary>A test that lets a girl group perform. Its members are the characters from 15 on, in this order.</summary>
public abstract class StageTest : GameTest
{
    protected const int FirstMember = 15;

    /// <summary>A game on the main screen.</summary>
    protected static void Found(int members = 3, long fans = 100, float passion = 50)
    {
        Play.Start(0).Quit();
        Store.Set("Tutorial_N", 1);
        Store.Set("MadeFirstGroup", 2);
        Store.Set("notice_int_72", 1);
        Store.Set("Review_i", 1);
        Group.Count = 1;
        var group = Group.First;
        group.Found();
        group.Name = "Starlit";
        group.Gender = "f";
        group.Members = [.. Enumerable.Range(FirstMember, members).Select(id => new Character(id))];
        foreach (var member in group.Members)
        {
            member.Fans = fans;
            member.Passion = passion;
            member.ChosenName = "Idol" + member;
        }

        Play.Start().Enter();
    }

    /// <summary>Books a card for all weeks and starts the month; solo weeks are the last member's.</summary>
    protected static void Perform(int card) =>
        Follow(
            $$"""
            tap "schedulebtnbtn"
            put schedule_controll.choice_N[{0..3}] {{card}}
            put schedule_controll.choice_N_Idol_N[{0..3}] {{Group.Current.Members[^1]}}
            call schedule_controll.btn_go
            wait 0.3
            """
        );

    protected static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    /// <summary>Gives the seconds that it took.</summary>
    protected static double WaitFor(Func<bool> happened, double longest = 60)
    {
        var began = Scene.Time;
        while (!happened())
        {
            Assert.True(Scene.Time - began < longest, "it never happened");
            Scene.Advance(1 / 30f);
        }

        return Scene.Time - began;
    }

    protected static string Bubble => Scene.Find("talk_box/talk_text")?.Text ?? "";
}
