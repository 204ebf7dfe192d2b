namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Broadcast_selectTrainee
{
    /// <summary>The idol who was marked for the runway last.</summary>
    public static string Fashion_selectID_N = "";

    public List<string> Mask_selectID_N => [.. _marked.Select(card => card.Node.Name)];

    /// <summary>Who is marked for the survival show, or else takes part in it; "": nobody.</summary>
    public static string Produ_selectTR_N
    {
        get => (Scene.Get<Broadcast_selectTrainee>()?.MarkedTrainee ?? Season.Entrant)?.ToString() ?? "";
        set => Season.Entrant = Character.Parse(value);
    }

    Character? MarkedTrainee => OnShow == Programme.Survival ? _marked.FirstOrDefault()?.Candidate : null;
}
