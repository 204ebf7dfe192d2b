using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>
/// Who wears what: looks.txt names the parts for every hair, every clothes and special item, every character and every
/// other person. Nothing of it is a picture; a Figure puts it together.
/// </summary>
public sealed class Wardrobe
{
    readonly Dictionary<string, string> _rows = new(StringComparer.OrdinalIgnoreCase);
    readonly List<string> _paths = [];
    List<(Regex Path, string Name, Show Show, Facing? Facing)>? _patterns;

    public Wardrobe()
    {
        foreach (var line in Resources.Text("people/looks", ".txt")!.Split('\n'))
            if (line.StartsWith('/')) _paths.Add(line);
            else if (!line.StartsWith('#') && line.IndexOf(' ') is > 0 and var cut) _rows[line[..cut]] = line[(cut + 1)..];
    }

    /// <summary>A resource path with {holes}, the name it stands for, what is shown, its facing.</summary>
    static (Regex, string, Show, Facing?) Pattern(string line)
    {
        var t = line[1..].Split(' ');
        var path = Regex.Replace(t[0], @"\{(\w+)\}", h => h.Value == "{v}" ? "(?<v>[a-d])" : $"(?<{h.Groups[1]}>\\w+)");
        return (new("^" + path + "$", RegexOptions.IgnoreCase), t[1], Enum.Parse<Show>(t[2], true), t.Length > 3 ? Enum.Parse<Facing>(t[3], true) : null);
    }

    public IEnumerable<string> Names(string prefix) => _rows.Keys.Where(k => k.StartsWith(prefix));
    public bool Has(string name) => _rows.ContainsKey(name);

    string[] Row(string name) => _rows.TryGetValue(name, out var r) ? r.Split(' ') : throw new ArgumentException("looks.txt has no " + name);

    /// <summary>A character (0 to 151) in the hair, clothes and special items it wears; null and base ids mean its own.</summary>
    public Look Idol(int id, string? hair = null, string? clothes = null, string? specialHair = null, string? specialClothes = null)
    {
        var r = Row("idol/" + id); // sex skin eyes shape, base hair, base clothes
        var look = new Look { Sex = r[0], Skin = r[1], Eyes = r[2], EyeShape = r[3] };
        return Special(Special(Clothes(Hair(look, hair ?? r[4]), clothes ?? r[5]), specialHair), specialClothes);
    }

    /// <summary>Any other person, e.g. "teacher/vocal/9", "manager/0", "fan/12"; or an item on a neutral figure.</summary>
    public Look Person(string name)
    {
        if (_rows.TryGetValue("who/" + name, out var owner)) name = owner; // a character's own head
        if (name.StartsWith("idol/")) return Idol(int.Parse(name[5..]));
        var look = new Look { Sex = name[0] == 'm' && name.Contains('_') ? "m" : "f" };
        if (name.StartsWith("Sh_") || name.StartsWith("Sc_")) return Special(look, name) with { Bare = true };
        if (name.Length > 3 && name[1..3] is "h_") return Hair(look, name);
        if (name.StartsWith("basic_") || name.Length > 3 && name[1..3] is "c_") return Clothes(look, name);
        foreach (var part in Row(name))
        {
            var (key, value) = part.IndexOf('=') is > 0 and var at ? (part[..at], part[(at + 1)..]) : ("wear", part);
            look = key switch
            {
                "sex" => look with { Sex = value },
                "skin" => look with { Skin = value },
                "eyes" => look with { Eyes = value },
                "shape" => look with { EyeShape = value },
                "hair" => Hair(look, value),
                "clothes" => Clothes(look, value),
                "special" => Special(look, value),
                "face" => look with { Face = value },
                "item" => look with { Item = "item/" + value },
                "pattern" => look with { Pattern = value },
                "cloth" => look with { Cloth = value },
                "cloth2" => look with { Cloth2 = value },
                _ => Wear(look, value)
            };
        }
        return look;
    }

    /// <summary>The picture behind a resource path: whose look, what of it, and from which side.</summary>
    public (Look Look, Show Show, Facing Facing)? Sprite(string path)
    {
        foreach (var (pattern, name, show, facing) in _patterns ??= [.. _paths.Select(Pattern)])
            if (pattern.Match(path) is { Success: true } m)
            {
                var who = Regex.Replace(name, @"\{(\w+)\}", h => m.Groups[h.Groups[1].Value].Value);
                return (Person(who), show, facing ?? Side(m.Groups["v"].Value, show == Show.Head || who.StartsWith("Sh_", StringComparison.OrdinalIgnoreCase)));
            }
        return null;
    }

    /// <summary>The letter at the end of a sprite's name means one thing for heads and another for clothes.</summary>
    static Facing Side(string view, bool head) => (view, head) switch
    {
        ("a", true) => Facing.Right,
        ("c", true) or ("b", false) => Facing.Left,
        ("d", true) or ("c", false) => Facing.Back,
        _ => Facing.Front
    };

    static Look Wear(Look look, string part) => part is "none" or "trim/none" ? look : part[..part.IndexOf('/')] switch
    {
        "hair" => look with { Hair = part },
        "top" => look with { Top = part, Dress = null },
        "bottom" => look with { Bottom = part, Dress = null },
        "dress" => look with { Dress = part, Top = null, Bottom = null, Shoes = null },
        "shoes" => look with { Shoes = part },
        _ => look with { Extras = [.. look.Extras, part] }
    };

    Look Hair(Look look, string id)
    {
        var r = _rows.TryGetValue(id, out var row) ? row.Split(' ') : id.Split(':'); // shape, colour, accessories
        look = look with { Hair = "hair/" + (r[0].Contains('-') ? r[0] : look.Sex + "-" + r[0]), HairColour = r[1] };
        foreach (var extra in r[2..]) look = Wear(look, "extra/" + extra);
        return look;
    }

    Look Clothes(Look look, string id)
    {
        var r = _rows.TryGetValue(id, out var row) ? row.Split(' ') : id.Split(':'); // shape, palette, pattern, accessories
        var sex = id[0] == 'm' ? "m" : id[0] == 'f' && id.Length > 1 && id[1] == 'c' ? "f" : look.Sex;
        foreach (var part in Row("set/" + (r[0].Contains('-') ? r[0] : sex + "-" + r[0]))) look = Wear(look, part);
        look = look with { Cloth = r[1], Pattern = r.Length > 2 ? r[2] : null };
        foreach (var extra in r.Length > 3 ? r[3..] : []) look = Wear(look, extra.Contains('/') ? extra : "trim/" + extra);
        return look;
    }

    Look Special(Look look, string? id)
    {
        if (!string.IsNullOrEmpty(id)) foreach (var part in Row(id)) look = Wear(look, part);
        return look;
    }
}
