namespace Lumora;

/// <summary>A show's writer invites the agency.</summary>
public partial class Writer_Noti : Component
{
    public const int SurvivalShow = 0;
    public const int MaskedShow = 1;

    /// <summary>The show that the next invitation is for.</summary>
    public static int Program_N;

    public static void Announce(int show)
    {
        Program_N = show;
        Main_controll.Open("Prefab/Writer_Noti", "Money_panel");
    }
}
