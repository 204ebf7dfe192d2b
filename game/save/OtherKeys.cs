using System.Globalization;
using System.Xml.Linq;

namespace Lumora;

/// <summary>
/// The last section of the save file: whatever the others do not name or would give back in another form, so that
/// nothing is lost, and the keys that they would make up.
/// </summary>
static class OtherKeys
{
    public const string Section = "Others";

    const string Key = "Key";
    const string Value = "Value";
    const string Int = "Int";
    const string Float = "Float";
    const string Text = "Text";
    const string Absent = "Absent";

    /// <param name="listed">What the rest of the file gives back.</param>
    public static void Write(XElement section, Dictionary<string, object> listed)
    {
        foreach (var (key, value) in Store.All)
        {
            if (key != xmlcont.MarkKey && !value.Equals(listed.GetValueOrDefault(key)))
                section.Add(Entry(key, value), "\n");
        }

        var absent = listed.Keys.Where(key => !Store.Has(key));
        section.Add(new XElement(Absent, string.Join(' ', absent)));
    }

    public static void Read(XElement section, Dictionary<string, object> into)
    {
        foreach (var entry in section.Elements().Where(entry => entry.Name != Absent))
            into[Master.Text(entry, Key)] = ValueOf(entry);

        foreach (var key in Master.Text(section, Absent).Split(' '))
            into.Remove(key);
    }

    static XElement Entry(string key, object value)
    {
        var kind = value switch
        {
            int => Int,
            float => Float,
            _ => Text,
        };
        var text = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        return new(kind, new XElement(Key, SaveSection.Clean(key)), new XElement(Value, SaveSection.Clean(text)));
    }

    static object ValueOf(XElement entry)
    {
        var text = Master.Text(entry, Value);
        return entry.Name.LocalName switch
        {
            Int => Master.Whole(text),
            Float => Stored.ParseFloat(text),
            _ => text,
        };
    }
}
