namespace Lumora;

/// <summary>The trainee roster of the manage panel.</summary>
public partial class manage_Trainee : Component
{
    /// <summary>How many trainees there are, how many fit, and how often room for more was bought.</summary>
    public static int NumofTrainees, TraineeMaxint = 30, PlusTimes;

    /// <summary>Room for five more trainees, 23 times at most.</summary>
    public void Btn_Trainee_Plus()
    {
        if (PlusTimes > 22) return;
        Store.Set("TraineeMaxint", TraineeMaxint = Store.Int("TraineeMaxint", 30) + 5);
        Store.Set("PlusTimes", ++PlusTimes);
    }
}
