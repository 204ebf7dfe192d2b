namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class CONCERT_RATIO
{
    /// <summary>What the split does to each singer's passion.</summary>
    public static float PlusPassion => Split.Current.Passion;

    /// <summary>The id of who speaks for them.</summary>
    public static string? LeaderN => Speaker?.ToString();

    public void ResetConcertData() => Concert.Dismiss();
}
