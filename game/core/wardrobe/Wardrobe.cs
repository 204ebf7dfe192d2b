namespace Lumora;

/// <summary>
/// Who wears what: people/looks.txt names the parts for every hair, every clothes and special item, every character
/// and every other person. It dresses figures by a name, as a character, or by the pictures that their layers show.
/// </summary>
public sealed partial class Wardrobe : IWardrobe
{
    /// <summary>What a name stands for: a whole person, or one thing to wear.</summary>
    sealed record Entry
    {
        public string? Sex { get; init; }
        public string? Skin { get; init; }
        public string? Eyes { get; init; }
        public string? EyeShape { get; init; }
        public string? Hair { get; init; }
        public string? Clothes { get; init; }
        public string? Face { get; init; }

        /// <summary>What is held in the hand.</summary>
        public string? Item { get; init; }

        /// <summary>Single parts, like "trim/lanyard".</summary>
        public string[] Parts { get; init; } = [];

        public bool IsPerson => Skin != null;
    }

    /// <summary>The lines of the file by their first word.</summary>
    readonly Dictionary<string, string> _rows = new(StringComparer.OrdinalIgnoreCase);

    static Wardrobe Instance => (Wardrobe)Figures.Wardrobe;

    public Wardrobe()
    {
        var text = Resources.Text("people/looks", ".txt") ?? throw new FileNotFoundException("people/looks.txt");
        foreach (var line in text.Split('\n'))
        {
            if (line.StartsWith('/'))
                _patterns.Add(ReadPattern(line));
            else if (!line.StartsWith('#') && line.Split(' ', 2) is [not "" and var name, var rest])
                _rows[name] = rest;
        }
    }

    public IEnumerable<string> Names(string prefix = "") => _rows.Keys.Where(name => name.StartsWith(prefix));

    string[] Row(string name) =>
        _rows.TryGetValue(name, out var row) ? row.Split(' ') : throw new ArgumentException("looks.txt has no " + name);

    // ---------------------------------------------------------------- what a name stands for

    Entry? Find(string name)
    {
        if (int.TryParse(name, out _))
            name = "idol/" + name;

        // The picture of a character's own head stands for the character.
        name = _rows.GetValueOrDefault("who/" + name, name);
        if (!_rows.ContainsKey(name))
            return null;

        if (IsSpecial(name))
            return new() { Parts = Row(name) };
        if (IsHair(name))
            return new() { Sex = name[..1], Hair = name };
        if (IsClothes(name))
            return new() { Sex = SexOfClothes(name), Clothes = name };

        return name.StartsWith("idol/") ? ReadCharacter(Row(name)) : ReadOther(Row(name));
    }

    /// <summary>A row like "m fair black sharp f0 basic_f".</summary>
    static Entry ReadCharacter(string[] row) =>
        new()
        {
            Sex = row[0],
            Skin = row[1],
            Eyes = row[2],
            EyeShape = row[3],
            Hair = row[4],
            Clothes = row[5],
        };

    /// <summary>A row like "sex=m skin=fair hair=fluffy:honey trim/lanyard".</summary>
    static Entry ReadOther(string[] row)
    {
        string? Value(string key) => row.FirstOrDefault(word => word.StartsWith(key + "="))?[(key.Length + 1)..];

        return new()
        {
            Sex = Value("sex"),
            Skin = Value("skin"),
            Eyes = Value("eyes"),
            EyeShape = Value("shape"),
            Hair = Value("hair"),
            Clothes = Value("clothes"),
            Face = Value("face"),
            Item = Value("item"),
            Parts = [.. row.Where(word => !word.Contains('='))],
        };
    }

    /// <summary>Like "mh_co_3": sex, h for hair, concept, number.</summary>
    static bool IsHair(string name) => name is [_, 'h', '_', _, ..];

    /// <summary>Like "fc_co_12", or what trainees come in.</summary>
    static bool IsClothes(string name) => name is [_, 'c', '_', _, ..] || IsBasic(name);

    static bool IsBasic(string name) => name.StartsWith("basic_");

    /// <summary>Null for clothes that fit everybody.</summary>
    static string? SexOfClothes(string name) => IsClothes(name) && !IsBasic(name) ? name[..1] : null;

    static bool IsSpecialHair(string name) => name.StartsWith("Sh_", StringComparison.OrdinalIgnoreCase);

    static bool IsSpecial(string name) =>
        IsSpecialHair(name) || name.StartsWith("Sc_", StringComparison.OrdinalIgnoreCase);
}
