namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class setIdolsinOffice
{
    /// <summary>Nothing is kept: after a change everybody begins at the own slot again.</summary>
    public void SaveIdolPosition() { }

    public void DeleteOnlySPIdol() => Figures.FirstOrDefault(figure => figure.IsGuest)?.Node.Remove();
}
