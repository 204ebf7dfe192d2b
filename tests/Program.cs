using System.Diagnostics;
using System.Text;
using Xunit.Runner.InProc.SystemConsole;

namespace Lumora.Tests;

/// <summary>The tests, and what they start in other processes.</summary>
static class Program
{
    static async Task<int> Main(string[] args)
    {
        switch (args.FirstOrDefault())
        {
            case SideBySide.Job:
                return await SideBySide.RunShare();
            case "save":
                StoreTest.SaveForever(args[1]);
                break;
            case "fill":
                StoreTest.Fill(args[1]);
                break;
            case AmbitiousCareerTest.Job:
                AmbitiousCareerTest.Play(args[1]);
                break;
            default:
                return await ConsoleRunner.Run(args);
        }
        return 0;
    }

    /// <summary>Starts this program again, for a job of its own.</summary>
    public static Process Start(params string[] job)
    {
        var info = new ProcessStartInfo(
            Environment.ProcessPath is { } p && Path.GetFileNameWithoutExtension(p) == "dotnet" ? p : "dotnet"
        )
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            StandardOutputEncoding = Encoding.UTF8,
            RedirectStandardError = true,
        };
        info.ArgumentList.Add(typeof(Program).Assembly.Location);
        foreach (var j in job)
            info.ArgumentList.Add(j);
        return Process.Start(info)!;
    }
}
