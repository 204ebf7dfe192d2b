namespace Lumora;

/// <summary>Picks the trainee who enters the survival show.</summary>
public partial class Broadcast_selectTrainee : Component
{
    /// <summary>Who takes part in the running season; "": nobody.</summary>
    public static string Produ_selectTR_N
    {
        get => Store.Text("Produ_selectTR_N");
        set => Store.Set("Produ_selectTR_N", value);
    }

    public static bool IsOnShow(Character who) => Character.Parse(Produ_selectTR_N) == who;

    /// <summary>The winner of the last season, as long as the debut with the show's group lasts.</summary>
    public static bool IsDebuting(Character who) =>
        Store.Int("Pdu_NowDebut") >= 1 && Character.Parse(Store.Text("Pdu_NowDebut_N")) == who;

    /// <summary>The show needs this trainee: until it is over, nobody may release or merge them.</summary>
    public static bool IsBound(Character who) => IsOnShow(who) || IsDebuting(who);
}
