using System.Runtime.InteropServices;

namespace Lumora.Stage;

/// <summary>
/// Pictures live outside the runtime's heap. On Linux the C library keeps what they have given back until it is asked
/// for it, which in a long session comes to more than all pictures together.
/// </summary>
static class NativeHeap
{
    const int FramesBetweenTrims = 600;

    delegate int Trim(nuint keep);

    /// <summary>Null where the system has no such function, and no need of it.</summary>
    static readonly Trim? s_trim =
        OperatingSystem.IsLinux()
        && NativeLibrary.TryLoad("libc.so.6", out var library)
        && NativeLibrary.TryGetExport(library, "malloc_trim", out var function)
            ? Marshal.GetDelegateForFunctionPointer<Trim>(function)
            : null;

    static long s_trimmedIn;

    /// <summary>Once a frame: now and then a worker gives the free memory back to the system.</summary>
    public static void Tidy()
    {
        if (s_trim == null || Scene.Frame - s_trimmedIn < FramesBetweenTrims)
            return;

        s_trimmedIn = Scene.Frame;
        ThreadPool.QueueUserWorkItem(static _ => GiveBack());
    }

    public static void GiveBack() => s_trim?.Invoke(0);
}
