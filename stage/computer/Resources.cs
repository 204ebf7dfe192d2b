namespace Lumora.Stage;

/// <summary>
/// Everything packaged with the game, by path without regard to case and without an ending: "Prefab/SCHEDULE".
/// </summary>
public static class Resources
{
    const string Icons = "icons/";

    static Dictionary<string, string>? s_files;

    /// <summary>Where all of it lies.</summary>
    public static string Folder => field ??= Locate();

    /// <summary>The file behind a path, or null. Only packaged files are ever found, whatever the path says.</summary>
    public static string? Find(string path, params ReadOnlySpan<string> endings)
    {
        var files = s_files ??= Index();
        foreach (var e in endings)
            if (files.TryGetValue(path + e, out var file))
                return file;
        return null;
    }

    /// <summary>The paths of all files with this ending.</summary>
    public static IEnumerable<string> Paths(string ending) =>
        (s_files ??= Index())
            .Keys.Where(k => k.EndsWith(ending, StringComparison.OrdinalIgnoreCase))
            .Select(k => k[..^ending.Length]);

    /// <summary>What stands in a file, or null without one.</summary>
    public static string? Text(string path, string ending) => Find(path, ending) is { } f ? File.ReadAllText(f) : null;

    static Dictionary<string, string> Index()
    {
        var d = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var f in Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories))
            d[PathOf(f[(Folder.Length + 1)..].Replace('\\', '/'))] = f;
        return d;
    }

    /// <summary>Icons go by their bare name: "icon_100" lies in icons/.</summary>
    static string PathOf(string file) => file.StartsWith(Icons, StringComparison.Ordinal) ? file[Icons.Length..] : file;

    /// <summary>Beside the program when it is published, else in the source tree above it.</summary>
    static string Locate()
    {
        for (var d = AppContext.BaseDirectory.TrimEnd('/', '\\'); d != null; d = Path.GetDirectoryName(d))
            if (File.Exists(Path.Combine(d, "resources", "kit.xml")))
                return Path.Combine(d, "resources");
        throw new DirectoryNotFoundException("the folder resources/ is missing beside the program");
    }
}
