using System.Text;

namespace Lumora;

/// <summary>Puts an unpacked backup into the store: all of it in one transaction, or nothing.</summary>
public static partial class FirebaseXmlLoadRestorer
{
    public static bool RestoreXmlBytes(byte[] xml)
    {
        try
        {
            if (!FirebaseDatabaseSaveManager.SaveFile.Restore(TextOf(xml), before: StopEventTimersForLoad))
                return false;
        }
        catch (IOException)
        {
            ResumeEventTimers();
            throw;
        }

        // what still runs belongs to the game that has been replaced
        concert_notifi.concert_chcek_int = concert_notifi.NoConcert;
        Store.Seal();
        return true;
    }

    public static string TextOf(byte[] xml) => Encoding.UTF8.GetString(xml).TrimStart('\uFEFF');

    public static void StopEventTimersForLoad()
    {
        foreach (var tab in Scene.Root.Below<IStopsForLoad>())
            tab.StopTimerForLoad();
    }

    static void ResumeEventTimers()
    {
        foreach (var tab in Scene.Root.Below<IStopsForLoad>())
            tab.ResumeTimer();
    }
}

/// <summary>A tab whose clock writes to the store by itself.</summary>
public interface IStopsForLoad
{
    void StopTimerForLoad();

    /// <summary>The load has failed, and today's game goes on.</summary>
    void ResumeTimer();
}
