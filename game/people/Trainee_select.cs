namespace Lumora;

/// <summary>Picks the trainees of a new group.</summary>
public partial class Trainee_select : Component
{
    /// <summary>0: no group yet, 1: the first has just been formed, 2: the player has seen it.</summary>
    public static int MadeFirstGroup, instant_time;
}
