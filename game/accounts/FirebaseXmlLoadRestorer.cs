using System.Text;

namespace Lumora;

/// <summary>Puts an unpacked backup into the store: all of it in one transaction, or nothing.</summary>
public static partial class FirebaseXmlLoadRestorer
{
    public static bool RestoreXmlBytes(byte[] xml)
    {
        try
        {
            if (!FirebaseDatabaseSaveManager.SaveFile.Restore(TextOf(xml), before: LetGoOfToday))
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

    static void LetGoOfToday()
    {
        StopEventTimersForLoad();
        ClearPduPlayerPrefsBeforeRestore();
    }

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

    /// <summary>What the backup does not say about the survival show reads as at the beginning.</summary>
    public static void ClearPduPlayerPrefsBeforeRestore()
    {
        foreach (var key in Store.All.Keys.Where(SaveLists.IsOfRunningShow).ToArray())
            Store.Delete(key);
    }
}

/// <summary>A tab whose clock writes to the store by itself.</summary>
public interface IStopsForLoad
{
    void StopTimerForLoad();

    /// <summary>The load has failed, and today's game goes on.</summary>
    void ResumeTimer();
}
