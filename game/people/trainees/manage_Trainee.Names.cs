namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class manage_Trainee
{
    /// <summary>The trainees in the order in which they came.</summary>
    public IReadOnlyList<Character> OwnTrainee_Numbers => Roster.Trainees;
    public IReadOnlyList<string> OwnTrainee_Sex => [.. OwnTrainee_Numbers.Select(trainee => trainee.Sex)];

    /// <summary>Sexes and fans with the most popular first.</summary>
    public IReadOnlyList<string> TraineeNumbersSEXlist => [.. TraineeNumberslist.Select(trainee => trainee.Sex)];
    public IReadOnlyList<long> Traineefan_list => [.. TraineeNumberslist.Select(trainee => trainee.RoundedFans)];

    public static int NumofTrainees
    {
        get => Roster.Count;
        set => Roster.Count = value;
    }

    public static int TraineeMaxint
    {
        get => Roster.Capacity;
        set => Roster.Capacity = value;
    }

    /// <summary>How often room for more was bought.</summary>
    public static int PlusTimes
    {
        get => Roster.Enlargements;
        set => Roster.Enlargements = value;
    }
}
