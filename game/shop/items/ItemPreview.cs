namespace Lumora;

/// <summary>A card that shows whatever thing it is given, as it is when new.</summary>
public class ItemPreview : ItemCard
{
    /// <summary>Null hides the card.</summary>
    public void Show(Item? item)
    {
        Node.Active = item != null;
        if (item == null)
            return;

        ShowItem(item);
        ShowValues(item.BaseValues, Leading.Of(item.BaseValues));
    }
}
