using System.Globalization;

namespace Lumora.Desktop;

/// <summary>The game played by a script or at random, without a window unless somebody wants to look on.</summary>
static class Scripts
{
    public static int Run(List<string> words)
    {
        var options = words.Where(w => w.StartsWith("--")).ToHashSet();
        words = [.. words.Where(w => !w.StartsWith("--"))];
        Action<string>? log = options.Contains("--log") ? Terminal.WriteError : null;
        Templates.Controllers.Add(typeof(Game).Assembly);
        App.Boot = Game.Boot;
        Roam.Audit = Books.Faults;
        if (options.Contains("--opened"))
            TellWhatIsOpened();

        if (
            words is ["roam", _, _, ..]
            && words.Count < 5
            && int.TryParse(words[1], out var seed)
            && double.TryParse(words[2], CultureInfo.InvariantCulture, out var minutes)
        )
        {
            var found = Roam.Run(seed, minutes, words.ElementAtOrDefault(3), Terminal.Write, log);
            Terminal.Write(
                $"seed {seed}: {(found == 0 ? "nothing went wrong" : found + " things went wrong")} in {minutes} minutes"
            );
            return found == 0 ? 0 : 1;
        }
        if (words is not ["play", var file])
        {
            Terminal.WriteError(
                "It is written: play FILE.play [--window] [--log], or roam SEED MINUTES [FILE.play] [--log]"
            );
            return 2;
        }
        var wrong = options.Contains("--window") ? Shown(file, log) : Tell(Play.Run(file, log));
        if (wrong.Count == 0)
            Terminal.Write(file + ": everything is as expected");
        return wrong.Count == 0 ? 0 : 1;
    }

    static void TellWhatIsOpened()
    {
        var told = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        Templates.Made += path =>
        {
            if (told.Add(path))
                Terminal.Write("opened " + path);
        };
    }

    /// <summary>In a window, at the pace of the game; afterwards the game is the player's.</summary>
    static List<string> Shown(string file, Action<string>? log)
    {
        if (!Window.CanOpen)
            return Tell(["There is no display to show it on; without --window it plays all the same."]);
        Window? window = null;
        Play.Seen = () => (window ??= new(Device.Now.Files)).Follow();
        var told = false;
        try
        {
            var all = Play.Run(
                file,
                log,
                wrong =>
                {
                    told = true;
                    Tell(wrong);
                    Play.Seen = null;
                    window?.Run();
                }
            );
            return told ? all : Tell(all);
        }
        finally
        {
            Play.Seen = null;
            window?.Dispose();
        }
    }

    static List<string> Tell(List<string> wrong)
    {
        foreach (var w in wrong)
            Terminal.Write(w);
        return wrong;
    }
}
