namespace Lumora.Career;

/// <summary>One thing that the player does. It begins and ends in the office, with nothing open.</summary>
abstract class Habit(Player player)
{
    protected Hands Hands => player.Hands;
    protected Diary Diary => player.Diary;

    protected static long Money => Money_controll.living;
    protected static int Gems => Money_controll.alone;
    protected static IReadOnlyList<Character> Members => Group.Current.Members;

    /// <summary>Whether there is a reason for it now.</summary>
    public abstract bool IsDue { get; }

    public abstract void Do();

    protected void CloseEverything() => player.Answers.CloseEverything();

    /// <summary>A sensible player never spends more than a share of the money on one thing.</summary>
    protected bool CanSpare(long price, int oneIn) => price <= player.Spare / oneIn;
}
