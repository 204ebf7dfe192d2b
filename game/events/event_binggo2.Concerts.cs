namespace Lumora;

public partial class event_binggo2
{
    /// <summary>Concerts that were given for the card.</summary>
    public static int b_concert
    {
        get => Store.Int("b_concert");
        set => Store.Set("b_concert", value);
    }
}
