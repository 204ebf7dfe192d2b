namespace Lumora;

/// <summary>Whether a new player is still being guided.</summary>
public static class Tutorial_controll
{
    /// <summary>0 while the tutorial runs, 1 when it is over.</summary>
    public static int Tutorial_N;
    /// <summary>The running tutorial.</summary>
    public static TUTORIAL? TutorialObj;
}
