namespace Lumora;

/// <summary>Characters as the player has dressed them.</summary>
public sealed partial class Wardrobe
{
    /// <summary>The pictures' ids of all that somebody has on; "" for no special item.</summary>
    sealed record Attire(string Hair, string Clothes, string SpecialHair = "", string SpecialClothes = "");

    /// <summary>How the names of the pictures end that show one side.</summary>
    sealed record Endings(string Head, string Body, string SpecialHair);

    /// <summary>What a layer of a paper doll is for.</summary>
    enum Role
    {
        None,
        Head,
        Body,
        Leg,
        SpecialHair,
        SpecialClothes,
    }

    const string BoughtHairFolder = "Character/Idols/Idol_Hair/";
    const string BoughtClothesFolder = "Character/Idols/Idol_Clo/";
    const string SpecialHairFolder = "Character/Idols/Sp_Hair/";
    const string SpecialClothesFolder = "Character/Idols/Sp_Clo/";
    const string LegEnding = "_d";

    static readonly Dictionary<string, Role> s_roles = new()
    {
        ["head"] = Role.Head,
        ["body"] = Role.Body,
        ["leg"] = Role.Leg,
        ["special-hair"] = Role.SpecialHair,
        ["special-clothes"] = Role.SpecialClothes,
    };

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
    /// Shows a character on a figure as it is dressed now. A figure with layers gets their pictures, from the side it
    /// looks to; any other one simply is that character.
    /// </summary>
    public static void Dress(Node figure, Character who, Facing facing = Facing.Front)
    {
        var attire = PlainAttire(who) with
        {
            SpecialHair = who.Worn(Catalogue.SpHair).Picture,
            SpecialClothes = who.Worn(Catalogue.SpClo).Picture,
        };
        PutOn(figure, who, attire, facing);
    }

    /// <summary>The same without special items.</summary>
    public static void DressPlainly(Node figure, Character who, Facing facing = Facing.Front) =>
        PutOn(figure, who, PlainAttire(who), facing);

    /// <summary>The same as the character came to the agency, with nothing bought.</summary>
    public static void Undress(Node figure, Character who, Facing facing = Facing.Front) =>
        PutOn(figure, who, OwnAttire(who), facing);

    /// <summary>Puts only a character's head with its special hair on two layers of a figure; null is nobody.</summary>
    public static void DressHead(Node head, Node specialHair, Character? who)
    {
        head.Parent!.Person.Who = who?.ToString();
        head.Sprite = who == null ? "Character/Transperant" : HeadPicture(who);
        var special = who?.Worn(Catalogue.SpHair).Picture ?? "";
        PutOnSpecial(specialHair, SpecialHairFolder, special, EndingsOf(Facing.Front).SpecialHair);
    }

    /// <summary>Puts the agency's manager on the kit's "manager-layers" in a figure.</summary>
    public static void DressManager(Node figure) =>
        DressManager(figure.Find("m_hair")!, figure.Find("m_clo")!, figure.Find("m_leg1")!, figure.Find("m_leg2")!);

    /// <summary>The same on layers of any name.</summary>
    public static void DressManager(Node head, Node body, params Node[] legs) =>
        DressManager(manage_controll.manager_N, head, body, legs);

    /// <summary>The same for any of the managers.</summary>
    public static void DressManager(int manager, Node head, Node body, params Node[] legs)
    {
        head.Sprite = ManagerHead(manager);
        body.Sprite = "Character/Manager/manager_clo_" + manager;
        foreach (var leg in legs)
            leg.Sprite = body.Sprite + LegEnding;
    }

    public static string ManagerHead(int manager) => "Character/Manager/manager_hair_" + manager;

    /// <summary>Shows a character in one thing of each kind; null stands for its own.</summary>
    public static void TryOn(Node figure, Character who, IReadOnlyDictionary<Catalogue, Item?> things)
    {
        var own = OwnAttire(who);
        var attire = new Attire(
            things[Catalogue.Hair]?.Picture ?? own.Hair,
            things[Catalogue.Clo]?.Picture ?? own.Clothes,
            things[Catalogue.SpHair]?.Picture ?? "",
            things[Catalogue.SpClo]?.Picture ?? ""
        );
        PutOn(figure, who, attire, Facing.Front);
    }

    /// <summary>Gives one layer the picture of a thing, whatever else its figure wears.</summary>
    public static void Lay(Node layer, Item item, Facing facing = Facing.Front) =>
        Lay(layer, item.Kind, item.Picture, facing);

    /// <summary>The same by the id of the picture.</summary>
    public static void Lay(Node layer, Catalogue kind, string id, Facing facing = Facing.Front)
    {
        var endings = EndingsOf(facing);
        if (kind == Catalogue.Hair)
            layer.Sprite = BoughtHairFolder + id + endings.Head;
        else if (kind == Catalogue.Clo)
            layer.Sprite = BoughtClothesFolder + id + (RoleOf(layer) == Role.Leg ? LegEnding : endings.Body);
        else if (kind == Catalogue.SpHair)
            PutOnSpecial(layer, SpecialHairFolder, id, endings.SpecialHair);
        else
            PutOnSpecial(layer, SpecialClothesFolder, id, endings.Body);
    }

    /// <summary>Its layer plays an animation, whichever side is shown.</summary>
    public static bool MovesByItself(Item item) => s_animated.Contains(item.Picture);

    /// <summary>Gives a layer the special hair or clothes of this id; with "" none.</summary>
    public static void LaySpecial(Node layer, bool isHair, string id)
    {
        var front = EndingsOf(Facing.Front);
        if (isHair)
            PutOnSpecial(layer, SpecialHairFolder, id, front.SpecialHair);
        else
            PutOnSpecial(layer, SpecialClothesFolder, id, front.Body);
    }

    /// <summary>The path of a character's head from the front, with the hair that it wears now.</summary>
    public static string HeadPicture(Character who)
    {
        var attire = PlainAttire(who);
        return HairFolder(attire, OwnAttire(who)) + attire.Hair + EndingsOf(Facing.Front).Head;
    }

    // ---------------------------------------------------------------- what is worn

    static string HairFolder(Attire attire, Attire own) =>
        attire.Hair == own.Hair ? "Character/Trains/Train_hair/" : BoughtHairFolder;

    static Attire OwnAttire(Character who)
    {
        var own = ReadCharacter(Instance.Row("idol/" + who));
        return new(own.Hair!, own.Clothes!);
    }

    static Attire PlainAttire(Character who)
    {
        var own = OwnAttire(who);
        return new(Seen(who.Worn(Catalogue.Hair), own.Hair), Seen(who.Worn(Catalogue.Clo), own.Clothes));
    }

    /// <summary>The character's own thing, or the bought one that it wears.</summary>
    static string Seen(Worn worn, string own)
    {
        if (worn.Picture == "" || worn.Picture == own)
            return own;

        return worn.BoughtPicture != "" ? worn.BoughtPicture : worn.Picture;
    }

    // ---------------------------------------------------------------- putting it on

    static void PutOn(Node figure, Character who, Attire attire, Facing facing)
    {
        var person = figure.Family().Select(node => node.View).OfType<Person>().FirstOrDefault() ?? figure.Person;
        var layers = figure.Family().Where(node => node.Worn).ToList();
        person.Who = who.ToString();

        if (layers.Count > 0)
        {
            PutOnLayers(layers, attire, OwnAttire(who), EndingsOf(facing));
            return;
        }

        person.Hair = attire.Hair;
        person.Clothes = attire.Clothes;
        person.SpecialHair = attire.SpecialHair;
        person.SpecialClothes = attire.SpecialClothes;
        person.Facing = facing;
    }

    static void PutOnLayers(List<Node> layers, Attire attire, Attire own, Endings endings)
    {
        var clothesFolder = attire.Clothes == own.Clothes ? "Character/Trains/Train_clo/" : BoughtClothesFolder;
        var hairFolder = HairFolder(attire, own);

        foreach (var layer in layers)
        {
            switch (RoleOf(layer))
            {
                case Role.Head:
                    layer.Sprite = hairFolder + attire.Hair + endings.Head;
                    break;
                case Role.Body:
                    layer.Sprite = clothesFolder + attire.Clothes + endings.Body;
                    break;
                case Role.Leg:
                    layer.Sprite = clothesFolder + attire.Clothes + LegEnding;
                    break;
                case Role.SpecialHair:
                    PutOnSpecial(layer, SpecialHairFolder, attire.SpecialHair, endings.SpecialHair);
                    break;
                case Role.SpecialClothes:
                    PutOnSpecial(layer, SpecialClothesFolder, attire.SpecialClothes, endings.Body);
                    break;
            }
        }
    }

    static void PutOnSpecial(Node layer, string folder, string id, string ending)
    {
        if (s_animated.Contains(id))
        {
            layer.Animation = folder + "Anim/" + id;
            layer.Animated = true;
            return;
        }

        layer.Animated = false;
        layer.Sprite = id == "" ? "Character/Transperant" : folder + id + ending;
    }

    static Endings EndingsOf(Facing facing) =>
        facing switch
        {
            Facing.Back => new(Head: "_d", Body: "_c", SpecialHair: "_d"),
            Facing.Left => new(Head: "_c", Body: "_b", SpecialHair: "_c"),
            Facing.Right => new(Head: "_a", Body: "_b", SpecialHair: "_c"),
            _ => new(Head: "_b", Body: "_a", SpecialHair: "_b"),
        };

    /// <summary>The template says it of each layer: worn="head".</summary>
    static Role RoleOf(Node layer) => s_roles.GetValueOrDefault(layer.Proto?["worn"] ?? "");
}
