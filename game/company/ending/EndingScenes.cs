namespace Lumora;

/// <summary>The scenes that end a contract, by their numbers, sorted by what an idol does in them.</summary>
static class EndingScenes
{
    public static readonly int[] Still = [20];
    public static readonly int[] LastDance = [0];
    public static readonly int[] Lively = [9, 10, 11, 14, 17, 18, 19];
    public static readonly int[] Sad = [1, 2];
    public static readonly int[] Calm = [4, 5, 6, 7, 8, 12];

    public static bool IsOpen(int[] scenes) => scenes.Any(number => Scene.Find($"ending_{number}(Clone)") != null);
}
