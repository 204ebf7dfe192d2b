/*
 * Opens the quest window and claims the page it shows, then the daily one, each quest proved by a
 * rise in gems.
 */
namespace Lumora.Career;

/// <summary>Takes the gems of every quest that is fulfilled.</summary>
sealed class Claiming(Player player) : Habit(player)
{
    public override bool IsDue => Quest.Total.Concat(Quest.Daily).Any(IsFulfilled);

    public override void Do()
    {
        Hands.Tap("open_quest");
        ClaimPage();
        Hands.TapObject("Daily_Btn");
        ClaimPage();
    }

    static bool IsFulfilled(Quest quest) => !quest.IsDone && quest.Progress >= quest.Target;

    void ClaimPage()
    {
        // Rows are searched afresh after each claim, until none is shown and on. A claim that
        // brings no gems throws, which ends the loop too.
        while (Scene.Root.Below<QuestRow>().FirstOrDefault(row => row.Node is { Shown: true, On: true }) is { } ready)
        {
            var button = ready.Node.Family().Where(node => node.Tapped != null);
            Diary.Prove(Deed.Quest, () => Gems, () => Hands.Until(() => Hands.TryTap(button), "a quest's button"));
        }
    }
}
