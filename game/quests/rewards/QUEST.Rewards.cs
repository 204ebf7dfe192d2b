namespace Lumora;

/// <summary>Three rewards that the window can give besides gems: a trainee, hair and clothes.</summary>
public partial class QUEST
{
    // ---------------------------------------------------------------- something to wear

    public static void OpenWindow() => Main_controll.Open("Prefab/QUEST/Quest_ResultCard");
}
