namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class mail_text
{
    public static int[] GemAmount = [];
}
