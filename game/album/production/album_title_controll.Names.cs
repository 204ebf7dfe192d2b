namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class album_title_controll
{
    /// <summary>The title that was entered for this album, or "".</summary>
    public static string title_string => Album.HasTitle ? Album.Title : "";
}
