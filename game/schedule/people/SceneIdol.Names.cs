namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class SceneIdol
{
    /// <summary>Who was dressed last.</summary>
    public static int Idol_N;

    protected Node Head,
        SpClo;
}
