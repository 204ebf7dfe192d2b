namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Move_notifi
{
    public static void SetTraineeStop() => office_controll.SetTraineeStop();
}
