namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public static partial class Job_offer_controller
{
    public static void DanceTrainer() => Train(Studio.Dance);

    public static void VocalTrainer() => Train(Studio.Vocal);

    public static void VarietyTrainer() => Train(Studio.Variety);

    public static void ActTrainer() => Train(Studio.Acting);

    public static void WriteTrainer() => Train(Studio.Lyrics);

    public static void CompTrainer() => Train(Studio.Composing);
}
