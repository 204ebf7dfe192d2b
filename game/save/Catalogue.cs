using System.Xml.Linq;

namespace Lumora;

/// <summary>One of the four catalogues of things to wear: what it is called in the save file and in the store.</summary>
/// <param name="Old">So many things are known to a store that is older than its counter.</param>
public sealed record Catalogue(
    string Section,
    string Item,
    string Number,
    string Id,
    string Base,
    string Current,
    string IdEnd,
    string Counter,
    int Old
)
{
    public static readonly string[] Concepts = ["cool", "cute", "pretty", "sexy"];

    public static readonly Catalogue Hair =
            new(
                "HairControll",
                "gotcha_hair",
                "Hnumber",
                "hair_num",
                "BHD_N_",
                "Hair_N_",
                "_HairID",
                "SavedNumof_Hair",
                236
            ),
        Clo =
            new("CloControll", "gotcha_clo", "Cnumber", "clo_num", "BAD_N_", "Clo_N_", "_CloID", "SavedNumof_Clo", 236),
        SpHair =
            new(
                "SpHairControll",
                "SpecialHair",
                "Shnumber",
                "s_num",
                "BSHD_N_",
                "SHair_N_",
                "_HairID",
                "SavedNumof_SpHair",
                10
            ),
        SpClo =
            new(
                "SpCloControll",
                "SpecialClo",
                "Scnumber",
                "s_num",
                "BSAD_N_",
                "SClo_N_",
                "_CloID",
                "SavedNumof_SpClo",
                10
            );
    public static readonly Catalogue[] All = [Hair, Clo, SpHair, SpClo];

    /// <summary>What the store knows at first about the things from this number on: base and current values, and the picture's id.</summary>
    public void Seeds(IEnumerable<XElement> items, int from, Dictionary<string, object> into)
    {
        foreach (var item in items)
        {
            var n = Master.Whole(item, Number);
            if (n < from)
                continue;
            foreach (var concept in Concepts)
                into[$"{Base}{n}_{concept}"] = into[$"{Current}{n}_{concept}"] = Master.Text(item, concept);
            into[$"{Current}{n}{IdEnd}"] = Master.Text(item, Id);
        }
    }
}
