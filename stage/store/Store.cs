using System.Diagnostics;

namespace Lumora.Stage;

/// <summary>
/// What the game remembers: whole numbers, floats and texts by key. All of it is in memory; changes are gathered frame
/// by frame and written by a thread of their own, in one transaction at least once a second, at a flush, at a pause and
/// at the end. What is written outlives a power cut.
/// </summary>
public static class Store
{
    const double Gather = .5;

    static readonly Dictionary<string, object> s_values = new(StringComparer.Ordinal);
    static StoreFile? s_file;

    /// <summary>What the disk does not know yet; null: the key has gone.</summary>
    static Dictionary<string, object?> s_changes = NoChanges();
    static readonly Stopwatch s_since = new();
    static bool s_isUrgent;

    /// <summary>The value of a key, or another when it is not there or of another kind.</summary>
    public static int Int(string key, int other = 0) => Value(key) is int i ? i : other;

    public static float Float(string key, float other = 0) => Value(key) is float f ? f : other;

    public static string Text(string key, string other = "") => Value(key) is string s ? s : other;

    public static bool Has(string key) => Value(key) != null;

    /// <summary>Remembers a value. A key keeps the kind it was last given.</summary>
    public static void Set(string key, int value)
    {
        if (Value(key) is not int i || i != value)
            Put(key, value);
    }

    public static void Set(string key, float value)
    {
        if (Value(key) is not float f || BitConverter.SingleToInt32Bits(f) != BitConverter.SingleToInt32Bits(value))
            Put(key, value);
    }

    public static void Set(string key, string value)
    {
        if (Value(key) is not string s || s != value)
            Put(key, value ?? "");
    }

    public static void Delete(string key)
    {
        if (Has(key))
            Put(key, null);
    }

    /// <summary>Forgets everything.</summary>
    public static void DeleteAll()
    {
        if (s_sealed)
            return;

        lock (s_values)
        {
            foreach (var key in s_values.Keys)
                Note(key, null);

            s_values.Clear();
        }
    }

    static object? Value(string key)
    {
        lock (s_values)
            return s_values.GetValueOrDefault(key);
    }

    /// <summary>
    /// Takes no change any more until it is opened again: it holds another game than the one that runs.
    /// </summary>
    public static void Seal() => s_sealed = true;

    static bool s_sealed;

    static void Put(string key, object? value)
    {
        if (s_sealed)
            return;

        lock (s_values)
        {
            if (value == null)
                s_values.Remove(key);
            else
                s_values[key] = value;

            Note(key, value);
        }
    }

    static void Note(string key, object? value)
    {
        if (s_file != null)
            s_changes[key] = value;
    }

    static Dictionary<string, object?> NoChanges() => new(StringComparer.Ordinal);

    /// <summary>Every key with its value, for tools and tests.</summary>
    public static IReadOnlyDictionary<string, object> All => s_values;

    /// <summary>Why nothing can be saved at the moment, or null.</summary>
    public static string? Trouble => s_file?.Trouble;

    /// <summary>
    /// Plays and tests: nothing is written, and what a game leaves is there when the next one opens the same folder.
    /// </summary>
    public static bool InMemory { get; set; }
    static string? s_kept;

    /// <summary>
    /// Opens the store in this folder, or one that lives in memory only. Throws StoreInUse when another game has it.
    /// </summary>
    public static void Open(string? folder)
    {
        s_sealed = false;
        if (InMemory && s_file == null && folder != null && folder == s_kept)
            return;
        Close();
        s_kept = folder;
        if (InMemory)
        {
            lock (s_values)
                s_values.Clear();
            return;
        }
        if (folder != null)
            s_file = new(folder, s_values);
        s_changes = NoChanges();
        s_since.Restart();
    }

    /// <summary>
    /// Hands the changes of whole frames to the writing thread, so that no transaction holds half of what happened.
    /// </summary>
    internal static void FrameEnds()
    {
        var isTime = s_isUrgent || s_since.Elapsed.TotalSeconds >= Gather;
        if (s_file == null || !isTime)
            return;

        s_isUrgent = false;
        s_since.Restart();
        Hand();
    }

    /// <summary>What this frame has changed goes to the disk when it ends. Unlike a flush, nobody waits for it.</summary>
    public static void SaveSoon() => s_isUrgent = true;

    static void Hand()
    {
        lock (s_values)
        {
            if (s_changes.Count == 0)
                return;

            s_file!.Write(s_changes);
            s_changes = NoChanges();
        }
    }

    /// <summary>Writes everything that is not on the disk yet, and waits for it.</summary>
    public static void Flush()
    {
        if (s_file == null)
            return;

        Hand();
        s_file.Wait();
    }

    /// <summary>
    /// Puts another game in the place of this one. Throws when the disk does not take all of it: then nothing has changed,
    /// here or there.
    /// </summary>
    public static void Replace(Dictionary<string, object> values)
    {
        if (s_file != null)
        {
            Hand();
            s_file.Replace(new(values, StringComparer.Ordinal));
        }

        lock (s_values)
        {
            s_values.Clear();
            foreach (var (key, value) in values)
                s_values[key] = value;
        }
    }

    /// <summary>Writes what is left and lets go of the file.</summary>
    public static void Close()
    {
        s_sealed = false;
        if (s_file != null)
        {
            Flush();
            s_file.Close();
            s_file = null;
        }
        if (InMemory)
            return;
        lock (s_values)
        {
            s_values.Clear();
            s_changes = NoChanges();
        }
    }
}
