using System.Globalization;
using System.Xml.Linq;

namespace Lumora;

/// <summary>What the master data says about people and things, and the keys that the store has for it.</summary>
public static class Master
{
    /// <summary>The key that says how many characters the store knows.</summary>
    public const string PeopleCounter = "SavedNumof_Trainee";

    /// <summary>So many characters the game had before it counted them. The trainees of the town follow them.</summary>
    public const int FirstCast = 146;
    public const int LastTownTrainee = 151;

    /// <summary>A character's strength and mood: floats whose keys and elements have the same names.</summary>
    public static readonly IReadOnlyList<string> Conditions = ["HP", "HPmax", "Passion"];

    public static int Id(XElement person) => Whole(person, "Number");

    /// <summary>What the store knows at first about a character, but for the profile.</summary>
    public static void SeedPerson(XElement person, Dictionary<string, object> into)
    {
        var id = Id(person);
        foreach (var stat in Stat.All)
            Seed($"BCD_N_{id}_{stat.Key}", $"Char_N_{id}_{stat.Key}", Text(person, stat.Key), into);

        Seed($"BCD_N_Hair_{id}", $"IdolHair{id}", Text(person, "BasicHair"), into);
        Seed($"BCD_N_Clo_{id}", $"IdolClo{id}", Text(person, "BasicClo"), into);
        foreach (var condition in Conditions)
            into[$"Me_Idol_{condition}_{id}"] = Stored.ParseFloat(Text(person, condition));

        Seed($"BCD_N_{id}_age", $"Me_Idol_age_{id}", Whole(person, "age"), into);
        Seed($"BCD_N_{id}_birthday", $"Me_Idol_birthday_{id}", Text(person, "birthday"), into);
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
        var number = Whole(thing, kind.Xml.Number);
        foreach (var concept in Stat.Concepts)
        {
            var end = $"{number}_{concept.Key}";
            Seed(kind.Base + end, kind.Current + end, Text(thing, concept.Key), into);
        }

        into[$"{kind.Current}{number}{kind.IdEnd}"] = Text(thing, kind.Xml.Id);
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
