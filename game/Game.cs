namespace Lumora;

/// <summary>Where the game begins: registers its classes and pictures with the stage and builds the scene.</summary>
public static class Game
{
    /// <summary>Reads ahead what the first scene needs, while the store and the window open.</summary>
    public static void Prepare()
    {
        Templates.Controllers.Add(typeof(Game).Assembly);
        Task.Run(() => Templates.Load("scene"));
        Figures.Warm();
    }

    public static void Boot()
    {
        Prepare();
        Sound.ClickClip = audio_controll.ClickClip;
        Scene.Clear();
        Scene.Root.Add(Templates.Make("scene"));
    }
}
