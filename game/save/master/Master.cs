using System.Globalization;
using System.Xml.Linq;

namespace Lumora;

/// <summary>What the master data says about people and things, and the keys that the store has for it.</summary>
public static class Master
{
    /// <summary>So many characters the game had before it counted them. The trainees of the town follow them.</summary>
    public const int FirstCast = 146;
    public const int LastTownTrainee = 151;

    /// <summary>A character's strength and mood: floats whose keys and elements have the same names.</summary>
    public static readonly IReadOnlyList<string> Conditions = ["HP", "HPmax", "Passion"];

    public static int Id(XElement person) => Whole(person, "Number");

    /// <summary>What the store knows at first about a character, but for the profile.</summary>
    public static void SeedPerson(XElement person, Dictionary<string, object> into)
    {
        var keys = new CharacterKeys(Id(person));
        foreach (var stat in Stat.All)
            Seed(keys.Base(stat), keys.Current(stat), Text(person, stat.Key), into);

        Seed(keys.BaseHair, keys.Picture(Catalogue.Hair), Text(person, "BasicHair"), into);
        Seed(keys.BaseClothes, keys.Picture(Catalogue.Clo), Text(person, "BasicClo"), into);
        foreach (var condition in Conditions)
            into[keys.Condition(condition)] = Stored.ParseFloat(Text(person, condition));

        Seed(keys.BaseAge, keys.Age, Whole(person, "age"), into);
        Seed(keys.BaseBirthday, keys.Birthday, Text(person, "birthday"), into);
    }

    /// <summary>A character's profile in these languages.</summary>
    public static void SeedProfile(
        XElement person,
        IEnumerable<ProfileLanguage> languages,
        Dictionary<string, object> into
    )
    {
        var id = Id(person);
        foreach (var field in languages.SelectMany(language => language.Fields))
            into[field.Key(id)] = Text(person, field.Element);
    }

    /// <summary>What the store knows at first about a thing to wear: its values, and its picture.</summary>
    public static void SeedThing(Catalogue kind, XElement thing, Dictionary<string, object> into)
    {
        var item = kind[Whole(thing, kind.Xml.Number)];
        foreach (var concept in Stat.Concepts)
            Seed(item.BaseKey(concept), item.Key(concept), Text(thing, concept.Key), into);

        into[item.PictureKey] = Text(thing, kind.Xml.Id);
    }

    /// <summary>A value is kept twice: as it was at first, and as the game changes it.</summary>
    static void Seed(string baseKey, string currentKey, object value, Dictionary<string, object> into)
    {
        into[baseKey] = value;
        into[currentKey] = value;
    }

    public static string Text(XElement parent, string name) => (string?)parent.Element(name) ?? "";

    public static int Whole(XElement parent, string name) => Whole(Text(parent, name));

    /// <summary>A 32-bit number of the save file. What is unreadable or greater is 0.</summary>
    public static int Whole(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
