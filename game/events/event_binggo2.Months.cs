namespace Lumora;

/// <summary>The bingo card.</summary>
public partial class event_binggo2 : Component
{
    /// <summary>Months that were played for it.</summary>
    public static int b_sche
    {
        get => Store.Int("b_sche");
        set => Store.Set("b_sche", value);
    }
}
