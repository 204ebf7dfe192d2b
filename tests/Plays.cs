using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using System.Text.Json;
using Xunit.Sdk;
using Xunit.v3;

namespace Lumora.Tests;

/// <summary>Every play below tests/plays is a test, but for those that begin with 00-. They are spread over as many processes as there are processors.</summary>
[Cache]
static class Plays
{
    public const int Parts = 8;

    /// <summary>The bench's plays are played too, so that they keep leading to their screens.</summary>
    const string BenchScreens = "../../tools/bench/screens";
    static readonly TimeSpan s_longest = TimeSpan.FromMinutes(3);

    static readonly string s_folder = Locate();
    static readonly SemaphoreSlim s_free = new(Environment.ProcessorCount);
    static readonly ConcurrentBag<Process> s_workers = [];

    static string Locate()
    {
        for (var d = AppContext.BaseDirectory; d != null; d = Path.GetDirectoryName(d))
            if (Path.Combine(d, "tests", "plays") is var plays && Directory.Exists(plays))
                return plays;
        throw new DirectoryNotFoundException("there is no folder tests/plays above " + AppContext.BaseDirectory);
    }

    /// <summary>A play to begin with in C#: Play.Follow($"use {Plays.File("foundation/00-full.play")}").</summary>
    public static string File(string name) => Path.Combine(s_folder, name);

    public static IEnumerable<string> All =>
        Directory
            .EnumerateFiles(s_folder, "*.play", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(Path.Combine(s_folder, BenchScreens), "*.play"))
            .Where(f => !Path.GetFileName(f).StartsWith("00-"))
            .Select(f => Path.GetRelativePath(s_folder, f).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);

    /// <summary>Has a worker play it and fails with what went wrong.</summary>
    public static async Task Play(string name)
    {
        await s_free.WaitAsync();
        string? told = null;
        try
        {
            var reads = s_workers.TryTake(out var worker) && !worker.HasExited;
            if (!reads)
                worker = Program.Start("plays");
            var errors = new ConcurrentQueue<string>();
            DataReceivedEventHandler heard = (_, e) =>
            {
                if (e.Data != null)
                    errors.Enqueue(e.Data);
            };
            worker!.ErrorDataReceived += heard;
            if (!reads)
                worker.BeginErrorReadLine();
            try
            {
                await worker.StandardInput.WriteLineAsync(Path.Combine(s_folder, name));
                await worker.StandardInput.FlushAsync();
                told = await worker.StandardOutput.ReadLineAsync().WaitAsync(s_longest);
            }
            catch (TimeoutException)
            {
                Assert.Fail($"tests/plays/{name} does not end");
            }
            finally
            {
                worker.ErrorDataReceived -= heard;
                if (told != null)
                    s_workers.Add(worker);
                else if (!worker.HasExited)
                    worker.Kill();
            }
            if (told == null)
                Assert.Fail(
                    $"tests/plays/{name}: the process that played it broke off\n"
                        + string.Join('\n', errors.TakeLast(30))
                );
        }
        finally
        {
            s_free.Release();
        }
        var wrong = JsonSerializer.Deserialize<string[]>(told!)!;
        if (wrong.Length > 0)
            Assert.Fail("\n" + string.Join('\n', wrong).Replace(s_folder, "tests/plays"));
    }

    /// <summary>A worker: a play from each line it is given, the answer in a line as well, until nobody asks any more.</summary>
    public static void Work()
    {
        GameTest.Prepare();
        var answers = Console.Out;
        Console.SetOut(Console.Error);
        while (Console.ReadLine() is { } file)
        {
            answers.WriteLine(JsonSerializer.Serialize(Stage.Play.Run(file)));
            answers.Flush();
        }
    }
}

/// <summary>One of the equal parts of all plays; the parts run side by side.</summary>
sealed class PartAttribute(int part) : DataAttribute
{
    public override bool SupportsDiscoveryEnumeration() => true;

    public override ValueTask<IReadOnlyCollection<ITheoryDataRow>> GetData(MethodInfo method, DisposalTracker things) =>
        new([.. Plays.All.Where((_, i) => i % Plays.Parts == part).Select(f => new TheoryDataRow<string>(f))]);
}

[Collection("plays 0")]
public class Plays0
{
    [Theory, Part(0)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 1")]
public class Plays1
{
    [Theory, Part(1)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 2")]
public class Plays2
{
    [Theory, Part(2)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 3")]
public class Plays3
{
    [Theory, Part(3)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 4")]
public class Plays4
{
    [Theory, Part(4)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 5")]
public class Plays5
{
    [Theory, Part(5)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 6")]
public class Plays6
{
    [Theory, Part(6)]
    public Task Play(string name) => Plays.Play(name);
}

[Collection("plays 7")]
public class Plays7
{
    [Theory, Part(7)]
    public Task Play(string name) => Plays.Play(name);
}
