using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumora.Tools;

/// <summary>The finished screens of docs/screens: their people come from cast.xml there, and one may lie over another.</summary>
static partial class Samples
{
    static Dictionary<string, Dictionary<string, string>> s_cast = [];

    [GeneratedRegex("<under screen=\"([^\"]+)\"/>")]
    private static partial Regex Under();

    [GeneratedRegex(@"\{(idol|stage) ([^{}]+)\}")]
    private static partial Regex Name();

    public static Node Make(string file)
    {
        var folder = Path.GetDirectoryName(file)!;
        s_cast = XDocument
            .Load(Path.Combine(folder, "cast.xml"))
            .Root!.Elements()
            .ToDictionary(
                e => (string)e.Attribute("name")!,
                e => e.Attributes().ToDictionary(a => a.Name.LocalName, a => a.Value)
            );
        var text = Under()
            .Replace(File.ReadAllText(file), m => File.ReadAllText(Path.Combine(folder, m.Groups[1].Value + ".xml")));
        text = Buildings.Draw(text).Replace("<screen ", "<screen money=\"1\" "); // in the game the money bar is a layer of its own
        var proto = Templates.Parse(text, file);
        Fill(proto);
        return Templates.Make(proto);
    }

    static void Fill(Proto p)
    {
        if (p["who"] is { } who && s_cast.TryGetValue(who, out var known))
            foreach (var (key, value) in known)
                if (key == "who" || key is not ("name" or "idol" or "stage") && p[key] == null)
                    p.Given[key] = value;
        if (p["text"] is { } text)
            p.Given["text"] = Name()
                .Replace(
                    text,
                    m =>
                        s_cast[m.Groups[2].Value][m.Groups[1].Value].Split('|') is var n
                            ? n[
                                Texts.Language switch
                                {
                                    1 => 0,
                                    3 => 2,
                                    4 => 3,
                                    5 => 4,
                                    6 => 5,
                                    7 => 6,
                                    _ => 1,
                                }
                            ]
                            : ""
                );
        foreach (var i in p.Inside)
            Fill(i);
    }
}
