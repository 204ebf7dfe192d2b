namespace Lumora;

/// <summary>The card of a member who may move into a bedroom.</summary>
public class RoommateCard : MemberCard
{
    Node? _bed;

    public void CheckIdol()
    {
        audio_controll.btn_1();
        Node.Above<Interior>()?.Toggle(this);
    }

    /// <summary>The number of the bedroom in which it sleeps now.</summary>
    public void ShowBedroom()
    {
        var room = DormRoom.Bedrooms.FirstOrDefault(room => room.Roommates.Contains(Idol));
        _bed ??= Templates.Place("Prefab/HOME/bed_number", Node);
        _bed.Active = room != null;
        _bed.Text = $"{room?.Bedroom + 1}";
    }
}
