/*
 * Builds the text of people/looks.txt from tab-separated tables, one line per wearer or garment.
 * Write reads the clothes first, because hair with ears takes its palette from the suit of the
 * same number, then appends hair, clothes, characters and finally the lines of people.txt. Rows
 * are dictionaries keyed by column heading, so a renamed column fails at lookup. The tool's
 * --check compares the result as exact text, so spacing and order matter.
 */
using System.Text;

namespace Lumora.Tools;

/// <summary>Who wears what, for people/looks.txt: hair, clothes and characters from their tables, all others from people.txt.</summary>
static class Looks
{
    /// <summary>
    /// The order counts: suit numbers 343 to 362 run through the list twice, so 343 and 353 are
    /// both rabbits.
    /// </summary>
    static readonly string[] s_animals =
    [
        "rabbit",
        "bear",
        "chick",
        "elephant",
        "frog",
        "fox",
        "squirrel",
        "deer",
        "hedgehog",
        "wolf",
    ];

    /// <summary>What ties, bands and clips bring in colours, whatever the wearer has on. By concept.</summary>
    static readonly Dictionary<string, string[]> s_hairColours = new()
    {
        ["cool"] = ["cool-steel", "cool-noir", "cool-ash", "cool-volt", "cool-ocean"],
        ["cute"] = ["cute-sky", "cute-lemon", "cute-candy", "cute-cherry", "cute-grape"],
        ["pretty"] = ["pretty-lilac", "pretty-ivory", "pretty-sage", "pretty-gold", "pretty-mauve"],
        ["sexy"] = ["sexy-ruby", "sexy-midnight", "sexy-plum", "sexy-emerald", "sexy-wine"],
    };

    static string ColoursOf(Dictionary<string, string> hair)
    {
        var colours = s_hairColours[hair["concept"]];
        // The number picks the colour by remainder, so it stays the same from run to run: "cool"
        // hair numbered 7 gives 7 % 5 = 2, "cool-ash".
        return colours[int.Parse(hair["Hnumber"]) % colours.Length];
    }

    /// <summary>The animal of a suit with ears and tail.</summary>
    static string Animal(int number) => number is >= 343 and <= 362 ? s_animals[(number - 343) % 10] : "pig";

    public static string Write(string folder)
    {
        var o = new StringBuilder("# Who wears what, written by tools/master.\n");
        var clothes = Table("clothes");
        // Keyed by number for the ears below; two onesies with one number would throw here.
        var suits = clothes.Where(c => c["shape"] == "onesie").ToDictionary(c => c["Cnumber"], c => c["palette"]);

        o.Append("# Hair: shape with the colours of what holds it, colour, accessory\n");
        foreach (var h in Table("hair"))
            o.Append(
                $"{h["hair_num"]} {h["gender"]}-{h["shape"]}@{ColoursOf(h)} {h["palette"]}{(h["accessory"] == "ears" ? $" ears-{Animal(int.Parse(h["Hnumber"]))}@{suits[h["Hnumber"]]}" : Extra(h["accessory"]))}\n"
            );

        o.Append("# Clothes: shape, palette, pattern, accessory\n");
        foreach (var c in clothes)
            o.Append(
                $"{c["clo_num"]} {c["gender"]}-{c["shape"]} {c["palette"]} {c["pattern"]} {c["accessory"]}{(c["shape"] == "onesie" ? " extra/tail-" + Animal(int.Parse(c["Cnumber"])) : "")}\n"
            );

        o.Append("# Characters: sex, skin, eyes, their shape, own hair, own clothes\n");
        foreach (var c in Table("characters"))
        {
            var id = int.Parse(c["Number"]);
            string[] shapes = c["gender"] == "m" ? ["round", "sharp"] : ["round", "cat", "soft"];
            // Ids with remainder 3 ignore the concept and rotate through the shapes: id 7 gives 7
            // / 4 = 1, so "sharp" for m, otherwise "cat". In the other cases "cool" and "sexy"
            // take the second shape, and unlisted concepts the last.
            var shape =
                id % 4 == 3
                    ? shapes[id / 4 % shapes.Length]
                    : c["concept"] switch
                    {
                        "cute" => "round",
                        "cool" or "sexy" => shapes[1],
                        _ => shapes[^1],
                    };
            o.Append($"idol/{id} {c["gender"]} {c["skin"]} {c["eyes"]} {shape} {c["BasicHair"]} {c["BasicClo"]}\n");
            o.Append(
                $"{c["BasicHair"]} {c["gender"]}-{c["hair_shape"]} {c["hair_palette"]}{Extra(c["hair_accessory"])}\n"
            );
            o.Append($"who/{c["BasicHair"]} idol/{id}\n");
        }
        // The first two lines of people.txt are left out, and the rest follow unchanged, joined by
        // \n.
        return o.AppendJoin('\n', File.ReadLines(Path.Combine(folder, "people.txt")).Skip(2)).Append('\n').ToString();

        List<Dictionary<string, string>> Table(string name)
        {
            var rows = File.ReadLines(Path.Combine(folder, name + ".tsv")).Select(l => l.Split('\t')).ToList();
            // Zip stops at the shorter side, so a row with too few cells lacks the keys of its
            // last columns.
            return [.. rows.Skip(1).Select(r => rows[0].Zip(r).ToDictionary(p => p.First, p => p.Second))];
        }
    }

    /// <summary>
    /// Brings its own leading space, so callers append it directly and "none" leaves no trace.
    /// </summary>
    static string Extra(string accessory) =>
        accessory switch
        {
            "none" => "",
            "flowers" => " sideflowers",
            _ => " " + accessory,
        };
}
