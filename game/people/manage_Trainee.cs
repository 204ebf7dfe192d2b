namespace Lumora;

/// <summary>The trainee roster of the manage panel.</summary>
public partial class manage_Trainee : Component
{
    /// <summary>How many trainees there are, how many fit, and how often room for more was bought.</summary>
    public static int NumofTrainees, TraineeMaxint = 30, PlusTimes;
}
