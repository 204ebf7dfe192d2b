using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Lumora.Stage;

/// <summary>
/// The language of templates: an element is one of the basic ones, or a part of resources/kit.xml, which is written out
/// into those. Besides there are "include" for another template, "each" for repetitions, and "content" for what stands
/// inside the use of a part.
/// </summary>
static partial class Kit
{
    /// <summary>The basic elements, besides those that <see cref="Templates.Views"/> draws.</summary>
    static readonly HashSet<string> s_basic = ["panel", "row", "column", "grid", "label", "picture", "scroll"];

    /// <summary>What a use of a part hands on to the part's own outermost element.</summary>
    static readonly string[] s_outer =
    [
        "name",
        "field",
        "controller",
        "tap",
        "at-once",
        "enter",
        "hidden",
        "shown",
        "solid",
        "animation",
        "opens",
        "waits",
        "as",
        "on",
        "at",
        "size",
        "most",
        "left",
        "right",
        "top",
        "bottom",
        "grow",
        "nudge",
        "free",
        "side",
        "keep",
        "in-sight",
        "alpha",
        "turn",
        "scale",
    ];
    static readonly Dictionary<string, XElement> s_parts = [];

    [GeneratedRegex(@"\{([\w-]+)(?:\|([^{}]*))?\}")]
    private static partial Regex Hole();

    internal static void Load()
    {
        lock (s_parts)
        {
            if (s_parts.Count > 0)
                return;
            foreach (var e in XDocument.Load(Resources.Find("kit", ".xml")!, LoadOptions.SetLineInfo).Root!.Elements())
            {
                if (e.Name == "part")
                    s_parts[(string)e.Attribute("name")!] = e;
                else
                    Styles.Read(e);
            }
        }
    }

    /// <summary>Writes a template out; its path is told with every fault.</summary>
    public static Proto Read(string text, string path)
    {
        Load();
        return Expand(XDocument.Parse(text, LoadOptions.SetLineInfo).Root!, [], null, path, 0).FirstOrDefault()
            ?? new("panel", [], path);
    }

    /// <summary>
    /// The basic elements that an element stands for. What stands in a part is told by the line of the part's use.
    /// </summary>
    static IEnumerable<Proto> Expand(
        XElement e,
        Dictionary<string, string> given,
        List<Proto>? content,
        string path,
        int line
    )
    {
        var here = line > 0 ? line : ((IXmlLineInfo)e).LineNumber;
        if (e.Name == "content")
            return content ?? [];
        if (e.Name == "include")
            return Include(e, given, path, here);
        if (e.Name == "each")
            return Repeat(e, given)
                .SelectMany(more => e.Elements().SelectMany(i => Expand(i, more, content, path, line)));

        var own = e.Attributes().ToDictionary(a => a.Name.LocalName, a => Fill(a.Value, given));
        if (
            own.TryGetValue("if", out var yes) && yes is "" or "0"
            || own.TryGetValue("unless", out var no) && no is not ("" or "0")
        )
            return [];
        var tag = e.Name.LocalName;
        var style = own.GetValueOrDefault("style", "");
        var isBasic = s_basic.Contains(tag) || Templates.Views.ContainsKey(tag);
        if (!s_parts.TryGetValue(tag + "/" + style, out var part) && !isBasic && !s_parts.TryGetValue(tag, out part))
        {
            Templates.Fault($"{path}:{here}: the kit has no part <{tag} style=\"{style}\">");
            return [];
        }
        var inside = e.Elements().SelectMany(i => Expand(i, given, content, path, line)).ToList();
        if (part != null)
            return Use(part, e, own, inside, path, here);
        var p = new Proto(tag, own, $"{path}:{here}");
        p.Inside.AddRange(inside);
        p.Complete();
        return [p];
    }

    static IEnumerable<Proto> Use(
        XElement part,
        XElement e,
        Dictionary<string, string> own,
        List<Proto> inside,
        string path,
        int here
    )
    {
        var takes = Takes(part);
        foreach (var a in e.Attributes())
            if (!takes.Contains(a.Name.LocalName))
                Templates.Fault($"{path}:{here}: <{e.Name}> makes nothing of {a}");
        foreach (var a in part.Attributes())
            if (a.Name != "name" && !own.ContainsKey(a.Name.LocalName))
                own[a.Name.LocalName] = Fill(a.Value, own);
        foreach (var p in part.Elements().SelectMany(body => Expand(body, own, inside, path, here)))
        {
            foreach (var name in s_outer)
                if (own.TryGetValue(name, out var v) && (v != "" || name == "shown"))
                    p.Given[name] = v;
            p.Given.TryAdd("on", "");
            p.Complete(); // a part is chosen or not, whatever it lies in
            yield return p;
        }
    }

    /// <summary>Another template's elements, at this place and under the same controllers.</summary>
    static IEnumerable<Proto> Include(XElement e, Dictionary<string, string> given, string path, int here)
    {
        var other = (string?)e.Attribute("template") ?? "";
        if (Resources.Text(other, ".xml") is not { } text)
        {
            Templates.Fault($"{path}:{here}: no template {other}");
            yield break;
        }
        var more = new Dictionary<string, string>(given);
        foreach (var a in e.Attributes())
            more[a.Name.LocalName] = Fill(a.Value, given);
        foreach (var p in Expand(XDocument.Parse(text, LoadOptions.SetLineInfo).Root!, more, null, other, 0))
        {
            foreach (var a in e.Attributes())
                if (a.Name != "template")
                    p.Given[a.Name.LocalName] = more[a.Name.LocalName];
            p.Complete();
            yield return p;
        }
    }

    /// <summary>
    /// as="n icon" of="1|a; 2|b": what {n}, {icon} and {i}, the number of the round, stand for each time.
    /// </summary>
    static IEnumerable<Dictionary<string, string>> Repeat(XElement e, Dictionary<string, string> given)
    {
        var names = ((string?)e.Attribute("as") ?? "").Split(' ');
        var round = 0;
        var items = Fill((string?)e.Attribute("of") ?? "", given);
        foreach (var item in items.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var values = item.Split('|', StringSplitOptions.TrimEntries);
            var more = new Dictionary<string, string>(given) { ["i"] = (++round).ToString() };
            for (var k = 0; k < names.Length; k++)
                more[names[k]] = k < values.Length ? values[k] : "";
            yield return more;
        }
    }

    /// <summary>What a use of a part may say: what the part names in braces, and what it hands on.</summary>
    static HashSet<string> Takes(XElement part)
    {
        if (part.Annotation<HashSet<string>>() is { } known)
            return known;
        var all = new HashSet<string>([
            .. s_outer,
            "style",
            "if",
            "unless",
            .. part.Attributes().Select(a => a.Name.LocalName),
        ]);
        var holes = part.DescendantsAndSelf().Attributes().SelectMany(attribute => Hole().Matches(attribute.Value));
        all.UnionWith(holes.Select(hole => hole.Groups[1].Value));

        lock (part)
            part.AddAnnotation(all);
        return all;
    }

    /// <summary>{name} is what the use says; {name|other} has a word for when it says nothing.</summary>
    static string Fill(string text, Dictionary<string, string> given) =>
        text.Contains('{')
            ? Hole()
                .Replace(text, m => given.TryGetValue(m.Groups[1].Value, out var v) && v != "" ? v : m.Groups[2].Value)
            : text;
}
