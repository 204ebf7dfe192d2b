using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Lumora;

/// <summary>
/// A section of the save file that holds one element for each key. <see cref="SaveLists"/> go through it in both
/// directions: every call names a key, and copies its value from the store into the element or back out of it.
/// "missing" is what is written for a key that the store does not have; "element" is given where the file has
/// another name than the store.
/// </summary>
/// <param name="read">Takes the values when the section is read; null when it is written.</param>
sealed class SaveSection(XElement section, Dictionary<string, object>? read = null)
{
    readonly Dictionary<string, XElement> _elements = section
        .Elements()
        .DistinctBy(element => element.Name.LocalName)
        .ToDictionary(element => element.Name.LocalName);

    /// <summary>The keys that tell how long a list is.</summary>
    readonly HashSet<string> _lengths = [];

    /// <summary>Told how far a list has come.</summary>
    public Action<string>? Progress { get; init; }

    public void Step(string state) => Progress?.Invoke(state);

    /// <summary>
    /// How long a list is: a number that another key holds, in the store or among what has been read. Every list stands
    /// in the section whole, so a longer one is made up, and the game would never come to its end.
    /// </summary>
    public int Count(string key)
    {
        if (read == null)
            return Store.Int(key);

        _lengths.Add(key);
        var count = read.GetValueOrDefault(key) as int? ?? 0;
        return count <= _elements.Count ? count : throw new FormatException($"{key} cannot be {count}");
    }

    /// <summary>A later section may have given a list another length.</summary>
    public void CheckLengths()
    {
        foreach (var key in _lengths.ToArray())
            Count(key);
    }

    // ---------------------------------------------------------------- one key

    public void Int(string key, int missing = 0, string? element = null)
    {
        if (read == null)
            Put(element ?? key, Stored.Write(Store.Int(key, missing)));
        else if (Find(element ?? key) is { } text)
            read[key] = Master.Whole(text);
    }

    /// <summary>A float with the decimal mark of the device.</summary>
    public void Float(string key, float missing = 0) => Float(key, missing, Device.Now.Culture);

    /// <summary>A float that has a point on every device.</summary>
    public void FloatWithPoint(string key, float missing = 0) => Float(key, missing, CultureInfo.InvariantCulture);

    void Float(string key, float missing, CultureInfo form)
    {
        if (read == null)
            Put(key, Store.Float(key, missing).ToString(form));
        else if (Find(key) is { } text)
            read[key] = Stored.ParseFloat(text);
    }

    /// <summary>Gives the value, for lists that go on with it.</summary>
    public string Text(string key, string missing = "", string? element = null)
    {
        if (read == null)
        {
            var value = Store.Text(key, missing);
            Put(element ?? key, value);
            return value;
        }

        if (Find(element ?? key) is { } text)
            read[key] = text;

        return read.GetValueOrDefault(key) as string ?? missing;
    }

    // ---------------------------------------------------------------- several keys

    public void Ints(params IEnumerable<string> keys) => Ints(missing: 0, keys);

    public void Ints(int missing, params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Int(key, missing);
    }

    public void Floats(params IEnumerable<string> keys) => Floats(missing: 0, keys);

    public void Floats(float missing, params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Float(key, missing);
    }

    public void Texts(params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Text(key);
    }

    // ---------------------------------------------------------------- keys of a group slot

    public void Ints(Group group, params IEnumerable<GroupKey<int>> keys)
    {
        foreach (var key in keys)
            Int(key.Of(group.Slot), key.Missing);
    }

    public void Floats(Group group, params IEnumerable<GroupKey<float>> keys)
    {
        foreach (var key in keys)
            Float(key.Of(group.Slot), key.Missing);
    }

    public void Texts(Group group, params IEnumerable<GroupKey<string>> keys)
    {
        foreach (var key in keys)
            Text(group, key);
    }

    public string Text(Group group, GroupKey<string> key, string? missing = null, string? element = null) =>
        Text(key.Of(group.Slot), missing ?? key.Missing, element);

    // ---------------------------------------------------------------- the elements

    string? Find(string name) => _elements.GetValueOrDefault(name)?.Value;

    /// <summary>Sets an element; one that the section lacks is added at its end.</summary>
    public void Put(string name, string text)
    {
        if (!_elements.TryGetValue(name, out var element))
        {
            element = new XElement(name);
            _elements[name] = element;
            section.Add(element, "\n");
        }

        element.Value = Clean(text);
    }

    /// <summary>Typed names may hold characters that no XML file can; they are dropped.</summary>
    public static string Clean(string text)
    {
        for (var i = 0; i < text.Length; i++)
        {
            if (char.IsSurrogatePair(text, i))
                i++;
            else if (!XmlConvert.IsXmlChar(text[i]))
                return Clean(text.Remove(i, 1));
        }

        return text;
    }
}
