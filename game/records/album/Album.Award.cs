namespace Lumora;

/// <summary>What an album leaves for the awards at the end of the year.</summary>
public static partial class Album
{
    const string RankKey = "rank_award_int";
    const string RankedSlotKey = "rank_award_slot";

    /// <summary>
    /// The last album's mean place in the charts, by which the year's awards go; 0 for any group but the one whose
    /// album it was.
    /// </summary>
    public static int AwardRank
    {
        get => RankedSlot == Group.Current.Slot ? Store.Int(RankKey) : 0;
        set
        {
            Store.Set(RankKey, value);
            Store.Set(RankedSlotKey, Group.Current.Slot);
        }
    }

    /// <summary>Older games did not note it.</summary>
    static int RankedSlot => Store.Int(RankedSlotKey, Group.Current.Slot);

    /// <summary>The group has been to its awards. Another group's album waits for that group's evening.</summary>
    public static void SpendAwardRank()
    {
        if (RankedSlot == Group.Current.Slot)
            AwardRank = 0;
    }

    /// <summary>The rank goes with a group that is no more, and moves down with one above it.</summary>
    internal static void FollowRemovalOf(Group gone)
    {
        if (RankedSlot == gone.Slot)
            Store.Set(RankKey, 0);
        else if (RankedSlot > gone.Slot)
            Store.Set(RankedSlotKey, RankedSlot - 1);
    }
}
