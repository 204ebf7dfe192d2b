using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>
/// Who wears what: people/looks.txt names the parts for every hair, every clothes and special item, every character and every
/// other person. It dresses figures by a name, by a character's id, or by the pictures that their layers show.
/// </summary>
public sealed partial class Wardrobe : IWardrobe
{
    static Wardrobe All => (Wardrobe)Figures.Wardrobe;

    /// <summary>What a name stands for: a whole person, or one thing to wear.</summary>
    sealed record Entry
    {
        public string? Sex,
            Skin,
            Eyes,
            Shape,
            Hair,
            Clothes,
            Face,
            Item;
        public string[] Wear = [];
        public bool IsPerson => Skin != null;
    }

    readonly Dictionary<string, string> _rows = new(StringComparer.OrdinalIgnoreCase);
    readonly List<(Regex Path, string Name, Show Show, Facing? Facing)> _paths = [];
    readonly ConcurrentDictionary<string, Layer?> _layers = new(StringComparer.OrdinalIgnoreCase);

    public Wardrobe()
    {
        foreach (
            var line in (
                Resources.Text("people/looks", ".txt") ?? throw new FileNotFoundException("people/looks.txt")
            ).Split('\n')
        )
            if (line.StartsWith('/'))
                _paths.Add(Pattern(line));
            else if (!line.StartsWith('#') && line.IndexOf(' ') is > 0 and var cut)
                _rows[line[..cut]] = line[(cut + 1)..];
    }

    // ---------------------------------------------------------------- characters as the player dressed them

    /// <summary>Special items that move by themselves: their layer plays an animation in place of a picture.</summary>
    static readonly HashSet<string> s_animated =
    [
        "Sh_co_3",
        "Sh_p_3",
        "Sh_ct_10",
        "Sh_ct_11",
        "Sh_p_11",
        "Sh_p_15",
        "Sh_p_18",
        "Sh_p_19",
        "Sh_ct_17",
        "Sc_co_0",
        "Sc_p_5",
        "Sc_co_7",
    ];

    /// <summary>
    /// Shows a character on a figure as it is dressed now. A figure with layers (Head, Clo, Leg1, Leg2, SpHair, SpClo, or
    /// whatever they are called there) gets their pictures, from the side it looks to; any other one simply is that character.
    /// </summary>
    public static void Dress(Node figure, int id, Facing facing = Facing.Front)
    {
        var own = All.Row("idol/" + id);
        Wear(
            figure,
            id,
            Worn("Hair", id, own[4]),
            Worn("Clo", id, own[5]),
            Store.Text("IdolSpHair" + id),
            Store.Text("IdolSpClo" + id),
            facing
        );
    }

    public static void Dress(Node figure, Character who, Facing facing = Facing.Front) => Dress(figure, who.Id, facing);

    public static void Undress(Node figure, Character who, Facing facing = Facing.Front) =>
        Undress(figure, who.Id, facing);

    /// <summary>The same as the character came to the agency, with nothing bought.</summary>
    public static void Undress(Node figure, int id, Facing facing = Facing.Front)
    {
        var own = All.Row("idol/" + id);
        Wear(figure, id, own[4], own[5], "", "", facing);
    }

    static void Wear(
        Node figure,
        int id,
        string hair,
        string clothes,
        string specialHair,
        string specialClothes,
        Facing facing
    )
    {
        var person =
            figure.View as Person
            ?? figure.Family().Select(n => n.View).OfType<Person>().FirstOrDefault()
            ?? figure.Person;
        var own = All.Row("idol/" + id);
        string baseHair = own[4],
            baseClothes = own[5];
        var layers = figure.Family().Where(n => n.Worn).ToList();
        person.Who = id.ToString();
        if (layers.Count == 0)
        {
            person.Hair = hair;
            person.Clothes = clothes;
            person.SpecialHair = specialHair;
            person.SpecialClothes = specialClothes;
            person.Facing = facing;
            return;
        }
        var (head, body) = facing switch
        {
            Facing.Back => ("_d", "_c"),
            Facing.Left => ("_c", "_b"),
            Facing.Right => ("_a", "_b"),
            _ => ("_b", "_a"),
        };
        hair = (hair == baseHair ? "Character/Trains/Train_hair/" : "Character/Idols/Idol_Hair/") + hair;
        clothes = (clothes == baseClothes ? "Character/Trains/Train_clo/" : "Character/Idols/Idol_Clo/") + clothes;
        foreach (var layer in layers)
            switch (Place(layer.Name))
            {
                case "special hair":
                    Special(layer, "Character/Idols/Sp_Hair/", specialHair, facing == Facing.Right ? "_c" : head);
                    break;
                case "special clothes":
                    Special(layer, "Character/Idols/Sp_Clo/", specialClothes, body);
                    break;
                case "head":
                    layer.Sprite = hair + head;
                    break;
                case "body":
                    layer.Sprite = clothes + body;
                    break;
                case "leg":
                    layer.Sprite = clothes + "_d";
                    break;
            }
    }

    /// <summary>The item that is seen: its own thing, or the bought one that it wears.</summary>
    static string Worn(string kind, int id, string own)
    {
        var worn = Store.Text("Idol" + kind + id);
        if (worn == "" || worn == own)
            return own;
        return Store.Text("New" + kind + id) is { Length: > 0 } bought ? bought : worn;
    }

    static void Special(Node layer, string folder, string id, string view)
    {
        if (s_animated.Contains(id))
        {
            layer.Animation = folder + "Anim/" + id;
            layer.Animated = true;
            return;
        }
        layer.Animated = false;
        layer.Sprite = id == "" ? "Character/Transperant" : folder + id + view;
    }

    /// <summary>What a layer is for, by its name: "Me_hair", "t_clo", "leg_1_img", "SpHair".</summary>
    static string Place(string name)
    {
        name = name.ToLowerInvariant();
        var special = name.Contains("sp");
        return name.Contains("leg") ? "leg"
            : name.Contains("clo") || name.Contains("body")
                ? special ? "special clothes"
                    : "body"
            : name.Contains("hair") || name.Contains("head")
                ? special ? "special hair"
                    : "head"
            : "";
    }

    // ---------------------------------------------------------------- people and things by name

    public IEnumerable<string> Names(string prefix = "") => _rows.Keys.Where(k => k.StartsWith(prefix));

    string[] Row(string name) =>
        _rows.TryGetValue(name, out var r) ? r.Split(' ') : throw new ArgumentException("looks.txt has no " + name);

    static bool IsHair(string name) => name.Length > 3 && name[1] == 'h' && name[2] == '_';

    static bool IsClothes(string name) =>
        name.Length > 3 && name[1] == 'c' && name[2] == '_' || name.StartsWith("basic_");

    static bool IsSpecial(string name) =>
        name.StartsWith("Sh_", StringComparison.OrdinalIgnoreCase)
        || name.StartsWith("Sc_", StringComparison.OrdinalIgnoreCase);

    Entry? Find(string name)
    {
        if (int.TryParse(name, out _))
            name = "idol/" + name;
        if (_rows.TryGetValue("who/" + name, out var owner))
            name = owner; // a character's own head
        if (!_rows.ContainsKey(name))
            return null;
        if (IsSpecial(name))
            return new() { Wear = Row(name) };
        if (IsHair(name))
            return new() { Sex = name[..1], Hair = name };
        if (IsClothes(name))
            return new() { Sex = name[0] == 'b' ? null : name[..1], Clothes = name };
        var r = Row(name);
        if (name.StartsWith("idol/"))
            return new()
            {
                Sex = r[0],
                Skin = r[1],
                Eyes = r[2],
                Shape = r[3],
                Hair = r[4],
                Clothes = r[5],
            };
        string? Value(string key) => r.FirstOrDefault(p => p.StartsWith(key + "="))?[(key.Length + 1)..];
        return new()
        {
            Sex = Value("sex"),
            Skin = Value("skin"),
            Eyes = Value("eyes"),
            Shape = Value("shape"),
            Hair = Value("hair"),
            Clothes = Value("clothes"),
            Face = Value("face"),
            Item = Value("item"),
            Wear = [.. r.Where(p => !p.Contains('='))],
        };
    }

    /// <summary>Who has the face, whose hair and whose clothes it is; null: nobody's.</summary>
    Look Make(Entry face, Entry? hair, Entry? clothes, IEnumerable<string> special)
    {
        var look = new Look
        {
            Sex = face.Sex ?? hair?.Sex ?? clothes?.Sex ?? "f",
            Skin = face.Skin ?? "fair",
            Eyes = face.Eyes ?? "brown",
            EyeShape = face.Shape ?? "round",
            Face = face.Face ?? "calm",
        };
        if (hair?.Hair is { } h)
            look = Hair(look, h);
        if (clothes?.Clothes is { } c)
            look = Clothes(look, c);
        foreach (var part in face.Wear)
            if (face == clothes || !OnBody(part))
                look = Wear(look, part);
        if (clothes != null && clothes != face)
            foreach (var part in clothes.Wear)
                if (OnBody(part))
                    look = Wear(look, part);
        foreach (var id in special)
            if (_rows.ContainsKey(id))
                foreach (var part in Row(id))
                    look = Wear(look, part);
        return look;
    }

    static bool OnBody(string part) => part.StartsWith("trim/") || part.StartsWith("sc/");

    /// <summary>
    /// Anybody by name: "19" is a character, "teacher/reco/9", "manager/0" and "fan/12" are others, "fc_co_12" is an item on nobody in
    /// particular. What else is given is worn in place of their own: ids of items, or "bob:brown" and "idol:cute-sky" by shape and colour.
    /// </summary>
    public Look? Person(
        string who,
        string? hair = null,
        string? clothes = null,
        string? specialHair = null,
        string? specialClothes = null
    )
    {
        if (Find(who) is not { } e)
        {
            Log.Once("Wardrobe", "nobody is called " + who);
            return null;
        }
        string[] special = [.. new[] { specialHair, specialClothes }.OfType<string>()];
        if (!e.IsPerson && e.Hair == null && e.Clothes == null)
            return Make(e, e, e, special) with { Bare = true };
        return Make(
            e,
            hair == null ? e : new() { Hair = hair },
            clothes == null ? e : e with { Clothes = clothes },
            special
        ) with
        {
            Item = e.Item == null ? null : "item/" + e.Item,
        };
    }

    // ---------------------------------------------------------------- parts

    static Look Wear(Look look, string part) =>
        part is "none" or "trim/none"
            ? look
            : part[..part.IndexOf('/')] switch
            {
                "hair" => look with { Hair = part },
                "top" => look with { Top = part, Dress = null },
                "bottom" => look with { Bottom = part, Dress = null },
                "dress" => look with { Dress = part, Top = null, Bottom = null, Shoes = null },
                "shoes" => look with { Shoes = part },
                _ => look with { Extras = [.. look.Extras, part] },
            };

    Look Hair(Look look, string id)
    {
        var r = _rows.TryGetValue(id, out var row) ? row.Split(' ') : id.Split(':'); // shape, colour, accessories
        look = look with
        {
            Hair = "hair/" + (r[0].Contains('-') ? r[0] : look.Sex + "-" + r[0]),
            HairColour = r.Length > 1 ? r[1] : "brown",
        };
        foreach (var extra in r.Skip(2))
            look = Wear(look, "extra/" + extra);
        return look;
    }

    Look Clothes(Look look, string id)
    {
        var r = _rows.TryGetValue(id, out var row) ? row.Split(' ') : id.Split(':'); // shape, palette, pattern, accessories
        var sex = IsClothes(id) && id[0] != 'b' ? id[..1] : look.Sex;
        foreach (var part in Row("set/" + (r[0].Contains('-') ? r[0] : sex + "-" + r[0])))
            look = Wear(look, part);
        look = look with { Cloth = r[1], Pattern = r.Length > 2 ? r[2] : null };
        foreach (var extra in r.Skip(3))
            look = Wear(look, extra.Contains('/') ? extra : "trim/" + extra);
        return look;
    }

    // ---------------------------------------------------------------- pictures

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Hole();

    /// <summary>A resource path with {holes}, the name it stands for, what is shown, its facing.</summary>
    static (Regex, string, Show, Facing?) Pattern(string line)
    {
        var t = line[1..].TrimEnd('\r').Split(' ');
        var path = Hole().Replace(t[0], h => h.Value == "{v}" ? "(?<v>[a-d])" : $"(?<{h.Groups[1]}>\\w+)");
        return (
            new("^" + path + "$", RegexOptions.IgnoreCase),
            t[1],
            Enum.Parse<Show>(t[2], true),
            t.Length > 3 ? Enum.Parse<Facing>(t[3], true) : null
        );
    }

    /// <summary>What the picture of this path shows of whom, or null.</summary>
    public Layer? Picture(string path)
    {
        if (_layers.TryGetValue(path, out var known))
            return known;
        foreach (var (pattern, name, show, facing) in _paths)
            if (pattern.Match(path) is { Success: true } m)
            {
                var who = Hole().Replace(name, h => m.Groups[h.Groups[1].Value].Value);
                if (Find(who) == null)
                    continue;
                return _layers[path] = new(
                    who,
                    show,
                    facing
                        ?? Side(
                            m.Groups["v"].Value,
                            show == Show.Head || who.StartsWith("Sh_", StringComparison.OrdinalIgnoreCase)
                        )
                );
            }
        return _layers[path] = null;
    }

    /// <summary>The letter at the end of a picture's name means one thing for heads and another for clothes.</summary>
    static Facing Side(string view, bool head) =>
        (view, head) switch
        {
            ("a", true) => Facing.Right,
            ("c", true) or ("b", false) => Facing.Left,
            ("d", true) or ("c", false) => Facing.Back,
            _ => Facing.Front,
        };

    /// <summary>One person out of the layers of a paper doll; who is the one beneath, if that is known.</summary>
    public Outfit? Compose(string? who, IEnumerable<string> pictures)
    {
        Layer? head = null,
            body = null,
            legs = null,
            any = null;
        var special = new List<string>();
        var show = Show.None;
        foreach (var path in pictures)
        {
            if (Picture(path) is not { } layer)
                continue;
            any ??= layer;
            if (IsSpecial(layer.Who))
            {
                special.Add(layer.Who);
                continue;
            }
            show |= layer.Show;
            if (layer.Show.HasFlag(Show.Head))
                head = layer;
            else if (layer.Show == Show.Legs)
                legs = layer;
            else
                body = layer;
        }
        if (any == null)
            return null;
        if (show == Show.None) // something special that nobody wears: a costume for the whole body, or the thing alone
            return Person(_rows.GetValueOrDefault("alone/" + special[0]) ?? special[0]) is { } alone
                ? new(alone, Show.All, any.Facing)
                : null;
        Entry? Of(Layer? layer) => layer == null ? null : Find(layer.Who);
        Entry? own = who == null ? null : Find(who),
            h = Of(head),
            b = Of(body ?? legs),
            l = Of(legs);
        var face =
            (h?.IsPerson == true ? h : null)
            ?? own
            ?? (b?.IsPerson == true && h == null ? b : null)
            ?? new Entry { Sex = h?.Sex ?? b?.Sex };
        var look = Make(face, h ?? own, b ?? own, special);
        if (l != null && legs!.Who != body?.Who && body != null)
        {
            var other = Make(face, null, l, []);
            look = look with
            {
                Bottom = other.Bottom,
                Shoes = other.Shoes ?? look.Shoes,
                Cloth2 = other.Cloth2 ?? other.Cloth,
            };
        }
        return new(look, show, (head ?? body ?? any).Facing);
    }
}
