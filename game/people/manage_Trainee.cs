namespace Lumora;

/// <summary>The trainee roster of the manage panel.</summary>
public partial class manage_Trainee : Component
{
    /// <summary>How many trainees there are, how many fit, and how often room for more was bought.</summary>
    public static int NumofTrainees, TraineeMaxint = 30, PlusTimes;

    /// <summary>Ids and sexes of the trainees in the order of the store.</summary>
    public readonly List<string> OwnTrainee_Numbers = [], OwnTrainee_Sex = [];

    /// <summary>Room for five more trainees, 23 times at most.</summary>
    public void Btn_Trainee_Plus()
    {
        if (PlusTimes > 22) return;
        Store.Set("TraineeMaxint", TraineeMaxint = Store.Int("TraineeMaxint", 30) + 5);
        Store.Set("PlusTimes", ++PlusTimes);
    }

    protected override void FirstFrame()
    {
        for (var i = 0; i < Store.Int("NumofTrainees"); i++) { OwnTrainee_Numbers.Add(Store.Text("Trainee_Numbers_" + i)); OwnTrainee_Sex.Add(Store.Text("Trainee_Sex_" + i)); }
    }

    // ---------------------------------------------------------------- what others ask the roster for

    public void ReInstantBoxes() { }
    public void FindBestTrainee() { }
    public void SetNumofTrainee_T() { }
    /// <summary>Releases the picked trainees, or gives their abilities to a member.</summary>
    public void SelectExpulsionGO() { }
    public void SelectExpulsion_go() { }
}
