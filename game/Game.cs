namespace Lumora;

/// <summary>Where the game begins: registers its classes and pictures with the stage and builds the scene.</summary>
public static class Game
{
    public static void Boot()
    {
        if (!Templates.Controllers.Contains(typeof(Game).Assembly)) Templates.Controllers.Add(typeof(Game).Assembly);
        Figures.Warm(); Scene.Clear();
        Scene.Root.Add(Templates.Make("scene"));
    }
}
