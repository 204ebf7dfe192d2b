namespace Lumora;

/// <summary>
/// Something with pictures of idols, like the dorm's doors, that must follow when they are dressed anew.
/// </summary>
public interface IShowsOutfits
{
    void OutfitsChanged();
}
