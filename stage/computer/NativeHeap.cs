using System.Runtime.InteropServices;

namespace Lumora.Stage;

/// <summary>
/// Pictures live outside the runtime's heap. On Linux the C library keeps what they have given back, for every worker
/// apart, which in a long session comes to more than all pictures together.
/// </summary>
static class NativeHeap
{
    const int FramesBetweenTrims = 600;

    /// <summary>The library's numbers for two of its settings.</summary>
    const int TrimThreshold = -1;
    const int MapThreshold = -3;

    /// <summary>So much may lie idle at the end of a worker's heap; by itself the library allows up to 64 MB.</summary>
    const int MostIdleBytes = 4 << 20;

    /// <summary>
    /// Smaller blocks come from the heap, so that a surface made in every frame finds its pages ready.
    /// </summary>
    const int LeastMappedBytes = 16 << 20;

    delegate int Trim(nuint keep);
    delegate int Setting(int name, int value);

    /// <summary>Null where the system has another library, and no need of it.</summary>
    static readonly Trim? s_trim = Function<Trim>("malloc_trim");

    static long s_trimmedIn;

    static NativeHeap()
    {
        var set = Function<Setting>("mallopt");
        set?.Invoke(TrimThreshold, MostIdleBytes);
        set?.Invoke(MapThreshold, LeastMappedBytes);
    }

    /// <summary>Once a frame: now and then a worker gives the free memory back to the system.</summary>
    public static void Tidy()
    {
        if (s_trim == null || Scene.Frame - s_trimmedIn < FramesBetweenTrims)
            return;

        s_trimmedIn = Scene.Frame;
        ThreadPool.QueueUserWorkItem(static _ => GiveBack());
    }

    public static void GiveBack() => s_trim?.Invoke(0);

    static T? Function<T>(string name)
        where T : Delegate =>
        OperatingSystem.IsLinux()
        && NativeLibrary.TryLoad("libc.so.6", out var library)
        && NativeLibrary.TryGetExport(library, name, out var function)
            ? Marshal.GetDelegateForFunctionPointer<T>(function)
            : null;
}
