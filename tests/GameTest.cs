using System.Globalization;

namespace Lumora.Tests;

/// <summary>
/// A test that uses the stage or the game. Each begins like a freshly started program: an empty scene, all shared fields new, a
/// device that the test sets, a store in memory and a folder of its own, and always the same draws.
/// </summary>
public abstract class GameTest : IDisposable
{
    protected readonly TestDevice Device;

    /// <summary>Every line of the log.</summary>
    protected readonly List<string> Lines = [];

    protected GameTest()
    {
        Prepare();
        Scene.Rewind();
        FinishPictures();
        Store.InMemory = true;
        Dice.Forget();
        Dice.Seed(1);
        Stage.Device.Now = Device = new TestDevice();
        CultureInfo.CurrentCulture = Device.Culture;
        Directory.CreateDirectory(Device.Files.Folder);
        Play.Anew();
        Store.Open(Device.Files.Folder);
        Log.Written = line =>
        {
            lock (Lines)
                Lines.Add(line);
        };
    }

    /// <summary>Makes the game known to the stage.</summary>
    internal static void Prepare()
    {
        Templates.Controllers.UnionWith([typeof(Game).Assembly, typeof(GameTest).Assembly]);
        App.Boot = Game.Boot;
    }

    public virtual void Dispose()
    {
        App.End();
        Scene.Clear();
        Store.Close();
        Log.Written = null;
        if (Directory.Exists(Device.Files.Folder))
            Directory.Delete(Device.Files.Folder, true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets the game run for so many seconds.</summary>
    protected static void Wait(double seconds)
    {
        for (var end = Scene.Time + seconds - 1e-6; Scene.Time < end; )
            Scene.Advance(1 / 60f);
    }

    /// <summary>The game goes on with all that it knows, in this folder or, without one, in memory.</summary>
    protected static void KeepGameIn(string? folder)
    {
        var game = Store.All.ToDictionary();
        Store.Close();
        Store.InMemory = folder == null;
        Store.Open(folder);
        xmlcont.Put(game);
    }

    /// <summary>A scene does not rest while workers still draw pictures, its own or those of an earlier test.</summary>
    protected static void FinishPictures()
    {
        for (Pictures.Tidy(); Pictures.Waiting; Pictures.Tidy())
            Thread.Sleep(1);
    }

    /// <summary>All code of the game, for names in it that no compiler checks.</summary>
    protected static string GameCode()
    {
        var folder = Path.Combine(Path.GetDirectoryName(Resources.Find("kit", ".xml"))!, "..", "game");
        return string.Concat(
            Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText)
        );
    }

    /// <summary>Fails when the log tells an error.</summary>
    protected void NoErrors() => Assert.DoesNotContain(Lines, l => l.StartsWith("ERROR"));
}
