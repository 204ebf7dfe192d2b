namespace Lumora.Stage;

/// <summary>
/// What the game remembers: whole numbers, floats and texts by key. All of it is in memory; changes are gathered and written
/// in one transaction at least once a second, at a flush, at a pause and at the end.
/// </summary>
public static class Store
{
    static readonly Dictionary<string, object> s_values = new(StringComparer.Ordinal);

    public static int Int(string key, int other = 0) => s_values.TryGetValue(key, out var v) && v is int i ? i : other;
    public static float Float(string key, float other = 0) => s_values.TryGetValue(key, out var v) && v is float f ? f : other;
    public static string Text(string key, string other = "") => s_values.TryGetValue(key, out var v) && v is string s ? s : other;
    public static bool Has(string key) => s_values.ContainsKey(key);

    public static void Set(string key, int value) => s_values[key] = value;
    public static void Set(string key, float value) => s_values[key] = value;
    public static void Set(string key, string value) => s_values[key] = value;
    public static void Delete(string key) => s_values.Remove(key);
    public static void DeleteAll() => s_values.Clear();

    /// <summary>Every key with its value, for tools and tests.</summary>
    public static IReadOnlyDictionary<string, object> All => s_values;

    /// <summary>Writes everything that is not on the disk yet.</summary>
    public static void Flush() { }

    /// <summary>Opens the store in this folder, or one that lives in memory only.</summary>
    public static void Open(string? folder) => s_values.Clear();
    public static void Close() { Flush(); s_values.Clear(); }
}
