using System.Globalization;

namespace Lumora.Stage;

/// <summary>
/// Everything that the game wants from the computer it runs on. The desktop has a real one, tests have one they set.
/// </summary>
public abstract class Device
{
    /// <summary>The one in use; set before the game boots.</summary>
    public static Device Now { get; set; } = new TestDevice();

    /// <summary>Local time of the device clock.</summary>
    public abstract DateTime Clock { get; }

    /// <summary>Name of the device's language, like "en-US".</summary>
    public abstract string Language { get; }

    /// <summary>Whether there is a network.</summary>
    public abstract bool Online { get; }

    /// <summary>The player's own files: save file, store, pictures.</summary>
    public abstract PlayerFiles Files { get; }

    /// <summary>Of the game, as players see it.</summary>
    public string Version => "1.0.0";

    /// <summary>How the device writes numbers and dates, as far as the game has letters for it.</summary>
    public CultureInfo Culture => Legible.Culture(Language);

    /// <summary>Opens a page in the system's browser; anything but https is refused.</summary>
    public void OpenWeb(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == "https")
            ShowPage(uri);
        else
            Log.Write("Device", "not a web address: " + address);
    }

    protected abstract void ShowPage(Uri address);

    /// <summary>
    /// Asks a time server and gives the local time on the game's thread, or null after five seconds at most.
    /// </summary>
    public abstract void AskTime(string server, Action<DateTime?> answer);

    /// <summary>Asks for a small text from an https address and gives it on the game's thread, or null.</summary>
    public abstract void AskText(string address, Action<string?> answer);

    /// <summary>Into the clipboard.</summary>
    public abstract void CopyText(string text);

    /// <summary>Closes the game, without a question.</summary>
    public void Quit() => HasQuit = true;

    /// <summary>Whoever shows the game sees it after a frame and ends the game.</summary>
    public bool HasQuit { get; set; }
}

/// <summary>A device for tests: everything is set by hand, nothing leaves the process.</summary>
public sealed class TestDevice : Device
{
    /// <summary>What the clock showed when the game time was 0.</summary>
    public DateTime Time = new(2026, 3, 5, 10, 0, 0);
    public string Speaks = "en-US";
    public bool IsOnline = true;

    /// <summary>What the time server answers; null is no answer.</summary>
    public Func<DateTime?>? ServerTime;

    /// <summary>What web addresses answer.</summary>
    public readonly Dictionary<string, string> Pages = [];

    /// <summary>Pages that the game has opened.</summary>
    public readonly List<string> Opened = [];
    public string? Copied;
    readonly PlayerFiles _files;

    public TestDevice(string? folder = null) =>
        _files = new PlayerFiles(
            folder ?? Path.Combine(Path.GetTempPath(), "lumora-" + Guid.NewGuid().ToString("N")[..12])
        );

    public override DateTime Clock => Time + TimeSpan.FromSeconds(Scene.Time);
    public override string Language => Speaks;
    public override bool Online => IsOnline;
    public override PlayerFiles Files => _files;

    protected override void ShowPage(Uri address) => Opened.Add(address.ToString());

    public override void AskTime(string server, Action<DateTime?> answer) =>
        Scene.Later(() => answer(IsOnline ? ServerTime?.Invoke() : null));

    public override void AskText(string address, Action<string?> answer) =>
        Scene.Later(() => answer(IsOnline ? Pages.GetValueOrDefault(address) : null));

    public override void CopyText(string text) => Copied = text;
}

/// <summary>The player's folder. Names are plain file names; nothing outside the folder can be reached.</summary>
public sealed class PlayerFiles(string folder)
{
    public string Folder { get; } = folder;

    /// <summary>The whole path of a file, for what needs one, such as the log.</summary>
    public string Place(string name) =>
        name == Path.GetFileName(name) && name is not ("" or "." or "..")
            ? Disk.Follow(Path.Combine(Folder, name))
            : throw new ArgumentException("not a plain file name: " + name);

    public bool Exists(string name) => File.Exists(Place(name));

    public string Read(string name) => File.ReadAllText(Place(name));

    public long Length(string name) => new FileInfo(Place(name)).Length;

    public DateTime Written(string name) => File.GetLastWriteTime(Place(name));

    public void Delete(string name)
    {
        if (Exists(name))
            File.Delete(Place(name));
    }

    public void Move(string from, string to) => Disk.Move(Place(from), Place(to));

    /// <summary>
    /// Writes a file whole or not at all: a temporary one beside it takes its place once it is on the disk. A check may
    /// read that one first and throw.
    /// </summary>
    public void Write(string name, string text, Action<string>? check = null)
    {
        var file = Place(name);
        var draft = file + ".new";
        try
        {
            Directory.CreateDirectory(Folder);
            using (var s = new FileStream(draft, FileMode.Create))
            {
                using var w = new StreamWriter(s);
                w.Write(text);
                w.Flush();
                s.Flush(true);
            }
            check?.Invoke(Patience.Try(Disk.SecondsOfScan, () => File.ReadAllText(draft)));
            Disk.Move(draft, file);
        }
        catch
        {
            Disk.Discard(draft);
            throw;
        }
    }
}
