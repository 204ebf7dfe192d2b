namespace Lumora.Tests;

/// <summary>The main screen of a group of three, and the ways into its month.</summary>
public abstract class MonthTest : GameTest
{
    protected static readonly int[] Trio = [20, 31, 46];

    protected Play Player;

    protected MonthTest()
    {
        Play.Start(0).Quit();
        Store.Set("Tutorial_N", 1);
        Store.Set("MadeFirstGroup", 2);
        Store.Set("notice_int_72", 1);
        Store.Set("Review_i", 1);
        Group.Count = 1;
        Group.First.Name = "Nova";
        Group.First.Gender = "f";
        Group.First.Members = [.. Trio.Select(id => new Character(id))];
        Player = Play.Start().Enter();
    }

    protected static void GiveFans(long fans)
    {
        foreach (var member in Group.First.Members)
            member.Fans = fans;
    }

    protected static string TextOf(string name) => Play.Object(name)!.Text;

    protected void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    protected void OpenPlanner() => Player.Tap("schedulebtnbtn");

    /// <summary>Begins a month of these jobs. Solo weeks go to the second member.</summary>
    protected void StartMonth(params int[] jobs)
    {
        OpenPlanner();
        jobs.CopyTo(schedule_controll.choice_N, 0);
        Array.Fill(schedule_controll.choice_N_Idol_N, Trio[1]);
        Player.Tap("btn_go");
    }

    /// <summary>
    /// Opens the report of the planner's month, without gifts, and closes it without a writer's call.
    /// </summary>
    protected void Settle()
    {
        Dice.Script(nameof(sche_result_controll), [9, 99]);
        Player.Open("Prefab/SCHE_RESULT").Tap("btn_exitscheresult");
    }
}
