namespace Lumora;

/// <summary>A trainee in the roster.</summary>
public partial class TraineeBox : Component
{
    /// <summary>Id of the trainee that the window and its questions are about.</summary>
    public static string ThisTraineeNumbers = "";
}
