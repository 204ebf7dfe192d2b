namespace Lumora;

/// <summary>The page on which the fans' gifts are put into the bedrooms. Each stands in one of them at most.</summary>
public partial class Interior_Support : Component
{
    /// <summary>An empty corner, and all that the agency has been sent.</summary>
    public IEnumerable<Decor> Choices()
    {
        var placed = Interior.Selected.Support;
        yield return new("Support_none", "ui/empty", () => Place(null)) { InUse = placed == null };

        foreach (var item in SupportItem.Owned)
            yield return new(item.Id, item.Picture, () => Place(item)) { InUse = item == placed, Gift = item };
    }

    void Place(SupportItem? item)
    {
        foreach (var room in DormRoom.Bedrooms.Where(room => room.Support == item))
            room.Support = null;

        Interior.Selected.Support = item;
        SetSupport();
    }

    public void SetSupport() => Node.Get<Interior>()!.btn_ApplyInterior();
}
