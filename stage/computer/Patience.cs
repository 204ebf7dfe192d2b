using System.Diagnostics;

namespace Lumora.Stage;

/// <summary>
/// A virus scanner, a backup program or the disk itself may be in the way for a moment. So whatever has failed is tried
/// again for a while before it counts.
/// </summary>
public static class Patience
{
    const int Pause = 50;

    /// <summary>Throws what was in the way at last when it is still there after so many seconds.</summary>
    public static T Try<T>(double seconds, Func<T> what)
    {
        var since = Stopwatch.StartNew();
        while (true)
        {
            try
            {
                return what();
            }
            catch (Exception e) when (MayPass(e) && since.Elapsed.TotalSeconds < seconds)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    public static void Try(double seconds, Action what) =>
        Try(
            seconds,
            () =>
            {
                what();
                return true;
            }
        );

    static bool MayPass(Exception e) => e is IOException or UnauthorizedAccessException;
}
