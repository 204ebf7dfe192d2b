namespace Lumora;

/// <summary>Picks the trainee who enters the survival show.</summary>
public partial class Broadcast_selectTrainee : Component
{
    /// <summary>Who takes part in the running season; "": nobody.</summary>
    public static string Produ_selectTR_N = "";

    public static bool IsOnShow(string id) =>
        (Produ_selectTR_N = Store.Text("Produ_selectTR_N")) != "" && Produ_selectTR_N == id;

    /// <summary>The winner of the last season, as long as the debut with the show's group lasts.</summary>
    public static bool IsDebuting(string id) => Store.Int("Pdu_NowDebut") >= 1 && Store.Text("Pdu_NowDebut_N") == id;

    /// <summary>The show needs this trainee: until it is over, nobody may release or merge them.</summary>
    public static bool IsBound(string id) => IsOnShow(id) || IsDebuting(id);
}
