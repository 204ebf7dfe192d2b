namespace Lumora;

/// <summary>Who sleeps in the selected bedroom.</summary>
public partial class Interior
{
    readonly MemberRow<RoommateCard> _members = new();

    void DealRoommates() =>
        _members.Deal(
            roommates,
            "Prefab/HOME/roommate",
            "Roommate",
            Open == Page.Roommates ? Group.Current.Members : []
        );

    void TickRoommates()
    {
        if (Open != Page.Roommates)
            return;

        _members.Pick([.. Selected.Roommates.SelectMany(who => _members.Cards.Where(card => card.Idol == who))]);
        foreach (var card in _members.Cards)
            card.ShowBedroom();
    }

    /// <summary>Moves somebody in or out. In a full room, who came first makes way.</summary>
    public void Toggle(RoommateCard card)
    {
        _members.Toggle(card);
        btn_SelectIdol();
    }

    public void btn_SelectIdol()
    {
        if (Open != Page.Roommates)
            return;

        Selected.MoveIn([.. _members.Picked.TakeLast(GroupKeys.BedsInARoom)]);
        btn_ApplyInterior();
    }

    /// <summary>All beds of all bedrooms are free again.</summary>
    public void RoommateResetBtn()
    {
        audio_controll.btn_1();
        foreach (var room in DormRoom.Bedrooms)
            room.Beds = [];

        btn_ApplyInterior();
    }
}
