namespace Lumora;

/// <summary>The opening of the survival show, and the way to its months.</summary>
public partial class broa_opening : Component
{
    /// <summary>1 while a show runs.</summary>
    public static int pdu_finish
    {
        get => Store.Int("pdu_finish");
        set => Store.Set("pdu_finish", value);
    }
}
