namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class HAIR_CLO_PAC_2_Idol
{
    /// <summary>The number of a costume that has one for both.</summary>
    public int ItemNumber
    {
        get => hairN;
        set => hairN = cloN = value;
    }

    /// <summary>Shows the costume of <see cref="ItemNumber"/>.</summary>
    public void SetData() => Show(new(ItemNumber));
}
