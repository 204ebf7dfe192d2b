namespace Lumora;

/// <summary>The bingo.</summary>
public partial class event_binggo2 : Component
{
    /// <summary>How often hair or clothes were drawn.</summary>
    public static int b_hair
    {
        get => Store.Int("b_hair");
        set => Store.Set("b_hair", value);
    }
}
