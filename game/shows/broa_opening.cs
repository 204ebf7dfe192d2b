namespace Lumora;

/// <summary>The opening of the survival show, and the way to its months.</summary>
public partial class broa_opening : Component
{
    /// <summary>The show's running month, 1 to 4; 0 without one.</summary>
    public static int pdu_month_int
    {
        get => Store.Int("pdu_month_int");
        set => Store.Set("pdu_month_int", value);
    }

    /// <summary>1 while a show runs.</summary>
    public static int pdu_finish
    {
        get => Store.Int("pdu_finish");
        set => Store.Set("pdu_finish", value);
    }
}
