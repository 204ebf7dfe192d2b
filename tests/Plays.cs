namespace Lumora.Tests;

/// <summary>Every play below tests/plays is a test, but for those that begin with 00-.</summary>
public class Plays
{
    /// <summary>The bench's plays are played too, so that they keep leading to their screens.</summary>
    const string BenchScreens = "../../tools/bench/screens";

    static readonly string s_folder = Locate();

    static string Locate()
    {
        for (var d = AppContext.BaseDirectory; d != null; d = Path.GetDirectoryName(d))
            if (Path.Combine(d, "tests", "plays") is var plays && Directory.Exists(plays))
                return plays;
        throw new DirectoryNotFoundException("there is no folder tests/plays above " + AppContext.BaseDirectory);
    }

    /// <summary>A play to begin with in C#: Play.Follow($"use {Plays.File("foundation/00-full.play")}").</summary>
    public static string File(string name) => $"\"{Path.Combine(s_folder, name).Replace('\\', '/')}\"";

    public static IEnumerable<TheoryDataRow<string>> All =>
        Directory
            .EnumerateFiles(s_folder, "*.play", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(Path.Combine(s_folder, BenchScreens), "*.play"))
            .Where(f => !Path.GetFileName(f).StartsWith("00-"))
            .Select(f => Path.GetRelativePath(s_folder, f).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)
            .Select(f => new TheoryDataRow<string>(f));

    [Theory]
    [MemberData(nameof(All))]
    public void Play(string name)
    {
        GameTest.Prepare();
        var wrong = Stage.Play.Run(Path.Combine(s_folder, name));
        if (wrong.Count > 0)
            Assert.Fail("\n" + string.Join('\n', wrong).Replace(s_folder, "tests/plays"));
    }
}
