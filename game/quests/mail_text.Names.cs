namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class mail_text
{
    public static int[] GemAmount = [];
}
