namespace Lumora;

public partial class event_binggo2
{
    /// <summary>How many albums have been sold to their end; a line of the bingo card asks for them.</summary>
    public static int b_album
    {
        get => Store.Int("b_album");
        set => Store.Set("b_album", value);
    }
}
