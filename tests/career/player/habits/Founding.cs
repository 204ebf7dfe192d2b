/*
 * Buys the room, founds the group from two chosen cards, plays its first month, then turns back to
 * the first group. The last turn matters because other habits read their members from the current
 * group.
 */
namespace Lumora.Career;

/// <summary>
/// Buys room for another group each year and founds it, with fan club and light stick. It works its first month.
/// </summary>
sealed class Founding(Player player, int groups = 2) : Habit(player)
{
    const int GemsForRoom = 300;
    const int Founders = 2;

    static readonly string[] s_names = ["Comet", "Aurora", "Meteor", "Eclipse"];

    readonly Working _firstMonth = new(player);

    /// <summary>
    /// With one group the first must have reached year 1. A limit of 2 asks for 600 gems.
    /// </summary>
    public override bool IsDue =>
        Group.Count < groups
        && Group.First.Year >= Group.Count
        && Album.State == AlbumState.None
        && Season.Entrant == null
        && Gems >= Group.Limit * GemsForRoom
        && Roster.Count > Founders;

    public override void Do()
    {
        Hands.Tap("open_manage", "btn_group_P", "BuyOrNowGroupPlus", "OK_Btn");
        Diary.Prove(Deed.SecondGroup, () => Group.Count, Found);
        CloseEverything();

        TurnTo(Group.All[^1]);
        _firstMonth.Do();
        CloseEverything();
        TurnTo(Group.First);
    }

    void Found()
    {
        Hands.Tap("MakeGroup_Btn", "SelectMIXGroup");
        // The count is still the old one: the second group takes index 0, "Comet".
        Hands.Type(s_names[Group.Count - 1]);
        Hands.Tap("OK_Btn");
        // The cards are fixed in an array first, so taps that change the screen cannot alter the
        // choice.
        foreach (var card in Hands.Buttons(Scene.Root, "Btn_Selected").Take(Founders).ToArray())
            Hands.TryTap([card]);

        Hands.Tap("AtCompanyOK_Btn");
        Hands.Type("Orbit");
        Hands.Tap("OK_ChangeName", "btn_ok");
    }

    void TurnTo(Group group)
    {
        Hands.Tap("open_manage", "btn_group_P");
        Hands.TapObject($"IdolGroup/{group}");
        Hands.Until(() => Group.Current == group, "the turn to " + group.Name);
        CloseEverything();
    }
}
