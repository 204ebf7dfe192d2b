namespace Lumora;

/// <summary>The master data of things to wear: into the store once, and from there into lists by number.</summary>
public partial class MainPlayerprefs
{
    /// <summary>Room for all that a new store is told about the largest catalogue.</summary>
    const int CatalogueKeys = 12_000;

    // The first values of every hair.
    public static readonly List<int> BHD_cool = [];
    public static readonly List<int> BHD_cute = [];
    public static readonly List<int> BHD_pretty = [];
    public static readonly List<int> BHD_sexy = [];

    // The first values of every piece of clothing.
    public static readonly List<int> BAD_cool = [];
    public static readonly List<int> BAD_cute = [];
    public static readonly List<int> BAD_pretty = [];
    public static readonly List<int> BAD_sexy = [];

    // The first values of every special hair.
    public static readonly List<int> BSHD_cool = [];
    public static readonly List<int> BSHD_cute = [];
    public static readonly List<int> BSHD_pretty = [];
    public static readonly List<int> BSHD_sexy = [];

    // The first values of every piece of special clothing.
    public static readonly List<int> BSAD_cool = [];
    public static readonly List<int> BSAD_cute = [];
    public static readonly List<int> BSAD_pretty = [];
    public static readonly List<int> BSAD_sexy = [];

    public void SetHairBasicData()
    {
        Gauge(BootStep.Hair);
        SeedThings(Catalogue.Hair, _xmlcont.Save_Hair_Xml);
        GetHairsBasicData();
    }

    public void SetCloBasicData()
    {
        Corrections.ClothesBeforeSeeding();
        Gauge(BootStep.Clo);
        SeedThings(Catalogue.Clo, _xmlcont.Save_Clo_Xml);
        GetCloBasicData();
    }

    public void SetSpHairBasicData()
    {
        Gauge(BootStep.SpHair);
        SeedThings(Catalogue.SpHair, _xmlcont.Save_SpHair_Xml);
        GetSPHairsBasicData();
    }

    public void SetSpCloBasicData()
    {
        Gauge(BootStep.SpClo);
        SeedThings(Catalogue.SpClo, _xmlcont.Save_SpClo_Xml);
        GetSPCloBasicData();
    }

    public void GetHairsBasicData() => LoadThings(Catalogue.Hair, BHD_cool, BHD_cute, BHD_pretty, BHD_sexy);

    public void GetCloBasicData() => LoadThings(Catalogue.Clo, BAD_cool, BAD_cute, BAD_pretty, BAD_sexy);

    public void GetSPHairsBasicData() => LoadThings(Catalogue.SpHair, BSHD_cool, BSHD_cute, BSHD_pretty, BSHD_sexy);

    public void GetSPCloBasicData() => LoadThings(Catalogue.SpClo, BSAD_cool, BSAD_cute, BSAD_pretty, BSAD_sexy);

    /// <summary>Gives the store what it lacks about a catalogue; in a running game the save file follows.</summary>
    void SeedThings(Catalogue kind, Action save)
    {
        var things = xmlcont.Things(xmlcont.ResourcexmlDoc, kind);
        var known = Store.Int(kind.Counter);
        if (xmlcont.ResourcexmlDoc == null || known >= things.Count)
            return;

        var seeds = new Dictionary<string, object>(CatalogueKeys);
        foreach (var thing in things.Where(thing => Master.Whole(thing, kind.Xml.Number) >= known))
            Master.SeedThing(kind, thing, seeds);

        StoreMissing(seeds);
        if (!Tutorial_controll.Runs)
            save();
    }

    /// <summary>Fills a list for each concept, in their order.</summary>
    static void LoadThings(Catalogue kind, params List<int>[] lists)
    {
        if (xmlcont.xmlDoc != null)
            Store.Set(kind.Counter, xmlcont.Things(xmlcont.xmlDoc, kind).Count);

        var count = Store.Int(kind.Counter);
        foreach (var (concept, values) in Stat.Concepts.Zip(lists))
        {
            values.Clear();
            for (var number = 0; number < count; number++)
                values.Add((int)kind[number].Base(concept));
        }
    }
}
