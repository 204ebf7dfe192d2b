using System.Globalization;
using System.Xml.Linq;

namespace Lumora;

public enum ProfileText
{
    Name,
    StageName,
    HomeTown,
    Hobby,
    Speciality,
}

/// <summary>The people of the master data: what the save file says about a character, and the keys that the store has for it.</summary>
public static class Master
{
    public static readonly string[] Stats =
    [
        "sing",
        "dance",
        "variety",
        "act",
        "write",
        "comp",
        "cool",
        "cute",
        "pretty",
        "sexy",
        "fan",
    ];

    /// <summary>The five texts of a profile (name, stage name, home town, hobby, speciality) in one language: elements and ends of the keys.</summary>
    public sealed record Profile(string Languages, string[] Elements, string[] Ends)
    {
        public Profile(string languages, string name, string end)
            : this(
                languages,
                [name, "stage_" + end, "hometown_" + end, "hobby_" + end, "speciality_" + end],
                ["_name_" + end, "_stagename_" + end, "_hometown_" + end, "_hobby_" + end, "_speciality_" + end]
            ) { }
    }

    public static readonly Profile Korean = new(
        "1",
        ["name", "stagename_kr", "hometown", "hobby_kr", "speciality_kr"],
        ["_name_kr", "_stagename_kr", "_hometown", "_hobby_kr", "_speciality_kr"]
    );

    /// <summary>Spanish players read the English profiles.</summary>
    public static readonly Profile[] Profiles =
    [
        Korean,
        new("28", "eng_Name", "eng"),
        new("3", "pt_Name", "port"),
        new("4", "jp_Name", "jp"),
        new("5", "ch_Name", "ch"),
        new("6", "ch_b_Name", "ch_b"),
        new("7", "tl_Name", "tl"),
    ];

    /// <summary>The Korean profile, which everybody has, and that of the language.</summary>
    public static IEnumerable<Profile> Spoken(string language) =>
        Profiles.Where(p => p == Korean || language != "" && p.Languages.Contains(language));

    /// <summary>What the store knows at first about a character, but for the profile.</summary>
    public static void Seeds(XElement c, Dictionary<string, object> into)
    {
        var n = Whole(c, "Number");
        foreach (var stat in Stats)
            into[$"BCD_N_{n}_{stat}"] = into[$"Char_N_{n}_{stat}"] = Text(c, stat);
        into["BCD_N_Hair_" + n] = into["IdolHair" + n] = Text(c, "BasicHair");
        into["BCD_N_Clo_" + n] = into["IdolClo" + n] = Text(c, "BasicClo");
        into["Me_Idol_HP_" + n] = Number(Text(c, "HP"));
        into["Me_Idol_HPmax_" + n] = Number(Text(c, "HPmax"));
        into["Me_Idol_Passion_" + n] = Number(Text(c, "Passion"));
        into[$"BCD_N_{n}_age"] = into["Me_Idol_age_" + n] = Whole(c, "age");
        into[$"BCD_N_{n}_birthday"] = into["Me_Idol_birthday_" + n] = Text(c, "birthday");
    }

    /// <summary>What the store knows at first about the things from this number on: base and current values, and the picture's id.</summary>
    public static void Seeds(
        this Catalogue kind,
        IEnumerable<XElement> items,
        int from,
        Dictionary<string, object> into
    )
    {
        foreach (var item in items)
        {
            var number = Whole(item, kind.Xml.Number);
            if (number < from)
                continue;

            foreach (var concept in Stat.Concepts)
            {
                into[$"{kind.Base}{number}_{concept.Key}"] = Text(item, concept.Key);
                into[$"{kind.Current}{number}_{concept.Key}"] = Text(item, concept.Key);
            }

            into[$"{kind.Current}{number}{kind.IdEnd}"] = Text(item, kind.Xml.Id);
        }
    }

    /// <summary>The profile in one language.</summary>
    public static void Words(XElement c, Profile p, Dictionary<string, object> into)
    {
        var n = Whole(c, "Number");
        for (var i = 0; i < 5; i++)
            into[$"BCD_N_{n}{p.Ends[i]}"] = Text(c, p.Elements[i]);
    }

    public static string Text(XElement e, string name) => (string?)e.Element(name) ?? "";

    public static int Whole(XElement e, string name) =>
        int.TryParse(Text(e, name), NumberStyles.Integer, CultureInfo.InvariantCulture, out var n) ? n : 0;

    /// <summary>A float of the save file. The device that wrote it may have used a comma as its decimal mark.</summary>
    public static float Number(string text) =>
        float.TryParse(
            text.Replace(',', '.').Replace('٫', '.').Replace('−', '-'),
            NumberStyles.Float,
            CultureInfo.InvariantCulture,
            out var n
        )
            ? n
            : 0;
}
