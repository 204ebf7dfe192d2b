using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Lumora;

/// <summary>
/// A section of the save file that holds one element for each key. The lists of xmlcont go through it in both directions: every
/// call names a key, copies its value from the store into the element or, when reading, back out of it, and gives the value.
/// </summary>
sealed class SaveSection(XElement section, Dictionary<string, object>? read = null)
{
    readonly Dictionary<string, XElement> _elements = section
        .Elements()
        .GroupBy(e => e.Name.LocalName)
        .ToDictionary(g => g.Key, g => g.First());

    public bool Reads => read != null;

    /// <summary>Told how far a list has come.</summary>
    public Action<string>? Step;

    public int Int(string key, int other = 0, string? element = null)
    {
        if (read == null)
        {
            var value = Store.Int(key, other);
            Put(element ?? key, value.ToString(CultureInfo.InvariantCulture));
            return value;
        }
        if (Text(element ?? key) is { } text)
            read[key] = int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var n) ? n : 0;
        return Count(key);
    }

    /// <summary>A float, as the device writes it, or always with a point.</summary>
    public void Float(string key, float other = 0, bool point = false)
    {
        if (read == null)
            Put(
                key,
                point ? Store.Float(key, other).ToString(CultureInfo.InvariantCulture) : Number(Store.Float(key, other))
            );
        else if (Text(key) is { } text)
            read[key] = Master.Number(text);
    }

    public string Text(string key, string other, string? element = null)
    {
        if (read == null)
        {
            var value = Store.Text(key, other);
            Put(element ?? key, value);
            return value;
        }
        if (Text(element ?? key) is { } text)
            read[key] = text;
        return read.GetValueOrDefault(key) as string ?? other;
    }

    // several keys at once: their names with blanks between, or one name with the numbers from first to last behind it
    public void Ints(string keys, int other = 0)
    {
        foreach (var key in keys.Split(' '))
            Int(key, other);
    }

    public void Ints(string key, int first, int last, int other = 0)
    {
        for (var i = first; i <= last; i++)
            Int(key + i, other);
    }

    public void Floats(string keys, float other = 0)
    {
        foreach (var key in keys.Split(' '))
            Float(key, other);
    }

    public void Texts(string keys, string other = "")
    {
        foreach (var key in keys.Split(' '))
            Text(key, other);
    }

    /// <summary>A number that another key holds, in the store or among what has been read.</summary>
    public int Count(string key, int other = 0) =>
        read == null ? Store.Int(key, other) : read.GetValueOrDefault(key) as int? ?? other;

    string? Text(string element) => _elements.TryGetValue(element, out var e) ? e.Value : null;

    void Put(string element, string text)
    {
        if (!_elements.TryGetValue(element, out var e))
            section.Add(e = _elements[element] = new XElement(element), "\n");
        e.Value = Clean(text);
    }

    /// <summary>A float in the form of the device.</summary>
    public static string Number(float value) => value.ToString(Device.Now.Culture);

    /// <summary>Typed names may hold characters that no XML file can; they are dropped.</summary>
    public static string Clean(string text)
    {
        for (var i = 0; i < text.Length; i++)
            if (
                !XmlConvert.IsXmlChar(text[i])
                && !(i + 1 < text.Length && XmlConvert.IsXmlSurrogatePair(text[i + 1], text[i]))
            )
                return Clean(text.Remove(i, 1));
            else if (char.IsSurrogate(text[i]))
                i++;
        return text;
    }
}
