using System.Runtime.InteropServices;

namespace Lumora.Tests;

/// <summary>
/// Lets calls to the disk fail that SQLite makes, anywhere but on Windows: from one of them on, so many in a row, until
/// this is disposed.
/// </summary>
[Cache] // no state of the game; noting it would look for calls that Windows does not have
sealed unsafe partial class FailingDisk : IDisposable
{
    public const string WhyNotOnWindows = "SQLite makes other calls there";

    const int IoError = 5;

    // where SQLite's description of the disk has what changes and tells its calls
    const int ToSet = 144;
    const int ToGet = 152;

    static readonly IntPtr s_unix = Find("unix");
    static readonly Dictionary<string, IntPtr> s_calls = new[] { "open", "pread", "pwrite", "unlink" }.ToDictionary(
        name => name,
        Get
    );

    /// <summary>How many more calls succeed, and how many fail after them.</summary>
    static int s_good;
    static int s_bad;
    readonly string _name;

    public FailingDisk(string name, int good, int bad)
    {
        _name = name;
        s_good = good;
        s_bad = bad;
        Set(
            name,
            name switch
            {
                "open" => (IntPtr)(delegate* unmanaged<IntPtr, int, int, int>)&Open,
                "pread" => (IntPtr)(delegate* unmanaged<int, IntPtr, nint, nint, nint>)&Read,
                "pwrite" => (IntPtr)(delegate* unmanaged<int, IntPtr, nint, nint, nint>)&Write,
                _ => (IntPtr)(delegate* unmanaged<IntPtr, int>)&Delete,
            }
        );
    }

    public void Dispose() => Set(_name, s_calls[_name]);

    static bool Fails()
    {
        if (Interlocked.Decrement(ref s_good) >= 0 || Interlocked.Decrement(ref s_bad) < 0)
            return false;

        Marshal.SetLastSystemError(IoError);
        return true;
    }

    [UnmanagedCallersOnly]
    static int Open(IntPtr path, int how, int rights) =>
        Fails() ? -1 : ((delegate* unmanaged<IntPtr, int, int, int>)s_calls["open"])(path, how, rights);

    [UnmanagedCallersOnly]
    static nint Read(int file, IntPtr bytes, nint count, nint at) =>
        Fails() ? -1 : ((delegate* unmanaged<int, IntPtr, nint, nint, nint>)s_calls["pread"])(file, bytes, count, at);

    [UnmanagedCallersOnly]
    static nint Write(int file, IntPtr bytes, nint count, nint at) =>
        Fails() ? -1 : ((delegate* unmanaged<int, IntPtr, nint, nint, nint>)s_calls["pwrite"])(file, bytes, count, at);

    [UnmanagedCallersOnly]
    static int Delete(IntPtr path) => Fails() ? -1 : ((delegate* unmanaged<IntPtr, int>)s_calls["unlink"])(path);

    static void Set(string name, IntPtr call)
    {
        var set = *(delegate* unmanaged<IntPtr, IntPtr, IntPtr, int>*)(s_unix + ToSet);
        var text = Marshal.StringToCoTaskMemUTF8(name);
        Assert.Equal(SQLitePCL.raw.SQLITE_OK, set(s_unix, text, call));
        Marshal.FreeCoTaskMem(text);
    }

    static IntPtr Get(string name)
    {
        var get = *(delegate* unmanaged<IntPtr, IntPtr, IntPtr>*)(s_unix + ToGet);
        var text = Marshal.StringToCoTaskMemUTF8(name);
        var call = get(s_unix, text);
        Marshal.FreeCoTaskMem(text);
        return call;
    }

    [LibraryImport("e_sqlite3", EntryPoint = "sqlite3_vfs_find", StringMarshalling = StringMarshalling.Utf8)]
    private static partial IntPtr Find(string name);
}
