using System.Diagnostics;
using System.Globalization;

namespace Lumora.Tools;

/// <summary>
/// A measurement in a process of its own, which finds nothing compiled, read or drawn by an earlier one.
/// </summary>
static class Job
{
    /// <summary>A job says this word alone; its number is the milliseconds from the command until then.</summary>
    public const string Seen = "seen";

    /// <summary>Starts this program for one job and gives the numbers that it tells, by their names.</summary>
    public static Dictionary<string, double> Ask(params string[] job)
    {
        var numbers = new Dictionary<string, double>();
        var command = Command(job);
        var began = Stopwatch.GetTimestamp();
        using var process = Process.Start(command)!;
        while (process.StandardOutput.ReadLine() is { } line)
        {
            var words = line.Split(' ');
            if (line == Seen)
                numbers[Seen] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            else if (words.Length == 2 && double.TryParse(words[1], CultureInfo.InvariantCulture, out var number))
                numbers[words[0]] = number;
        }

        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new JobFailed($"{string.Join(' ', job)} ended with {process.ExitCode}");
        return numbers;
    }

    /// <summary>
    /// The least of each number in several turns: what else the machine does is no fault of the game.
    /// </summary>
    public static Dictionary<string, double> Best(int turns, params string[] job) =>
        Enumerable
            .Range(0, turns)
            .SelectMany(_ => Ask(job))
            .GroupBy(told => told.Key)
            .ToDictionary(same => same.Key, same => same.Min(told => told.Value));

    /// <summary>From within a job: one of its results.</summary>
    public static void Tell(string name, double number) =>
        Console.WriteLine(FormattableString.Invariant($"{name} {number}"));

    /// <summary>
    /// From within a job: plays a file and goes on where it ends. A play that goes wrong fails the job.
    /// </summary>
    public static void AfterPlay(string file, Action goOn)
    {
        App.Boot = Game.Boot;
        Check(
            Play.Run(
                file,
                after: wrong =>
                {
                    Check(wrong);
                    goOn();
                }
            )
        );
    }

    /// <summary>Fails the job with what went wrong in a play.</summary>
    public static void Check(List<string> wrong)
    {
        if (wrong.Count > 0)
            throw new JobFailed(string.Join('\n', wrong));
    }

    /// <summary>A file or folder of the source tree.</summary>
    public static string Source(string path) => Path.GetFullPath(Path.Combine(Resources.Folder, "..", path));

    static ProcessStartInfo Command(string[] job)
    {
        var command = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
            command.ArgumentList.Add(typeof(Job).Assembly.Location);
        command.ArgumentList.Add("--job");
        foreach (var word in job)
            command.ArgumentList.Add(word);

        var hasDisplay =
            !OperatingSystem.IsLinux()
            || Environment.GetEnvironmentVariable("DISPLAY") != null
            || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") != null;
        if (!hasDisplay)
            command.Environment["SDL_VIDEODRIVER"] = "dummy";
        command.Environment["SDL_AUDIODRIVER"] = "dummy";
        return command;
    }
}

sealed class JobFailed(string what) : Exception(what);
