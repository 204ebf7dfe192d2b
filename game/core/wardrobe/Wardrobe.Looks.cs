namespace Lumora;

/// <summary>Puts a look together from the parts that the rows name.</summary>
public sealed partial class Wardrobe
{
    /// <summary>
    /// Anybody by name: "19" is a character, "teacher/reco/9", "manager/0" and "fan/12" are others, "fc_co_12" is an
    /// item on nobody in particular. What else is given is worn in place of their own: ids of items, or "bob:brown" and
    /// "idol:cute-sky" by shape and colour.
    /// </summary>
    public Look? Person(
        string who,
        string? hair = null,
        string? clothes = null,
        string? specialHair = null,
        string? specialClothes = null
    )
    {
        if (Find(who) is not { } own)
        {
            Log.Once("Wardrobe", "nobody is called " + who);
            return null;
        }

        var special = new[] { specialHair, specialClothes }.OfType<string>();
        var isThingAlone = !own.IsPerson && own.Hair == null && own.Clothes == null;
        if (isThingAlone)
            return Make(own, own, own, special) with { Bare = true };

        var hairFrom = hair == null ? own : new() { Hair = hair };
        var clothesFrom = clothes == null ? own : own with { Clothes = clothes };
        var look = Make(own, hairFrom, clothesFrom, special);
        return look with { Item = own.Item == null ? null : "item/" + own.Item };
    }

    /// <summary>Whose face, whose hair and whose clothes it has; null: nobody's.</summary>
    Look Make(Entry face, Entry? hair, Entry? clothes, IEnumerable<string> special)
    {
        var look = new Look
        {
            Sex = face.Sex ?? hair?.Sex ?? clothes?.Sex ?? "f",
            Skin = face.Skin ?? "fair",
            Eyes = face.Eyes ?? "brown",
            EyeShape = face.EyeShape ?? "round",
            Face = face.Face ?? "calm",
        };
        if (hair?.Hair != null)
            look = WithHair(look, hair.Hair);
        if (clothes?.Clothes != null)
            look = WithClothes(look, clothes.Clothes);

        look = WithParts(look, SingleParts(face, clothes));
        return WithParts(look, special.Where(_rows.ContainsKey).SelectMany(Row));
    }

    /// <summary>What is worn on the head goes with the face, what is worn on the body with the clothes.</summary>
    static IEnumerable<string> SingleParts(Entry face, Entry? clothes)
    {
        if (face == clothes)
            return face.Parts;

        var onHead = face.Parts.Where(part => !IsOnBody(part));
        var onBody = clothes?.Parts.Where(IsOnBody) ?? [];
        return onHead.Concat(onBody);
    }

    static bool IsOnBody(string part) => part.StartsWith("trim/") || part.StartsWith("sc/");

    /// <summary>
    /// Hair is described by its shape, its colour and any accessories. Whatever is in it matches the clothes, unless
    /// the shape brings colours: "f-side@cute-sky".
    /// </summary>
    Look WithHair(Look look, string id)
    {
        var words = Description(id);
        var colours = words[0].IndexOf('@') is >= 0 and var at ? words[0][at..] : "";
        var accessories = words
            .Skip(2)
            .Select(accessory => "extra/" + accessory + (accessory.Contains('@') ? "" : colours));

        look = look with
        {
            Hair = "hair/" + ShapeFor(look.Sex, words[0]),
            HairColour = words.ElementAtOrDefault(1) ?? "brown",
        };
        return WithParts(look, accessories);
    }

    /// <summary>Clothes are described by their shape, their palette, a pattern and any accessories.</summary>
    Look WithClothes(Look look, string id)
    {
        var words = Description(id);
        var shape = CutOf(words[0], SexOfClothes(id) ?? look.Sex);
        var accessories = words.Skip(3).Select(accessory => accessory.Contains('/') ? accessory : "trim/" + accessory);

        look = WithParts(look, Row("set/" + shape));
        look = look with { Cloth = words[1], Pattern = words.ElementAtOrDefault(2) };
        return WithParts(look, accessories);
    }

    /// <summary>Borrowed clothes that were never cut for the wearer's sex are worn as they are.</summary>
    string CutOf(string shape, string sex)
    {
        var own = ShapeFor(sex, shape);
        return _rows.ContainsKey("set/" + own) ? own : ShapeFor(sex == "m" ? "f" : "m", shape);
    }

    /// <summary>The row of an item, or the words of a description like "bob:brown".</summary>
    string[] Description(string id) => _rows.TryGetValue(id, out var row) ? row.Split(' ') : id.Split(':');

    /// <summary>"m-undercut" says itself for whom it is cut; "bob" is cut for its wearer.</summary>
    static string ShapeFor(string sex, string shape) => shape.Contains('-') ? shape : $"{sex}-{shape}";

    static Look WithParts(Look look, IEnumerable<string> parts) => parts.Aggregate(look, WithPart);

    static Look WithPart(Look look, string part)
    {
        if (part is "none" or "trim/none")
            return look;

        return part[..part.IndexOf('/')] switch
        {
            "hair" => look with { Hair = part },
            "top" => look with { Top = part, Dress = null },
            "bottom" => look with { Bottom = part, Dress = null },
            "dress" => look with { Dress = part, Top = null, Bottom = null, Shoes = null },
            "shoes" => look with { Shoes = part },
            _ => look with { Extras = [.. look.Extras, part] },
        };
    }
}
